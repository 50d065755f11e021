import { SituationalPromptButton } from "@/components/chat/input/InputButtons";
import { useTextAreaContext } from "@/components/common/design/TextArea";

const MARKER = "** ";

/** Puts a marker where the guest writes; the situation goes between its asterisks. */
export function GuestSituationalPromptButton({ onAttempt }: { onAttempt: () => void }) {
  const { value, selection, onTextChange, setSelection } = useTextAreaContext();
  return (
    <SituationalPromptButton
      onPress={() => {
        onAttempt();
        const { start } = selection;
        onTextChange(value.slice(0, start) + MARKER + value.slice(start));
        setSelection({ start: start + 1, end: start + 1 });
      }}
    />
  );
}
