import type { ReactNode } from 'react';

interface PanelProps {
  title: string;
  /** Whether to use the dark background of the settings panels in place of the cards' white one. */
  dark?: boolean;
  wide?: boolean;
  children: ReactNode;
}

export function Panel({ title, dark, wide, children }: PanelProps) {
  return (
    <section className={`panel ${dark ? 'dark' : ''} ${wide ? 'wide' : ''}`}>
      <h2>{title}</h2>
      {children}
    </section>
  );
}

export const Row = ({ children }: { children: ReactNode }) => <div className="row">{children}</div>;
