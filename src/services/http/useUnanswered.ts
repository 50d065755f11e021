import { useState } from "react";
import type { Unanswered } from "./sendOnce";

/** For one form, which makes one thing however often it is sent. */
export const useUnanswered = () => useState<Unanswered>(() => new Set())[0];
