/*
 * Builds an animated PNG from a still one and raw pixel overlays. The still's chunks are read, its
 * header and image data are reused as the first frame, and each overlay becomes a control chunk
 * followed by a data chunk. Viewers without support for animation show just the still.
 */
import { crc32, deflateSync } from "node:zlib";

const SIGNATURE_LENGTH = 8;

/**
 * A chunk is length, type, data and checksum, so 12 bytes more than its data. The checksum covers
 * type and data but not the length: with 8 bytes of data it spans bytes 4 to 15 and is written at
 * 16.
 */
function createChunk(type: string, data: Buffer): Buffer {
  const chunk = Buffer.alloc(data.length + 12);
  chunk.writeUInt32BE(data.length, 0);
  chunk.write(type, 4, "latin1");
  data.copy(chunk, 8);
  chunk.writeUInt32BE(crc32(chunk.subarray(4, data.length + 8)), data.length + 8);
  return chunk;
}

function* readChunks(png: Buffer) {
  for (let at = SIGNATURE_LENGTH; at < png.length; ) {
    const length = png.readUInt32BE(at);
    yield { type: png.toString("latin1", at + 4, at + 8), data: png.subarray(at + 8, at + 8 + length) };
    at += length + 12;
  }
}

const numbers = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => {
    bytes.writeUInt32BE(value, index * 4);
  });
  return bytes;
};

/** One row of a picture begins with the name of its filter: none. */
function compressPixels(pixels: Buffer, width: number, height: number): Buffer {
  // Buffer.alloc fills with zeros, and zero is the filter type "none". At a width of 400, a row
  // takes 1601 bytes, the first of which stays zero.
  const rows = Buffer.alloc((width * 4 + 1) * height);
  for (let y = 0; y < height; y++)
    pixels.copy(rows, y * (width * 4 + 1) + 1, y * width * 4, (y + 1) * width * 4);
  return deflateSync(rows);
}

/** A still picture with others laid over it in turn, each as pixels of red, green, blue and opacity. */
export function createMovingPng(still: Buffer, overlays: Buffer[], stepMs: number): Buffer {
  // The header applies to all frames, so the still must have 8 bits per channel with opacity, and
  // overlays must have its size.
  const chunks = [...readChunks(still)];
  const header = chunks.find(({ type }) => type === "IHDR")?.data;
  if (!header) throw new Error("Not a picture");
  const [width, height] = [header.readUInt32BE(0), header.readUInt32BE(4)];
  // Control and data chunks of frames share this count, which must rise without gaps in file
  // order. It relies on the array below being evaluated from top to bottom.
  let sequence = 0;
  // Each overlay lies over the still picture and is taken away again.
  const describeFrame = (disposal: number, blend: number) => {
    // The delay is a fraction of two 16-bit numbers, here stepMs / 1000 seconds. 110 becomes the
    // bytes 0 and 110; values above 65535 don't fit.
    const delay = Buffer.from([stepMs >> 8, stepMs & 255, 1000 >> 8, 1000 & 255, disposal, blend]);
    return createChunk("fcTL", Buffer.concat([numbers(sequence++, width, height, 0, 0), delay]));
  };
  return Buffer.concat([
    still.subarray(0, SIGNATURE_LENGTH),
    createChunk("IHDR", header),
    createChunk("acTL", numbers(overlays.length + 1, 0)),
    describeFrame(0, 0),
    ...chunks.filter(({ type }) => type === "IDAT").map(({ data }) => createChunk("IDAT", data)),
    ...overlays.flatMap((pixels) => [
      describeFrame(2, 1),
      createChunk("fdAT", Buffer.concat([numbers(sequence++), compressPixels(pixels, width, height)])),
    ]),
    createChunk("IEND", Buffer.alloc(0)),
  ]);
}
