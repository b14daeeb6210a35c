/*
 * Draws the date columns as native drop-downs side by side, controlled by the value passed in. A
 * choice goes back as the position in the list, and the column's own choose turns it into a date.
 */
import { useTheme } from '@/core/theme/useTheme';
import { dateColumns } from './dateColumns';
import type { DateWheelProps } from './DateWheelProps';

/** A browser has no wheel: the same three lists are drop-downs there. */
export function DateWheel(props: DateWheelProps) {
  const theme = useTheme();
  // An option without a value of its own goes by its text, so the texts within one column must
  // differ.
  return (
    <div style={{ display: 'flex', gap: 10, margin: '20px 25px' }}>
      {dateColumns(props).map(({ label, texts, index, choose }) => (
        <select
          key={label}
          aria-label={label}
          value={texts[index]}
          onChange={(event) => choose(event.target.selectedIndex)}
          style={{
            flex: label === 'Miesiąc' ? 3 : 2,
            minWidth: 0,
            height: 54,
            padding: '0 10px',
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
