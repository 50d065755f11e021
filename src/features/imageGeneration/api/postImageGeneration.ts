/*
 * Starts a generation on the TavioGen instance and answers with its id; request adds axios
 * settings to this one call.
 */
import type { AxiosRequestConfig } from "axios";
import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postImageGeneration = (options: ImageGenerationOptions, request?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, request);
