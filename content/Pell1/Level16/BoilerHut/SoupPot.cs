/*
 * Shows the soup pot from near, with a lid that hops in a loop and an oven glove to take.
 * AtSoupPot builds the zoom from paintings that SoupPot models as one set. Lid and glove are set
 * apart from the ground, so that one can move and the other can go.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtSoupPot()
    {
        var far = hut.Part(BoilerHutRoom.Glove);
        var pot = ZoomShot(17, hut.Area(BoilerHutRoom.Pot), SoupPot.Ground);
        var lid = pot.Part(SoupPot.Lid);
        var hops = lid.Object.Add<Animator>();
        hops.Entry = "hops";
        // Each hop lasts 0.2: from 0.5 the lid shifts by 9 until 0.6, and is back at 0 by 0.7. The
        // last one ends at 1.7, so the lid rests until the clip starts again after 2.6.
        var clip = hops.Clip("hops", 2.6f);
        clip.Loops = true;
        foreach (var at in new[] { 0.2f, 0.5f, 1.5f })
            clip.Shift(lid, 0, 9, at, at + 0.1f).Shift(lid, 0, 0, at + 0.1f, at + 0.2f);
        lid.Refuses("Pell_L16_GloveComesAlong", OvenGlove);
        Steam(pot, 630, 200, 260, 200);
        // The hut itself shows a glove too, and it must go when this one is taken.
        pot.Collectable(OvenGlove, SoupPot.Glove).Hides(far).Taken.Says("Pell_L16_Glove");
    }
}

/// <summary>Second helpings, kept warm. The lid can't wait.</summary>
internal sealed class SoupPot() : HutView(1330, 480, centimetre: 17, above: 16, far: 130)
{
    private static readonly SoupPot View = new();
    public static Painting Ground { get; } = View.Background("soup-pot");
    public static Painting Lid { get; } = View.Part("hopping-lid");
    public static Painting Glove { get; } = View.Part("oven-glove-on-the-pot");

    protected override void Build(Set set)
    {
        var enamel = Makings.Glaze(new(86, 140, 150));
        set.Shape(c =>
        {
            c.Bend(HutClay.Copper, 9, 8, 0, new(-60, 22, -12), new(-30, 30, -8), new(0, 24, 0), new(0, 15, 0));
            c.Block(HutClay.Copper.Lit(0.08f), new(0, 14, 0), new(64, 4, 40), 1.6f);
        });
        set.Shape(c =>
        {
            // Moves the ground onto the plate, which is 4 thick around 14 and so has its top at
            // 12. The pot's rim then lies at 12 - 21 = -9, and the lid, set at -10, sits just over
            // it.
            using var there = c.At(0, 12, 0);
            c.Turned(enamel, "M0 0L15 0C17.6 -2 18 -18 17.6 -21L0 -21Z", 0.6f);
            c.Turned(Makings.Glaze(new(226, 146, 62)), "M0 -19L16.4 -19L16.4 -20.6L0 -20.6Z", 0.3f);
            c.Hoop(Makings.Dark, -21, 17.6f, 0.7f);
            foreach (var side in new[] { -1, 1 })
                c.Bend(enamel, 1.4f, 1.4f, 0.5f, new(side * 17, -16, -4), new(side * 23, -17, -3), new(side * 23, -17, 3), new(side * 17, -16, 4));
            c.Blossom(Makings.White, Makings.Glaze(Makings.Mustard), new(0, -10, 18), 5.4f);
        });
        set.Put(Finds.Ladle, -27, 12, 8, 20, scale: 0.9f);
        set.Put(Finds.Salt, 26, 12, -8, 150, scale: 0.8f);
        set.Apart("hopping-lid", new(c =>
        {
            c.Turned(enamel.Lit(0.08f), "M0 0L17.8 0C16.6 -4.6 8 -7.4 0 -7.6Z", 0.5f);
            c.Hoop(Makings.Dark, -0.2f, 17.8f, 0.7f);
            c.Ball(Material.Oak, new(0, -10, 0), new Vector3(3.2f, 2.6f, 3.2f));
        }), 0, -10, 0, roll: 3);
        set.Apart("oven-glove-on-the-pot", HutFinds.OvenGlove, 16, 12, 16, 4, 0, -5, 0.8f);
    }
}
