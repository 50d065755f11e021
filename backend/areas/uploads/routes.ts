import { randomUUID } from "node:crypto";
import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";

/** Stores a base64 image. */
export function storePicture(world: World, image: unknown) {
  if (typeof image !== "string" || !image) throw refuse("이미지를 선택해 주세요");
  const url = world.uploads.add(Buffer.from(image, "base64"));
  if (!url) throw refuse("열 수 없는 이미지예요. JPG, PNG, GIF, WEBP 파일을 골라 주세요");
  return { url };
}

export const uploadRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  tavio.post("/common/image-upload", ({ body }) => {
    const { image, serviceType, skipModeration } = body;
    // Only images of reports skip the moderation.
    const isChecked = !(skipModeration === true && String(serviceType).endsWith("Report"));
    if (image && isChecked && world.operator.state.refusesPictures) throw refuse("등록할 수 없는 이미지예요");
    return storePicture(world, image);
  });

  pictures.add("uploads", world.uploads.find);
};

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
