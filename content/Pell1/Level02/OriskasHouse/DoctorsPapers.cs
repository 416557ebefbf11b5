using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Paper and film: notes, charts, pictures, books.</summary>
internal static class DoctorsPapers
{
    public static readonly SKColor Ink = new(92, 66, 140);

    private static readonly Material Paper = new(new(248, 240, 224), Grain.Paper, 1, 0.4f);

    /// <summary>Oriska's writing: one long wave a line.</summary>
    public static void Wave(this Painter p, float left, float right, float y, float height, float width)
    {
        var dice = p.Dice(new SKRect(left, y, right, y + height));
        using var line = Paths.Make(b =>
        {
            b.MoveTo(left, y);
            for (var x = left; x < right - height * 0.4f; x += height * 0.9f)
                b.CubicTo(x + height * 0.2f, y - height * dice.Between(0.3f, 1), x + height * 0.5f,
                    y + height * dice.Between(0.1f, 0.5f), x + height * 0.9f, y + dice.Between(-0.1f, 0.1f) * height);
        });
        p.Line(line, Ink.Fade(0.85f), width);
    }

    /// <summary>An open eye, cut into what it stands on.</summary>
    public static void Eye(this Painter p, float x, float y, float size, SKColor color, float depth = 0)
    {
        using var eye = Paths.Make(path =>
        {
            foreach (var scale in new[] { 1, 0.8f })
                using (var lids = Paths.Parse("M-50 0C-26 -36 26 -36 50 0C26 36 -26 36 -50 0Z", scaleX: scale))
                    path.AddPath(lids);
            path.AddCircle(0, 0, 17);
            path.AddCircle(6, -6, 5);
        }, SKPathFillType.EvenOdd);
        p.Engrave(eye, x, y, size / 100, color, depth: depth);
    }

    /// <summary>A pad of blank sheets under a coloured head.</summary>
    public static Figure Notepad(SKColor head) => new(new SKRect(-80, -108, 84, 112), p =>
    {
        for (var i = 4; i >= 0; i--)
            p.Form(new SKRect(-78 + i, -104 + i * 1.4f, 78 + i, 104 + i * 1.6f), Paper.Lit(-0.04f * i), 3);
        p.Form(new SKRect(-80, -108, 80, -78), new Material(head, Grain.Leather, 0.6f, 0.4f), 4);
        p.Engrave("game-icons:hospital-cross", -58, -93, 18, new(255, 244, 230), depth: 0);
        for (var i = 1; i < 7; i++)
            p.Line(-64, -78 + i * 26, 64, -78 + i * 26, new SKColor(150, 180, 196).Fade(0.7f), 1.6f);
    });

    /// <summary>A dark film with a hand on it.</summary>
    public static Figure Film() => new(new SKRect(-86, -104, 86, 104), p =>
    {
        p.Form("M-86 -104L66 -104L86 -84L86 104L-86 104Z", new Material(new(34, 48, 78), Grain.None, Gloss: 0.18f), 2.4f, 2);
        p.Print("game-icons:hand", 0, 4, 150, new SKColor(168, 210, 232).Fade(0.35f));
        p.Print("game-icons:hand", 0, 4, 130, new SKColor(196, 228, 240).Fade(0.5f));
        using var shine = Paths.Polygon(new(-86, -104), new(-10, -104), new(-86, 20));
        p.Fill(shine, SKColors.White.Fade(0.12f));
    });

    /// <summary>A chart for eyes, rolled up between two rods.</summary>
    public static Figure RolledChart() => new(new SKRect(-36, -196, 36, 0), p =>
    {
        p.Form(new SKRect(-26, -190, 26, -6), Paper with { Gloss = 0.16f }, 8, upright: true);
        p.Form("M6 -186C22 -184 26 -120 24 -8L10 -8Z", Paper.Lit(-0.16f), 2);
        foreach (var y in new[] { -196f, -14 })
        {
            p.Form(new SKRect(-32, y, 32, y + 14), Material.Oak with { Gloss = 0.3f }, 6);
            foreach (var x in new[] { -32f, 32 })
                p.Ball(x, y + 7, 7, Material.Brass);
        }
        p.Form(new SKRect(-28, -108, 28, -88), new Material(new(206, 96, 116), Grain.Cloth, 0.5f), 3, upright: true);
        p.Eye(0, -140, 34, new(92, 66, 100));
    });

