import { isEqual } from "es-toolkit";
import type { World } from "../../world";

type Report = { by: string; about: string; type?: string; text?: string; images?: string[] };

const SERVICE = "moderation";

/** Hands a report to the moderators. The same one again, after a lost answer, is the same report. */
export function fileReport(world: World, report: Report) {
  if (world.received.some(({ service, record }) => service === SERVICE && isEqual(record, report))) return;
  world.received.push({ service: SERVICE, record: report });
}
