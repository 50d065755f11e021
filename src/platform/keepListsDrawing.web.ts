import { InteractionManager } from "react-native";

/**
 * Without a deadline, lists draw their next rows when the browser is idle. Under a banner that moves, a slow one never
 * is, and the reader scrolls into emptiness.
 */
const DEADLINE_MS = 8;

InteractionManager.setDeadline(DEADLINE_MS);
