import { type RefObject, useEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { FixedPortal } from './frames/FixedPortal';
import './frames/actionColumn.css';
import './onboardLayerSelector.css';

interface OnboardLayerSelectorProps {
  readonly type: 'keyboardSettings' | 'fnSettings';
  /** Keeps the layer, counted from 0, in the user's library. */
  readonly onSave: (layer: number, isFn: boolean) => void;
}

interface Place {
  readonly left: number;
  readonly top: number;
  /** Of the element. */
  readonly width: number;
}

/** Where a menu of the element belongs, in pixels of the page; follows the element wherever the page moves it. */
function useMenuPlace(element: RefObject<HTMLElement | null>, side: 'below' | 'right'): Place | undefined {
  const [place, setPlace] = useState<Place>();
  useEffect(() => {
    let frame = requestAnimationFrame(function follow() {
      frame = requestAnimationFrame(follow);
      const box = element.current?.getBoundingClientRect();
      if (!box) return;
      const left = window.scrollX + (side === 'below' ? box.left : box.right + 5);
      const top = window.scrollY + (side === 'below' ? box.bottom + 4 : box.top);
      setPlace((last) =>
        last && Math.abs(last.left - left) < 0.5 && Math.abs(last.top - top) < 0.5
          ? last
          : { left, top, width: box.width },
      );
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return place;
}

interface SaveMenuProps {
  readonly item: RefObject<HTMLElement | null>;
  readonly onSave: () => void;
}

function SaveMenu({ item, onSave }: SaveMenuProps) {
  const place = useMenuPlace(item, 'right');
  return (
    place && (
      <FixedPortal {...place}>
        <div className="more-menu">
          <button type="button" onClick={onSave}>
            {getString('保存')}
          </button>
        </div>
      </FixedPortal>
    )
  );
}

interface LayerItemProps {
  readonly text: string;
  readonly isCurrent: boolean;
  readonly hasOpenMenu: boolean;
  readonly onClick: () => void;
  readonly onMore: () => void;
  readonly onSave: () => void;
}

function LayerItem({ text, isCurrent, hasOpenMenu, onClick, onMore, onSave }: LayerItemProps) {
  const item = useRef<HTMLDivElement>(null);
  const canSave =
    appStore.handleSaveConfig !== undefined && appStore.isUseIotSDK && !appStore.isNoLocalConfig();
  return (
    <div ref={item} className={isCurrent ? 'layer-item is-current' : 'layer-item'}>
      <button type="button" onClick={onClick}>
        {text}
      </button>
      {canSave && (
        <button type="button" className="layer-more" aria-label={getString('保存')} onClick={onMore}>
          <i />
        </button>
      )}
      {hasOpenMenu && <SaveMenu item={item} onSave={onSave} />}
    </div>
  );
}

/** Names the layer that the page edits and switches to another one, on the keyboard too. */
export function OnboardLayerSelector({ type, onSave }: OnboardLayerSelectorProps) {
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const disabled = appStore.getCurrentDevice().deviceType.other?.isLayerSelectionDisabledOnDriver === true;
  const isFn = type === 'fnSettings';
  const current = isFn ? appStore.板载_fn层 : appStore.板载;
  const label = isFn ? getString('fn板载', 'FN板载') : getString('板载');

  return (
    <div className="action-row">
      <button
        ref={button}
        type="button"
        className={isOpen ? 'action layer-selector is-open' : 'action layer-selector'}
        disabled={disabled}
        onClick={() => setIsOpen((open) => !open)}
      >
        {label} {current + 1}
      </button>
      {isOpen && (
        <LayerMenu
          button={button}
          label={label}
          current={current}
          count={isFn ? appStore.totalFnLayers : appStore.totalLayers}
          onClose={() => setIsOpen(false)}
          onChoose={(layer) => {
            if (isFn) appStore.板载_fn层 = layer;
            else appStore.板载 = layer;
          }}
          onSave={(layer) => onSave(layer, isFn)}
        />
      )}
    </div>
  );
}

interface LayerMenuProps {
  readonly button: RefObject<HTMLElement | null>;
  readonly label: string;
  readonly current: number;
  readonly count: number;
  readonly onClose: () => void;
  readonly onChoose: (layer: number) => void;
  readonly onSave: (layer: number) => void;
}

function LayerMenu({ button, label, current, count, onClose, onChoose, onSave }: LayerMenuProps) {
  const place = useMenuPlace(button, 'below');
  const [layerWithMenu, setLayerWithMenu] = useState<number>();
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    const click = ({ target }: MouseEvent) => {
      const isInside =
        target instanceof Element &&
        (button.current?.contains(target) || target.closest('.dropdown-menu, .more-menu'));
      if (!isInside) close.current();
    };
    document.addEventListener('click', click, true);
    return () => document.removeEventListener('click', click, true);
  }, []);

  return (
    place && (
      <FixedPortal {...place}>
        <div className="dropdown-menu" style={{ minWidth: place.width }}>
          {[...Array(count).keys()].map((layer) => (
            <LayerItem
              key={layer}
              text={`${label} ${layer + 1}`}
              isCurrent={layer === current}
              hasOpenMenu={layer === layerWithMenu}
              onClick={() => {
                onChoose(layer);
                onClose();
              }}
              onMore={() => setLayerWithMenu(layer === layerWithMenu ? undefined : layer)}
              onSave={() => {
                onSave(layer);
                onClose();
              }}
            />
          ))}
        </div>
      </FixedPortal>
    )
  );
}
