/*
 * Has the knife cut the willow's rods, and models the tree from near. One step hides the hair in
 * the close view and on the cliff alike, then closes the zoom.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>He has waited for a haircut since March.</summary>
    private void AtWillow()
    {
        var hair = cliff.Part(CliffRoom.Rods);
        var willow = ZoomShot(3, cliff.Area("willow", 760, 376, 240, 346), WillowNear.Ground);
        var rods = willow.Part(WillowNear.Rods);
        var cut = StepsIn(7, willow).Drop(Knife, WillowNear.Rods).Says(Line(4)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Turn(rods, 7, 0.1f, 0.3f).Turn(rods, -5, 0.3f, 0.5f).Vanish(rods, 0.5f, 0.9f)).Hides(willow, hair).ThenCloses(2.8f);
        // The rods are no collectable here, unlike the bark or the twine; the script is called as
        // the cut starts, and the closing line waits until it is completed.
        cut.Started.Calls(script.BG1TreeBranchesAutoInventory);
        cut.Completed.Says("Pell_L23_Haircut");
    }
}

/// <summary>Two knotholes that look, and above them more hair than he can carry.</summary>
internal sealed class WillowNear() : CliffView(880, 520, centimetre: 6, above: 5, far: 320)
{
    private const float Floor = 98;

    private static readonly WillowNear View = new();
    public static Painting Ground { get; } = View.Background("willow-near");
    public static Painting Rods { get; } = View.Part("hair-of-the-willow");

    protected override void Build(Set set)
    {
        set.Reach = 22;
        set.Put(CliffClay.Pollard, 0, Floor, 0);
        set.Put(Finds.Owl, 26, Floor - 92, 6, -20, scale: 1.2f);
        // Put at the same point as the trunk, without turn or scale, so that it fits the head and
        // leaves it bare when it fades.
        set.Apart("hair-of-the-willow", CliffClay.Hair, 0, Floor, 0);
    }
}
