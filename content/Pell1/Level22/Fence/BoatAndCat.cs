using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtRowingBoat() => ZoomShot(4, fence.Area("rowing boat", FenceRoom.Boat).AlsoTouchedAt(SKRectI.Create(985, 696, 100, 122)), BoatAndCat.Ground).Refuses("Pell_L22_OarOnBoat", Oar).Collectable(Oar, BoatAndCat.Oar);
}

/// <summary>Keel up, and a cat on it who has slept through three wars about pumpkins.</summary>
internal sealed class BoatAndCat() : FenceView(1040, 840, centimetre: 6.8f, above: 16, far: 340)
{
    private const float Floor = 34;

    private static readonly BoatAndCat View = new();
    public static Painting Ground { get; } = View.Background("rowing-boat-near");
    public static Painting Oar { get; } = View.Part("oar-below-the-boat");

    protected override void Build(Set set)
    {
        set.Reach = 26;
        Slabs(set, Floor, 420, 300);
        set.Shape(c =>
        {
            foreach (var x in new[] { -58f, 58 })
                c.Block(Oak.Lit(-0.1f), new(x, Floor - 4, 0), new(12, 9, 84), 1.6f);
        });
        set.Put(FenceClay.Hull, 0, Floor - 8, 0, -6, scale: 0.94f);
        set.Put(Critter.GreyCat.SittingAnd(24, asleep: true), -20, Floor - 43, 2, 16, scale: 1.25f);
        set.Put(FenceClay.SoupBowl, -78, Floor, 50, scale: 1.1f);
        set.Put(Finds.Lifebelt, 76, Floor, 44, -30, -70, scale: 1.4f);
        set.Apart("oar-below-the-boat", Set.Lying(FenceFinds.Oar, 84), -6, Floor, 44, scale: 0.8f);
    }
}
