import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Tells that the newly collected pictures have been looked at. */
export const postStoryCollectedImagesCheck = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-images/stories/${storyId}/check`);
