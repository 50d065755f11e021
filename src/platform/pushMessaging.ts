import { getUniqueDeviceId } from "./deviceInfo";
import { PLATFORM } from "./env";

export type PushMessage = Record<string, unknown>;
type Handler = (message: PushMessage) => void;

let backgroundHandler: Handler | undefined;

/** Runs for every push message that arrives while the app is in the background. */
export function setBackgroundPushHandler(handler: Handler) {
  backgroundHandler = handler;
}

export const deliverInBackground = (message: PushMessage) => backgroundHandler?.(message);

/** The push service of this app: the local backend delivers to devices by this token. */
export async function getPushToken(): Promise<string> {
  return `${PLATFORM}:${await getUniqueDeviceId()}`;
}
