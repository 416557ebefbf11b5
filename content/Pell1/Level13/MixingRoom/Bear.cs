/*
 * Lets the player look at the bear from near and take his bow tie. AtBear joins the close-up to
 * the mixing room, and Bear builds the little set, with the tie as a part of its own so that it
 * can go while the bear stays.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBear()
    {
        var tie = mixing.Part(MixingRoom.BowTieOnBear);
        var bear = ZoomShot(27, mixing.Area("bear", 236, 600, 170, 226).Says(Line(32)).Until(script.Errands, "Pell_L13_BareBear"), Bear.Ground);
        bear.Rest("bear").Says("Pell_L13_BearSits");
        // The tie exists twice, here and small in the room, so taking it must hide the other one
        // too.
        bear.Collectable(BowTie, Bear.BowTie).Hides(tie);
    }
}

/// <summary>He was here before the laboratory. He has seen both explosions, and says nothing.</summary>
internal sealed class Bear() : SmallSet(LabLight.MixingRoom, centimetre: 12, above: 9, far: 140)
{
    private static readonly Bear View = new();
    public static Painting Ground { get; } = View.Background("bear");
    public static Painting BowTie { get; } = View.Part("bow-tie-on-the-bear");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 330, 660);

    protected override void Build(Set set)
    {
        set.Stones(MixingFurniture.FloorTile, 0, 29, -6, 140, 90, 20);
        set.Put(MixingFurniture.Bear, 0, 29, 0, turn: -6, scale: 1.1f);
        set.Put(Finds.Mug, 27, 29, 10, turn: -30);
        set.Put(Finds.Books, -34, 29, -4, turn: 16);
        set.Put(Finds.Top, 32, 29, -12);
        // Place, turn and scale must equal those of the bear above, or the tie leaves his neck.
        set.Apart("bow-tie-on-the-bear", MixingFurniture.BearsTie, 0, 29, 0, turn: -6, scale: 1.1f);
    }
}
