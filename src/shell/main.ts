/*
 * Starts the desktop process by handing `startShell` the parts of Electron as one object.
 */
import {
  app,
  BrowserWindow,
  ipcMain,
  Menu,
  nativeImage,
  net,
  powerMonitor,
  protocol,
  screen,
  shell,
  Tray,
} from 'electron';
import { startShell } from './shell';

startShell({
  app,
  BrowserWindow,
  ipcMain,
  Menu,
  nativeImage,
  net,
  powerMonitor,
  protocol,
  screen,
  shell,
  Tray,
});
