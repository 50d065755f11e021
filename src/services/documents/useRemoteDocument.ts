/*
 * Subscribes a component to an external store and returns the `data` of its current snapshot.
 */
import { useSyncExternalStore } from "react";
import type { FirestoreExternalStore } from "./FirestoreExternalStore";

export const useRemoteDocument = <Data extends object>(store: FirestoreExternalStore<Data>) =>
  useSyncExternalStore(store.subscribe, store.getSnapshot).data;
