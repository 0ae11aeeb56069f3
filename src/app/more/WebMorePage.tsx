/*
 * Builds the page around one question: whether the local services are in use. If they are, the
 * firmware button checks for an upgrade, and the version of the services and the notification
 * settings appear. If not, those parts are left out, and the firmware button opens a dialog that
 * offers to switch. Switching itself is left to the service actions.
 */
import { useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { useAsyncAction } from '#pages/shared/useAsyncAction';
import { canReachServices } from '#services/localAccess';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { CompatibilitySwitch } from '../prompts/CompatibilitySwitch';
import styles from './more.module.css';
import { Row, Section, useMorePage, Version } from './parts';
import { SwitchToIotDialog } from './SwitchToIotDialog';
import { checkIotServiceUpdate, turnOffIotDriver, turnOnIotDriver } from './serviceActions';

interface ActionProps {
  readonly text: TextKey;
  /**
   * May be synchronous, as when it only opens the dialog.
   */
  readonly action: () => Promise<void> | void;
}

/**
 * While the action runs, the button is disabled and shows the loading text, so a second click
 * can't start it again. `run` is called without arguments, which keeps the click event away from
 * the action.
 */
function MorePageActionButton({ text, action }: ActionProps) {
  const [run, isLoading] = useAsyncAction(action);
  return (
    <Pressable className={styles.action} disabled={isLoading} onClick={() => run()}>
      {getString(isLoading ? '获取中' : text)}
    </Pressable>
  );
}

/**
 * Turning off takes a second longer than turning on, because `turnOffIotDriver` first gives the
 * device time to leave its light effect.
 */
const IotDriverSwitchButton = ({ isIotEnabled }: { isIotEnabled: boolean }) => (
  <Pressable
    className={classNames(styles.action, isIotEnabled ? styles.turnsOff : styles.turnsOn)}
    onClick={isIotEnabled ? turnOffIotDriver : turnOnIotDriver}
  >
    {getString(isIotEnabled ? '关闭iot驱动' : '启用iot驱动')}
  </Pressable>
);

/**
 * `label` and `text` are keys that get translated, while `version` is shown as is. `text` and
 * `action` travel on to the button in `button`.
 */
const VersionRow = ({ label, version, ...button }: ActionProps & { label: TextKey; version: string }) => (
  <Row
    text={
      <>
        {getString(label)}：<Version>{version}</Version>
      </>
    }
  >
    <MorePageActionButton {...button} />
  </Row>
);

/**
 * A component of its own, so that the version is requested when this row appears, and not on a
 * page without the local services.
 */
function ServiceVersionRow() {
  // The method is handed over without its object, so it has to work without being called on
  // `appStore`.
  useEffectOn(undefined, appStore.setWebClientIotVersionFromIotConnector);
  const version = appStore.webClientIotVersionDisplayString;
  return <VersionRow label="IOT版本" version={version} text="检查更新" action={checkIotServiceUpdate} />;
}

const Notifications = () => (
  <Section title="通知设置">
    <Row
      text={
        <>
          {getString('设备兼容性提示')}
          <p>{getString('设备兼容性提示说明')}</p>
          <small>
            <Pictogram name="info" size={16} />
            {getString('设备兼容性提示小字')}
          </small>
        </>
      }
    >
      <CompatibilitySwitch label="设备兼容性提示" />
    </Row>
  </Section>
);

/** "More" page (更多页) of the web edition. */
export function Page_更多页_web() {
  const firmwareVersion = useMorePage();
  // Becomes true only through the firmware button, and only while the local services aren't in
  // use.
  const [isSwitchOffered, setSwitchOffered] = useState(false);
  // This tells whether the services are in use, `canReachServices` whether the browser can reach
  // them at all. For example, if they are reachable but not in use, the page has the firmware row
  // and the button to turn them on. If they aren't reachable, a text about suitable browsers
  // replaces the explanation, and the button is missing.
  const { isUseIotSDK } = appStore;
  return (
    <div className={styles.webPage}>
      <Section title="更新">
        <VersionRow
          label="固件版本"
          version={firmwareVersion}
          text="固件升级"
          action={isUseIotSDK ? appStore.checkFirmwareUpgrade : () => setSwitchOffered(true)}
        />
        {isUseIotSDK && <ServiceVersionRow />}
      </Section>
      <Section title="iot驱动设置">
        <Row text={<p>{getString(canReachServices ? 'iot驱动设置说明文本' : '可连接设备的浏览器')}</p>}>
          {canReachServices && <IotDriverSwitchButton isIotEnabled={isUseIotSDK} />}
        </Row>
      </Section>
      {isUseIotSDK && <Notifications />}
      {isSwitchOffered && (
        <SwitchToIotDialog onSwitchToIot={turnOnIotDriver} onClose={() => setSwitchOffered(false)} />
      )}
    </div>
  );
}
