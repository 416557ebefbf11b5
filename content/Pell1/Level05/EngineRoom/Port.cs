using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A steel shutter over the signs. In it is a port with a rim like an ear.</summary>
internal sealed class Port() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKPoint Ear = new(470, 430);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Slats(Whole, Material.Steel.Of(new(122, 134, 148)), 96);
            p.Plate(new SKRect(180, 130, 760, 740), Material.Brass.Lit(-0.06f), 60, 12);
            p.Engrave("game-icons:human-ear", Ear.X, Ear.Y - 30, 420, new(110, 66, 44), 0, 4);
            p.Fill(Paths.Rect(Ear.X - 60, 640, 120, 46), Tone.Shade, 8);
            p.Plate(new SKRect(860, 240, 1120, 640), Material.Iron.Lit(0.2f), 24, 9);
            p.Wheel(990, 440, 96, new(new(176, 54, 46), Grain.None, Gloss: 0.4f), 5);
        });
        s.Apart("port-drive", p => p.Put(ShipThings.PenDrive with { Turn = -90 }, Ear.X, 780, 68, Footing.Lying));
        s.Apart("port-guard", p =>
        {
            p.Plate(new SKRect(848, 228, 1132, 652), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 20, 10);
            for (var y = 270; y < 590; y += 80)
                p.Line(880, y + 60, 1100, y, new(54, 46, 52), 24);
        });
    }
}
