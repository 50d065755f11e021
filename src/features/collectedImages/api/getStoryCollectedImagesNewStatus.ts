/*
 * Asks whether a story has new collected images, answered by a bare boolean.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStoryCollectedImagesNewStatus = (storyId: string) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-images/stories/${storyId}/has-new`);
