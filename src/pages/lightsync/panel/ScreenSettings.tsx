/*
 * Lets the user choose the captured screen and its aspect ratio. Unlike the rhythm settings, these
 * values live in the shared `screenController` and not in the light sync context, so the component
 * subscribes to its changes.
 */
import { useEffect } from 'react';
import { anyText, getString } from '#i18n/text';
import { useSubscription } from '#pages/shared/useSubscription';
import { screenRatioLabels, screenRatioOptions } from '../engine/screenRatios';
import { screenController } from '../engine/sources';
import styles from './panel.module.css';
import { DropdownRow } from './parts';

export function ScreenSettings() {
  useSubscription(screenController.changes);
  // Asks for the screens when the component mounts. `void` drops the result, because React would
  // take a returned value for a cleanup function. Screens without a name get a substitute label in
  // the dropdown.
  useEffect(() => void screenController.getScreens(), []);
  return (
    <div className={styles.section}>
      <DropdownRow
        label={getString('lightSync_label_selectScreen')}
        value={screenController.selectedScreenId}
        options={screenController.screens.map(({ id, name }) => ({
          value: id,
          label: name || getString('lightSync_unknown_screen'),
        }))}
        onChange={(id) => screenController.setSelectedScreen(id)}
      />
      <DropdownRow
        label={getString('lightSync_label_activeScreenRatio')}
        value={screenController.selectedScreenRatioKey}
        options={screenRatioOptions.map(({ key }) => ({
          value: key,
          label: anyText(screenRatioLabels[key]),
        }))}
        onChange={(key) => screenController.setSelectedScreenRatio(key)}
      />
      <p className={styles.notice}>{getString('lightSync_info_screenMode')}</p>
    </div>
  );
}
