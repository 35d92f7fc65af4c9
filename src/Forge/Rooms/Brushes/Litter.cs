namespace Forge;

/// <summary>Tiny pictures of things that lie about in several looks.</summary>
internal static class Litter
{
    public static readonly Picture
        Bones = Picture.Map("..kk.......", "..lml..kk..", ".kkmmkkml..", "..k.kmmk...", ".lmlkk.kll.", "..kk....kk."),
        Crossed = Picture.Map("kl......lk", ".kml..lmk.", "...kmmk...", "..lmkkml..", ".kk....kk."),
        Bone = Picture.Map("ll.....l.", "lmmmmmmml", ".kkkkkkkl", ".......k."),
        Skull = Picture.Map(".lmml..", "lmmmml.", "m##m##l", "l##l##k", ".lk#lk.", ".lmlmk."),
        Letter = Picture.Map(".lmmmmm", ".mlllmm", "lmmmmml", "mlllmm.", "lmmmml.", "llllk.."),
        Page = Picture.Map("lmmm..", "mllmm.", "mmmmml", ".lllmm", "..lmml"),
        Book = Picture.Map(".lmmmlmmmml.", "pmlllmlllmmp", "pmmmmlmmmmmp", "pmlllmllllmp", "plmmmlmmmmlp", ".ppppqqpppp."),
        Closed = Picture.Map("..qqqqq.", ".qqrrqqp", "qqqqqqpp", "llllllp.", "kkkkkk.."),
        Bottle = Picture.Map(".......BC", "..BBBBCB.", ".BCDCCB..", "BCDCCBB..", ".BBBBB..."),
        Glass = Picture.Map("..3....", "3....2.", ".2.3...", "....4.2", ".3....."),
        Cards = Picture.Map(".mmm....", ".mrm.mmm", ".mmmlm#m", "lmml.mmm", "mrm.....", "mmm....."),
        Shell = Picture.Map("..lml..", ".lmkml.", "lmkmkml", "lkmkmkl", ".lklkl.", "..kkk.."),
        Star = Picture.Map("...q...", "...r...", "qrrrrrq", ".qrrrq.", ".qr.rq.", "q.....q"),
        Fish = Picture.Map("l...........", "ll.m.m.m.ml.", ".lmlmlmlml#l", "ll.m.m.m.ml.", "l..........."),
        Crystal = Picture.Map("...K...", "..JKI..", "..JKI.H", "J.JJI.J", "JIJIIHI", ".HHHHH.");
}
