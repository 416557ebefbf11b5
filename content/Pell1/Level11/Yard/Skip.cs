/*
 * Wires the close view of the covered skip and paints it. AtSkip builds the view, lets a click
 * pull the net away to uncover the heap, and then hands over to SearchSkip. Skip supplies the
 * ground and the net as separate paintings, so that the net can vanish on its own.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSkip()
    {
        var (covered, aside) = (yard.Part(YardRoom.NetOverTheSkip), yard.Part(YardRoom.NetOverTheEdge).Hidden());
        var skip = ZoomShot(5, yard.Area("skip", 1510, 632, 290, 232), Skip.Ground);
        var pull = StepsIn(9, skip);
        // Kept in a shared field because SearchSkip opens its search from it. It stays hidden
        // until the net is off.
        heap = skip.Area("second choice", 60, 80, 1140, 700).Hidden();
        var net = skip.Part(Skip.Net);
        pull.Click(net).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(net)).Hides(covered).Shows(heap, aside)
            .Started.Says("Pell_L11_LaidOut");

        SearchSkip(skip);
    }
}

/// <summary>Old things that the museum has second thoughts about, under a net.</summary>
internal sealed class Skip() : SmallSet(MuseumLight.Yard, centimetre: 8.3f, above: 15, far: 230)
{
    private static readonly Skip View = new();
    public static Painting Ground { get; } = View.Background("skip");
    public static Painting Net { get; } = View.Part("net");

    protected override void Behind(Painter p) => p.Bricked(Whole.Shrink(-20), YardClay.Brick.Lit(-0.2f), 150, 64);

    protected override void Build(Set set)
    {
        set.Stones(Material.Granite.Of(new(104, 114, 148)), 0, 44, 10, 200, 110, size: 17);
        set.Put(MuseumClay.FullSkip, 0, 43, 0);
        // The net has the same origin as the full skip, so it drapes over it without any offset.
        set.Apart("net", MuseumClay.Net, 0, 43, 0);
    }
}
