import type { OperatorState } from "../../operator/createOperator";

/** Documents that the app watches, by their ids without the environment's name at the end. */
const DOCUMENTS: Record<string, (state: OperatorState) => object> = {
  "tavio/min_version": ({ minVersion }) => minVersion,
  "tavio/app_maintenance": ({ maintenance }) => maintenance,
  "tavio/arpg_maintenance": ({ game }) => game.maintenance,
  "tavio/recommended_version": ({ recommendedVersion }) => recommendedVersion,
};

export const readDocuments = (state: OperatorState, paths: string[]) =>
  Object.fromEntries(
    paths.map((path) => [path, DOCUMENTS[path.replace(/_[^_]*$/, "")]?.(state) ?? null] as const),
  );
