/*
 * Sets up the near view of the hat steamer, where coffee, hot water and the charger are picked up.
 * HatSteamer models the scene and cuts the three things out as paintings of their own;
 * AtHatSteamer makes them collectable and ties each to its small copy in the waggon.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>What hats need after a long year: steam, and somebody who brings coffee.</summary>
    private void AtHatSteamer()
    {
        var (kettle, tin, cable) = (waggon.Part(WaggonRoom.Kettle), waggon.Part(WaggonRoom.CoffeeTin), waggon.Part(WaggonRoom.Charger));
        var steamer = ZoomShot(32, waggon.Area("steamer", 264, 480, 303, 360), HatSteamer.Ground);
        steamer.Area("hats in their bath", 150, 0, 970, 500).Says("Pell_L23_Waggon_5");
        // Each thing is there twice, near and far, so taking the near one must also hide the far
        // one.
        steamer.Collectable(GroundCoffee, HatSteamer.Tin).Hides(tin);
        steamer.Collectable(HotWater, HatSteamer.Kettle).Hides(kettle);
        steamer.Collectable(Charger, HatSteamer.Cable).Hides(cable);
    }
}

/// <summary>Three hats in a Turkish bath.</summary>
internal sealed class HatSteamer() : WaggonView(370, 560, centimetre: 12.4f, above: 13, far: 190)
{
    private const float Top = 20;

    /// <summary>
    /// Must stay above the paintings: they are set from top to bottom and would otherwise find View
    /// still null.
    /// </summary>
    private static readonly HatSteamer View = new();
    public static Painting Ground { get; } = View.Background("hat-steamer-near");
    public static Painting Kettle { get; } = View.Part("kettle");
    public static Painting Tin { get; } = View.Part("tin-of-coffee");
    public static Painting Cable { get; } = View.Part("charger-in-the-steam");

    protected override void Build(Set set)
    {
        set.Put(WaggonClay.Steamer, 0, Top + WaggonClay.SteamerTop, 0);
        set.Put(Finds.Spoon, -13, Top - 0.4f, 17, 50, -80, scale: 0.8f);
        // The names given to Apart are the ones asked for with View.Part above, so rename them in
        // pairs.
        set.Apart("kettle", WaggonFinds.HotWater, 26, Top, 11, 10);
        set.Apart("tin-of-coffee", WaggonFinds.GroundCoffee, -26, Top, 11, 10);
        set.Apart("charger-in-the-steam", WaggonFinds.Charger, 0, Top, 15);
    }
}
