import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CreatedSheet } from "./CreatedSheet";
import { ViewedSheet } from "./ViewedSheet";

export default function ARPGCharacterSheetScreen() {
  const { params } = useRootRoute<"ARPGCharacterSheetScreen">();
  return params.mode === "create" ? <CreatedSheet {...params} /> : <ViewedSheet {...params} />;
}
