/**
 * Whether pictures can be saved on the device. "limited" allows it, too; "denied" can be asked for, "blocked" only
 * changed in the system's settings.
 */
export type MediaPermission = "granted" | "limited" | "denied" | "blocked" | "unavailable";
