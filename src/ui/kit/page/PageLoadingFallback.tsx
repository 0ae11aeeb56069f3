import { createContext, useContext } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { FlexBox } from '../FlexBox';
import { LoadingSpinner } from '../status/LoadingSpinner';

/** Whether a lock with a message covers the whole window. */
export const LockScreenContext = createContext(false);

/** Shown while a page or dialog is loading. Stays empty under a lock, which already shows a spinner. */
export function PageLoadingFallback() {
  const isLocked = useContext(LockScreenContext);
  if (appStore.debug || isLocked) return null;
  return (
    <FlexBox type="左右___主轴居中" w="full" h={200}>
      {!appStore.isLoading && <LoadingSpinner text={getString('加载中', '加载中...')} />}
    </FlexBox>
  );
}
