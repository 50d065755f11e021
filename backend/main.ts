import { createBackend } from "./createBackend";
import { type ScenarioName, scenarios } from "./scenarios";

const { PORT = "4600", HOST, SCENARIO = "default", WEB_ROOT } = process.env;
if (!(SCENARIO in scenarios)) {
  console.error(`No scenario "${SCENARIO}". There are: ${Object.keys(scenarios).join(", ")}`);
  process.exit(1);
}

void createBackend({
  port: Number(PORT),
  host: HOST,
  scenario: SCENARIO as ScenarioName,
  webRoot: WEB_ROOT,
}).then(({ url }) => console.log(url.replace("127.0.0.1", "localhost")));
