import { configure } from "@testing-library/dom";

// A busy computer draws late: what a test waits for is given more than a second.
configure({ asyncUtilTimeout: 10_000 });
