/**
 * Effects, and the words that select them. `colour` is the body of a function of `x` and `y`, from 0 to 1 across the
 * keyboard, and `t`, from 0 to 1 over the animation.
 */
const effects = [
  {
    words: /fire|flame|lava|火|焰|熔/i,
    frames: 40,
    colour: `const flicker = Math.sin(x * 19 + t * TURN * 2) + Math.sin(x * 7 - t * TURN);
  const heat = y + flicker * 0.15;
  return heat < 0.6 ? mixColor(0x100000, 0xff2000, heat / 0.6) : mixColor(0xff2000, 0xffd000, (heat - 0.6) / 0.4);`,
  },
  {
    words: /ocean|sea\b|water|ripple|海|水|涟漪/i,
    frames: 48,
    colour: `const across = (x - 0.5) * 3;
  const distance = Math.sqrt(across * across + (y - 0.5) * (y - 0.5));
  return mixColor(0x001060, 0x00e0ff, 0.5 + 0.5 * Math.sin(distance * 9 - t * TURN));`,
  },
  {
    words: /static|still|sunset|静|日落/i,
    frames: 1,
    colour: 'return mixColor(0xff0000, 0x0000ff, x);',
  },
];

const aurora = {
  frames: 60,
  colour: 'return mixColor(0x00ff80, 0x8000ff, 0.5 + 0.5 * Math.sin((x + y * 0.2 - t) * TURN));',
};

/** Returns a program that draws every frame, as an AI model would write it. Words in the prompt select the effect. */
export function programFor(prompt: string, mostFrames: number): string {
  const { frames, colour } = effects.find(({ words }) => words.test(prompt)) ?? aurora;
  const wanted = Number(/#frames(\d+)/.exec(prompt)?.[1] ?? frames);
  return `const TURN = 2 * Math.PI;
const count = ${Math.min(wanted, mostFrames)};
function colourAt(x, y, t) {
  ${colour}
}
log('A scripted program of the stand-in');
for (let frame = 0; frame < count; frame++) {
  emitFrame(5, ({ setPixel }) => {
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) setPixel(x, y, colourAt(x / width, y / height, frame / count));
    }
  });
}`;
}

export const failingProgram = 'emitFrame(5, (canvas) => canvas.fillRect(0, 0, width, height));';
