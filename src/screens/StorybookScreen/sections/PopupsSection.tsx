import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { AppPopups } from "../components/popups/AppPopups";
import { DesignPopups } from "../components/popups/DesignPopups";
import { ListParts } from "../components/popups/ListParts";
import { Uploads } from "../components/popups/Uploads";

/** Dialogs, toasts, covers and small parts of lists. */
export default function PopupsSection() {
  const [notes, setNotes] = useState<string[]>([]);
  const note = (text: string) => setNotes((earlier) => [...earlier, text]);
  return (
    <VStack gap={20}>
      <AppPopups note={note} />
      <DesignPopups note={note} />
      <Uploads />
      <Typo size="sm" accessibilityLabel="기록">
        {notes.join(", ")}
      </Typo>
      <ListParts />
    </VStack>
  );
}
