/*
 * Draws a sheet of the application's artwork: the SVG templates by family, then the pictograms and
 * the larger pictures. The query string is read once while the module loads and decides which
 * sections appear and how far drawings are enlarged. `Family` lists the states of each template
 * and hands them to `State`, which cuts the element of that state out of the template's markup.
 * The template's name alone decides the background.
 */
import '#ui/kit/theme/theme.css';
import './artwork.css';
import { createRoot } from 'react-dom/client';
import { artworkFamilies, keyboard83Templates } from '#tests/support/artwork';
import {
  DialogButtonRow,
  DialogCancelButton,
  DialogCloseButton,
  DialogConfirmButton,
} from '#ui/artwork/DialogButtons';
import { IotGuideScreenshots, IotGuideScreenshotsEn } from '#ui/artwork/guidePictures';
import { BrokenTable, BrushAndSparkles, EmptyBox, LayeredFolder } from '#ui/artwork/Illustrations';
import { Pictogram } from '#ui/artwork/Pictogram';
import { type PictogramName, pictograms } from '#ui/artwork/pictograms';
import type { SvgTemplateRecord, TemplateMap } from '#ui/artwork/templateRecord';
import { keyCellTemplates } from '#ui/kit/keycaps/cells';
import { keyBoxTemplates } from '#ui/kit/keycaps/keyBoxes';
import { macroCellTemplates } from '#ui/kit/keycaps/macroCells';
import { pressTestTemplates } from '#ui/kit/keycaps/pressTest';
import { loadFonts } from '#ui/kit/theme/fonts';

/**
 * Shows every drawing in every state, at its real size and on its usual background. `?family=iconButtons,toggles` shows
 * only some families, `&zoom=2` enlarges them.
 */
const query = new URLSearchParams(location.search);
const chosen = query.get('family')?.split(',');
/**
 * Names must match exactly. A choice also hides the pictograms and pictures unless it names them:
 * `?family=toggles,pictograms` shows two sections.
 */
const isChosen = (family: string) => !chosen || chosen.includes(family);
const zoom = Number(query.get('zoom') ?? 1);

/**
 * The key of a family is its name in the address, its heading and the ID of its section.
 */
const allFamilies: Readonly<Record<string, TemplateMap>> = {
  ...artworkFamilies,
  keyCells: keyCellTemplates,
  macroCells: macroCellTemplates,
  keyBoxes: keyBoxTemplates,
  pressTest: pressTestTemplates,
  keyboards83: keyboard83Templates,
};

type Ground = 'light' | 'dark' | 'teal' | 'blue';
/**
 * The group that ends in `$` matches only at the end of a name, the other parts anywhere in it.
 */
const dark =
  /_(保存|停止录制|开始录制|添加|添加宏|清空|热门)$|黑底白字|设备型号|二级标题栏|左侧菜单栏|battery|wireless|icon_(键盘|鼠标|耳机)/;
/**
 * The first match wins, so narrow patterns must stay above wide ones: 侧边导航栏_icon_current becomes
 * teal, while 侧边导航栏_icon falls through to dark. A name that matches nothing gets the light ground.
 */
const grounds: [RegExp, Ground][] = [
  [/侧边导航栏_icon_current|模式_icon_current$|macro_mouse|特殊按键_hover/, 'teal'],
  [/模式_icon_current_hover/, 'blue'],
  [/侧边导航栏/, 'dark'],
  [dark, 'dark'],
];
const groundOf = (name: string) => grounds.find(([names]) => names.test(name))?.[1] ?? 'light';

/**
 * Shared by all drawings on the sheet and never reset, so that no two copies of a template get the
 * same prefix.
 */
let clones = 0;
function State({ record, state, ground }: { record: SvgTemplateRecord; state: string; ground: Ground }) {
  const holder = document.createElement('div');
  // IDs are global in a page, so a reference from one copy could otherwise resolve to an element
  // of another. The first drawing gets the prefix `sheet0_`, the next `sheet1_`.
  holder.innerHTML = record.str.replaceAll('__id__', `sheet${clones++}_`);
  // States are direct children of the template's root element, found by their ID. If there is none
  // with this ID, a question mark takes the place of the drawing.
  const variant = [...(holder.firstElementChild?.children ?? [])].find((child) => child.id === state);
  return (
    <figure>
      <div className={`ground ${ground}`}>
        <div
          className="drawing"
          style={{ zoom }}
          // biome-ignore lint/security/noDangerouslySetInnerHtml: the markup is the subject of this page
          dangerouslySetInnerHTML={{ __html: variant?.outerHTML ?? '?' }}
        />
      </div>
      <figcaption>{state}</figcaption>
    </figure>
  );
}

function Family({ name, templates }: { name: string; templates: TemplateMap }) {
  return (
    <section id={name}>
      <h2>{name}</h2>
      {Object.entries(templates).map(([template, record]) => (
        <article key={template}>
          <h3>{template}</h3>
          <div className="states">
            {Object.keys(record.id).map((state) => (
              <State key={state} record={record} state={state} ground={groundOf(template)} />
            ))}
          </div>
        </article>
      ))}
    </section>
  );
}

/**
 * The size of a pictogram is a number, so the zoom multiplies it instead of going into a style:
 * `&zoom=2` draws them at 48 and 32.
 */
function Pictograms() {
  return (
    <section id="pictograms">
      <h2>pictograms</h2>
      {(Object.keys(pictograms) as PictogramName[]).map((name) => (
        <figure key={name}>
          <div className="ground light" style={{ gap: 8, alignItems: 'center' }}>
            <Pictogram name={name} size={24 * zoom} />
            <Pictogram name={name} size={16 * zoom} />
          </div>
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </section>
  );
}

/**
 * The zoom has no effect on this section.
 */
function Pictures() {
  return (
    <section id="pictures">
      <h2>pictures</h2>
      <EmptyBox />
      <EmptyBox width={68} />
      <BrokenTable />
      <BrushAndSparkles />
      <BrushAndSparkles width={112} />
      <LayeredFolder />
      <LayeredFolder width={80} />
      <div className="ground dark" style={{ position: 'relative', width: 320 }}>
        <DialogCloseButton>×</DialogCloseButton>
        <DialogButtonRow style={{ width: 260 }}>
          <DialogCancelButton>取消</DialogCancelButton>
          <DialogConfirmButton>确定</DialogConfirmButton>
        </DialogButtonRow>
      </div>
      {Object.entries([...IotGuideScreenshots, ...IotGuideScreenshotsEn]).map(([index, picture]) => (
        <img key={index} src={picture} height={260} alt="" />
      ))}
    </section>
  );
}

const root = document.getElementById('root');
if (root) {
  // Rendering waits for the fonts, so that text doesn't appear in a substitute font first.
  await loadFonts();
  const families = Object.entries(allFamilies).filter(([name]) => isChosen(name));
  createRoot(root).render(
    <>
      {families.map(([name, map]) => (
        <Family key={name} name={name} templates={map} />
      ))}
      {isChosen('pictograms') && <Pictograms />}
      {isChosen('pictures') && <Pictures />}
    </>,
  );
}
