import { isEqual } from "es-toolkit";
import type { World } from "../../world";

type Report = { by: string; about: string; type?: string; text?: string; images?: string[] };

const SERVICE = "moderation";

/** Records a report. Repeated requests add no second one. */
export function fileReport(world: World, report: Report) {
  if (world.received.some(({ service, record }) => service === SERVICE && isEqual(record, report))) return;
  world.received.push({ service: SERVICE, record: report });
}
