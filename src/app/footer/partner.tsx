import { localTexts } from '#base/localStore';
import { Pictogram } from '#ui/artwork/Pictogram';
import styles from './footer.module.css';
import { partner } from './webHost';

export const hasDownloadedPartner = (): boolean => localTexts.getItem(partner.downloadFlagKey) === 'true';

export function notePartnerDownload(): void {
  localTexts.setItem(partner.downloadFlagKey, 'true');
}

/** A build without a logo shows a gift. */
export const PartnerLogo = () =>
  partner.logo ? (
    <img className={styles.logo} src={partner.logo} alt="" />
  ) : (
    <Pictogram name="gift" size={20} />
  );
