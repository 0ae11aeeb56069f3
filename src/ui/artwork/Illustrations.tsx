import { type ReactNode, type SVGProps, useId } from 'react';
import { palette } from './palette';
import { pictograms } from './pictograms';

/** Scales a drawing to `width` pixels. `box` is its own size: [width, height] of the view box. */
function Illustration({
  width,
  box,
  children,
}: {
  width: number;
  box: [number, number];
  children: ReactNode;
}) {
  const [w, h] = box;
  return (
    <svg
      width={width}
      height={(width * h) / w}
      viewBox={`0 0 ${w} ${h}`}
      fill="none"
      strokeLinejoin="round"
      strokeLinecap="round"
      aria-hidden="true"
      style={{ flexShrink: 0, pointerEvents: 'none' }}
    >
      {children}
    </svg>
  );
}

/** A polygon whose corners are rounded by an outline in the fill colour. */
function Face({ points, fill, ...props }: SVGProps<SVGPolygonElement>) {
  return <polygon points={points} fill={fill} stroke={fill} strokeWidth={4} {...props} />;
}

/** Path data of a four-pointed star around (x, y). */
const star = (x: number, y: number, r: number) =>
  `M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}z`;

/** Shown in place of an empty table or list. */
export function EmptyBox({ width = 190 }: { width?: number }) {
  return (
    <Illustration width={width} box={[190, 189]}>
      <Face points="95,64 150,92 95,120 40,92" fill="#C9C9C9" />
      <Face points="40,92 95,120 95,178 40,150" fill="#DEDEDE" />
      <Face points="150,92 95,120 95,178 150,150" fill="#D2D2D2" />
      <Face points="40,92 95,64 76,48 21,76" fill="#E9E9E9" />
      <Face points="150,92 95,64 114,48 169,76" fill="#E3E3E3" />
      <Face points="40,92 95,120 74,138 19,110" fill="#ECECEC" />
      <Face points="150,92 95,120 116,138 171,110" fill="#E6E6E6" />
      <path d={star(95, 26, 15) + star(134, 30, 8) + star(60, 34, 6)} fill={palette.silver} />
    </Illustration>
  );
}

/** Shown in place of a table that failed to render. */
export function BrokenTable({ width = 160 }: { width?: number }) {
  const red = '#E74C3C';
  return (
    <Illustration width={width} box={[160, 160]}>
      <path d="M22 54h116v74a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10z" fill={red} fillOpacity={0.12} />
      <path d="M32 22h96a10 10 0 0 1 10 10v22H22V32a10 10 0 0 1 10-10z" fill={red} />
      <path
        d="M32 22h96a10 10 0 0 1 10 10v96a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10V32a10 10 0 0 1 10-10zM22 54h116M22 82h116M22 110h116M62 54v84"
        stroke={red}
        strokeWidth={5}
      />
      <path d="M112 84l34 60H78z" fill={red} stroke={red} strokeWidth={20} />
      <path d="M112 84l34 60H78z" fill="#FFF" stroke="#FFF" strokeWidth={8} />
      <path d="M112 102v19M112 134v.01" stroke={red} strokeWidth={7} />
    </Illustration>
  );
}

/** Shown in place of the AI's result until there is one. */
export function BrushAndSparkles({ width = 56 }: { width?: number }) {
  return (
    <Illustration width={width} box={[56, 56]}>
      <circle cx={28} cy={28} r={28} fill={palette.teal} fillOpacity={0.25} />
      <path
        d={pictograms.brush.line}
        transform="translate(13 17) scale(1.2)"
        stroke={palette.tealDark}
        strokeWidth={1.8}
      />
      <path d={star(19, 17, 6) + star(43, 38, 4.5)} fill={palette.tealDark} />
    </Illustration>
  );
}

/** Icon of the user's own works. */
export function LayeredFolder({ width = 20 }: { width?: number }) {
  const id = useId();
  return (
    <Illustration width={width} box={[20, 20]}>
      <defs>
        <linearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <stop stopColor="#FFD978" />
          <stop offset="1" stopColor="#FFB829" />
        </linearGradient>
      </defs>
      <path d="M3.5 2h4l2 2h7A1.5 1.5 0 0 1 18 5.5V14H2V3.5A1.5 1.5 0 0 1 3.5 2z" fill="#E59A12" />
      <path d="M4 5.5h12a1 1 0 0 1 1 1V14H3V6.5a1 1 0 0 1 1-1z" fill="#FFF1CF" />
      <path
        d="M2.5 8h15A1.5 1.5 0 0 1 19 9.7l-.8 6.8a1.7 1.7 0 0 1-1.7 1.5h-13a1.7 1.7 0 0 1-1.7-1.5L1 9.7A1.5 1.5 0 0 1 2.5 8z"
        fill={`url(#${id})`}
      />
    </Illustration>
  );
}
