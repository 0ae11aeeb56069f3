/** The code of a bundled worker as a string, made by scripts/sandboxWorkerPlugin.ts. */
declare module '*.worker.ts?script' {
  const source: string;
  export default source;
}
