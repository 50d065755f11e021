import type { EventRecord, EventRecordListener } from "@/services/analytics/pomaro/core/EventPipeline";
import { SystemClock } from "@/services/analytics/pomaro/core/SystemClock";
import { DispatchQueue } from "./DispatchQueue";
import type { HttpApiService } from "./HttpApiService";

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
