import { type ReactNode, type UIEvent, useEffect, useRef, useState } from 'react';
import { tryAwait } from '#base/waiting';
import { loadLanguagePack } from '#i18n/loader';
import { getString } from '#i18n/text';
import { useSubscription } from '#pages/shared/useSubscription';
import { createAiServiceClient } from '#services/ai/client';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import styles from './chat.module.css';
import { detectChatLanguage } from './chatLanguage';
import { type ChatDevices, Conversation } from './conversation';

/** Shows plain text: markup from the AI model is never rendered. */
const AiChatBubble = ({ isUser, children }: { readonly isUser?: boolean; readonly children: ReactNode }) => (
  <div className={isUser ? styles.question : styles.answer}>
    {!isUser && <span className={styles.avatar}>{getString('AI')}</span>}
    <p dir="auto">{children}</p>
  </div>
);

interface AiChatProps extends ChatDevices {
  /** Storage key of the conversation. It is read only on mount, so another key needs another `AiChat`. */
  readonly sessionKey: string;
  /** Whether the chat is visible. Hiding it cancels an answer that is being received. */
  readonly isInView: boolean;
}

export function AiChat({ sessionKey, isInView, ...devices }: AiChatProps) {
  const [conversation] = useState(() => new Conversation(sessionKey, createAiServiceClient()));
  useSubscription(conversation.changes);
  const [input, setInput] = useState('');
  const list = useRef<HTMLDivElement>(null);
  /** Last scroll position, and whether the list follows new text at its end. */
  const position = useRef({ top: 0, isAtEnd: true });
  const field = useRef<HTMLInputElement>(null);
  const { session, answer } = conversation;

  useEffect(() => {
    if (!isInView) return;
    field.current?.focus({ preventScroll: true });
    return () => conversation.stop();
  }, [isInView]);
  useEffect(() => {
    if (!position.current.isAtEnd) return;
    // Scroll instantly while an answer arrives: each new piece of text would restart a smooth scroll.
    const behavior = answer?.text ? 'instant' : 'smooth';
    void list.current?.scrollTo({ top: list.current.scrollHeight, behavior });
  }, [session.messages, answer?.text]);

  const noteScroll = ({ currentTarget }: UIEvent) => {
    const { scrollTop: top, scrollHeight, clientHeight } = currentTarget;
    const { current: last } = position;
    // Keep following while the list moves down: it is still scrolling smoothly to its end. Only the user scrolls up.
    const isOnItsWay = last.isAtEnd && top >= last.top;
    position.current = { top, isAtEnd: isOnItsWay || scrollHeight - clientHeight - top < 2 };
  };

  const send = () => {
    if (conversation.answer) return;
    field.current?.focus();
    // Only loads the texts of the message's language; the interface keeps its own.
    void tryAwait(detectChatLanguage(input).then(loadLanguagePack));
    if (!input.trim()) return;
    setInput('');
    position.current.isAtEnd = true;
    void conversation.send(input, devices);
  };
  const startOver = () => {
    if (session.messages.length === 0) return;
    conversation.clear();
    setInput('');
    field.current?.focus();
  };
  const invitation = [getString('给'), devices.company, getString('品牌设备 AI 助手发送消息')]
    .filter(Boolean)
    .join(' ');

  return (
    <div className={styles.chat}>
      <div
        ref={list}
        role="log"
        aria-busy={answer !== undefined}
        className={styles.messages}
        onScroll={noteScroll}
      >
        {[...session.messages.entries()].map(([index, { content, isUser }]) => (
          <AiChatBubble key={index} isUser={isUser}>
            {content}
          </AiChatBubble>
        ))}
        {answer && (
          <AiChatBubble>
            {answer.text}
            {answer.hasToolsToRun && ` ${getString('正在执行')}`}
            <span className={styles.dots}>...</span>
          </AiChatBubble>
        )}
      </div>
      <Pressable className={styles.startOver} disabled={answer !== undefined} onClick={startOver}>
        <Pictogram name="plus" size={16} />
        {getString('开启新对话')}
      </Pressable>
      <div className={styles.inputLine}>
        <input
          ref={field}
          aria-label={invitation}
          placeholder={invitation}
          dir="auto"
          value={input}
          // Not `disabled`: the input would lose the focus after every message.
          readOnly={answer !== undefined}
          onChange={({ target }) => setInput(target.value)}
          // While an input method is composing, Enter only accepts the suggested word.
          onKeyDown={({ key, nativeEvent }) => key === 'Enter' && !nativeEvent.isComposing && send()}
        />
        <Pressable
          label={getString(answer ? '停止' : '发送')}
          // Ignore the second click of a double click: it would stop the answer that the first one requested.
          onClick={({ detail }) => detail < 2 && (answer ? conversation.stop() : send())}
        >
          {answer ? <i className={styles.stop} /> : <Pictogram name="arrowUp" size={22} />}
        </Pressable>
      </div>
      <small>{getString('内容由 AI 生成无法确保真实准确仅供参考')}</small>
    </div>
  );
}
