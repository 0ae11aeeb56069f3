import '#ui/kit/theme/theme.css';
import { createRoot } from 'react-dom/client';
import { MouseLayoutTable } from '#ui/mouse/layouts';
import { MouseButtonMap } from '#ui/mouse/MouseButtonMap';

/** Shows every mouse layout with numbered spots on its buttons; `?bare` leaves the spots out. */
const isLight = !new URLSearchParams(location.search).has('bare');

createRoot(document.getElementById('root')!).render(
  <main style={{ display: 'flex', flexWrap: 'wrap', gap: 16, padding: 16 }}>
    {[...MouseLayoutTable.keys()].map((name) => (
      <figure key={name} style={{ margin: 0, textAlign: 'center' }}>
        <div style={{ width: 310, height: 466 }}>
          <MouseButtonMap layout={name} configs={[]} isLight={isLight} />
        </div>
        <figcaption>{name}</figcaption>
      </figure>
    ))}
  </main>,
);
