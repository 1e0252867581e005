import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { resolveImageUrl } from '../../../core/media/imageUrl';
import { imageAddress } from '../../../platform/images';
import { Text } from '../../../ui/Text';

const FILLS = ['#708780', '#5B7FA6', '#BC8A2F', '#A85D55'];

/** Made from the id, so that a book keeps its colour. */
function fillOf(id: string): string {
  const sum = [...id].reduce((total, character) => total + character.charCodeAt(0), 0);
  return FILLS[sum % FILLS.length] as string;
}

function monogramOf(name: string): string {
  const [first = '?', second = ''] = name.trim();
  return (/[ -~]/.test(first) ? first + second : first).toUpperCase();
}

interface Props {
  id: string;
  name: string;
  cover?: string;
  width?: number;
  height?: number;
}

/** The book's own picture, or a block in its colour when there is none or it does not load. */
export function LibraryBookCover({ id, name, cover, width = 34, height = 46 }: Props) {
  const address = resolveImageUrl(cover);
  const [failed, setFailed] = useState<string>();
  const size = { width, height };
  if (address && address !== failed) {
    return (
      <View aria-hidden style={[styles.cover, size]}>
        <Image
          source={{ uri: imageAddress(address) }}
          onError={() => setFailed(address)}
          resizeMode="cover"
          style={size}
        />
      </View>
    );
  }
  return (
    <View aria-hidden style={[styles.cover, size, { backgroundColor: fillOf(id) }]}>
      <View style={[styles.spine, { width: Math.max(2, width * 0.08) }]} />
      <Text style={[styles.monogram, { fontSize: Math.min(15, width * 0.42) }]}>{monogramOf(name)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    borderRadius: 7,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 5px rgba(29,26,21,0.16)',
  },
  spine: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(255,255,255,0.22)',
  },
  monogram: { color: 'rgba(255,255,255,0.95)', fontWeight: '900' },
});
