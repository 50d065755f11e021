/*
 * Starts a preview and gives the id that later requests need.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postAutoOrganizePreview = () =>
  ApiInstance.TavioGen.post<{ previewId: string }>("/chat-folders/auto-organize/preview", {});
