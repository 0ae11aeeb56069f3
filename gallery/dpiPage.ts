import { pages } from '#app/lazyViews';
import { lazyView } from '#ui/kit/runtime/lazyView';

/** Opens the application with the DPI page, which the navigation doesn't offer, as the first page of a mouse. */
pages.Mouse_改键设置 = lazyView(async () => (await import('#pages/mouse/pointer/DpiPage')).Mouse_DPI设置);

// Resolve addresses from the parent folder, where the company's pictures are.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

// Import this last: the navigation reads `pages` while it loads.
await import('#app/main');
