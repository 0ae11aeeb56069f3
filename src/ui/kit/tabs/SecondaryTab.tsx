import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { tabTemplates } from '#ui/artwork/tabs';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { numberAttribute } from '../runtime/numberAttribute';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates, type TemplateElement } from '../runtime/templateComponent';
import { useButtonRef, useHovered, useTemplateComponent } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { fontsVersion } from '../text/fontsVersion';
import { drawLines, nameFont, wrapLines } from './textLines';

const { tab_二级标签页_黑底白字: template } = bindTemplates({
  tab_二级标签页_黑底白字: tabTemplates.tab_二级标签页_黑底白字,
});

const lineLimits = { Chinese: 5, Japanese: 5, Korean: 6, Other: 16 };
/** Maximum width of a name, in pixels. */
const room = 112;

/** What is drawn in the name element of a state. The name is only drawn and measured again when `look` changes. */
interface DrawnName {
  readonly x: number;
  readonly y: number;
  look?: string;
  width: number;
}

function drawName(element: TemplateElement, drawn: DrawnName, text: string, growsUp: boolean): void {
  const font = nameFont(appStore.languageCode);
  const look = `${fontsVersion()} ${font.fontSize} ${growsUp} ${text}`;
  if (drawn.look === look) return;
  const lines = wrapLines(text, lineLimits);
  const draw = (fontSize: number) => {
    drawLines(element, lines, { ...drawn, ...font, fontSize, growsUp });
    drawn.width = element instanceof SVGTextElement ? element.getBBox().width : 0;
  };
  draw(font.fontSize);
  if (drawn.width > room) draw((font.fontSize * room) / drawn.width);
  // Add invisible spaces between the lines: otherwise screen readers and text search would join the words.
  for (const line of element.children) line.append(' ');
  // The width is 0 if the view isn't laid out yet: draw the name again next time.
  if (drawn.width > 0 || !text) drawn.look = look;
}

interface SecondaryTabProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly isCurrent?: boolean;
  /** Short form, below the name. */
  readonly abbreviation?: string;
  readonly onClick?: () => void;
}

/** A tab of the vertical columns beside the key settings. */
export const SecondaryTab = memoWidget(function SecondaryTab({
  text,
  isCurrent = false,
  abbreviation = '',
  onClick,
}: SecondaryTabProps) {
  const ref = useButtonRef();
  const hovered = useHovered(ref);
  // The abbreviation is directly below the name, so names with several lines have to grow upwards.
  const growsUp =
    abbreviation !== '' || appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.高级设置;
  const linesAbove = growsUp ? Math.max(0, wrapLines(text, lineLimits).length - 1) : 0;
  const top = 6 + linesAbove * nameFont(appStore.languageCode).lineHeight;

  useTemplateComponent({
    ref,
    onInit: (container) =>
      template(container).map(({ id: { text_cn } }): DrawnName => {
        const sample = text_cn?.querySelector('tspan');
        return { x: numberAttribute(sample, 'x'), y: numberAttribute(sample, 'y'), width: 0 };
      }),
    onRefresh(component) {
      const group = component.show((ids) =>
        hovered ? ids['hover'] : isCurrent ? ids['current'] : ids['default'],
      );
      const { text_cn: name, text_en: short } = group?.id ?? {};
      if (!group || !name || !short || !component.root) return;
      drawName(name, group.ext, text, growsUp);
      SvgToolkit.setText(short, abbreviation);
      writeStyle(component.root, { width: `${group.ext.width}px` });
    },
  });

  return (
    <Pressable
      ref={ref}
      role="tab"
      label={`${text} ${abbreviation}`.trim()}
      isOn={isCurrent}
      // The name of the current tab is shifted to the right: the padding keeps it within the focus ring.
      style={{ margin: '0 1px 0 14px', padding: `${top}px 14px 6px 6px`, borderRadius: 6 }}
      onClick={onClick}
    />
  );
});
