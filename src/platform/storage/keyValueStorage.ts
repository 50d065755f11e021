import { createMMKV } from "react-native-mmkv";

/** Text values, answered at once. In a browser they live in its local storage. */
export const keyValueStorage = createMMKV({ id: "tavio-app-storage" });

export const userKeyValueStorage = createMMKV({ id: "tavio-user-storage" });
