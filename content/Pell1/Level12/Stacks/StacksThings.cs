using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands between the books. Each is drawn from its upper left corner, large enough to be looked at from
/// near.</summary>
internal static class StacksThings
{
    private static readonly Material Brass = Material.Brass,
        Bronze = Material.Copper.Of(new(168, 122, 72)), Walnut = Material.Walnut;

    /// <summary>A brass owl that likes to play; 300 wide and 360 high.</summary>
    public static void Owl(Painter p)
    {
        foreach (var way in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(way, 1, 150, 0)))
            {
                p.Form("M156 88C200 40 236 30 262 12C262 60 248 96 226 118Z", Brass, 4, 3);
                p.Form("M214 150C262 170 276 250 244 322C222 316 206 290 204 250Z", Brass.Lit(-0.14f), 5, 5);
            }
        p.Form("M150 62C214 62 248 108 242 196C238 282 204 340 150 342C96 340 62 282 58 196C52 108 86 62 150 62Z", Brass, 7,
            6, upright: true);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 4 + row % 2; i++)
            {
                var (x, y) = (150 + (i - (3 + row % 2) / 2f) * 34, 216 + row * 26);
                p.Line(Paths.Parse($"M{x - 15} {y}C{x - 13} {y + 20} {x + 13} {y + 20} {x + 15} {y}"), Tone.Shade.Fade(0.6f), 4);
            }
        foreach (var x in new[] { 108f, 192 })
        {
            p.MetalRing(x, 142, 47, 33, Brass.Lit(0.12f));
            p.Ball(x, 142, 33, new(new(58, 150, 132), Grain.None, Gloss: 0.8f));
            p.Fill(Paths.Circle(x, 142, 14), Tone.Shade);
            p.Fill(Paths.Circle(x - 9, 130, 6), SKColors.White);
        }
        p.Form("M150 152L170 176L150 210L130 176Z", Bronze.Lit(0.1f), 4, 4);
        foreach (var x in new[] { 108f, 192 })
            for (var toe = -1; toe <= 1; toe++)
                p.Form(Paths.Rect(x + toe * 17 - 8, 328, 16, 30), Bronze, 7, upright: true);
    }

    /// <summary>Everywhere at once; 240 wide and 290 high.</summary>
    public static void GlobeStand(Painter p)
    {
        p.Form("M104 226L136 226L146 268L94 268Z", Brass, 4, upright: true);
        p.Form("M52 284C52 258 188 258 188 284Z", Walnut.Lit(0.1f), 5, 5);
        using var ring = Paths.Parse("M120 6A116 116 0 0 1 120 238");
        p.Line(ring, Brass.Color.Lit(-0.5f), 15);
        p.Line(ring, Brass.Color, 11);
    }

    /// <summary>A flat map of the world about (0, 0), with a radius of 100. It can be turned.</summary>
    public static void GlobeMap(Painter p)
    {
        using var sea = Paths.Circle(0, 0, 100);
        p.Fill(sea, new(226, 180, 100));
        using (p.Inside(sea))
            p.Print("game-icons:earth-africa-europe", 0, 0, 204, new(46, 122, 136));
        p.Line(sea, new(30, 74, 90), 4);
    }

    public static readonly SKRect OpenDrawer = new(252, 204, 360, 274);

    /// <summary>Cards of all readers; 480 wide and 600 high. One drawer stands open.</summary>
    public static void CardDrawers(Painter p)
    {
        p.Form(new SKRect(0, 14, 480, 600), Walnut.Lit(0.04f), 8);
        p.Moulding(new SKRect(-12, 0, 492, 30), Walnut.Lit(0.2f));
        for (var i = 0; i < 24; i++)
        {
            var r = new SKRect(18, 42, 462, 574).Cell(i, 4, 6, 10);
            p.Panel(r, Material.Oak.Lit(-0.06f), 5);
            p.Plate(Paths.Rect(r.MidX - 26, r.Top + 16, 52, 22), Brass, 3, 2);
            p.Fill(Paths.Rect(r.MidX - 21, r.Top + 20, 42, 14), Material.Parchment.Color);
            p.Ball(r.MidX, r.Bottom - 20, 7, Brass);
        }
        p.Fill(OpenDrawer.Shrink(-6), Tone.Shade, 4);
        for (var i = 0; i < 7; i++)
            p.Form(Paths.Rect(OpenDrawer.Left + 6 + i * 1.5f, OpenDrawer.Top - 30 + i * 6, OpenDrawer.Width - 14, 50),
                Material.Parchment.Lit(-0.2f + i * 0.04f), 3);
        p.Form(Paths.Rect(OpenDrawer.Left - 12, OpenDrawer.Top + 28, OpenDrawer.Width + 24, 84), Material.Oak.Lit(0.06f), 5);
        p.Plate(Paths.Rect(OpenDrawer.MidX - 32, OpenDrawer.Top + 46, 64, 24), Brass, 3, 2);
        p.Ball(OpenDrawer.MidX, OpenDrawer.Top + 90, 9, Brass);
    }

    /// <summary>A round bronze door, 440 wide and high. An owl looks out of it.</summary>
    public static void RoundDoor(Painter p)
    {
        using (var frame = Paths.Circle(220, 220, 218))
            p.Form(frame, Material.Iron.Lit(0.1f), 8, 10);
        for (var i = 0; i < 16; i++)
            p.Rivet(220 + MathF.Cos(i / 16f * MathF.Tau) * 204, 220 + MathF.Sin(i / 16f * MathF.Tau) * 204, 7, Bronze);
        RoundLeaf(p);
    }

    /// <summary>What swings in its frame.</summary>
    public static void RoundLeaf(Painter p)
    {
        using (var leaf = Paths.Circle(220, 220, 190))
        {
            p.Form(leaf, Bronze, 8, 6);
            p.Hollow(leaf, 16, 0.5f);
        }
        foreach (var radius in new[] { 158f, 98 })
            p.Sink(Paths.Circle(220, 220, radius), 6);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 8f * MathF.Tau);
            p.Engrave("game-icons:open-book", 220 + cos * 129, 220 + sin * 129, 42, new(76, 44, 34), depth: 3);
        }
        p.Engrave("game-icons:owl", 220, 220, 150, new(76, 44, 34), depth: 4);
    }

    /// <summary>Somebody ate between two shelves, and forgot it there; 400 wide and 280 high.</summary>
    public static void PicnicBasket(Painter p, bool hasCorkscrew)
    {
        p.Strand("M60 130C60 -30 340 -30 340 130", Material.Oak.Color.Lit(0.1f), 20);
        p.Drape("M24 118C90 84 310 84 376 118C384 150 360 168 340 160C290 176 110 176 60 160C40 168 16 150 24 118Z",
            Material.Linen.Of(new(238, 226, 206)), 12, "M120 96C126 120 116 150 122 166", "M270 96C262 120 276 150 268 166");
        for (var i = 0; i < 9; i++)
            p.Fill(Paths.Rect(36 + i * 38, 112, 17, 22), new SKColor(196, 60, 52).Fade(0.8f));
        if (hasCorkscrew)
            p.Put(LibraryThings.Corkscrew with { Turn = 64 }, 210, 150, 96, Footing.Free);
        using var body = Paths.Parse("M20 138L380 138L350 270C270 284 130 284 50 270Z");
        p.Form(body, Material.Oak, 7, 8);
        using (p.Inside(body))
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 15; i++)
                    p.Form(Paths.Rect(4 + i * 27 + row % 2 * 13, 142 + row * 23, 24, 20),
                        Material.Oak.Lit((i + row) % 2 * 0.16f - 0.06f), 8);
    }

    /// <summary>It hangs on a rail; 190 wide and 720 high. One wheel is missing.</summary>
    public static void Ladder(Painter p, bool hasWheel)
    {
        p.Ladder(new SKRect(22, 8, 168, 676), Material.Oak.Lit(0.1f));
        foreach (var x in new[] { 34f, 156 })
        {
            if (x < 100 || hasWheel)
                p.Put(LibraryThings.BrassWheel, x, 716, 64, Footing.Free);
            else
                p.Ball(x, 684, 9, Material.Steel);
        }
    }
}
