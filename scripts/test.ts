import { mkdirSync, readFileSync } from "node:fs";
import { ensureBrowser } from "./findBrowser";
import { runSteps } from "./steps";

const UNIT_RESULTS = "test-results/unit.json";
const JOURNEY_RESULTS = "test-results/journeys.json";

const readJson = (file: string) => JSON.parse(readFileSync(file, "utf8"));

async function testAll() {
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
  const passed = unit.numPassedTests + journeys.expected + journeys.flaky;
  const flaky = journeys.flaky ? `, ${journeys.flaky} of them on the second try` : "";
  console.log(`\n${passed} passed${flaky}, ${unit.numFailedTests + journeys.unexpected} failed`);
}

void testAll();