    /// <summary>A yellow sheet with three waves and a teacup.</summary>
    public static Figure Note() => new(new SKRect(-72, -90, 72, 90), p =>
    {
        p.Form("M-70 -88L70 -88L72 66L48 90L-72 88Z", new Material(new(252, 230, 150), Grain.Paper, 1, 0.4f), 2, 2);
        p.Form("M72 66L48 90L46 62Z", new Material(new(226, 196, 110), Grain.Paper), 1.6f, 1);
        for (var i = 0; i < 3; i++)
            p.Wave(-54, 54 - i * 14, -52 + i * 34, 20, 4);
        p.Engrave("game-icons:coffee-cup", -28, 56, 42, Ink, depth: 0);
        p.Form(new SKRect(-12, -98, 12, -76), SurgeryMaterials.PinkEnamel, 8);
    });

    /// <summary>An envelope. Where a stamp should be, the paper is a shade paler.</summary>
    public static Figure Envelope() => new(new SKRect(-110, -72, 110, 72), p =>
    {
        var paper = Material.Parchment;
        p.Form(new SKRect(-110, -72, 110, 72), paper, 5);
        using (var flap = Paths.Parse("M-110 -70L-12 14C-4 20 4 20 12 14L110 -70"))
            p.Line(flap, Tone.Shade.Fade(0.28f), 2.6f);
        p.Fill(new SKRect(66, -60, 98, -22), new SKColor(255, 250, 236).Fade(0.6f), 2);
        p.Wave(-64, 40, 42, 20, 4);
    });

    /// <summary>A small book with a bandaged knee on its cover.</summary>
    public static Figure BandageBook() => new(new SKRect(-78, -104, 84, 106), p =>
    {
        p.Form(new SKRect(-70, -96, 84, 106), Material.Leather.Of(new(150, 58, 74)), 6);
        p.Form(new SKRect(-72, -100, 80, 101), Paper.Lit(-0.08f), 3);
        var cover = new SKRect(-78, -104, 74, 96);
        p.Shape(cover, Material.Leather.Of(new(206, 88, 104)), 7);
        p.Raise(cover, 3, 7);
        p.Fill(new SKRect(-78, -104, -58, 96), new SKColor(120, 40, 58).Fade(0.6f), 5);
        using (var field = Paths.Circle(8, -14, 56))
            p.Form(field, SurgeryMaterials.Cream, 2, 1);
        p.Engrave("game-icons:knee-bandage", 8, -14, 86, new(150, 58, 74), depth: 0);
        p.Line(-30, 66, 46, 66, SurgeryMaterials.Cream.Color, 5);
    });

    /// <summary>An album for few photographs, tied with a ribbon.</summary>
    public static Figure Album() => new(new SKRect(-106, -80, 106, 82), p =>
    {
        p.Form(new SKRect(-100, -74, 106, 82), Paper.Lit(-0.14f), 4);
        p.Form(new SKRect(-106, -80, 100, 76), Material.Linen.Of(new(120, 172, 160)), 7);
        using (var oval = Paths.Oval(new SKRect(-52, -52, 46, 44)))
        {
            p.Form(oval, SurgeryMaterials.Cream, 2.4f, 1);
            p.Line(oval, Material.Gilt.Color, 3);
        }
        p.Engrave("game-icons:lighthouse", -3, -4, 70, new(92, 108, 130), depth: 0);
        p.Form(new SKRect(64, -82, 78, 78), new Material(new(236, 196, 84), Grain.Cloth, 0.5f), 2, upright: true);
    });
}
