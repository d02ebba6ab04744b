/** A small music box: a tune of five tones that never clash, over a soft bass. */

const TONES = [523.25, 587.33, 659.25, 783.99, 880];
const TUNE = [0, 2, 3, 2, 4, 3, 2, 1, 0, 1, 2, 4, 3, 2, 1, 0];
const BEAT = 0.36;
const FADE = 1.2;

const struck = (frequency: number, time: number, decay: number) =>
  time < 0 ? 0 : Math.sin(2 * Math.PI * frequency * time) * Math.exp(-time * decay) * Math.min(1, time * 200);

function loudness(time: number, seconds: number, shift: number): number {
  const beat = Math.floor(time / BEAT);
  let sum = 0;
  // A tone still sounds while the next ones are played.
  for (let past = 0; past < 5; past++) {
    const at = beat - past;
    if (at < 0) break;
    const tone = TONES[(TUNE[at % TUNE.length]! + shift) % TONES.length]!;
    const since = time - at * BEAT;
    sum += struck(tone, since, 3.2) * 0.3 + struck(tone * 2, since, 6) * 0.07;
    if (at % 4 === 0) sum += struck(tone / 4, since, 1.8) * 0.2;
  }
  return sum * Math.min(1, (seconds - time) / FADE);
}

/** A WAV file, mono, 16 bits. `shift` chooses the tone that the tune begins with. */
export function music(seconds: number, shift = 0, rate = 22_050): Buffer {
  const samples = Math.round(seconds * rate);
  const wav = Buffer.alloc(44 + samples * 2);
  wav.write('RIFF', 0);
  wav.writeUInt32LE(36 + samples * 2, 4);
  wav.write('WAVEfmt ', 8);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt16LE(1, 20);
  wav.writeUInt16LE(1, 22);
  wav.writeUInt32LE(rate, 24);
  wav.writeUInt32LE(rate * 2, 28);
  wav.writeUInt16LE(2, 32);
  wav.writeUInt16LE(16, 34);
  wav.write('data', 36);
  wav.writeUInt32LE(samples * 2, 40);
  for (let i = 0; i < samples; i++) {
    wav.writeInt16LE(Math.round(loudness(i / rate, seconds, shift) * 20_000), 44 + i * 2);
  }
  return wav;
}
