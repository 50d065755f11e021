/*
 * Turns event records into POST requests and leaves storing, sending and retrying to the queue
 * client.
 */
import type { EventRecord } from "@/services/analytics/pomaro/core/EventPipeline";
import { logger } from "@/services/analytics/pomaro/core/logger";
import type { SavableHttpQueueClient } from "./SavableHttpQueueClient";

/** The event gateway: one request for each event. */
export class HttpApiService {
  constructor(
    apiKey: string,
    private readonly url: string,
    private readonly client: SavableHttpQueueClient,
  ) {
    // The key travels as a secret header, apart from the request itself, because the client writes
    // requests to storage.
    client.setSecretHeaders({ "api-key": apiKey });
  }

  async logEvent(body: EventRecord) {
    const id = await this.client.enqueue({
      url: `${this.url}/v1/track`,
      method: "post",
      headers: { "Content-Type": "application/json" },
      body,
    });
    // Reports that the request is queued; the server may not have received it yet.
    logger.info(`Event request enqueued: id=${id}`);
  }
}
