import { jsonParseSafely } from "@/lib/value";
import { keyValueStorage } from "./storage/keyValueStorage";

export type UpdateMetadata = { label: string; failedInstall: boolean };

const METADATA_KEY = "code-push-metadata";

/** The over-the-air update that is running, if one is installed. */
export async function getUpdateMetadata(): Promise<UpdateMetadata | null> {
  return jsonParseSafely<UpdateMetadata | null>(keyValueStorage.getString(METADATA_KEY), null);
}

export async function getCodePushVersion(): Promise<string | undefined> {
  return (await getUpdateMetadata())?.label;
}
