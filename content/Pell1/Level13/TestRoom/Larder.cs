/*
 * Sets up the close-up of the larder and models what is seen in it. AtLarder opens the zoom shot
 * over Larder.Ground, gives its spots their lines and hands the one collectable to the room view
 * too. Build makes the shapes under the same names the paintings ask for, so a name must change in
 * both places.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtLarder()
    {
        var larder = ZoomShot(18, test.Area("larder", 1292, 644, 84, 116), Larder.Ground);
        larder.Rest("larder of a rat").Says("Pell_L13_RatsLarder");
        larder.Area(Larder.Fork).Says(Line(74));
        test.FromAfar(1238, 640, width: 194, larder.Collectable(Corn, Larder.Corn));
    }
}

/// <summary>A matchbox on its end. He tastes for a living, and eats for himself.</summary>
internal sealed class Larder() : SmallSet(LabLight.TestRoom, centimetre: 14.6f, above: 6, far: 130)
{
    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static Painting Corn { get; } = View.Part("corn-in-the-larder");

    public static Painting Fork { get; } = View.Detail("fork-at-the-larder");

    protected override void Behind(Painter p) => TestRoom.Behind(p, 1340, 690, 3.4f);

    protected override void Build(Set set)
    {
        const float floor = 24;
        set.Shape(TestFurniture.Floor(floor, 20));
        set.Put(TestFurniture.Larder, 0, floor, 0, turn: 6);
        set.Named("fork-at-the-larder", LabThings.Fork, 24, floor, 4, roll: -9);
        set.Put(Finds.Thread, -30, floor, 6, turn: 12, scale: 0.8f);                       // a stool
        // Y grows downwards, so floor - 1.8 puts the corn at 22.2, a little above the floor.
        set.Apart("corn-in-the-larder", LabThings.Corn, 8, floor - 1.8f, 3, scale: 0.8f);
    }
}
