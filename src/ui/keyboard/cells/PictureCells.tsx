import { getString, type TextKey } from '#i18n/text';
import { FlexBox } from '#ui/kit/FlexBox';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import type { BoundTemplate } from '#ui/kit/runtime/templateComponent';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { useHovered, usePressed, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeStyle } from '#ui/kit/runtime/write';
import { mediumWindow, narrowWindow } from '#ui/kit/text/textSize';
import { cellTemplates, pointerState } from './templates';

interface PictureCellProps {
  readonly onClick?: () => void;
}

interface PictureProps extends PictureCellProps {
  readonly template: BoundTemplate;
  /** Replaces the template's text, if given. */
  readonly text?: string;
  /** Distance in pixels by which the text is moved down. */
  readonly lowered?: number;
  readonly scale?: number;
  readonly cursor?: 'pointer';
}

const Picture = memoWidget(function Picture({
  template,
  text,
  lowered,
  scale = 1,
  cursor,
  onClick,
}: PictureProps) {
  const ref = useWidgetRef();
  const state = pointerState(usePressed(ref), useHovered(ref));
  useTemplateComponent({
    ref,
    onInit: template,
    onRefresh(component) {
      if (component.root)
        writeStyle(component.root, { transform: scale === 1 ? undefined : `scale(${scale})` });
      const group = component.show((states) => states[state] ?? states['default']);
      const title = group?.id['text'] ?? group?.id['title'];
      if (!title) return;
      if (text !== undefined) SvgToolkit.setText(title, text);
      writeStyle(title, { translate: lowered && `0 ${lowered}px` });
    },
  });
  const picture = <FlexBox divRef={ref} style={{ position: 'relative', cursor }} />;
  return onClick ? (
    <Pressable label={text} onClick={onClick}>
      {picture}
    </Pressable>
  ) : (
    picture
  );
});

interface TravelCellProps extends PictureCellProps {
  /** A travel with its unit, such as "0.7mm". */
  readonly text: string;
}

/** Lowest scale: it shrinks the 14 px texts of the templates to 10 px. */
const SMALLEST_SCALE = 0.72;

function TravelPicture(props: PictureProps) {
  const width = useWindowWidth();
  return (
    <Picture {...props} scale={width <= narrowWindow ? SMALLEST_SCALE : width <= mediumWindow ? 0.8 : 1} />
  );
}

const travelCell = (template: BoundTemplate) => (props: TravelCellProps) => (
  <TravelPicture template={template} {...props} />
);

/** Travels of a dynamic keystroke, on the way down and up: the trigger point set by the user, and the maximum. */
export const PressCustomValueCell = travelCell(cellTemplates.cell_磁轴_下压_自定义值);
export const LiftCustomValueCell = travelCell(cellTemplates.cell_磁轴_抬起_自定义值);
export const PressMaxValueCell = travelCell(cellTemplates.cell_磁轴_下压_最大值);
export const LiftMaxValueCell = travelCell(cellTemplates.cell_磁轴_抬起_最大值);

/** The key in the drawing has room for two characters. Longer words are drawn below it. */
const areWordsShort = () => getString('按住').length <= 2 && getString('单击').length <= 2;
const BELOW_CAP = 33;

interface ActionPictureProps extends PictureCellProps {
  readonly template: BoundTemplate;
  readonly source: TextKey;
}

function ActionPicture({ source, ...props }: ActionPictureProps) {
  return (
    <Picture
      {...props}
      text={getString(source)}
      lowered={areWordsShort() ? undefined : BELOW_CAP}
      scale={useWindowWidth() <= narrowWindow ? SMALLEST_SCALE : 1}
    />
  );
}

const actionLabel = (template: BoundTemplate, source: TextKey) => (props: PictureCellProps) => (
  <ActionPicture template={template} source={source} {...props} />
);

/** Drawings of a key labelled "hold" (按住) or "tap" (单击). */
export const HoldLabelCell = actionLabel(cellTemplates.cell_高级键_按住, '按住');
export const TapLabelCell = actionLabel(cellTemplates.cell_高级键_单击, '单击');

const slotIcon = (template: BoundTemplate) => (props: PictureCellProps) => (
  <Picture template={template} cursor="pointer" {...props} />
);

export const SnapKeySlot1Icon = slotIcon(cellTemplates.cell_高级键_SnapKey_按键1);
export const SnapKeySlot2Icon = slotIcon(cellTemplates.cell_高级键_SnapKey_按键2);
