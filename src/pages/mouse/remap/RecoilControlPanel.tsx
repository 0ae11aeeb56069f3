import { useMemo, useState } from 'react';
import type { DJ } from '#devices/dj';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isAwakeForUser } from '#store/deviceOnShow';
import { useEffectOn } from '#store/useEffectOn';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { gunName } from '#ui/mouse/labels';
import type { MouseProps } from '../mousePage';
import { GunEditor } from './GunEditor';
import { GunTile } from './GunTile';
import { chosenGun, followGun, loadGun } from './guns';
import { Panel } from './panelParts';
import panelStyles from './panels.module.css';
import styles from './recoil.module.css';

const modes = [
  ['灵敏模式', '压枪'],
  ['开关压枪持续', '持续'],
  ['开关压枪切换', '切换'],
] as const;

/** Loads the chosen gun into the editor when another gun is chosen or its table in the mouse changes. */
function useGunTraffic(mouse: DJ): void {
  const choice = appStore.state_鼠标改键.压枪键;
  const { 读取所有枪械信息事件: read, state_同步枪械信息到设备: write } = mouse.鼠标设置;
  const isBusy = read !== 'none_调用结束' || write.事件 !== 'none_调用结束';

  // Discard unsaved edits when the tab closes, another gun is chosen or the guns are read again. Keep them if the mouse
  // sleeps or disconnects: its guns may then be missing until they are read again.
  const isReadAnew = read !== 'none_调用结束' && mouse.鼠标设置.枪械信息.length > 0;
  useEffectOn(`${choice.压枪键索引} ${isReadAnew}`, () => () => {
    if (isAwakeForUser(mouse)) loadGun(mouse, choice);
  });

  // Compare the table's content: the sync may change it, or just replace the table with an equal copy.
  const stored = chosenGun(mouse, choice)?.values;
  const table = useMemo(() => JSON.stringify(stored), [stored]);
  useEffectOn(`${choice.压枪键索引} ${isBusy} ${table}`, () => isBusy || followGun(mouse, choice));
}

/** Selects one of the mouse's guns: tables of movements that a button plays against the recoil in games. */
export function RecoilControlPanel({ mouse }: MouseProps) {
  const choice = appStore.state_鼠标改键.压枪键;
  const [isEditing, setIsEditing] = useState(false);
  const [gunWithMenu, setGunWithMenu] = useState<number>();
  useGunTraffic(mouse);
  const showsEditor = isEditing && chosenGun(mouse, choice) !== undefined;

  const readGuns = () => {
    if (mouse.鼠标设置.读取所有枪械信息事件 === 'none_调用结束')
      mouse.鼠标设置.读取所有枪械信息事件 = 'start_开始调用';
  };
  const edit = (index: number) => {
    choice.压枪键索引 = index;
    followGun(mouse, choice);
    setGunWithMenu(undefined);
    setIsEditing(true);
  };

  return (
    <>
      <Panel isCovered={showsEditor}>
        <div className={panelStyles.toolbar}>
          <SvgIconButton
            type="同步"
            text="同步枪数据"
            textSize={16}
            hideTextBelowWidth={0}
            onClick={readGuns}
          />
          <div role="radiogroup" aria-label={getString('压枪模式')} className={panelStyles.modes}>
            <b>{getString('压枪模式')}</b>
            {modes.map(([text, mode]) => (
              <RadioButton
                key={mode}
                text={text}
                isSelected={choice.类型 === mode}
                onClick={() => {
                  choice.类型 = mode;
                }}
              />
            ))}
          </div>
        </div>
        <ScrollBox className={styles.guns}>
          {mouse.鼠标设置.枪械信息.map(({ index }) => (
            <GunTile
              key={index}
              gunName={gunName(index)}
              isSelected={index === choice.压枪键索引}
              showMenu={index === gunWithMenu}
              onClick={() => {
                choice.压枪键索引 = index === choice.压枪键索引 ? -1 : index;
              }}
              onMenuClick={() => setGunWithMenu(index === gunWithMenu ? undefined : index)}
              onEdit={() => edit(index)}
            />
          ))}
        </ScrollBox>
      </Panel>
      {showsEditor && <GunEditor mouse={mouse} onClose={() => setIsEditing(false)} />}
    </>
  );
}
