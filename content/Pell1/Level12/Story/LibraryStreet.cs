/*
 * Paints a street with a lit window and, as parts of their own, the figures, the bell and the
 * paper that a film lays over it. Furnish builds the ground from far to near: sky, neighbours,
 * facade, street. Window is the shared measure for the arch, the glow, the middle bar and the
 * clipping of the two figures indoors. The posed sculptures are made once as static fields and
 * only placed and turned when a part is painted.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The library from the street, after the rain. One tall window is lit, and somebody has waited below the porch.</summary>
internal sealed class LibraryStreet : Room
{
    /// <summary>
    /// 420 wide and 434 high, with its middle at x 850. Some numbers below rest on it without
    /// reading it: the bell stands at y 604, the sill starts at 602 and the glazing bars are 420
    /// long. If the window moves, they must follow.
    /// </summary>
    private static readonly SKRect Window = new(640, 170, 1060, 604);

    private static readonly Material Stone = Material.Granite.Of(new(118, 128, 146));

    /// <summary>A slip of paper in her open hand.</summary>
    private static readonly Sculpture Reading = Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(12, -112, 36), RightGrip = 0.16f, Nod = 8, Look = -14, Face = Feeling.Surprised,
    }, (c, _) =>
    {
        // Placed to suit the hand: RightHand is at 12, -112, 36 and the paper at 12, -120, 47. If
        // one moves, the other must too.
        using var slip = c.At(12, -120, 47, 0, -50);
        c.Block(Material.Parchment.Of(new(250, 240, 214)), default, new(13, 18, 0.8f), 0.3f);
    });

    private static readonly Sculpture Asked = Puppets.MissQuill.In(Pose.Standing with { Nod = 12, Face = Feeling.Glad });

    /// <summary>His hair has a tuft that nobody can comb.</summary>
    private static readonly Sculpture Asking = (Puppets.Mum with
    {
        Over = null, Size = 0.66f, HeadSize = 1.3f, Head = (c, him) =>
        {
            // Drawn in place of the usual head, for this copy alone: the with expression leaves
            // Puppets.Mum as it was. Size 0.66 with HeadSize 1.3 turns the grown figure into a
            // child, small with a large head.
            c.Ball(him.Hair, new(0, -5, -3), new Vector3(14, 13, 13));
            foreach (var (x, turn) in new[] { (-2f, -34f), (0, 4), (2, 36) })
                using (c.At(x, -16, -2, 0, 0, turn))
                    c.Rod(him.Hair, 2.4f, 0.6f, 2, default, new(0, -9, 0));
        },
    }).In(Pose.Standing with { RightHand = new(14, -122, 34), Nod = -10, Face = Feeling.Glad });

    private static readonly LibraryStreet View = new();
    public static Painting Ground { get; } = View.Background("street");
    public static Painting MissQuillBehindTheWindow { get; } =
        View.Part("miss-quill-behind-the-window");
    public static Painting BellBehindTheWindow { get; } = View.Part("bell-behind-the-window");
    public static Painting ButtonBelowThePorch { get; } = View.Part("button-below-the-porch");
    public static Painting VelmiraWithTheSlip { get; } = View.Part("velmira-with-the-slip");
    public static Painting BackOfTheSlip { get; } = View.Part("back-of-the-slip");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(22, 36, 84), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(178, 180, 190), new(160, 160, 172));
        s.Lamp(850, 430, 200, new(255, 206, 130), 0.8f, reach: 420, size: 90);
        s.OnBack(p =>
        {
            // The sky stops at 560. What lies lower is left for the houses, the facade and the
            // street to cover, so they must come after it and reach far enough down.
            var sky = new SKRect(0, 0, 1920, 560);
            p.Blend(sky, new(140, 190, 248), new(255, 236, 206));
            p.Clouds(new SKRect(0, 20, 1920, 220), 6, new(250, 226, 206, 200), 460, p.Dice(sky));
            Neighbours(p);
            Facade(p);
            Street(p);
        });
        s.OnBack(p => p.Later(q => q.Glow(Window.MidX, Window.MidY, 420, new(255, 196, 110), 0.35f)));
        s.Apart("button-below-the-porch", p => p.PutAt(ButtonTheMonkey.Sitting().Seen(-24), 1430, 884, 4.2f));
        s.Apart("velmira-with-the-slip", p => p.PutAt(Reading.Seen(42), 420, 1010, 3.3f));
        s.Apart("back-of-the-slip",
            p =>
            {
                using var slip = Paths.Parse("M1146 158L1606 144L1614 312L1582 324L1546 314L1502 328L1456 316L1406 332L1352 320L1296 336L1240 324L1186 338L1140 328Z");
                p.Form(slip, Material.Parchment.Of(new(255, 246, 222)), 6, 18);
                p.Shining(slip, 0.4f);
                p.Ball(1376, 168, 13, Makings.Glaze(Makings.Red));
            });
        s.Apart("bell-behind-the-window", p =>
        {
            // Boy and bell belong behind the middle bar, but this part is laid over a ground that
            // already shows it. So Bar is drawn once more, on top of them.
            SmallBoy(p);
            p.Put(LibraryFinds.DeskBell, 838, 604, 76);
            Bar(p);
            p.Later(q => q.Glow(838, 560, 120, new(255, 230, 160), 0.2f));
        });
        s.Apart("miss-quill-behind-the-window", p =>
        {
            // She looks at who has rung.
            using var within = p.Inside(Window);
            p.PutAt(Asked.Seen(-38), 948, 872, 3.2f, Footing.Free);
        });
    }

    /// <summary>He can just reach it.</summary>
    private static void SmallBoy(Painter p)
    {
        // He is placed at y 796 and Miss Quill at 872, both far below the window's lower edge at
        // 604. Without the clipping they would be painted over the wall.
        using var within = p.Inside(Window);
        p.PutAt(Asking.Seen(40), 742, 796, 3.2f, Footing.Free);
    }

    private static void Bar(Painter p) => p.Line(Window.MidX, Window.Top, Window.MidX, Window.Bottom, new(74, 44, 40), 8);

    /// <summary>Narrow houses that lean on the library.</summary>
    private static void Neighbours(Painter p)
    {
        foreach (var (x, top, width, shade) in new[] { (-30f, 300f, 170f, -0.1f), (130, 380, 150, 0.06f),
            (1640, 340, 160, 0f), (1790, 260, 170, -0.12f) })
        {
            // Houses side by side overlap by 10, as -30 + 170 = 140 and the next starts at 130.
            // The facade, painted later from 260 to 1660, covers the inner edges of the second and
            // third, so no sky shows between.
            p.Form(Paths.Polygon(new(x, 920), new(x, top), new(x + width / 2, top - 90),
                new(x + width, top), new(x + width, 920)),
                Material.Brick.Of(new(112, 104, 128)).Lit(shade), 4);
            // Two columns in four rows. Both columns keep 26 from their wall whatever the width:
            // with 170, the second runs from 110 to 144. i % 5 == 1 holds for 1 and 6, so two
            // windows of each house are lit.
            for (var i = 0; i < 8; i++)
                p.Fill(Paths.Rect(x + 26 + i % 2 * (width - 86), top + 40 + i / 2 * 120, 34, 56),
                    i % 5 == 1 ? new(255, 214, 140) : new SKColor(58, 66, 98), 3);
        }
    }

    private static void Facade(Painter p)
    {
        p.Blocks(new SKRect(260, 60, 1660, 860), Stone, 150, 74, 6);
        p.Moulding(new SKRect(230, 20, 1690, 74), Stone.Lit(0.16f));
        p.ClockFace(430, 240, 62, 12);        // ten to nine is long ago
        using (var frame = Paths.Arch(Window.Shrink(-30), 220))
            p.Form(frame, Material.Walnut.Lit(0.06f), 8, 12, upright: true);
        using (var glass = Paths.Arch(Window, 200))
        {
            p.Blend(glass, new(0, Window.Top), new(0, Window.Bottom), new(255, 214, 140), new(255, 236, 190), new(236, 170, 96));
            using (p.Inside(glass))
                for (var row = 0; row < 4; row++)
                    p.Fill(Paths.Rect(Window.Left, Window.Top + 60 + row * 100, 420, 8), new SKColor(150, 86, 50).Fade(0.5f));
            p.Shining(glass, 0.9f);
            using (p.Inside(glass))
                Bar(p);
        }
        p.Form(new SKRect(Window.Left - 50, 602, Window.Right + 50, 646), Material.Walnut, 6);
        p.Door(new SKRect(1222, 430, 1322, 830), LibraryLight.Green, rise: 40, panels: 2);
        p.Form("M1180 400L1500 400L1530 440L1160 440Z", Stone.Lit(0.2f), 6, 16);
    }

    private static void Street(Painter p)
    {
        // Each step lies 24 lower and reaches 50 further on both sides; a height of 26 lets them
        // overlap by 2. The last ends at 914, and the ground, painted next from 906, covers its
        // foot.
        for (var i = 0; i < 3; i++)
            p.Form(new SKRect(300 - i * 50, 840 + i * 24, 1620 + i * 50, 866 + i * 24), Stone.Lit(0.2f - i * 0.04f), 4);
        p.FloorGround(new SKRect(0, 906, 1920, 1080), 300, (q, r) => q.Blocks(r, Stone.Of(new(96, 106, 130)), 74, 44, 5), 1.7f);
        foreach (var (x, y, half) in new[] { (520f, 1000f, 210f), (1180, 970, 170), (1560, 1040, 240), (860, 1050, 130) })
        {
            // Half as high as 0.12 of the full width would be tall each way, so it looks flat on
            // the ground: the first is 420 wide and about 50 high.
            using var puddle = Paths.Oval(new SKRect(x - half, y - half * 0.12f, x + half, y + half * 0.12f));
            p.Blend(puddle, new(x - half, y), new(x + half, y), new(140, 166, 200, 200),
                new(255, 216, 150, 210), new(150, 176, 208, 200));
            p.Shining(puddle, 0.8f);
        }
    }
}
