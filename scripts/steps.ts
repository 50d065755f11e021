import { run } from "./run";

export type Step = { name: string; command: string; args: string[]; env?: Record<string, string> };

const seconds = (from: number) => `${((Date.now() - from) / 1000).toFixed(1)} s`;

/** Runs the steps one after another; the first that fails ends it all. Tells where the time went. */
export async function runSteps(steps: Step[]): Promise<void> {
  const times: string[] = [];
  for (const { name, command, args, env } of steps) {
    console.log(`\n── ${name}`);
    const startedAt = Date.now();
    const code = await run(command, args, env);
    times.push(`${seconds(startedAt).padStart(8)}  ${name}`);
    if (code !== 0) {
      console.error(`\n${name}: failed`);
      process.exit(code);
    }
  }
  console.log(`\nWhere the time went:\n${times.join("\n")}`);
}
