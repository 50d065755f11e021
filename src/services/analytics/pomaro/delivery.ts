import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { getGlobalScope, logger, SECONDS, SystemClock } from "./config";
import type { EventRecord, EventRecordListener } from "./EventPipeline";
import type { StorageRecord } from "./storage";

/** Passes items to the consumer one at a time. */
class DispatchQueue<Item> {
  private work = Promise.resolve();

  constructor(private readonly consumer: (item: Item) => Promise<void>) {}

  enqueue(item: Item) {
    this.work = this.work
      .then(() => this.consumer(item))
      .catch((error) => logger.error(`Not dispatched: ${error}`));
  }
}

type HttpRequest = {
  url: string;
  method: "post";
  headers: Record<string, string>;
  body: object;
};

const TIMEOUT_MS = 15 * SECONDS;

export class FetchClient {
  /** Resolves to the response's status and rejects without a response. */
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

type QueuedRequest = { id: string; request: HttpRequest };

/** The oldest requests are dropped beyond this. */
const MAX_QUEUED = 500;
const FIRST_RETRY_MS = SECONDS;
const MAX_RETRY_MS = 30 * SECONDS;

/** Whether a retry would get the same response. */
const isFinal = (status: number) => status < 500 && status !== 408 && status !== 429;

/** Sends requests in order, and retries each until the server responds, even after a restart. */
export class SavableHttpQueueClient {
  private queue: QueuedRequest[] = [];
  private secretHeaders: Record<string, string> = {};
  private isSending = false;
  private failures = 0;
  private retry: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly record: StorageRecord,
    private readonly httpClient: FetchClient,
  ) {}

  /** Added to every request, but never stored. */
  setSecretHeaders(headers: Record<string, string>) {
    this.secretHeaders = headers;
  }

  async enqueue(request: HttpRequest): Promise<string> {
    // Ids sort by time, so that `resume` keeps the order.
    const id = `${SystemClock.now()}-${uuid()}`;
    const text = JSON.stringify(request);
    this.queue.push({ id, request });
    // If the storage is full, the request is only kept in memory.
    await this.record.set(id, text).catch((error) => logger.error(`Request not stored: ${error}`));
    const excess = this.queue.splice(0, this.queue.length - MAX_QUEUED);
    for (const { id } of excess) await this.removeStored(id);
    void this.send();
    return id;
  }

  /** Queues the requests that an earlier run stored. */
  async resume() {
    const stored = Object.entries(await this.record.all()).sort(([a], [b]) => (a < b ? -1 : 1));
    for (const [id, text] of stored) {
      const request = jsonParseSafely<HttpRequest | null>(text, null);
      if (request?.url) this.queue.push({ id, request });
      else await this.removeStored(id);
    }
    void this.send();
  }

  private async send() {
    if (this.isSending) return;
    this.isSending = true;
    clearTimeout(this.retry);
    for (let next = this.queue[0]; next; next = this.queue[0]) {
      if (!(await this.deliver(next))) {
        const delay = Math.min(FIRST_RETRY_MS * 2 ** this.failures, MAX_RETRY_MS);
        this.failures += 1;
        this.retry = setTimeout(() => void this.send(), delay);
        break;
      }
      this.failures = 0;
      const { id } = next;
      this.queue = this.queue.filter((each) => each.id !== id);
      await this.removeStored(id);
    }
    this.isSending = false;
  }

  private removeStored = (id: string) => this.record.remove(id).catch(() => {});

  /** Returns whether the request is finished. Retries keep the idempotency key. */
  private async deliver({ id, request }: QueuedRequest): Promise<boolean> {
    const headers = { ...request.headers, ...this.secretHeaders, "Idempotency-Key": id };
    try {
      const status = await this.httpClient.send({ ...request, headers });
      if (status >= 400) logger.error(`Request failed with ${status}: id=${id}`);
      return isFinal(status);
    } catch {
      return false;
    }
  }
}

export class HttpApiService {
  constructor(
    apiKey: string,
    private readonly url: string,
    private readonly client: SavableHttpQueueClient,
  ) {
    client.setSecretHeaders({ "api-key": apiKey });
  }

  async logEvent(body: EventRecord) {
    const id = await this.client.enqueue({
      url: `${this.url}/v1/track`,
      method: "post",
      headers: { "Content-Type": "application/json" },
      body,
    });
    logger.info(`Event request enqueued: id=${id}`);
  }
}

/** Adds the request's time to finished records and sends them to the event gateway. */
export class Analytics implements EventRecordListener {
  private readonly queue = new DispatchQueue((record: EventRecord) => this.dispatch(record));

  constructor(private readonly apiService: HttpApiService) {}

  onReady(record: EventRecord) {
    this.queue.enqueue(record);
  }

  private async dispatch(record: EventRecord) {
    await this.apiService.logEvent({ requestTimestamp: SystemClock.now(), ...record });
  }
}
