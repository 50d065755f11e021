import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { getGlobalScope, logger, SECONDS, SystemClock } from "./config";
import type { EventRecord, EventRecordListener } from "./EventPipeline";
import type { StorageRecord } from "./storage";

/** Hands its items to the consumer one after another. */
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

/** The event gateway: one request for each event. */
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

/** Stamps finished records with the time of their dispatch and passes them to the gateway's service. */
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
