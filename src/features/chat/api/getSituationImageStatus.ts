/*
 * Asks for the status of one requested situation image; target and request id travel as query
 * parameters.
 */
import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getSituationImageStatus = (params: SituationImageTarget & { requestId: string }) =>
  ApiInstance.TavioGen.get<Pick<SituationImage, "status">>("/situation-images/status", { params });
