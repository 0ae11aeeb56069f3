/*
 * Shows the versions of the application, the local services and the firmware, and two switches for
 * starting and closing. Each switch mirrors its setting in React state, so that it moves at once,
 * while the setting itself is written through the shell or the window controls. The tray setting
 * can be read during the first render, but the login item arrives later from the shell.
 */
import { useEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { APPVersion } from '#services/build/versions';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { setStaysInTray, staysInTray } from '../windowControls';
import styles from './more.module.css';
import { Row, Section, useMorePage, Version } from './parts';

function useOpenAtLogin() {
  const [isOn, setOn] = useState(false);
  // A ref, because the callback below belongs to the first render and would only see the state of
  // that time.
  const isChosen = useRef(false);
  useEffect(() => {
    // Without a shell, `?.` skips the whole chain including `then`, and the switch stays off.
    shellBridge?.getOpenAtLogin().then(
      (answer) => isChosen.current || setOn(answer),
      (failure) => console.warn('[Settings] The login item could not be read', failure),
    );
  }, []);
  const choose = (on: boolean) => {
    // An answer that arrives after the click describes the old setting, and would flip the switch
    // back without this mark.
    isChosen.current = true;
    setOn(on);
    shellBridge?.setOpenAtLogin(on);
  };
  return [isOn, choose] as const;
}

interface OptionProps {
  readonly text: string;
  readonly value: boolean;
  readonly onChange: (on: boolean) => void;
}

const Option = ({ text, ...state }: OptionProps) => (
  <Row text={text}>
    <ToggleSwitch label={text} {...state} />
  </Row>
);

/** "More" page (更多页) of the desktop edition. */
export function Page_更多页() {
  const firmwareVersion = useMorePage();
  const [opensAtLogin, setOpensAtLogin] = useOpenAtLogin();
  // The function is passed uncalled, so React reads the setting for the first render only.
  const [isInTray, setInTray] = useState(staysInTray);
  return (
    <div className={styles.desktopPage}>
      <Section title="更新">
        <Row text={getString('驱动版本')}>
          <Version>{`V${APPVersion}_IOTV${appStore.getAppDirectoryIotManagerVersion()}`}</Version>
        </Row>
        <Row text={getString('固件版本')}>
          <Version>{firmwareVersion}</Version>
        </Row>
      </Section>
      <Section title="启动选项">
        <Option text={getString('开机启动')} value={opensAtLogin} onChange={setOpensAtLogin} />
        <Option
          text={getString('关闭时最小化到托盘不退出程序')}
          value={isInTray}
          onChange={(on) => {
            // Change both: the setting isn't read again while the page is open.
            setStaysInTray(on);
            setInTray(on);
          }}
        />
      </Section>
    </div>
  );
}
