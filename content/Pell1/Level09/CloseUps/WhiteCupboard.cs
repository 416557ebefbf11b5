using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A low door with a slate. Behind it is what small hands should not turn.</summary>
internal sealed class WhiteCupboard() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Door = new(230, 40, 1030, 900);
    public static readonly SKPoint Slate = new(630, 400);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Wainscot(Whole, VillaMaterials.Wood, 400);
            p.Fill(Door, new(86, 50, 56));
            p.Form(Paths.Rect(Door.Left, 560, Door.Width, 30), HallThings.White.Lit(-0.25f), 5);
            p.Put("teddy-bear", 390, 560, 220);
            p.Put("nesting-dolls", 640, 840, 200);
            p.Put("yo-yo", 390, 830, 130);
            p.Form(Paths.Rect(500, 76, 260, 26), Material.Brass, 8);
            p.Hook(630, 96, 60);
            p.Hollow(Door, 90);
        });
        s.Apart("crank-on-the-hook", p => p.Put(new Prop(VillaThings.Crank) { Turn = 90 }, 678, 424, 220, Footing.Hanging));
        s.Apart("cupboard-door", p =>
        {
            p.Form(Door, HallThings.White, 14, upright: true);
            p.Panel(Door.Shrink(64), HallThings.White.Lit(0.04f), 16);
            p.Ball(950, 520, 36, Material.Brass);
        });
        s.Apart("slate-front", p => Turned(p, isTurned: false));
        s.Apart("slate-back", p =>
        {
            Turned(p, isTurned: true);
            p.Copy(Boards.ChildKeypad.Small, Slate.X - 160, Slate.Y - 96, 0.245f);
        });
    }

    private static void Turned(Painter p, bool isTurned)
    {
        using (p.At(Slate.X, Slate.Y, 0, 1.16f))
            HallThings.Slate(p, isTurned);
    }
}
