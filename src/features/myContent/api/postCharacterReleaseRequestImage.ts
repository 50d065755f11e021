/*
 * Uploads one photo for a character's release request and gives back its `url`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { PICTURE_UPLOAD } from "@/services/images/postCommonImageUpload";

type Photo = { characterId: string; image: string };

/**
 * The id goes into the path, so the body holds `image` alone.
 */
export const postCharacterReleaseRequestImage = ({ characterId, image }: Photo) =>
  ApiInstance.Tavio.post<{ url: string }>(
    apiPath`/character-audits/reject/${characterId}/appear/images`,
    { image },
    PICTURE_UPLOAD,
  );
