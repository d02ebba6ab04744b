const USER_MESSAGES: Record<number, string> = {
  1001: 'This user id is not valid.',
  1002: 'Some of the information is missing or not valid.',
  1003: 'There is no account with this email.',
  1004: 'This password is not valid.',
  1005: 'There is already an account with this email.',
  1007: 'Please enter the code that we have sent you.',
  4001: 'Please sign in again.',
  5007: 'You no longer have access to this child.',
  7001: 'There is no account with this email.',
  7002: 'The password is not correct.',
  7003: 'The new password equals the old one.',
  7004: 'The old password is not correct.',
  7006: 'Accounts of this organization are not open for sign-in here. Please ask your organization.',
  7007: 'Please verify your email with the code that we have sent you.',
  9003: 'The code is not correct.',
  9007: 'There is no account with this email yet.',
  9008: 'You are signed in at your organization as somebody else.',
};

/** A request that the server refuses; thrown anywhere below a route. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: number,
    message: string,
  ) {
    super(message);
  }

  get body() {
    const userMessage = USER_MESSAGES[this.code] ?? 'Something went wrong. Please try again.';
    return { errors: [{ code: this.code, userMessage, internalMessage: this.message }] };
  }
}

export const invalid = (message: string) => new Refusal(400, 1002, message);
export const noAccess = (message: string) => new Refusal(401, 5007, message);
/** Some refusals are told in a successful answer, whose text the app shows by the code. */
export const toldWith200 = (code: number, message: string) => new Refusal(200, code, message);
