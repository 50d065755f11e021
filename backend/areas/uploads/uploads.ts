import { randomUUID } from "node:crypto";

/** Detects the file type by its first bytes. SVG isn't allowed, since it can contain scripts. */
const TYPES: [extension: string, matches: (bytes: Buffer) => boolean][] = [
  ["jpg", (bytes) => bytes.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))],
  ["png", (bytes) => bytes.toString("latin1", 1, 4) === "PNG"],
  ["gif", (bytes) => bytes.toString("latin1", 0, 4) === "GIF8"],
  ["webp", (bytes) => bytes.toString("latin1", 8, 12) === "WEBP"],
];

/** Uploaded pictures. */
export function createUploads() {
  const uploads = new Map<string, Buffer>();
  return {
    find: (id: string) => uploads.get(id),
    /** Returns the picture's path, or undefined for other files. */
    add(bytes: Buffer): string | undefined {
      const extension = TYPES.find(([, matches]) => matches(bytes))?.[0];
      if (!extension) return undefined;
      const id = randomUUID();
      uploads.set(id, bytes);
      return `/cdn/uploads/${id}.${extension}`;
    },
  };
}
