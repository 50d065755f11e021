import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { logger } from "@/services/analytics/pomaro/core/logger";
import { SECONDS, SystemClock } from "@/services/analytics/pomaro/core/SystemClock";
import type { FetchClient, HttpRequest } from "./FetchClient";
import type { StorageRecord } from "./StorageRecord";

type Waiting = { id: string; request: HttpRequest };

/** The device's store has other things to hold too; the oldest give way. */
const MOST_WAITING = 500;
const FIRST_RETRY_MS = SECONDS;
const LONGEST_RETRY_MS = 30 * SECONDS;

/** An answer that another try can't better. */
const isFinal = (status: number) => status < 500 && status !== 408 && status !== 429;

/** Sends requests in their order, each until it is answered, also after a time offline or a restart. */
export class SavableHttpQueueClient {
  private waiting: Waiting[] = [];
  private secretHeaders: Record<string, string> = {};
  private isSending = false;
  private failures = 0;
  private retry: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly record: StorageRecord,
    private readonly httpClient: FetchClient,
  ) {}

  /** Goes with every request but is never stored. */
  setSecretHeaders(headers: Record<string, string>) {
    this.secretHeaders = headers;
  }

  async enqueue(request: HttpRequest): Promise<string> {
    // Ids in their order of making, so that a restart finds the requests in order.
    const id = `${SystemClock.now()}-${uuid()}`;
    const text = JSON.stringify(request);
    this.waiting.push({ id, request });
    // A full device: it is sent all the same, unless the app ends first.
    await this.record.set(id, text).catch((error) => logger.error(`Request not stored: ${error}`));
    const excess = this.waiting.splice(0, this.waiting.length - MOST_WAITING);
    for (const { id } of excess) await this.forget(id);
    void this.send();
    return id;
  }

  /** Takes up what an earlier run left. */
  async resume() {
    const stored = Object.entries(await this.record.all()).sort(([a], [b]) => (a < b ? -1 : 1));
    for (const [id, text] of stored) {
      const request = jsonParseSafely<HttpRequest | null>(text, null);
      if (request?.url) this.waiting.push({ id, request });
      else await this.forget(id);
    }
    void this.send();
  }

  private async send() {
    if (this.isSending) return;
    this.isSending = true;
    clearTimeout(this.retry);
    for (let next = this.waiting[0]; next; next = this.waiting[0]) {
      if (!(await this.deliver(next))) {
        const delay = Math.min(FIRST_RETRY_MS * 2 ** this.failures, LONGEST_RETRY_MS);
        this.failures += 1;
        this.retry = setTimeout(() => void this.send(), delay);
        break;
      }
      this.failures = 0;
      const { id } = next;
      this.waiting = this.waiting.filter((each) => each.id !== id);
      await this.forget(id);
    }
    this.isSending = false;
  }

  /** One that stays stored is sent again after a restart, under the same key. */
  private forget = (id: string) => this.record.remove(id).catch(() => {});

  /** Whether the request is done with. One whose answer got lost is sent again under the same key. */
  private async deliver({ id, request }: Waiting): Promise<boolean> {
    const headers = { ...request.headers, ...this.secretHeaders, "Idempotency-Key": id };
    try {
      const status = await this.httpClient.send({ ...request, headers });
      if (status >= 400) logger.error(`Request answered with ${status}: id=${id}`);
      return isFinal(status);
    } catch {
      return false;
    }
  }
}
