/*
 * Renders a row of footer links, led by the filing notice and ended, on request, by the partner
 * banner. The host decides whether the row appears at all, through `filingLine`; the props only
 * set its colours and the banner.
 */
import { getString } from '#i18n/text';
import { buildHosts } from '#services/build/buildCompany';
import { ExternalLinks } from '#services/build/externalLinks';
import { Pictogram } from '#ui/artwork/Pictogram';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import styles from './footer.module.css';
import { type BannerPosition, PartnerPromoBanner } from './PartnerPromoBanner';
import { filingLine, footerSettings } from './webHost';

interface WebFooterLinksProps {
  readonly defaultColor?: string;
  /** Colour of a link under the pointer. */
  readonly pressColor?: string;
  readonly bannerPosition?: BannerPosition;
  readonly showPartnerPromo?: boolean;
}

/**
 * `noopener` leaves the opened page without a `window.opener` through which it could reach this
 * one.
 */
const inNewTab = { target: '_blank', rel: 'noopener' };

export const WebFooterLinks = memoWidget(function WebFooterLinks({
  defaultColor = 'var(--color-text-dark)',
  pressColor = 'var(--按下)',
  bannerPosition,
  showPartnerPromo = false,
}: WebFooterLinksProps) {
  // Without a filing line the whole row is dropped, including the partner banner, even if
  // `showPartnerPromo` is true.
  if (filingLine === undefined) return null;
  // Inline styles can't express a hover state, so the second colour is handed to the stylesheet as
  // a custom property.
  const colours = { color: defaultColor, '--press-color': pressColor };
  return (
    <div className={styles.links} style={colours}>
      <a className={styles.filing} href={footerSettings.filingRegistry} draggable={false} {...inNewTab}>
        {filingLine}
      </a>
      <a className={styles.link} href={`https://${buildHosts.web}/ostrel-lab`}>
        <Pictogram name="bulb" size={22} />
        OSTREL LAB
      </a>
      <a className={styles.link} href={ExternalLinks.dynamicRgbDownloadUrl}>
        <Pictogram name="sparkles" />
        {getString('动态灯光工具')}
      </a>
      <a className={styles.link} href="#/keyboard-testing" {...inNewTab}>
        <Pictogram name="keyboard" />
        {getString('键盘测试')}
      </a>
      {showPartnerPromo && <PartnerPromoBanner bannerPosition={bannerPosition} />}
    </div>
  );
});
