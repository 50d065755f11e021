/*
 * Runs the project's checks in three groups of commands, then prints how many tests passed and
 * failed. Static checks come first, the unit tests run beside the web build, and the browser
 * journeys follow. A failed group ends the process, so the summary, read from JSON result files,
 * is reached only after all groups have succeeded.
 */
import { mkdirSync, readFileSync } from "node:fs";
import { ensureBrowser } from "./findBrowser";
import { run } from "./run";

export type Step = { name: string; command: string; args: string[]; env?: Record<string, string> };

const seconds = (from: number) => `${((Date.now() - from) / 1000).toFixed(1)} s`;

/**
 * Runs the steps of a group in parallel, and the groups in order until a step fails. Prints the duration of each
 * step.
 */
async function runSteps(groups: Step[][]): Promise<void> {
  const times: string[] = [];
  const runStep = async ({ name, command, args, env }: Step) => {
    const startedAt = Date.now();
    const code = await run(command, args, env);
    // Added when a step ends, so the list is in order of completion. Padding aligns the durations.
    times.push(`${seconds(startedAt).padStart(8)}  ${name}`);
    if (code !== 0) console.error(`\n${name}: failed`);
    return code;
  };
  for (const group of groups) {
    console.log(`\n── ${group.map(({ name }) => name).join(" · ")}`);
    // A failing command still resolves, to its exit code, so the other steps of the group can
    // finish and report.
    const codes = await Promise.all(group.map(runStep));
    // Codes are in the order of the steps, not of their ends: 0, 2, 1 makes the process exit with
    // 2.
    const failure = codes.find((code) => code !== 0);
    if (failure !== undefined) process.exit(failure);
  }
  console.log(`\nDurations:\n${times.join("\n")}`);
}

const UNIT_RESULTS = "test-results/unit.json";
/**
 * Unlike the path of the unit results, this one isn't passed to its command, so Playwright's
 * configuration must write to the same place.
 */
const JOURNEY_RESULTS = "test-results/journeys.json";

const readJson = (file: string) => JSON.parse(readFileSync(file, "utf8"));

async function testAll() {
  // Comes before all steps, so that a missing browser is noticed at once and not after the build.
  const browser = ensureBrowser();
  mkdirSync("test-results", { recursive: true });
  await runSteps([
    [
      { name: "types", command: "tsc", args: ["--noEmit"] },
      { name: "lint, with the import rules", command: "biome", args: ["ci", "."] },
    ],
    [
      {
        name: "unit and component tests",
        command: "jest",
        args: ["--silent", "--forceExit", "--json", "--outputFile", UNIT_RESULTS],
      },
      { name: "app for browsers", command: "tsx", args: ["scripts/build.ts"] },
    ],
    [
      {
        name: "journeys in a browser",
        command: "playwright",
        args: ["test"],
        env: { CHROMIUM_PATH: browser },
      },
    ],
  ]);
  const unit = readJson(UNIT_RESULTS);
  const journeys = readJson(JOURNEY_RESULTS).stats;
  // Playwright counts tests that passed only on a retry separately from the expected ones: 40 unit
  // tests, 9 expected and 1 flaky make 50 passed.
  const passed = unit.numPassedTests + journeys.expected + journeys.flaky;
  const flaky = journeys.flaky ? `, ${journeys.flaky} of them on the second try` : "";
  console.log(`\n${passed} passed${flaky}, ${unit.numFailedTests + journeys.unexpected} failed`);
}

void testAll();
