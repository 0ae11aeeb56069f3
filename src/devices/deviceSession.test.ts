/*
 * Drives the device manager and its sessions against a simulated HID host under fake time, and
 * checks what reaches the devices, what the sessions answer and which status events come out. The
 * plug helper lets the manager find a device, the attach bus turns each announcement into a
 * session, and a test then works on both ends: it calls the session and steers the device through
 * the controls. Simulator, manager and buses are shared by all tests, so a test that changes a
 * lasting device has to change it back. Timers run only when a test advances the time, so a
 * promise that depends on one is awaited through the within helper.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { deviceErrorBus } from '#services/streams';
import { createSimulator } from '#simulator';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { VirtualKeyboard } from '#simulator/devices/keyboard';
import { deviceAttachBus, deviceStatusBus, pageVisibilityBus, vendorEventBus } from './buses';

const simulator = createSimulator();
const { controls } = simulator;
vi.stubGlobal('navigator', { hid: simulator.webHid, userAgent: 'Linux' });
// Import the manager only now: it subscribes to `navigator.hid` when it is loaded.
const { deviceManager } = await import('./deviceManager');
/**
 * Static imports are evaluated before the module body, so these have to be dynamic as well to be
 * sure of loading after the stub.
 */
const { ChecksumMode, DeviceSession } = await import('./deviceSession');
const { announcedDevices, dongleSessions } = await import('./registries');

const statusEvents: string[] = [];
// One subscription serves all tests and writes entries such as "wake keyboard 40". Events of a
// device whose ID is not above 0 are left out.
deviceStatusBus.subscribe(({ type, deviceType: { type: kind, id }, battery }) => {
  if (id > 0) statusEvents.push(`${type} ${kind} ${battery}`);
});

/**
 * Sessions stay in the list after they have ended, so its length counts announcements, not devices
 * that are present. A device that is announced again would add a second entry.
 */
let sessions: InstanceType<typeof DeviceSession>[] = [];
// As the application does: each announced device gets a session, which ends when the device leaves.
deviceAttachBus.subscribe(({ type, deviceType }) => {
  // The session to end is found by object identity, so the bus has to pass the same deviceType
  // object on leaving as on arrival.
  if (type === 'add') sessions.push(new DeviceSession(deviceType));
  else for (const session of sessions) if (session.deviceType === deviceType) session.destory();
});

/** Plugs in a device and returns the sessions of all announced devices, in the order of their announcement. */
async function plug(name: string, kind = name, options = {}) {
  // Some tests plug the device themselves first, for instance to put a part of it to sleep before
  // the manager sees it, and then call this with the name alone.
  controls.plug(name, kind, options);
  await deviceManager.autoConnect();
  // Gives the manager time to ask for IDs and announce what answers. Log and events are emptied
  // only afterwards, so that the tests see nothing of this exchange.
  await vi.advanceTimersByTimeAsync(1500);
  controls.clearLog(name);
  // Emptied in place, because the subscriber above keeps pushing to this same array.
  statusEvents.length = 0;
  // This is the live list: a session that is announced later shows up in it, too. The cast merely
  // tells the compiler that a first session exists; for an unsupported device the list is empty.
  return sessions as [InstanceType<typeof DeviceSession>, ...typeof sessions];
}

/**
 * Keeps the reports that go to the device and drops the other log entries, such as reads.
 */
const sent = (name: string) => controls.log(name).filter(({ kind }) => kind === 'set' || kind === 'write');

/** Advances the time, then returns the promise's result, or "waiting" if it is still pending. */
async function within<T>(milliseconds: number, promise: Promise<T>): Promise<T | 'waiting'> {
  let result: T | 'waiting' = 'waiting';
  void promise.then((value) => {
    result = value;
  });
  // The async variant also lets promise callbacks run between the timers, so chains of awaits
  // inside the session move on. The same promise may be passed again later, and the times then add
  // up.
  await vi.advanceTimersByTimeAsync(milliseconds);
  return result;
}

beforeEach(() => {
  // Has to come before a device is plugged in, or the timers of its session would be real ones
  // that no test can advance.
  vi.useFakeTimers();
  sessions = [];
});

