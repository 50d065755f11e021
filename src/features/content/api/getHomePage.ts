import type { AnyHomeSection } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";
import type { HomeQuery } from "./getGenreNavigations";

/** A home page as the server composes it. */
export const getHomePage = (pageId: string, home: HomeQuery["home"], target?: string) =>
  ApiInstance.TavioPage.get<{ sections: AnyHomeSection[] }>(
    stringifyQueryParams(apiPath`/pages/${pageId}/app`, { home, bffVersion: "v2", target }),
  );
