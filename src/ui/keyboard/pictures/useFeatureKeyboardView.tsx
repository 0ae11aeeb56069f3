import { type ReactElement, useEffect, useState } from 'react';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';
import { loadKeyboardPictureComponent } from './loadPicture';
import { KeyboardViewKind } from './viewKind';

class DeviceIdIsUndefinedError extends Error {
  override name = 'DeviceIdIsUndefinedError';
  override message = 'Device ID is undefined!';
}

/** Returns the current keyboard's picture. Until one has loaded: a skeleton, or nothing for calibration. */
export function useFeatureKeyboardView(
  kind: KeyboardViewKind,
  deviceId: number | undefined,
): ReactElement | undefined {
  const [view, setView] = useState(() =>
    kind === KeyboardViewKind.Calibration ? undefined : <KeyboardSkeleton />,
  );

  useEffect(() => {
    let isLatest = true;
    const load = async () => {
      if (!deviceId) {
        setView(<KeyboardSkeleton />);
        throw new DeviceIdIsUndefinedError();
      }
      const picture = await loadKeyboardPictureComponent(kind).catch(() => undefined);
      if (isLatest) setView(picture);
    };
    void load();
    return () => {
      isLatest = false;
    };
  }, [kind, deviceId]);

  return view;
}

interface PictureRequest {
  readonly kind: KeyboardViewKind;
  readonly deviceId: number | undefined;
}

/** `useFeatureKeyboardView` as a component, for views that show the picture only sometimes. */
export const KeyboardPicture = ({ kind, deviceId }: PictureRequest) => useFeatureKeyboardView(kind, deviceId);
