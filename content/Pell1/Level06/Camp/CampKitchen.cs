using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtCampKitchen()
    {
        var (tin, over) = (camp.Part(CampRoom.FatByTheFire), camp.Part(CampRoom.PanByTheFire));
        var kitchen = ZoomShot(22, camp.Area("camp kitchen", 216, 724, 330, 210), CampKitchen.Ground);
        var lift = StepsIn(10, kitchen);
        kitchen.Area("knife and fork", 650, 690, 190, 160).Says("Pell_L6_Cutlery");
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
internal sealed class CampKitchen() : SmallSet(DesertLight.ByTheFire, centimetre: 7.4f, above: 20, far: 260)
{
    private const float Soil = 30;

    private static readonly CampKitchen View = new();
    public static Painting Ground { get; } = View.Background("camp-kitchen-close-up");
    public static Painting Fat { get; } = View.Part("kitchen-fat");
    public static Painting Pan { get; } = View.Part("kitchen-pan");

    protected override void Behind(Painter p) => DesertLand.Far(p, CampRoom.Ground, -560, -1180, 2.1f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(new(new(150, 128, 144), Grain.Stone, 1.3f), new(0, Soil + 10, -16), new(260, 20, 150), 2);
            c.Drifts(new(150, 128, 144), Soil, -86, 280);
            c.Rubble(new(146, 110, 118), new(-78, Soil, -44), 20, 9);
            c.Rubble(new(146, 110, 118), new(82, Soil, -50), 18, 8);
        });
        set.Put(DesertThings.Hearth, 34, Soil, -6);
        set.Put(Finds.Firewood, 78, Soil, 20, turn: 24);
        set.Put(Finds.Basket, -70, Soil, -30, turn: 20);
        set.Put(Finds.Onion, -52, Soil, -20);
        set.Put(Finds.Mug, -10, Soil, -34, turn: 40);
        set.Put(Set.Lying(Finds.Spoon, 24), 14, Soil, 42, scale: 1.4f);
        set.Apart("kitchen-fat", DesertThings.Fat, -35, Soil, 14, scale: 1.5f);
        set.Apart("kitchen-pan", DesertThings.Pan, -47, Soil, 14, scale: 1.7f);
    }

    protected override void Air(Scenery s)
    {
        s.Lamp(880, 540, 220, new(255, 166, 90), 0.9f, reach: 170, size: 60);
        s.InAir(p =>
        {
            p.Glow(880, 610, 330, new(255, 150, 70), 0.2f);
            for (var i = 0; i < 14; i++)
                p.Glow(830 + i * 47 % 120, 540 - i * 29, 7, new(255, 196, 110), 0.8f - i * 0.05f);
        });
    }
}
