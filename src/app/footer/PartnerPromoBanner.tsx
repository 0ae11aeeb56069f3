/*
 * Shows a footer button with the partner's logo and name, which opens a promotion dialog on click.
 * The dialog is mounted only while `isOpen` is true, so its own state starts afresh each time.
 */
import { useState } from 'react';
import { anyText, getString } from '#i18n/text';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { lazyView } from '#ui/kit/runtime/lazyView';
import styles from './footer.module.css';
import { hasDownloadedPartner, PartnerLogo } from './partner';
import { partner } from './webHost';

const PartnerPromoDialog = lazyView(async () => (await import('./PartnerPromoDialog')).PartnerPromoDialog);

/** Position of the banner's tag, relative to the banner. */
export type BannerPosition = 'right' | 'top';

/**
 * Without `bannerPosition` the tag sits above, as only 'right' leaves out `isAbove`. The download
 * flag is read while rendering, so the tag goes at the next render, such as the one that closes
 * the dialog.
 */
export function PartnerPromoBanner({ bannerPosition }: { bannerPosition?: BannerPosition }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable className={classNames(styles.link, styles.banner)} onClick={() => setOpen(true)}>
        <PartnerLogo />
        {anyText(partner.name)}
        {!hasDownloadedPartner() && (
          <span className={classNames(styles.tag, bannerPosition !== 'right' && styles.isAbove)}>
            {getString('免费领取50h加速时长')}
          </span>
        )}
      </Pressable>
      {isOpen && <PartnerPromoDialog onClose={() => setOpen(false)} />}
    </>
  );
}
