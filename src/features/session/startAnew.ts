import { restartApp } from "@/platform/restartApp";
import { closeKeptQueries } from "@/services/query/keptQueries";

let end: Promise<never> | undefined;

/**
 * A running app serves one person: what they had open, asked for or set going ends with it. Never settles, so that
 * nothing goes on meanwhile.
 */
export function startAnew(path?: string): Promise<never> {
  if (end) return end;
  end = new Promise(() => {});
  closeKeptQueries();
  restartApp({ path, isForced: true });
  return end;
}
