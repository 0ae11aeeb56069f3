/** Made by scripts/sandboxWorkerPlugin.ts. */
declare module '*.worker.ts?script' {
  const source: string;
  export default source;
}
