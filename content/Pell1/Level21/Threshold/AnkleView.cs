/*
 * Lets the player treat a swollen ankle in four steps, and paints the near view for it. AtAnkle
 * wires them: cut the laces, take off the boot, lay on the wool, wrap the bandage; the last one
 * shows the wicket and closes the shot. AnkleView models the foot in its sock as the ground, and
 * boots, wool and bandage as parts of their own in the same place, which the steps show and hide
 * over it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>Sit, breathe, tea. There is no tea.</summary>
    private void AtAnkle()
    {
        var onStep = gateHall.Group("on the step").Hidden();
        script.AsHerself.Shows(onStep);
        var sitting = onStep.Part(GateHallRoom.SheSits);
        var ankle = ZoomShot(27, sitting, AnkleView.Ground).Greets(Line(33));
        // With inOrder the steps count in the order they are added below, so these statements
        // can't be swapped.
        var treat = StepsIn(31, ankle, inOrder: true);
        var (wool, wrapped) = (ankle.Part(AnkleView.Wool).Hidden(), ankle.Part(AnkleView.Wrapped).Hidden());
        var (laced, boot) = (ankle.Part(AnkleView.Laced), ankle.Part(AnkleView.Boot).Hidden());
        // The unlaced boot is there by 0.2 while the laced one fades from 0.1 to 0.3, so there is
        // no moment without a boot.
        treat.Drop(Scissors, AnkleView.Laced).Says(Line(63)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(boot, until: 0.2f).Vanish(laced, 0.1f, 0.3f));
        treat.Click(boot).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Shift(boot, -90, 30, 0, 0.8f).Vanish(boot, 0.4f, 0.8f));
        // The target is the painting, and the part made from it stays hidden until this step
        // plays. Bottle or cotton wool alone gets a refusal of its own.
        treat.Drop(ArnicaWool, AnkleView.Wool).Says(Line(64)).SaysFirst(Line(63)).Refuses(Line(67), ArnicaBottle, CottonWool).Plays(0.5f, clip => clip.Appear(wool, until: 0.4f));
        var done = treat.Drop(Bandage, AnkleView.Wool).Says(Line(65)).SaysFirst(Line(67)).Sounds(HouseSounds.Cloth).Plays(1.4f, clip => clip.Appear(wrapped, until: 1)).Hides(sitting).Shows(wicket).ThenCloses(1);
        done.Started.Says(Line(34));
        done.Completed.Says(Line(54));
    }
}

/// <summary>Her foot, on a folded towel. It has been a long day for it.</summary>
internal sealed class AnkleView() : HallView(1420, 640, centimetre: 10.6f, above: 16, far: 230)
{
    private const float Low = 19;

    private static readonly Material Trousers = Cloth(new(62, 60, 92)), Sock = Cloth(new(84, 148, 160)), Stripe = Cloth(new(240, 196, 96)), Gauze = Cloth(new(232, 230, 220)), Arnica = Cloth(new(238, 218, 152));

    private static readonly AnkleView View = new();
    public static Painting Ground { get; } = View.Background("ankle-near");
    public static Painting Laced { get; } = View.Part("boot-with-a-double-knot");
    public static Painting Boot { get; } = View.Part("boot-without-laces");
    public static Painting Wool { get; } = View.Part("cool-wool-on-the-ankle");
    public static Painting Wrapped { get; } = View.Part("bandaged-ankle");

    protected override void Build(Set set)
    {
        set.Stones(HallClay.Chalk.Lit(-0.06f), 0, Low, 0, 220, 130, 30);
        set.Shape(c =>
        {
            for (var i = 0; i < 3; i++)
                c.Block(i % 2 == 0 ? HallClay.Linen : HallClay.Blue, new(-6 + i, Low - 2 - i * 3.4f, 0), new(44 - i * 2, 3.8f, 32 - i), 1.6f);
            c.Rod(Trousers, 13, 10, 0, new(96, -30, -6), new(24, -3, 0));
            c.Rod(Sock, 7.4f, 7.4f, 0, new(28, -4, 0), new(2, -3, 0));
            // The leg lies level and the foot stands up from it: toes near -31, heel at 4, sole
            // along x = -16. Boot and bandage repeat these points, so a change of the outline has
            // to be made there too.
            c.Cut(Sock, "M2 -5C-5 -7 -9 -12 -11 -18L-14.6 -29C-15 -31 -16 -31 -16 -29L-16 2C-16 4 -14 4.4 -11 4L2 1Z", 6, 5, join: 3);
            c.Ball(Sock, new(-3, -2, 0), new Vector3(9, 8.4f, 10.4f), 4);               // as thick as a soup bowl
            // Runs along the sock's outline, but 6.6 thick against 6, so the stripe stands out
            // instead of vanishing in the sock.
            c.Cut(Stripe, "M-12.8 -26L-13.8 -29.4C-14.4 -31.4 -16 -31.4 -16 -29L-16 -26Z", 6.6f, 5.5f);
            c.Cut(Stripe, "M-16 -1L-16 2C-16 4 -14 4.4 -11 4L-10 3.8Z", 6.6f, 5.5f);
            for (var i = 0; i < 3; i++)
                using (c.At(21 - i * 5, -3.8f + i * 0.2f, 0, 90))
                    c.Ring(Stripe, default, 7.2f, 0.9f);
            c.Blush(Sock, new(246, 130, 110, 220), new(-3, -3, 9), 6);
        });
        set.Shape(c => HallClay.Foam(c, new(-52, Low, 24), 2, 8));        // that was it
        set.Put(Finds.Soap, 46, Low, 28, -30);
        set.Apart("cool-wool-on-the-ankle", new(c =>
        {
            // Three by three tufts, i % 3 across and i / 3 down. Their depth of 10.4 is that of
            // the swelling's ball, so they sit on its front.
            for (var i = 0; i < 9; i++)
                c.Ball(Arnica.Lit(i % 3 * 0.03f), new(-8 + i % 3 * 4.4f, -8 + i / 3 * 4.6f, 10.4f), 3.6f, i == 0 ? 0 : 1.6f);
        }), 0, 0, 0);
        set.Apart("bandaged-ankle", new(c =>
        {
            for (var i = 0; i < 6; i++)        // round the leg, and round the foot
                using (c.At(14 - i * 2.8f, -3.4f + i * 0.2f, 0, 86 + i * 2, 0, 0))
                    c.Ring(Gauze.Lit(i % 2 * 0.04f), default, 7 + i * 0.3f, 1.7f);
            c.Ball(Gauze, new(-3, -2, 0), new Vector3(10, 9.2f, 11));
            // Ends at -17 where the sock goes on to about -31, which leaves the toes looking out.
            c.Cut(Gauze, "M2 -5C-5 -7 -8.6 -11 -10.4 -15L-16 -17L-16 2C-16 4 -14 4.4 -11 4L2 1Z", 7, 5.8f, join: 3);
            c.Bow(Gauze.Lit(0.06f), new(-2, -8, 12.6f), 5, 14);
        }), 0, 0, 0);
        set.Apart("boot-without-laces", new(c => Shoe(c, isTied: false)), 0, 0, 0);
        set.Apart("boot-with-a-double-knot", new(c => Shoe(c, isTied: true)), 0, 0, 0);
    }

    private static void Shoe(Clay c, bool isTied)
    {
        c.Rod(Hide, 11.4f, 11, 0, new(22, -4, 0), new(2, -2, 0));
        c.Cut(Hide, "M2 -5C-5 -7 -9 -12 -11 -18L-14.6 -29C-15 -31 -16 -31 -16 -29L-16 2C-16 4 -14 4.4 -11 4L2 1Z", 8, 8, join: 4);
        c.Ball(Hide, new(-3, -2, 0), new Vector3(12, 10.6f, 13.4f), 4);
        // Taken before cuff and sole are added, while Last is still the hide; the laces below are
        // laid on it.
        var shoe = c.Last;
        c.Cut(Hide.Lit(-0.3f), "M-12.8 -26L-13.8 -29.4C-14.4 -31.4 -16 -31.4 -16 -29L-16 -26Z", 8.6f, 8.4f);
        c.Block(Makings.Dark, new(-25, -13, 0), new(4.4f, 51, 19), 2);
        c.Block(Makings.Dark, new(-28, 4, 0), new(6, 15, 18), 1.4f);                      // its heel
        using (c.At(23, -4, 0, 90))
            c.Ring(Hide.Lit(-0.24f), default, 11.4f, 1.6f);
        for (var i = 0; i < 5; i++)        // up the instep
        {
            // Five laces go in quarters from the toes to the ankle: i = 2 starts inside at (-1,
            // -14). The way outwards turns more upright with each.
            var (inside, way) = (Vector3.Lerp(new(-12, -24, 0), new(10, -4, 0), i / 4f), Vector3.Normalize(new(0.8f - i * 0.14f, -0.5f - i * 0.12f, 0)));
            // Five points on the shoe's skin, sought from inside along way, make one lace, so it
            // follows the leather. Once cut, only the two nearest the toes stay.
            if (isTied || i < 2)
                c.Bend(HallClay.Linen, 0.9f, 0.9f, 0, [.. new[] { -1.2f, -0.6f, 0, 0.6f, 1.2f }.Select(side => c.Skin(inside, way + new Vector3(0, 0, side), shoe))]);
        }
        if (isTied)
            foreach (var (turn, size) in new[] { (-20f, 8f), (24, 6.6f) })
                c.Bow(HallClay.Linen.Lit(0.04f), new(6, -17, 7), size, turn, 10);
        else
            foreach (var z in new[] { 6f, 9 })
                c.Bend(HallClay.Linen, 0.9f, 0.9f, 0, new(3, -14, z), new(10, -20, z + 3), new(17, -14, z + 6), new(20 + z, -6, z + 7));
    }
}
