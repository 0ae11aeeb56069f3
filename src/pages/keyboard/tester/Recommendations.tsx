/*
 * Shows a section that can be collapsed, with one card that links to a download. `Recommendations`
 * holds the open state and removes the card from the page while collapsed, so the card must not
 * hold state that should survive this. The toggle and the link both spread `takesNoFocus`, because
 * they share the page with the keys under test.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { ExternalLinks } from '#services/build/externalLinks';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { Fitted } from '#ui/kit/text/Fitted';
import styles from './recommendations.module.css';
import { takesNoFocus } from './takesNoFocus';

/**
 * Line heights are ratios to the font size: `26 / 15` means 26 pixels at the largest size of 15.
 */
const CompanionCard = () => (
  <article className={styles.card}>
    <div>
      <span className={styles.logo}>
        <Pictogram name="sparkles" size={22} />
      </span>
      <Fitted className={styles.name} text={getString('动态灯光工具')} max={20} min={11} />
      <Fitted className={styles.slogan} text={`| ${getString('动态灯光工具标语')}`} max={15} min={11} />
    </div>
    <div>
      <Fitted
        className={styles.description}
        text={getString('动态灯光工具说明')}
        max={15}
        min={10}
        lineHeight={26 / 15}
        wraps
      />
      <a href={ExternalLinks.dynamicRgbDownloadUrl} rel="noreferrer" {...takesNoFocus}>
        <Fitted text={getString('立即下载')} max={16} min={10} lineHeight={26 / 16} />
      </a>
    </div>
  </article>
);

export function Recommendations() {
  // Local state, so the section is open again whenever it is newly mounted.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <section>
      <div className={styles.heading}>
        <h2>
          <Pictogram name="star" size={20} />
          <Fitted text={getString('推荐工具与服务')} max={16} min={10} />
        </h2>
        <Pressable
          {...takesNoFocus}
          label={getString(isOpen ? '收起推荐工具与服务' : '展开推荐工具与服务')}
          aria-expanded={isOpen}
          className={styles.toggle}
          onClick={() => setIsOpen(!isOpen)}
        >
          {getString(isOpen ? '收起' : '展开')}
          <Pictogram name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} />
        </Pressable>
      </div>
      {isOpen && <CompanionCard />}
    </section>
  );
}
