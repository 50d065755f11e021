/*
 * Asks whether a story has new collected endings; the answer is a bare boolean.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCollectedEndingsNewStatus = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-endings/stories/${storyId}/has-new`);
