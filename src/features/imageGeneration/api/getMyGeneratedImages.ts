/*
 * Fetches one page of single images, with the same params as the list of generations.
 */
import type { MyGeneratedImage } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ImagePageParams } from "./getMyImageGenerations";

export const getMyGeneratedImages = (params: ImagePageParams) =>
  ApiInstance.Tavio.get<{ images: MyGeneratedImage[] }>("/image-generations/images", { params });
