/*
 * Keeps one handler for background messages, passes them on to it, and builds the device's push
 * token.
 */
import { getUniqueDeviceId } from "./deviceInfo";
import { PLATFORM } from "./env";

export type PushMessage = Record<string, unknown>;
type Handler = (message: PushMessage) => void;

let backgroundHandler: Handler | undefined;

/** Called for push messages that arrive in the background. */
export function setBackgroundPushHandler(handler: Handler) {
  // A later call replaces the earlier handler.
  backgroundHandler = handler;
}

/**
 * Does nothing while no handler is set.
 */
export const deliverInBackground = (message: PushMessage) => backgroundHandler?.(message);

export async function getPushToken(): Promise<string> {
  return `${PLATFORM}:${await getUniqueDeviceId()}`;
}
