using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Red and green crayon on tiles. Where the red light falls, only green is left.</summary>
internal sealed class CrayonWall() : CloseUp(ClinicLight.Ward)
{
    public static readonly SKRect Upper = new(60, 50, 1200, 410), Lower = new(60, 450, 1200, 810);

    private static readonly SKColor Green = new(34, 126, 80), InRedLight = new(24, 44, 46);

    private static readonly (string Sign, string Number)[] Animals = [("sailboat", "6"), ("snail", "1"), ("clownfish", "8"), ("seagull", "3")];

    /// <summary>Bird, boat, snail and fish, behind a swallow.</summary>
    private static readonly int[] Queue = [3, 0, 1, 2];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Tiles(p);
            Numbers(p, Green);
            Line(p, Green);
            Tangle(p);
        });
        s.Apart("upper-in-red", p => InRed(p, Upper, Numbers));
        s.Apart("lower-in-red", p => InRed(p, Lower, Line));
    }

    private static void Tiles(Painter p) => p.Blocks(Whole, ClinicLight.Tile.Of(new(206, 220, 228)), 260, 190, 8, vary: 0.05f);

    internal static void Numbers(Painter p, SKColor ink)
    {
        for (var i = 0; i < 4; i++)
        {
            var x = 200 + i * 286;
            p.Print($"game-icons:{Animals[i].Sign}", x, 210, 230, ink);
            p.Fill(Paths.Circle(x, 240, 46), new SKColor(236, 240, 232));
            p.Text(Animals[i].Number, x, 270, 88, ink);
        }
    }

    internal static void Line(Painter p, SKColor ink)
    {
        p.Swallow(150, 630, 130, ink, 0);
        for (var i = 0; i < 4; i++)
            p.Print($"game-icons:{Animals[Queue[i]].Sign}", 370 + i * 232, 634, 170, ink);
        p.Line(90, 750, 1170, 750, ink, 12);
    }

    /// <summary>Nobody can read through that.</summary>
    private static void Tangle(Painter p)
    {
        var dice = p.Dice(Whole, 3);
        for (var i = 0; i < 146; i++)
        {
            var (x, y) = (dice.Between(70, 1060), dice.Between(90, 770));
            using var line = Paths.Parse($"M{x} {y}q{dice.Between(-90, 160)} {dice.Between(-160, 160)} {dice.Between(-40, 240)} {dice.Between(-90, 90)}t{dice.Between(-150, 150)} {dice.Between(-110, 110)}");
            p.Line(line, new SKColor(212, 62, 54).Fade(0.9f), dice.Between(9, 17));
        }
    }

    private static void InRed(Painter p, SKRect r, Action<Painter, SKColor> drawing)
    {
        using var light = Paths.Box(r.Shrink(-24), 150);
        using (p.Inside(light))
        {
            Tiles(p);
            p.Fill(Whole, new SKColor(236, 84, 66).Fade(0.72f));
            drawing(p, InRedLight);
        }
        p.SoftLine(light, new SKColor(236, 84, 66).Fade(0.7f), 34, 14);
        p.Later(q => q.Glow(r.MidX, r.MidY, 560, ClinicLight.Red, 0.22f));
    }
}
