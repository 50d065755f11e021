/// <reference types="expo/types/metro-require" />
import type { EntryFile } from "@/components/common/catalogue/records";

// The bundler finds them: each lies beside what it shows.
const found = require.context("../..", true, /\.stories\.tsx$/);

export const entryFiles = found.keys().map((path) => found<EntryFile>(path));
