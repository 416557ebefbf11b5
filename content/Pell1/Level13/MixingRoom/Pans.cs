/*
 * Shows the pans from near, where the lid on top can be taken. AtPans wires the shot into the
 * scene, and Pans models the tower and supplies the background and the loose lid as separate
 * paintings.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPans()
    {
        var lid = mixing.Part(MixingRoom.LidOnPans);
        var pans = ZoomShot(17, mixing.Area("pans", 370, 690, 200, 160), Pans.Ground);
        pans.Rest("washing-up").Says("Pell_L13_WashingUp");
        // The room has its own picture of the lid, which must go when this one is taken.
        pans.Collectable(Lid, Pans.Lid).Hides(lid);
    }
}

/// <summary>A tower of pans. Who washed up was proud of it.</summary>
internal sealed class Pans() : SmallSet(LabLight.MixingRoom, centimetre: 13, above: 20, far: 130)
{
    private static readonly Pans View = new();
    public static Painting Ground { get; } = View.Background("pans");
    public static Painting Lid { get; } = View.Part("pans-lid");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 470, 640);

    protected override void Build(Set set)
    {
        set.Stones(MixingFurniture.FloorTile, 0, 25, -6, 130, 90, 20);
        set.Put(MixingFurniture.PanTower, -3, 25, 0);
        set.Put(Finds.Colander, 34, 25, -14, turn: 20, scale: 1.1f);
        set.Put(Finds.Sponge, 28, 25, 12, turn: -20);
        set.Put(Finds.Soap, 39, 25, 10, turn: 30, scale: 0.9f);
        set.Put(Finds.Plunger, -38, 25, -12, scale: 0.9f);
        // The name must match the one given to View.Part. PanTop lifts the lid from the shelf at
        // 25 to the top of the tower.
        set.Apart("pans-lid", LabThings.Lid, -3, 25 + MixingFurniture.PanTop, 0);
    }
}
