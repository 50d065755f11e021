import { logger } from "@/services/analytics/pomaro/core/logger";

/** Hands its items to the consumer one after another. */
export class DispatchQueue<Item> {
  private work = Promise.resolve();

  constructor(private readonly consumer: (item: Item) => Promise<void>) {}

  enqueue(item: Item) {
    this.work = this.work
      .then(() => this.consumer(item))
      .catch((error) => logger.error(`Not dispatched: ${error}`));
  }
}
