import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** By the id of the list's entry, not the work's own. */
export const deleteMyContent = ({ contentId }: { contentId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/content/${contentId}`);
