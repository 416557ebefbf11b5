using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtCampKitchen()
    {
        var (tin, over) = (camp.Part(CampRoom.FatByTheFire), camp.Part(CampRoom.PanByTheFire));
        var kitchen = ZoomShot(22, camp.Area("camp kitchen", 216, 724, 330, 210), CampKitchen.Ground);
        var lift = StepsIn(10, kitchen);
        kitchen.Area("knife and fork", 660, 680, 130, 140).Says("Pell_L6_Cutlery");
        var fat = kitchen.Collectable(Fat, CampKitchen.Fat).Hidden().Hides(tin);
        var pan = kitchen.Framed("pan").Part(CampKitchen.Pan);
        lift.Click(pan).Sounds(HouseSounds.MetalClang).Hides(pan, over).Shows(fat)
            .Plays(0.9f, clip => clip.Show(fat)
            .Shift(pan, -60, 170, 0, 0.4f).Turn(pan, 24, 0, 0.4f)
            .Shift(pan, -560, -120, 0.4f, 0.9f, Ease.InQuad)
            .Turn(pan, 70, 0.4f, 0.9f, Ease.InQuad).Vanish(pan, 0.6f, 0.9f));
    }
}

/// <summary>A fire, a kettle, and a pan upside down.</summary>
internal sealed class CampKitchen() : CloseUp(DesertLight.Evening)
{
    private static readonly CampKitchen View = new();
    public static Painting Ground { get; } = View.Background("camp-kitchen-close-up");
    public static Painting Fat { get; } = View.Part("kitchen-fat");
    public static Painting Pan { get; } = View.Part("kitchen-pan");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(222, 184, 166), new(196, 150, 140), new(150, 108, 124));
            var dice = p.Dice(Whole);
            for (var i = 0; i < 70; i++)
                p.Ball(dice.Between(0, 1260), dice.Between(300, 860), dice.Between(4, 13),
                    new(new SKColor(186, 140, 132).Lit(dice.Between(-0.2f, 0.2f)), Grain.None));
            p.PutAt(DesertThings.Hearth, 890, 640, 6.3f);
            p.Put(Finds.Cutlery, 720, 810, 120, Footing.Lying);
        });
        s.Apart("kitchen-fat", p => p.PutAt(DesertThings.Fat, 400, 724, 12.6f));
        s.Apart("kitchen-pan", p => p.PutAt(DesertThings.Pan, 292, 740, 13.4f));
    }
}
