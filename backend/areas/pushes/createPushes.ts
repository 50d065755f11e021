export type PushPermission = "granted" | "undecided" | "denied";

/** A push arrives, or the user taps it while the app is open or closed. */
export const PUSH_WAYS = ["arriving", "opened", "launching"] as const;
export type PushWay = (typeof PUSH_WAYS)[number];

const MAX_PUSHES = 20;

type Push = { sentAt: number; way: PushWay; message: object };

/** Push service with the devices' permissions and received pushes. */
export function createPushes() {
  const permissions = new Map<string, PushPermission>();
  const inboxes = new Map<string, Push[]>();
  const listeners = new Set<() => void>();
  let lastSentAt = 0;
  return {
    /** Initial permission of a device. */
    firstPermission: "granted" as PushPermission,
    permissionOf(deviceId: string): PushPermission {
      return permissions.get(deviceId) ?? this.firstPermission;
    },
    permit: (deviceId: string, permission: PushPermission) => void permissions.set(deviceId, permission),
    pushesOf: (deviceId: string) => ({ pushes: inboxes.get(deviceId) ?? [] }),
    send(deviceIds: string[], way: PushWay, message: object) {
      // Devices use the increasing time to detect new pushes, even after a restart of the backend.
      lastSentAt = Math.max(Date.now(), lastSentAt + 1);
      const push = { sentAt: lastSentAt, way, message };
      for (const id of deviceIds) inboxes.set(id, [...(inboxes.get(id) ?? []), push].slice(-MAX_PUSHES));
      for (const listener of listeners) listener();
    },
    /** Deletes a device's pushes when another user signs in. */
    forget: (deviceId: string) => void inboxes.delete(deviceId),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
