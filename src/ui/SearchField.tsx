import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { fontStack } from '../platform/fonts';
import { leavesFocus } from '../platform/keyboardFocus';
import { type Icon, Search, X } from './icons';
import { Tap } from './Tap';
import { hairline, radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';
import { useRestingText } from './useRestingText';

export interface SearchFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Called when the learner pauses, and never with a half-typed syllable. */
  onRest?: (text: string) => void;
  /** How long a pause is, in milliseconds. */
  rest?: number;
  /** The keyboard's search key. */
  onSubmit?: () => void;
  placeholder: string;
  /** The placeholder, when left out. */
  label?: string;
  clearLabel: string;
  autoFocus?: boolean;
  /** Keeps its text as it is. */
  disabled?: boolean;
  icon?: Icon;
  ref?: Ref<{ blur(): void }>;
  style?: StyleProp<ViewStyle>;
}

export function SearchField(props: SearchFieldProps) {
  const { value, onChangeText, placeholder, icon: Sign = Search } = props;
  const { colors, fonts } = useAppTheme();
  const [focused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);
  useImperativeHandle(props.ref, () => ({ blur: () => field.current?.blur() }), []);
  useRestingText(field, value, props.rest ?? 280, props.onRest);

  function clear(): void {
    onChangeText('');
    field.current?.focus();
  }

  return (
    <View
      style={[
        styles.field,
        { backgroundColor: colors.surface, borderColor: focused ? colors.accent : colors.line },
        props.style,
      ]}
    >
      <Sign color={focused ? colors.accentInk : colors.inkFaint} size={17} strokeWidth={2.2} />
      <TextInput
        ref={field}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={props.onSubmit}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder={placeholder}
        placeholderTextColor={colors.inkFaint}
        accessibilityLabel={props.label ?? placeholder}
        allowFontScaling={false}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={props.autoFocus}
        editable={!props.disabled}
        returnKeyType="search"
        style={[styles.input, { color: colors.ink, fontFamily: fontStack(fonts.ui, fonts.content) }]}
      />
      {value !== '' && (
        <Tap
          {...leavesFocus}
          label={props.clearLabel}
          disabled={props.disabled}
          room={6}
          onPress={clear}
          style={styles.clear}
        >
          <View style={[styles.cross, { backgroundColor: colors.inkFaint }]}>
            <X color={colors.onAccent} size={11} strokeWidth={3} />
          </View>
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    height: 44,
    borderWidth: hairline,
    borderRadius: radius.input,
    paddingLeft: 13,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingRight: 10,
    fontSize: 15,
  },
  // 18 across, touchable as far as the field's edges.
  clear: { width: 40, height: 42, marginLeft: -9, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
});
