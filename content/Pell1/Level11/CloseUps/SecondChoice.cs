using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11.CloseUps;

/// <summary>Laid out on the cobbles before the skip, by lantern light: what the museum could not decide about.</summary>
internal sealed class SecondChoice() : FullShelves(350, 600, 850)
{
    private const float Back = 50, Middle = 130, Front = 230;

    private static readonly Material Iron = new(new(176, 136, 70), Grain.Metal, 1, 0.6f, 0.2f);

    protected override Stage Stage { get; } = new(Left: 280, Ceiling: 70, Right: 1640, Floor: 850) { Eye = new SKPoint(960, 350) };

    protected override Finish Finish { get; } = new(new SKColor(40, 40, 100), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.38f);

    /// <summary>It is seen from above, so that one row stands behind the other.</summary>
    private Plane Ground
    {
        get
        {
            const float foot = 330, down = 0.72f, near = 0.69f;
            var matrix = new SKMatrix(1, -Stage.Eye.X * near / Stage.Distance, 0, 0, down - Stage.Eye.Y * near / Stage.Distance, foot, 0, -near / Stage.Distance, 1);
            return new(matrix, new(0, foot, 0), System.Numerics.Vector3.UnitX, new(0, down, near), new(0, -near, down));
        }
    }

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(156, 160, 186), new(154, 154, 176));
        s.Lamp(1460, 210, 480, new(255, 222, 160), 0.95f, reach: 950, size: 80);
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, 1920, 400), Iron.Lit(-0.16f));
            for (var x = 40; x < 1920; x += 260)
                p.Form(Paths.Rect(x, 60, 34, 300), Iron.Lit(-0.05f), 5, upright: true);
            p.Form(new SKRect(-20, 14, 1940, 64), Iron.Lit(0.1f), 12);
        });
        s.On(Ground, new SKRect(-900, 0, 2820, 1100), p =>
        {
            p.Blocks(new SKRect(-900, 0, 2820, 1100), Material.Granite.Of(new(112, 122, 156)), 120, 74, 8, 0.5f, 0.22f, 22);
            p.Blend(new SKRect(-900, 0, 2820, 60), Tone.Shade.Fade(0.7f), Tone.Shade.Fade(0));
        });

        Row(s, 0, Back, (Cage, 1120, 250));
        Wanted(s, "find-battery", MuseumThings.Battery, 1118, Middle, 74, 0, 14);
        s.On(s.Stage.Facing(Back), new SKRect(340, 90, 620, 350), p => Thirteen(p, 480, 224, 112));
        Wanted(s, "find-wheel-clock", MuseumThings.ToyWheel, 480, Back + 2, 34, 0, 181);
        s.On(s.Stage.Facing(Back), new SKRect(660, 60, 980, 350), p => Stag(p, 820, 348, 260));
        Wanted(s, "find-wheel-antler", MuseumThings.ToyWheel, 727, Back + 4, 38, 0, 182);
        Row(s, 0, Back, ("globe-showing-europe-africa", 1330, 210), ("harp", 1520, 230));
        Row(s, 0, Front, ("alarm-clock", 350, 92), ("hourglass-done", 620, 100), ("trumpet", 930, 84), ("baseball", 1280, 60), ("watch", 1430, 70));

        Row(s, 1, Back, ("accordion", 360, 170), ("film-projector", 540, 190), ("mantelpiece-clock", 720, 190), ("amphora", 890, 190), ("sled", 1240, 130), ("violin", 1420, 200), ("funeral-urn", 1560, 180));
        Wanted(s, "find-wheel-sled", MuseumThings.ToyWheel, 1216, Middle, 42, 1, 40);
        Wanted(s, "find-toy-car", MuseumThings.CarWithoutWheels, 1050, Middle, 76, 1, 0);
        Row(s, 1, Middle, ("hiking-boot", 460, 120), ("hiking-boot", 610, 116), ("military-helmet", 800, 96));
        Wanted(s, "find-mirror", MuseumThings.PocketMirror, 1350, Front, 62, 1, 0);
        Row(s, 1, Front, ("chess-pawn", 360, 78), ("magnet", 700, 72), ("bellhop-bell", 940, 70), ("yo-yo", 1170, 60), ("gloves", 1500, 84));

        Row(s, 2, Back, ("drum", 380, 190), ("tear-off-calendar", 560, 150), ("spiral-calendar", 720, 150), ("postal-horn", 900, 170), ("banjo", 1080, 220), ("abacus", 1250, 160), ("diya-lamp", 1400, 150), ("basket", 1540, 150));
        Wanted(s, "find-wheel-boot", MuseumThings.ToyWheel, 838, Middle + 2, 40, 2, 92);
        Row(s, 2, Middle, ("hiking-boot", 820, 124), ("ring-buoy", 460, 130), ("teapot", 1160, 110));
        Wanted(s, "find-second-battery", MuseumThings.Battery with { Turn = 82 }, 960, Middle, 72, 2, -14);
        Row(s, 2, Front, ("maracas", 380, 100), ("spiral-shell", 640, 64), ("crayon", 1280, 70), ("sponge", 1450, 50));
        s.Motes(new SKRect(280, 120, 1640, 900), 36, new(255, 232, 190));
    }

    /// <summary>It lived here until it was taken for a bird.</summary>
    private static readonly Figure Cage = new(new SKRect(-100, -250, 100, 0), p =>
    {
        p.Form(Paths.Rect(-92, -16, 184, 16), Material.Brass, 5);
        for (var i = -4; i <= 4; i++)
            p.Line(Paths.Parse($"M{i * 21} -14L{i * 21} -150Q{i * 16} -214 0 -226"), Material.Brass.Color.Lit(i % 2 == 0 ? 0 : -0.2f), 5);
        p.Line(Paths.Parse("M-86 -90Q0 -70 86 -90M-84 -150Q0 -130 84 -150"), Material.Brass.Color, 5);
        p.MetalRing(0, -236, 13, 8, Material.Brass);
    });

    /// <summary>A clock with one hour too many.</summary>
    private static void Thirteen(Painter p, float x, float y, float radius)
    {
        p.Ball(x, y, radius, Material.Copper);
        p.Ball(x, y, radius * 0.84f, Material.Parchment);
        for (var i = 0; i < 13; i++)
            using (p.At(x, y, i * 360f / 13))
                p.Line(0, -radius * 0.76f, 0, -radius * 0.6f, new(64, 44, 52), 7);
        p.Line(x, y, x + 26, y - 44, new(64, 44, 52), 8);
        p.Line(x, y, x - 50, y + 16, new(64, 44, 52), 5);
    }

    /// <summary>With reading glasses.</summary>
    private static void Stag(Painter p, float x, float foot, float height)
    {
        using var place = p.At(x, foot, 0, height / 200);
        p.Print("game-icons:stag-head", 2, -98, 200, Tone.Shade);
        p.Print("game-icons:stag-head", 0, -100, 200, new(176, 122, 80));
        foreach (var side in new[] { -1, 1 })
            p.MetalRing(side * 19, -62, 16, 12, Material.Brass);
        p.Line(-5, -62, 5, -62, Material.Brass.Color, 4);
    }
}
