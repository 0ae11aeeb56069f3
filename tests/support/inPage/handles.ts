// Part of the page in the test build (see vite.config.ts). Browser tests ask the store whether the devices have settled,
// and call the cloud and the sandbox as no page does.

import { appStore } from '#store';

Object.assign(window, { appStore, loadCloud: () => import('./cloud'), loadAi: () => import('./ai') });
