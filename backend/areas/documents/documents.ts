/*
 * Resolves document paths to JSON values, either from the operator's current state or, below the
 * pushes prefix, from the pushes part. The result is keyed by the paths exactly as they were asked
 * for.
 */
import type { OperatorState } from "../../operator/createOperator";
import type { World } from "../../world";
import { createPushes } from "../pushes/createPushes";

/** Documents by id, without the environment's name at the end. */
const DOCUMENTS: Record<string, (state: OperatorState) => object> = {
  "tavio/min_version": ({ minVersion }) => minVersion,
  "tavio/app_maintenance": ({ maintenance }) => maintenance,
  "tavio/arpg_maintenance": ({ game }) => game.maintenance,
  "tavio/recommended_version": ({ recommendedVersion }) => recommendedVersion,
};

const PUSHES = "pushes/";

function readDocument({ operator, part }: World, path: string) {
  if (path.startsWith(PUSHES)) return part(createPushes).pushesOf(path.slice(PUSHES.length));
  // Cuts the last underscore and what follows, so "tavio/min_version_dev" looks up
  // "tavio/min_version". An unlisted path gives null and so keeps its key in the JSON.
  return DOCUMENTS[path.replace(/_[^_]*$/, "")]?.(operator.state) ?? null;
}

export const readDocuments = (world: World, paths: string[]) =>
  Object.fromEntries(paths.map((path) => [path, readDocument(world, path)] as const));
