import '#ui/kit/theme/theme.css';
import { createRoot } from 'react-dom/client';
import { WebFooterLinks } from '#app/footer/WebFooterLinks';
import { loadLanguagePack } from '#i18n/loader';
import { appStore } from '#store';
import { loadFonts } from '#ui/kit/theme/fonts';

/** Shows the footer with the partner's promotion, which no page turns on. Example: `?language=en&banner=right`. */
const query = new URLSearchParams(location.search);
appStore.languageCode = query.get('language') ?? 'cn';
await Promise.all([loadLanguagePack(appStore.languageCode), loadFonts(appStore.languageCode)]);

createRoot(document.getElementById('app') as HTMLDivElement).render(
  <WebFooterLinks showPartnerPromo bannerPosition={query.get('banner') === 'right' ? 'right' : 'top'} />,
);
