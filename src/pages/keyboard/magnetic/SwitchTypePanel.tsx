import { useEffect } from 'react';
import { anyText, getString } from '#i18n/text';
import { appStore } from '#store';
import { SwitchTypeCard } from '#ui/keyboard/cells/SwitchTypeCard';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './magnetic.module.css';
import { KeySelectionMethod } from './widgets/KeySelectionMethod';
import { MagneticTab } from './widgets/MagneticTab';

/** Sets the switch type of keys, after the user has replaced their switches. */
export function SwitchTypePanel() {
  const { supportedSwitchTypes: types, 轴体设置_当前选中轴体: picked } = appStore;

  useEffect(() => {
    appStore.按键选择方式 = '拖选';
    return () => appStore.取消选择();
  }, []);

  return (
    <MagneticTab>
      <TypographyText type="辅助内容" text={getString('更换键盘轴体之后')} wrap />
      <KeySelectionMethod />
      <div className={styles.switchCards}>
        {types.map((type, position) => (
          <SwitchTypeCard
            key={type}
            number={position + 1}
            type={type}
            displayText={anyText(appStore.switchDisplayText[type] ?? type)}
            press={type === picked}
            onClick={() => {
              appStore.轴体设置_当前选中轴体 = type;
            }}
          />
        ))}
      </div>
      <ConfirmButton
        text={getString('确认')}
        disabled={appStore.当前选中按键_多键.length === 0 || !types.includes(picked)}
        onClick={() => appStore.保存轴体设置()}
      />
    </MagneticTab>
  );
}
