import type { Box } from './Box';
import type { Screen } from './Screen';

/** Whether the system draws its own arrow in a header: there has to be a screen to go back to. */
export function hasBackButton({ view, around }: Box, os: Screen['os']): boolean {
  if (view.props.hideBackButton) return false;
  for (let screen = around; screen; screen = screen.around) {
    const stack = screen.around;
    if (stack?.view.name !== 'RNSScreenStack') continue;
    if (stack.view.children[0]?.handle !== screen.view.handle) return true;
    if (os === 'ios') return false; // which knows only of the stack itself
  }
  return false;
}
