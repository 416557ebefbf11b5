using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

/// <summary>Lines that the game draws itself: threads of light, and cables.</summary>
internal static class Cords
{
    private static readonly Colour Gold = Colour.Hex("#FFC864");

    public static Cord Light(this SceneObject field, string name) => field.Cord(name, (26, Gold.WithOpacity(0.16f)), (16, Gold.WithOpacity(0.3f)), (8, Gold), (3.5f, Colour.Hex("#FFF6DC")));

    /// <param name="width">That of its shadow, which is half as wide again as the cable.</param>
    public static Cord Cable(this SceneObject field, string name, Colour colour, float width = 24) => field.Cord(name,
        (width, Colour.Hex("#0A061899")), (width * 17 / 24, Colour.Blend(colour, Colour.Hex("#0A0618"), 0.55f)), (width / 2, colour), (width / 8, Colour.Blend(colour, Colour.White, 0.55f)));

    /// <param name="strokes">Width and colour of each stroke, the widest first.</param>
    private static Cord Cord(this SceneObject field, string name, params (float Width, Colour Colour)[] strokes)
    {
        var item = field.AddChild(name);
        item.AddBox();
        foreach (var (width, colour) in strokes)
            (item.Add<Stroke>().Width, item.GetAll<Stroke>().Last().Colour) = (width, colour);
        return item.Add<Cord>();
    }
}
