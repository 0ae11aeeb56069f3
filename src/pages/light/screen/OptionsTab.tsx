/*
 * Shows further functions of the device's screen as buttons that send requests through the store.
 * Flags of the settings page decide which sections appear, while clearing the screen is always
 * offered. The play mode is the only section with state of its own: it switches between manual
 * steps and a loop with an adjustable interval.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { requestPlayMode, requestScreen, startSystemInfoSync } from '#store/screen/requests';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { ActionButton, DigitsField } from './fields';
import styles from './panel.module.css';

/** Play mode of a receiver's screen. Receivers can't report it, so manual switching is selected at first. */
function PlayMode() {
  const [isLooping, setIsLooping] = useState(false);
  // Belongs to the shared drawing board, so the interval outlives this component, unlike
  // `isLooping`.
  const { screenMenu } = appStore.drawingBoard;
  // Selecting the loop sends a request at once. Going back to manual switching only changes what
  // is shown here, and the next request follows when the user clicks the button.
  const loop = () => {
    setIsLooping(true);
    // Use the interval stored for this device, so that the input shows what is sent.
    screenMenu.time = appStore.getCurrentDevice().屏幕设置.screenMenu.time;
    // The interval tells the two modes apart: the button for manual switching calls the same
    // function without one.
    requestPlayMode(appStore, screenMenu.time);
  };
  return (
    <>
      <h3>{getString('屏幕播放方式')}</h3>
      <div role="radiogroup" aria-label={getString('屏幕播放方式')} className={styles.playModes}>
        <RadioButton text="切换播放" isSelected={!isLooping} onClick={() => setIsLooping(false)} />
        <RadioButton text="循环播放" isSelected={isLooping} onClick={loop} />
      </div>
      {isLooping ? (
        <DigitsField
          label="循环时间"
          unit="s"
          value={screenMenu.time}
          min={1}
          max={60}
          onChange={(time) => {
            // Only store the value here and leave the request to `onCommit`. Otherwise typing 45
            // could send 4 first.
            screenMenu.time = time;
          }}
          onCommit={() => requestPlayMode(appStore, screenMenu.time)}
        />
      ) : (
        <ActionButton text="点击切换" onClick={() => requestPlayMode(appStore)} />
      )}
    </>
  );
}

/** More functions of the device screen, such as setting its clock or clearing it. */
export function OptionsTab() {
  // The heading for language and clock appears if at least one of their two buttons does, so it
  // never stands alone.
  const page = appStore.state_screenSettingsPage;
  return (
    <>
      {(page.showSwitchLanguageButton || page.showSyncDateButton) && <h3>{getString('屏幕')}</h3>}
      {page.showSwitchLanguageButton && (
        <ActionButton text="语言切换" onClick={() => requestScreen(appStore, '中英切换开关事件')} />
      )}
      {page.showSyncDateButton && (
        <ActionButton text="同步屏幕时间" onClick={() => requestScreen(appStore, '同步时间事件')} />
      )}
      {page.showSwitchMenuButton && <PlayMode />}
      {page.showSyncSystemInfoButton && (
        <>
          <h3>{getString('同步系统信息')}</h3>
          <p className={styles.warning}>{getString('同步系统信息提示')}</p>
          <ActionButton text="同步" onClick={() => startSystemInfoSync(appStore)} />
        </>
      )}
      <h3>{getString('清除屏幕')}</h3>
      <p className={styles.warning}>{getString('清除屏幕提示')}</p>
      <ActionButton text="一键清屏" onClick={() => requestScreen(appStore, '清除屏幕事件')} />
    </>
  );
}
