/*
 * Shows the account part of the header: buttons for logging in and registering, or the name of the
 * current user. The buttons don't log in themselves; they set flags in the store that open a
 * popup. Without the local services, the name branch is used even if nobody is logged in, and its
 * text is then empty.
 */
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { classNames } from '#ui/kit/classNames';
import { useAutoFitFontSize } from '#ui/kit/layout/useAutoFitFontSize';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './headerUserArea.module.css';

interface AccountButtonProps {
  readonly label: TextKey;
  readonly className: string | undefined;
  readonly onClick: () => void;
}

const AccountButton = memoWidget(function AccountButton({ label, className, onClick }: AccountButtonProps) {
  const text = getString(label);
  // The font size is fitted to the translated text between 9 and 16 pixels, as labels differ in
  // length between languages.
  const { ref, inlineStyle } = useAutoFitFontSize<HTMLButtonElement>(text, { maxSizePx: 16, minSizePx: 9 });
  return (
    <button type="button" ref={ref} className={className} style={inlineStyle} onClick={onClick}>
      {text}
    </button>
  );
});

const LoginButton = () => (
  <AccountButton
    label="登录"
    className={classNames(styles.accountButton, styles.loginButton)}
    onClick={() => {
      appStore.isShowLogInOrRegisterPopUp = true;
    }}
  />
);

const RegisterButton = () => (
  <AccountButton
    label="注册"
    className={styles.accountButton}
    onClick={() => {
      // Choose the page first, so that it is already set when the next line opens the popup.
      appStore.logInOrRegisterPopUpInitialPage = 'register';
      appStore.isShowLogInOrRegisterPopUp = true;
    }}
  />
);

export function HeaderUserArea() {
  const { isShowLoginAndRegisterButtons, companyConfig, isUseIotSDK, currentUser } = appStore;
  // Either condition hides the whole area, including the name of a logged-in user.
  if (!isShowLoginAndRegisterButtons || companyConfig.newSingleDriver) return null;
  return (
    <div className={styles.userArea}>
      {isUseIotSDK && !currentUser ? (
        <>
          <LoginButton />
          <RegisterButton />
        </>
      ) : (
        <TypographyText type="正文内容" text={currentUser?.name ?? ''} style={{ margin: '0 20px' }} />
      )}
    </div>
  );
}
