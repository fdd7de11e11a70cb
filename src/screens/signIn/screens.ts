/*
 * Maps the name of each sign-in screen to a function that returns its component.
 */
import { ScreenChangePassword } from './ScreenChangePassword';
import { ScreenForgetPassword } from './ScreenForgetPassword';
import { ScreenLogin } from './ScreenLogin';

export const SignInScreens = {
  ScreenLogin: () => ScreenLogin,
  ScreenForgetPassword: () => ScreenForgetPassword,
  ScreenChangePassword: () => ScreenChangePassword,
};
