import { randomUUID } from "node:crypto";

/** The first bytes tell what a file is, whatever its sender says. A drawing with scripts in it is none of these. */
const TYPES: [extension: string, matches: (bytes: Buffer) => boolean][] = [
  ["jpg", (bytes) => bytes.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))],
  ["png", (bytes) => bytes.toString("latin1", 1, 4) === "PNG"],
  ["gif", (bytes) => bytes.toString("latin1", 0, 4) === "GIF8"],
  ["webp", (bytes) => bytes.toString("latin1", 8, 12) === "WEBP"],
];

/** The pictures that people have sent. */
export function createUploads() {
  const uploads = new Map<string, Buffer>();
  return {
    find: (id: string) => uploads.get(id),
    /** The picture's path, or nothing when the bytes are no picture. */
    add(bytes: Buffer): string | undefined {
      const extension = TYPES.find(([, matches]) => matches(bytes))?.[0];
      if (!extension) return undefined;
      const id = randomUUID();
      uploads.set(id, bytes);
      return `/cdn/uploads/${id}.${extension}`;
    },
  };
}
