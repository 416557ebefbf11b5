/*
 * Lets the player peel a felled lime and cut its bark into strips, and models the two pictures in
 * which that happens. AtFelledLime runs first in the chain of play: its step uncovers Bark, which
 * InTheBark then opens as a container where the knife turns it into Bast. Both methods take their
 * pictures from static paintings of the view classes. Each name given to View.Part has to match
 * one given to set.Apart in the same class, or the piece that is faded and the piece that is
 * modelled drift apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void AtFelledLime()
    {
        var lime = ZoomShot(4, cliff.Area("lime tree", 452, 566, 282, 128), FelledLimeNear.Ground);
        var peel = StepsIn(0, lime);
        // The bark that can be taken starts hidden, and the loose piece on the trunk stands for it
        // until the step below swaps them.
        var (bark, loose) = (lime.Collectable(Bark, FelledLimeNear.Bark).Hidden(), lime.Part(FelledLimeNear.Loose));
        // The first rectangle is about eight times the second (630 to 78, 427 to 54). The second
        // lies inside the lime tree's area on the cliff, so the two must move together.
        cliff.BehindFromAfar(loose, SkiaSharp.SKRectI.Create(312, 245, 630, 427), SkiaSharp.SKRectI.Create(550, 634, 78, 54));
        // A bare click does it as well as the knife. The loose piece tilts until 0.25 and fades
        // from 0.3 to 0.7, while the bark comes up from 0.3 to 0.8, the very end of the clip.
        peel.Click(loose).OrWith(Knife).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Turn(loose, -4, 0, 0.25f).Vanish(loose, 0.3f, 0.7f).Appear(bark, 0.3f, 0.8f)).Started.Says(Line(0));
    }

    /// <summary>Lime bark in strips is bast, and bast is half a rope.</summary>
    private void InTheBark()
    {
        var strips = Container(0, Bark, BarkPanel.Ground);
        var cut = StepsIn(1, strips);
        var bast = Empties(Bark, strips.Collectable(Bast, BarkPanel.Bast).Hidden());
        var whole = strips.Part(BarkPanel.InOnePiece);
        // The fades overlap from 0.3 to 0.7, so the panel does not stand empty between whole bark
        // and strips.
        cut.Drop(Knife, BarkPanel.InOnePiece).Says(Line(1)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Vanish(whole, 0.2f, 0.7f).Appear(bast, 0.3f, 0.8f));
    }
}

/// <summary>A trunk with a cut all round, and another one. Between them the bark has come loose at a corner.</summary>
internal sealed class FelledLimeNear() : CliffView(600, 420, centimetre: 9, above: 18, far: 260)
{
    private const float Floor = 30;

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings that are
    /// made from it.
    /// </summary>
    private static readonly FelledLimeNear View = new();
    public static Painting Ground { get; } = View.Background("felled-lime-near");
    public static Painting Loose { get; } = View.Part("loose-bark");
    public static Painting Bark { get; } = View.Part("bark-in-the-grass");

    protected override void Build(Set set)
    {
        set.Reach = 18;
        Moss(set, Floor, 300, 160);
        set.Shape(c =>
        {
            // Height grows downwards. The axis falls from 6 to 8 as the radius shrinks from 25 to
            // 23, so the underside is at 31 at both ends, one below the moss.
            c.Rod(CliffClay.Lime, 25, 23, 0, new(-120, Floor - 24, -10), new(120, Floor - 22, -10));
            foreach (var x in new[] { -31f, 29 })
                using (c.At(x, Floor - 23, -10, 90))
                    c.Ring(CliffClay.Sap.Lit(-0.16f), default, 23.6f, 1.6f);
            var bared = CliffClay.Sap.Of(new(204, 176, 132));
            // The radii nest: about 24 for the trunk here, 24.9 to 24.6 for this wood, 26.4 to 26
            // for the loose bark over it.
            c.Rod(bared, 24.9f, 24.6f, 0, new(-29, Floor - 23.4f, -10), new(27, Floor - 23.2f, -10));     // what lies below it
            for (var i = 0; i < 9; i++)
                c.Groove(bared.Lit(-0.3f), 0.6f, new(-26, Floor - 40 + i * 4, 8 + i), new(0, Floor - 41 + i * 4, 8.6f + i), new(24, Floor - 40 + i * 4, 8 + i));
        });
        set.Put(Finds.Snail, -58, Floor - 49, -8, 30, scale: 1.1f);
        set.Put(CliffClay.RedOne, 62, Floor, 24, -20, scale: 1.1f);
        set.Put(CliffClay.Bracken(30, 4), -66, Floor, 22);
        set.Apart("loose-bark", new(c =>
        {
            c.Rod(CliffClay.Lime, 26.4f, 26, 0, new(-28, Floor - 23.4f, -10), new(26, Floor - 23.2f, -10));
            for (var i = 0; i < 7; i++)
                c.Groove(CliffClay.Lime.Lit(-0.3f), 0.9f, new(-24 + i % 3 * 4, Floor - 42 + i * 5, 9 + i), new(0, Floor - 44 + i * 5, 9.6f + i), new(20 - i % 2 * 5, Floor - 42 + i * 5, 9 + i));
            // A point on the curve of the loose bark, with the angle up from the front in degrees:
            // On(0, 0, 0) is (0, 6.7, 16.3), and On(0, 90, 0) is the top at (0, -19.6, -10).
            Vector3 On(float x, float up, float off)
            {
                var (sin, cos) = MathF.SinCos(up * MathF.PI / 180);
                return new(x, Floor - 23.3f - (26.3f + off) * sin, -10 + (26.3f + off) * cos);
            }
            for (var i = 0; i < 4; i++)
                c.Rod(CliffClay.Sap, 3.6f, 3.6f, i == 0 ? 0 : 1, On(i % 2 * 3 - 23, 10 + i * 7, -2.8f), On(21 - i % 3 * 2, 10 + i * 7, -2.8f));
            // Nine points from -27 to 24.2 keep the roll within the bark's length, and angles of
            // 35 to 38 degrees make its edge uneven.
            c.Bend(CliffClay.Lime, 2.4f, 2.2f, 1, [.. Enumerable.Range(0, 9).Select(i => On(i * 6.4f - 27, 35 + i * 5 % 4, 0.6f))]);          // slit along the grain, and rolled up
        }), 0, 0, 0);
        set.Apart("bark-in-the-grass", CliffFinds.Bark, 0, Floor, 34, -8, scale: 1.15f);
    }
}

/// <summary>On the moss, with room for a knife.</summary>
internal sealed class BarkPanel() : CliffView(560, 860, centimetre: 13, above: 52, far: 220)
{
    private static readonly BarkPanel View = new();
    public static Painting Ground { get; } = View.Background("bark-on-the-moss");
    public static Painting InOnePiece { get; } = View.Part("bark-in-one-piece");
    public static Painting Bast { get; } = View.Part("bark-in-strips");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Moss(set, 10, 240, 190, 9, 5);
        set.Put(Finds.Acorn, -34, 10, 22, 30);
        set.Put(Finds.Snail, 38, 10, -22, 30, scale: 0.9f);
        // Whole bark and strips share one spot, since one takes the other's place.
        set.Apart("bark-in-one-piece", CliffFinds.Bark, 0, 10, 4, -14, scale: 1.1f);
        set.Apart("bark-in-strips", Set.Lying(CliffFinds.Bast, 64), 0, 10, 4, scale: 1.3f);
    }
}
