// Part of the page in the test build (see vite.config.ts). Gives browser tests the store, and direct access to the code
// for the cloud and the AI sandbox.

import { appStore } from '#store';

Object.assign(window, { appStore, loadCloud: () => import('./cloud'), loadAi: () => import('./ai') });
