import { CommonActions } from "@react-navigation/native";
import { useState } from "react";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { Search } from "./components/Search";

/**
 * Finds works, series, authors and tags. A tag pressed on a page that was opened from here begins anew. The address
 * names what is searched for, so that a reload finds it again; only such a change bears the search's id.
 */
export default function SearchScreen() {
  const navigation = useRootNavigation();
  const { params } = useRootRoute<"SearchScreen">();
  const [opening, setOpening] = useState({ params, first: params, count: 0 });
  if (opening.params !== params) {
    setOpening(
      params?.searchId ? { ...opening, params } : { params, first: params, count: opening.count + 1 },
    );
  }
  return (
    <Search
      key={opening.count}
      {...opening.first}
      onSearch={(query, searchId) => navigation.dispatch(CommonActions.setParams({ query, searchId }))}
    />
  );
}
