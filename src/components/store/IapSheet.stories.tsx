/*
 * Catalogue entry that opens the purchase sheet from a button.
 */
import { useState } from "react";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { Button } from "@/components/common/design/Button";
import { IapSheet } from "./IapSheet";

export default { title: "MegaTalk/IapSheet", component: IapSheet } satisfies Meta<typeof IapSheet>;

/** Remounts the sheet with each press. */
function IapSheetStory() {
  // Undefined until the first press, so no sheet is mounted at first. Later presses give a new
  // key, and the fresh mount runs the sheet's opening effect again.
  const [openedAt, setOpenedAt] = useState<number>();
  return (
    <>
      <Button label="IapSheet 열기" onPress={() => setOpenedAt(Date.now())} />
      {openedAt && <IapSheet key={openedAt} visible />}
    </>
  );
}

export const Default: StoryObj<typeof IapSheet> = { render: () => <IapSheetStory /> };
