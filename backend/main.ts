/*
 * Starts the backend with options from the environment and prints its address. An unknown scenario
 * or a taken port ends the process with code 1 and a hint. In the waiting mode, the fields of the
 * first message override the environment.
 */
import { createBackend } from "./createBackend";
import { type ScenarioName, scenarios } from "./scenarios";

type Start = Record<string, string | undefined>;

function start({ PORT = "4600", HOST, SCENARIO = "default", WEB_ROOT }: Start) {
  if (!(SCENARIO in scenarios)) {
    console.error(`No scenario "${SCENARIO}". There are: ${Object.keys(scenarios).join(", ")}`);
    process.exit(1);
  }
  void createBackend({
    port: Number(PORT),
    host: HOST,
    scenario: SCENARIO as ScenarioName,
    webRoot: WEB_ROOT,
  }).then(
    ({ url }) => console.log(url.replace("127.0.0.1", "localhost")),
    (error: NodeJS.ErrnoException) => {
      // Other errors are thrown again and end the process with their stack trace.
      if (error.code !== "EADDRINUSE") throw error;
      console.error(`Port ${PORT} is taken. Another one: PORT=${Number(PORT) + 1} npm start`);
      process.exit(1);
    },
  );
}

// Tests start the process in advance and send its options later.
if (process.env.STARTS_ON_MESSAGE) {
  process.once("message", (message) => start({ ...process.env, ...(message as Start) }));
  // Without this, the process would outlive the parent that started it.
  process.once("disconnect", () => process.exit());
} else start(process.env);
