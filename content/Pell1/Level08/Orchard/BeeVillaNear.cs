/*
 * Covers the bee house in the orchard and its close-up, where the brass door bell can be taken as
 * the knob. AtBeeVilla lays out what can be touched, and BeeVillaNear paints the scene with flap
 * and bell as parts of their own, since one shakes and the other is taken away.
 */
using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtBeeVilla()
    {
        // Two paintings of one house: taking the knob swaps them, so the room no longer shows a
        // bell that is in the player's bar.
        var (house, noBell) = (orchard.Part(OrchardRoom.BeeHouse), orchard.Part(OrchardRoom.BeeHouseWithoutBell).Hidden());
        var villa = ZoomShot(23, orchard.Area("bee house", 420, 430, 200, 260), BeeVillaNear.Ground);
        // The numbers are the left edges, so the windows span 370 to 520 and 740 to 890. They end
        // at 340, above the area of the door, which begins at 390.
        foreach (var window in new[] { 370, 740 })
            villa.Area($"window at {window}", window, 150, 150, 190).Says("Pell_L8_BeeWindow");
        villa.Area("bees at the door", 260, 390, 740, 390).Says("Pell_L8_BeesAtDoor");
        TapDecoration(villa.Part(BeeVillaNear.VillaFlap).Says("Pell_L8_BeeDoor"), ShakeEffect.ShakeRotation, GardenSounds.Hum);
        villa.Collectable(Knob, BeeVillaNear.VillaKnob).Hides(house).Shows(noBell);
    }
}

/// <summary>A house for bees, with curtains. Its door bell is a brass knob.</summary>
internal sealed class BeeVillaNear() : OrchardNear(centimetre: 22, above: 4, far: 150)
{
    private static readonly BeeVillaNear View = new();
    public static Painting Ground { get; } = View.Background("bee-villa-near-close-up");
    public static Painting VillaFlap { get; } = View.Part("villa-flap");
    public static Painting VillaKnob { get; } = View.Part("villa-knob");

    protected override void Build(Set set)
    {
        // Door, flap and bell are reckoned from this height and follow when it changes. The bees
        // have fixed places and would stay behind.
        const float foot = 18.4f;      // of the sculpture, whose door is in the middle of the picture
        set.Put(OrchardThings.BeeVilla(new(120, 160, 190)), 0, foot, -10);
        set.Put(new(c => c.Cut(Makings.Dark, "M-3 0L-3 -7.4C-3 -10.6 3 -10.6 3 -7.4L3 0Z", 0.5f)), 0, foot - 9.6f, 1.2f);
        // A little narrower than the dark opening, 5.8 against 6, and further forward, at 2
        // against 1.2, so a dark rim shows round the flap.
        set.Apart("villa-flap",
            new(c =>
                c.Cut(new(new(92, 132, 160), Grain.Wood), "M-2.9 0L-2.9 -7.2C-2.9 -10.4 2.9 -10.4 2.9 -7.2L2.9 0Z", 0.8f, 0.3f)),
            0, foot - 9.6f, 2);
        set.Apart("villa-knob", OrchardThings.Knob, 7.6f, foot - 11, 1, scale: 0.42f);
        foreach (var (x, y, z, turn) in new[] { (-5.6f, 5f, 5f, 30f), (4.4f, 7, 6, -40), (-12, 6.4f, 6, 160),
            (17, -3, 6, 0), (-19, -7, 6, 40), (14, -13, 6, 150) })
            set.Put(OrchardThings.LittleBee, x, y, z, turn: turn, scale: 2);
    }
}
