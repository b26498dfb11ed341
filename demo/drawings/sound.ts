const rate = 8000
/** Five notes that go with each other, in Hertz. */
const notes = [262, 294, 330, 392, 440]

/** A quiet tune of so many seconds, as a WAV file: "/sound/60.wav". */
export function playSound(seconds: number): Uint8Array {
  const length = Math.min(Math.max(seconds || 1, 1), 600) * rate
  const file = Buffer.alloc(44 + length)
  file.write('RIFF', 0)
  file.writeUInt32LE(36 + length, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  // Uncompressed, one channel of one byte a sample.
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(rate, 24)
  file.writeUInt32LE(rate, 28)
  file.writeUInt16LE(1, 32)
  file.writeUInt16LE(8, 34)
  file.write('data', 36)
  file.writeUInt32LE(length, 40)
  for (let place = 0; place < length; place++) {
    const beat = Math.floor((place / rate) * 2)
    const since = (place / rate) * 2 - beat
    const wave = Math.sin((2 * Math.PI * notes[(beat * 3) % notes.length] * place) / rate)
    file[44 + place] = 128 + Math.round(40 * wave * Math.exp(-3 * since))
  }
  return file
}
