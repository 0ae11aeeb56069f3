import type { IpcMain, IpcMainEvent, IpcMainInvokeEvent } from 'electron';
import type { BlockingRequests, Commands, Requests } from './messages';

export interface Answers {
  blocking: BlockingRequests;
  requests: Requests;
  commands: Commands;
}

/** Registers a handler for every message. Only senders that `isPage` accepts get a reply. */
export function answerPage(
  ipcMain: IpcMain,
  isPage: (event: IpcMainEvent | IpcMainInvokeEvent) => boolean,
  { blocking, requests, commands }: Answers,
) {
  for (const [role, answer] of Object.entries(requests)) {
    ipcMain.handle(role, (event, ...values) => {
      if (!isPage(event)) throw new Error(`[Shell] ${role} is for the page alone`);
      return Reflect.apply(answer, undefined, values);
    });
  }
  for (const [role, carryOut] of Object.entries(commands)) {
    ipcMain.on(role, (event, ...values) => {
      if (isPage(event)) Reflect.apply(carryOut, undefined, values);
    });
  }
  for (const [role, answer] of Object.entries(blocking)) {
    ipcMain.on(role, (event) => {
      // Set a value for rejected senders too: they would be blocked until they get one.
      event.returnValue = isPage(event) ? Reflect.apply(answer, undefined, []) : null;
    });
  }
}
