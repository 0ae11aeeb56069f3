import type { DpiStage, LightSetting } from '#devices/types';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { flag, layOut, toByte, toWord, wordAt } from '../common/bytes';
import { decodeLight, encodeLight, type LightCodec } from '../common/lightCodec';
import { readMacro } from '../common/macroBuffer';
import { unsupported } from '../common/unsupported';
import type {
  DeviceMacro,
  DpiSettings,
  MouseAllParams,
  MouseLightSetting,
  MouseProtocol,
} from '../deviceProtocol';
import { decodeStages, dpiFrame } from '../mouse/dpi';
import { MouseBase, type MouseFrames } from '../mouse/mouseBase';
import { rateCode, rateOfCode } from '../mouse/reportRates';
import { decodeAllParams, encodeAllParams } from './allParams';
import { Command } from './commands';

/** Pause after a reset, in milliseconds. Until then, the mouse may answer any request with its last reply. */
const RESET_PAUSE = 2000;

const light: LightCodec = {
  effects: ['LightOff', 'LightAlwaysOn', 'LightBreath', 'LightNeon', 'LightWave', 'LightSnake'],
  maxSpeed: 4,
  dazzle: 8,
  normal: 7,
  palette: [0xff0000, 0xff80ff, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff],
  soundEffects: [],
};

const dpiProfile = (profile: number) => (profile > 7 ? 0 : profile);

