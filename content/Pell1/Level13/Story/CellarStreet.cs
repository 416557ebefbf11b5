/*
 * Paints the street outside the cellar window and the steps of Velmira's way in. Furnish builds
 * sky, house, paving, puddles and the closed window into the background and sets the open window
 * and the figures apart under names, which the static properties ask of the one shared View.
 * Standing and HeadFirst turn poses into sculptures, while Window, Sill and Foot hold house, pane,
 * figures and reflections together. Night and ShadowOfTheNet are cutouts of their own that do not
 * go through View.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>A wet street in the last sun, and at its foot a window in which something green is boiling.</summary>
internal sealed class CellarStreet : Room
{
    /// <summary>
    /// Foot is the y where the house meets the paving, and Corner the x of the house's left edge.
    /// Sill is an x as well: the middle of the cellar window, from which pane, figures and puddles
    /// are measured.
    /// </summary>
    private const float Foot = 800, Corner = 430, Sill = 1180;

    /// <summary>
    /// From x 930 to 1430 and from y 560 to 784, which leaves 16 of wall above the paving.
    /// </summary>
    private static readonly SKRect Window = new(Sill - 250, 560, Sill + 250, Foot - 16);

    private static readonly Material Plaster = Material.Plaster.Of(new(204, 148, 112)), Stone = Material.Granite.Of(new(150, 132, 132));
    private static readonly SKColor Sun = new(255, 176, 96), Brew = new(190, 240, 96);

    /// <summary>
    /// Has to stay above the properties that read it, since static fields are set in the order of
    /// the text.
    /// </summary>
    private static readonly CellarStreet View = new();
    public static Painting Ground { get; } = View.Background("cellar-street");
    public static Painting VelmiraWithTheSlip { get; } = View.Part("velmira-with-the-slip");
    public static Painting VelmiraWalks { get; } = View.Part("velmira-walks");
    public static Painting VelmiraKnocks { get; } = View.Part("velmira-knocks");
    public static Painting VelmiraWaits { get; } = View.Part("velmira-waits");
    public static Painting WindowOpen { get; } = View.Part("cellar-window-open");
    public static Painting HalfIn { get; } = View.Part("velmira-half-in");
    public static Painting HalfInKicking { get; } = View.Part("velmira-half-in-kicking");
    public static Painting ButtonStays { get; } = View.Part("button-stays-outside");

    /// <summary>An hour later. Nobody sits at the window any more.</summary>
    public static Painting Night { get; } = Cutout.Of("street-at-night", 1920, 1080, p =>
    {
        using var paint = new SKPaint();
        // A veil and not a picture: its alpha grows from 30 at the window to 150 at 360 units and
        // 214 at 900, and Clamp keeps that last value beyond. What lies below stays visible, most
        // of all around the window.
        paint.Shader = SKShader.CreateRadialGradient(new(Sill, 720), 900, [new(14, 16, 54, 30), new(14, 16, 54, 150), new(12, 14, 48, 214)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
        p.Canvas.DrawRect(SKRect.Create(1920, 1080), paint);
    }, brightness: 1);

    /// <summary>Somebody with a hat and a net on a pole, larger than the houses.</summary>
    public static Painting ShadowOfTheNet { get; } = Cutout.Of("shadow-of-the-net", 980, 1000, p =>
    {
        var dark = new SKColor(10, 8, 34, 190);
        using var all = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 5) };
        // Everything up to Restore is collected in one layer and blurred together there. Without
        // the matching Restore the shapes would not reach the picture at this point.
        p.Canvas.SaveLayer(all);
        p.Fill(Paths.Parse("M120 1000L150 560C160 470 230 440 300 440C370 440 430 470 440 560L470 1000Z"), dark);
        p.Fill(Paths.Oval(new SKRect(212, 290, 386, 470)), dark);
        p.Fill(Paths.Parse("M130 350C200 320 220 300 226 240C234 190 366 190 374 240C380 300 400 320 470 350C380 372 220 372 130 350Z"), dark);
        p.Line(430, 700, 760, 150, dark, 22);
        using (var ring = Paths.Oval(new SKRect(690, 40, 950, 190)))
            p.Line(ring, dark, 20);
        // Nine strings and nine cross strings make a net that narrows downwards. The first string
        // runs from (700, 130) to (790, 422), the middle one from (824, 130) to (822, 470), so the
        // bag is deepest in the middle. The cross strings shrink from 234 wide to 58.
        for (var i = 0; i <= 8; i++)
        {
            p.Line(700 + i * 31, 130, 790 + i * 8, 470 - MathF.Abs(i - 4) * 12, dark, 5);
            p.Line(706 + i * 9, 150 + i * 38, 940 - i * 13, 150 + i * 38, dark, 5);
        }
        p.Canvas.Restore();
    }, brightness: 1);

    /// <summary>
    /// Wider and higher than the 1920 by 1080 of the veil, so that walls and ceiling stay out of
    /// sight and the street seems open.
    /// </summary>
    protected override Stage Stage { get; } = new(Left: -400, Ceiling: -400, Right: 2300, Floor: Foot) { Eye = new SKPoint(960, 470) };

    protected override Finish Finish { get; } = new(new SKColor(40, 20, 80), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 134, 168), new(120, 112, 150));
        s.Lamp(120, 360, 500, Sun, 1.2f, reach: 900, size: 120);
        s.Lamp(Sill, 700, 130, Brew, 1.1f, reach: 230, size: 90);
        s.OnBack(Sky);
        s.OnBack(House);
        s.Floor((p, r) => p.Bricked(r, Stone.Of(new(126, 114, 130)) with { IsMatt = true }, 92, 56, odd: 999));
        // Puddles paints in the measures of the floor, x and depth, and the plane brings it into
        // perspective.
        s.On(s.Stage.FloorPlane, new SKRect(-400, 0, 2300, 900), Puddles);
        s.OnBack(p => Pane(p, isOpen: false));
        // The same method paints both states of the window in the same place, so this part can
        // cover the closed one.
        s.Apart("cellar-window-open", p => Pane(p, isOpen: true));
        s.Furnish(Furniture.BottleCrate, 1640, 90, -16);
        s.Furnish(Furniture.UmbrellaChurn, 560, 70, 10);
        s.Apart("velmira-with-the-slip", () => s.Furnish(Standing(Reading, true), 800, 330, 48));
        s.Apart("velmira-walks", () => s.Furnish(Standing(Pose.Walking with { Face = Feeling.Calm }, true), 640, 330, 62));
        // Knocking differs from waiting only in the right hand and its grip, and both stand on the
        // same spot. Exchanging the two overlays therefore moves just the arm.
        s.Apart("velmira-knocks", () => s.Furnish(Standing(Kneeling with { RightHand = new(22, -66, 40), RightGrip = 1 }, false), 1030, 220, 142));
        s.Apart("velmira-waits", () => s.Furnish(Standing(Kneeling, false), 1030, 220, 142));
        // Two overlays with the legs exchanged; shown in turn they make her kick. They hang at y
        // 716, within the window's height.
        s.Apart("velmira-half-in", () => s.PutIn(HeadFirst(0), Sill, Foot - 84, 60));
        s.Apart("velmira-half-in-kicking", () => s.PutIn(HeadFirst(1), Sill, Foot - 84, 60));
        s.Apart("button-stays-outside", () => s.Furnish(ButtonTheMonkey.Sitting(), Sill + 150, 110, 200));
    }

    /// <summary>Bent down, a hand on her knee: what smells like that?</summary>
    private static readonly Pose Reading = Pose.Standing with { Lean = 13, RightHand = new(19, -104, 36), RightGrip = 0.16f, Nod = 6, Face = Feeling.Surprised };

    /// <summary>
    /// Heights are negative upwards from the ground: the hips are at 48 and the right foot, set
    /// back by 30, is raised to 12. The waiting part uses this as it is, and the knocking part
    /// copies it.
    /// </summary>
    private static readonly Pose Kneeling = Pose.Standing with
    {
        Hips = new(0, -48, 0), Lean = 16, LeftFoot = (new(-9, -8, 20), 0), RightFoot = (new(9, -12, -30), 60), LeftHand = new(-18, -52, 26), RightHand = new(20, -50, 24),
    };

    /// <summary>
    /// Poses the puppet and then hangs extras on it, using the joints that the pose yields. Button
    /// comes along only if withButton is set, which leaves him out while she kneels.
    /// </summary>
    private static Sculpture Standing(Pose pose, bool withButton) => Puppets.Velmira.In(pose, (c, joints) =>
    {
        // The slip lies close to the right hand of Reading. The comparison is with that very pose,
        // so a changed copy of it would get neither slip nor the shy shift below.
        if (pose == Reading)
            using (c.At(20, -113, 44, -40, -24))
                c.Block(Material.Parchment.Of(new(250, 240, 214)), default, new(13, 18, 0.8f), 0.3f);
        if (!withButton)
            return;
        // How far the shoulders come forward when she bends: for a lean of 13 degrees, sin(13°) *
        // 52 is about 11.7. Button then sits at 11.7 - 2 - 13 = -3.3 from her hips, further back
        // than on the other walks.
        var back = MathF.Sin(pose.Lean * MathF.PI / 180) * 52;
        var shy = pose == Reading ? 13 : 0;                 // behind her he feels safer
        using var shoulder = c.At(-17, joints.Hips.Y - 56 + shy * 0.4f, joints.Hips.Z + back - 2 - shy, 20, scale: 0.9f);
        c.Put(ButtonTheMonkey.Sitting());
    });

    /// <summary>Mind the step.</summary>
    private static Sculpture HeadFirst(int kick) => new(c =>
    {
        // The pose stays a standing one. The outer step turns it round and tips it by 84 degrees,
        // almost flat, and the inner one shifts it by 60 first, so that it tips about a point near
        // her middle and not about her feet. The order of the two matters.
        using var inside = c.At(0, 0, 20, 180, 84);
        using var middle = c.At(0, 60, 0);
        // One foot is drawn up while the other stays near its place, and kick decides which. Both
        // hands reach up past the head, which is forwards once she is tipped.
        c.Put(Puppets.Velmira.In(Pose.Standing with
        {
            LeftFoot = (new(-9, kick == 0 ? -10 : -30, kick == 0 ? -6 : -34), 30), RightFoot = (new(9, kick == 0 ? -34 : -10, kick == 0 ? -32 : -4), 30),
            LeftHand = new(-9, -104, 16), RightHand = new(9, -104, 16),
        }));
    });

    private static void Sky(Painter p)
    {
        // Runs 60 past the corner of the house. House is painted afterwards and covers the
        // overlap, so no gap shows at the edge.
        var sky = new SKRect(0, 0, Corner + 60, Foot);
        p.Blend(sky, new(96, 96, 176), new(214, 128, 156), new(255, 190, 112));
        p.Clouds(new SKRect(-60, 60, Corner + 60, 360), 6, new(255, 176, 150, 190), 300, p.Dice(sky));
        foreach (var (x, top, width, shade) in new[] { (-40f, 400f, 150f, 0f), (96, 470, 120, 0.1f), (206, 380, 130, -0.08f), (326, 500, 140, 0.06f) })
        {
            p.Form(Paths.Polygon(new(x, Foot), new(x, top), new(x + width / 2, top - 60), new(x + width, top), new(x + width, Foot)), Material.Brick.Of(new(112, 74, 110)).Lit(shade), 3);
            // Two columns and three rows: i % 2 picks the column and the whole-number i / 2 the
            // row. The right column moves with the width, so a house 150 wide has windows at 22
            // and 98 from its left. Numbers 1 and 5 are lit.
            for (var i = 0; i < 6; i++)
                p.Fill(Paths.Rect(x + 22 + i % 2 * (width - 74), top + 34 + i / 2 * 92, 28, 42), i % 4 == 1 ? new(255, 214, 140) : new SKColor(74, 54, 96), 3);
        }
        p.Later(q => q.Glow(60, 430, 420, Sun, 0.7f));
    }

    private static void House(Painter p)
    {
        var front = new SKRect(Corner, -20, 1960, Foot);
        p.Shape(front, Plaster);
        p.Bricked(new SKRect(Corner - 10, 470, 1960, Foot), Stone with { IsMatt = true }, 150, 82, odd: 999);
        p.Moulding(new SKRect(Corner - 18, 452, 1960, 482), Stone.Lit(0.14f));
        // Corner stones alternate between 70 and 54 wide. At 64 high and steps of 70 they leave
        // joints of 6, and the last ends at 464, on the moulding.
        for (var i = 0; i < 7; i++)
            p.Form(Paths.Rect(Corner - 14 + i % 2 * 6, -20 + i * 70, 70 - i % 2 * 16, 64), Stone.Lit(0.1f), 4);
        // Only the middle window is lit and shows glass with a cross. The others get two shutters
        // with a slit of 6 between them.
        foreach (var (x, lit) in new[] { (640f, false), (1010, true), (1380, false) })
        {
            var r = Paths.Rect(x, 40, 170, 300);
            p.Plate(r.Shrink(-16), Stone.Lit(0.16f), 4, 4);
            if (lit)
            {
                using var glass = Paths.Box(r);
                p.Blend(glass, new(0, r.Top), new(0, r.Bottom), new(206, 132, 72), new(240, 184, 110));
                p.Shining(glass, 0.6f);
                p.Line(r.MidX, r.Top, r.MidX, r.Bottom, new(96, 62, 60), 8);
                p.Line(r.Left, r.MidY, r.Right, r.MidY, new(96, 62, 60), 8);
            }
            else
                foreach (var leaf in new[] { r with { Right = r.MidX - 3 }, r with { Left = r.MidX + 3 } })
                {
                    p.Form(leaf, LabLight.Teal.Lit(0.06f), 4);
                    p.Slats(leaf.Shrink(12), LabLight.Teal, 22);
                }
            p.Form(Paths.Rect(r.Left - 24, r.Bottom + 8, r.Width + 48, 22), Stone.Lit(0.2f), 4);
        }
        // The gutter still drips.
        p.Form(Paths.Rect(1740, -20, 34, Foot - 20), Material.Copper.Lit(-0.1f), 15, upright: true);
        foreach (var y in new[] { 120f, 420, 690 })
            p.Form(Paths.Rect(1730, y, 54, 18), Material.Iron.Lit(0.1f), 5);
    }

    /// <summary>The half moon that the store has high under its vault.</summary>
    private static void Pane(Painter p, bool isOpen)
    {
        using (var frame = Paths.Arch(Window.Shrink(-24), 230))
            p.Form(frame, Stone.Lit(0.22f), 8, 8);
        // Pane shape for both states. isOpen picks the brighter colours, leaves out the bars and
        // adds flap and string further down.
        using var glass = Paths.Arch(Window, 206);
        if (isOpen)
            p.Blend(glass, new(0, Window.Top), new(0, Window.Bottom), new(18, 62, 56), new(84, 156, 70), new(214, 220, 110));
        else
            p.Blend(glass, new(0, Window.Top), new(0, Window.Bottom), new(20, 74, 62), new(74, 136, 66), new(196, 200, 100));
        p.Shining(glass, 0.7f);
        using (p.Inside(glass))
        {
            // Glasses at x 996 to 1364 in steps of 92, every second one larger by 34. They stand
            // inside the clip, so whatever passes the arch is cut away.
            foreach (var (i, colour) in new SKColor[] { new(226, 70, 120), new(46, 150, 96), new(96, 140, 226), new(236, 130, 60), new(120, 90, 190) }.Index())
                p.Put(new Sculpture(c => LabGlass.Round(c, new(colour, Grain.None) { Glow = 0.3f })), Window.Left + 66 + i * 92, Window.Bottom - 2, 112 + i % 2 * 34);
            if (!isOpen)
                p.Lay(new(c =>
                {
                    // Bars at 125 to either side of the middle and one in it. Puddles leaves its
                    // dark stripes at the same distances, so move both together.
                    foreach (var x in new[] { -125f, 0, 125 })
                        c.Rod(Material.Iron, 6.4f, 6.4f, 0, new(Window.MidX + x, Window.Top, 8), new(Window.MidX + x, Window.Bottom, 8));
                }));
        }
        p.Hollow(glass, 16, 0.7f);
        if (isOpen)
        {
            // It is hinged at its top. A string goes in.
            using var flap = Paths.Parse($"M{Window.Left - 6} 640C{Window.Left + 60} 500 {Window.Right - 60} 500 {Window.Right + 6} 640L{Window.Right - 20} 600C{Window.Right - 90} 470 {Window.Left + 90} 470 {Window.Left + 20} 600Z");
            p.Form(flap, LabLight.DeepTeal.Lit(0.2f), 6, 10);
            p.Line(Window.MidX + 40, 512, Window.MidX + 70, Window.Bottom - 20, new(236, 216, 180), 4);
        }
        // Outside the clip on purpose: glow and bubbles rise above the window's top at 560, up to
        // y 356, and would be cut off within it.
        p.Later(q =>
        {
            q.Glow(Window.MidX, Window.MidY + 40, 420, Brew, 0.36f);
            foreach (var (x, y, size) in new[] { (1236f, 520f, 17f), (1270, 470, 11), (1222, 432, 14), (1262, 384, 8), (1212, 356, 6), (1150, 508, 8) })
                Bubble(q, x, y, size);
        });
    }

    private static void Bubble(Painter p, float x, float y, float size)
    {
        using var ring = Paths.Circle(x, y, size);
        p.Fill(ring, new SKColor(226, 255, 190).Fade(0.3f));
        // The rim is 14 percent of the size but at least 1.4, so bubbles smaller than 10 keep a
        // visible edge: 17 gives 2.38, 6 gives 1.4.
        p.Line(ring, new SKColor(240, 255, 214).Fade(0.8f), MathF.Max(1.4f, size * 0.14f));
        using var shine = Paths.Circle(x - size * 0.36f, y - size * 0.36f, size * 0.2f);
        p.Fill(shine, SKColors.White.Fade(0.9f));
    }

    /// <summary>The window lies on the paving, with its bars, and wet stones hold some of the sky.</summary>
    private static void Puddles(Painter p) => p.Later(q =>
    {
        for (var i = 0; i < 4; i++)
        {
            // Four strips of light, each 113 wide, at -244, -119, 6 and 131 from the middle. The
            // gaps of 12 between them are the shadows of the bars. Towards the viewer they spread
            // to one and a half times that and fade to nothing.
            var (from, to) = (i * 125 - 244, i * 125 - 131);
            using var field = Paths.Polygon(new(Sill + from, 20), new(Sill + to, 20), new(Sill + to * 1.5f, 430), new(Sill + from * 1.5f, 430));
            q.Blend(field, new SKPoint(0, 20), new SKPoint(0, 430), Brew.Fade(0.62f), Brew.Fade(0.3f), Brew.Fade(0));
        }
        // Ovals flattened to 0.4 of their width, lit by the sun or the violet sky.
        foreach (var (x, z, half, colour) in new[] { (300f, 380f, 190f, Sun), (760, 560, 170, Sun), (1640, 470, 190, new SKColor(170, 140, 210)) })
            using (var wet = Paths.Oval(new SKRect(x - half, z - half * 0.4f, x + half, z + half * 0.4f)))
                q.SoftFill(wet, colour.Fade(0.3f), 30);
    });
}
