using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A fire, a kettle, and a pan upside down.</summary>
internal sealed class CampKitchen() : CloseUp(DesertLight.Evening)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(222, 184, 166), new(196, 150, 140), new(150, 108, 124));
            var dice = p.Dice(Whole);
            for (var i = 0; i < 70; i++)
                p.Ball(dice.Between(0, 1260), dice.Between(300, 860), dice.Between(4, 13), new(new SKColor(186, 140, 132).Lit(dice.Between(-0.2f, 0.2f)), Grain.None));
            DesertThings.Hearth(p, 900, 560, 270);
            p.Put("fork-and-knife", 720, 810, 120, Footing.Lying);
        });
        s.Apart("kitchen-fat", p => p.Put(new Prop(DesertThings.Fat), 400, 730, 190));
        s.Apart("kitchen-pan", p => p.Put(new Prop(DesertThings.Pan), 384, 764, 176));
    }
}
