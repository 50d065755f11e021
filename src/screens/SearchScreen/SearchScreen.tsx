import { useState } from "react";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { Search } from "./components/Search";

/** Finds works, series, authors and tags. A tag pressed on a page that was opened from here begins anew. */
export default function SearchScreen() {
  const { params } = useRootRoute<"SearchScreen">();
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <Search key={opening.count} {...opening.params} />;
}
