using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void OnRecipe() => InnerPanel(10, Recipe, RecipePanel.Ground);
}

/// <summary>A cup of smelling salts in layers, with a ruler beside it. The computer prints no words before breakfast.</summary>
internal sealed class RecipePanel : BenchPanel
{
    private static readonly SKColor Ink = new(52, 46, 62);

    private static readonly RecipePanel View = new();
    public static Painting Ground { get; } = View.Background("recipe-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        const float foot = 730, line = 52;
        using (p.At(630, 430, 1.6f))
        using (p.At(-630, -430))
        {
            var teeth = string.Concat(Enumerable.Range(0, 24).Select(i => $"L{970 - i * 28} {i % 2 * 14 + 30}"));
            p.Form($"M970 826L298 826{string.Concat(Enumerable.Range(0, 24).Select(i => $"L{298 + i * 28 + 14} {(i % 2 == 0 ? 812 : 826)}"))}L970 826{teeth}L298 30L298 826Z", Material.Parchment.Of(new(238, 232, 214)), 3, 14);
            for (var i = 0; i < 14; i++)
                foreach (var x in new[] { 318f, 950 })
                    p.Fill(Paths.Circle(x, 70 + i * 55, 8), new(58, 70, 82));
            var from = 0;
            foreach (var (salt, until) in LabThings.SaltLayers)
            {
                var layer = new SKRect(430, foot - until * line, 690, foot - from * line);
                p.Shape(layer, new Material(salt.Colour(), Grain.Stone, 0.6f, 0.8f), depth: 0.2f);
                p.PutAt(new Sculpture(c => c.Leaf(salt, default, 10)).Seen(), 390 - (until - from == 1 ? 6 : 0), layer.MidY, MathF.Min(2.9f, 1.6f + (until - from) * 0.5f), Footing.Free);
                from = until;
            }
            p.Line(Paths.Parse($"M418 150L428 {foot + 8}L692 {foot + 8}L702 150"), Ink, 9);
            p.Line(Paths.Parse($"M520 {foot + 10}L500 {foot + 50}L620 {foot + 50}L600 {foot + 10}"), Ink, 9);
            p.Form(new SKRect(736, foot - 10 * line - 26, 836, foot + 18), Material.Oak.Of(new(232, 190, 110)), 4);
            for (var i = 0; i <= 10; i++)
            {
                var y = foot - i * line;
                p.Line(736, y, i % 5 == 0 ? 786 : 768, y, Ink, 4);
                p.Text($"{i}", 810, y + 11, 30, Ink, by: Writing.Typewriter);
            }
        }
    });
}
