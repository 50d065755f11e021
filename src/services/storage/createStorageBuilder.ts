/**
 * Builds typed accessors of single stored values step by step: the kind chooses the reader and
 * writer, the key names the entry, and build joins both over the given device. Nothing is cached,
 * so get and set go to the device at each call.
 */
type Device = {
  get: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
};

const VALUE_KINDS = {
  string: { read: (text: string) => text, write: (value: string) => value },
};

export type StorageSlot<T> = { get: () => T | undefined; set: (value: T) => void; remove: () => void };

/** `createStorageBuilder(device).value("string").key("…").build()` gives the accessor of one stored value. */
export function createStorageBuilder(device: Device) {
  return {
    value: (kind: keyof typeof VALUE_KINDS) => ({
      key: (key: string) => ({
        build: (): StorageSlot<string> => ({
          get() {
            const text = device.get(key);
            // A missing entry stays undefined and skips the reader, which expects text.
            return text === undefined ? undefined : VALUE_KINDS[kind].read(text);
          },
          set: (value) => device.set(key, VALUE_KINDS[kind].write(value)),
          remove: () => device.remove(key),
        }),
      }),
    }),
  };
}
