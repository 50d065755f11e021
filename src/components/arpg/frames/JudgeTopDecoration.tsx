/*
 * Draws a diamond sign with a triangle cut out of it.
 */
import { Emblem } from "./Emblem";

export const JudgeTopDecoration = () => <Emblem sign="M8 3.4L12.2 7.6L8 11.8L3.8 7.6ZM8 4.9L6 7.1H10Z" />;
