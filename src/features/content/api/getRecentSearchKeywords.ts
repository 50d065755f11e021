/*
 * Fetches the recent search keywords, wrapped in an object as keywords.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getRecentSearchKeywords = () => ApiInstance.Tavio.get<{ keywords: string[] }>("/keyword/recent");
