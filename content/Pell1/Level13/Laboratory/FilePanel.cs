/*
 * Shows an open file with a lunch in it, from which the fruit knife can be taken. InFile makes the
 * panel a container, has a line said when it opens and offers the knife. FilePanel paints file and
 * food into the background, over the bench that BenchPanel lays, and the knife as a part of its
 * own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InFile()
    {
        var file = Container(9, File, FilePanel.Ground);
        file.Opened.Says(Line(50));
        Empties(File, file.Collectable(Knife, FilePanel.Knife));
    }
}

/// <summary>Secret: cheese, tomato, and no mustard.</summary>
internal sealed class FilePanel : BenchPanel
{
    /// <summary>
    /// Stands first because static initializers run from top to bottom and both paintings need it.
    /// </summary>
    private static readonly FilePanel View = new();
    public static Painting Ground { get; } = View.Background("file-panel");
    public static Painting Knife { get; } = View.Part("fruit-knife");

    protected override void Arrange(Scenery s)
    {
        var card = new Material(new(206, 162, 102), Grain.Paper);
        s.OnBack(p =>
        {
            p.Form("M100 120L330 120L350 90L560 90L580 120L1160 120L1160 790L100 790Z", card.Lit(-0.12f), 6, 16);
            p.Form(new SKRect(130, 150, 1130, 776), card, 8);
            // The fold lies at 630, halfway between the sheet's edges at 130 and 1130.
            p.Line(Paths.Parse("M630 150L630 776"), card.Color.Lit(-0.4f), 5);
            p.Drape(Paths.Parse("M210 240L1030 210L1070 700L190 720Z"), Material.Linen.Of(new(226, 220, 206)), 40, "M300 230C320 400 310 560 330 712", "M760 222C740 380 780 560 760 706");
            // Stripes 12 high and 74 apart. Each reaches 3 further left and 5 further right than
            // the one above, because the cloth widens downwards: the first runs from 208 to 1036,
            // the last from 193 to 1061.
            for (var i = 0; i < 6; i++)
                p.Fill(Paths.Parse($"M{208 - i * 3} {276 + i * 74}L{1036 + i * 5} {250 + i * 74}L{1036 + i * 5} {262 + i * 74}L{208 - i * 3} {288 + i * 74}Z"), LabThings.Raspberry.Fade(0.5f));
            p.Put(Finds.Sandwich, 440, 640, 330, Footing.Lying);
            p.Put(Finds.Apple, 900, 420, 190, Footing.Lying);
            p.Put(Finds.Tomato, 740, 440, 130, Footing.Lying);
            foreach (var (x, y) in new[] { (640f, 650f), (662, 676), (604, 690), (702, 640), (250, 690) })
                p.Ball(x, y, 7, Makings.Crust);
        });
        // Kept out of the background, so that the knife can go and the rest stays.
        s.Apart("fruit-knife", p => p.Put(new Prop(LabThings.Knife) { Turn = 62 }, 870, 700, 400, Footing.Lying));
    }
}
