/*
 * Asks for the state of one image request; the answer is typed as status alone.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { SituationImage, SituationImageTarget } from "./records";

export const getSituationImageStatus = (params: SituationImageTarget & { requestId: string }) =>
  ApiInstance.TavioGen.get<Pick<SituationImage, "status">>("/situation-images/status", { params });
