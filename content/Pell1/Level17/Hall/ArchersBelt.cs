/*
 * Hangs a weight on a hook at the archer's belt, which draws his bow. The step exchanges slack for
 * drawn pieces, both those passed in and those in the hall, and then closes the view. The view
 * class models the furry belly, a curved row of bronze beads with a sun, and the chain and hook,
 * with the weight as a separate piece.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A weight draws his bow, as it does for clocks.</summary>
    private void AtBelt(Place light, Place stringHeld, Thing[] slack, Thing[] drawn)
    {
        var (slackFar, weightFar) = (hall.Part(HallRoom.SlackString), hall.Part(HallRoom.Weight).Hidden());
        // Belongs to the group passed in, so whoever holds that group can hide the string with it.
        var drawnFar = stringHeld.Part(HallRoom.DrawnString).Hidden();
        var hook = ZoomShot(12, light.Area("hook", 870, 560, 170, 150), ArchersBelt.Ground);
        var weight = hook.Part(ArchersBelt.Weight).Hidden();
        // The weight is fully there at 0.2, rests until 0.5, then sinks by 50 with a soft start
        // and end, as if it pulled the string.
        StepsIn(10, hook).Drop(Weight, ArchersBelt.Weight).Says(Line(19)).Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(weight, 0, 0.2f).Shift(weight, 0, -50, 0.5f, 1.8f, Ease.InOutSine)).Hides([hook, slackFar, .. slack]).Shows([drawnFar, weightFar, .. drawn]).ThenCloses();
    }
}

/// <summary>A sun of bronze, a chain, and a hook with nothing on it.</summary>
internal sealed class ArchersBelt() : HallView(930, 620, centimetre: 10, above: 3, far: 200)
{
    private static readonly ArchersBelt View = new();
    public static Painting Ground { get; } = View.Background("archers-belt");
    public static Painting Weight { get; } = View.Part("weight-on-the-belt");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Ball(HallClay.Fur, new(0, 4, -46), new System.Numerics.Vector3(84, 66, 46));
            for (var i = 0; i < 30; i++)
            {
                // Ten columns by three rows: x runs from -58 to 59, y is -40, -6 or 28. The row
                // comes from a whole division before the factor is applied.
                var (x, y) = (i % 10 * 13f - 58, i / 10 * 34f - 40);
                var at = c.Skin(new(x * 0.8f, y * 0.8f, -46), new(x * 0.2f, 0, 60), 0);
                // Leaves out the middle row, y -6, where the chain hangs, so twenty of the thirty
                // strokes are drawn.
                if (MathF.Abs(y + 6) > 16)
                    c.Bend(HallClay.Fur.Lit(-0.2f), 1.6f, 0.6f, 0, at, at + new System.Numerics.Vector3(1, 5, 0.6f), at + new System.Numerics.Vector3(0, 10, -0.4f));
            }
        });
        set.Shape(c =>
        {
            // Lifts belt, sun, chain and hook by 13. The weight is placed outside this shape and
            // doesn't follow, so a new value here calls for a new height there.
            using var higher = c.At(0, -13, 0);
            for (var i = 0; i < 15; i++)
            {
                // The beads follow an arc of 1.33 radians to either side of the front, flatter in
                // depth (46) than in width (78).
                var (sin, cos) = MathF.SinCos((i - 7) * 0.19f);
                c.Ball(HallClay.Bronze, new(sin * 78, -12, cos * 46 - 45), new System.Numerics.Vector3(7, 6.4f, 4));
            }
            c.Ball(HallClay.Bronze.Lit(0.1f), new(0, -12, 3), new System.Numerics.Vector3(16, 16, 4));
            c.Ring(HallClay.Bronze.Lit(-0.34f), new(0, -12, 6.4f), 7, 1.3f);
            for (var i = 0; i < 8; i++)
                using (c.At(0, -12, 6, roll: i * 45))
                    c.Rod(HallClay.Bronze.Lit(-0.34f), 1, 0.5f, 0, new(0, -9, 0), new(0, -13, -1));
            c.Chain(HallClay.Bronze, 2, new(0, 4, 8), new(0, 17, 11));
            c.Bend(HallClay.Bronze.Lit(0.16f), 1.2f, 0.9f, 0, new(0, 17, 11), new(0, 22, 11), new(4, 25, 12), new(7, 22, 12), new(6, 19, 12));
        });
        set.Apart("weight-on-the-belt", CampFinds.Weight, 3, 42, 14, scale: 0.66f);
    }
}
