/** Positions in a keyboard's navigation list. Position 8 is the user centre, which no code navigates to. */
export const HomePageIndex = {
  键盘设置页: 0,
  Fn层设置页: 1,
  宏编辑页: 2,
  屏幕设置页: 3,
  灯光设置页: 4,
  灯光协同: 5,
  本地配置: 6,
  社区分享: 7,
  更多页: 9,
} as const;

/** Positions in a mouse's navigation list. */
export const MouseHomePageIndex = { 宏编辑页: 3, 灯光设置页: 4 } as const;

export const KeyboardPageSubpage = {
  自定义按键: 0,
  磁轴设置: 1,
  高级设置: 2,
  其他设置: 3,
  高级设置_Nomag: 4,
} as const;

export const MagneticPanelSubpage = { 行程设置: 0, 轴体设置: 1, 模拟测试: 2 } as const;

export const LightPageSubpage = { 灯光: 0, 灯光编辑: 1, 灯带: 2, 我的作品: 3 } as const;

export const ScreenPageTab = { drawingBoard: 0, myWorks: 1 } as const;

export const CommunitySubpage = { 灯效分享: 0, 动画分享: 1, 配置分享: 2, 宏分享: 3 } as const;

/**
 * Kind of the current device, updated whenever the root layout renders: `isMousePage` is true for all devices except
 * keyboards, `isDanglePage` for receivers (dongles).
 */
export const PageKindFlags = { isMousePage: false, isDanglePage: false };
