import { subjects } from "./subjects";

/** Whether somebody may be in danger: nothing else in a message counts then. */
export const isGrave = (message: string) => subjects.crisis.test(message) || subjects.danger.test(message);
