/** Ends a program together with the one that started it, also when that one was killed. */
const starter = process.ppid;
setInterval(() => process.ppid === starter || process.exit(), 200).unref();
