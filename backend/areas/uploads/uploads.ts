import { randomUUID } from "node:crypto";

type Upload = { type: string; bytes: Buffer };

/** The first bytes tell what a file is, whatever its sender says. A drawing with scripts in it is none of these. */
const TYPES: [type: string, matches: (bytes: Buffer) => boolean][] = [
  ["image/jpeg", (bytes) => bytes.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))],
  ["image/png", (bytes) => bytes.toString("latin1", 1, 4) === "PNG"],
  ["image/gif", (bytes) => bytes.toString("latin1", 0, 4) === "GIF8"],
  ["image/webp", (bytes) => bytes.toString("latin1", 8, 12) === "WEBP"],
];

/** The pictures that people have sent. */
export function createUploads() {
  const uploads = new Map<string, Upload>();
  return {
    find: (name: string) => uploads.get(name),
    /** The picture's path, or nothing when the bytes are no picture. */
    add(bytes: Buffer): string | undefined {
      const type = TYPES.find(([, matches]) => matches(bytes))?.[0];
      if (!type) return undefined;
      const name = `${randomUUID()}.${type.replace("image/", "")}`;
      uploads.set(name, { type, bytes });
      return `/cdn/uploads/${name}`;
    },
  };
}
