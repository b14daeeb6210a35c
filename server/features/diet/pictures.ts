/** Pictures of food have addresses that are made of nothing but an id. */
export function dishPictureUrl(recipeId: number, serviceAddress: string): string {
  return new URL(`/media/dishes/${recipeId}.jpg`, serviceAddress).href;
}

export function productPictureUrl(productId: number, serviceAddress: string): string {
  return new URL(`/media/products/${productId}.jpg`, serviceAddress).href;
}
