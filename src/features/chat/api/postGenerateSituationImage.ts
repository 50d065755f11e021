/*
 * Starts generating a situation image and answers with the request id that getSituationImageStatus
 * needs to ask for its status.
 */
import type { AxiosRequestConfig } from "axios";
import type { SituationImageTarget } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postGenerateSituationImage = (target: SituationImageTarget, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ requestId: string }>("/situation-images/generate", target, options);
