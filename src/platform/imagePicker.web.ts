import type { ImagePicker } from './imagePicker';

const LARGEST = 1024;

function chooseFile(): Promise<File | null> {
  const field = document.createElement('input');
  field.type = 'file';
  field.accept = 'image/*';
  field.hidden = true;
  // Outside the page, the field may be cleared away before it answers.
  document.body.append(field);
  return new Promise<File | null>((resolve) => {
    field.addEventListener('change', () => resolve(field.files?.[0] ?? null));
    field.addEventListener('cancel', () => resolve(null));
    field.click();
  }).finally(() => field.remove());
}

async function scaleDown(file: File): Promise<Blob> {
  const image = await createImageBitmap(file).catch(() => {
    // Without the browser's own message, which is not meant for learners.
    throw new Error();
  });
  const scale = Math.min(1, LARGEST / Math.max(image.width, image.height));
  const canvas = new OffscreenCanvas(Math.round(image.width * scale), Math.round(image.height * scale));
  const context = canvas.getContext('2d');
  if (context) {
    // Transparent parts would turn black.
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
  }
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
}

const browserPicker: ImagePicker = {
  async pickPhoto() {
    const file = await chooseFile();
    if (!file) return null;
    const photo = await scaleDown(file);
    return { uri: URL.createObjectURL(photo), name: file.name.replace(/\.\w+$/, '.jpg'), type: photo.type };
  },
};

export const imagePicker = (): ImagePicker | null => browserPicker;
