import { pollUntil, tryAwait } from '#base/waiting';
import { PlatformUtil } from './build/platform';
import { isDesktopBuild } from './platform/desktop';

/** WebKit lets no page that came by https call a service on this computer, and can't be told to. */
export const canReachServices = !(
  globalThis.location?.protocol === 'https:' && PlatformUtil.getBrowserType() === 'Safari'
);

/** The second is what the first browsers that ask call it. */
const permissionNames = ['loopback-network', 'local-network-access'];

/** Undefined where the browser never asks, and where no answer would help. */
async function findPermission(): Promise<PermissionStatus | undefined> {
  if (isDesktopBuild || !globalThis.isSecureContext) return undefined;
  for (const name of permissionNames) {
    const descriptor = { name: name as PermissionName };
    const [permission] = await tryAwait(Promise.resolve(navigator.permissions?.query(descriptor)));
    if (permission) return permission;
  }
  return undefined;
}

/** Windows takes two seconds to refuse a connection where nothing listens, without any question. */
const QUESTION_TIME = 3000;

/**
 * Chromium asks the visitor of a public site whether the page may reach services on this computer. The first call
 * that finds one opens the question, and all calls are held back until it is answered.
 */
class LocalAccess {
  /** The user has refused. Further calls would fail, or open the question again that was just closed. */
  isBlocked = false;
  private permission: PermissionStatus | undefined;
  private readonly isReady = this.followPermission();
  /** Calls get through, whatever the browser says: the page was served from this computer. */
  private isExempt = false;
  /** The calls without an answer, and whether the browser seems to hold them back. */
  private readonly openCalls = new Map<Promise<unknown>, boolean>();

  /** The question may be open. */
  get mayBeAsking(): boolean {
    return this.permission?.state === 'prompt' && !this.isExempt;
  }

  /** Nothing goes on before the user has answered the question. */
  get isAsking(): boolean {
    return this.mayBeAsking && [...this.openCalls.values()].includes(true);
  }

  /** Makes a call to a local service, and watches how it fares. */
  async pass<Reply>(send: () => Promise<Reply>, signal: AbortSignal): Promise<Reply> {
    await this.isReady;
    const state = this.permission?.state;
    const call = send();
    this.openCalls.set(call, false);
    if (this.mayBeAsking) void this.suspectQuestion(call);
    try {
      const reply = await call;
      // Unless the user has decided otherwise since.
      if (this.permission?.state === state) this.isExempt = true;
      return reply;
    } catch (failure) {
      if (!signal.aborted) await this.judgeFailure(this.isAsking);
      throw failure;
    } finally {
      this.openCalls.delete(call);
    }
  }

  private async suspectQuestion(call: Promise<unknown>): Promise<void> {
    // Counts its looks: a page that was too busy to notice a failure must not take it for a question.
    const isOver = await pollUntil(() => !this.openCalls.has(call), QUESTION_TIME);
    if (!isOver) this.openCalls.set(call, true);
  }

  /** The user may have refused, or closed the question without an answer. */
  private async judgeFailure(wasAsking: boolean): Promise<void> {
    // Asked anew, since news of a refusal may come after the failure that it causes.
    const state = (await findPermission())?.state;
    if (this.isExempt) return;
    if (state === 'denied' || (state === 'prompt' && wasAsking)) this.isBlocked = true;
  }

  private async followPermission(): Promise<void> {
    const permission = await findPermission();
    this.permission = permission;
    permission?.addEventListener('change', () => {
      this.isExempt = false;
      if (permission.state !== 'denied') this.isBlocked = false;
    });
  }
}

export const localAccess = new LocalAccess();
