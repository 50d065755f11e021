/*
 * Loads one assignment by its id, which goes into the path through `apiPath`.
 */
import type { Assignment } from "@/features/assignments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getAssignment = ({ assignmentId }: { assignmentId: string }) =>
  ApiInstance.Tavio.get<Assignment>(apiPath`/assignments/${assignmentId}`);
