const SECONDS = 0.06;

/** Generates the sound of a key press: a snap of noise and a short, low knock. */
function clickIn(context: AudioContext): AudioBuffer {
  const { sampleRate } = context;
  const buffer = context.createBuffer(1, Math.ceil(SECONDS * sampleRate), sampleRate);
  const samples = buffer.getChannelData(0);
  for (let index = 0; index < samples.length; index++) {
    const time = index / sampleRate;
    const snap = (2 * Math.random() - 1) * Math.exp(-time / 0.003);
    const knock = Math.sin(2 * Math.PI * 420 * time) * Math.exp(-time / 0.009);
    samples[index] = 0.2 * snap + 0.3 * knock;
  }
  return buffer;
}

export interface KeySound {
  /** Plays the sound from its start, even if it is still playing. */
  play(): void;
  close(): void;
}

/** Returns undefined if the browser can't play sounds: the test then stays silent. */
export function openKeySound(): KeySound | undefined {
  try {
    const context = new AudioContext();
    const buffer = clickIn(context);
    let source: AudioBufferSourceNode | undefined;
    return {
      play() {
        // Browsers keep a page silent until its first input.
        if (context.state === 'suspended') context.resume().catch(() => {});
        source?.stop();
        source = new AudioBufferSourceNode(context, { buffer });
        source.connect(context.destination);
        source.start();
      },
      close: () => void context.close().catch(() => {}),
    };
  } catch {
    return undefined;
  }
}
