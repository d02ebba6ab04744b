// By the code of the server's answer or by its HTTP status.
export const failures = {
  '400': 'Invalid ID supplied.',
  '401': 'Unauthorized',
  '500': 'Internal server error',
  '1001': 'Invalid userId',
  '1002': 'Validation failed',
  '1003': 'Email does not exist',
  '1004': 'Invalid password',
  '1005': 'Email already exists',
  '1006': 'Mysql query error',
  '4001': 'Unauthorized / token expired.',
  '5007': 'Sharing access has been revoked',
  '7002': 'Password mismatch',
  '7003': 'Old password and new password cannot be same',
  '7004': 'Invalid old password',
  '7006': 'Email belong to company',
  '7007': 'Email belong to B2B but not verified',
} as const;
