import { readWorkId } from "../../areas/content/versions";
import { stories } from "../stories";
import { editions } from "./editions";
import { writtenLeads } from "./toldStories";

/** The name of a version's lead, known before its words are read. */
export function findLead(snapshotId: string): string | undefined {
  const storyId = readWorkId(snapshotId);
  const told = editions.find(({ id }) => id === storyId)?.of ?? storyId;
  return writtenLeads.get(snapshotId) ?? stories.find(({ id }) => id === told)?.lead;
}
