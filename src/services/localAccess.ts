import { pollUntil, tryAwait } from '#base/waiting';
import { PlatformUtil } from './build/platform';
import { isDesktopBuild } from './platform/desktop';

/** Safari doesn't let HTTPS pages call services on this computer, and has no setting to allow it. */
export const canReachServices = !(
  globalThis.location?.protocol === 'https:' && PlatformUtil.getBrowserType() === 'Safari'
);

/** Names of the permission to call services on this computer. The first Chromium versions with it use the second. */
const permissionNames = ['loopback-network', 'local-network-access'];

/** Returns undefined if the browser never asks for this permission, or can't grant it (on an insecure page). */
async function findPermission(): Promise<PermissionStatus | undefined> {
  if (isDesktopBuild || !globalThis.isSecureContext) return undefined;
  for (const name of permissionNames) {
    const descriptor = { name: name as PermissionName };
    const [permission] = await tryAwait(Promise.resolve(navigator.permissions?.query(descriptor)));
    if (permission) return permission;
  }
  return undefined;
}

/**
 * Milliseconds after which a pending call counts as waiting for the user's permission. Has to exceed the 2 s that
 * Windows needs to refuse a connection when no service listens.
 */
const QUESTION_TIME = 3000;

/**
 * Chromium asks the user whether a public site may call services on this computer. The permission prompt opens with the
 * first call that finds a service, and blocks all calls until it is answered.
 */
class LocalAccess {
  /** Whether the user refused or dismissed the prompt. Further calls would fail, or open the prompt again. */
  isBlocked = false;
  private permission: PermissionStatus | undefined;
  private readonly isReady = this.followPermission();
  /** Set once a call gets through: pages served from this computer need no permission, even in the state "prompt". */
  private isExempt = false;
  /** Pending calls, and whether each seems to wait for the permission prompt. */
  private readonly openCalls = new Map<Promise<unknown>, boolean>();

  get isPromptPossible(): boolean {
    return this.permission?.state === 'prompt' && !this.isExempt;
  }

  /** Whether a pending call seems to wait for the permission prompt. */
  get isWaitingForPrompt(): boolean {
    return this.isPromptPossible && [...this.openCalls.values()].includes(true);
  }

  /** Makes a call to a local service, and notes whether the browser lets it through. */
  async pass<Reply>(send: () => Promise<Reply>, signal: AbortSignal): Promise<Reply> {
    await this.isReady;
    const state = this.permission?.state;
    const call = send();
    this.openCalls.set(call, false);
    if (this.isPromptPossible) void this.suspectQuestion(call);
    try {
      const reply = await call;
      // Don't conclude an exemption if the user changed the permission during the call.
      if (this.permission?.state === state) this.isExempt = true;
      return reply;
    } catch (failure) {
      if (!signal.aborted) await this.judgeFailure(this.isWaitingForPrompt);
      throw failure;
    } finally {
      this.openCalls.delete(call);
    }
  }

  private async suspectQuestion(call: Promise<unknown>): Promise<void> {
    // Poll: on a busy page, a single timer could fire before the page has noticed that the call failed.
    const isOver = await pollUntil(() => !this.openCalls.has(call), QUESTION_TIME);
    if (!isOver) this.openCalls.set(call, true);
  }

  /** Blocks further calls if a call failed because the user refused or dismissed the permission prompt. */
  private async judgeFailure(wasAsking: boolean): Promise<void> {
    // Query the permission again: its change event may arrive only after the call has failed.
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
