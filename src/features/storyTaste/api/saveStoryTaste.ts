/*
 * Posts the codes of the chosen keywords as one list.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const saveStoryTaste = (body: { tagCodes: string[] }) =>
  ApiInstance.Tavio.post<void>("/story-taste", body);
