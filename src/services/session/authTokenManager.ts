import { ENV } from "@/platform/env";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { isNewInstallation } from "@/platform/storage/isNewInstallation";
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

// iOS keeps protected storage when the app is deleted: who installs it again need not be who was signed in.
if (isNewInstallation()) authTokenManager.clearTokens();
