import { registerMp3Encoder } from '@mediabunny/mp3-encoder'
import { AudioSample, AudioSampleSource, Mp3OutputFormat, NullTarget, Output } from 'mediabunny'
import { RATE } from './wave.ts'

registerMp3Encoder()

const FRAME = 1152
/** The encoder puts this many samples before the sound. */
const ENCODER_DELAY = 576
/** A loop is encoded with its own end before it and its own beginning after it, so that the seam is like any other place. */
const BEFORE = FRAME
const AFTER = 2 * FRAME

/** One or two channels as an mp3 file that says exactly which samples are the sound. */
export async function encodeMp3(
  channels: Float32Array[],
  kilobits: number,
  looped = false,
): Promise<Uint8Array> {
  const { length } = channels[0]
  const [before, after] = looped ? [BEFORE, AFTER] : [0, 0]
  const data = new Float32Array(channels.length * (before + length + after))
  channels.forEach((channel, index) => {
    const start = (index * data.length) / channels.length + before
    data.set(channel.subarray(length - before), start - before)
    data.set(channel, start)
    data.set(channel.subarray(0, after), start + length)
  })

  const frames: Uint8Array[] = []
  const source = new AudioSampleSource({
    codec: 'mp3',
    bitrate: kilobits * 1000,
    onEncodedPacket: packet => frames.push(packet.data),
  })
  const output = new Output({ format: new Mp3OutputFormat(), target: new NullTarget() })
  output.addAudioTrack(source)
  await output.start()
  const sample = new AudioSample({
    data,
    format: 'f32-planar',
    numberOfChannels: channels.length,
    sampleRate: RATE,
    timestamp: 0,
  })
  await source.add(sample)
  sample.close()
  await output.finalize()

  const delay = ENCODER_DELAY + before
  return Buffer.concat([infoFrame(frames, delay, frames.length * FRAME - delay - length), ...frames])
}

/** A silent frame with the number of frames and the samples to leave out at both ends, as players know it from LAME. */
function infoFrame(frames: Uint8Array[], delay: number, padding: number): Uint8Array {
  const header = Buffer.from(frames[0].subarray(0, 4))
  header[2] &= ~2 // no padding byte
  const bitrate = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320][header[2] >> 4]
  const frame = Buffer.alloc(Math.floor((144_000 * bitrate) / RATE))
  header.copy(frame)
  const isMono = header[3] >> 6 === 3
  let at = isMono ? 21 : 36
  const put = (value: number, bytes: number) => {
    frame.writeUIntBE(value, at, bytes)
    at += bytes
  }
  at += frame.write('Info', at, 'latin1')
  put(3, 4) // the two numbers that follow
  put(frames.length, 4)
  put(frame.length + frames.reduce((sum, { length }) => sum + length, 0), 4)
  at += frame.write('LAME3.100', at, 'latin1')
  put(1, 1) // constant bit rate
  at += 11
  put(delay * 4096 + padding, 3)
  return frame
}
