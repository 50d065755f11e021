/*
 * Deletes one picture of a target by a POST with both in the body.
 */
import type { SituationImageTarget } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteSituationImage = (image: SituationImageTarget & { imageId: string }) =>
  ApiInstance.TavioGen.post<void>("/situation-images/delete", image);
