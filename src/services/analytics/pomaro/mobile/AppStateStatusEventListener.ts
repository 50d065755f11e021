/*
 * Ties the generic listener wrapper to React Native's "change" event of AppState, and ends a
 * subscription through the remove() of its own handle.
 */
import { AppState, type AppStateStatus, type NativeEventSubscription } from "react-native";
import { DisposableEventListenerWrapper } from "@/services/analytics/pomaro/core/DisposableEventListenerWrapper";

export class AppStateStatusEventListener extends DisposableEventListenerWrapper<
  (status: AppStateStatus) => void,
  NativeEventSubscription
> {
  constructor() {
    super(AppState, "change");
  }

  dispose(subscription: NativeEventSubscription) {
    subscription.remove();
  }
}
