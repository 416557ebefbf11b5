/*
 * Sets up the old trunk, whose lid must be clicked before ribbon and puff can be taken. OldTrunk
 * models the trunk once and cuts out both lids and both finds; AtTrunk plays the opening, changes
 * the far picture to match, and returns the two finds so that Waggon() can count them among the
 * wanted pieces.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Stickers of far towns, and under the lid what was left of the parties there.</summary>
    private (Collectable Ribbon, Collectable Puff) AtTrunk()
    {
        var (farShut, farOpen) = (waggon.Part(WaggonRoom.TrunkShut), waggon.Part(WaggonRoom.TrunkOpen).Hidden());
        var trunk = ZoomShot(38, waggon.Area("trunk", 1040, 730, 298, 216), OldTrunk.Ground);
        var open = StepsIn(35, trunk);
        trunk.Area("what else is in it", 220, 280, 820, 210).Says("Pell_L23_Waggon_9");
        var up = trunk.Part(OldTrunk.Open).Hidden();
        // Hidden until the lid's clip shows them, so neither can be picked up through a closed
        // trunk.
        var (ribbon, puff) = (trunk.Collectable(Ribbon, OldTrunk.Ribbon).Hidden(), trunk.Collectable(Puff, OldTrunk.Puff).Hidden());
        var lid = trunk.Part(OldTrunk.Shut);
        // The finds are shown at the very start, while the lid still covers them, so they do not
        // pop up later. The shut lid is still fading when the open one begins to appear at 0.1.
        open.Click(lid).Sounds(HouseSounds.DrawerOpen).Plays(0.5f, clip => clip.Show(ribbon).Show(puff).Vanish(lid, 0, 0.3f).Appear(up, 0.1f, 0.4f)).Hides(farShut).Shows(farOpen);
        return (ribbon, puff);
    }
}

internal sealed class OldTrunk() : WaggonView(960, 620, centimetre: 10.6f, above: 32, far: 200)
{
    /// <summary>
    /// Heights are reckoned from here, and less is higher: Foot - 20 is 20 above the boards.
    /// </summary>
    private const float Foot = 28;

    private static readonly OldTrunk View = new();
    public static Painting Ground { get; } = View.Background("trunk-near");
    public static Painting Shut { get; } = View.Part("trunk-lid-down");
    public static Painting Open { get; } = View.Part("trunk-lid-up");
    public static Painting Ribbon { get; } = View.Part("ribbon-in-the-trunk");
    public static Painting Puff { get; } = View.Part("puff-in-the-trunk");

    protected override void Build(Set set)
    {
        set.Boards(new(new(186, 128, 92), Grain.Wood, 1, 0.6f), 0, Foot, 0, 190, 150, 3, 6);
        set.Put(WaggonClay.Trunk.Body, 0, Foot, 0);
        set.Shape(c =>
        {
            c.Block(WaggonClay.Blush, new(7, Foot - 18, 7), new(54, 13, 19), 3);
            c.Block(Makings.Cloth(new(92, 140, 160)), new(7, Foot - 14, 7), new(55, 3, 20), 1.2f);
        });
        set.Put(Finds.Yarn, 21, Foot - 20, -11, scale: 1.1f);
        set.Put(Finds.Thread, 6, Foot - 20, -10, 20, scale: 0.9f);
        set.Put(Finds.HairBow, -22, Foot - 22, -9, 14, -30, scale: 0.9f);
        // Both lids stand at the same point as the body, so either one fits it.
        set.Apart("trunk-lid-up", WaggonClay.Trunk.Open, 0, Foot, 0);
        set.Apart("ribbon-in-the-trunk", new(c =>
        {
            // Measured from the trunk's foot, since the whole group is placed at Foot: -27 here
            // comes to 1 in the scene.
            using (c.At(-11, -27, 4, -14, 16, 0, 1.3f))
                c.Put(WaggonFinds.Ribbon);
            var silk = Makings.Cloth(new(244, 190, 70));              // its end looks out, as if it waited for a tram
            c.Block(silk, new(-3, -34.7f, 17), new(5.4f, 0.9f, 13), 0.4f);
            using (c.At(0, 0, 23.4f))
                c.Cut(silk.Lit(0.05f), "M-5.7 -35L-0.3 -35L0.2 -24L1 -16.4L-2.4 -19L-5.2 -15.8L-5.4 -24Z", 0.8f, 0.3f);
        }), 0, Foot, 0);
        set.Apart("puff-in-the-trunk", WaggonFinds.Puff, 19, Foot - 25, 6, scale: 1.1f);
        set.Apart("trunk-lid-down", WaggonClay.Trunk.Shut, 0, Foot, 0);
    }
}
