import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GateRow } from './GateRow';
import { LessonRow } from './LessonRow';
import { NextRow } from './NextRow';
import type { RouteModel, RouteStation } from './routeModel';
import type { RoutePalette } from './routePalette';
import { type RouteRow, routeRows } from './routeRows';
import { StageRow } from './StageRow';
import type { SheetState } from './sheetState';

export interface RouteCardProps {
  station: RouteStation;
  model: RouteModel;
  palette: RoutePalette;
  sheet: SheetState;
  passPercent: number;
  variantCount: number;
  brandImage?: ImageSourcePropType;
  /** Reports each row, so that the page can scroll to it. */
  onRow(key: string, row: View | null): void;
  onOpenGate(): void;
  onOpenLine(stationId: string): void;
}

export interface RouteRowProps extends RouteCardProps {
  row: RouteRow;
  rowRef(view: View | null): void;
}

/** One line with all its stops. */
export function RouteCard(props: RouteCardProps) {
  const { station, model, palette, onRow } = props;
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.paper, borderColor: tint(colors.line, 'bf') },
        !palette.isDark && { boxShadow: '0px 8px 24px rgba(29,26,21,0.05)' },
      ]}
    >
      {routeRows(station, model, palette).map((row) => {
        const own = { ...props, row, rowRef: (view: View | null) => onRow(row.key, view) };
        const { kind, key } = row;
        if (kind.type === 'stage') return <StageRow key={key} {...own} stage={kind.stage} />;
        if (kind.type === 'lesson')
          return <LessonRow key={key} {...own} lesson={kind.lesson} stage={kind.stage} />;
        return kind.type === 'gate' ? <GateRow key={key} {...own} /> : <NextRow key={key} {...own} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 16, paddingLeft: 8, borderRadius: 26, borderWidth: 0.6 },
});
