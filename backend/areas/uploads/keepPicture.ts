/*
 * Turns base64 text into the path of a stored upload, refusing missing images and bytes that get
 * no path.
 */
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";

/** Stores a base64 image. */
export function keepPicture(world: World, image: unknown) {
  if (typeof image !== "string" || !image) throw refuse("이미지를 선택해 주세요");
  const url = world.uploads.add(Buffer.from(image, "base64"));
  if (!url) throw refuse("열 수 없는 이미지예요. JPG, PNG, GIF, WEBP 파일을 골라 주세요");
  return { url };
}
