/*
 * Writes the fonts, then runs the backend in watch mode beside Expo's web server until one of them
 * ends.
 */
import { makeFonts } from "./makeFonts";
import { expoEnv, runTogether } from "./run";

const BACKEND_URL = process.env.EXPO_PUBLIC_BACKEND_URL ?? "http://localhost:4600";

makeFonts();
runTogether([
  { command: "tsx", args: ["watch", "backend/main.ts"] },
  { command: "expo", args: ["start", "--web"], env: { ...expoEnv, EXPO_PUBLIC_BACKEND_URL: BACKEND_URL } },
]);
