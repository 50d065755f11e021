/*
 * Loads a page of characters from a path sent by the server; getByResourceUrl refuses anything but
 * a path.
 */
import type { CharacterPage } from "@/features/content/pages";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import { getByResourceUrl } from "./getByResourceUrl";

export const getCharactersByResourceUrl = (params: Partial<CursorParams> & { resourceUrl: string }) =>
  getByResourceUrl<CharacterPage>(params);
