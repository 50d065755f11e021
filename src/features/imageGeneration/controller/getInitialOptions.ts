/*
 * Builds the blank form for a type; the last spread adds the one field that belongs to that type.
 */
import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";

const OWN = { generate: { imageStyleId: "" }, variation: { originImageUrl: "" } };

export const getInitialOptions = (type: ImageGenerationType): ImageGenerationOptions => ({
  type,
  imageCount: 2,
  prompt: "",
  ratio: "2:3",
  ...OWN[type],
});
