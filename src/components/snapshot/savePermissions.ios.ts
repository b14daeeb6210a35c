export { photoLibraryPermissions as savePermissions } from '@/components/photo/photoLibraryPermissions';
