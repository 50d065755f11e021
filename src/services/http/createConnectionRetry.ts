import { type AxiosError, type AxiosInstance, isCancel } from "axios";
import { wait } from "@/lib/wait";

declare module "axios" {
  interface AxiosRequestConfig {
    /** How often this request has been sent again after a lost connection. */
    connectionRetries?: number;
    /** This request already follows a renewal of the tokens. */
    isReplay?: boolean;
  }
}

export type RetryOptions = { maxRetry: number; retryDelay: number };

/** Sends a request again that the connection swallowed. What the caller cancelled stays cancelled. */
export function createConnectionRetry(client: AxiosInstance, { maxRetry, retryDelay }: RetryOptions) {
  return async (error: AxiosError) => {
    const { config } = error;
    const retries = config?.connectionRetries ?? 0;
    if (!config || isCancel(error) || retries >= maxRetry) throw error;
    await wait(retryDelay);
    return client.request({ ...config, connectionRetries: retries + 1 });
  };
}
