/*
 * Deletes one series, whose id becomes part of the request path.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteStorySeries = ({ seriesId }: { seriesId: string }) =>
  ApiInstance.Tavio.delete(apiPath`/story-series/${seriesId}`);
