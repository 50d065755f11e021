import { ApiInstance } from "@/services/http/ApiInstance";
import type { UploadServiceType } from "./UploadServiceType";

type Upload = {
  /** The file's content as base64 text. */
  image: string;
  serviceType: UploadServiceType;
  /** Heeded for pictures in reports only. */
  skipModeration: boolean;
};

/** Never sent twice: the reader tries again rather than waiting for minutes. */
export const PICTURE_UPLOAD = { timeout: 60_000, connectionRetries: Number.POSITIVE_INFINITY };

export const postCommonImageUpload = (upload: Upload) =>
  ApiInstance.Tavio.post<{ url: string }>("/common/image-upload", upload, PICTURE_UPLOAD);
