/*
 * Shows the account page: profile and password form for a signed-in user, otherwise an invitation
 * that opens the login pop-up. `appStore.currentUser` alone decides between them, so signing in or
 * out swaps the panels without any navigation. The actions go through `useAsyncAction` to the
 * account operations, which get the store passed in.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { useAsyncAction } from '#pages/shared/useAsyncAction';
import { appStore } from '#store';
import { changePassword, signOut } from '#store/account/operations';
import { isPassword } from '#store/account/rules';
import { useFrameRateRerender } from '#store/redraw';
import { Pictogram } from '#ui/artwork/Pictogram';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { useCurrentUser } from '#ui/kit/page/useCurrentUser';
import { AccountForm, useTexts } from './AccountForm';
import { PasswordInput } from './fields';
import { LogInOrRegisterPopUp } from './LogInOrRegisterPopUp';
import styles from './userCenter.module.css';

function Profile() {
  // May be empty, for example while signing out removes the user, so the fields below read it with
  // `?.`.
  const user = useCurrentUser();
  const [submit] = useAsyncAction(() => signOut(appStore));
  // Read from the store and not kept here, so a wait that another account operation started also
  // disables the button.
  const isWaiting = appStore.isWaitingServerResponse;
  return (
    <section aria-label={getString('个人信息')}>
      <h2>{getString('个人信息')}</h2>
      <dl>
        <dt>{getString('当前登陆邮箱')}</dt>
        <dd>{user?.email}</dd>
        <dt>{getString('账户昵称')}</dt>
        <dd>{user?.name}</dd>
      </dl>
      <NormalButton
        text={getString(isWaiting ? '请稍候' : '退出登录')}
        disabled={isWaiting}
        onClick={submit}
      />
    </section>
  );
}

function PasswordChange() {
  // These keys are the names that `bind` accepts, and the whole object is what `changePassword`
  // receives, confirmation included.
  const [texts, bind] = useTexts({ oldPassword: '', password: '', confirmation: '' });
  const [submit] = useAsyncAction(() => changePassword(appStore, texts));
  // The rules only control the hints under the inputs. Enter and the button both run the same
  // `submit`, whatever the hints say.
  return (
    <section aria-label={getString('修改密码')}>
      <h2>{getString('修改密码')}</h2>
      <AccountForm onSubmit={submit}>
        <PasswordInput
          {...bind('oldPassword')}
          label="原密码"
          placeholder="请输入原密码"
          autoComplete="current-password"
        />
        <PasswordInput
          {...bind('password')}
          label="新密码"
          placeholder="密码长度限制625个字符且不允许有空格"
          rule={{ holds: isPassword, hint: '密码长度应在6至25个字符之间且不允许有空格' }}
        />
        <PasswordInput
          {...bind('confirmation')}
          label="确认密码"
          placeholder="再次输入您设置的新密码"
          rule={{ holds: (text) => text === texts.password, hint: '密码不一致' }}
        />
      </AccountForm>
      <NormalButton text={getString('确认修改')} onClick={submit} />
    </section>
  );
}

function Invitation() {
  // The pop-up is mounted only while this is true, so each opening starts with empty forms. Once a
  // user is set, the page drops this component and the pop-up with it.
  const [isPopUpOpen, setIsPopUpOpen] = useState(false);
  return (
    <div className={styles.invitation}>
      <Pictogram name="user" size={96} stroke={5} color="var(--color-disabled-text)" />
      <h2>{getString('暂未登录')}</h2>
      <p>{getString('登录后即可下载发布作品')}</p>
      <SecondaryButton
        text={`${getString('登录')}/${getString('注册')}`}
        onClick={() => setIsPopUpOpen(true)}
      />
      {isPopUpOpen && <LogInOrRegisterPopUp onClose={() => setIsPopUpOpen(false)} />}
    </div>
  );
}

export function Page_UserCenter_个人中心() {
  // The page reads `appStore` directly and keeps no React state for the user, so it relies on this
  // hook to be drawn again when the store changes.
  useFrameRateRerender();
  return (
    <PageLayout tabs={[{ key: 0, title: getString('个人中心') }]} currentTab={0} onTabChange={() => {}}>
      {appStore.currentUser ? (
        <div className={styles.panels}>
          <Profile />
          <PasswordChange />
        </div>
      ) : (
        <Invitation />
      )}
    </PageLayout>
  );
}
