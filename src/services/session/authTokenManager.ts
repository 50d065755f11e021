import { ENV } from "@/platform/env";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { ApiSharedHeaders } from "@/services/http/ApiSharedHeaders";
import { ContentsAuthTokenManager } from "@/services/http/ContentsAuthTokenManager";
import { createStorageBuilder } from "@/services/storage/createStorageBuilder";

const texts = createStorageBuilder(deviceStorage).value("string");

export const authTokenManager = new ContentsAuthTokenManager({
  accessTokenStorage: texts.key("access-token").build(),
  refreshTokenStorage: texts.key("refresh-token").build(),
  authApiBaseUrl: ENV.AUTH_API_URL,
  config: { debug: true, headers: ApiSharedHeaders.getHeaders, maxRetry: 3, retryDelay: 2000 },
});
