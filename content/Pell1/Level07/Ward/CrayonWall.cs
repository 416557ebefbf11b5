using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>In red light red crayon vanishes, and the green one can be read.</summary>
    private (Thing Drawings, ZoomShot Wall) AtCrayonWall()
    {
        ward.Area("red and green crayon", 800, 280, 330, 200).Says(Line(19));
        var drawings = ward.Part(WardRoom.DrawingsInRedLight).Hidden();
        var wall = ZoomShot(17, ward.Area("tiled wall", 800, 280, 330, 200).Hidden(), CrayonWall.Ground).Stays();
        wall.Opened.Calls(script.TurnTheLight);
        var shine = StepsIn(17, wall);
        (upper, lower) = (Drawing(CrayonWall.Upper, CrayonWall.UpperInRed, script.SolvingCLueViewedBG3),
            Drawing(CrayonWall.Lower, CrayonWall.LowerInRed, script.SolvinClueViewedBG32));
        return (drawings, wall);

        Thing Drawing(SKRect place, Painting inRed, Action seen)
        {
            var light = wall.Part(inRed).Hidden();
            var touch = wall.Area($"crayon at {place.Top}", SKRectI.Round(place));
            shine.Click(touch).Sounds(HouseSounds.LampOn)
                .Plays(0.6f, clip => clip.Appear(light))
                .Hides(touch).Started.Calls(seen);
            return touch;
        }
    }
}

/// <summary>Red and green crayon on tiles. Where the red light falls, only green is left.</summary>
internal sealed class CrayonWall() : CloseUp(ClinicLight.Ward)
{
    public static readonly SKRect Upper = new(60, 50, 1200, 410), Lower = new(60, 450, 1200, 810);

    private static readonly SKColor Green = new(34, 126, 80), InRedLight = new(24, 44, 46);

    private static readonly (string Sign, string Number)[] Animals =
        [("sailboat", "6"), ("snail", "1"), ("clownfish", "8"), ("seagull", "3")];

    /// <summary>Bird, boat, snail and fish, behind a swallow.</summary>
    private static readonly int[] Queue = [3, 0, 1, 2];

    private static readonly CrayonWall View = new();
    public static Painting Ground { get; } = View.Background("crayon-wall");
    public static Painting UpperInRed { get; } = View.Part("upper-in-red");
    public static Painting LowerInRed { get; } = View.Part("lower-in-red");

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
            using var line = Paths.Parse($"M{x} {y}"
                + $"q{dice.Between(-90, 160)} {dice.Between(-160, 160)} {dice.Between(-40, 240)} {dice.Between(-90, 90)}"
                + $"t{dice.Between(-150, 150)} {dice.Between(-110, 110)}");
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
