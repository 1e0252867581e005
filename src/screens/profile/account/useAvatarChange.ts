import { useState } from 'react';
import { apiClient } from '../../../core/api/apiClient';
import type { ApiEnvelope } from '../../../core/records/envelope';
import { useUiLocale } from '../../../i18n/uiLocale';
import { appendFile } from '../../../platform/formFile';
import { imagePicker, type PickedImage } from '../../../platform/imagePicker';
import { toast } from '../../../ui/toasts';
import { answerTo } from '../serverAnswer';

interface Outcome {
  /** Called with the address of the uploaded picture. */
  onUploaded: (address: string) => Promise<void>;
  onRefused: (reply: ApiEnvelope) => void;
}

async function upload({ uri, name, type }: PickedImage) {
  const form = new FormData();
  form.append('scene', 'avatar');
  await appendFile(form, 'file', { uri, name: name || 'avatar.jpg', type: type || 'image/jpeg' });
  return apiClient.upload<{ url?: string }>('/api/upload/image', form);
}

/** Lets the learner choose another picture; absent on a device that has none to choose from. */
export function useAvatarChange({ onUploaded, onRefused }: Outcome) {
  const { t } = useUiLocale();
  const [isBusy, setBusy] = useState(false);
  const picker = imagePicker();

  async function pickAvatar(): Promise<void> {
    if (isBusy) return;
    const fail = ({ message }: Error) => toast.error(message || t('profile.avatarUnreadable'));
    const photo = await picker?.pickPhoto().catch(fail);
    if (!photo) return;
    setBusy(true);
    const reply = await answerTo(upload(photo));
    if (reply.code === 200 && reply.data?.url) await onUploaded(reply.data.url);
    else onRefused(reply);
    setBusy(false);
  }
  return picker && { isBusy, pickAvatar };
}
