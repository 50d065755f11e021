/*
 * Fetches the outcome of one originals submission by the submission's id; the result has a
 * `status` and may lack the `email`.
 */
import type { OriginalSubmissionResult } from "@/features/myContent/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getSubmissionsResult = (submissionId: string) =>
  ApiInstance.Tavio.get<OriginalSubmissionResult>(apiPath`/originals/submissions/${submissionId}/result`);
