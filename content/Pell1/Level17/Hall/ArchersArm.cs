/*
 * Hangs a weight on the hook at the archer's arm, which draws his bow. The scene method receives
 * the near pieces of the bow from its caller and exchanges them in the same step as the far ones
 * in the hall, so a single drop changes both pictures. The view class models arm, hand, bangle,
 * chain and empty hook, and keeps the weight as a separate piece that fades in and swings.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A weight draws his bow, as it does for clocks.</summary>
    private void AtHisArm(Place light, Place stringHeld, Thing[] slack, Thing[] drawn)
    {
        var (slackFar, weightFar) = (hall.Part(HallRoom.SlackString), hall.Part(HallRoom.Weight).Hidden());
        // Placed in the caller's group rather than straight in the hall, so the caller can later
        // remove it by hiding that group.
        var drawnFar = stringHeld.Part(HallRoom.DrawnString).Hidden();
        var hook = ZoomShot(12, light.Area("hook", 690, 440, 130, 190), ArchersArm.Ground);
        var weight = hook.Part(ArchersArm.Weight).Hidden();
        // Moves the pivot to the middle of the upper edge. It has to happen before the clip turns
        // the weight, or it would spin about another point instead of swinging from the hook.
        weight.Object.Box!.MovePivot(new(0.5f, 1));
        // The angles 7, -5, 3 and 0 are measured from rest, so the swing dies down and ends
        // upright. The hook's area is hidden too, so the close-up can't be entered again from
        // there.
        StepsIn(10, hook).Drop(Weight, ArchersArm.Weight).Says(Line(19)).Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(weight, 0, 0.2f).Turn(weight, 7, 0.1f, 0.5f).Turn(weight, -5, 0.5f, 0.95f, Ease.InOutSine).Turn(weight, 3, 0.95f, 1.4f, Ease.InOutSine).Turn(weight, 0, 1.4f, 1.8f, Ease.InOutSine)).Hides([hook, slackFar, .. slack]).Shows([drawnFar, weightFar, .. drawn]).ThenCloses();
    }
}

/// <summary>The arm that would draw his bow: a bangle with a sun on it, a chain, and a hook with nothing on it.</summary>
internal sealed class ArchersArm() : HallView(760, 470, centimetre: 10, above: 3, far: 200)
{
    /// <summary>
    /// Added to arm, hand, bangle and weight alike, which shifts the whole motif without pulling it
    /// apart.
    /// </summary>
    private const float Lower = 15;

    private static readonly ArchersArm View = new();
    public static Painting Ground { get; } = View.Background("archers-arm");
    public static Painting Weight { get; } = View.Part("weight-on-his-arm");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using var lower = c.At(0, Lower, 0);
            c.Bend(HallClay.Fur, 23, 12, 0, new(-96, -58, -34), new(-52, -38, -12), new(-14, -28, -2), new(16, -26, 0));
            for (var i = 0; i < 20; i++)          // fur, as a mason sees it
            {
                // Since 29 and 60 have no common factor, the twenty values differ: x jumps about
                // between -72 and -13, for example -45 for i = 3.
                var x = i * 29 % 60 - 72f;
                var at = c.Skin(new(x, -25 + x * 0.24f, x * 0.2f), new(0, i * 11 % 10 * 0.16f - 0.7f, 1));
                c.Bend(HallClay.Fur.Lit(-0.24f), 1.4f, 0.5f, 0, at, at + new Vector3(-4, 1, 0.4f), at + new Vector3(-8, 1, -1));
            }
        });
        set.Shape(c =>          // a hand with three claws
        {
            using var lower = c.At(0, Lower, 0);
            c.Ball(HallClay.Fur, new(29, -25, 2), new Vector3(15, 17, 12));
            for (var i = 0; i < 3; i++)
            {
                // Fingers lie 11 apart, at y -36, -25 and -14, and their claws repeat that step.
                c.Ball(HallClay.Fur.Lit(-0.06f), new(40, -36 + i * 11, 5), new Vector3(8, 6, 8), join: 2);
                c.Bend(Makings.White, 3.4f, 0.8f, 0, new(45, -36 + i * 11, 7), new(52, -35.4f + i * 11, 10), new(57, -29 + i * 11, 10));
            }
        });
        set.Shape(c =>
        {
            using var lower = c.At(0, Lower, 0);
            // The roll lays the turned band on its side around the arm. Its using ends before the
            // sun, which must not be rolled.
            using (c.At(4, -27, 0, roll: 90))
            {
                c.Turned(HallClay.Bronze, "M0 -8L16.6 -8L16.6 8L0 8Z", 0.6f);
                foreach (var edge in new[] { -8, 8 })
                    c.Hoop(HallClay.Bronze.Lit(0.12f), edge, 17, 1.6f);
            }
            // Stays in force to the end of the shape, so chain and hook are measured from the sun.
            // The hook's lowest point, (4, 30), thus lies at x 8.
            using var sun = c.At(4, -27, 19);
            c.Ball(HallClay.Bronze.Lit(0.1f), default, new Vector3(13, 13, 4));
            c.Ring(HallClay.Bronze.Lit(-0.34f), new(0, 0, 3.4f), 6, 1.2f);
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 3, roll: i * 45))
                    c.Rod(HallClay.Bronze.Lit(-0.34f), 0.9f, 0.5f, 0, new(0, -7.6f, 0), new(0, -11, -0.8f));
            c.Chain(HallClay.Bronze, 2, new(0, 12, 1), new(0, 22, 1));
            c.Bend(HallClay.Bronze.Lit(0.16f), 1.3f, 1, 0, new(0, 22, 1), new(0, 27, 1), new(4, 30, 2), new(7, 27, 2), new(6, 24, 2));
        });
        // The x of 8 is that of the hook's lowest point. Lower is added by hand, as no c.At
        // surrounds this piece.
        set.Apart("weight-on-his-arm", CampFinds.Weight, 8, 23 + Lower, 22, scale: 0.64f);
    }
}
