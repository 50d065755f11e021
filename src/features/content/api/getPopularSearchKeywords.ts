/*
 * Fetches the keyword ranking, optionally for one target, which is written into the URL's query
 * string.
 */
import type { PopularKeywords } from "@/features/search/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";

export const getPopularSearchKeywords = (target?: string) =>
  ApiInstance.Tavio.get<PopularKeywords>(stringifyQueryParams("/keyword/ranking", { target }));
