import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";

export const getPopularSearchKeywords = (target?: string) =>
  ApiInstance.Tavio.get<{ keyword: string[]; target: string }>(
    stringifyQueryParams("/keyword/ranking", { target }),
  );
