import { brushes, newCanvas } from './brush.mjs';

/** Paints one scene and gives it as the text of a JPEG file. */
export async function paint(file) {
  const { default: scene } = await import(file);
  const ctx = newCanvas();
  const brush = brushes(ctx);
  scene(brush);
  brush.paper();
  const blob = await ctx.canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
  const bytes = new Uint8Array(await blob.arrayBuffer());
  let text = '';
  for (let at = 0; at < bytes.length; at += 8192)
    text += String.fromCharCode(...bytes.subarray(at, at + 8192));
  return btoa(text);
}
