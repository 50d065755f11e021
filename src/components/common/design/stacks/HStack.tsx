/*
 * Lays its children out in a row, with `HStack.Pressable` as the pressable form.
 */
import { createStack } from "./createStack";

export const HStack = createStack("row");
