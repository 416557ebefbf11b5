/*
 * Lets the player put a crank together in the vice, in two ordered steps: the peg goes into the
 * bare hub, then the stick into the hub with its peg. Each step swaps one painting for the next,
 * and the finished crank can then be collected. ViceView models the three states.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtVice(Place yard)
    {
        var vice = ZoomShot(26, yard.Area(GorgeRoom.Vice), ViceView.Ground);
        var fit = StepsIn(25, vice, inOrder: true);
        var crank = vice.Collectable(Crank, ViceView.WholeCrank).Hidden();
        var peg = vice.Part(ViceView.WithPeg).Hidden();
        var bare = vice.Part(ViceView.BareHub);
        // The new state is fully there at 0.3 seconds, while the old one begins to fade at 0.2, so
        // the hub does not blink out between them.
        fit.Drop(Peg, ViceView.BareHub).Says(Line(35)).Sounds(InterfaceSounds.WoodKnock).Plays(0.5f, clip => clip.Appear(peg, until: 0.3f).Vanish(bare, 0.2f));
        // The target is the hub with its peg, the state that the first step leaves behind. The
        // shaft is refused with a line of its own.
        fit.Drop(Stick, ViceView.WithPeg).Says(Line(71)).SaysFirst("Pell_L14_PegFirst").Refuses(Line(67), Shaft).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.6f, clip => clip.Appear(crank, until: 0.3f).Vanish(peg, 0.2f));
    }
}

/// <summary>A vice, and in it the beginning of a crank. Whoever made it went to lunch, some years ago.</summary>
internal sealed class ViceView() : SmallSet(CatcherLight.Gorge, centimetre: 13.6f, above: 18, far: 120)
{
    private static readonly ViceView View = new();
    public static Painting Ground { get; } = View.Background("vice-view");
    public static Painting BareHub { get; } = View.Part("bare-hub");
    public static Painting WithPeg { get; } = View.Part("hub-with-peg");
    public static Painting WholeCrank { get; } = View.Part("whole-crank");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -1680, -1660);

    protected override void Build(Set set)
    {
        set.Put(GorgeClay.ViceTrunk, 0, 56, 0, scale: 1.2f);
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })        // leather, so that nothing gets scratched
                c.Block(Material.Leather.Lit(0.1f), new(side * 5.9f, -11.4f, 4), new(2.6f, 11, 17), 0.7f);
        });
        set.Put(Finds.Sandwich, -20, 9.4f, 15, turn: 20, scale: 0.6f);
        // All three states share position and scale; change one alone and the hub jumps during the
        // swap.
        set.Apart("bare-hub", new(CatcherFinds.Hub), 0, -5, 9, scale: 0.96f);
        set.Apart("hub-with-peg", GorgeClay.HubWithPeg, 0, -5, 9, scale: 0.96f);
        set.Apart("whole-crank", CatcherFinds.Crank, 0, -5, 9, scale: 0.96f);
    }
}
