/*
 * Drops a token into the bowl of a pair of scales when their footplate is clicked. AtScales wires
 * the close-up and its one step, and WeighingMachine models the scene once, as a background and
 * the loose parts which that step moves. A loose part is found by its name, so the name given to
 * View.Part has to be the one that Build gives to set.Apart.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtScales()
    {
        var scales = ZoomShot(9, hall.Area(TicketHallRoom.Scales), WeighingMachine.Ground);
        scales.Area("frog", 210, 550, 240, 260).Says("Pell_L20_Frog", "Pell_L20_Frog_1").Sounds(HallSounds.Croak);
        var weigh = StepsIn(11, scales);
        var needle = scales.Part(WeighingMachine.Needle);
        var coin = scales.Collectable(Token, WeighingMachine.Token).Hidden();
        var footplate = scales.Part(WeighingMachine.Footplate);
        // In a clip a positive y goes up, while in Build it goes down. So the footplate sinks by
        // 9, and the token is lifted by 46 in no time at 1.3, then falls home by 1.6, with the
        // clink just before it lands.
        weigh.Click(footplate).Sounds(HallSounds.Weighs).Plays(2.2f, clip => clip.Shift(footplate, 0, -9, 0, 0.25f).Turn(needle, 130, 0.1f, 0.7f).Turn(needle, 96, 0.7f, 0.95f).Turn(needle, 112, 0.95f, 1.2f)
            .Show(coin, 1.3f).Shift(coin, 0, 46, 1.3f, 1.3f).Shift(coin, 0, 0, 1.3f, 1.6f, Ease.InQuad).At(1.56f, Sound(HouseSounds.GlassClink).Play).Turn(needle, 0, 1.6f, 2.1f).Shift(footplate, 0, 0, 1.6f, 1.9f)).Started.Says(Line(16));
    }
}

/// <summary>"You will weigh yourself." A feather, a dog and an elephant help whoever can't read the figures.</summary>
internal sealed class WeighingMachine() : HallView(1180, 700, centimetre: 6.4f, above: 8, far: 420)
{
    private const float Foot = 58;

    private static readonly WeighingMachine View = new();
    public static Painting Ground { get; } = View.Background("weighing-machine");
    public static Painting Needle { get; } = View.Part("needle-of-the-scales");
    public static Painting Footplate { get; } = View.Part("footplate");
    public static Painting Token { get; } = View.Part("token-in-the-bowl");

    protected override void Build(Set set)
    {
        Tiles(set, Foot, -30, 260, 150, 26);
        Floor(set, Foot, 260, -30, 60, 32);
        set.Put(HallClay.ScalesBody, 0, Foot, 0, scale: 0.86f);
        set.Put(Orders.Of("weight-scale", 30, 26), 50, -18, -27);
        set.Put(Finds.Umbrella, -92, Foot, -18, 0, 0, 3, 1.5f);
        set.Put(HallClay.Frog, -52, Foot, 8, 34, scale: 1.15f);
        // Needle and footplate share the place and scale of the body; if one is changed alone,
        // they no longer fit together.
        set.Apart("needle-of-the-scales", HallClay.ScalesNeedle, 0, Foot, 0, scale: 0.86f);
        set.Apart("footplate", HallClay.Footplate, 0, Foot, 0, scale: 0.86f);
        set.Apart("token-in-the-bowl", HallFinds.Token, 0, Foot - 46, 15, 0, -24, scale: 0.72f);
    }
}
