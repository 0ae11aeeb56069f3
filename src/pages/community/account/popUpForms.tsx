/*
 * Holds the three forms of the account pop-up: login, registration and password reset. Each keeps
 * its texts in `useTexts`, passes them to an account operation and moves on only if that returns a
 * truthy result: login closes the pop-up, the other two go to the login page. After a failure the
 * form stays as it was typed. The pop-up around them supplies `goTo` and `onClose`.
 */
import { useEffect, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { useAsyncAction } from '#pages/shared/useAsyncAction';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { register, requestVerifyCode, resetPassword, signIn } from '#store/account/operations';
import { isEmail, isPassword, isUserName } from '#store/account/rules';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable, type PressableProps } from '#ui/kit/Pressable';
import { AccountForm, useTexts } from './AccountForm';
import { Field, type FieldProps, PasswordInput } from './fields';
import styles from './popUp.module.css';

/**
 * Also the keys of the `pages` table in the pop-up, so a new page needs an entry there.
 */
export type AccountPage = 'login' | 'register' | 'forgotPassword';

interface FormProps {
  /**
   * Does nothing if the pop-up has moved to another page since the render that passed it, so a
   * form may call it after a slow reply.
   */
  readonly goTo: (page: AccountPage) => void;
  readonly onClose: () => void;
}

type Bound = Pick<FieldProps, 'value' | 'onChange'>;

/**
 * `as const` keeps the hint a literal type, which `TextKey` needs.
 */
const passwordRule = { holds: isPassword, hint: '密码长度限制625个字符且不允许有空格' } as const;

/** Copied addresses and codes often have spaces around them. */
const trimmed = ({ value, onChange }: Bound): Bound => ({ value, onChange: (text) => onChange(text.trim()) });

/** `username` makes browsers save the email address with the password, not the name typed when registering. */
const EmailField = ({ hint = '请输入正确的邮箱', ...field }: Bound & { hint?: TextKey }) => (
  <Field
    {...trimmed(field)}
    autoFocus
    label="邮箱"
    inputMode="email"
    autoComplete="username"
    rule={{ holds: isEmail, hint }}
  />
);

/**
 * The rule compares with the current `password` on each render, so editing the first password also
 * updates the hint under this input.
 */
const ConfirmationField = ({ password, ...field }: Bound & { password: string }) => (
  <PasswordInput
    {...field}
    label="确认密码"
    rule={{ holds: (text) => text === password, hint: '两次密码输入不一致' }}
  />
);

const MainButton = ({ text, ...button }: PressableProps & { text: TextKey }) => (
  <Pressable {...button} className={styles.mainButton}>
    {getString(text)}
  </Pressable>
);

export function LoginForm({ goTo, onClose }: FormProps) {
  const [texts, bind] = useTexts({ email: '', password: '' });
  const [submit] = useAsyncAction(async () => (await signIn(appStore, texts)) && onClose());
  // Nothing here subscribes to the store. The forms are drawn again along with the pop-up, which
  // calls `useFrameRateRerender`.
  const isWaiting = appStore.isWaitingServerResponse;
  // The button needs a valid address and some password, but not one that meets `passwordRule`:
  // that rule only shows a hint here.
  return (
    <AccountForm onSubmit={submit}>
      <EmailField {...bind('email')} />
      <PasswordInput
        {...bind('password')}
        label="密码"
        autoComplete={appStore.hasNewPassword ? 'new-password' : 'current-password'}
        rule={passwordRule}
      />
      <MainButton
        text={isWaiting ? '请稍候' : '登录'}
        disabled={isWaiting || !isEmail(texts.email) || texts.password === ''}
        onClick={submit}
      />
      <div className={styles.links}>
        <Pressable onClick={() => goTo('register')}>{getString('尚未注册账号去注册')}</Pressable>
        <Pressable onClick={() => goTo('forgotPassword')}>{getString('忘记密码')}</Pressable>
      </div>
    </AccountForm>
  );
}

/** Moves the focus here, because the checkbox that had it was removed with the form. */
const takeFocus = (element: HTMLElement | null) => element?.focus();

/**
 * `takeFocus` is defined outside the component, so React sees the same ref on each render and
 * calls it only when the text area appears or goes. An inline function would take the focus again
 * on every render.
 */
const Agreement = ({ onAgree }: { onAgree: () => void }) => (
  <div>
    <textarea
      ref={takeFocus}
      readOnly
      aria-label={getString('同意用户协议')}
      className={styles.agreement}
      value={getString('用户协议内容')}
    />
    <MainButton text="同意" onClick={onAgree} />
  </div>
);

