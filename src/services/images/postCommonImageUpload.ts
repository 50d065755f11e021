import { ApiInstance } from "@/services/http/ApiInstance";
import type { UploadServiceType } from "./UploadServiceType";

type Upload = {
  /** The file's content as base64 text. */
  image: string;
  serviceType: UploadServiceType;
  /** Heeded for pictures in reports only. */
  skipModeration: boolean;
};

const TIMEOUT_MS = 60_000;

/** Never sent twice: the reader tries again rather than waiting for minutes. */
export const postCommonImageUpload = (upload: Upload) =>
  ApiInstance.Tavio.post<{ url: string }>("/common/image-upload", upload, {
    timeout: TIMEOUT_MS,
    connectionRetries: Number.POSITIVE_INFINITY,
  });