/** Unplugs all devices, then checks that no timers or announced devices are left. */
afterEach(async () => {
  for (const { name, plugged } of controls.devices()) if (plugged) controls.unplug(name);
  // Lets timeouts that are already running expire. What is counted after that is a loop that has
  // outlived its device. The count needs the fake timers, so the real ones return last.
  await vi.advanceTimersByTimeAsync(3000);
  expect([vi.getTimerCount(), announcedDevices.size]).toEqual([0, 0]);
  vi.useRealTimers();
});

describe('wired and Bluetooth', () => {
  // Bit7 puts 0xff minus the low byte of the sum into byte 7: 0xff - 0x8f = 0x70. Bit8 does so in
  // byte 8: 7 + 1 + 2 + 3 + 4 + 0xff = 0x110, of which 0x10 remains, and 0xff - 0x10 = 0xef.
  // Unused bytes are 0.
  it.each([
    ['magneticKeyboard', [0x8f], ChecksumMode.Bit7, [0x8f, 0, 0, 0, 0, 0, 0, 0x70, 0]],
    ['magneticKeyboard', [7, 1, 2, 3, 4, 0xff], ChecksumMode.Bit8, [7, 1, 2, 3, 4, 0xff, 0, 0, 0xef]],
    ['magneticKeyboard', [0xf7], ChecksumMode.None, [0xf7, 0, 0, 0, 0, 0, 0, 0, 0]],
    ['bluetoothKeyboard', [0x8f], ChecksumMode.Bit7, [0x8f, 0, 0, 0, 0, 0, 0, 0x70, 0]],
  ])('frames commands to the %s: %o', async (name, command, mode, expected) => {
    const [session] = await plug(name);
    expect(await within(100, session.sendMsg(command, mode))).toBe(true);
    expect(sent(name)[0]?.bytes.slice(0, 9)).toEqual(expected);
  });

  it('repeats an exchange over Bluetooth until an answer comes, four times at most', async () => {
    const [session] = await plug('bluetoothKeyboard');
    // Five is the number of reports the first exchange is expected to cause: four attempts and the
    // poll. The next exchange therefore meets a device that answers again.
    controls.dropReplies('bluetoothKeyboard', 5);
    expect(await within(1500, session.commonMsg([132], ChecksumMode.Bit7))).toBeUndefined();
    // After four attempts, the device's status is polled (0x77).
    expect(sent('bluetoothKeyboard').map(({ bytes }) => bytes[0])).toEqual([132, 132, 132, 132, 0x77]);
    const reply = await within(900, session.commonMsg([132], ChecksumMode.Bit7));
    expect(reply?.[0]).toBe(132);
    expect(sent('bluetoothKeyboard')).toHaveLength(7);
  });

  it('tells sleep, wake and battery over Bluetooth once each', async () => {
    const [session] = await plug('bluetoothKeyboard');
    session.forceStartLoopCheckStatus();
    await vi.advanceTimersByTimeAsync(7000);
    controls.battery('bluetoothKeyboard', 40);
    // Battery and sleep change at the same moment, yet the new level is told as "wake" before the
    // sleep is. Each state is told once, however often it is polled within the 7 seconds.
    controls.sleep('bluetoothKeyboard');
    await vi.advanceTimersByTimeAsync(7000);
    controls.sleep('bluetoothKeyboard', false);
    await vi.advanceTimersByTimeAsync(7000);
    expect(statusEvents).toEqual([
      'wake keyboard 100',
      'wake keyboard 40',
      'sleep keyboard 40',
      'wake keyboard 40',
    ]);
    // The simulated keyboard is used again by later tests, which start from a full battery.
    controls.battery('bluetoothKeyboard', 100);
  });

  it.each([
    ['awake', true, ['wake']],
    ['deaf while it stores', true, ['wake']],
    ['asleep', false, ['sleep', 'wake']],
    ['asleep and silent', false, ['sleep', 'wake']],
  ])(
    'a write over Bluetooth counts unless the device sleeps, which is polled until it wakes: %s',
    async (state, isHeard, events) => {
      const kind = deviceKinds.bluetoothKeyboard({ name: state });
      const { device } = kind;
      let waiting: ReturnType<typeof setTimeout> | undefined;
      // Wraps each port so that a report arrives 10 ms late and is lost if another follows before
      // that. A session that writes too fast thus loses its command, which the check of the
      // debounce setting shows.
      const ports = kind.ports.map((port) => ({
        ...port,
        write: (reportId: number, data: Uint8Array) => {
          // The device buffers only one report, and reads it 10 ms later.
          clearTimeout(waiting);
          waiting = setTimeout(() => {
            port.write(reportId, data);
            // Date.now is faked too, so the 600 ms follow the test's time. Together with the delay
            // of 10 ms they end at about 610 ms, within the 1000 ms granted to vendorSleep below.
            if (state.includes('deaf') && data[0] === 0x55) device.busyUntil = Date.now() + 600;
          }, 10);
        },
      }));
      simulator.add({ ...kind, ports });
      const [session] = await plug(state);
      // With the loop stopped, the status events expected at the end have to come from the write
      // itself and the polls it sets off.
      session.forceStopLoopCheckStatus();
      device.asleep = state.includes('asleep');
      if (state.includes('silent')) device.habits = { nap: 'silent' };
      await within(100, session.sendMsg([6, 4], ChecksumMode.Bit7));
      expect(await within(1000, session.vendorSleep())).toBe(isHeard);
      // Compares the session's verdict with what the simulated keyboard really stored: 4 must have
      // arrived exactly when the write counts as heard.
      expect(simulator.keyboard(state).settings.debounce === 4).toBe(isHeard);
      device.asleep = false;
      await vi.advanceTimersByTimeAsync(8000);
      expect(statusEvents.map((event) => event.split(' ')[0])).toEqual(events);
    },
  );

  it('a device over Bluetooth that was only busy for long is back before the page turns to another', async () => {
    const [session] = await plug('bluetoothKeyboard');
    const write = vi.spyOn(session, 'write');
    // Six writes report success without reaching the device, so it seems silent for that long.
    // Once real writes are back, the session has to be online without any further time passing.
    for (let lost = 6; lost > 0; lost--) write.mockResolvedValueOnce(true);
    await within(1000, session.vendorSleep());
    write.mockRestore();
    expect(session.isOnline).toBe(true);
  });

  it('pauses after what the device reports, for the longest time asked', async () => {
    const [session] = await plug('magneticKeyboard');
    const ask = () => session.sendMsg([132], ChecksumMode.Bit7);
    // Asks for a pause from 0 to 2000 ms. The device's own report at 500 ms asks for a later end:
    // the command still waits at 2490 ms and is through by 2640 ms. The first pause neither
    // shortens the second nor adds to it.
    vendorEventBus.next({
      type: '开始',
      value: new Uint8Array(),
      uniqueKey: session.UNIQUE_KEY,
      needSleepTime: 2000,
    });
    await vi.advanceTimersByTimeAsync(500);
    controls.emit('magneticKeyboard', [0x0f, 1, 0]);
    const waiting = ask();
    expect(await within(1990, waiting)).toBe('waiting');
    expect(await within(150, waiting)).toBe(true);

    // The first report alone would hold commands back for about 2000 ms. After the one with 0 in
    // its second byte the way is free again, and the 0x1b report doesn't block it either, so 10 ms
    // suffice.
    controls.emit('magneticKeyboard', [0x0f, 1, 0]);
    controls.emit('magneticKeyboard', [0x0f, 0, 0]);
    controls.emit('magneticKeyboard', [0x1b, 1, 0]);
    expect(await within(10, ask())).toBe(true);
  });

  it('ends the messages that wait when the device leaves', async () => {
    const [session] = await plug('magneticKeyboard');
    controls.emit('magneticKeyboard', [0x0f, 1, 0]);
    const waiting = session.commonMsg([132], ChecksumMode.Bit7);
    controls.unplug('magneticKeyboard');
    // Here undefined means that the promise has settled without an answer; a message stuck in the
    // pause would give "waiting". The empty log shows that the command wasn't sent on the way out.
    expect(await within(200, waiting)).toBeUndefined();
    expect(await within(200, session.sendMsg([132], ChecksumMode.Bit7))).toBe(false);
    expect(sent('magneticKeyboard')).toEqual([]);
  });

  it.each([
    [true, undefined],
    [false, 'waiting'],
  ])(
    'spends no pauses on what a reset has left of work that ends at once: %s',
    async (endsAtOnce, expected) => {
      const [session] = await plug('bluetoothKeyboard');
      // The profile is always right and nothing counts as an echo, so endsAtOnce alone decides
      // whether the pause after the 0x0d report is skipped.
      const check = { isOnProfile: async () => true, isEcho: () => false, endsAtOnce };
      const work = session.untilSwitched(() => {
        controls.emit('bluetoothKeyboard', [0x0d, 0, 0]);
        return session.commonMsg([132], ChecksumMode.Bit7);
      }, check);
      expect(await within(50, work)).toBe(expected);
    },
  );

  it('announces nothing when the device leaves while its ID is on the way', async () => {
    controls.plug('magneticKeyboard');
    const device = (await simulator.webHid.getDevices())[0]!;
    const receive = device.receiveFeatureReport.bind(device);
    // Unplugs the device after its reply has been read but before the manager gets it, the one
    // moment when an ID arrives for a device that is gone. Plugging it in again must then give
    // exactly one session, with nothing left over from the first try.
    vi.spyOn(device, 'receiveFeatureReport').mockImplementationOnce(async (reportId) => {
      const reply = await receive(reportId);
      controls.unplug('magneticKeyboard');
      return reply;
    });
    await deviceManager.autoConnect();
    await vi.advanceTimersByTimeAsync(3000);
    expect(sessions).toEqual([]);
    expect(await plug('magneticKeyboard')).toHaveLength(1);
  });

  it('waits for a device that leaves Bluetooth before it has told its ID', async () => {
    controls.plug('bluetoothKeyboard');
    await deviceManager.autoConnect();
    // The plug helper would let 1500 ms pass, enough for the keyboard to tell its ID. At 250 ms it
    // is still unknown when it goes to sleep.
    await vi.advanceTimersByTimeAsync(250);
    controls.sleep('bluetoothKeyboard');
    await vi.advanceTimersByTimeAsync(30_000);
    controls.sleep('bluetoothKeyboard', false);
    await vi.advanceTimersByTimeAsync(5000);
    expect(sessions).toHaveLength(1);
  });

  it.each([
    ['magneticKeyboard', 15_000],
    ['bluetoothKeyboard', 60_000],
  ])('finds a %s that has told nothing for %i ms', async (name, time) => {
    // Set before plugging in, so that not even the first question is answered. However long the
    // silence was, the search must still be going on often enough to succeed within 12 seconds.
    controls.dropReplies(name, Number.POSITIVE_INFINITY);
    controls.plug(name);
    await deviceManager.autoConnect();
    await vi.advanceTimersByTimeAsync(time);
    controls.dropReplies(name, 0);
    await vi.advanceTimersByTimeAsync(12_000);
    expect(sessions).toHaveLength(1);
  });

  it('says so when a device is not supported', async () => {
    const onError = vi.fn();
    deviceErrorBus.subscribe(onError);
    await plug('stranger', 'magneticKeyboard', { id: 1 });
    expect([onError.mock.calls.length, announcedDevices.size]).toEqual([1, 0]);
  });

  it('keeps two equal devices apart that arrive together', async () => {
    // Plugged in without a connect of its own, so that a single autoConnect call meets both
    // devices.
    controls.plug('twin', 'magneticKeyboard');
    await plug('magneticKeyboard');
    expect(new Set(sessions.map(({ deviceType }) => deviceType.devAddr)).size).toBe(2);
  });
});

