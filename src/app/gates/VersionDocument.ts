import type { PLATFORM } from "@/platform/env";

/** A version for each platform, as operators wrote it. */
export type VersionDocument = Record<typeof PLATFORM, string>;
