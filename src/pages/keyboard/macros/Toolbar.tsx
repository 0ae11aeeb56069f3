import { useState } from 'react';
import { getString } from '#i18n/text';
import { MAX_DELAY } from '#keys/macro';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { AddMenu } from './AddMenu';
import { BarButton } from './BarButton';
import styles from './macroPage.module.css';
import { toolbarAttribute } from './useRecorderInput';

const delayRange = { min: 1, max: MAX_DELAY };

function FixedInterval({ isIdle }: { readonly isIdle: boolean }) {
  const state = appStore.宏编辑;
  const label = getString('固定间隔');
  return (
    <div className={styles.group}>
      <label className={styles.group}>
        <ToggleSwitch
          label={label}
          value={state.isFixed}
          disabled={!isIdle}
          onChange={(isFixed) => {
            state.isFixed = isFixed;
          }}
        />
        <TypographyText type="正文内容_黑底白字" text={label} />
      </label>
      <NumberStepper
        label={label}
        value={state.fixedTime}
        range={delayRange}
        disabled={!isIdle || !state.isFixed}
        left={0}
        onChange={(fixedTime) => {
          state.fixedTime = fixedTime;
        }}
      />
      ms
    </div>
  );
}

function AddButton({ isIdle }: { readonly isIdle: boolean }) {
  const anchor = useWidgetRef();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <div ref={anchor}>
      <BarButton type="添加" text="添加" disabled={!isIdle} onClick={() => setIsOpen(!isOpen)} />
      {isOpen && <AddMenu anchor={anchor} onClose={close} onAdded={close} />}
    </div>
  );
}

export function Toolbar() {
  const { isRecord } = appStore.宏编辑;
  const isIdle = isRecord === 'stop';
  const isLive = isRecord === 'start';
  const clear = () => {
    appStore.currentSelectMacro.event = [];
  };
  return (
    <div className={styles.bar} {...{ [toolbarAttribute]: '' }}>
      <BarButton
        type={isLive ? '停止录制' : '开始录制'}
        text={isLive ? '结束录制' : '开始录制'}
        disabled={isRecord === 'single'}
        onClick={() => (isLive ? appStore.stopRecording() : appStore.startRecording())}
      />
      <AddButton isIdle={isIdle} />
      <BarButton type="清空" text="清空" disabled={!isIdle} onClick={clear} />
      <FixedInterval isIdle={isIdle} />
      <BarButton type="保存" text="保存" disabled={isLive} onClick={() => appStore.saveMacro()} />
    </div>
  );
}
