import { type ReactNode, useState } from 'react';
import { keyCaptureBypassAttribute } from '#ui/kit/page/keyCapture';

/** The texts of a form, and the props that tie a field to one of them. */
export function useTexts<Name extends string>(empty: Record<Name, string>) {
  const [texts, setTexts] = useState(empty);
  const bind = (name: Name) => ({
    value: texts[name],
    onChange: (text: string) => setTexts((others) => ({ ...others, [name]: text })),
  });
  return [texts, bind] as const;
}

/** Enter in any field submits it. What is typed never reaches the key editors of the page behind. */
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
