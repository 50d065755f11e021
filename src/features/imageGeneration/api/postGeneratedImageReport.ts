/*
 * Reports one image of a generation: the two ids go into the path, the type of report into the
 * body.
 */
import type { GeneratedImageAddress, ImageReportType } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postGeneratedImageReport = ({
  generationId,
  imageId,
  reportType,
}: GeneratedImageAddress & { reportType: ImageReportType }) =>
  ApiInstance.Tavio.post(apiPath`/image-generations/${generationId}/images/${imageId}/report`, {
    reportType,
  });
