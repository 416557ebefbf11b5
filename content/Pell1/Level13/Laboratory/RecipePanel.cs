/*
 * Shows the recipe as a strip of printed paper that can only be looked at: OnRecipe adds no steps,
 * and the whole picture is painted on the back. Each scale sets one salt against two others, taken
 * from LabThings.SaltScales, and the last row adds up one heap of every salt. Heap draws a salt
 * the same way in both places, so that its leaf can be known again.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void OnRecipe() => InnerPanel(10, Recipe, RecipePanel.Ground);
}

/// <summary>Three level scales, and how much it makes. The computer prints no words before breakfast.</summary>
internal sealed class RecipePanel : BenchPanel
{
    private static readonly SKColor Ink = new(52, 46, 62);

    private static readonly RecipePanel View = new();
    public static Painting Ground { get; } = View.Background("recipe-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        // Together the two moves turn the sheet by 1.6 about the point 630, 430, while all that
        // follows keeps plain panel coordinates.
        using (p.At(630, 430, 1.6f))
        using (p.At(-630, -430))
        {
            // The upper edge runs from right to left in 24 steps of 28, which is just the width
            // from 970 to 298. It starts at 970, 30, then 942, 44, then 914, 30.
            var teeth = string.Concat(Enumerable.Range(0, 24).Select(i => $"L{970 - i * 28} {i % 2 * 14 + 30}"));
            p.Form($"M970 826L298 826{string.Concat(Enumerable.Range(0, 24).Select(i => $"L{298 + i * 28 + 14} {(i % 2 == 0 ? 812 : 826)}"))}L970 826{teeth}L298 30L298 826Z", Material.Parchment.Of(new(238, 232, 214)), 3, 14);
            for (var i = 0; i < 14; i++)
                foreach (var x in new[] { 318f, 950 })
                    p.Fill(Paths.Circle(x, 70 + i * 55, 8), new(58, 70, 82));
            foreach (var (i, (one, others)) in LabThings.SaltScales.Index())
            {
                // The rim of the pans, on which the heaps stand: 178, 364 and 550. The right pan
                // has its middle at 810, halfway between its two heaps, and the foot at 633 is
                // halfway along the beam.
                var y = 178 + i * 186f;
                Heap(p, one, 456, y);
                Heap(p, others[0], 756, y);
                Heap(p, others[1], 864, y);
                foreach (var (x, half) in new[] { (456f, 70f), (810, 120) })
                    p.Line(Paths.Parse(FormattableString.Invariant($"M{x - half} {y}C{x - half * 0.7f} {y + 24} {x + half * 0.7f} {y + 24} {x + half} {y}Z")), Ink, 6);
                p.Line(456, y + 20, 456, y + 44, Ink, 6);
                p.Line(810, y + 20, 810, y + 44, Ink, 6);
                p.Line(440, y + 44, 826, y + 44, Ink, 8);
                p.Line(Paths.Parse(FormattableString.Invariant($"M633 {y + 46}L606 {y + 82}L660 {y + 82}Z")), Ink, 6);
            }
            foreach (var (i, salt) in Enum.GetValues<Salt>().Index())
            {
                // Heaps stand at 396, 500, 604 and 708. The equals sign is fixed at 776, so a
                // fifth salt would land beyond it, at 812.
                Heap(p, salt, 396 + i * 104, 770, 0.78f);
                if (i > 0)
                    p.Text("+", 344 + i * 104, 762, 40, Ink, by: Writing.Typewriter);
            }
            p.Text("=", 776, 762, 44, Ink, by: Writing.Typewriter);
            p.Text("10", 836, 766, 60, Ink, by: Writing.Typewriter);
            p.Fill(Paths.Oval(new SKRect(884, 700, 912, 740)), Ink);
            p.Line(898, 736, 898, 776, Ink, 7);
        }
    });

    /// <summary>What is put into the cup of one salt, with its leaf.</summary>
    private static void Heap(Painter p, Salt salt, float x, float y, float size = 1)
    {
        // The origin is the middle of the heap's foot, so y is the ground it stands on, and size
        // shrinks disc and leaf along with it.
        using (p.At(x, y, 0, size))
        {
            p.Shape(Paths.Parse("M-50 0C-40 -30 -30 -84 0 -88C30 -84 40 -30 50 0Z"), new Material(salt.Colour(), Grain.Stone, 0.6f, 0.8f), depth: 0.2f);
            p.Fill(Paths.Circle(0, -40, 28), new(244, 238, 222));
            p.PutAt(new Sculpture(c => c.Leaf(salt, default, 10)).Seen(), 0, -40, 2.1f, Footing.Free);
        }
    }
}
