/*
 * Bends the wire into a long hook when the cane is dropped on it, and paints the panel for that.
 * The drop plays a clip in which loop and cane give way to the hook, which stays hidden until then
 * and is what the player collects.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void HookOfWireAndCane()
    {
        var panel = Container(0, Wire, WirePanel.Ground);
        var bend = StepsIn(6, panel).Drop(Cane, WirePanel.Wire).Says(Line(4)).Sounds(HouseSounds.GearTurns);
        var loop = panel.Part(WirePanel.Wire);
        var cane = panel.Part(WirePanel.Cane).Hidden();
        var hook = Empties(Wire, panel.Collectable(Hook, WirePanel.Hook).Hidden());
        // The cane is in place by 0.3 and rests a moment. The hook starts at 0.6, while loop and
        // cane are still fading, so the panel isn't bare between them.
        bend.Plays(1.1f, clip => clip.Appear(cane, until: 0.3f).Vanish(loop, 0.5f, 0.9f).Vanish(cane, 0.6f, 0.9f)
                .Appear(hook, 0.6f));
    }
}

/// <summary>A loop of wire. With a cane it is a long hook.</summary>
internal sealed class WirePanel : ItemPanel
{
    private static readonly WirePanel View = new();
    public static Painting Ground { get; } = View.Background("wire-panel");
    public static Painting Wire { get; } = View.Part("wire-panel-wire");
    public static Painting Cane { get; } = View.Part("wire-panel-cane");
    public static Painting Hook { get; } = View.Part("wire-panel-hook");

    protected override void Table(Painter p) => Tables.Garden(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("wire-panel-wire", p => p.Put(Items.Wire, 740, 620, 400, Footing.Lying));
        // Cane and hook share a turn of -14, so one passes into the other without a jump in angle.
        s.Apart("wire-panel-cane", p => p.Put(Items.Cane with { Turn = -14 }, 500, 520, 44, Footing.Lying));
        s.Apart("wire-panel-hook", p => p.Put(Items.Hook with { Turn = -14 }, 630, 540, 150, Footing.Lying));
    }
}
