/// <reference types="expo/types/metro-require" />
import type { EntryFile } from "@/components/common/catalogue/records";

// Metro finds the entry files, which are beside the components.
const found = require.context("../..", true, /\.stories\.tsx$/);

export const entryFiles = found.keys().map((path) => found<EntryFile>(path));