export function RegisterForm({ goTo }: FormProps) {
  const [texts, bind] = useTexts({ email: '', userName: '', password: '', confirmation: '' });
  // Ticking takes a detour: a click on the empty box leads to 'shown', and only the button under
  // the agreement leads to 'ticked'. A click on the ticked box goes straight back to 'unticked'.
  const [agreement, setAgreement] = useState<'unticked' | 'shown' | 'ticked'>('unticked');
  const isAgreed = agreement === 'ticked';
  const [submit] = useAsyncAction(async () => (await register({ ...texts, isAgreed })) && goTo('login'));
  const isWaiting = appStore.isWaitingServerResponse;

  // Has to come after all the hooks, whose number must not change between renders. The inputs are
  // unmounted meanwhile, but their texts survive because `useTexts` belongs to this component.
  if (agreement === 'shown') return <Agreement onAgree={() => setAgreement('ticked')} />;
  return (
    <AccountForm onSubmit={submit}>
      <EmailField {...bind('email')} hint="邮箱只允许字母数字下划线及连字符" />
      <Field
        {...bind('userName')}
        label="用户名称"
        autoComplete="off"
        rule={{ holds: isUserName, hint: '用户名长度限制420个字符且不允许有空格' }}
      />
      <PasswordInput {...bind('password')} label="密码" rule={passwordRule} />
      <ConfirmationField {...bind('confirmation')} password={texts.password} />
      <Pressable
        role="checkbox"
        isOn={isAgreed}
        className={styles.check}
        onClick={() => setAgreement(isAgreed ? 'unticked' : 'shown')}
      >
        <i>{isAgreed && <Pictogram name="check" size={12} />}</i>
        {getString('同意用户协议')}
      </Pressable>
      <MainButton
        text={isWaiting ? '请稍候' : '注册'}
        disabled={isWaiting}
        // Only looks disabled without the agreement: a click then shows what is missing.
        aria-disabled={isWaiting || !isAgreed || undefined}
        onClick={isAgreed ? submit : () => notify('error', '请同意用户协议')}
      />
    </AccountForm>
  );
}

/** Seconds until another code can be requested. */
const CODE_PAUSE = 60;

/**
 * Requests a verification code for `email`, then counts down on its own face before it can be used
 * again.
 */
function CodeButton({ email }: { email: string }) {
  const [secondsLeft, setSecondsLeft] = useState(0);
  useEffect(() => {
    // Zero is the resting state: no timer runs until a click sets the pause.
    if (secondsLeft === 0) return;
    // `setTimeout` passes its third argument on to the setter. Each tick changes the state and so
    // starts the next timer: 60, 59 and so on down to 0.
    const timer = setTimeout(setSecondsLeft, 1000, secondsLeft - 1);
    // Stops the countdown when the user leaves the form.
    return () => clearTimeout(timer);
  }, [secondsLeft]);
  return (
    <Pressable
      className={styles.codeButton}
      disabled={secondsLeft > 0 || !isEmail(email)}
      onClick={() => {
        // The pause starts with the click and not with the reply, so the button is disabled while
        // the request is still under way.
        setSecondsLeft(CODE_PAUSE);
        void requestVerifyCode(email);
      }}
    >
      {secondsLeft > 0 ? `${secondsLeft}s` : getString('获取验证码')}
    </Pressable>
  );
}

export function ForgotPasswordForm({ goTo }: FormProps) {
  const [texts, bind] = useTexts({ email: '', code: '', password: '', confirmation: '' });
  // `texts` includes the code and the confirmation.
  const [submit] = useAsyncAction(async () => (await resetPassword(appStore, texts)) && goTo('login'));
  // The code has no rule and so never shows a hint; it is only trimmed, as pasted codes may bring
  // spaces along.
  return (
    <AccountForm onSubmit={submit}>
      <EmailField {...bind('email')} />
      <Field {...trimmed(bind('code'))} label="验证码" autoComplete="one-time-code">
        <CodeButton email={texts.email} />
      </Field>
      <PasswordInput
        {...bind('password')}
        label="密码"
        rule={{ holds: isPassword, hint: '_6至25个字符之间包括字母和数字' }}
      />
      <ConfirmationField {...bind('confirmation')} password={texts.password} />
      <MainButton text="提交" onClick={submit} />
    </AccountForm>
  );
}
