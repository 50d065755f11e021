/*
 * Runs the same tests with 150 seconds for each.
 */
import base from "./playwright.config";
export default { ...base, timeout: 150_000, expect: { timeout: 25_000 } };
