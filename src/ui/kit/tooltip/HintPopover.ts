import { tryAwait } from '#base/waiting';
import { lazyView } from '../runtime/lazyView';

export const loadHints = () => tryAwait(import('../layers/Popover'));

/** For what explains a thing that is pointed at: the first view doesn't need it, nor any page to go on working. */
export const HintPopover = lazyView(async () => {
  const [module] = await loadHints();
  return module?.Popover ?? (() => null);
});
