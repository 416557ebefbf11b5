/*
 * Shows the wheel close up, where the pliers turn a loose spoke into one that can be taken. Build
 * gives both spokes a part of their own, and InTheWheel keeps the free one hidden until the clip
 * swaps them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>One spoke is loose. She'll bring back the rest.</summary>
    private void InTheWheel()
    {
        var wheel = Container(0, Wheel, WheelPanel.Ground);
        var loosen = StepsIn(0, wheel);
        var spoke = Empties(Wheel, wheel.Collectable(Spoke, WheelPanel.Spoke).Hidden());
        spoke.Shows(fence.Part(FenceRoom.WheelBack).Hidden()).Taken.Says(Line(42));
        var loose = wheel.Part(WheelPanel.Loose);
        // The spoke wobbles until 0.3, then vanishes while the free one appears. That ends at 0.8,
        // the length of the clip, so a later move needs a longer clip.
        loosen.Click(loose).OrWith(Pliers).Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Turn(loose, 8, 0, 0.15f).Turn(loose, -8, 0.15f, 0.3f).Vanish(loose, 0.4f, 0.7f).Appear(spoke, 0.4f, 0.8f));
    }
}

/// <summary>She leaves it leaning against the box of its owner.</summary>
internal sealed class WheelPanel() : FenceView(760, 760, centimetre: 10.6f, above: 66, far: 240)
{
    private static readonly WheelPanel View = new();
    public static Painting Ground { get; } = View.Background("wheel-on-the-ground");
    public static Painting Loose { get; } = View.Part("loose-spoke");
    public static Painting Spoke { get; } = View.Part("spoke");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Slabs(set, 8, 260, 200);
        set.Put(FenceFinds.WheelWithout, -8, 4, 36, nod: -90);
        // Same place and nod as the wheel, so that it fits the gap: move both together.
        set.Apart("loose-spoke", FenceFinds.LooseSpoke, -8, 4, 36, nod: -90);
        set.Apart("spoke", Set.Lying(FenceFinds.Spoke, 16), 46, 8, 6, scale: 1.3f);
    }
}
