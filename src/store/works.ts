/*
 * Builds the initial works state for the store: the cached library lists, the dialog flags and the
 * state of two pages. `works` receives the finished store and returns plain fields, plus getters
 * and functions that look at `store` when they are used. The screen and light lists are views of
 * `allPicsInDb`, so that one list is the source for both. The operations are optional in `Works`,
 * and `works` supplies none of them.
 */
import type { UiMacro } from '#keys/macro';
import type { AppStore } from './index';
import { companiesWithoutLocalConfigs } from './modelLists';
import type { ImageLikeItem, SharedListRow } from './workRecords';

export interface LocalConfigPageState {
  isRenaming: boolean;
  currentItemId: string;
  prevName: string;
  currentName: string;
}

export interface CommunitySharingPageFields {
  isReportModalOpen: boolean;
  reportItemId: number | undefined;
  sharedDataList: SharedListRow[];
  imageShareList: SharedListRow[];
  /** Query of the list shown. */
  getListData: Record<string, unknown>;
  totalPages: number;
  currentPage: number;
  pageSize: number;
  redirectedFromMacroEditPage: boolean;
}

export interface CommunitySharingPageOperations {
  handleDeleteMyShareItem(id: number | string): Promise<void>;
}

/**
 * The state factory below leaves out the delete handler, so callers have to allow for its absence.
 */
export type CommunitySharingPageState = CommunitySharingPageFields & Partial<CommunitySharingPageOperations>;

export interface WorkFields {
  /** Light and screen works last read from the local library. */
  allPicsInDb: ImageLikeItem[];
  readonly screenPicsInDb: ImageLikeItem[];
  readonly lightPicsInDb: ImageLikeItem[];
  allConfigsInDb: ImageLikeItem[];
  isWriteConfigStarted: boolean;
  /** Onboard layer that is saved as a configuration. */
  layerToShare: number;
  showSaveToMyWorkDialog: boolean;
  MsShowSaveToMyWorkDialog: boolean;
  /** Id of the configuration saved last. */
  localConfigId: string;
  showShareModal: boolean;
  isWaitingShareImage: boolean;
  isShowSharingPage: boolean;
  state_localConfigPage: LocalConfigPageState;
  state_communitySharingPage: CommunitySharingPageState;
  createLocalConfigPageState(): LocalConfigPageState;
  createState_CommunitySharingPage(): CommunitySharingPageState;
  /** The models of some companies have no local configurations. */
  isNoLocalConfig(): boolean;
}

export interface WorkOperations {
  handleSaveConfig(title: string, isFn: boolean, description?: string): Promise<void>;
  /** An empty id shares the current configuration. */
  handleShareConfig(name: string, description: string, id: string, done?: () => void): Promise<void>;
  handleShareMacro(macro: UiMacro, description: string, done?: () => void): void;
  handleShareLocalImageLikeItem(id: string): Promise<void>;
  handleWriteConfig(id: string): Promise<void>;
  handleWriteLightEffect(kind: 'static' | 'dynamic', data: Uint8Array): Promise<void>;
  handleEditLightWork(key: string): Promise<void>;
  handleEditScreenWork(key: string): Promise<void>;
}

/** What the user keeps in the local library or shares with the community. */
export interface Works extends WorkFields, Partial<WorkOperations> {}

const createLocalConfigPageState = (): LocalConfigPageState => ({
  isRenaming: false,
  currentItemId: '',
  prevName: '',
  currentName: '',
});

/**
 * Each call creates new arrays and a new query object, so a reset page shares nothing with the
 * state it replaces. Pages count from 1: the start is page 1 of 0.
 */
const createCommunitySharingPageState = (): CommunitySharingPageState => ({
  isReportModalOpen: false,
  reportItemId: undefined,
  sharedDataList: [],
  imageShareList: [],
  getListData: {},
  totalPages: 0,
  currentPage: 1,
  pageSize: 6,
  redirectedFromMacroEditPage: false,
});

/**
 * Case matters here, unlike in the png/gif test below.
 */
const isLightWork = (item: ImageLikeItem) => item.screen_type.includes('keyboard_light');

export const works = (store: AppStore): WorkFields => ({
  allPicsInDb: [],
  // Recomputed from the store's list at each read. Copying the returned object with a spread would
  // run the getter once and freeze its result. The light test takes precedence:
  // 'keyboard_light_gif' matches /gif/ but is left out here and appears only among the light
  // works. A type that passes neither test is in neither list.
  get screenPicsInDb() {
    return store.allPicsInDb.filter((item) => /png|gif/i.test(item.screen_type) && !isLightWork(item));
  },
  get lightPicsInDb() {
    return store.allPicsInDb.filter(isLightWork);
  },
  allConfigsInDb: [],
  isWriteConfigStarted: false,
  layerToShare: 0,
  showSaveToMyWorkDialog: false,
  MsShowSaveToMyWorkDialog: false,
  localConfigId: '',
  showShareModal: false,
  isWaitingShareImage: false,
  isShowSharingPage: true,
  state_localConfigPage: createLocalConfigPageState(),
  state_communitySharingPage: createCommunitySharingPageState(),
  createLocalConfigPageState,
  createState_CommunitySharingPage: createCommunitySharingPageState,
  // Asks for the device at each call, so the answer follows a change of device.
  isNoLocalConfig: () => companiesWithoutLocalConfigs.has(store.getCurrentDevice().deviceType.company ?? ''),
});
