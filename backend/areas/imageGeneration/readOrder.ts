/*
 * Turns a request body into a complete order or throws at the first rule it breaks. Type, count,
 * ratio and text are checked for both kinds; after that a variation needs a hosted source picture,
 * while a new picture gets a style.
 */
import type { ImageGenerationOptions, ImageRatio } from "@/features/imageGeneration/records";
import { badRequest, refuse } from "../../core/HttpError";
import { isHostedPicture } from "../uploads/pictureUrls";
import { imageStyles, isStyle } from "./imageStyles";

const RATIOS: ImageRatio[] = ["2:3", "1:1", "4:3", "3:4", "16:9", "9:16"];
const MOST_IMAGES = 4;
const MOST_LETTERS = 1000;

/** What somebody wants to have made, with nothing in it that can't be. */
export function readOrder(body: Partial<ImageGenerationOptions>): ImageGenerationOptions {
  const { type, imageCount = 0, ratio } = body;
  if (type !== "generate" && type !== "variation") throw badRequest("No such type");
  // A missing count has become 0 and fails here, as do 1.5 and the string "2".
  if (!Number.isInteger(imageCount) || imageCount < 1 || imageCount > MOST_IMAGES)
    throw refuse("이미지는 한 번에 4장까지 만들 수 있어요");
  if (!ratio || !RATIOS.includes(ratio)) throw badRequest("No such ratio");
  // Trimmed before the checks, so blanks alone count as empty and don't use up the limit.
  const prompt = String(body.prompt ?? "").trim();
  if (!prompt) throw refuse("만들고 싶은 이미지를 설명해 주세요");
  if (prompt.length > MOST_LETTERS) throw refuse("설명은 1,000자까지 쓸 수 있어요");
  // Only known fields are copied; extra ones in the body go no further.
  const order = { type, imageCount, ratio, prompt };
  if (type === "variation") {
    // Whoever fetches the picture must not be sent anywhere else.
    if (!isHostedPicture(body.originImageUrl)) throw refuse("변형할 이미지를 다시 골라 주세요");
    return { ...order, originImageUrl: body.originImageUrl };
  }
  // An unknown style isn't an error: the first in the list takes its place.
  return {
    ...order,
    imageStyleId: isStyle(body.imageStyleId) ? body.imageStyleId : imageStyles[0]?.styleId,
  };
}
