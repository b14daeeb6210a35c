import type { FunctionComponent } from 'react';
import type { CellRendererProps } from 'react-native';

/** The box around a list's row, where it has to be another one than usual: in the browser. */
export const ListCell: FunctionComponent<CellRendererProps<unknown>> | undefined = undefined;
