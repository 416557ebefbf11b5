/*
 * Runs the riddle of the pressure door and paints its close view. AtPressureDoor sets two steps,
 * oil on the hinge and then the handwheel on the spindle; the second closes the view for good and
 * opens the way to the washroom. DoorOutOfAShip supplies the background, the areas to drop things
 * on, and the oil and wheel that stay hidden until their step plays.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Its hinge wants a word, and its spindle a wheel.</summary>
    private void AtPressureDoor()
    {
        // The open door and the way through it both start hidden and are shown by the same last
        // step, so the picture and the passage cannot disagree.
        var open = chemistry.Part(ChemistryRoom.DoorOpen).Hidden();
        var toWashroom = chemistry.Way("to the washroom", washroom, 1530, 270, 230, 480).Hidden();
        var door = ZoomShot(24, chemistry.Area("pressure door", 1530, 260, 230, 490), DoorOutOfAShip.Ground);
        // The order matters: the wheel is not taken before the hinge has its oil.
        var opens = StepsIn(30, door, inOrder: true);
        var (oil, wheel) = (door.Part(DoorOutOfAShip.Oil).Hidden(), door.Part(DoorOutOfAShip.Wheel).Hidden());
        // The drop area comes from the painted hinge itself, so it follows when the model is
        // moved.
        opens.Drop(OilCan, DoorOutOfAShip.Hinge.Area).Says(Line(18)).Sounds(ChemistrySounds.HingeSpeaks).Plays(1.1f, clip => clip.Appear(oil, 0, 0.8f));
        // The toy wheel is turned away with a line of its own. In the clip the wheel is there by
        // 0.25 s, turns from 0.4 to 1.6, and the door is heard just as it stops.
        opens.Drop(Handwheel, DoorOutOfAShip.Spindle.Area).Says(Line(19)).SaysFirst(Line(18)).Refuses(Line(20), ToyWheel).Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(wheel, 0, 0.25f).Turn(wheel, 200, 0.4f, 1.6f, Ease.InOutSine).At(1.6f, Sound(HouseSounds.DoorOpen).Play)).Hides(door).Shows(toWashroom, open).ThenCloses();
    }
}

/// <summary>Whoever built this had it left over from a ship.</summary>
internal sealed class DoorOutOfAShip() : ChemistryNear(1640, 500, centimetre: 12, above: 3, far: 200)
{
    private static readonly DoorOutOfAShip View = new();
    public static Painting Ground { get; } = View.Background("pressure-door-near");
    public static Painting Hinge { get; } = View.Detail("dry-hinge");
    public static Painting Spindle { get; } = View.Detail("bare-spindle");
    public static Painting Oil { get; } = View.Part("oil-on-the-hinge");
    public static Painting Wheel { get; } = View.Part("wheel-on-the-spindle");

    /// <summary>
    /// Spindle and wheel are both placed from this point, the wheel 8 units further forward, so
    /// they share one axis.
    /// </summary>
    private static readonly Vector3 Hub = new(17, 4, 5);

    protected override void Build(Set set)
    {
        Material mint = Makings.Glaze(new(104, 176, 156)), steel = Makings.Steel;
        set.Shape(c =>
        {
            c.NearBlock(steel.Lit(-0.2f), new(-46, 0, -6), new(30, 90, 10), 2);
            // Six bolts at steps of 14.4 run from y -36 to 36, evenly about the middle.
            for (var i = 0; i < 6; i++)
                c.Ball(steel.Lit(0.1f), new(-53, -36 + i * 14.4f, -0.6f), new Vector3(2, 2, 1.2f));
            c.NearBlock(mint, new(18, 0, -5), new(100, 90, 12), 5);
            c.NearBlock(mint.Lit(0.1f), new(25, 0, 0), new(86, 104, 5), 9);
            c.Raise(mint.Lit(-0.4f), "EXIT TO BATH", new(17, -24, 2.6f), 6.4f);
            c.Raise(mint.Lit(-0.4f), "wipe your paws", new(17, -17, 2.6f), 3.6f);
            // The first number serves twice, as place and as tilt: the large paw print at 46 leans
            // by 46, the small one at -6 by -6.
            foreach (var (x, y, size) in new[] { (46f, 30f, 1f), (-6, 31, 0.7f) })       // and where somebody did
                using (c.At(x, y, 2.6f, roll: x, scale: size))
                {
                    c.Ball(ChemistryClay.Lilac, default, new Vector3(3, 2.6f, 0.4f));
                    for (var toe = 0; toe < 4; toe++)
                        c.Ball(ChemistryClay.Lilac, new(-3.4f + toe * 2.3f, -4 - (toe is 1 or 2 ? 1.4f : 0), 0), new Vector3(1.1f, 1.4f, 0.4f));
                }
        });
        // Pieces given with Named are looked up through View.Detail, those given with Apart
        // through View.Part, and the names must agree with the properties above.
        set.Named("dry-hinge", new(c =>
        {
            c.Block(steel, new(-21, 0, 4), new(32, 17, 3), 1.6f);
            c.Block(steel.Lit(-0.1f), new(-46, 0, 1.6f), new(16, 17, 3), 1.6f);
            // Counting down the pin, the knuckles span -11 to -3, -2.6 to 3.8 and 3.4 to 11.4. The
            // path text is formatted invariantly because a decimal comma in 6.4 would spoil it.
            foreach (var (i, high) in new[] { 8f, 6.4f, 8 }.Index())        // three knuckles, and a bolt with a flat head
                using (c.At(-37, 11.4f - i * 7.6f - (i == 2 ? -0.8f : 0), 5))
                    c.Turned(steel.Lit(i == 1 ? -0.06f : 0.1f), FormattableString.Invariant($"M0 0L5 0L5 {-high}L0 {-high}Z"), 0.5f);
            foreach (var (y, wide) in new[] { (-13.4f, 14f), (13, 10) })
                c.Block(Material.Iron.Lit(0.2f), new(-37, y, 5), new(wide, 3.4f, 11), 0.6f);
            // The left plate lies 2.4 further back than the right one, and its screws are set back
            // by as much.
            foreach (var (x, y) in new[] { (-11f, -4.6f), (-11, 4.6f), (-22, 0), (-50, -4.6f), (-50, 4.6f) })
                c.Screw(new(x, y, x < -40 ? 3.4f : 5.8f), 1.9f);
            c.Blush(steel, new(190, 92, 46, 220), new(-36, 4, 8), 12);
            c.Blush(steel.Lit(0.1f), new(190, 92, 46, 230), new(-37, 0, 9), 10);
        }), 0, 2, 0);
        set.Named("bare-spindle", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(steel, "M0 3L11 3L10 -1L5 -2.6L0 -2.6Z", 0.6f);
                c.Turned(Makings.Brass, "M0 -2L4 -2L4 -5L0 -5Z", 0.4f);
            }
            c.Block(steel.Lit(0.15f), new(0, 0, 8), new(3.6f, 3.6f, 8), 0.4f);
        }), Hub.X, Hub.Y, Hub.Z - 2);
        set.Apart("oil-on-the-hinge", new(c =>
        {
            Material oil = new(new(250, 196, 70), Grain.None, 1, 0, 1);
            // The two heights are the middles of the joints between the knuckles. They fit because
            // oil and hinge are set down at the same 0, 2, 0; move one and the other must follow.
            foreach (var y in new[] { -2.8f, 3.6f })        // in both joints, and a little more
                using (c.At(-37, y, 5))
                {
                    c.Hoop(oil, 0, 5.1f, 1.1f);
                    // Angles are counted round the pin from the front, so each drip starts on the
                    // oil ring and runs down by its second number.
                    foreach (var (turn, low) in new[] { (-0.6f, 3f), (0, 1.8f), (0.5f, 3.6f), (0.9f, 2) })
                        c.Rod(oil, 0.9f, 1, 0.5f, new(MathF.Sin(turn) * 5.3f, 0, MathF.Cos(turn) * 5.3f), new(MathF.Sin(turn) * 5.4f, low, MathF.Cos(turn) * 5.4f));
                }
        }), 0, 2, 0);
        set.Apart("wheel-on-the-spindle", ChemistryFinds.Handwheel, Hub.X, Hub.Y, Hub.Z + 6, scale: 1.25f);
    }
}
