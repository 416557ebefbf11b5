using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtLogPile()
    {
        var smooth = orchard.Part(OrchardRoom.RungsInWood);
        ZoomShot(24, orchard.Area("firewood", 630, 750, 210, 100), LogPile.Ground).Collectable(Rungs, LogPile.PileRungs)
            .Hides(smooth);
    }
}

/// <summary>Among rough logs two smooth rungs.</summary>
internal sealed class LogPile() : CloseUp(GardenLight.Orchard)
{
    private static readonly LogPile View = new();
    public static Painting Ground { get; } = View.Background("log-pile-close-up");
    public static Painting PileRungs { get; } = View.Part("pile-rungs");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Fill(Whole, new(64, 46, 40));
            for (var row = 0; row < 5; row++)
                for (var i = -1; i < 7; i++)
                {
                    var (x, y) = (110 + i * 214 + row % 2 * 107f, 830 - row * 186f);
                    p.Ball(x, y, 108, Material.Oak.Lit(-0.3f));
                    using var cut = Paths.Circle(x, y, 90);
                    p.Shape(cut, new(new SKColor(226, 186, 128).Lit((i * 3 + row) % 4 * 0.07f - 0.12f), Grain.Wood, 0.6f, 0.5f));
                    for (var ring = 1; ring < 5; ring++)
                        using (var circle = Paths.Circle(x + 4, y - 3, ring * 18))
                            p.Line(circle, new SKColor(150, 98, 62).Fade(0.4f), 3);
                }
        });
        s.Apart("pile-rungs", p => p.Put(new Prop(OrchardThings.TwoRungs) { Turn = -8 }, 630, 590, 330, Footing.Lying));
    }
}
