/*
 * Builds the pillar's close-up and the chain of steps inside it: two wings go into a hollow, an
 * eye appears, the eye leads to a puzzle, and at the end a plate lies in the open eye. BrassPillar
 * wires the steps, and PillarNear renders the paintings they show and hide. Parts start hidden and
 * are revealed step by step. It needs hall and script to be set already.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_25.Puzzle_01;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Puzzle pairs = null!;

    /// <summary>Two halves of a swallow open the eye of the pillar. In it six people wait for two things each.</summary>
    private void BrassPillar()
    {
        var pillar = ZoomShot(16, hall.Area(ShutterRoom.Pillar), PillarNear.Ground);
        var (join, open) = (StepsIn(17, pillar), StepsIn(10, pillar));
        var (left, right) = (pillar.Part(PillarNear.Left).Hidden(), pillar.Part(PillarNear.Right).Hidden());
        var one = pillar.Group("the left wing is in").Hidden();
        // Nested in the first group, so the eye needs both wings in either order. If the right one
        // goes in first, this group is shown while its parent is still hidden; the left one then
        // shows the parent, and the eye with it.
        var both = one.Group("both wings are in").Hidden();
        var (eye, hollow) = (both.Part(PillarNear.Eye), pillar.Part(PillarNear.Open).Hidden());
        var plate = pillar.Collectable(RoundPlate, PillarNear.Plate).Hidden();
        join.Drop(LeftWing, PillarNear.Left).Says(Line(23)).Sounds(InterfaceSounds.BrassLatch).Shows(left, one);
        join.Drop(RightWing, PillarNear.Right).Says(Line(24)).Sounds(InterfaceSounds.BrassLatch).Shows(right, both);
        pairs = Puzzle(1, eye, PairsNear.Ground, new PairsDesign()).Tips("Pell_L25_Hint_Pairs", "Pell_L25_Hint_Pairs_2");
        var board = pairs.Rules<Manager>();
        // Opening the puzzle and the Askew event share one text, which is also the first of the
        // two tips.
        pairs.Says(pairs.Manager.OnPuzzleOpened, "Pell_L25_Hint_Pairs");
        pairs.Says(board.Askew, "Pell_L25_Hint_Pairs");
        pairs.Says(board.Alone, "Pell_L25_Hint_Pairs_2");
        pairs.Says(board.Warned, "Pell_L25_Pairs_Warned");
        pairs.Says(board.Refused, "Pell_L25_Pairs_Wrong");
        pairs.Says(board.Won, "Pell_L25_Pairs_All").Solved.Calls(script.PuzzleCompleted);
        open.Automatic().Hides(eye).Shows(hollow, plate);
        var afar = ShutterRoom.PillarFromAfar;
        // Hands the close-up's changing parts to the hall, so that the pillar seen from there
        // agrees with it. A new part that changes the pillar's look belongs in this list too.
        hall.FromAfar(afar.X, afar.Y, afar.Wide, left, right, eye, hollow, plate);
    }
}

/// <summary>A hollow in the shape of a swallow, and below it an eye that is shut.</summary>
internal sealed class PillarNear() : ShutterView(1400, 420, Size, above: 0, far: 260)
{
    public const float Size = 11, Foot = 129;

    private const float Face = ShutterClay.Front, BirdSize = 4f / 3;

    /// <summary>
    /// Comes before the paintings, whose initialisers call it in textual order.
    /// </summary>
    private static readonly PillarNear View = new();
    public static Painting Ground { get; } = View.Background("brass-pillar-near");
    public static Painting Left { get; } = View.Part("left-wing-in-the-hollow");
    public static Painting Right { get; } = View.Part("right-wing-in-the-hollow");
    public static Painting Eye { get; } = View.Part("eye-of-the-pillar");
    public static Painting Open { get; } = View.Part("empty-eye-of-the-pillar");
    public static Painting Plate { get; } = View.Part("plate-in-the-pillar");

    protected override void Build(Set set)
    {
        set.Put(ShutterClay.Pillar, 0, Foot, -Face);
        // Both wings get the same position and scale and so meet as one bird. The offset of 6 is
        // multiplied by BirdSize as well, giving 8, and follows when the size changes.
        foreach (var (name, wing) in new[] { ("left-wing-in-the-hollow", ShutterFinds.LeftWing), ("right-wing-in-the-hollow", ShutterFinds.RightWing) })
            set.Apart(name, wing, 0, Foot - ShutterClay.Hollow + 6 * BirdSize, 0.6f, scale: BirdSize);
        set.Apart("eye-of-the-pillar", new(c =>
        {
            // The shut eye includes the hole, and the empty one is put at the same spot, so the
            // swap changes the inside and leaves the rim in place.
            Hole(c);
            for (var i = 0; i < 8; i++)
            {
                // Eight balls, 45 degrees apart, on a circle of 7. y grows downwards, hence the
                // minus: i = 0 lies at the top (0, -7), i = 2 at the right (7, 0).
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                c.Ball(Makings.Brass.Lit(0.1f), new(sin * 7, -cos * 7, 0.8f), new Vector3(2.2f, 2.2f, 1));
            }
            c.Ball(new(PairsDesign.People[0].Light, Grain.None) { Glow = 0.5f }, new(0, 0, 0.8f), new Vector3(2.4f, 3, 1));
        }), 0, Foot - ShutterClay.Hatch, 1.3f);
        set.Apart("empty-eye-of-the-pillar", new(Hole), 0, Foot - ShutterClay.Hatch, 1.3f);
        set.Apart("plate-in-the-pillar", ShutterFinds.RoundPlate, 0, Foot - ShutterClay.Hatch + 9.4f, 2.5f, scale: 0.69f);
    }

    private static void Hole(Clay c)
    {
        // The profile is spun about its own axis, then tipped by 90 degrees to face the viewer.
        // The ring at 11.2 covers its edge at 10.6.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(new(new(70, 44, 84), Grain.Cloth, 1, 0.8f), "M0 1L10.6 1L10.6 -0.4L0 -0.4Z", 0.1f);
        c.Ring(Makings.Brass.Lit(0.1f), new(0, 0, 0.6f), 11.2f, 1.3f);
    }
}
