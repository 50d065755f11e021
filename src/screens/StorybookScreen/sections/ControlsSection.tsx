/*
 * Stacks three groups of control examples, with no state of its own.
 */
import { Buttons } from "./controls/Buttons";
import { Choices } from "./controls/Choices";
import { Displays } from "./controls/Displays";

export default function ControlsSection() {
  return (
    <>
      <Buttons />
      <Choices />
      <Displays />
    </>
  );
}
