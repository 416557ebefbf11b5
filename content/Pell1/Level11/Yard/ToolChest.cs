using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Green boards, red felt: the watchman's tools.</summary>
internal sealed class ToolChest() : CloseUp(MuseumLight.Yard)
{
    /// <summary>What is over the wheels of its lock: mushroom, carrot, fish, pea.</summary>
    internal static readonly string[] SoupSigns = ["mushroom", "carrot", "fish", "pea-pod"];

    protected override void Arrange(Scenery s)
    {
        var green = Material.Painted.Of(new(66, 138, 104));
        s.OnBack(p =>
        {
            p.Shape(Whole, green.Lit(-0.1f));
            p.Shape(new SKRect(70, 60, 1190, 800), Material.Velvet.Of(new(160, 40, 48)), 20);
            p.Hollow(new SKRect(70, 60, 1190, 800), 60, 20);
        });
        s.Apart("chest-spanner", p => p.Put(MuseumThings.Spanner with { Turn = 62 }, 420, 700, 520, Footing.Lying));
        s.Apart("chest-crowbar", p => p.Put(new Prop(MuseumThings.Crowbar) { Turn = 72 }, 810, 770, 600, Footing.Lying));
        s.Apart("chest-lid", p =>
        {
            p.Planks(Whole, green, 143);
            foreach (var x in new[] { 120f, 1030 })
                p.Form(new SKRect(x, -20, x + 110, 900), Material.Iron.Lit(0.1f), 10, upright: true);
            p.Plate(new SKRect(390, 300, 870, 580), Material.Brass, 26, 10);
            for (var i = 0; i < SoupSigns.Length; i++)
            {
                p.Put(SoupSigns[i], 480 + i * 100, 418, 74, Footing.Free);
                p.Form(Paths.Rect(446 + i * 100, 440, 68, 106), Material.Parchment, 12);
            }
        });
    }
}
