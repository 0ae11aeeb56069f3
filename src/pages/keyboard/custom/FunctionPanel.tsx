import { useEffect, useRef } from 'react';
import { getString } from '#i18n/text';
import { keyboardFunctionNames, mouseFunctionKeys } from '#keys/actionCodes';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import type { FunctionKeyIcon } from '#ui/artwork/functionKeys';
import { FunctionIconButton } from '#ui/keyboard/cells/FunctionIconButton';
import { KeyCellGrid } from '#ui/kit/layout/grids';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { AssignHeader, isKeyAssignable } from './assigning';

/** At most one of the two is chosen. */
function choose(name: string | null, button: typeof appStore.改键_选中的鼠标按键) {
  appStore.改键_选中的特殊按键 = name;
  appStore.改键_选中的鼠标按键 = button;
}

/** Device, media and mouse functions for the selected key. */
export function FunctionPanel() {
  const ref = useRef<HTMLDivElement>(null);
  const { 改键_选中的特殊按键: name, 改键_选中的鼠标按键: button } = appStore;
  useEffect(() => () => choose(null, null), []);

  const cell = (type: string, isCurrent: boolean, onClick: () => void) => (
    <FunctionIconButton
      key={type}
      type={type as FunctionKeyIcon}
      page={HomePageIndex.键盘设置页}
      isCurrent={isCurrent}
      disabled={!isKeyAssignable()}
      onClick={onClick}
    />
  );

  return (
    <div className="panel">
      <AssignHeader
        kind={button === null ? '功能键' : '鼠标按键'}
        isChosen={name !== null || button !== null}
      />
      <ScrollBox ref={ref} className="panel-scroll" $isScrollbarHovered={useScrollbarHovered(ref)}>
        <TypographyText type="小标题" text={getString('功能')} />
        <KeyCellGrid>
          {keyboardFunctionNames.map((type) => cell(type, type === name, () => choose(type, null)))}
        </KeyCellGrid>
        <TypographyText type="小标题" text={getString('鼠标功能')} />
        <KeyCellGrid>
          {Object.entries(mouseFunctionKeys).map(([type, key]) =>
            cell(type, key === button, () => choose(null, key)),
          )}
        </KeyCellGrid>
      </ScrollBox>
    </div>
  );
}
