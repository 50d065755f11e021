/*
 * Builds the web app, then runs the backend with WEB_ROOT set.
 */
import { buildWeb, WEB_ROOT } from "./buildWeb";
import { runTogether } from "./run";

void buildWeb().then(() => runTogether([{ command: "tsx", args: ["backend/main.ts"], env: { WEB_ROOT } }]));
