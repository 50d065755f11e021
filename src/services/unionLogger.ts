/*
 * Writes log entries to the console together with a shared context and the id of the user who is
 * logged in. Both live in module variables, so login, logout and setGlobalContext affect the
 * entries that follow, wherever they are logged.
 */
import { ENV } from "@/platform/env";

type Context = Record<string, unknown>;
type Level = "debug" | "info" | "warn" | "error";

let globalContext: Context = {};
let userId: string | undefined;

function write(level: Level, message: string, context?: Context) {
  if (!ENV.IS_DEV && (level === "debug" || level === "info")) return;
  // biome-ignore lint/suspicious/noConsole: all log entries are written here
  console[level](message, { ...globalContext, userId, ...context });
}

/** Never log tokens, names, e-mail addresses or texts of users. */
export const unionLogger = {
  debug: (message: string, context?: Context) => write("debug", message, context),
  info: (message: string, context?: Context) => write("info", message, context),
  warn: (message: string, context?: Context) => write("warn", message, context),
  error: (message: string, context?: Context) => write("error", message, context),
  login(user: { id: string }) {
    userId = user.id;
  },
  logout() {
    userId = undefined;
  },
  setGlobalContext(context: Context) {
    // Replaces the whole context; earlier fields are not merged in.
    globalContext = context;
  },
};
