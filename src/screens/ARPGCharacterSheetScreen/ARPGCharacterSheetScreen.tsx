import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CreatedSheet } from "./CreatedSheet";
import { ViewedSheet } from "./ViewedSheet";

/** A character's sheet: of one in play, or of one that is just being made. */
export default function ARPGCharacterSheetScreen() {
  const { params } = useRootRoute<"ARPGCharacterSheetScreen">();
  return params.mode === "create" ? <CreatedSheet {...params} /> : <ViewedSheet {...params} />;
}
