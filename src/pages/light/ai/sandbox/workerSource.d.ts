/** Made by scripts/sandboxWorkerPlugin.ts. */
declare module 'virtual:sandbox-worker' {
  const source: string;
  export default source;
}
