/*
 * Uploads one photo for a content release request, addressed by id without a type, and gives back
 * its `url`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { PICTURE_UPLOAD } from "@/services/images/postCommonImageUpload";

export const postContentReleaseRequestImage = ({ id, image }: { id: string; image: string }) =>
  ApiInstance.Tavio.post<{ url: string }>(apiPath`/audits/${id}/appear/images`, { image }, PICTURE_UPLOAD);
