using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The brass mouth of the post tube. It hums.</summary>
internal sealed class PostTube() : CloseUp(QuayLight.TicketDesk)
{
    private static readonly SKPoint Mouth = new(520, 440);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(142, 50, 48)), 140, 140, 7, shift: 0, vary: 0.08f);
            p.Pipe(Mouth.X, -60, Mouth.X, 200, 280, Material.Brass);
            p.Plate(new SKRect(200, 130, 840, 770), Material.Brass.Lit(-0.06f), 60, 14);
            p.Rivets(new SKRect(200, 130, 840, 770), 50, 16, Material.Steel);
            p.MetalRing(Mouth.X, Mouth.Y, 226, 176, Material.Brass.Lit(0.08f));
            using var hole = Paths.Circle(Mouth.X, Mouth.Y, 176);
            p.Fill(hole, new(26, 18, 30));
            p.Hollow(hole, 60);
            p.Form(new SKRect(160, 770, 880, 810), Material.Mahogany, 10);
            p.Plate(new SKRect(960, 250, 1100, 690), Material.Steel, 24, 8);
            p.Fill(new SKRect(1010, 300, 1050, 640), Tone.Shade, 18);
        });
        s.Apart("post-tube-capsule", p =>
        {
            p.Ball(Mouth.X, Mouth.Y, 150, Material.Brass);
            p.Ball(Mouth.X, Mouth.Y, 100, Material.Brass.Lit(-0.16f));
            p.Ball(Mouth.X, Mouth.Y, 42, new(new(176, 50, 44), Grain.Cloth));
        });
        s.Apart("post-tube-lever-up", p => Lever(p, 340));
        s.Apart("post-tube-lever-down", p => Lever(p, 600));
        s.Apart("post-tube-folder", p => p.Put(QuayProps.BillFolder with { Turn = -5 }, 520, 770, 300, Footing.Lying));
    }

    private static void Lever(Painter p, float y)
    {
        p.Form(new SKRect(1012, MathF.Min(y, 470), 1048, MathF.Max(y, 470)), Material.Steel.Lit(0.2f), 10, upright: true);
        p.Ball(1030, y, 56, new(new(176, 50, 44), Grain.None, Gloss: 0.5f));
    }
}
