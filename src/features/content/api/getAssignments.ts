import type { AssignmentPage } from "@/features/assignments/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** "challenging" lists all that is still open, "success" what has been earned. */
export const getAssignments = (params: { limit: number; page: number; status: "challenging" | "success" }) =>
  ApiInstance.Tavio.get<AssignmentPage>("/assignments", { params });
