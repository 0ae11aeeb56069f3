import { getString } from '#i18n/text';
import { appStore } from '#store';
import { OptionButton, SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from '../magnetic.module.css';

interface KeySelectionMethodProps {
  /** Fixed width of each button, in pixels. By default, long texts make the buttons wider. */
  readonly width?: number;
}

const MethodButtons = memoWidget(({ method, width }: KeySelectionMethodProps & { method: string }) => (
  <div className={styles.selectionMethod}>
    <span>
      <TypographyText type="辅助内容" text={getString('按键选择方式')} />
    </span>
    <OptionButton
      text={getString('拖选')}
      w={width ?? 76}
      keepsWidth={width !== undefined}
      h={32}
      isCurrent={method === '拖选'}
      onClick={() => {
        appStore.按键选择方式 = '拖选';
      }}
    />
    <OptionButton
      text={getString('全选')}
      w={width ?? 76}
      keepsWidth={width !== undefined}
      h={32}
      isCurrent={method === '全选'}
      onClick={() => {
        appStore.selectAll();
        appStore.按键选择方式 = '全选';
      }}
    />
    <SecondaryButton
      text={getString('取消选择')}
      w={width}
      h={32}
      style={width === undefined ? { padding: '0 12px' } : undefined}
      onClick={() => {
        appStore.取消选择();
        appStore.按键选择方式 = '拖选';
      }}
    />
  </div>
));

/** Buttons to select keys by dragging over the keyboard picture, to select all keys, and to clear the selection. */
export const KeySelectionMethod = (props: KeySelectionMethodProps) => (
  <MethodButtons {...props} method={appStore.按键选择方式} />
);
