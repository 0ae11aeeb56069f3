import { Component, type ReactNode } from 'react';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';

interface PictureFrameProps {
  readonly children: ReactNode;
}

/** Keeps a picture that can't be drawn from taking the page with it: the skeleton stays in its place. */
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
