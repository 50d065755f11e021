import { type SharedValue, useSharedValue } from "react-native-reanimated";

/** Where the reader stands in a list, for what moves with it. */
export type ChatListMetrics = {
  /** Measured from the list's top. */
  offset: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 until the list is laid out. */
  layoutHeight: SharedValue<number>;
};

export const useChatListMetrics = (): ChatListMetrics => ({
  offset: useSharedValue(0),
  contentHeight: useSharedValue(0),
  layoutHeight: useSharedValue(0),
});
