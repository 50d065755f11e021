/*
 * Creates the folders of a preview, which is named by its id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postAutoOrganizeApply = (body: { previewId: string }) =>
  ApiInstance.TavioGen.post<void>("/chat-folders/auto-organize/apply", body);
