/*
 * Blocks one or more hashtags in a single request.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postBlockHashTag = (body: { tags: string[] }) =>
  ApiInstance.Tavio.post<void>("/block/tag", body);
