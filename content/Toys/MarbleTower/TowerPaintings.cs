/*
 * Paints the pictures of which the marble tower is made, and keeps them in static properties. The
 * drawings of bowls, glasses, lips and cannon begin with Field, which moves the origin and makes
 * 100 path units one unit of the tower, so that their paths scale with Unit. Glass, light and
 * front share one outline and one canvas, and so lie exactly over each other. MarbleTowerScene
 * reads the lists by index, by glass or by side, so their order must not change on its own.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys.MarbleTower;
using Pell_Common.Pell_Extra_3;
using SkiaSharp;

namespace BrindleCove.Content.Toys.MarbleTower;

/// <summary>Oak, brass and felt from the workshop. All measures are those of the tower, with y up.</summary>
internal static class TowerPaintings
{
    private const float Unit = Manager.Unit;

    /// <summary>How far above its hinge the middle of a bowl's picture lies, and the same for a glass and the cannon.</summary>
    public const float BowlMiddle = 0.5f * Unit, GlassMiddle = 0.7f * Unit, CannonMiddle = (Tower.Cannon + 0.7f) * Unit;

    /// <summary>
    /// The scene lays the clock out at this size too, so that dial and ring keep the scale in which
    /// they are painted.
    /// </summary>
    public const int ClockSize = 136;

    private static readonly Material Oak = Material.Oak.Lit(0.06f), Felt = new(new(226, 204, 156), Grain.Cloth, 0.8f, 0.6f);

    /// <summary>The colours of the glasses, from the left.</summary>
    public static IReadOnlyList<ToySign> Colours { get; } = [ToySign.Anchor, ToySign.Sun, ToySign.Leaf, ToySign.Wave, ToySign.Drop];

    public static Painting Bowl { get; } = Cutout.Of("tower-bowl", (int)(2.3f * Unit), (int)(1.4f * Unit), p =>
    {
        // The hinge lies 0.5 units below the middle, so 1.2 below the top of a canvas 1.4 high.
        // Paths can run from -115 to 115 across and from -120 to 20 down, where negative is up.
        // The painter gets its old origin back at the end of the drawing.
        using var place = Field(p, 2.3f, 1.4f, 0.5f);
        using (var back = Paths.Parse("M-105 -100Q0 -114 105 -100L62 -60V-30L57 -19L0 2L-57 -19L-62 -30V-60Z"))
        {
            p.Shadow(back, 6, 0.6f);
            p.Shape(back, Felt);
            p.Hollow(back, 11, 0.8f);
        }
        // The far edge of the bowl: a dark line of 9 under a lighter one of 5 leaves a dark border
        // of 2 on either side.
        using (var far = Paths.Parse("M-106 -99Q0 -114 106 -99"))
        {
            p.Line(far, Oak.Color.Lit(-0.35f), 9);
            p.Line(far, Oak.Color.Lit(0.1f), 5);
        }
        // Wall and brass edge are drawn for the right side; a side of -1 mirrors their paths about
        // the hinge.
        foreach (var side in new[] { -1, 1 })
        {
            using (var wall = Paths.Parse("M65 -30L65 -58L103 -95L114 -96C114 -62 104 -38 84 -25Q66 -16 65 -30Z", 0, 0, side, 1))
            {
                p.Shadow(wall, 4, 0.5f);
                p.Shape(wall, Oak);
                p.Raise(wall, 3);
            }
            using var rim = Paths.Parse("M98 -98L108 -106Q115 -106 115 -98L114 -90L106 -88Z", 0, 0, side, 1);
            p.Shape(rim, Material.Brass);
            p.Raise(rim, 2);
        }
    }, brightness: 1);

    /// <summary>A warm light around the bowl.</summary>
    public static Painting Rim { get; } = Cutout.Of("tower-rim", (int)(2.3f * Unit), (int)(1.4f * Unit), p =>
    {
        // The same canvas and origin as in Bowl, so that the scene can lay this on the bowl
        // without a shift. The line runs along the inner edge of the walls.
        using var place = Field(p, 2.3f, 1.4f, 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            using var line = Paths.Parse("M68 -28L68 -57L107 -97", 0, 0, side, 1);
            p.SoftLine(line, new(255, 176, 60), 12, 4);
            p.Line(line, new(255, 226, 140), 4);
        }
    }, brightness: 1);

    /// <summary>
    /// Left comes first, since the scene picks a lip by its side, 0 or 1.
    /// </summary>
    public static IReadOnlyList<Painting> Lips { get; } = [Lip("left", -1), Lip("right", 1)];

    /// <summary>Holds a lip for good.</summary>
    public static Painting Screw { get; } = Cutout.Of("tower-screw", 64, 64, p =>
    {
        using (var plate = Paths.Circle(32, 32, 22))
            p.Shadow(plate, 4, 0.7f);
        p.Screw(32, 32, 21, Material.Steel.Lit(0.15f), 40);
    }, brightness: 1);

    /// <summary>At the ends of a rail.</summary>
    public static Painting Knob { get; } = Cutout.Of("rail-knob", 60, 60, p => p.Ball(30, 30, 21, new Material(new(214, 172, 84), Grain.None, Gloss: 0.8f)), brightness: 1);

    public static Painting Bead { get; } = Cutout.Of("cord-bead", 44, 44, p => p.Ball(22, 22, 15, new Material(new(224, 28, 28), Grain.None, Gloss: 0.8f)), brightness: 1);

    /// <summary>Marbles without the light on them: that doesn't roll.</summary>
    public static IReadOnlyList<Painting> Marbles { get; } = [.. Colours.Select(sign => Cutout.Of($"marble-{sign.Name}", 84, 84, p =>
    {
        // The radius comes from MarbleRun, so the picture grows with the marble. The canvas stays
        // at 84, so the radius has to remain below 42.
        const float middle = 42, radius = MarbleRun.Radius * Unit;
        using var ball = Paths.Circle(middle, middle, radius);
        p.Fill(ball, sign.Colour);
        p.Hollow(ball, 5, 0.5f);
        p.Print($"game-icons:{sign.Icon}", middle, middle, radius * 1.25f, sign.Ink);
    }, brightness: 1))];

    public static Painting Shine { get; } = Cutout.Of("marble-shine", 84, 84, p =>
    {
        const float middle = 42, radius = MarbleRun.Radius * Unit;
        using var ball = Paths.Circle(middle, middle, radius);
        // Shadow and sky are blurred, and without this clip they would spill over the marble's
        // edge.
        using (p.Inside(ball))
        {
            // A crescent: the outer arc dips 40 below the middle and the inner one comes back at
            // 26, so the shadow is 14 thick at the bottom and runs out to nothing at the sides.
            using (var dark = Paths.Parse($"M{middle - 40} {middle}A40 40 0 0 0 {middle + 40} {middle}A40 26 0 0 1 {middle - 40} {middle}Z"))
                p.SoftFill(dark, new(20, 10, 40, 150), 7);
            using (var sky = Paths.Oval(SKRect.Create(middle - 24, middle - 33, 38, 20)))
                p.SoftFill(sky, SKColors.White.Fade(0.8f), 3.5f);
            using (var spot = Paths.Circle(middle - 13, middle - 21, 4.5f))
                p.Fill(spot, SKColors.White);
            using var rim = Paths.Circle(middle, middle, radius - 1.5f);
            p.Line(rim, new(20, 10, 40, 90), 3);
        }
    }, brightness: 1);

    /// <summary>A glass as marbles see it from the front, with its flag behind.</summary>
    public static IReadOnlyList<Painting> Glasses { get; } = [.. Colours.Select(sign => Cutout.Of($"glass-{sign.Name}", (int)(2.3f * Unit), (int)(2.5f * Unit), p =>
    {
        // The origin lies 1.25 + 0.7 = 1.95 units below the top of the canvas. That leaves room up
        // to -195 for the pole, whose knob reaches -191.
        using var place = Field(p, 2.3f, 2.5f, 0.7f);
        // Pole and flag come before the glass, whose rim at -100 then covers the pole's lower end
        // at -98.
        p.Shape(Paths.Rect(-2.5f, -184, 5, 86), Material.Brass, upright: true);
        p.Ball(0, -185, 6, Material.Brass);
        using (var flag = Paths.Parse("M-29 -178H29V-118L0 -130L-29 -118Z"))
        {
            p.Shadow(flag, 4, 0.6f);
            p.Shape(flag, new Material(sign.Colour, Grain.Cloth, 0.6f, 0.5f));
            p.Raise(flag, 1.5f);
        }
        p.Print($"game-icons:{sign.Icon}", 0, -155, 36, sign.Ink);
        using var glass = Paths.Parse(Goblet);
        p.Shadow(glass, 6, 0.5f);
        // Thin at the rim and dense at the foot: the opacity goes from 0.55 over 0.8 to 0.95,
        // while the colour darkens.
        p.Blend(glass, new(0, -100), new(0, 34), sign.Colour.Fade(0.55f), sign.Colour.Lit(-0.2f).Fade(0.8f), sign.Colour.Lit(-0.45f).Fade(0.95f));
        p.Hollow(glass, 9, 0.6f);
    }, brightness: 1))];

    /// <summary>What shines in a glass that has its marble.</summary>
    public static IReadOnlyList<Painting> Lights { get; } = [.. Colours.Select(sign => Cutout.Of($"light-{sign.Name}", (int)(2.3f * Unit), (int)(2.5f * Unit), p =>
    {
        using var place = Field(p, 2.3f, 2.5f, 0.7f);
        using var glass = Paths.Parse(Goblet);
        // Brightest at the foot, the part that shows first, since the scene fills this picture
        // from the bottom.
        p.Blend(glass, new(0, -100), new(0, 34), sign.Colour.Lit(0.1f).Fade(0.5f), sign.Colour.Lit(0.2f), sign.Colour.Lit(0.5f));
    }, brightness: 1))];

    /// <summary>The front of a glass: its engraved sign, and light on the edges.</summary>
    public static IReadOnlyList<Painting> Fronts { get; } = [.. Colours.Select(sign => Cutout.Of($"front-{sign.Name}", (int)(2.3f * Unit), (int)(2.5f * Unit), p =>
    {
        // The goblet is not filled here. The scene lays this picture over the marble, which must
        // stay visible between the lines.
        using var place = Field(p, 2.3f, 2.5f, 0.7f);
        using var glass = Paths.Parse(Goblet);
        p.Cut(sign, 0, -44, 44, 1);
        p.Line(glass, sign.Colour.Lit(0.6f).Fade(0.75f), 2.6f);
        using var shine = Paths.Parse("M-52 18V-58L-80 -86");
        p.SoftLine(shine, SKColors.White.Fade(0.7f), 7, 2.5f);
        using var edge = Paths.Parse("M54 14V-54");
        p.SoftLine(edge, SKColors.White.Fade(0.35f), 4, 2);
        using var foot = Paths.Box(new SKRect(-64, 27, 64, 39), 5);
        p.Fill(foot, sign.Colour.Lit(0.35f).Fade(0.85f));
        p.Raise(foot, 2);
    }, brightness: 1))];

    public static Painting Cannon { get; } = Cutout.Of("tower-cannon", (int)(1.2f * Unit), (int)(2 * Unit), p =>
    {
        // Without a shift the origin is the middle of the canvas, which reaches 100 up and down.
        // The tube starts at -110, so the canvas cuts off its upper end and it seems to come in
        // from above.
        using var place = Field(p, 1.2f, 2, 0);
        var tube = new SKRect(-34, -110, 34, 88);
        p.Shadow(tube, 8, 0.6f);
        p.Shape(tube, Material.Brass.Lit(-0.08f), upright: true);
        // The lower ring ends at 80 + 15 = 95, so 0.95 units below the middle. As CannonMiddle
        // adds 0.7, the mouth lies 0.25 units below Tower.Cannon.
        foreach (var (y, half) in new[] { (28f, 40f), (80, 44) })
        {
            var ring = new SKRect(-half, y, half, y + 15);
            p.Shadow(ring, 4, 0.5f, 6);
            p.Shape(ring, Material.Brass.Lit(0.08f), 6, upright: true);
            p.Raise(ring, 3, 6);
        }
        // The rivets sit in the space from 43 to 80 that the two rings leave free.
        foreach (var x in new[] { -22, 0, 22 })
            p.Rivet(x, 61, 4.5f, Material.Brass.Lit(-0.2f));
    }, brightness: 1);

    public static Painting Clock { get; } = Cutout.Of("tower-clock", ClockSize, ClockSize, p =>
    {
        const float middle = ClockSize / 2f;
        using var rim = Paths.Circle(middle, middle, 60);
        p.Form(rim, Material.Brass, 5, 6);
        using var face = Paths.Circle(middle, middle, 50);
        p.Fill(face, new(238, 226, 196));
        p.Sink(face, 4);
        // Twelve marks, 30 degrees apart. Each turn is undone before the next, so the angles don't
        // add up.
        for (var i = 0; i < 12; i++)
            using (p.At(middle, middle, i * 30))
                p.Line(0, -46, 0, -40, new(70, 46, 40), 3);
    }, brightness: 1);

    /// <summary>What is left of the time.</summary>
    public static Painting Ring { get; } = Cutout.Of("tower-ring", ClockSize, ClockSize, p =>
    {
        // A line of 9 on a radius of 43 covers 38.5 to 47.5: it hides the marks, which run from 40
        // to 46, and stays inside the face of 50.
        using var ring = Paths.Circle(ClockSize / 2f, ClockSize / 2f, 43);
        p.Line(ring, new(206, 92, 40), 9);
    }, brightness: 1);

    public static IReadOnlyList<Painting> Arrows { get; } = [.. new[] { -1, 1 }.Select(side => Cutout.Of(side < 0 ? "arrow-left" : "arrow-right", 100, 100, p =>
    {
        // Drawn pointing right, about the canvas middle at 50; a side of -1 turns it to the left.
        using var arrow = Paths.Parse("M-34 -13H4V-34L40 0L4 34V13H-34Z", 50, 50, side, 1);
        p.Form(arrow, Material.Brass.Lit(0.2f), 4, 4);
    }, brightness: 1))];

    /// <summary>The back of the tower.</summary>
    public static void Ground(Painter p, SKRect r)
    {
        p.Shape(r, new Material(new(44, 66, 72), Grain.Cloth, 1, 0.7f));
        using var light = Paths.Oval(SKRect.Create(r.MidX - 420, r.MidY - 340, 840, 680));
        p.SoftFill(light, new(120, 150, 140, 70), 120);
        // Comes last, so that the edges darken over cloth and glow alike.
        p.Hollow(r, 60, 0.9f);
    }

    /// <summary>
    /// Glasses, Lights and Fronts all use this outline, so a change here keeps them in line with
    /// each other. It is 105 wide on either side at the rim and 62 at the stem of the cup.
    /// </summary>
    private const string Goblet = "M-105 -100L-62 -60V20Q-62 32 -50 32H50Q62 32 62 20V-60L105 -100Z";

    private static Painting Lip(string name, int side) => Cutout.Of($"tower-lip-{name}", (int)(1.4f * Unit), 64, p =>
    {
        // The canvas is 64 pixels high whatever Unit is, so Field gets that height turned into
        // units. The hinge is the middle of the canvas, about which the lip can turn without a
        // shift.
        using var place = Field(p, 1.4f, 64 / Unit, 0);
        // The bar runs 59 outwards from the hinge at 0. The canvas has 70 on each side, which
        // leaves 11 for the shadow.
        var lip = side < 0 ? new SKRect(-59, -3, 0, 8) : new SKRect(0, -3, 59, 8);
        p.Shadow(lip, 4, 0.6f, 3);
        p.Shape(lip, Material.Brass.Lit(0.1f), 3);
        p.Raise(lip, 2, 3);
        p.Fill(new SKRect(lip.Left + 2, -4.5f, lip.Right - 2, -1), new(150, 34, 44), 1.5f);
        // The pin is drawn over the inner end of the bar, where it turns.
        p.Ball(0, 4, 8, Material.Brass);
        p.Ball(0, 4, 3, Material.Iron);
    }, brightness: 1);

    /// <summary>Hundredths of a unit about the hinge, which lies so far below the middle.</summary>
    private static Painter.Restore Field(Painter p, float width, float height, float below) =>
        p.At((int)(width * Unit) / 2f, (height / 2 + below) * Unit, 0, Unit / 100);
}
