/*
 * Builds the text buttons as HTML templates. A `Look` holds what all states of a button share, and
 * a table of colour pairs holds what differs; `textButton` combines the two into one drawing per
 * state. Buttons that look related share their looks or colour pairs through the constants, so
 * changing a constant affects several templates.
 */
import { css, type FontStyle, fontCss, type HtmlState, htmlTemplate, tag } from './composer';
import { palette } from './palette';

const { teal, tealDark, blue, blueDark, grey, silver, snow, white, ink } = palette;

interface Look {
  readonly text: string;
  readonly size: number;
  readonly font: FontStyle;
  readonly padding: string;
  /**
   * Includes the padding, because the box uses `border-box`. Without it, the text and the padding
   * determine the width.
   */
  readonly width?: number;
}

/**
 * `State` is inferred from the keys of `states`, so the resulting template is typed with exactly
 * the states that were passed.
 */
function textButton<State extends string>(
  look: Look,
  states: Record<State, readonly [ground: string, text: string]>,
) {
  const state = ([backgroundColor, color]: readonly [string, string]): HtmlState => ({
    style: {
      display: 'inline-flex',
      flexDirection: 'column',
      justifyContent: 'center',
      alignItems: 'center',
      boxSizing: 'border-box',
      width: look.width,
      padding: look.padding,
      borderRadius: 6,
      backgroundColor,
    },
    content: tag(
      'div',
      {
        id: '#title',
        style: css({ color, ...fontCss(look.font), fontSize: look.size, textAlign: 'center' }),
      },
      look.text,
    ),
  });
  const entries = Object.entries<readonly [string, string]>(states);
  // `Object.fromEntries` forgets the key names, hence the cast. The states keep the order in which
  // they were written.
  return htmlTemplate(
    Object.fromEntries(entries.map(([id, colours]) => [id, state(colours)])) as Record<State, HtmlState>,
  );
}

/**
 * Of the 86 pixels, the padding takes 2 × 29 = 58, which leaves 28: just enough for two characters
 * of 14 pixels. A longer text needs a larger width or less padding.
 */
const cancel: Look = { text: '取消', size: 14, font: 'medium', padding: '6px 29px', width: 86 };
const confirm: Look = { text: '确认', size: 14, font: 'regular', padding: '6px 24px' };
const confirmRest = [teal, ink] as const;
const confirmHover = [tealDark, ink] as const;
const confirmDisabled = [silver, snow] as const;

/**
 * The padding is left out because the narrow and the wide variant each add their own.
 */
const drag: Omit<Look, 'padding'> = { text: '拖选', size: 14, font: 'regular' };
const dragStates = {
  default: [snow, grey],
  hover: [blue, white],
  current_hover: [blue, white],
  current: [teal, ink],
} as const;

export const textButtonTemplates = {
  /** Standard button (普通 = ordinary). It has no `press` state: while pressed, widgets show `current`. */
  普通: textButton(confirm, {
    default: confirmRest,
    hover: confirmHover,
    current: confirmRest,
    disable: confirmDisabled,
  }),
  取消: textButton(cancel, { default: [silver, white], press: [silver, white], hover: [grey, white] }),
  取消_蓝: textButton(cancel, { default: [blue, white], press: [blue, white], hover: [blueDark, white] }),
  确认: textButton(confirm, {
    default: confirmRest,
    hover: confirmHover,
    press: confirmRest,
    disable: confirmDisabled,
  }),
  预览动画: textButton(
    { text: '预览动画', size: 16, font: 'regular', padding: '10px 152px' },
    { default: confirmRest, press: confirmRest, disable: confirmDisabled, hover: confirmHover },
  ),
  拖选: textButton({ ...drag, padding: '8px 19px' }, dragStates),
  拖选_宽: textButton({ ...drag, padding: '8px 50px', width: 128 }, dragStates),
};
