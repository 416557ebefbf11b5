using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void InTheCookbook()
    {
        var book = Container(1, Cookbook, CookbookPanel.Ground);
        var leaf = Empties(Cookbook, book.Collectable(Recipe, CookbookPanel.Leaf).Hidden());
        var glued = book.Part(CookbookPanel.Glued);
        StepsIn(27, book).Click(glued).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Shift(glued, 0, 26, until: 0.4f).Vanish(glued, 0.3f, 0.7f).Appear(leaf, 0.3f, 0.7f)).Started.Says(Line(27));
        var page = InnerPanel(2, Recipe, PageFromBehind.Ground);
        code.Clue(page.Opened).KnownAs("ComputerSolvingClueViewed");
        page.Opened.Says(Line(28));
    }
}

/// <summary>Three hundred soups. Somebody has tried them all, here.</summary>
internal sealed class CookbookPanel() : ComputersView(960, 690, centimetre: 15.5f, above: 56, far: 150)
{
    private const float Top = 10;

    private static readonly CookbookPanel View = new();
    public static Painting Ground { get; } = View.Background("cookbook-panel");
    public static Painting Glued { get; } = View.Part("page-glued-in");
    public static Painting Leaf { get; } = View.Part("page-comes-off");

    protected override void Build(Set set)
    {
        var desk = ComputersClay.Petrol.Lit(0.1f);
        Material paper = new(new(238, 226, 192), Grain.Paper, 1, 0.8f), soup = new(new(232, 154, 72), Grain.Paper, 1, 0.8f);
        set.Shape(c =>
        {
            c.Block(desk, new(0, Top + 4, 0), new(190, 8, 130), 1);
            for (var i = 0; i < 14; i++)
                c.Ball(i % 4 == 0 ? ComputersClay.Lamp : i % 3 == 0 ? ComputersClay.Mint : ComputersClay.Pale, new(-44 + i % 7 * 14.6f, Top, -34 - i / 7 * 8), new System.Numerics.Vector3(2.6f, 1.8f, 2.6f));
            using var book = c.At(0, Top, 2, 2);
            c.Block(new(new(196, 82, 60), Grain.Leather, 1, 0.6f, 0.2f), new(0, -0.6f, 0), new(62, 1.4f, 42), 0.5f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(paper.Lit(-0.1f), new(side * 14.8f, -2.4f, 0), new(28.6f, 3, 39), 0.8f);
                c.Block(paper, new(side * 14.6f, -4, 0), new(28, 0.6f, 38.4f), 0.2f);
            }
            using (c.At(-14.6f, -4.4f, 0, nod: -90))
            {
                c.Raise(Makings.Dark, "SOUP NO. 48", new(0, -13, 0), 3.4f, 0.2f);
                c.Sign(new(new(206, 82, 62), Grain.Paper), "bubbling-bowl", new(7, -5, 0), 8, 0.2f);
                for (var i = 0; i < 9; i++)
                    c.Rod(new(new(150, 124, 112), Grain.Paper), 0.24f, 0.24f, 0, new(-11, -8 + i * 2.6f, 0), new(i < 4 ? 0 : 10 - i * 7 % 5 * 1.4f, -8 + i * 2.6f, 0));
                c.Ball(soup, new(-4, 13, 0), new System.Numerics.Vector3(4.2f, 3, 0.3f));
                c.Ring(soup, new(8, 12, 0), 3.6f, 0.3f);
            }
        });
        set.Put(Finds.Spoon, 40, Top, 10, 10, -88, 14, 1.3f);
        set.Put(Finds.Soup, -42, Top, -8, 10, scale: 1);
        set.Put(Finds.Garlic, 39, Top, -14, 10, scale: 0.8f);
        set.Apart("page-comes-off", Set.Lying(ComputersFinds.Page, 6), 15, Top - 5, 2, scale: 1.34f);
        set.Apart("page-glued-in", new(c =>
        {
            c.Block(paper.Lit(0.04f), new(0, -0.7f, 0), new(27, 1.2f, 37), 0.4f);
            foreach (var (x, z, size) in new[] { (-12f, -17f, 2.6f), (12, -16, 3.2f), (12, 17, 2.8f), (-11, 17, 3.4f), (13, 2, 2) })
                c.Ball(soup, new(x, -1, z), new System.Numerics.Vector3(size, 0.7f, size * 0.8f));
            for (var i = 0; i < 8; i++)
                c.Rod(paper.Lit(-0.12f), 0.3f, 0.3f, 0, new(-9, -1.3f, -10 + i * 2.8f), new(9 - i * 5 % 4, -1.3f, -10 + i * 2.8f));
        }), 15, Top - 4.2f, 2, 2);
    }
}

/// <summary>The ink shines through, the wrong way round: four digits, and a soup bowl above each.</summary>
internal sealed class PageFromBehind() : CloseUp(ComputersView.Light)
{
    private static readonly PageFromBehind View = new();
    public static Painting Ground { get; } = View.Background("page-from-behind");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, ComputersClay.Petrol.Lit(0.1f));
        for (var i = 0; i < 8; i++)
            p.Ball(64, 90 + i * 98, 25, i % 3 == 0 ? ComputersClay.Mint : ComputersClay.Pale);
        for (var i = 0; i < 8; i++)
            p.Ball(1196, 90 + i * 98, 25, i % 4 == 1 ? GuardroomClay.Tomato : ComputersClay.Pale);
        var sheet = new SKRect(180, 40, 1080, 820);
        p.Shadow(sheet, 16);
        p.Shape(sheet, new(new(240, 228, 196), Grain.Paper));
        p.Fill(new SKRect(190, 50, 1070, 810), new SKColor(255, 240, 200).Fade(0.3f), 40);
        var ink = new SKColor(96, 70, 92);
        using (p.In(SKMatrix.CreateScale(-1, 1, 630, 0)))        // it was written on the other side
        {
            p.Text("FOR THE SCREENS", 630, 176, 54, ink.Fade(0.62f), by: Writing.OldHand);
            for (var i = 0; i < 4; i++)
            {
                var x = 330 + i * 200f;
                p.Print("game-icons:bubbling-bowl", x, 300, 96, ink.Fade(0.6f));
                p.Text("7341"[i].ToString(), x, 500, 190, ink.Fade(0.86f), by: Writing.Sign);
            }
            p.Scrawl(new SKRect(270, 600, 990, 720), Writing.OldHand, 30, ink.Fade(0.4f));
        }
        foreach (var (x, y, size) in new[] { (222f, 84f, 44f), (1040, 96, 56), (1030, 778, 50), (226, 768, 62) })        // that was the glue
            using (var stain = Paths.Circle(x, y, size))
            {
                using var inside = p.Inside(sheet);
                p.SoftFill(stain, new SKColor(232, 150, 64).Fade(0.7f), 5);
                p.SoftLine(stain, new SKColor(190, 104, 40).Fade(0.5f), 4, 2);
            }
        p.Raise(sheet, 1, strength: 0.5f);
    });
}
