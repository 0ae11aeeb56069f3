/*
 * Loads the global styles, then starts the renderer in the `app` element.
 */
import '#ui/kit/theme/theme.css';
import './page.css';
import { startRenderer } from './start/startRenderer';

void startRenderer({ div: document.getElementById('app') as HTMLDivElement });
