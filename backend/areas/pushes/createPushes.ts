export type PushPermission = "granted" | "undecided" | "denied";

/** How a push meets the app: it comes in, or somebody taps it while the app runs or is closed. */
export const PUSH_WAYS = ["arriving", "opened", "launching"] as const;
export type PushWay = (typeof PUSH_WAYS)[number];

const KEPT = 20;

type Push = { sentAt: number; way: PushWay; message: object };

/** Plays the push service and what phones' systems do with pushes. */
export function createPushes() {
  const permissions = new Map<string, PushPermission>();
  const inboxes = new Map<string, Push[]>();
  const listeners = new Set<() => void>();
  let lastSentAt = 0;
  return {
    /** What a device says that hasn't been asked. */
    firstPermission: "granted" as PushPermission,
    permissionOf(deviceId: string): PushPermission {
      return permissions.get(deviceId) ?? this.firstPermission;
    },
    permit: (deviceId: string, permission: PushPermission) => void permissions.set(deviceId, permission),
    inboxOf: (deviceId: string) => ({ pushes: inboxes.get(deviceId) ?? [] }),
    send(deviceIds: string[], way: PushWay, message: object) {
      // Devices tell new pushes from old ones by this time, also after the backend has started anew.
      lastSentAt = Math.max(Date.now(), lastSentAt + 1);
      const push = { sentAt: lastSentAt, way, message };
      for (const id of deviceIds) inboxes.set(id, [...(inboxes.get(id) ?? []), push].slice(-KEPT));
      for (const listener of listeners) listener();
    },
    /** What was sent to one person is not for the next. */
    forget: (deviceId: string) => void inboxes.delete(deviceId),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