/** Mice on the CH585 chip, which have one command for each setting. */
export class CommonMSCH585 extends MouseBase implements MouseProtocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.ch585Mouse;

  readonly type = 'mouse';

  /** Constants of the light. Public API, unused here. */
  readonly MAXSPEED = light.maxSpeed;
  readonly DAZZLE = light.dazzle;
  readonly NORMAL = light.normal;
  readonly COMMONCOLOR = light.palette;

  protected readonly frames: MouseFrames = {
    // The command has no profile byte: it always changes the mouse's current profile.
    setButton: (_profile, slot) => [Command.Set_设置指定按键, slot],
    setLayer: (profile, page) => [Command.Set_设置所有按键, profile, page],
    getLayer: (profile) => [Command.Get_获取所有按键, profile, 1],
    setMacro: Command.Set_设置指定宏,
    setRecoil: Command.Set_设置压枪宏,
    getRecoil: Command.Get_获取压枪宏,
  };

  /**
   * Bytes of the mouse's light effect if that effect is unknown here. It's displayed as "LightOff", and kept until the
   * user selects another effect.
   */
  #unknownLight: readonly number[] | undefined;

  getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(Command.Get_获取鼠标版本和ID, 5);
  }

  async reset(sendToDevice = true): Promise<boolean | undefined> {
    return !sendToDevice || this.sendReset([Command.Set_设置鼠标复位], RESET_PAUSE);
  }

  getMacro(macroIndex: number): Promise<DeviceMacro | undefined> {
    return readMacro((page) => this.ask([Command.Get_获取指定宏, macroIndex, page]));
  }

  setDPI(profile: number, current: number, stages: readonly DpiStage[]): Promise<boolean> {
    return this.set(...dpiFrame(Command.Set_设置SENSORDPI参数, dpiProfile(profile), current, stages));
  }

  /** Always returns eight stages, even if the model has fewer. */
  async getDPI(profile = 0): Promise<DpiSettings | undefined> {
    const reply = await this.ask([Command.Get_获取SENSORDPI参数, dpiProfile(profile)]);
    return reply && { current: reply[2] ?? 0, dpis: decodeStages(reply) };
  }

  /** Public API, unused here. */
  setAllParams0(params: MouseAllParams): Promise<boolean> {
    return this.set(...encodeAllParams(params));
  }

  async getAllParams0(): Promise<MouseAllParams | undefined> {
    const reply = await this.ask([Command.Get_获取所有参数0]);
    return reply && this.allParamsOf(reply);
  }

  protected allParamsOf(reply: Uint8Array): MouseAllParams {
    return decodeAllParams(reply);
  }

  async setMouseLightParam(open: boolean, setting: LightSetting): Promise<boolean> {
    const unknown = setting.type === 'LightOff' ? this.#unknownLight : undefined;
    const bytes = unknown ?? encodeLight(light, setting);
    const isSent = await this.sendAndPause(
      layOut({ 0: [Command.Set_鼠标灯效参数], 8: [flag(!open), ...bytes] }),
    );
    if (isSent) this.#unknownLight = unknown;
    return isSent;
  }

  /** In the reply, the data starts at byte 1. In the write, it starts at byte 8. */
  async getMouseLightParam(): Promise<MouseLightSetting | undefined> {
    const reply = await this.ask([Command.Get_鼠标灯效参数]);
    if (!reply) return undefined;
    const bytes = [...reply.subarray(2, 9)];
    const known = decodeLight(light, bytes);
    this.#unknownLight = known ? undefined : bytes;
    const setting = known ?? decodeLight(light, bytes.with(0, 0));
    return setting && { ...setting, open: reply[1] === 0 };
  }

  /** Public API, unused here. Sends nothing: `setMouseLightParam` sets the light. */
  async setLightSetting(_setting: LightSetting): Promise<boolean> {
    return true;
  }

  /** Public API, unused here: `getMouseLightParam` reads the light. */
  async getLightSetting(): Promise<undefined> {}

  /** Public API, unused here: mice have no side light. */
  setSideLightSetting = unsupported;
  getSideLightSetting = unsupported;

  setCurrentProfile(profile = 0): Promise<boolean> {
    return this.set(Command.Set_设置当前profile, toByte(profile));
  }

  getCurrentProfile(): Promise<number | undefined> {
    return this.#byte(Command.Get_获取当前profile);
  }

  setDeBounce(value: number): Promise<boolean> {
    return this.set(Command.Set_设置去抖时间, toByte(value));
  }

  getDeBounce(): Promise<number | undefined> {
    return this.#byte(Command.Get_获取去抖时间);
  }

  setScrollUpTime(value: number): Promise<boolean> {
    return this.set(Command.Set_设置滚轮按键抬起时间, toByte(value));
  }

  getScrollUpTime(): Promise<number | undefined> {
    return this.#byte(Command.Get_获取滚轮按键抬起时间);
  }

  set24GSleepTime(seconds: number): Promise<boolean> {
    return this.set(Command.Set_设置24G睡眠时间, ...toWord(seconds));
  }

  get24GSleepTime(): Promise<number | undefined> {
    return this.#word(Command.Get_获取24G睡眠时间);
  }

  setBtSleepTime(seconds: number): Promise<boolean> {
    return this.set(Command.Set_设置蓝牙睡眠时间, ...toWord(seconds));
  }

  getBtSleepTime(): Promise<number | undefined> {
    return this.#word(Command.Get_获取蓝牙睡眠时间);
  }

  setReportRate(hertz: number): Promise<boolean> {
    return this.set(Command.Set_设置回报率, rateCode(hertz));
  }

  async getReportRate(): Promise<number | undefined> {
    return rateOfCode(await this.#byte(Command.Get_获取回报率));
  }

  setCountDown(seconds: number): Promise<boolean> {
    return this.set(Command.Set_CountDown, toByte(seconds));
  }

  getCountDown(): Promise<number | undefined> {
    return this.#byte(Command.Get_CountDown);
  }

  set按键低延时(mode: number): Promise<boolean> {
    return this.set(Command.Set_按键低延时, toByte(mode));
  }

  get按键低延时(): Promise<number | undefined> {
    return this.#byte(Command.Get_按键低延时);
  }

  set24G真8K(on: boolean): Promise<boolean> {
    return this.set(Command.Set_24G真8K, flag(on));
  }

  get24G真8K(): Promise<boolean | undefined> {
    return this.#flag(Command.Get_24G真8K);
  }

  setSilentHeight(level: number): Promise<boolean> {
    return this.set(Command.Set_设置SNEDOR静默高度, toByte(level));
  }

  getSilentHeight(): Promise<number | undefined> {
    return this.#byte(Command.Get_获取SNEDOR静默高度);
  }

  setLineRepair(on: boolean): Promise<boolean> {
    return this.set(Command.Set_设置SNEDOR直线修复, flag(on));
  }

  getLineRepair(): Promise<boolean | undefined> {
    return this.#flag(Command.Get_获取SNEDOR直线修复);
  }

  setWaveRepair(on: boolean): Promise<boolean> {
    return this.set(Command.Set_设置SNEDOR纹波修复, flag(on));
  }

  getWaveRepair(): Promise<boolean | undefined> {
    return this.#flag(Command.Get_获取SNEDOR纹波修复);
  }

  setMotionSync(on: boolean): Promise<boolean> {
    return this.set(Command.Set_设置SNEDORMOTION同步, flag(on));
  }

  getMotionSync(): Promise<boolean | undefined> {
    return this.#flag(Command.Get_获取SNEDORMOTION同步);
  }

  setSNEDORFPS20000(on: boolean): Promise<boolean> {
    return this.set(Command.Set_设置SNEDORFPS20000, flag(on));
  }

  getSNEDORFPS20000(): Promise<boolean | undefined> {
    return this.#flag(Command.Get_设置SNEDORFPS20000);
  }

  async #byte(command: Command): Promise<number | undefined> {
    return (await this.ask([command]))?.[1];
  }

  async #word(command: Command): Promise<number | undefined> {
    const reply = await this.ask([command]);
    return reply && wordAt(reply, 1);
  }

  async #flag(command: Command): Promise<boolean | undefined> {
    const reply = await this.ask([command]);
    return reply && reply[1] === 1;
  }
}
