import { type AxiosError, type AxiosInstance, type InternalAxiosRequestConfig, isCancel } from "axios";
import { useState } from "react";
import { wait } from "@/lib/async";
import { uuid } from "@/lib/uuid";
import { isTransientError } from "./errors";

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

const HEADER = "Idempotency-Key";
const READING_METHODS = ["get", "head", "options"];

/** Every retry of a write keeps its key, so that the server does it once. */
export function addIdempotencyKey(request: InternalAxiosRequestConfig) {
  const isWrite = !READING_METHODS.includes(request.method?.toLowerCase() ?? "get");
  if (isWrite && !request.headers.has(HEADER)) request.headers.set(HEADER, uuid());
}

/**
 * For requests that cost money or 페빗. Pressing again after a lost answer reuses the key, so the user pays once.
 *
 *     const sendPaid = usePaidRequest();
 *     await sendPaid(gift, (options) => ApiInstance.Tavio.post("/profiles/support", gift, options));
 *
 * `gift` is whatever identifies the purchase: an object or a text. The keys live as long as the component.
 */
export const usePaidRequest = () => useState(createPaidRequest)[0];

/** The same for code outside components. */
export function createPaidRequest() {
  const keys = new Map<string, string>();
  return async <Result>(
    purchase: unknown,
    send: (options: { headers: Record<string, string> }) => Promise<Result>,
  ): Promise<Result> => {
    const name = JSON.stringify(purchase);
    const key = keys.get(name) ?? uuid();
    keys.set(name, key);
    try {
      const result = await send({ headers: { [HEADER]: key } });
      keys.delete(name);
      return result;
    } catch (error) {
      // A refusal is final: the next press is a new purchase.
      if (!isTransientError(error)) keys.delete(name);
      throw error;
    }
  };
}
