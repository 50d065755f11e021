/*
 * Posts the target of a picture as the request body through `requestOnce` and resolves with the
 * `requestId`.
 */
import type { SituationImageTarget } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

export const postGenerateSituationImage = (data: SituationImageTarget) =>
  requestOnce<{ requestId: string }>(ApiInstance.TavioGen, { url: "/situation-images/generate", data });
