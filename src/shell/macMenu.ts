import type { MenuItemConstructorOptions } from 'electron';

/** The usual application menu, but with a "Quit" item that calls `quit`: the usual one closes the page immediately. */
export const macMenu = (name: string, quit: () => void): MenuItemConstructorOptions[] => [
  {
    role: 'appMenu',
    submenu: [
      { role: 'about' },
      { type: 'separator' },
      { role: 'services' },
      { type: 'separator' },
      { role: 'hide' },
      { role: 'hideOthers' },
      { role: 'unhide' },
      { type: 'separator' },
      { label: `Quit ${name}`, accelerator: 'Command+Q', click: quit },
    ],
  },
  // The shortcuts for copy and paste work only with an edit menu.
  { role: 'editMenu' },
];
