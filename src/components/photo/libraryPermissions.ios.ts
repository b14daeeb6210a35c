import { photoLibraryPermissions } from './photoLibraryPermissions';

export const libraryPermissions = photoLibraryPermissions;
