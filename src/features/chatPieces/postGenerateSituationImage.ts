/*
 * Asks the generation service to draw a picture and answers with the request's id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { SituationImageTarget } from "./records";

export const postGenerateSituationImage = (target: SituationImageTarget) =>
  ApiInstance.TavioGen.post<{ requestId: string }>("/situation-images/generate", target);
