/*
 * Draws the rat in two poses, awake behind a plate and asleep on his back, and the little jar that
 * is laid on the plate. Both poses are made through Thing, so their origin is the middle of the
 * cell's lower edge and y runs negative upwards; the jar has a small canvas of its own. Painting
 * goes from back to front, with shadow, tail and body before head and face, so the order of the
 * calls decides what covers what. Tail, Ear and Fur hold the parts the two poses share, and
 * Standing, Glass and Cork are the same helpers the jars use.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>Inspector, the rat of the chemist's shop. Officially he looks after the cheese.</summary>
internal static partial class ShelfPaintings
{
    /// <summary>
    /// Static initialisers run in textual order, so these colours are set before the paintings
    /// below them are made.
    /// </summary>
    private static readonly SKColor Coat = new(150, 142, 150), Belly = new(222, 212, 206), Pink = new(236, 166, 164), Ink = new(48, 36, 46);

    /// <summary>Sits there with his napkin on and his mouth open.</summary>
    public static Painting Hungry { get; } = Thing("inspector-hungry", p =>
    {
        Standing(p, 140);
        Tail(p, "M44 -16C74 -10 84 -30 74 -46C70 -54 60 -52 62 -44");
        Fur(p, "M0 -100C44 -100 64 -62 62 -32C60 -8 44 0 0 0C-44 0 -60 -8 -62 -32C-64 -62 -44 -100 0 -100Z", Coat);
        foreach (var side in new[] { -1, 1 })
        {
            // The ears have to come before the head: at x 44 with radius 25 they start at 19, and
            // the head, 54 wide to either side, hides that inner part.
            Ear(p, 44 * side, -134);
            using var foot = Paths.Oval(SKRect.Create(30 * side - 20, -14, 40, 15));
            p.Form(foot, new Material(Pink, Grain.None), 2, 2);
        }
        Fur(p, "M0 -152C34 -152 56 -132 54 -108C52 -84 28 -72 0 -72C-28 -72 -52 -84 -54 -108C-56 -132 -34 -152 0 -152Z", Coat.Lit(0.08f));
        foreach (var side in new[] { -1, 1 })
        {
            using (var white = Paths.Oval(SKRect.Create(21 * side - 11, -139, 22, 24)))
                p.Fill(white, SKColors.White);
            using (var ball = Paths.Circle(21 * side, -131, 7.5f))        // he looks up
                p.Fill(ball, Ink);
            // The 2.5 is not multiplied by side, so both gleams sit to the left in their pupils,
            // as from one light.
            using var shine = Paths.Circle(21 * side - 2.5f, -134, 2.6f);
            p.Fill(shine, SKColors.White);
            // Two whiskers on each cheek: from y -100 they end at -109.6 and -95.2.
            foreach (var lift in new[] { -6f, 3 })
                p.Line(26 * side, -100, 60 * side, -100 + lift * 1.6f, SKColors.White.Fade(0.7f), 1.6f);
        }
        using (var nose = Paths.Oval(new SKRect(-9, -115, 9, -102)))
            p.Form(nose, new Material(Pink.Lit(-0.12f), Grain.None, Gloss: 0.3f), 1.5f);
        using (var mouth = Paths.Parse("M-22 -98C-10 -94 10 -94 22 -98C22 -80 12 -74 0 -74C-12 -74 -22 -80 -22 -98Z"))
        {
            p.Fill(mouth, new(110, 36, 50));
            p.Form(new SKRect(-8, -97, 8, -86), new Material(new(250, 246, 230), Grain.None), 2);
            using var tongue = Paths.Oval(new SKRect(-12, -84, 12, -70));
            // The tongue's oval goes down to -70 but the mouth ends at -74, so the clip cuts it
            // off at the lip.
            using (p.Inside(mouth))
                p.Fill(tongue, new(226, 112, 120));
        }
        using (var napkin = Paths.Parse("M-34 -76C-14 -66 14 -66 34 -76L14 -44L0 -34L-14 -44Z"))
        {
            p.Form(napkin, Material.Linen.Of(new(244, 240, 232)), 2, 2);
            p.Line(-20, -66, 12, -46, new(206, 74, 62, 150), 4);
            p.Line(20, -66, -12, -46, new(206, 74, 62, 150), 4);
        }
        // His plate; what he still takes is laid on it.
        using var plate = Paths.Oval(new SKRect(-58, -36, 58, -4));
        p.Form(plate, new Material(new(240, 240, 236), Grain.None, Gloss: 0.1f), 3, 4);
        using var well = Paths.Oval(new SKRect(-44, -31, 44, -11));
        p.Line(well, new(74, 112, 168), 2.5f);
        // The paws come after the plate, so that they lie on its rim: their middle is at 56, the
        // rim at 58.
        foreach (var side in new[] { -1, 1 })
            using (var paw = Paths.Oval(SKRect.Create(56 * side - 10, -32, 20, 15)))
                p.Form(paw, new Material(Pink, Grain.None), 2, 1);
    });

    /// <summary>A small jar on his plate.</summary>
    public static Painting Bite { get; } = Cutout.Of("bite", 40, 48, p =>
    {
        // Origin at the foot of the jar, 4 above the lower edge of the canvas. The outline is that
        // of the wave jar: 118 wide becomes about 35, and the cork's top at -136 lands near y 3,
        // so it just fits into 40 by 48.
        using (p.At(20, 44, scale: 0.3f))
        {
            using var body = Paths.Mirrored("M0 -118L34 -118L34 -112C50 -110 59 -103 59 -90L59 -10C59 -4 55 0 48 0L0 0Z");
            Glass(p, body, new(150, 196, 190));
            Cork(p, 30, 24);
        }
    }, brightness: 0.95f);

    /// <summary>Full. He sleeps on his back, and jars can stand on his belly.</summary>
    public static Painting Full { get; } = Thing("inspector-full", p =>
    {
        Standing(p, 150);
        Tail(p, "M60 -12C82 -10 84 -34 76 -44");
        // The body reaches up to -160, 2 short of the cell's upper edge at -162, which is where a
        // jar in the cell above has its foot.
        Fur(p, "M6 -160C58 -160 76 -108 72 -60C70 -18 52 0 4 0C-44 0 -66 -16 -68 -58C-70 -108 -46 -160 6 -160Z", Coat);
        using (var belly = Paths.Parse("M8 -156C48 -156 60 -112 58 -74C56 -40 40 -26 8 -26C-24 -26 -42 -42 -42 -76C-42 -114 -32 -156 8 -156Z"))
            p.SoftFill(belly, Belly.Fade(0.9f), 5);
        p.Line(4, -92, 12, -84, Coat.Lit(-0.3f), 3);
        p.Line(12, -92, 4, -84, Coat.Lit(-0.3f), 3);
        foreach (var (x, y) in new[] { (-34, -112), (54, -112) })
            using (var paw = Paths.Oval(SKRect.Create(x - 12, y - 8, 24, 16)))
                p.Form(paw, new Material(Pink, Grain.None), 2, 2);
        // The head lies to the left with its middle near x -34, and the ears are set 32 to either
        // side of that. The head is drawn over them.
        Ear(p, -66, -60, 0.8f);
        Ear(p, -2, -64, 0.8f);
        Fur(p, "M-34 -68C-6 -68 8 -50 6 -32C4 -12 -14 -2 -36 -2C-58 -2 -74 -12 -76 -32C-78 -50 -62 -68 -34 -68Z", Coat.Lit(0.1f));
        foreach (var x in new[] { -52f, -18 })
            using (var lid = Paths.Parse("M-9 -2C-4 5 4 5 9 -2", x, -40))
                p.Line(lid, Ink, 3);
        using (var nose = Paths.Oval(new SKRect(-42, -32, -28, -21)))
            p.Form(nose, new Material(Pink.Lit(-0.12f), Grain.None, Gloss: 0.3f), 1.5f);
        using (var smile = Paths.Parse("M-48 -17C-42 -9 -36 -12 -35 -18C-34 -12 -28 -9 -22 -17"))
            p.Line(smile, Ink, 2.4f);
    });

    private static void Tail(Painter p, string line) => p.Strand(line, Pink.Lit(-0.1f), 8);

    private static void Ear(Painter p, float x, float y, float scale = 1)
    {
        using (var ear = Paths.Circle(x, y, 25 * scale))
            p.Form(ear, new Material(Coat.Lit(-0.06f), Grain.None), 3, 3);
        // The inner ear is moved down by 2 whatever the scale; only the radii shrink, to 20 and
        // 12.8 at 0.8.
        using var inner = Paths.Circle(x, y + 2, 16 * scale);
        p.SoftFill(inner, Pink, 2);
    }

    /// <summary>
    /// The shadow goes first, so that it falls on what is already painted. Hollow is clipped to the
    /// body and cannot spill over its edge, and Raise comes last, on top of the finished fur.
    /// </summary>
    private static void Fur(Painter p, string outline, SKColor colour)
    {
        using var body = Paths.Parse(outline);
        p.Shadow(body, 4, 0.5f);
        p.Shape(body, new Material(colour, Grain.Cloth, 0.6f, 0.5f), depth: 0.9f);
        using (p.Inside(body))
            p.Hollow(body, 12, 0.35f);
        p.Raise(body, 3, 0.7f);
    }
}
