/*
 * Opens the close view of the party box and models it, with maracas and a drum beside the box.
 * Only the umbrella is set apart, and it is offered in the close view alone.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPartyBox()
    {
        // Reads script.Errands at once, so the script must be ready before this is called.
        var box = ZoomShot(30, store.Area("party box", 968, 706, 280, 150).Says(Line(31)).Until(script.Errands), PartyBox.Ground);
        box.Rest("party things").Says("Pell_L13_PartyThings");
        box.Collectable(Umbrella, PartyBox.Umbrella);
    }
}

/// <summary>All for a party, but the people.</summary>
internal sealed class PartyBox() : SmallSet(LabLight.Store, centimetre: 13, above: 36, far: 150)
{
    private static readonly PartyBox View = new();
    public static Painting Ground { get; } = View.Background("party-box");
    public static Painting Umbrella { get; } = View.Part("umbrella-in-the-party-box");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -1760, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Stones(Material.Granite.Of(new(134, 142, 142)), 0, 26, 0, 150, 120, 30);
        set.Put(StoreFurniture.PartyBox, 0, 26, -4);
        set.Put(Finds.Maracas, 38, 26, 24, turn: -24, scale: 0.7f);
        set.Put(Finds.Drum, -38, 26, 22, turn: 20, scale: 0.7f);
        // The box's rim is at 26 - 30 = -4, so the umbrella's origin at y 2 lies 6 below it,
        // inside the box.
        set.Apart("umbrella-in-the-party-box", LabThings.PaperUmbrella, 10, 2, 5, roll: 20, nod: 14, scale: 1.2f);
    }
}
