import { pages } from '#app/lazyViews';
import { lazyView } from '#ui/kit/runtime/lazyView';

/** The application with the DPI page, which no navigation leads to, in the place of a mouse's first page. */
pages.Mouse_改键设置 = lazyView(async () => (await import('#pages/mouse/pointer/DpiPage')).Mouse_DPI设置);

// The company's pictures lie beside the application's own page.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

// Only now, since the navigation takes its pages when it is loaded.
await import('#app/main');
