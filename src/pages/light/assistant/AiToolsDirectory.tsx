import { useState } from 'react';
import { anyText } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { type PictogramName, pictograms } from '#ui/artwork/pictograms';
import { Pressable } from '#ui/kit/Pressable';
import aiToolCatalogue from '../../../../company/aiTools.json';
import styles from './toolsDirectory.module.css';

interface AiTool {
  readonly name: string;
  /** The name of a pictogram, or the address of a picture that comes with the application. */
  readonly icon: string;
  readonly path: string;
  /** Description of the tool. Without its punctuation, it is a key of the language tables. */
  readonly text: string;
  readonly isAbroaded: boolean;
}

const isPictogram = (icon: string): icon is PictogramName => Object.hasOwn(pictograms, icon);

/** The desktop edition opens links in the system's browser, but only `https` ones. */
const Cards = ({ tools }: { readonly tools: readonly AiTool[] }) =>
  tools.map(({ name, icon, path, text }) => (
    <a
      key={name}
      href={path}
      target="_blank"
      rel="noopener noreferrer"
      draggable={false}
      className={styles.card}
    >
      <span className={styles.icon}>
        {isPictogram(icon) ? <Pictogram name={icon} size={28} /> : <img src={icon} alt="" />}
      </span>
      <strong>{name}</strong>
      <p>{anyText(text.replace(/[^\u4e00-\u9fa5a-z]/gi, ''))}</p>
    </a>
  ));

export function AiToolsDirectory() {
  const [chosen, setChosen] = useState(0);
  return (
    <div className={styles.directory}>
      <div role="tablist" className={styles.categories}>
        {aiToolCatalogue.map(({ title }, index) => (
          <Pressable key={title} role="tab" isOn={index === chosen} onClick={() => setChosen(index)}>
            {anyText(title)}
          </Pressable>
        ))}
      </div>
      <div className={styles.strip} style={{ translate: `${-100 * chosen}%` }}>
        {aiToolCatalogue.map(({ title, children }, index) => (
          <div key={title} role="tabpanel" aria-label={anyText(title)} inert={index !== chosen}>
            <Cards tools={children.filter(({ isAbroaded }) => !isAbroaded)} />
            {children.some(({ isAbroaded }) => isAbroaded) && <div className={styles.divider}>·</div>}
            <Cards tools={children.filter(({ isAbroaded }) => isAbroaded)} />
          </div>
        ))}
      </div>
    </div>
  );
}
