/*
 * Sends the requests for generating images and managing the results. Starting a generation,
 * checking its status and completing a prompt go to the TavioGen instance, the rest to Tavio.
 * postImageGeneration answers with a generationId, which the status and result requests take; a
 * single image is addressed by generationId and imageId together.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type {
  GeneratedImageIds,
  ImageGenerationOptions,
  ImageGenerationResult,
  ImageGenerationSummary,
  ImageStyle,
  MyGeneratedImage,
} from "./records";

export const getImageGenerationStyles = () =>
  ApiInstance.Tavio.get<{ imageStyles: ImageStyle[] }>("/image-generations/styles");

export const getImageGenerationResult = ({ generationId }: { generationId: string }) =>
  ApiInstance.Tavio.get<ImageGenerationResult>(apiPath`/image-generations/${generationId}`);

/**
 * Typed to carry the status alone; the rest of the result comes from getImageGenerationResult.
 */
export const getImageGenerationStatus = ({ generationId }: { generationId: string }) =>
  ApiInstance.TavioGen.get<Pick<ImageGenerationResult, "status">>(
    apiPath`/image-generations/${generationId}/status`,
  );

/**
 * Axios leaves undefined params out of the URL, so without isLiked no such filter is sent.
 */
type ImagePageParams = { page: number; limit: number; isLiked?: boolean };

export const getMyImageGenerations = (params: ImagePageParams) =>
  ApiInstance.Tavio.get<{ generations: ImageGenerationSummary[] }>("/image-generations", { params });

export const getMyGeneratedImages = (params: ImagePageParams) =>
  ApiInstance.Tavio.get<{ images: MyGeneratedImage[] }>("/image-generations/images", { params });

/**
 * request adds axios settings to this one call, such as headers or an abort signal.
 */
export const postImageGeneration = (options: ImageGenerationOptions, request?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, request);

/** Without a prompt, the server makes one up. */
export const postPromptAutoComplete = ({ prompt }: { prompt?: string }) =>
  ApiInstance.TavioGen.post<{ prompt: string }>("/image-generations/prompt/optimize", { prompt });

/**
 * Sends the wanted state rather than a toggle, so a repeated call asks for the same thing.
 */
export const patchGeneratedImageLike = ({
  generationId,
  imageId,
  isLiked,
}: GeneratedImageIds & { isLiked: boolean }) =>
  ApiInstance.Tavio.patch(apiPath`/image-generations/${generationId}/images/${imageId}/like`, { isLiked });

export const deleteGeneratedImage = ({ generationId, imageId }: GeneratedImageIds) =>
  ApiInstance.Tavio.delete(apiPath`/image-generations/${generationId}/images/${imageId}`);