describe('behind a receiver', () => {
  // Lists the second byte of each 0xf6 command, which picks the device behind the receiver that
  // the next exchange goes to.
  const selections = () => sent('receiver').flatMap(({ bytes }) => (bytes[0] === 0xf6 ? [bytes[1]] : []));

  it('gives each device its own answer, whatever is asked at the same time', async () => {
    const [keyboard, mouse, receiver] = await plug('receiver');
    const ask = (session: typeof keyboard | undefined, command: number) =>
      session!.commonMsg([command], ChecksumMode.Bit7).then((reply) => reply?.[0]);
    // All five start before any is answered. A reply begins with the number of its command, so a
    // swapped answer would show in the list.
    const asked = Promise.all([
      ask(keyboard, 132),
      ask(receiver, 240),
      ask(receiver, 241),
      mouse!.checkStatus(),
      ask(receiver, 251),
    ]);
    expect(await within(2000, asked)).toEqual([132, 240, 241, undefined, 251]);
    expect(await within(1000, ask(keyboard, 131))).toBe(131);
    expect(await within(1000, ask(mouse, 130))).toBe(130);
    // A selected device isn't selected again. The mouse was identified last, so it was selected at the start.
    expect(selections()).toEqual([0x0a, 0x05]);
  });

  it('gives up when the receiver never gets ready', async () => {
    const [keyboard] = await plug('receiver');
    controls.hinderReceiver('receiver', false);
    expect(await within(1000, keyboard.sendMsg([132], ChecksumMode.Bit7))).toBe(false);
    // Five readiness polls and nothing else: neither the selection nor the command itself goes out
    // to a receiver that isn't ready.
    expect(sent('receiver').map(({ bytes }) => bytes[0])).toEqual(Array(5).fill(0xf7));
    controls.hinderReceiver('receiver', true);
  });

  it.each([
    ['the choice of its device', 0xf6],
    ['the notice to fetch', 0xfc],
  ])('gives no answer in place of a wrong one when %s is refused', async (_, refused) => {
    const [keyboard] = await plug('receiver');
    const receiver = dongleSessions.get(keyboard.deviceType.devAddr)!;
    const send = receiver.sendFeature.bind(receiver);
    // A refused report yields false and never reaches the receiver. The keyboard has to be
    // selected first, as the mouse was identified last, so refusing 0xf6 would leave the question
    // with the mouse.
    const sends = vi
      .spyOn(receiver, 'sendFeature')
      .mockImplementation(async (id, data) => data[0] !== refused && send(id, data));
    const ask = () => within(1000, keyboard.commonMsg([132], ChecksumMode.Bit7));
    expect(await ask()).toBeUndefined();
    sends.mockRestore();
    expect((await ask())?.[0]).toBe(132);
  });

  // Each hindrance is set while the mouse sleeps and meets its waking. The late answer carries the
  // ID 0x270f = 9999, low byte first, which is the keyboard's and must not be taken for the
  // mouse's.
  it.each<[string, () => unknown]>([
    ['', () => {}],
    [' that stay silent', () => controls.dropReplies('receiverMouse', 100)],
    [
      " after a late answer of the receiver's other one",
      () =>
        vi
          .spyOn(simulator.device('receiverMouse'), 'receive')
          .mockReturnValueOnce(Uint8Array.of(0x8f, 0x0f, 0x27, 0, 0)),
    ],
  ])('tells sleep and wake of its devices%s', async (_, hinder) => {
    await plug('receiver');
    controls.sleep('receiverMouse');
    await vi.advanceTimersByTimeAsync(9000);
    hinder();
    controls.sleep('receiverMouse', false);
    await vi.advanceTimersByTimeAsync(9000);
    expect(statusEvents).toEqual(['sleep mouse 100', 'wake mouse 100']);
    // The mouse that wakes keeps its session; a new announcement would make it four.
    expect(sessions).toHaveLength(3);
    controls.dropReplies('receiverMouse', 0);
  });

  it.each(['it sleeps', 'the page is hidden'])(
    'sends nothing to another mouse that takes the place of the last while %s',
    async (time) => {
      const [, mouse] = await plug('receiver');
      const setAway = (isAway: boolean) =>
        time === 'it sleeps' ? controls.sleep('receiverMouse', isAway) : pageVisibilityBus.next(!isAway);
      setAway(true);
      await vi.advanceTimersByTimeAsync(11_000);
      const paired = simulator.device('receiverMouse');
      // The same simulated mouse with another ID looks to the receiver's sessions like a different
      // one in the same place.
      paired.id = 9997;
      // Only the mouse's first reply gets through.
      const receive = paired.receive.bind(paired);
      vi.spyOn(paired, 'receive').mockImplementationOnce((...report) => {
        const answer = receive(...report);
        controls.dropReplies('receiverMouse', 4);
        return answer;
      });
      setAway(false);
      controls.clearLog('receiverMouse');
      // The old session has to refuse the command instead of passing it to the newcomer, which
      // gets a session of its own: 9997 at the end of the list.
      expect(await within(9000, mouse!.sendMsg([4, 1], ChecksumMode.Bit7))).toBe(false);
      expect(controls.log('receiverMouse').filter(({ bytes }) => bytes[0] === 4)).toEqual([]);
      expect(sessions.map(({ deviceType }) => deviceType.id)).toEqual([9999, 9998, 2726, 9997]);
      paired.id = 9998;
    },
  );

  it('finds a device that wakes up later', async () => {
    controls.plug('late', 'receiver');
    controls.sleep('lateKeyboard');
    await plug('late');
    expect(sessions.map(({ deviceType }) => deviceType.type)).toEqual(['mouse', 'dongle']);
    // Without sessions, the receiver itself has to find the keyboard.
    for (const session of sessions) session.destory();
    expect(await within(0, sessions[0]!.sendMsg([130], ChecksumMode.Bit7))).toBe(false);
    // The receiver's search rests while the page is hidden, and goes on once it shows.
    pageVisibilityBus.next(false);
    controls.clearLog('late');
    await vi.advanceTimersByTimeAsync(9000);
    expect(sent('late')).toEqual([]);
    pageVisibilityBus.next(true);
    await vi.advanceTimersByTimeAsync(1000);
    controls.sleep('lateKeyboard', false);
    await vi.advanceTimersByTimeAsync(5000);
    expect(sessions.map(({ deviceType }) => deviceType.type)).toEqual(['mouse', 'dongle', 'keyboard']);
  });

  it.each([
    ['a keyboard with an unknown ID', { keyboard: new VirtualKeyboard({ name: 'stranger', id: 1 }) }],
    ['a keyboard that tells 0 for its ID', { keyboard: new VirtualKeyboard({ name: 'nobody', id: 0 }) }],
    ['a receiver', { keyboard: undefined, id: 1 }],
  ])('says once that %s is not supported, and finds the mouse when that wakes', async (name, options) => {
    const onError = vi.fn();
    deviceErrorBus.subscribe(onError);
    controls.plug(name, 'receiver', options);
    controls.sleep(`${name}Mouse`);
    await plug(name);
    await vi.advanceTimersByTimeAsync(30_000);
    // The search continues during these 30 seconds, since the mouse is still to be found, but the
    // error must not be repeated with it.
    expect(onError).toHaveBeenCalledOnce();
    // Without sessions, the receiver itself has to find the mouse.
    for (const session of sessions) session.destory();
    controls.sleep(`${name}Mouse`, false);
    await vi.advanceTimersByTimeAsync(9000);
    const mouse = sessions.at(-1);
    expect(mouse?.deviceType.type).toBe('mouse');
    expect((await within(1000, mouse!.commonMsg([130], ChecksumMode.Bit7)))?.[0]).toBe(130);
  });

  it.each(['Keyboard', 'Mouse'])(
    'finds both when the %s gets the other’s late answer for its ID',
    async (kind) => {
      // Low byte first, these are the other device's IDs: 0x270e = 9998 for the mouse and 0x270f =
      // 9999 for the keyboard.
      const ids = { Keyboard: [0x0e, 0x27], Mouse: [0x0f, 0x27] }[kind]!;
      controls.plug('crossed', 'receiver');
      const late = vi.spyOn(simulator.device(`crossed${kind}`), 'receive');
      late.mockReturnValueOnce(Uint8Array.of(0x8f, ...ids, 0, 0));
      await plug('crossed');
      await vi.advanceTimersByTimeAsync(9000);
      // Sorting without a comparator goes by text, which is also the numeric order here because
      // all three IDs have four digits.
      expect([...announcedDevices.values()].map(({ id }) => id).sort()).toEqual([2726, 9998, 9999]);
      late.mockRestore();
    },
  );

  it('stops asking for the ID when one keyboard answers in the place of the mouse, too', async () => {
    const keyboard = new VirtualKeyboard({ name: 'everywhere', id: 9999 });
    await plug('single', 'receiver', { keyboard, mouse: keyboard });
    await vi.advanceTimersByTimeAsync(20_000);
    // After 20 seconds of attempts the question has to be settled. The log is the keyboard's own,
    // so traffic that ends at the receiver doesn't count.
    controls.clearLog(keyboard.name);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(controls.log(keyboard.name)).toEqual([]);
  });

  it('finds a device awake that reports something all the time', async () => {
    await plug('receiver');
    controls.sleep('receiverKeyboard');
    await vi.advanceTimersByTimeAsync(9000);
    controls.sleep('receiverKeyboard', false);
    // Reports arrive every 3 seconds for 15 seconds. If each of them put off the check for waking,
    // the keyboard would never be told awake; and five reports must still give one event.
    for (let left = 5; left > 0; left--) {
      controls.emit('receiverKeyboard', [0x01, 0, 0]);
      await vi.advanceTimersByTimeAsync(3000);
    }
    expect(statusEvents).toEqual(['sleep keyboard 100', 'wake keyboard 100']);
  });
});

