import '#ui/kit/theme/theme.css';
import './page.css';
import { appStore } from '#store';
import { startRenderer } from './start/startRenderer';

// Browser tests ask the store whether the devices have settled, and call the cloud and the sandbox as no page does.
if (import.meta.env.MODE === 'test') {
  Object.assign(window, {
    appStore,
    loadCloud: () => import('./cloudForTests'),
    loadAi: () => import('./aiForTests'),
  });
}

void startRenderer({ div: document.getElementById('app') as HTMLDivElement });
