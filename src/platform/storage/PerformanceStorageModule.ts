import { createMMKV } from "react-native-mmkv";
import { uuid } from "@/lib/uuid";

const stores = new Map<string, ReturnType<typeof createMMKV>>();

/** Each record has its own store. The device id is created in "default". */
function open(record: string) {
  const existing = stores.get(record);
  if (existing) return existing;
  const store = createMMKV({ id: `tavio-events-${record}` });
  if (record === "default" && !store.contains("device_id")) store.set("device_id", uuid());
  stores.set(record, store);
  return store;
}

/** Storage of the event library. */
export const PerformanceStorageModule = {
  async getAll(record: string): Promise<Record<string, string>> {
    const store = open(record);
    return Object.fromEntries(store.getAllKeys().map((key) => [key, store.getString(key) ?? ""]));
  },
  getKeys: async (record: string) => open(record).getAllKeys(),
  getValue: async (record: string, key: string, fallback: string | null) =>
    open(record).getString(key) ?? fallback,
  putValue: async (record: string, key: string, value: string) => open(record).set(key, value),
  removeValue: async (record: string, key: string) => void open(record).remove(key),
  exists: async (record: string, key: string) => open(record).contains(key),
};
