/*
 * Posts a badge's `type` to claim its reward; the answer carries the expiry.
 */
import type { AssignmentClaim } from "@/features/assignments/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postAssignmentPebbit = ({ type }: { type: string }) =>
  ApiInstance.TavioCash.post<AssignmentClaim>("/pebbits", { type });
