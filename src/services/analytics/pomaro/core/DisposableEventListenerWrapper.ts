type EventTarget<Handler, Subscription> = {
  addEventListener: (type: "change", handler: Handler) => Subscription;
};

/** One kind of event of one target, to subscribe to and to let go. */
export abstract class DisposableEventListenerWrapper<Handler, Subscription> {
  constructor(
    private readonly target: EventTarget<Handler, Subscription>,
    private readonly eventType: "change",
  ) {}

  setup = (handler: Handler): Subscription => this.target.addEventListener(this.eventType, handler);

  abstract dispose(subscription: Subscription): void;
}
