import build from '../../company/build.json' with { type: 'json' };

/**
 * For the page in both editions. It has the devices in reach and shows texts of strangers, so markup that slips in
 * runs no script and loads nothing from elsewhere, and no text is compiled.
 */
export const pagePolicy = [
  "default-src 'self'",
  "script-src 'self'",
  // Drawings and toasts bring their own styles.
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "media-src 'self' data: blob:",
  "font-src 'self' data:",
  // The local services and the stand-ins are on the loopback address.
  `connect-src 'self' data: blob: http://127.0.0.1:* ${Object.values(build.hosts)
    .map((host) => `https://${host}:*`)
    .join(' ')}`,
  "worker-src 'self' blob:",
  "frame-src 'self'",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');

/** For `sandbox.html` alone: it compiles programs from outside, and in return reaches nothing. */
export const sandboxPolicy = "default-src 'none'; script-src 'unsafe-inline' 'unsafe-eval'; worker-src blob:";
