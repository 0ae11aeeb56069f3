import { useEffect, useMemo, useRef } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { toggleKey } from '#store/keyData/combos';
import { HomePageIndex } from '#store/navigation';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { KeyboardSvgInteraction } from '#ui/keyboard/interaction';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { KeyCellGrid } from '#ui/kit/layout/grids';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { useKeyCellLabels } from '../useKeyCellLabels';
import { AssignHeader, isKeyAssignable } from './assigning';
import { WasdSwapDialog } from './WasdSwapDialog';

const MOST_KEYS = 3;

function pickKey(code: string) {
  if (appStore.改键_组合键列表_全局.length > 0) KeyboardSvgInteraction.KeyTip.hide();
  appStore.改键_显示高亮 = false;
  appStore.改键_组合键列表_全局 = toggleKey(appStore.改键_组合键列表_全局, code);
}

interface KeyCellsProps {
  readonly labels: Readonly<Record<string, string>>;
  readonly wrap: boolean;
}

function KeyCells({ labels, wrap }: KeyCellsProps) {
  const keys = appStore.改键_组合键列表_全局;
  const isAssignable = isKeyAssignable();
  // A hundred cells that hardly ever change would be a good part of each redraw.
  const cells = useMemo(
    () =>
      Object.entries(labels).map(([code, text]) => (
        <CharacterKeyCell
          key={code}
          keyCode={code}
          text={text}
          wrap={wrap}
          press={keys.includes(code)}
          disabled={!isAssignable || (keys.length >= MOST_KEYS && !keys.includes(code))}
          onClick={() => pickKey(code)}
        />
      )),
    [labels, wrap, keys, isAssignable],
  );
  return <KeyCellGrid>{cells}</KeyCellGrid>;
}

/** Up to three keys that the selected key presses at once. */
export function ComboPanel() {
  const ref = useRef<HTMLDivElement>(null);
  const { basic, extended } = useKeyCellLabels().multilingualKeyCodeCellText;
  const hasQuickKeys =
    appStore.isSupportQuickKeybindings() && appStore.currentHomePageIndex !== HomePageIndex.Fn层设置页;

  useEffect(
    () => () => {
      appStore.isShowQuickKeybindingsDialogWindow = false;
    },
    [],
  );

  return (
    <div className="panel">
      <AssignHeader
        kind="组合键"
        isChosen={appStore.改键_组合键列表_全局.length > 0}
        hint={<p className="panel-hint">{getString('组合键最多可选择3个字符')}</p>}
      >
        {hasQuickKeys && (
          <SecondaryButton
            text={getString('快捷改键')}
            onClick={() => {
              appStore.isShowQuickKeybindingsDialogWindow = true;
            }}
          />
        )}
      </AssignHeader>
      <ScrollBox ref={ref} className="panel-scroll" $isScrollbarHovered={useScrollbarHovered(ref)}>
        <TypographyText type="小标题" text={getString('基本字符')} />
        <KeyCells labels={basic} wrap={false} />
        <TypographyText type="小标题" text={getString('拓展字符')} />
        <KeyCells labels={extended} wrap />
      </ScrollBox>
      <WasdSwapDialog />
    </div>
  );
}
