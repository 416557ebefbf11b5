/*
 * Paints the pictures of the supper mini-game: the gallery behind it, and the sandwich, plate and
 * gull that the game places on top. The static properties are set up together with the type, and
 * Gallery does so by making an instance, whose Arrange paints the view.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The gallery round the lamp: railing, sea, and a table with three sandwiches.</summary>
internal sealed class SupperView : CloseUp
{
    /// <summary>
    /// Static initialisers run from top to bottom, so Bread has to stay above Sandwich, which reads
    /// it; further down it would still be unset at that moment.
    /// </summary>
    private static readonly Prop Bread = new("sandwich");

    public static Painting Gallery { get; } = new SupperView().Background("gallery");

    public static Painting Sandwich { get; } = Hearts.Of("supper-sandwich", Bread);

    public static Painting Plate { get; } = Cutout.Of("supper-plate", 420, 250, p =>
    {
        using var rim = Paths.Oval(new SKRect(20, 110, 400, 228));
        p.Shadow(rim, 8, 0.7f);
        p.Shape(rim, new Material(new(224, 228, 232), Grain.None, Gloss: 0.3f));
        p.Raise(rim, 5);
        using var well = Paths.Oval(new SKRect(74, 126, 346, 204));
        p.Sink(well, 4);
    });

    /// <summary>On its way to the right.</summary>
    public static Painting Gull { get; } = Cutout.Of("supper-gull", 230, 180, PaintGull, brightness: 1);

    /// <summary>
    /// Painted from far to near: the sky, the bars, the rail over their tops (they begin at 400,
    /// the rail ends at 412), and the table from 610 down, which hides their feet at 700.
    /// </summary>
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Dusk(Whole, sun: 0.2f, horizon: 0.52f);
        var iron = Material.Painted.Of(new(70, 84, 96));
        for (var x = 30f; x < Width; x += 100)
            p.Shape(new SKRect(x, 400, x + 12, 700), iron, 4, upright: true);
        p.Plate(new SKRect(-20, 380, Width + 20, 412), iron, 10, 3);
        var table = new SKRect(-20, 610, Width + 20, Height + 20);
        p.Shadow(table, 20, 0.8f);
        p.Planks(table, Material.Oak, 84);
        p.Raise(table, 6);
    });

    /// <summary>
    /// The order gives the depth: the darker far wing first, then the body over its root, the beak
    /// and the eye, and last the near wing over the body.
    /// </summary>
    internal static void PaintGull(Painter p)
    {
        var (white, grey, ink) =
            (new Material(new(244, 242, 248), Grain.None), new Material(new(172, 184, 204), Grain.None), new SKColor(44, 40, 62));
        Feathers("M112 96C112 60 134 24 178 8C172 44 160 74 148 98Z", grey.Lit(-0.14f));
        Tip("M152 20C160 14 168 10 178 8C175 26 171 40 166 54Z");
        Feathers("M10 112C44 100 74 88 112 84C134 76 160 76 174 88C178 96 172 104 160 110C132 130 84 132 50 122L12 126Z", white);
        using (var beak = Paths.Parse("M172 86C186 88 196 92 202 100C190 100 180 100 170 100Z"))
            p.Form(beak, new Material(new(240, 170, 52), Grain.None));
        p.Ball(160, 90, 4.5f, new Material(ink, Grain.None));
        Feathers("M132 100C116 62 74 26 22 14C34 54 62 92 96 112C112 116 126 110 132 100Z", grey);
        Tip("M22 14C38 18 54 24 68 33L52 68C38 52 28 34 22 14Z");

        void Feathers(string outline, Material color)
        {
            using var path = Paths.Parse(outline);
            p.Form(path, color, edge: 4);
        }

        // Fills flat, without the edge that Feathers gives, and must follow the wing whose end it
        // darkens, or the wing would cover it.
        void Tip(string outline)
        {
            using var path = Paths.Parse(outline);
            p.Fill(path, ink);
        }
    }
}
