import { configure } from "@testing-library/dom";

// The default of one second is too short on busy machines.
configure({ asyncUtilTimeout: 10_000 });
