import { ENV } from "@/platform/env";
import { authTokenManager } from "@/services/session/authTokenManager";
import { getSession } from "@/services/session/getSession";
import { ApiSharedHeaders } from "./ApiSharedHeaders";
import { addApiLogger } from "./addApiLogger";
import { CharacterApiService } from "./CharacterApiService";
import { ContentsApiService } from "./ContentsApiService";
import { responseSuccessHandler } from "./responseSuccessHandler";

const getOptions = (baseURL: string) => ({
  authTokenManager,
  getSession,
  httpClient: { baseURL, timeout: 5000 },
  config: { debug: false, headers: ApiSharedHeaders.getHeaders, maxRetry: 3, retryDelay: 200 },
});

/** A service whose callers get the answer's inner `data`. */
function createContentService(baseURL: string) {
  const service = new CharacterApiService(getOptions(baseURL));
  addApiLogger(service);
  service.interceptors().response.use(responseSuccessHandler as never);
  return service;
}

/** The six services; features reach the backend through them and by no other way. */
export const ApiInstance = {
  Auth: new ContentsApiService(getOptions(ENV.AUTH_API_URL)),
  Tavio: createContentService(ENV.TAVIO_API_URL),
  TavioCash: createContentService(ENV.TAVIO_CASH_API_URL),
  TavioGen: createContentService(ENV.TAVIO_GEN_API_URL),
  TavioPage: createContentService(ENV.TAVIO_PAGE_API_URL),
  Event: new CharacterApiService(getOptions(ENV.SERVER_EVENT_API_URL)),
} as const;
