using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>An old ladder, and nettles that have grown fond of it.</summary>
internal sealed class LadderInNettles() : CloseUp(GardenLight.Orchard)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, 1260, 560), new(new(222, 216, 186), Grain.Plaster));
            p.Blend(new SKRect(0, 520, 1260, 860), new(150, 184, 84), new(96, 134, 62));
            Nettles(p, 34, 0);
        });
        s.Apart("nettles-ladder", p =>
        {
            p.Put(new Prop(OrchardThings.Ladder(false)) { Turn = 66 }, 630, 900, 960, Footing.Free);
            Nettles(p, 13, 5);
        });
    }

    private static void Nettles(Painter p, int count, int salt)
    {
        var dice = p.Dice(Whole, salt);
        for (var i = 0; i < count; i++)
        {
            var (x, height) = (1260f * (i + 0.5f) / count, dice.Between(220, salt == 0 ? 520 : 330));
            p.Line(x, 870, x + 12, 870 - height, new(92, 128, 66), 11);
            for (var leaf = 1; leaf < 6; leaf++)
                foreach (var side in new[] { 34f, 146 })
                    p.Leaf(x + 6, 870 - height * leaf / 5.4f, 110 - leaf * 12, side, new SKColor(96, 146, 70).Lit(dice.Between(-0.15f, 0.2f)));
        }
    }
}
