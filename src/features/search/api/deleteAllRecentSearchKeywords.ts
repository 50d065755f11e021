/*
 * Asks the server to drop the whole recent keyword list.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteAllRecentSearchKeywords = () => ApiInstance.Tavio.delete<void>("/keyword/recent/purge");
