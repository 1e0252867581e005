/** The account that a fresh local server knows. It exists on the developer's own machine only. */
export const SAMPLE_ACCOUNT = {
  id: '1001',
  identifier: 'learner@norvaword.example',
  password: 'study-today',
  phone: '13800138000',
  smsCode: '246810',
  nickname: '小诺',
};
