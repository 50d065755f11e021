/*
 * Fetches the image styles, which come wrapped in an imageStyles field.
 */
import type { ImageStyle } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getImageGenerationStyles = () =>
  ApiInstance.Tavio.get<{ imageStyles: ImageStyle[] }>("/image-generations/styles");
