import { tryAwait } from '#base/waiting';
import { lazyView } from '../runtime/lazyView';

export const loadHints = () => tryAwait(import('../layers/Popover'));

/** Popover for tooltips, loaded on demand: start-up doesn't need it. If this fails, only the tooltips are missing. */
export const HintPopover = lazyView(async () => {
  const [module] = await loadHints();
  return module?.Popover ?? (() => null);
});
