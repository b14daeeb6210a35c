/** Look and texts of the photo cropper. */
export const photoPickerStyles = {
  cropperStatusBarColor: '#000000',
  cropperToolbarColor: '#000000',
  cropperToolbarWidgetColor: '#ffffff',
  cropperActiveWidgetColor: '#0057ba',
  cropperChooseText: 'Wybierz',
  cropperCancelText: 'Anuluj',
  cropperToolbarTitle: 'Edytuj zdjęcie',
};
