import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { AppPopups } from "../components/popups/AppPopups";
import { DesignPopups } from "../components/popups/DesignPopups";
import { Uploads } from "../components/popups/Uploads";

/** Dialogs, toasts, overlays and uploads. */
export default function PopupsSection() {
  const [log, setLog] = useState<string[]>([]);
  const addToLog = (text: string) => setLog((earlier) => [...earlier, text]);
  return (
    <VStack gap={20}>
      <AppPopups addToLog={addToLog} />
      <DesignPopups addToLog={addToLog} />
      <Uploads />
      <Typo size="sm" accessibilityLabel="기록">
        {log.join(", ")}
      </Typo>
    </VStack>
  );
}
