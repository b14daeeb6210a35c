/*
 * Draws the given columns as drop-downs in a row, taking the same columns as the scrolling wheel,
 * so callers need not know which one they get. It holds no choice itself: the position picked goes
 * to the column's choose, and the new index has to come back through the props.
 */
import { useTheme } from '@/core/theme/useTheme';
import type { Column } from './WheelColumn';

/** A browser has no wheel, and doesn't tell where one stops: the same lists are drop-downs there. */
export function Wheel({ columns }: { columns: readonly Column[] }) {
  const theme = useTheme();
  return (
    <div style={{ display: 'flex', gap: 10, margin: '20px 25px' }}>
      {columns.map(({ label, texts, index, choose }) => (
        <select
          key={label}
          aria-label={label}
          value={texts[index]}
          onChange={(event) => choose(event.target.selectedIndex)}
          style={{
            flex: label === 'Miesiąc' ? 3 : 2,
            minWidth: 0,
            height: 54,
            padding: '0 4px',
            font: '18px "Source Sans Pro"',
            color: theme.colorPrimary,
            backgroundColor: theme.bgLight,
            border: `1px solid ${theme.inputBorder}`,
            borderRadius: 8,
          }}
        >
          {texts.map((text) => (
            <option key={text}>{text}</option>
          ))}
        </select>
      ))}
    </div>
  );
}
