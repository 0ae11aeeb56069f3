/*
 * Takes screen requests from the record, carries them out and reports their results. A request's
 * field in `屏幕设置` holds its state: `begin` moves it from asked to running, and `end` passes the
 * outcome to `endScreenRequest`, with an empty text for success. `run` does both around one
 * operation, while work that outlasts the call, such as a keyboard's erase, needs separate calls.
 */
import { errorText } from '#base/errors';
import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { TextKey } from '#i18n/text';
import type { ScreenOperations } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { endScreenRequest, type ScreenRequest, screenRequests } from '#store/screen/requests';
import { type UploadFormat, uploadPictures } from './upload';

const failures: Readonly<Record<ScreenRequest, TextKey>> = {
  清除屏幕事件: '清除屏幕失败',
  同步时间事件: '同步时间失败',
  写入事件: '静态图传输失败',
  中英切换开关事件: '切换语言失败',
  写入屏幕播放事件: '写入失败',
};

export class ScreenRequests {
  constructor(
    private readonly dev: ScreenOperations,
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {}

  get isAnyAsked(): boolean {
    return screenRequests.some((request) => this.#isAsked(request));
  }

  /** Marks a pending request as running. Returns false if it isn't pending. */
  begin(request: ScreenRequest): boolean {
    if (!this.#isAsked(request)) return false;
    this.record.屏幕设置[request] = 'ing_调用中';
    return true;
  }

  end(request: ScreenRequest, isDone: boolean): void {
    endScreenRequest(this.store, this.record, request, isDone ? '' : failures[request]);
  }

  async run(request: ScreenRequest, operation: () => Promise<boolean>): Promise<void> {
    if (!this.begin(request)) return;
    // An operation that throws counts as refused: `isDone` falls back to false, so the request
    // still ends and the caller can go on to the next one.
    const [isDone = false, failure] = await tryAwait(operation());
    if (failure) console.warn(`[Sync] ${request}: ${errorText(failure)}`);
    this.end(request, isDone);
  }

  /** Without `format`, the upload fails: the screen doesn't accept pictures. */
  async upload(format: UploadFormat | undefined): Promise<void> {
    const screen = this.record.屏幕设置;
    // Ends the request with a more specific text, before `run` could report the general one.
    if (this.#isAsked('写入事件') && screen.needUploadPic.length === 0) {
      endScreenRequest(this.store, this.record, '写入事件', '图片数据为空');
    }
    await this.run(
      '写入事件',
      async () => format !== undefined && uploadPictures(this.dev, screen, format, this.showProgress),
    );
  }

  /**
   * An arrow function, because `upload` passes it on without its object.
   */
  readonly showProgress = (progress: number): void => {
    this.record.屏幕设置.state.progress = progress;
  };

  /**
   * Also covers requests that are idle or have already ended, not just pending and running ones.
   */
  abandon(): void {
    for (const request of screenRequests) this.end(request, false);
  }

  #isAsked(request: ScreenRequest): boolean {
    return this.record.屏幕设置[request] === 'start_开始调用';
  }
}
