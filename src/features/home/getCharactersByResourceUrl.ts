import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import { getByResourceUrl } from "./getByResourceUrl";
import type { CharacterPage } from "./pages";

export const getCharactersByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<CharacterPage>(params);
