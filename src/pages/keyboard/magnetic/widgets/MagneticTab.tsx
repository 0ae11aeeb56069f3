import type { ReactNode } from 'react';
import { appStore } from '#store';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { textScale } from '#ui/kit/text/textSize';

/** A sub-tab whose own texts are as large as those of the widgets in it. */
export function MagneticTab({ children }: { readonly children: ReactNode }) {
  const scale = textScale(appStore.languageCode, useWindowWidth());
  return (
    <div className="magnetic-tab" style={{ fontSize: 16 * scale }}>
      {children}
    </div>
  );
}
