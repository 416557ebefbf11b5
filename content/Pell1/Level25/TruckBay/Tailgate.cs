/*
 * Shows the clue for the footprints lock: three tracks on the truck's tailgate, each leading to a
 * thing that marks a column there. Eight rounds go to a tub, three toes to a perch and a hand to a
 * lamp. Opening the close-up calls the script's TracksSeen. Tailgate builds boards and tracks in
 * one shape and the three goals in a second; both are lowered by Down and share Lanes, so that
 * each track points at its goal.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Somebody didn't wipe his feet.</summary>
    private void AtTailgate() => ZoomShot(4, bay.Area("tailgate", BayRoom.TailgateAt), Tailgate.Ground).Greets(Line(62)).Opened.Calls(script.TracksSeen);
}

/// <summary>Three ways through the mud: to a tub, to a perch, and to a lamp.</summary>
internal sealed class Tailgate() : BayView(1540, 640, centimetre: 4.5f, above: 46, far: 460)
{
    private const float Down = 44;

    private static readonly float[] Lanes = [-54, 0, 54];

    private static readonly Tailgate View = new();
    public static Painting Ground { get; } = View.Background("muddy-tailgate");

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Material plank = new(new(196, 136, 88), Grain.Wood, 1, 0.8f), guard = Makings.Glaze(new(222, 152, 58));
        set.Shape(c =>
        {
            using var lower = c.At(0, Down, 0);
            // i * 5 % 4 equals i % 4, so the shades repeat as -0.08, -0.03, 0.02 and 0.07. The
            // planks are 20 apart and 19.4 wide, which leaves gaps of 0.6.
            for (var i = 0; i < 9; i++)
                c.Block(plank.Lit(i * 5 % 4 * 0.05f - 0.08f), new(i * 20 - 80, 3, 0), new(19.4f, 6, 150), 1.2f);
            for (var i = 0; i < 4; i++)                          // where the back of the truck begins
                c.Block(plank.Lit(-0.2f + i % 2 * 0.06f), new(0, 0, -86 - i * 19), new(190, 8, 18.4f), 1.2f);
            foreach (var side in AnimalParts.Sides)
                c.Block(guard, new(side * 98, -16, -112), new(8, 34, 80), 3);
            c.Block(BayClay.Steel.Lit(-0.2f), new(0, -0.6f, -75), new(184, 3, 5), 1);
            c.Block(BayClay.Steel.Lit(-0.2f), new(0, -0.6f, 70), new(184, 3, 5), 1);
            // Lane and print must agree with Columns in FootprintsBoard, whose answers name the
            // same prints in the same order. A track has five steps: X swings between -6 and 6, Z
            // runs from 46 to -54, and Turn alternates between -8 and 8.
            foreach (var (lane, print) in new[] { (0, Print.EightRounds), (1, Print.ThreeToes), (2, Print.Hand) })
                using (c.At(Lanes[lane], -1.2f, 0, scale: 1.18f))
                    Prints.Walk(c, print, [.. Enumerable.Range(0, 5).Select(i => (i % 2 * 12f - 6, 46 - i * 25f, i % 2 * 16f - 8))]);
        });
        set.Shape(c =>
        {
            using var lower = c.At(0, Down, 0);
            using (c.At(Lanes[0], -4, -122, scale: 0.62f))
                Octopus.Bathtub(c, new(new(84, 150, 158), Grain.None, 1, 0, 0.5f));
            using (c.At(Lanes[1], -4, -118))
            {
                c.Rod(Material.Oak, 3, 2.6f, 0, default, new(0, -40, 0));
                c.Bend(Material.Oak, 3, 2.4f, 2, new(-19, -41, 0), new(0, -40, 0), new(19, -42, 0));
                c.Feather(new(new(230, 92, 80), Grain.Cloth), new(10, -42, 2), new(18, -26, 5), new(0, 0, 1), 3);
            }
            using (c.At(Lanes[2], -4, -118, scale: 1.9f))
            {
                c.Turned(Material.Brass, "M0 0L8 0L8 -3L0 -3Z", 0.4f);
                c.Turned(new Material(new(255, 212, 128), Grain.None) { Glow = 0.6f }, "M0 -3L6.4 -3C8.4 -8 8.4 -14 6 -18L0 -18Z", 0.4f);
                c.Turned(Material.Brass, "M0 -18L8 -18L3 -25L0 -25Z", 0.4f);
                c.Ring(Material.Brass, new(0, -27, 0), 2.6f, 0.7f);
            }
        });
    }
}
