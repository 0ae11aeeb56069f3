/*
 * Explains in two steps how to claim the partner's offer: download the installer, then copy a code
 * and enter it after logging in. Both download links share `Download`, which stores a flag that
 * the banner reads to drop its tag. The only state here is the short confirmation after copying;
 * whether the dialog is open is up to the parent, which is told through `onClose`.
 */
import { type MouseEvent, type ReactNode, useState } from 'react';
import { anyText, getString } from '#i18n/text';
import { Pressable } from '#ui/kit/Pressable';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { Fitted } from '#ui/kit/text/Fitted';
import { copyText } from './clipboard';
import { notePartnerDownload, PartnerLogo } from './partner';
import styles from './promoDialog.module.css';
import { partner } from './webHost';

const COPIED_TIME = 2000;

/**
 * The handler doesn't cancel the click, so the browser still follows the link. The flag therefore
 * records a click, not a finished download.
 */
const Download = ({ className, children }: { className?: string; children: ReactNode }) => (
  <a className={className} href={partner.installer} onClick={notePartnerDownload}>
    {children}
  </a>
);

function RedeemCode() {
  const [isCopied, setCopied] = useState(false);
  // `currentTarget` is taken from the event before anything is awaited, because an event loses it
  // once its dispatch has ended.
  const copy = async ({ currentTarget }: MouseEvent) => {
    // The button's parent lies inside the dialog, where the fallback of `copyText` needs its text
    // field. If copying fails, the label stays unchanged.
    if (!(await copyText(partner.redeemCode, currentTarget.parentElement ?? document.body))) return;
    setCopied(true);
    setTimeout(() => setCopied(false), COPIED_TIME);
  };
  return (
    <div className={styles.code}>
      <code>{partner.redeemCode}</code>
      <Pressable className={isCopied ? styles.isCopied : undefined} onClick={copy}>
        <Fitted text={getString(isCopied ? '已复制✓' : '点击复制')} max={10} min={8} lineHeight={2} />
      </Pressable>
    </div>
  );
}

/**
 * In each `lineHeight` fraction the divisor equals `max`, so change them together: 26 / 16 gives
 * 1.625. Where `Fitted` has children, `text` must spell out the same words.
 */
export const PartnerPromoDialog = ({ onClose }: { onClose: () => void }) => (
  <DialogFrame
    tone="dark"
    width={460}
    dim={0.65}
    isDismissible
    onClose={onClose}
    className={styles.promo}
    icon={<PartnerLogo />}
    title={
      <Fitted
        text={anyText(partner.name) + getString('免费领取教程')}
        max={16}
        min={9}
        lineHeight={26 / 16}
      />
    }
  >
    <div className={styles.ribbon}>
      <Fitted text={getString('限时免费')} max={16} min={8} lineHeight={20 / 16} />
    </div>
    <div className={styles.headline}>
      <Fitted className={styles.claim} text={getString('免费领取')} max={28} min={12} lineHeight={40 / 28} />
      <Fitted text={getString('50') + getString('小时加速时长')} max={20} min={10} lineHeight={28 / 20}>
        <em>{getString('50')}</em>
        {getString('小时加速时长')}
      </Fitted>
    </div>
    <ol className={styles.steps}>
      <li>
        <Fitted text={getString('第一步: 下载并安装')} max={14} min={9} lineHeight={20 / 14} />
        <Download className={styles.download}>
          <Fitted text={getString('点我下载')} max={12} min={9} lineHeight={20 / 12} />
        </Download>
      </li>
      <li>
        <Fitted text={getString('第二步: 输入口令码')} max={14} min={9} lineHeight={20 / 14} />
        <Fitted
          className={styles.explanation}
          text={getString('登录后，进入"CDK/口令"页面，输入口令码点击兑换')}
          max={12}
          min={9}
          lineHeight={20 / 12}
          wraps
        />
        <RedeemCode />
      </li>
    </ol>
    <Download className={styles.get}>
      <Fitted text={getString('去领取')} max={16} min={10} lineHeight={26 / 16} />
    </Download>
  </DialogFrame>
);
