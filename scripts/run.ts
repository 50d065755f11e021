/*
 * Starts child processes that share this process's terminal and inherit its environment, with the
 * given variables taking precedence. One function waits for a single command, the other ties
 * several long-running commands together.
 */
import { spawn } from "node:child_process";

export const expoEnv = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" };

/** Resolves to the exit code. */
export function run(command: string, args: string[], env: Record<string, string> = {}): Promise<number> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, { stdio: "inherit", env: { ...process.env, ...env } });
    child.on("error", reject);
    // The code is null if a signal ended the command, which counts as a failure here.
    child.on("exit", (code) => resolve(code ?? 1));
  });
}

/** Runs commands in parallel. Stops all of them when one ends. */
export function runTogether(commands: { command: string; args: string[]; env?: Record<string, string> }[]) {
  const children = commands.map(({ command, args, env }) =>
    spawn(command, args, { stdio: "inherit", env: { ...process.env, ...env } }),
  );
  const stop = () => {
    for (const child of children) child.kill();
  };
  for (const child of children)
    child.on("exit", (code) => {
      // Keeps the first code that isn't zero: if one command exits with 2, the others, then killed
      // with a null code, leave it at 2.
      process.exitCode ||= code ?? 0;
      stop();
    });
  process.on("SIGINT", stop);
  process.on("SIGTERM", stop);
}
