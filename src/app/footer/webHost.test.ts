/*
 * Checks which filing line a host name gets, including local hosts and one that matches neither
 * domain.
 */
import { expect, it } from 'vitest';
import { filingLineOf, footerSettings } from './webHost';

const { makerDomain, productDomain, makerFiling, productFiling } = footerSettings;

// Each row holds a host, settings that replace the real ones, and the expected line.
it.each([
  [`web.${makerDomain}`, {}, makerFiling],
  [productDomain, {}, productFiling],
  ['localhost', {}, productFiling],
  ['127.0.0.1', { makerDomain: '' }, productFiling],
  ['elsewhere.test', {}, undefined],
  ['elsewhere.test', { makerDomain: '', productDomain: '' }, undefined],
])('the footer of %s with %o', (host, settings, line) => {
  expect(filingLineOf(host, { ...footerSettings, ...settings })).toBe(line);
});
