/*
 * Deletes one originals submission, addressed by the submission's id rather than the work's.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteOriginalSubmission = (submissionId: string) =>
  ApiInstance.Tavio.delete<void>(apiPath`/originals/submissions/${submissionId}`);
