/*
 * Checks which device the store treats as current while devices connect, leave, sleep, wake or are
 * chosen by the user, and what happens to page state on the way. The tests build a store, add
 * devices through the support helpers and compare the current record or its key. The order of
 * steps matters, because a record's place in `deviceDic` influences the choice. Timers are fake,
 * so the 5 s for which an absent device stays current pass only when a test advances them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { addDevice, keyboardFixture, removeDevice } from '#tests/support/testStore';
import { isAwakeForUser } from './deviceOnShow';
import { createAppStore } from './index';
import { plainKey } from './keyData/travel';

describe('current device', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('moves on with fresh editors when its device has left for good', () => {
    const store = createAppStore();
    expect([store.getCurrentDeviceIdAddr(), [...store.deviceDic.keys()]]).toEqual(['offline', ['offline']]);
    expect([store.isDeviceConnected, store.isNoActualDeviceConnected]).toEqual([false, true]);

    const first = addDevice(store, { id: 1, devAddr: 'a' });
    const second = addDevice(store, { id: 2, devAddr: 'b' });
    expect(store.currentDevice).toBe(first);

    store.state_lightCustomizationPage.selectedCustomizationLayerToWrite = 5;
    removeDevice(store, first);
    // The removal only starts the wait: the absent device is still current and the window is
    // locked, although another device is ready.
    expect([store.getCurrentDevice(), store.isLoading]).toEqual([first, true]);
    vi.advanceTimersByTime(5000);
    // When the timer ends, `updateCurrentDevice` runs without a changed device, so it stops
    // waiting, picks the successor and queues a check of its keys.
    expect([store.getCurrentDevice(), second.按键修改动作?.type]).toEqual([second, '切换设备']);
    // Layer 5 was chosen for the first device. Moving to another device key renews the editors,
    // which brings back layer 1.
    expect(store.state_lightCustomizationPage.selectedCustomizationLayerToWrite).toBe(1);

    removeDevice(store, second);
    // With nothing left online, the running timer alone keeps the key valid. Once it ends, the key
    // counts as offline.
    expect(store.isDeviceConnected).toBe(true);
    vi.advanceTimersByTime(5000);
    expect([store.isDeviceConnected, store.isLoading]).toEqual([false, false]);
  });

  // Steps: "+" connect, "-" disconnect, "z" sleep, "w" wake, "!" the user's choice. Devices at "r" use the radio.
  it.each([
    ['is gone for a moment', '-1_a +1_a', '1_a'],
    ['comes back at another address', '-1_a +1_x', '1_x'],
    ['comes back after the others of its hub', '-1_a -2_c +2_c +1_a', '1_a'],
    ['comes back after an equal one of its hub', '-1_a -1_b +1_b +1_a', '1_a'],
    ['is lost twice', '-1_a +1_a pause -1_a +1_a', '1_a'],
    ['stays away for long', '-1_a pause +1_a', '1_b'],
    ['stays away for long as the last one', '-1_b -2_c -1_a pause +2_c +1_a', '2_c'],
    ['is back when the user has turned to another', '-1_a !2_c +1_a pause', '2_c'],
    ['dozes off for a moment', 'z1_a w1_a pause', '1_a'],
    ['sleeps on', 'z1_a pause w1_a', '1_b'],
    ['comes back beside a sleeping one and a new receiver', '-1_b z2_c -1_a pause +4_dongle +1_a', '1_a'],
    ['sleeps on beside a receiver alone', '-1_b -2_c +4_dongle z1_a pause', '1_a'],
    ['wakes soon after another, as after a break', 'z1_b z2_c z1_a pause w2_c w1_a pause', '1_a'],
    ['wakes long after another', 'z1_b z2_c z1_a pause w2_c pause w1_a', '2_c'],
    ['comes back after a break', 'z1_b z2_c -1_a pause +1_a', '1_a'],
    ['goes over to its cable', '+3_r !3_r +3_x z3_r', '3_x'],
    ['goes over to its cable beside an equal one', '+3_x +3_r !3_r +3_y z3_r', '3_y'],
    ['dozes off for a moment beside an equal one', '+3_x +3_r !3_r z3_r w3_r', '3_r'],
    ['goes back to its radio', '+3_r z3_r +3_x !3_x -3_x w3_r', '3_r'],
    ['restarts beside an equal one by radio', '+3_r +3_x !3_x -3_x +3_x pause', '3_x'],
  ])('that %s: %s', async (_, steps, shown) => {
    const store = createAppStore();
    // Each row starts with 1_a current, beside 1_b of the same model and 2_c of another one.
    for (const step of ['+1_a', '+1_b', '+2_c', ...steps.split(' ')]) {
      const key = step.slice(1);
      const [id, devAddr] = key.split('_');
      // This is undefined for a device's first "+" and for "pause", whose branches don't use it.
      const record = store.deviceDic.get(key)!;
      if (step === 'pause') vi.advanceTimersByTime(5000);
      else if (step[0] === '+') {
        const type = devAddr === 'dongle' ? devAddr : 'keyboard';
        addDevice(store, { id: Number(id), devAddr, type, connect: devAddr === 'r' ? '24g' : 'usb' });
      } else if (step[0] === '-') removeDevice(store, record);
      else if (step[0] === '!') {
        // `handleSwitchDevice` doesn't store the choice itself, so this step sets it beforehand.
        store.chosenDeviceIdAddr = key;
        await store.handleSwitchDevice(key);
      } else {
        record.isSleep = step[0] === 'z';
        // The flag alone decides nothing until the store is told which device has changed.
        store.updateCurrentDevice(record);
      }
    }
    expect(store.getCurrentDeviceIdAddr()).toBe(shown);
  });

  it('keeps the choices for its screen on another connection, and is a newcomer there: it may be its equal', async () => {
    const store = createAppStore();
    const relayed = addDevice(store, { connect: '24g' });
    const wired = addDevice(store, { devAddr: 'cable' });
    const chosen = { layer: 1, gifLayer: 2, 是否开启系统信息同步: true };
    Object.assign(relayed.屏幕设置, chosen);
    relayed.isSleep = true;
    store.updateCurrentDevice(relayed);
    // The wired record was added after the wireless one, so it is taken for the same device on its
    // cable and replaces it without the 5 s wait. It counts as a newcomer because the reported
    // change came from the other record.
    expect([store.getCurrentDevice(), store.isNewcomer]).toEqual([wired, true]);
    expect(wired.屏幕设置).toMatchObject(chosen);
    relayed.isSleep = false;
    wired.屏幕设置.layer = 3;
    removeDevice(store, wired);
    // The wireless record's wake was never reported, and the lost wired device is still within its
    // 5 s, so this switch is what makes the wireless one current and carries layer 3 over.
    await store.handleSwitchDevice('2348_path');
    expect(relayed.屏幕设置.layer).toBe(3);
  });

  it('is one in its boot loader only while no other is there, or once the user has turned to it', async () => {
    const store = createAppStore();
    const stranded = addDevice(store, { id: 1, devAddr: 'a', isBoot: true });
    const keyboard = addDevice(store, { id: 2, devAddr: 'b' });
    // The boot loader was current only for want of anything else. Since the user hasn't chosen it,
    // the first normal device replaces it at once.
    expect(store.getCurrentDevice()).toBe(keyboard);
    keyboard.isSleep = true;
    // One device is asleep and the other is in its boot loader, so neither qualifies.
    expect(store.getCurrentDeviceList().filter(isAwakeForUser)).toEqual([]);
    removeDevice(store, keyboard);
    vi.advanceTimersByTime(5000);
    expect(store.getCurrentDevice()).toBe(stranded);
    const returned = addDevice(store, { id: 2, devAddr: 'b' });
    expect(store.getCurrentDevice()).toBe(returned);
    // Without this choice, the update during the switch would reject the boot loader and pick the
    // keyboard again.
    store.chosenDeviceIdAddr = '1_a';
    await store.handleSwitchDevice('1_a');
    addDevice(store, { id: 3, devAddr: 'c' });
    expect(store.getCurrentDevice()).toBe(stranded);
    // Disconnect all devices at once, as a restart of the local services does.
    for (const record of store.getCurrentDeviceList()) record.isOnline = false;
    const back = addDevice(store, { id: 1, devAddr: 'a', isBoot: true });
    const beside = addDevice(store, { id: 2, devAddr: 'b' });
    // The choice of 1_a has outlasted the disconnect, so the boot loader keeps its place beside a
    // normal device.
    expect(store.getCurrentDevice()).toBe(back);
    // Replugging devices doesn't lead back to a boot loader that the user has left.
    removeDevice(store, back);
    // Now 1_a is online again while 2_b is current, which makes `updateCurrentDevice` forget the
    // choice.
    addDevice(store, { id: 1, devAddr: 'a', isBoot: true });
    removeDevice(store, beside);
    const replugged = addDevice(store, { id: 2, devAddr: 'b' });
    expect(store.getCurrentDevice()).toBe(replugged);
    // A boot loader doesn't stay current after a disconnect, even if the last device still had some of its 5 s left.
    for (const record of store.getCurrentDeviceList()) removeDevice(store, record);
    const failed = addDevice(store, { id: 4, devAddr: 'd', isBoot: true });
    // The last keyboard's wait is still running and keeps 4_d from becoming current by itself. The
    // switch ends that wait, so no timer is left to keep 4_d current after its removal.
    await store.handleSwitchDevice('4_d');
    removeDevice(store, failed);
    expect(store.isDeviceConnected).toBe(false);
  });

  it.each(['leaves', 'is changed'])('drops the selection when the keyboard %s', async (cause) => {
    const { store, record } = keyboardFixture(['KeyA']);
    const twin = addDevice(store, { devAddr: 'twin' });
    // Both keyboards have KeyA, so a selection that survived the change would match a key here.
    twin.磁轴.所有按键 = [plainKey(twin, 'KeyA')];
    store.selectAll();
    if (cause === 'leaves') removeDevice(store, record);
    else await store.handleSwitchDevice('2348_twin');
    // Only the removal needs this time; the user's switch takes effect immediately.
    vi.advanceTimersByTime(5000);
    expect(store.getCurrentDevice()).toBe(twin);
    // A travel that was entered for the last keyboard must not change this one.
    store.设置按下(1);
    expect(twin.磁轴.所有按键).toEqual([plainKey(twin, 'KeyA')]);
  });

  it('switches with fresh pages and has the keys of the new device shown', async () => {
    const store = createAppStore();
    addDevice(store, { id: 1, devAddr: 'a' });
    const keyboard = addDevice(store, { id: 2, devAddr: 'b' });
    const keyless = (['dongle', 'audio'] as const).map((type) =>
      addDevice(store, { id: 3, devAddr: type, type }),
    );
    store.drawingBoard.totalFrames = ['picture'];
    store.state_高级键_切换开关.组合键 = ['KeyA'];

    // 1_a is already current, so the call returns early and resets nothing.
    await store.handleSwitchDevice('1_a');
    expect(store.state_高级键_切换开关.组合键).toEqual(['KeyA']);
    await store.handleSwitchDevice('2_b');
    expect(store.getCurrentDevice()).toBe(keyboard);
    // The switch has already stored 2_b as current, so the check is queued only because 2_b is
    // also passed on as the changed device.
    expect(keyboard.按键修改动作).toMatchObject({ type: '切换设备', keys: [] });
    // The drawing moves along to the next device, while the entered combination is page state and
    // is reset.
    expect([store.drawingBoard.totalFrames, store.state_高级键_切换开关.组合键]).toEqual([['picture'], []]);
    for (const record of keyless) {
      await store.handleSwitchDevice(`3_${record.deviceType.devAddr}`);
      expect([store.getCurrentDevice(), record.按键修改动作]).toEqual([record, undefined]);
    }
  });
});
