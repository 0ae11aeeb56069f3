/*
 * Edits the layers and the frame interval of the current device, and offers actions on the board's
 * frames. Settings are assigned straight to the device's record and the shared board, not to React
 * state. Previews and the save dialog keep their own local state, which is unset while nothing is
 * open. Actions for animations need at least two frames.
 */
import { useEffect, useState } from 'react';
import { animationLayersTag } from '#devices/modelLists';
import { getString, wirelessWriteNotice } from '#i18n/text';
import { SaveToMyWorksDialog } from '#pages/shared/works/SaveToMyWorksDialog';
import { appStore } from '#store';
import { isWirelessKeyboard } from '#store/screen/requests';
import { ActionButton, DigitsField, LayerField } from './fields';
import styles from './panel.module.css';
import { ScreenPicturePreview } from './ScreenPicturePreview';

/**
 * One hour, in milliseconds.
 */
const LONGEST_INTERVAL = 3_600_000;
/**
 * Shown from "1", but stored from 0 to 2, since `LayerField` subtracts 1.
 */
const animationLayers = ['1', '2', '3'];

/**
 * Both buttons fill the same `source`, so one dialog serves a single frame and the animation.
 */
function Previews() {
  const board = appStore.drawingBoard;
  const [source, setSource] = useState<string>();
  // Release the object URL of an animation. For the data URL of a frame, this does nothing.
  useEffect(() => () => URL.revokeObjectURL(source ?? ''), [source]);

  const previewScreenAnimation = async () => {
    const gif = await appStore.withScreenSpinner(() => board.getGif());
    // Without a result the preview stays closed.
    if (gif) setSource(URL.createObjectURL(new Blob([gif], { type: 'image/gif' })));
  };
  return (
    <>
      <ActionButton text="预览图片" onClick={() => setSource(board.currentFrame)} />
      <ActionButton
        text="预览动画"
        disabled={board.totalFrames.length < 2 || board.frameDelay === 0}
        onClick={previewScreenAnimation}
      />
      {source && <ScreenPicturePreview source={source} onClose={() => setSource(undefined)} />}
    </>
  );
}

function Saving() {
  // Tells which kind is being saved and also whether the dialog is open: undefined closes it.
  const [type, setType] = useState<'image' | 'gif'>();
  const save = (name: string) => {
    // Closes the dialog at once; the save goes on without being awaited.
    setType(undefined);
    void (type === 'image' ? appStore.saveScreenPicture(name) : appStore.saveScreenAnimation(name));
  };
  return (
    <>
      <ActionButton text="保存图片" onClick={() => setType('image')} />
      <ActionButton
        text="保存动画"
        disabled={appStore.drawingBoard.totalFrames.length < 2}
        onClick={() => setType('gif')}
      />
      {type && (
        <SaveToMyWorksDialog
          type={type}
          visible
          oldName={type === 'gif' ? appStore.editedScreenWork?.title : undefined}
          onClose={() => setType(undefined)}
          onSave={save}
        />
      )}
    </>
  );
}

/** Settings for the device screen, and buttons to preview, write and save the frames. */
export function WriteTab() {
  const record = appStore.getCurrentDevice();
  const screen = record.屏幕设置;
  const board = appStore.drawingBoard;
  // Disables both write buttons and shows a notice, while previews and saving stay available.
  const isWireless = isWirelessKeyboard(record);
  return (
    <>
      <LayerField
        label="静态图层"
        layers={appStore.state_screenSettingsPage.screenLayers}
        initialLayer={screen.layer}
        onChange={(layer) => {
          // Counts from 0: choosing "2" stores 1.
          screen.layer = layer;
        }}
      />
      {record.deviceType.name?.includes(animationLayersTag) && (
        <LayerField
          label="动态图层"
          layers={animationLayers}
          initialLayer={screen.gifLayer}
          onChange={(layer) => {
            screen.gifLayer = layer;
          }}
        />
      )}
      <DigitsField
        label="图片间隔"
        unit="ms"
        value={board.shownDelay}
        min={0}
        max={LONGEST_INTERVAL}
        onChange={(delay) => {
          // Runs while the user types, so the board follows at once but the device's record keeps
          // its old interval.
          board.frameDelay = delay;
        }}
        onCommit={() => {
          // Copies the interval to the record only once it is confirmed. An empty input never gets
          // here, because `DigitsField` skips the commit.
          screen.frameDelay = board.frameDelay;
        }}
      />
      <Previews />
      <h3>{getString('操作')}</h3>
      <ActionButton text="写入图片" disabled={isWireless} onClick={appStore.writeScreenPicture} />
      <ActionButton
        text="写入动画"
        disabled={isWireless || board.totalFrames.length < 2}
        onClick={appStore.handleWriteGif}
      />
      {isWireless && <p className={styles.note}>{wirelessWriteNotice()}</p>}
      {appStore.isUseIotSDK && <Saving />}
    </>
  );
}
