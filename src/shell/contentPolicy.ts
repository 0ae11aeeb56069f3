import build from '../../company/build.json' with { type: 'json' };

/**
 * Content security policy of the page in both editions. The page controls devices and shows texts of other users:
 * markup injected through them can't run scripts or load anything from other sites.
 */
export const pagePolicy = [
  "default-src 'self'",
  "script-src 'self'",
  // Drawings and toasts have inline styles.
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "media-src 'self' data: blob:",
  "font-src 'self' data:",
  // The local services, real or simulated, use the loopback address.
  `connect-src 'self' data: blob: http://127.0.0.1:* ${Object.values(build.hosts)
    .map((host) => `https://${host}:*`)
    .join(' ')}`,
  "worker-src 'self' blob:",
  "frame-src 'self'",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');

/** Policy of `sandbox.html`, which runs AI-generated programs: it may compile code, but can't connect to anything. */
export const sandboxPolicy = "default-src 'none'; script-src 'unsafe-inline' 'unsafe-eval'; worker-src blob:";
