/*
 * Shows status icons, progress displays and menus, and lets the user bring about two passing
 * conditions: a locked screen and a suspended subtree. The lock ends by itself through a timer,
 * while the suspension lasts until the same button is clicked again. The open menu, the layer and
 * both conditions are states of `Status`; the language lives in the shared store.
 */
import { Suspense, use, useEffect, useRef, useState } from 'react';
import { languageCodeToDisplayName } from '#i18n/codes';
import { anyText } from '#i18n/text';
import { appStore } from '#store';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { LanguageDropdownButton, LayerSelectDropdownButton } from '#ui/kit/menus/DropdownButtons';
import { Menu_语言选择列表 } from '#ui/kit/menus/LanguageMenu';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import { ProgressRing } from '#ui/kit/status/ProgressRing';
import { BatteryIcon, OnOffIcon, WirelessIcon } from '#ui/kit/status/StatusIcons';
import { Panel, Row } from './Panel';

/**
 * The first entry is drawn as `on`, the others as `off`.
 */
const devices = ['键盘usb', '键盘bt', '键盘wifi', '鼠标usb', '鼠标bt', '鼠标wifi', '耳机usb'] as const;

/**
 * Mounting starts the lock and `release` has to unmount this component, which removes the spinner.
 */
function LockForAMoment({ release }: { release: () => void }) {
  useEffect(() => {
    const timer = setTimeout(release, 2000);
    // Stops the timer if the component goes away early. The empty dependency list matters:
    // `Status` passes a new `release` on every render, and depending on it would restart the two
    // seconds each time.
    return () => clearTimeout(timer);
  }, []);
  return <LoadingSpinner text={anyText('请稍候')} shouldLockScreen />;
}

function Pause({ until }: { until: Promise<void> | undefined }) {
  // `use` may stand in a condition, unlike other hooks. A pending promise suspends the nearest
  // `Suspense`, so the layer button beside this component gives way to the fallback.
  if (until) use(until);
  return null;
}

export function Status() {
  const languageBox = useRef<HTMLDivElement>(null);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Each click goes one layer up and wraps around: 1, 2, 3, 4, then (4 % 4) + 1 = 1.
  const [layer, setLayer] = useState(1);
  const [isLocked, setIsLocked] = useState(false);
  // Kept in state so that every render passes the same promise to `use`. It never settles, so only
  // clearing it ends the suspension.
  const [pause, setPause] = useState<Promise<void>>();
  return (
    <>
      <Panel title="Status icons" dark>
        <Row>
          {[0, 20, 40, 60, 80, 100, -1].map((level) => (
            <BatteryIcon key={level} status={level} />
          ))}
          <WirelessIcon type="wifi" />
          <WirelessIcon type="bt" />
        </Row>
        <Row>
          {devices.map((type, index) => (
            <OnOffIcon key={type} type={type} status={index === 0 ? 'on' : 'off'} deviceName="MK 87 Pro" />
          ))}
        </Row>
      </Panel>
      <Panel title="Progress">
        <Row>
          {[0, 35, 70, 100].map((progress) => (
            <ProgressRing key={progress} progress={progress} />
          ))}
          <LoadingSpinner text={anyText('加载中')} />
          <SecondaryButton text="Lock" onClick={() => setIsLocked(true)} />
          {isLocked && <LockForAMoment release={() => setIsLocked(false)} />}
        </Row>
      </Panel>
      <Panel title="Menus">
        <Row>
          <div ref={languageBox}>
            <LanguageDropdownButton
              text={languageCodeToDisplayName(appStore.languageCode)}
              isCurrent={isMenuOpen}
              onClick={() => setIsMenuOpen(!isMenuOpen)}
            />
            <Menu_语言选择列表
              isOpen={isMenuOpen}
              anchor={languageBox}
              onClose={() => setIsMenuOpen(false)}
              onSelect={(code) => {
                // The button's label is read from the store during rendering, and closing the menu
                // below redraws `Status` with the new language.
                appStore.languageCode = code;
                setIsMenuOpen(false);
              }}
            />
          </div>
          <Suspense fallback="…">
            <Pause until={pause} />
            <div data-widget="layer">
              <LayerSelectDropdownButton text={`${layer}`} onClick={() => setLayer((layer % 4) + 1)} />
            </div>
          </Suspense>
          <LayerSelectDropdownButton text="2" disabled />
          <SecondaryButton
            text="Suspend"
            onClick={() => setPause(pause ? undefined : new Promise(() => {}))}
          />
          <OnOffIcon type="赞" status="on" />
          <OnOffIcon type="赞" />
          <OnOffIcon type="踩" status="on" />
          <OnOffIcon type="踩" />
        </Row>
      </Panel>
    </>
  );
}
