/*
 * Asks the server to drop one keyword, passed as a query parameter.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteRecentKeyword = ({ keyword }: { keyword: string }) =>
  ApiInstance.Tavio.delete<void>("/keyword/recent", { params: { keyword } });
