import type { MagnetKeySetting } from '#keys/magnetism';

interface MagnetTravelOverlayProps {
  readonly mode?: MagnetKeySetting;
  readonly axisIndex: number;
  readonly axisColor?: string;
}

/** The switch under a key and its travels, over the key's face. */
export function MagnetTravelOverlay({ mode, axisIndex, axisColor }: MagnetTravelOverlayProps) {
  const travel = mode?.行程设置.type === '行程设置' ? mode.行程设置 : undefined;
  const figures: [corner: string, colour: string, value: number | undefined][] = [
    ['bottom-left', '#FE4545', travel?.行程按下],
    ['bottom-right', '#00B2FF', mode?.RT ? undefined : travel?.行程抬起],
    ['bottom-right', '#FAFF00', mode?.RT ? mode.rt按下 : undefined],
    ['top-right', '#FAFF00', mode?.RT ? mode.rt抬起 : undefined],
  ];
  return (
    <div className="switch-badge-layer">
      <i style={{ backgroundColor: axisColor }}>{axisIndex}</i>
      {figures.map(
        ([corner, color, value]) =>
          value !== undefined && (
            <b key={corner + color} className={corner} style={{ color }}>
              {value.toFixed(2)}
            </b>
          ),
      )}
    </div>
  );
}
