import { clientMetadata } from './clientMetadata.web';
import type { AppleKit, OneClickKit, WeChatKit } from './signInKits';

/** A page like those that the kits show over the client; it says that nothing about it is real. */
function openPage(title: string, answers: Record<string, string>) {
  const page = document.createElement('dialog');
  page.setAttribute('aria-label', `模拟 · ${title}`);
  page.style.cssText =
    'width:min(320px,80vw);border:2px dashed #b93a20;border-radius:20px;padding:20px;font:15px/1.5 sans-serif';
  const head = document.createElement('p');
  head.textContent = `模拟 Simulation · ${title}`;
  page.append(head);

  const answer = new Promise<string>((resolve) => {
    page.addEventListener('close', () => {
      page.remove();
      resolve(page.returnValue);
    });
  });
  for (const [value, label] of Object.entries(answers)) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText = 'display:block;width:100%;min-height:44px;margin-top:8px;font:inherit';
    button.addEventListener('click', () => page.close(value));
    page.append(button);
  }
  document.body.append(page);
  page.showModal();
  return { answer, close: () => page.close('') };
}

const failure = (code: string) => Object.assign(new Error(code), { code });

/** The kits of a phone with this number, for trying out the ways in that a browser does not have. */
export function simulateKits(phone: string) {
  const weChat: WeChatKit = {
    configured: true,
    async authorize(_appId, state) {
      const answer = await openPage('微信 WeChat', { yes: '同意 Allow', '': '取消 Cancel' }).answer;
      // The local server recognises a person by this code.
      return answer ? { errCode: 0, code: clientMetadata().installationId, state } : { errCode: -2 };
    },
  };

  const apple: AppleKit = {
    applicationId: 'com.norvaword.simulated',
    async authorize(_address, state) {
      const answer = await openPage('Apple', { yes: '继续 Continue', '': '取消 Cancel' }).answer;
      if (!answer) throw failure('E_APPLE_CANCELLED');
      return { state };
    },
  };

  const listeners = new Set<() => void>();
  let carrierPage: ReturnType<typeof openPage> | undefined;
  const oneClick: OneClickKit = {
    configured: true,
    async authorize() {
      carrierPage = openPage(`本机号码 ${phone.replace(/(?<=^...)..../, '****')}`, {
        yes: '一键登录 Sign in',
        ONE_CLICK_SWITCH: '其他手机号 Another number',
        ONE_CLICK_PASSWORD: '密码 Password',
        ONE_CLICK_WECHAT: '微信 WeChat',
        ONE_CLICK_APPLE: 'Apple',
        ONE_CLICK_GUEST: '随便逛逛 Guest',
        ONE_CLICK_CLOSE: '关闭 Close',
      });
      for (const listener of listeners) listener();
      const answer = await carrierPage.answer;
      if (answer !== 'yes') throw failure(answer || 'ONE_CLICK_CANCELLED');
      return phone;
    },
    cancel: () => carrierPage?.close(),
  };

  function onPresented(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }
  return { weChat, apple, oneClick, onPresented };
}
