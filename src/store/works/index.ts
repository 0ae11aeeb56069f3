import { companiesWithoutLocalConfigs } from '#devices/modelLists';
import type { UiMacro } from '#keys/macro';
import type { SharedImageEntry, SharedListQuery } from '#services/cloud/sharedLists';
import type { WorkEntry } from '#services/kv/items';
import { notifyOnFailure } from '#services/notify';
import type { AppStore } from '../index';

export interface SharedListRow {
  image: SharedImageEntry;
  /** The payload, once fetched. */
  data?: Uint8Array;
  payloadStatus: 'pending' | 'ready' | 'error';
}

export interface LocalConfigPageState {
  isRenaming: boolean;
  currentItemId: string;
  /** Public API, unused here. */
  prevName: string;
  /** Public API, unused here. */
  currentName: string;
}

export interface CommunitySharingPageState {
  isReportModalOpen: boolean;
  reportItemId: number | undefined;
  sharedDataList: SharedListRow[];
  imageShareList: SharedImageEntry[];
  /** Query of the displayed list. */
  getListData: Partial<SharedListQuery>;
  totalPages: number;
  currentPage: number;
  pageSize: number;
  redirectedFromMacroEditPage: boolean;
  handleDeleteMyShareItem(id: number | string): Promise<void>;
}

interface WorkFields {
  /** Light and screen works last read from the local library. */
  allPicsInDb: WorkEntry[];
  readonly screenPicsInDb: WorkEntry[];
  readonly lightPicsInDb: WorkEntry[];
  allConfigsInDb: WorkEntry[];
  isWriteConfigStarted: boolean;
  /** Index of the onboard layer that `handleSaveConfig` saves. */
  layerToShare: number;
  /** Index of the Fn layer that `handleSaveConfig` saves; undefined for the current Fn layer. */
  fnLayerToShare: number | undefined;
  showSaveToMyWorkDialog: boolean;
  MsShowSaveToMyWorkDialog: boolean;
  /** ID of the configuration that was saved last. */
  localConfigId: string;
  showShareModal: boolean;
  isWaitingShareImage: boolean;
  isShowSharingPage: boolean;
  state_localConfigPage: LocalConfigPageState;
  state_communitySharingPage: CommunitySharingPageState;
  /** Public API, unused here. */
  createLocalConfigPageState(): LocalConfigPageState;
  createState_CommunitySharingPage(): CommunitySharingPageState;
  /** The models of some companies have no local configurations. */
  isNoLocalConfig(): boolean;
}

/** `done` is called when a work has been shared. */
interface WorkOperations {
  handleSaveConfig(title: string, isFn: boolean, description?: string): Promise<void>;
  /** Pass an empty `id` to share the device's current layer. */
  handleShareConfig(name: string, description: string, id: string, done?: () => void): Promise<void>;
  handleShareMacro(macro: UiMacro, description: string, done?: () => void): Promise<void>;
  /** Shares a light or screen work. `changes` apply only to the upload, not to the stored work. */
  handleShareLocalImageLikeItem(
    id: string,
    changes?: Partial<Pick<WorkEntry, 'title' | 'describe'>>,
    done?: () => void,
  ): Promise<void>;
  /** Returns once the change is queued. Its result is shown later. */
  handleWriteConfig(id: string): Promise<void>;
}

/** What the user keeps in the local library or shares with the community. */
export interface Works extends WorkFields, WorkOperations {}

const createLocalConfigPageState = (): LocalConfigPageState => ({
  isRenaming: false,
  currentItemId: '',
  prevName: '',
  currentName: '',
});

// Loaded on demand: the start-up doesn't need the compression and the cloud client.
const saving = () => import('./saveConfig');
const writing = () => import('./writeConfig');
const sharing = () => import('./sharing');

const share = <T>(upload: (operations: Awaited<ReturnType<typeof sharing>>) => Promise<T>) =>
  notifyOnFailure('分享失败', () => sharing().then(upload));

const createCommunitySharingPageState = (store: AppStore): CommunitySharingPageState => ({
  isReportModalOpen: false,
  reportItemId: undefined,
  sharedDataList: [],
  imageShareList: [],
  getListData: {},
  totalPages: 0,
  currentPage: 1,
  pageSize: 6,
  redirectedFromMacroEditPage: false,
  handleDeleteMyShareItem: (id) =>
    notifyOnFailure('删除失败', async () => (await sharing()).deleteShare(store, id)),
});

const isLightWork = (item: WorkEntry) => item.screen_type.includes('keyboard_light');

export const works = (store: AppStore): Works => ({
  allPicsInDb: [],
  get screenPicsInDb() {
    return store.allPicsInDb.filter((item) => /png|gif/i.test(item.screen_type) && !isLightWork(item));
  },
  get lightPicsInDb() {
    return store.allPicsInDb.filter(isLightWork);
  },
  allConfigsInDb: [],
  isWriteConfigStarted: false,
  layerToShare: 0,
  fnLayerToShare: undefined,
  showSaveToMyWorkDialog: false,
  MsShowSaveToMyWorkDialog: false,
  localConfigId: '',
  showShareModal: false,
  isWaitingShareImage: false,
  isShowSharingPage: true,
  state_localConfigPage: createLocalConfigPageState(),
  state_communitySharingPage: createCommunitySharingPageState(store),
  createLocalConfigPageState,
  createState_CommunitySharingPage: () => createCommunitySharingPageState(store),
  isNoLocalConfig: () => companiesWithoutLocalConfigs.has(store.getCurrentDevice().deviceType.company ?? ''),

  async handleSaveConfig(title, isFn, description = '') {
    const record = store.getCurrentDevice();
    const layer = isFn ? (store.fnLayerToShare ?? record.KB改键设置.当前Fn按键层) : store.layerToShare;
    store.fnLayerToShare = undefined;
    const request = { title, description, layer, isFn };
    await notifyOnFailure('保存失败', async () => (await saving()).saveLayer(store, record, request));
  },
  async handleWriteConfig(id) {
    const record = store.getCurrentDevice();
    await notifyOnFailure('写入失败', async () => (await writing()).writeAndTell(store, record, id));
  },
  async handleShareConfig(name, description, id, done) {
    if (await share(({ shareConfig }) => shareConfig(store, name, description, id))) done?.();
  },
  async handleShareMacro(macro, description, done) {
    if (await share(({ shareMacro }) => shareMacro(store, macro, description))) done?.();
  },
  async handleShareLocalImageLikeItem(id, changes, done) {
    if (await share(({ shareStoredWork }) => shareStoredWork(store, id, changes))) done?.();
  },
});
