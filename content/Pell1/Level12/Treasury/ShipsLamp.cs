/*
 * Sets up the ship's lamp on the wall and the oil beside it. AtShipsLamp gives the lamp its
 * remarks in the room and in a close-up, and lets the oil be taken in the close-up only. ShipsLamp
 * draws that close-up, with the oil as a part of its own.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtShipsLamp()
    {
        NotTogether(Corkscrew, LampOil, "Pell_L12_OilsCork");
        var oil = treasury.Part(TreasuryRoom.OilOnTheWall);
        // Covers the same rectangle as the zoom area below, so move the two together. The refusal
        // of the oil is repeated in the close-up, so that the answer is the same in both.
        treasury.Area("lamp that has gone out", 376, 170, 160, 206).Says("Pell_L12_ShipsLamp").Refuses("Pell_L12_LetItSleep", LampOil);
        var shelf = ZoomShot(18, treasury.Area("ship's lamp", 376, 170, 160, 206), ShipsLamp.Ground).Refuses("Pell_L12_OilsCork", Corkscrew);
        shelf.Rest("what else is from that ship").Says("Pell_L12_FromTheShip");
        shelf.Area("lamp", 330, 60, 300, 690).Says("Pell_L12_ShipsLamp").Refuses("Pell_L12_LetItSleep", LampOil);
        // Taking the oil here hides its picture in the room too, or it would still stand on the
        // shelf there.
        shelf.Collectable(LampOil, ShipsLamp.OilBesideTheLamp).Hides(oil);
    }
}

/// <summary>A lamp from a ship. It has gone out, and its oil stands beside it.</summary>
internal sealed class ShipsLamp() : SmallSet(LibraryLight.Treasury, centimetre: 14, above: 8, far: 130)
{
    private static readonly ShipsLamp View = new();
    public static Painting Ground { get; } = View.Background("ships-lamp");
    public static Painting OilBesideTheLamp { get; } = View.Part("oil-beside-the-lamp");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -470, -240, 2.4f);

    protected override void Build(Set set)
    {
        // The board lies at height 24, and what stands on it uses the same 24.
        set.Boards(LibraryLight.Silver, 0, 24, 0, 100, 34, 4, 1);
        set.Put(LibraryFurniture.ShipsLamp, -11, 24, -2, turn: 20, scale: 1.06f);
        set.Put(Finds.Anchor, -34, 24, 2, turn: 24, roll: -14);
        set.Put(Finds.Compass, 31, 24, 10, nod: -60, roll: 20);
        set.Put(Finds.Telescope, 30, 24, -9, turn: 14);
        set.Apart("oil-beside-the-lamp", LibraryFinds.LampOil, 13, 24, 5, turn: -12, scale: 1.1f);
    }
}
