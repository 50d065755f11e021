import type { AssignmentClaim } from "@/features/assignments/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** Pressed again after a lost answer, or in another window, it is the same claim. */
export const postAssignmentPebbit = ({ type }: { type: string }) =>
  ApiInstance.TavioCash.post<AssignmentClaim>(
    "/pebbits",
    { type },
    { headers: { "Idempotency-Key": `assignment-${type}` } },
  );
