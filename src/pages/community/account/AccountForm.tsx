import { type ReactNode, useState } from 'react';
import { keyCaptureBypassAttribute } from '#ui/kit/page/keyCapture';

/** Holds the texts of a form. `bind` returns the `value` and `onChange` for the input of a text. */
export function useTexts<Name extends string>(empty: Record<Name, string>) {
  const [texts, setTexts] = useState(empty);
  const bind = (name: Name) => ({
    value: texts[name],
    onChange: (text: string) => setTexts((others) => ({ ...others, [name]: text })),
  });
  return [texts, bind] as const;
}

/** Enter in any input submits the form. Key editors behind it don't capture what is typed here. */
export const AccountForm = ({ onSubmit, children }: { onSubmit: () => void; children: ReactNode }) => (
  <form
    noValidate
    {...{ [keyCaptureBypassAttribute]: '' }}
    onSubmit={(event) => {
      event.preventDefault();
      onSubmit();
    }}
  >
    {children}
    <input type="submit" hidden />
  </form>
);
