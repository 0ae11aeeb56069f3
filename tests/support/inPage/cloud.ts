export { AccountApi } from '#services/cloud/accountApi';
export { CommunityApi } from '#services/cloud/communityApi';
export { companyKey } from '#services/cloud/company';
export { UpgradeApi } from '#services/cloud/upgradeApi';
export { IotDbItems } from '#services/kv/items';
