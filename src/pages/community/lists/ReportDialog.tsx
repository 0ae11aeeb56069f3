/*
 * Asks for a reason and details and sends them as a report on one shared work. Which work it is
 * and whether the dialog is open are fields of the list object, set outside this component, while
 * the reason and text are local state. Dismissing the dialog keeps the draft; cancelling or
 * getting an answer from the server discards the text and the work's id.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { useAsyncAction } from '#pages/shared/useAsyncAction';
import { CommunityApi, type ReportType, reportTypes } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import { notify, notifyFailure } from '#services/notify';
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '#ui/artwork/DialogButtons';
import { Pressable } from '#ui/kit/Pressable';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './reportDialog.module.css';
import type { SharedListView } from './useSharedList';

/** Opened by a row's menu. Stays mounted while closed, so that a click outside doesn't lose the typed text. */
export function ReportDialog({ list, rerender }: Pick<SharedListView, 'list' | 'rerender'>) {
  const [reason, setReason] = useState<ReportType>('其他');
  const [text, setText] = useState('');

  const close = () => {
    // The list is a plain object that React doesn't watch, so the change becomes visible only
    // through the `rerender` that follows.
    list.isReportModalOpen = false;
    rerender();
  };

  // Ends the report instead of just hiding it. The chosen reason is kept for the next one.
  const finish = () => {
    list.reportItemId = undefined;
    setText('');
    close();
  };

  const [send, isSending] = useAsyncAction(async () => {
    // Remembered before the request, because the field can change while it runs. If a report on
    // work 12 is cancelled and one on work 15 is opened, the answer for 12 finds 15 in the field
    // and leaves that dialog and its text alone.
    const id = list.reportItemId;
    if (id === undefined) return;
    const { errCode, errMsg } = await CommunityApi.reportBitImage(companyKey, id, reason, text);
    if (errCode === 0) notify('success', '举报成功');
    else notifyFailure('举报失败', errMsg, '：');
    // The dialog may be open for another work by now.
    if (list.reportItemId === id) finish();
  });

  return (
    list.isReportModalOpen && (
      <DialogFrame
        title={getString('举报')}
        width={450}
        className={styles.report}
        isDismissible
        onClose={close}
      >
        <div>
          {getString('你对内容不喜欢的原因是?')}
          <div role="radiogroup" aria-label={getString('你对内容不喜欢的原因是?')} className={styles.reasons}>
            {reportTypes.map((type) => (
              <Pressable key={type} role="radio" isOn={type === reason} onClick={() => setReason(type)}>
                {getString(type)}
              </Pressable>
            ))}
          </div>
        </div>
        <label>
          {getString('请输入你的举报原因')}
          <textarea
            className={styles.details}
            placeholder={getString('请输入具体原因...')}
            value={text}
            onChange={({ target }) => setText(target.value)}
          />
        </label>
        <DialogButtonRow style={{ marginTop: 0 }}>
          <DialogCancelButton onClick={finish}>{getString('取消')}</DialogCancelButton>
          <DialogConfirmButton aria-disabled={isSending} onClick={send}>
            {getString(isSending ? '请稍候' : '确定')}
          </DialogConfirmButton>
        </DialogButtonRow>
      </DialogFrame>
    )
  );
}
