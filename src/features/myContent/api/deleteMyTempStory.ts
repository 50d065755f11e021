/*
 * Deletes one story draft by the draft's own id, with no result to read.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteMyTempStory = ({ tempStoryId }: { tempStoryId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/temp-stories/${tempStoryId}`);
