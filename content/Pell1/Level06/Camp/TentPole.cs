/*
 * Lets the player find the crank on the tent pole of the camp. AtTentPole links an area of the
 * room to a zoomed view, and TentPole models that view as one set, from which a background and two
 * loose parts are taken as paintings. The names given to View.Part have to match those given to
 * set.Apart in Build.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtTentPole()
    {
        var crank = camp.Part(CampRoom.CrankOnThePole);
        var pole = ZoomShot(23, camp.Area("tent pole", 676, 380, 170, 210), TentPole.Ground);
        // Taking the crank here also hides the one on the pole in the room, so the two views agree
        // afterwards.
        pole.Collectable(Crank, TentPole.Crank).Hides(crank).Taken.Says("Pell_L6_CapStays");
        pole.Part(TentPole.Cap).Says("Pell_L6_Cap");
    }
}

/// <summary>Her old cap hangs on the yard of the tent, over the crank of the winch, and her lantern on the other side.</summary>
internal sealed class TentPole() : SmallSet(DesertLight.Evening, centimetre: 13, above: 4, far: 150)
{
    /// <summary>
    /// Has to stay above the three paintings: static initialisers run from top to bottom, and View
    /// would still be null when they use it.
    /// </summary>
    private static readonly TentPole View = new();
    public static Painting Ground { get; } = View.Background("tent-pole-close-up");
    public static Painting Crank { get; } = View.Part("pole-crank");
    public static Painting Cap { get; } = View.Part("pole-cap");

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(84, 50, 80), new(132, 76, 80));
        p.Glow(630, 900, 520, new(255, 168, 96), 0.34f);
    }

    protected override void Build(Set set)
    {
        Material light = new(new(232, 214, 186), Grain.Cloth, 1.2f), teal = new(new(44, 146, 142), Grain.Cloth, 1.2f);
        set.Shape(c =>
        {
            // Fifteen strips, teal at both ends, since -7 % 2 is -1 and 7 % 2 is 1. They fan out,
            // 6.4 apart at the top and 11 at the bottom.
            for (var i = -7; i <= 7; i++)
                c.Bend(i % 2 == 0 ? light : teal, 4.4f, 6.6f, i == -7 ? 0 : 0.7f, new(i * 6.4f - 14, -48, -24),
                    new(i * 8.4f - 8, -6, -22 + i % 2), new(i * 11 - 2, 44, -20));
        });
        set.Shape(c =>
        {
            // Mast and yard. Three turns of rope above and below carry it.
            c.Rod(Material.Oak.Lit(0.1f), 2.5f, 2.7f, 0, new(-7, -50, 0), new(-7, 50, 0));
            c.Rod(Material.Oak.Lit(0.02f), 2, 1.7f, 0, new(-44, -19, 4), new(42, -22, 4));
            // Both sets of rings are measured from y -20.4, about where the sloping yard crosses
            // the mast: -23.6, -25.3 and -27 above it, -17.2, -15.5 and -13.8 below.
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 3; i++)
                    using (c.At(-7, -20.4f + side * (3.2f + i * 1.7f), 0, nod: 90))
                        c.Ring(MachineParts.Straw.Lit(i % 2 * 0.1f - 0.05f), default, 3.1f, 0.9f);
            c.Bend(Material.Brass, 0.9f, 0.7f, 0, new(16.4f, -20.5f, 6), new(16, -12, 4.6f), new(15.4f, -7.6f, 4.2f), new(17.6f, -5.4f, 4.2f),
                new(20, -7, 4.2f), new(20.4f, -9.6f, 4.2f));                                    // a hook behind the crank
            c.Rod(MachineParts.Straw, 0.5f, 0.5f, 0, new(-29, -19, 6), new(-29, -12, 6));
        });
        set.Put(Finds.Lantern, -29, 9, 6, turn: 20, scale: 0.8f);
        // Placed to hang on the brass hook, so the two move together. The cap has the greater z, 9
        // against 8, and so lies in front.
        set.Apart("pole-crank", DesertThings.Crank, 17, -9, 8, roll: 46, scale: 1.3f);
        set.Apart("pole-cap", DesertThings.Cap, 19, -13, 9, turn: 24, nod: 14, scale: 0.96f, roll: 22);
    }
}
