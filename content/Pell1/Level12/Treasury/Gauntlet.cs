/*
 * Sets up the suit of armour whose hand holds a screwdriver that can be taken and used twice.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtArmour()
    {
        // The bare armour stays in the room throughout. Taking the screwdriver hides the second
        // picture, and the empty hand is what remains.
        treasury.Part(TreasuryRoom.Armour);
        var armed = treasury.Part(TreasuryRoom.ArmourWithScrewdriver);
        ZoomShot(20, treasury.Area("armour", 1290, 326, 156, 420), Gauntlet.Ground).Refuses("Pell_L12_HandsFull")
            .Collectable(Screwdriver, Gauntlet.ScrewdriverInTheGauntlet, uses: 2).Hides(armed);
    }
}

/// <summary>He holds a screwdriver as if it were a sword: his arm, from the shoulder down.</summary>
internal sealed class Gauntlet() : SmallSet(LibraryLight.Treasury, centimetre: 19, above: 4, far: 150)
{
    private static readonly Gauntlet View = new();
    public static Painting Ground { get; } = View.Background("gauntlet");
    public static Painting ScrewdriverInTheGauntlet { get; } = View.Part("screwdriver-in-the-gauntlet");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -2500, -800, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.Armour, -36, 98, -16);
        // Shares the armour's position, because the screwdriver is modelled to fit the hand; shift
        // one and the other must follow.
        set.Apart("screwdriver-in-the-gauntlet", LibraryFurniture.HeldScrewdriver, -36, 98, -16);
    }
}