describe('in a hidden page', () => {
  it.each([
    ['bluetoothKeyboard', 'bluetoothKeyboard'],
    ['receiver', 'receiverKeyboard'],
  ])(
    '%s: nothing is asked or told unless it is used, and a sleep is known as soon as it shows',
    async (port, name) => {
      const [keyboard] = await plug(port);
      pageVisibilityBus.next(false);
      await vi.advanceTimersByTimeAsync(9000);
      expect([sent(port), statusEvents]).toEqual([[], []]);
      expect((await within(1000, keyboard.commonMsg([132], ChecksumMode.Bit7)))?.[0]).toBe(132);
      controls.sleep(name);
      await vi.advanceTimersByTimeAsync(9000);
      controls.sleep(name, false);
      await vi.advanceTimersByTimeAsync(9000);
      // The page has been hidden all along. It was the message above that made the session watch
      // its device again, so that sleep and wake are told.
      expect(statusEvents).toEqual(['sleep', 'wake'].map((word) => expect.stringMatching(word)));
      statusEvents.length = 0;
      pageVisibilityBus.next(false);
      controls.sleep(name);
      pageVisibilityBus.next(true);
      // Far shorter than the waits elsewhere: the status is asked for when the page shows, not at
      // the next regular poll.
      await vi.advanceTimersByTimeAsync(100);
      expect(statusEvents).toEqual([expect.stringMatching('sleep keyboard')]);
      controls.sleep(name, false);
    },
  );

  it('polls that are forced off stay off when it shows', async () => {
    const [keyboard, ...others] = await plug('receiver');
    // The other sessions poll through the same receiver and would fill the log that has to stay
    // empty.
    for (const other of others) other.destory();
    keyboard.forceStopLoopCheckStatus();
    pageVisibilityBus.next(false);
    pageVisibilityBus.next(true);
    await vi.advanceTimersByTimeAsync(9000);
    expect(sent('receiver')).toEqual([]);
  });
});

it('remembers whether the local services are used, and only then looks for boot loaders', async () => {
  const bootLoaders = () => deviceManager.filters.filter(({ type }) => type === 'bootKeyboard').length;
  deviceManager.setIOTSwitch(true);
  // The elements are evaluated in order, so the filters are counted after the switch has been
  // read.
  expect([await deviceManager.getIOTSwitch(), localStorage.getItem('IOTSwitch'), bootLoaders()]).toEqual([
    true,
    'true',
    21,
  ]);
  // Only the exact text "true" turns the switch on. No setter is called here, so the filters have
  // to follow what is stored.
  localStorage.setItem('IOTSwitch', 'tru');
  expect([await deviceManager.getIOTSwitch(), bootLoaders()]).toEqual([false, 0]);
});
