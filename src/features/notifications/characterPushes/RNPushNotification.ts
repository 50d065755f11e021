import { onPushData } from "@/platform/pushDelivery";

/** The data of pushes, read. */
export const RNPushNotification = {
  subscribe(onData: (payload: unknown) => void, onError?: (error: unknown) => void) {
    const remove = onPushData((text) => {
      let payload: unknown;
      try {
        payload = JSON.parse(text);
      } catch (error) {
        return onError?.(error);
      }
      onData(payload);
    });
    return { remove };
  },
};
