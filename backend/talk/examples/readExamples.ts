/*
 * Reads example sentences from disk into a record: a file's name without .txt is the key, its
 * lines are the value.
 */
import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";

/**
 * Relative to the working directory, so whoever reads examples must be started from the folder
 * that holds backend.
 */
export const EXAMPLES = "backend/talk/examples";

/** A folder's sentences, a file for each meaning. */
export const readExamples = <Name extends string>(folder: string) =>
  Object.fromEntries(
    readdirSync(join(EXAMPLES, folder)).map((file) => [
      basename(file, ".txt"),
      readFileSync(join(EXAMPLES, folder, file), "utf8")
        .trim()
        .split("\n"),
    ]),
  ) as Record<Name, string[]>;
