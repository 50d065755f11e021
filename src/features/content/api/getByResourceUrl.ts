import { ApiInstance } from "@/services/http/ApiInstance";

/** Lists come with the sections of a page as paths of the content service, never as addresses elsewhere. */
export function getByResourceUrl<Page>({ resourceUrl, ...params }: { resourceUrl: string } & object) {
  if (!/^\/(?![/\\])/.test(resourceUrl)) throw new Error("A list's address must be a path");
  return ApiInstance.Tavio.get<Page>(resourceUrl, { params });
}
