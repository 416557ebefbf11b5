using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTideMap(Place inside)
    {
        ZoomShot(9, inside.Area("tide map", 1015, 280, 145, 170), TideMap.Ground).Greets(Line(18));
    }
}

/// <summary>The harbour in small, with the beginning of a way in pencil.</summary>
internal sealed class TideMap() : CloseUp(QuayLight.Passage)
{
    private static readonly TideMap View = new();
    public static Painting Ground { get; } = View.Background("tide-map");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Painted.Of(new(58, 96, 78)), 210, upright: true, length: 3000);
        var sheet = p.Frame(new SKRect(60, 40, 1200, 820), Material.Brass.Lit(-0.12f), 34);
        p.Blend(sheet, new(44, 78, 134), new(30, 56, 108));
        using (p.In(SKMatrix.CreateScale(0.88f, 0.88f, 630, 430)))
        {
            HarbourChart.Lanes(p);
            HarbourChart.Pencil(p);
        }
        p.Hollow(sheet, 30, 0.5f);
    });
}
