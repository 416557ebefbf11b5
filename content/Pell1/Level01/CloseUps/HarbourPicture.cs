using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The large frame above the cellar door. Its canvas is in nine pieces at first, and one of them is missing.</summary>
internal sealed class HarbourPicture() : CloseUp(HouseLight.Kitchen)
{
    /// <summary>Where the canvas lies in the frame.</summary>
    public static readonly SKRect Canvas = new(295, 95, 965, 765);

    /// <summary>Which piece lies on each place at the start, row by row; -1 is the gap.</summary>
    public static readonly IReadOnlyList<int> Start = [2, 4, 1, 0, 3, 5, 6, 7, -1];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HouseMaterials.KitchenWall);
            p.Hollow(Whole, 120, strength: 0.7f);
            p.Shape(p.Frame(new SKRect(215, 15, 1045, 845), Material.Gilt.Lit(0.05f), 78), Material.Walnut.Lit(-0.4f));
            foreach (var (x, y, turn) in new[] { (254f, 54f, 0f), (1006, 54, 90), (1006, 806, 180), (254, 806, 270) })
                Corner(p, x, y, turn);
            p.Plate(new SKRect(570, 800, 690, 830), Material.Brass, 5, 2);
        });
        s.Apart("harbour-picture-mixed", p =>
        {
            p.Shape(Canvas, Material.Walnut.Lit(-0.55f));
            for (var i = 0; i < Start.Count; i++)
                if (Start[i] >= 0)
                    PaintTile(p, Start[i], Canvas.Cell(i, 3, 3).Shrink(4));
            p.Hollow(Canvas, 18);
        });
        s.Apart("harbour-picture-ordered", p => p.Harbour(Canvas));
    }

    /// <summary>One of the nine pieces of the picture, painted into a square.</summary>
    public static void PaintTile(Painter p, int number, SKRect place)
    {
        var own = Canvas.Cell(number, 3, 3);
        p.Shadow(place, 5, 0.8f);
        using (p.Inside(place))
        using (p.In(SKMatrix.CreateTranslation(-own.MidX, -own.MidY).PostConcat(SKMatrix.CreateScaleTranslation(place.Width / own.Width, place.Height / own.Height, place.MidX, place.MidY))))
            p.Harbour(Canvas);
        p.Raise(place, 4);
    }

    private static void Corner(Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        foreach (var (outline, shade) in new[] { ("M-34 -34L40 -34C30 -20 14 -22 4 -10C-8 0 -20 14 -34 40Z", 0.1f), ("M-26 -26C-10 -30 4 -24 2 -12C0 0 -14 2 -18 -8Z", 0.3f) })
            p.Form(outline, Material.Gilt.Lit(shade), 3, 4);
    }
}
