import { Component, type ReactNode } from 'react';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';

interface PictureFrameProps {
  readonly children: ReactNode;
}

/** Shows a skeleton if a keyboard picture fails to render; otherwise the error would take down the whole page. */
export class PictureFrame extends Component<PictureFrameProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    console.error('[KeyboardPicture] The picture could not be drawn', error);
  }

  override render() {
    return this.state.hasFailed ? <KeyboardSkeleton animation={false} /> : this.props.children;
  }
}
