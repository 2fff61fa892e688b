import { AuthService } from '#/core/storage/AuthService';

export const currentStoreId = async () => (await AuthService.getInstance().getStoreId()) ?? '';
