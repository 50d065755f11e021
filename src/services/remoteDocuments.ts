import { useSyncExternalStore } from "react";
import { watchDocument } from "@/platform/liveDocuments";

type Snapshot<Data> = { data?: Partial<Data>; isLoading: boolean };
type Options<Data> = { collection: string; doc: string; defaultValue?: Partial<Data> };

/**
 * A remote document that is updated while a component subscribes to it with `useRemoteDocument`. Create the store
 * outside components. Operators edit the fields by hand, so any may be missing.
 */
export class FirestoreExternalStore<Data extends object> {
  readonly collection: string;
  readonly doc: string;
  snapshot: Snapshot<Data>;
  private subscriberCount = 0;

  constructor({ collection, doc, defaultValue }: Options<Data>) {
    this.collection = collection;
    this.doc = doc;
    this.snapshot = { data: defaultValue, isLoading: true };
  }

  subscribe = (listener: () => void): (() => void) => {
    this.subscriberCount += 1;
    const detach = watchDocument(this.collection, this.doc, (data) => {
      this.snapshot = { data: data as Partial<Data> | undefined, isLoading: false };
      listener();
    });
    return () => {
      this.subscriberCount -= 1;
      // The data stays, but is no longer updated.
      if (!this.subscriberCount) this.snapshot = { ...this.snapshot, isLoading: true };
      detach();
    };
  };

  getSnapshot = () => this.snapshot;
}

export const useRemoteDocument = <Data extends object>(store: FirestoreExternalStore<Data>) =>
  useSyncExternalStore(store.subscribe, store.getSnapshot).data;
