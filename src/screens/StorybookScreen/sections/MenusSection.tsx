import { useState } from "react";
import { Typo } from "@/components/common/design/Typo";
import { AppMenuExamples } from "./menus/AppMenuExamples";
import { HeldMenu } from "./menus/HeldMenu";
import { PopoverExample } from "./menus/PopoverExample";
import { SelectInDialog } from "./menus/SelectInDialog";
import { SheetWithoutField } from "./menus/SheetWithoutField";

export default function MenusSection() {
  const [log, setLog] = useState<string[]>([]);
  const addToLog = (text: string) => setLog((lines) => [...lines, text]);
  return (
    <>
      <Typo testID="log" size="xs">
        {log.join(", ")}
      </Typo>
      <HeldMenu onPress={() => addToLog("눌림")} />
      <PopoverExample />
      <SelectInDialog />
      <SheetWithoutField addToLog={addToLog} />
      <AppMenuExamples addToLog={addToLog} />
    </>
  );
}
