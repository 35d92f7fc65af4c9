namespace Forge;

/// <summary>Pixel maps of the dead.</summary>
internal static class Remains
{
    public static readonly Picture Skull =
        Picture.Map("..mnnnm..", ".mnoonnm.", "mnnnnnnml", "m###n###l", "m###m###l", "lmmm#mmlk", ".kmmmmlk.", "..mkmkl..", "..lmlmk..");
}
