import { getString } from '#i18n/text';
import { appStore } from '#store';
import { OptionButton, SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { steadyWidget } from '#ui/kit/runtime/steadyWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from '../magnetic.module.css';

const MethodButtons = steadyWidget(({ method }: { readonly method: string }) => (
  <div className={styles.selectionMethod}>
    <TypographyText type="辅助内容" text={getString('按键选择方式')} />
    <OptionButton
      text={getString('拖选')}
      w={76}
      h={32}
      isCurrent={method === '拖选'}
      onClick={() => {
        appStore.按键选择方式 = '拖选';
      }}
    />
    <OptionButton
      text={getString('全选')}
      w={76}
      h={32}
      isCurrent={method === '全选'}
      onClick={() => {
        appStore.selectAll();
        appStore.按键选择方式 = '全选';
      }}
    />
    <SecondaryButton
      text={getString('取消选择')}
      h={32}
      style={{ padding: '0 12px' }}
      onClick={() => {
        appStore.取消选择();
        appStore.按键选择方式 = '拖选';
      }}
    />
  </div>
));

/** Which keys the settings below are for: those dragged over on the keyboard, or all of them. */
export const KeySelectionMethod = () => <MethodButtons method={appStore.按键选择方式} />;
