import { phoneControls } from './phoneControls.web';
import type * as phone from './signals';

const files: Record<phone.Sound, string> = {
  beep: require('@/assets/sounds/beep.wav'),
  dbeep: require('@/assets/sounds/dbeep.wav'),
};

const context = new AudioContext();
const playing: Partial<Record<phone.Sound, AudioBufferSourceNode>> = {};

const load = async (file: string) => {
  const response = await fetch(file);
  return context.decodeAudioData(await response.arrayBuffer());
};
const loaded = Object.fromEntries(
  Object.entries(files).map(([sound, file]) => [sound, load(file).catch(() => undefined)]),
) as Record<phone.Sound, Promise<AudioBuffer | undefined>>;

// A browser keeps a page silent until it is pressed, and silences it again for a phone call.
const allowSound = () => void context.resume().catch(() => undefined);
for (const press of ['pointerup', 'keydown']) document.addEventListener(press, allowSound, true);

async function play(sound: phone.Sound): Promise<void> {
  const buffer = await loaded[sound];
  // What is started now would be heard with the next press, long after its time.
  if (!buffer || context.state !== 'running') return;

  playing[sound]?.stop();
  const source = context.createBufferSource();
  source.buffer = buffer;
  source.connect(context.destination);
  source.start();
  playing[sound] = source;
  phoneControls.signals.push(sound);
}

export const signals: typeof phone.signals = {
  play: (sound) => void play(sound),

  vibrate(pattern) {
    phoneControls.signals.push('vibration');
    navigator.vibrate?.([0, ...pattern]); // a browser's pattern begins with a vibration
  },
};
