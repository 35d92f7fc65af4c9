/// <summary>How the gallery shows its figures. Grey tests whether they part from the floor, black whether their outlines differ.</summary>
internal enum GalleryInk { Colour, Grey, Black }
