import { run } from "./run";

export type Step = { name: string; command: string; args: string[]; env?: Record<string, string> };

const seconds = (from: number) => `${((Date.now() - from) / 1000).toFixed(1)} s`;

/**
 * Runs groups of steps one after another, the steps of a group side by side; the first group with a step that fails
 * ends it all. Tells where the time went.
 */
export async function runSteps(groups: Step[][]): Promise<void> {
  const times: string[] = [];
  const runStep = async ({ name, command, args, env }: Step) => {
    const startedAt = Date.now();
    const code = await run(command, args, env);
    times.push(`${seconds(startedAt).padStart(8)}  ${name}`);
    if (code !== 0) console.error(`\n${name}: failed`);
    return code;
  };
  for (const group of groups) {
    console.log(`\n── ${group.map(({ name }) => name).join(" · ")}`);
    const codes = await Promise.all(group.map(runStep));
    const failure = codes.find((code) => code !== 0);
    if (failure !== undefined) process.exit(failure);
  }
  console.log(`\nWhere the time went:\n${times.join("\n")}`);
}
