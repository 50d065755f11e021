import { SECONDS } from "@/services/analytics/pomaro/core/SystemClock";
import { getGlobalScope } from "@/services/analytics/pomaro/core/scope";

export type HttpRequest = {
  url: string;
  method: "post";
  headers: Record<string, string>;
  body: object;
};

/** A connection that is silent for longer is dead. */
const TIMEOUT_MS = 15 * SECONDS;

export class FetchClient {
  /** Gives the answer's status; fails without an answer. */
  async send({ url, method, headers, body }: HttpRequest): Promise<number> {
    const timeout = new AbortController();
    const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);
    try {
      const { signal } = timeout;
      const request = { method: method.toUpperCase(), headers, body: JSON.stringify(body), signal };
      return (await getGlobalScope().fetch(url, request)).status;
    } finally {
      clearTimeout(timer);
    }
  }
}
