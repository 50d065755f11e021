import { run } from "./run";

export type Step = { name: string; command: string; args: string[]; env?: Record<string, string> };

const seconds = (from: number) => `${((Date.now() - from) / 1000).toFixed(1)} s`;

/**
 * Runs the steps of a group in parallel, and the groups in order until a step fails. Prints the duration of each
 * step.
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
  console.log(`\nDurations:\n${times.join("\n")}`);
}
