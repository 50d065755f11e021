import { Fragment } from "react";

/** Browsers tell of their keyboard without help. */
export const KeyboardProvider = Fragment;
