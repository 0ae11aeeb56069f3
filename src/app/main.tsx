import '#ui/kit/theme/theme.css';
import './page.css';
import { appStore } from '#store';
import { startRenderer } from './start/startRenderer';

// Browser tests ask the store whether the devices have settled.
if (import.meta.env.MODE === 'test') Object.assign(window, { appStore });

void startRenderer({ div: document.getElementById('app') as HTMLDivElement });
