/*
 * Paints the walnut board in two widths, the medal with its swallow, the lamp dark and lit, and
 * the blurred place behind a toy. The measures here also serve ToyFrameTemplate and ToyScene for
 * their layout, so a change moves both the paint and the parts laid over it. Pictures that lie on
 * each other, such as the two lamps, share one size and one middle and need no offsets.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>The walnut board that all toys of Tavrin Harrow lie in, and what is set into its edge.</summary>
internal static class ToyPaintings
{
    /// <summary>Width of the wood, and of the room around the board for its shadow.</summary>
    public const int Wood = 50, Margin = 40;

    /// <summary>
    /// Measures of the wood without its margin: the narrow painting is 1180 + 2 × 40 = 1260 wide
    /// and 1060 high.
    /// </summary>
    public const int Height = 980, Narrow = 1180, Wide = 1480;

    public const int LampSize = 64, MedalSize = 120;

    /// <summary>
    /// Drawn for the upper left corner, 132 along either edge, with its inner angle at (50, 50),
    /// where the field begins; it has to follow Wood. It is symmetric about the diagonal.
    /// </summary>
    private const string Corner = "M0 0H132C132 26 118 36 104 38C92 40 88 50 76 50H50V76C50 88 40 92 38 104C36 118 26 132 0 132Z";

    /// <summary>
    /// Stands above the boards because static members are initialised in the order of the text, and
    /// BoardOf uses it.
    /// </summary>
    private static readonly Material Walnut = Material.Walnut.Of(new(112, 62, 42));

    public static Painting Board { get; } = BoardOf("board", Narrow);

    public static Painting WideBoard { get; } = BoardOf("board-wide", Wide);

    /// <summary>Enamel on the upper edge, for the swallow of the maker.</summary>
    public static Painting Medal { get; } = Cutout.Of("medal", MedalSize, MedalSize, p =>
    {
        const float middle = MedalSize / 2f;
        // Radius 44 against 35 for the enamel leaves a brass ring 9 wide.
        using var rim = Paths.Circle(middle, middle, 44);
        p.Form(rim, Material.Brass, 4, 6);
        using var enamel = Paths.Circle(middle, middle, 35);
        p.Shape(enamel, new Material(new(38, 44, 92), Grain.None, Gloss: 0.15f));
        p.Sink(enamel, 3);
    }, brightness: 0.95f);

    public static Painting Swallow { get; } = Cutout.Of("medal-swallow", MedalSize, MedalSize, p =>
        p.Swallow(MedalSize / 2f, MedalSize / 2f + 1, 54, Material.Brass.Color.Lit(0.5f), 2), brightness: 0.95f);

    /// <summary>A glass without light, in its brass ring.</summary>
    public static Painting DarkLamp { get; } = Cutout.Of("lamp", LampSize, LampSize, p =>
    {
        const float middle = LampSize / 2f;
        using (var ring = Paths.Circle(middle, middle, 17))
        {
            p.Shadow(ring, 3, 0.7f);
            p.Ball(middle, middle, 17, Material.Brass);
            p.Raise(ring, 2);
        }
        using var glass = Paths.Circle(middle, middle, 12);
        p.Ball(middle, middle, 12, new Material(new(84, 50, 38), Grain.None, Gloss: 0.4f));
        p.Sink(glass, 2);
    }, brightness: 1);

    /// <summary>The same glass, shining.</summary>
    public static Painting Light { get; } = Cutout.Of("lamp-light", LampSize, LampSize, p =>
    {
        // Same middle and radius as the glass of DarkLamp, so that it covers that glass exactly.
        const float middle = LampSize / 2f;
        p.Ball(middle, middle, 12, new Material(new(255, 190, 84), Grain.None, Gloss: 1));
        using var glass = Paths.Circle(middle, middle, 12);
        p.Shining(glass);
        // Reaches 31 of the 32 units to the edge of the picture, so the glow isn't cut off.
        p.Later(q => q.Glow(middle, middle, 31, new(255, 176, 74), 0.9f));
    }, brightness: 1);

    /// <summary>What lies behind a toy: its place, out of focus and at half brightness.</summary>
    public static Painting Backdrop(Painting place)
    {
        const int width = 960, height = 540;
        return Cutout.Of("place", width, height, p =>
        {
            // The larger ratio makes the place cover the whole picture, and the overhang is split
            // evenly. A place of 1920 × 1200 gives 0.5 and 0.45; at 0.5 it is 960 × 600 and starts
            // at y = -30. Without the casts the division would drop the fraction.
            var scale = MathF.Max((float)width / place.Width, (float)height / place.Height);
            // Clamp repeats the border pixels, so the blur doesn't fade to transparent at the
            // edges.
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(18, 18, SKShaderTileMode.Clamp, null, SKRect.Create(width, height)) };
            // The blur is applied to the layer as a whole when Restore draws it back.
            p.Canvas.SaveLayer(soft);
            p.Copy(place, (width - place.Width * scale) / 2, (height - place.Height * scale) / 2, scale);
            p.Canvas.Restore();
        }, brightness: 0.42f);
    }

    private static Painting BoardOf(string name, int width) => Cutout.Of(name, width + 2 * Margin, Height + 2 * Margin, p =>
    {
        var wood = Paths.Rect(Margin, Margin, width, Height);
        var field = p.Frame(wood, Walnut, Wood);
        // Erases the opening to full transparency, so that the ground shows through. It must come
        // before Hollow, whose shading in the opening would otherwise be erased too.
        using (var clear = new SKPaint { BlendMode = SKBlendMode.Clear })
            p.Canvas.DrawRect(field, clear);
        p.Hollow(field, 22, strength: 1.1f);
        // Each pair picks a corner, 0 for left or top and 1 for right or bottom; 1 - 2 × x turns
        // that into a scale of 1 or -1, which mirrors the brass.
        foreach (var (x, y) in new[] { (0, 0), (1, 0), (0, 1), (1, 1) })
        {
            using var corner = Paths.Parse(Corner, x == 0 ? wood.Left : wood.Right, y == 0 ? wood.Top : wood.Bottom, 1 - 2 * x, 1 - 2 * y);
            p.Form(corner, Material.Brass, 3, 4);
            // Distances run inwards from the corner. On the narrow board's upper right, (104, 19)
            // lands at 1220 - 104 = 1116 and 40 + 19 = 59.
            foreach (var (inX, inY) in new[] { (25, 25), (104, 19), (19, 104) })
                p.Rivet(x == 0 ? wood.Left + inX : wood.Right - inX, y == 0 ? wood.Top + inY : wood.Bottom - inY, 6, Material.Brass.Lit(-0.2f));
        }
    }, brightness: 0.95f);
}
