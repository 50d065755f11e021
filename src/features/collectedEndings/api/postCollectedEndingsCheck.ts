import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Tells that the newly collected endings have been looked at. */
export const postCollectedEndingsCheck = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-endings/stories/${storyId}/check`);
