/*
 * Paints a tin shaft in perspective, with its far end and one seam as loose parts that a cutscene
 * can enlarge. Everything is measured from Far, the middle of the picture, so that growing about
 * that point looks like coming nearer. Tube paints the still walls, End the grille with the room
 * behind it, and Seam a frame of rivets together with the sheet of tin that follows it. Sheet
 * works in the coordinates that Seam has set and must be called from within them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>On hands and knees through a shaft of tin. It ends where a red lamp burns.</summary>
internal sealed class InTheShaft : Room
{
    /// <summary>All runs towards the middle.</summary>
    private static readonly SKPoint Far = new(960, 540);

    private static readonly Material Tin = ClinicLight.Steel.Of(new(112, 132, 142));

    private static readonly InTheShaft View = new();
    public static Painting Ground { get; } = View.Background("in-the-shaft");
    public static Painting ShaftEnd { get; } = View.Part("shaft-end");
    public static Painting ShaftSeam { get; } = View.Part("shaft-seam");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(8, 20, 50), Contrast: 0.24f, Bloom: 0.6f, Corners: 0.7f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(96, 116, 136), new(84, 104, 128));
        s.Lamp(Far.X, Far.Y, 200, new(255, 170, 140), 0.8f, reach: 620, size: 120);
        s.OnBack(Tube);
        s.Apart("shaft-end", End);
        // Seam has an optional second parameter, so it cannot be handed over by its bare name as
        // Tube and End are.
        s.Apart("shaft-seam", p => Seam(p));
    }

    /// <summary>Four walls of tin and a dark end.</summary>
    internal static void Tube(Painter p)
    {
        // The walls run from the picture's corners to a hole 160 wide and 92 high about Far.
        // Ceiling, floor, left and right have different light, which alone tells them apart.
        foreach (var (outline, light) in new[] { ("M0 0L1920 0L1040 494L880 494Z", -0.36f),
            ("M0 1080L1920 1080L1040 586L880 586Z", 0.02f), ("M0 0L880 494L880 586L0 1080Z", -0.2f),
            ("M1920 0L1040 494L1040 586L1920 1080Z", -0.14f) })
            using (var side = Paths.Parse(outline))
                p.Shape(side, Tin.Lit(light));
        for (var i = -2; i <= 2; i++)       // dust, swept aside by whoever crawled here before
            p.SoftLine(Paths.Parse($"M{960 + i * 300} 1080L{960 + i * 24} 590"), new SKColor(30, 44, 60).Fade(0.4f), 12, 8);
        p.Fill(new SKRect(880, 494, 1040, 586), new(20, 28, 44));
    }

    /// <summary>A grille, and behind it a short bed and a red lamp.</summary>
    internal static void End(Painter p)
    {
        // 320 by 184, twice the hole in Tube. The cutscene begins at scale 0.54, which gives about
        // 173 by 99, just enough to cover the hole.
        var end = new SKRect(Far.X - 160, Far.Y - 92, Far.X + 160, Far.Y + 92);
        using var light = Paths.Box(end);
        p.Blend(light, new SKPoint(0, end.Top), new SKPoint(0, end.Bottom), new(92, 118, 178), new(176, 200, 232));
        using (p.Inside(light))
        {
            // Odd rows are moved left by half a step, 19 of 38. Nine columns still reach the right
            // edge: 9 * 38 - 19 = 323, less the joint of 3, makes the full 320.
            for (var row = 0; row < 4; row++)           // white tiles down to a dark floor
                for (var column = 0; column < 9; column++)
                    p.Fill(Paths.Rect(end.Left + column * 38 - row % 2 * 19, end.Top + row * 32 + 2, 35, 29), new SKColor(226, 236, 246).Fade(0.3f));
            p.Blend(new SKRect(end.Left, Far.Y + 34, end.Right, end.Bottom), new(70, 86, 128), new(44, 54, 92));
            p.PutAt(WardThings.SmallBed.Seen(24, 10), Far.X - 52, Far.Y + 66, 1.1f, Footing.Free);
            p.Form(Paths.Rect(Far.X + 56, Far.Y + 18, 52, 50), Material.Oak, 4);
            p.PutAt(WardThings.Lighthouse(isLit: false), Far.X + 82, Far.Y + 19, 1.7f, Footing.Free);
            // The bars come after the furniture because they stand in front of it.
            for (var y = end.Top + 20; y < end.Bottom; y += 36)
                p.Form(Paths.Rect(end.Left, y, end.Width, 9), Tin.Lit(-0.3f), 2);
        }
        p.Shining(light, 0.8f);
        p.Line(light, Tin.Color.Lit(-0.4f), 10);
        // The glow is called for outside the clip, so that its red can spill over the edge of the
        // opening into the shaft.
        p.Later(q => q.Glow(Far.X + 70, Far.Y, 190, ClinicLight.Red, 0.55f));
    }

    /// <summary>From this seam to the next one: rivets along the edges, and a grille through which the moon comes in.</summary>
    private static void Sheet(Painter p)
    {
        // Reach counts in half sizes of the seam: 1 is the seam itself, more is nearer to the
        // viewer. Multiplying by 1.09 widens the gaps as they come nearer; 1.12, 1.22, 1.33, 1.45
        // and 1.58 give five rivets on each of the four edges.
        for (var reach = 1.12f; reach < 1.66f; reach *= 1.09f)
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                p.Ball(x * 480 * reach, y * 270 * reach, 6 * reach, Material.Brass.Lit(-0.1f));
        // A point on the left wall: high runs from -1 at the ceiling to 1 at the floor, at
        // whatever depth. Wall(1.2, -0.6) is (-576, -194.4). Lines of equal high therefore run
        // towards Far.
        SKPoint Wall(float reach, float high) => new(-480 * reach, 270 * reach * high);
        SKPoint Ground(float reach, float across) => new(480 * reach * across, 270 * reach);
        void Quad(SKPoint a, SKPoint b, SKPoint c, SKPoint d, SKColor colour, float soft = 0)
        {
            var four = Paths.Parse($"M{a.X} {a.Y}L{b.X} {b.Y}L{c.X} {c.Y}L{d.X} {d.Y}Z");
            if (soft > 0)
                p.SoftFill(four, colour, soft);
            else
                p.Fill(four, colour);
        }
        Quad(Wall(1.17f, -0.66f), Wall(1.5f, -0.66f), Wall(1.5f, 0.14f), Wall(1.17f, 0.14f), Tin.Color.Lit(-0.5f));
        for (var i = 0; i < 5; i++)
        {
            // The slits and their light on the floor use the same reach, 1.2 to 1.47, so each
            // patch lies level with the grille. The last slit ends at 0.065, still inside the dark
            // plate that ends at 0.14.
            var (top, across) = (-0.6f + i * 0.145f, -0.72f + i * 0.15f);
            Quad(Wall(1.2f, top), Wall(1.47f, top), Wall(1.47f, top + 0.085f), Wall(1.2f, top + 0.085f), new(206, 232, 255));
            Quad(Ground(1.2f, across), Ground(1.47f, across), Ground(1.47f, across + 0.09f), Ground(1.2f, across + 0.09f),
                new SKColor(190, 222, 255).Fade(0.5f), 5);
        }
    }

    /// <summary>Where two sheets of tin meet.</summary>
    internal static void Seam(Painter p, float scale = 1)
    {
        // The zero point moves to Far, so scale enlarges the seam about the middle of the shaft.
        using var place = p.At(Far.X, Far.Y, 0, scale);
        var r = new SKRect(-480, -270, 480, 270);
        using var seam = Paths.Box(r);
        // Three strokes on one line, from wide to narrow: the shadow shows at both sides of the
        // tin, and the highlight lies on top.
        p.Line(seam, Tone.Shade, 26);
        p.Line(seam, Tin.Color.Lit(-0.1f), 17);
        p.Line(seam, Tin.Color.Lit(0.4f), 4);
        p.Rivets(r.Shrink(-6), 6, 5, Material.Brass);
        Sheet(p);
    }
}
