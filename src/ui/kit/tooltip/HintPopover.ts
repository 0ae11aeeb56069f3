import { tryAwait } from '#base/waiting';
import { lazyView } from '../runtime/lazyView';

/** For what explains a thing that is pointed at: the first view doesn't need it, nor any page to go on working. */
export const HintPopover = lazyView(async () => {
  const [module] = await tryAwait(import('../layers/Popover'));
  return module?.Popover ?? (() => null);
});
