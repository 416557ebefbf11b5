using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>Eight buttons, and she is one of them.</summary>
    private void AtDummy(Thing notYet)
    {
        var (suited, bare) = (gateHall.Part(GateHallRoom.Dummy), gateHall.Part(GateHallRoom.BareDummy).Hidden());
        var headless = gateHall.Area("dummy", GateHallRoom.Dummy.Area).Says(Line(30)).Refuses("Pell_L21_Wrong_3", Scissors);
        var dummy = ZoomShot(25, headless.Until(script.AsAGuard, "Pell_L21_BareDummy"), DummyView.Ground);
        var suit = dummy.Part(DummyView.Suit);
        var dressed = StepsIn(19, dummy).Click(suit).Sounds(HouseSounds.Cloth).Plays(2.8f, clip => clip.Shift(suit, 0, 70, 0.2f, 0.9f).Vanish(suit, 0.5f, 1))
            .Hides(dummy, notYet, suited).Shows(wicket, bare).ThenCloses(1);
        dressed.Started.Says("Pell_L21_InTheSuit");
        dressed.Completed.Says(Line(54));
    }
}

/// <summary>A guard without a head. He listens very well.</summary>
internal sealed class DummyView() : HallView(1600, 520, centimetre: 6.4f, above: 2, far: 420)
{
    private const float Foot = 128;

    private static readonly DummyView View = new();
    public static Painting Ground { get; } = View.Background("dummy-near");
    public static Painting Suit { get; } = View.Part("suit-of-a-guard");

    protected override void Build(Set set)
    {
        set.Put(HallClay.Dummy(isDressed: false), 0, Foot, 0, -8);
        set.Apart("suit-of-a-guard", new(c =>
        {
            HallClay.Suit(c);
            using (c.At(0, -134, 16.4f, 0, -16))        // his napkin
                c.Cut(Cloth(new(232, 228, 214)), "M-9 -10C-3 -7 3 -7 9 -10L8 4L0 13L-8 4Z", 1.6f, 0.7f);
        }), 0, Foot, 0, -8);
    }
}
