import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { CompanyLogo } from '#ui/kit/page/CompanyLogo';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './popUp.module.css';
import { type AccountPage, ForgotPasswordForm, LoginForm, RegisterForm } from './popUpForms';

/** Each form has its own state, so a change of page clears the typed texts. */
const pages = {
  login: { title: '请登录', Form: LoginForm },
  register: { title: '请注册', Form: RegisterForm },
  forgotPassword: { title: '忘记密码', Form: ForgotPasswordForm },
} as const;

export function LogInOrRegisterPopUp({ onClose }: { readonly onClose: () => void }) {
  useFrameRateRerender();
  const [page, setPage] = useState<AccountPage>(appStore.logInOrRegisterPopUpInitialPage);
  useEffect(
    () => () => {
      appStore.logInOrRegisterPopUpInitialPage = 'login';
    },
    [],
  );
  const { title, Form } = pages[page];
  // Ignore late replies to a form that the user has left: the next form may already be half filled in.
  const goTo = (next: AccountPage) => setPage((current) => (current === page ? next : current));
  return (
    <DialogFrame label={getString(title)} width={420} className={styles.popUp} onClose={onClose}>
      <CompanyLogo file="login_logo.png" className={styles.logo} />
      <h2>{getString(title)}</h2>
      <Form goTo={goTo} onClose={onClose} />
      {page !== 'login' && (
        <Pressable className={styles.back} label={getString('返回')} onClick={() => setPage('login')}>
          <Pictogram name="chevronLeft" size={20} />
        </Pressable>
      )}
    </DialogFrame>
  );
}
