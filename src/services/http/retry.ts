import { type AxiosError, type AxiosInstance, type InternalAxiosRequestConfig, isCancel } from "axios";
import { useState } from "react";
import { wait } from "@/lib/async";
import { uuid } from "@/lib/uuid";
import { isTransientError } from "./errors";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Retries so far after connection errors. */
    connectionRetries?: number;
    /** Sent again after the tokens were refreshed. */
    isReplay?: boolean;
  }
}

export type RetryOptions = { maxRetry: number; retryDelay: number };

/** Retries requests after connection errors, unless the caller cancelled them. */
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
const SAFE_METHODS = ["get", "head", "options"];

/** Retries keep the key, so the server performs a write only once. */
export function addIdempotencyKey(request: InternalAxiosRequestConfig) {
  const isWrite = !SAFE_METHODS.includes(request.method?.toLowerCase() ?? "get");
  if (isWrite && !request.headers.has(HEADER)) request.headers.set(HEADER, uuid());
}

/**
 * For requests that cost money or 페빗. Pressing again after a connection error reuses the idempotency key, so the user
 * pays once.
 *
 *     const sendPaid = usePaidRequest();
 *     await sendPaid(gift, (options) => ApiInstance.Tavio.post("/profiles/support", gift, options));
 *
 * `gift` identifies the purchase. The keys are kept as long as the component.
 */
export const usePaidRequest = () => useState(createPaidRequest)[0];

/** `usePaidRequest` for code outside components. */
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
      // After a refusal the next press is a new purchase.
      if (!isTransientError(error)) keys.delete(name);
      throw error;
    }
  };
}
