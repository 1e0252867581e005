// Yoga would fetch its own code, and bring up Node's client by that: a part of it comes later, and fails when the phone's
// engine has meanwhile taken WebAssembly away.
delete globalThis.fetch;
