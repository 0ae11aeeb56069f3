import { createContext, useContext } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { FlexBox } from '../FlexBox';
import { LoadingSpinner } from '../status/LoadingSpinner';

/** True while a message locks the whole window. */
export const LockScreenContext = createContext(false);

/** Stands in for a page or dialog that is still loading. A lock already says to wait, so it shows nothing then. */
export function PageLoadingFallback() {
  const isLocked = useContext(LockScreenContext);
  if (appStore.debug || isLocked) return null;
  return (
    <FlexBox type="左右___主轴居中" w="full" h={200}>
      {!appStore.isLoading && <LoadingSpinner text={getString('加载中', '加载中...')} />}
    </FlexBox>
  );
}
