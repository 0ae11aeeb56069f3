import type { ReactNode } from 'react';
import { FlexBox } from '../FlexBox';
import './textButton.css';

interface TextButtonProps {
  readonly text: string;
  readonly icon?: ReactNode;
  readonly onClick?: () => void;
  readonly onMouseDown?: () => void;
}

/** A plain text to click, for dark grounds. */
export function Button_Text({ text, icon, onClick, onMouseDown }: TextButtonProps) {
  return (
    <FlexBox type="左右___主轴居中" className="text-button" onClick={onClick} onMouseDown={onMouseDown}>
      {icon && <span style={{ display: 'inline-flex', marginRight: 8 }}>{icon}</span>}
      {text}
    </FlexBox>
  );
}
