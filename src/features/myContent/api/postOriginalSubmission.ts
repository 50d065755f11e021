/*
 * Sends an application to the originals programme, with the whole input as the body.
 */
import type { OriginalSubmissionInput } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postOriginalSubmission = (submission: OriginalSubmissionInput) =>
  ApiInstance.Tavio.post("/originals/submissions", submission);
