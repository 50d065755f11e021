/*
 * Fetches one series by id, the same record that creating or patching answers with.
 */
import type { StorySeries } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStorySeries = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.get<StorySeries>(apiPath`/story-series/${seriesId}`);
