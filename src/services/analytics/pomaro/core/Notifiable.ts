/** Hands each published event to each of its listeners, at once. */
export abstract class Notifiable<Event, Listener> {
  private readonly listeners: Listener[] = [];

  addListener(listener: Listener) {
    this.listeners.push(listener);
  }

  enqueue(event: Event) {
    for (const listener of this.listeners) this.notifyEach(event, listener);
  }

  protected abstract notifyEach(event: Event, listener: Listener): void;
}
