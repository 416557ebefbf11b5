using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>
/// What the borrowed lens is for: four dark strips on marble, in a pool of golden moonlight, and what it brings out of them.
/// </summary>
internal sealed class PhotoOnTheFloor(float light) : Room
{
    /// <summary>Strips that Velmira has. The fifth is missing.</summary>
    internal const int StripsInHand = DarkPhoto.Strips - 1;

    /// <summary>Where the strips lie, side by side.</summary>
    internal static readonly SKRect Place = SKRect.Create(290, 34, StripsInHand * 288, 922);

    public static Painting DarkStrips { get; } = new PhotoOnTheFloor(0.02f).Background("dark-strips");

    /// <summary>The same as it is seen through the lens.</summary>
    public static Painting StripsInTheLens { get; } = new PhotoOnTheFloor(0.86f).Background("strips-in-the-lens");

    /// <summary>Silver, with a little shine on the glass. Its middle is clear.</summary>
    public static Painting RimOfTheLens { get; } = Cutout.Of("rim-of-the-lens", 560, 560, p =>
    {
        using var place = p.At(280, 280, 0, 2.6f);
        p.MetalRing(0, 0, 98, 79, Material.Steel.Of(new(232, 238, 248)));
        for (var i = 0; i < 24; i++)
            using (p.At(0, 0, i * 15))
                p.Line(0, -96, 0, -91, new(110, 118, 140), 3);
        using var glass = Paths.Circle(0, 0, 80);
        using (p.Inside(glass))
        {
            p.Hollow(glass, 7, 0.5f);
            p.SoftLine(Paths.Parse("M-66 -16C-60 -46 -34 -64 -4 -67"), SKColors.White.Fade(0.5f), 7, 3);
        }
    }, brightness: 1);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 90), Contrast: 0.1f, Bloom: 0.3f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(190, 190, 196), new(150, 150, 170));
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1920, 1080), MuseumLight.Marble.Of(new(96, 110, 164)), 480, 360, 5, vary: 0.06f);
            using (var pool = Paths.Oval(new SKRect(120, -160, 1800, 1200)))
                p.SoftFill(pool, new SKColor(255, 214, 140).Fade(0.3f), 90);
            var (width, height) = (Place.Width / StripsInHand, Place.Height);
            for (var i = 0; i < StripsInHand; i++)
                using (p.At(Place.Left + i * width, Place.Top, 0, width / 100))
                {
                    p.Shadow(new SKRect(0, 0, 100, 320), 3);
                    DarkPhoto.Strip(i, light, hasFaces: false).Draw(p);
                }
            Torn(p, Place.Right, Place.Top, Place.Bottom, new SKColor(236, 218, 186).Mix(new(120, 104, 92), 0.7f * (1 - light)));
            using var photo = Paths.Box(Place);
            p.Shining(photo, light);
        });
    }

    /// <summary>White fibres where somebody has torn off the rest.</summary>
    private static void Torn(Painter p, float x, float top, float bottom, SKColor paper)
    {
        var dice = p.Dice(Paths.Rect(x, top, 1, 1));
        using var edge = Paths.Make(b =>
        {
            b.MoveTo(x - 9, top);
            for (var y = top; y < bottom; y += 13)
                b.LineTo(x + dice.Between(-5, 15), y);
            b.LineTo(x - 9, bottom);
            for (var y = bottom; y > top; y -= 24)
                b.LineTo(x + dice.Between(-17, -7), y);
            b.Close();
        });
        p.Form(edge, new(paper, Grain.Paper), 1, 2);
    }
}
