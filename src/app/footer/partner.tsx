/*
 * Remembers in local storage that the partner's installer link was clicked, and draws the
 * partner's logo, or a gift pictogram if none is set.
 */
import { safeLocalStorage } from '#base/localStore';
import { Pictogram } from '#ui/artwork/Pictogram';
import styles from './footer.module.css';
import { partner } from './webHost';

/**
 * A missing entry counts as not downloaded.
 */
export const hasDownloadedPartner = (): boolean =>
  safeLocalStorage.getItem(partner.downloadFlagKey) === 'true';

export function notePartnerDownload(): void {
  safeLocalStorage.setItem(partner.downloadFlagKey, 'true');
}

export const PartnerLogo = () =>
  partner.logo ? (
    <img className={styles.logo} src={partner.logo} alt="" />
  ) : (
    <Pictogram name="gift" size={20} />
  );
