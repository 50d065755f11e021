/*
 * Asks the server for a profile's share link, which arrives wrapped as `shareUrl`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getProfileShareLink = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/profiles/${profileId}/share-url`);
