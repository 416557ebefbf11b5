using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What the pages of help show of Father's two games: first their clues, then the games as they open.</summary>
internal static class FathersTips
{
    private const float Size = 0.8f;

    public static Painting Drawing { get; } = Page("tip-cups-at-home", KitchenDrawing.Ground);
    public static Painting CupsHang { get; } = Page("tip-cups-on-their-hooks", CupsFront.Ground, CupsFront.Solved);
    public static Painting Sheet { get; } = Page("tip-sheet-of-birds", SheetOfBirds.Ground);
    public static Painting BirdsSing { get; } = Page("tip-birds-on-their-wires", BirdsFront.Ground, BirdsFront.Solved);

    private static Painting Page(string name, params Painting[] layers) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p =>
    {
        foreach (var layer in layers)
            p.Copy(layer, layer.Area.Left * Size, layer.Area.Top * Size, Size);
    }, brightness: 0.8f);
}
