/*
 * Lays its children out in a column, with `VStack.Pressable` as the pressable form.
 */
import { createStack } from "./createStack";

export const VStack = createStack("column");
