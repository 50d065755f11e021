import { Root } from "./Root";

/** The system may start the process without a screen, to handle a push message. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : <Root />;
}
