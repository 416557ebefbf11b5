/*
 * Holds the puzzle that lets the net down: seven weights go on seven knots until the three corners
 * of each mesh add up to its number. AtWinchBox takes off the lid, shows the small net behind it
 * and makes that open the board. WinchBoxNear models the close view of the box. NetBoard paints
 * the board and then lays out slots, numbers and weights, all derived from Answer, Knot and Hook,
 * so picture and play agree as long as they share these.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23;
using Pell_Common.Pell_Level_23.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Filled by AtWinchBox and null before it.
    /// </summary>
    private Puzzle net = null!;

    /// <summary>Whoever sets the weights right lets somebody down.</summary>
    private ZoomShot AtWinchBox()
    {
        var box = ZoomShot(8, clearing.Area("winch box", 1170, 496, 110, 160), WinchBoxNear.Ground);
        var open = StepsIn(11, box);
        // Looks just like the net behind the lid and lies on the same spot, but this one opens the
        // puzzle. It is hidden until the lid is off, so the board can't be opened through a closed
        // box.
        var knots = box.Part(WinchBoxNear.SmallNet).Refuses("Pell_L23_AllWeights").Hidden();
        var (asleep, lid) = (box.Part(WinchBoxNear.NetBehindLid), box.Part(WinchBoxNear.Lid));
        // The lid tips by 9 degrees, then drops out of the view and fades on its way. The lid in
        // the wide view goes too, so the box is still open when one steps back.
        open.Click(lid).Sounds(InterfaceSounds.BrassLatch).Plays(0.8f, clip => clip.Turn(lid, -9, 0, 0.2f).Shift(lid, -60, -700, 0.2f, 0.8f, Ease.InQuad).Vanish(lid, 0.6f, 0.8f)).Hides(lid, asleep, clearing.Part(ClearingRoom.WinchLid)).Shows(knots);
        net = Puzzle(1, knots, WinchBoxNear.Ground, new NetBoard()).Tips("Pell_L23_Hint_Net", "Pell_L23_Hint_Net_2").AgainstTheClock(180, script.OnpuzzleTaskShow);
        net.Says(net.Manager.OnPuzzleOpened, "Pell_L23_Hint_Net");
        net.Solved.Calls(script.BG2PuzzleCompleted);
        // Comes after the puzzle is made, because its limits are read from net.
        script.PuzzleChallengeScript = net.Limits;
        // NetSinks hides the whole box when the net is down.
        return box;
    }
}

/// <summary>A green box on a birch. A rope goes in, and it isn't the end of it.</summary>
internal sealed class WinchBoxNear() : ClearingView(1220, 560, centimetre: 12.4f, above: 6, far: 190)
{
    private static readonly WinchBoxNear View = new();
    public static Painting Ground { get; } = View.Background("winch-box-near");
    public static Painting Lid { get; } = View.Part("winch-lid");
    public static Painting SmallNet { get; } = View.Part("small-net-of-lead");
    public static Painting NetBehindLid { get; } = View.Part("small-net-behind-the-lid");

    protected override void Build(Set set)
    {
        set.Put(ClearingClay.Trunk(330, 19, 5, 21), 0, 150, -22);
        set.Put(ClearingClay.WinchBox, 0, 26, -4);
        set.Shape(c =>
        {
            c.Rod(ClearingClay.Twine, 1.5f, 1.5f, 0, new(0, -27, 8), new(1, -60, 2), new(3, -90, 0));
            using (c.At(0, -1, 4))
                c.Turned(ClearingClay.Wood, "M0 -20L4 -20L4 20L0 20Z", 0.5f);
            c.Bend(ClearingClay.Birch.Lit(-0.1f), 5, 2, 0, new(12, -30, -16), new(40, -44, -12), new(72, -46, -10));
            c.Leaves(ClearingClay.Leafy, new(66, -42, -16), new(20, 13, 10), 60, 4);
            c.Leaves(ClearingClay.Leafy.Lit(-0.1f), new(-66, -48, -20), new(26, 15, 10), 70, 4);
        });
        set.Put(Finds.Snail, 14, -26, 6, -30, scale: 0.5f);
        set.Apart("small-net-behind-the-lid", NetOfLead, 0, -1, 12, scale: 0.86f);
        set.Apart("small-net-of-lead", NetOfLead, 0, -1, 12, scale: 0.86f);
        set.Apart("winch-lid", ClearingClay.WinchLid, 0, 26, -4);
    }

    /// <summary>Seven bare knots, as on the board.</summary>
    private static Sculpture NetOfLead { get; } = new(c =>
    {
        Vector3 Knot(int number)
        {
            // Knot 1 is at the top, and each further one a sixth of a turn clockwise. Number 0 is
            // the middle and makes no use of the angle.
            var (sin, cos) = MathF.SinCos((number - 1) * MathF.Tau / 6);
            return number == 0 ? default : new(sin * 16, -cos * 16, 0);
        }
        for (var knot = 1; knot <= 6; knot++)
        {
            c.Rod(ClearingClay.Twine, 0.8f, 0.8f, 0, Knot(0), Knot(knot));
            // The remainder closes the ring: 1 goes to 2, and 6 goes back to 1.
            c.Rod(ClearingClay.Twine, 0.8f, 0.8f, 0, Knot(knot), Knot(knot % 6 + 1));
        }
        for (var knot = 0; knot <= 6; knot++)
            c.Ball(ClearingClay.Twine.Lit(0.1f), Knot(knot), 2);
    });
}

/// <summary>A net of seven bare knots, and beside it seven lead weights. A mesh whose three corners make its number closes like an eye.</summary>
public sealed class NetBoard : PuzzleDesign
{
    /// <summary>
    /// In pixels, from the middle knot to the outer six.
    /// </summary>
    private const int Radius = 270;

    /// <summary>The weights on the middle knot, then from the top on clockwise.</summary>
    private static readonly int[] Answer = [3, 1, 5, 6, 4, 7, 2];

    /// <summary>A meadow far below, and six poles of birch around it.</summary>
    private static void Clearing(Clay c, Elevation plan)
    {
        const float ground = -15;
        c.Block(ClearingClay.Moss, new(0, 0, ground - 6), new(150, 110, 10), 1);
        for (var i = 0; i < 260; i++)
        {
            // Multiples of a fraction, cut to what is behind the point, scatter the tufts evenly
            // and alike each time: x from -70 to 70, y from -50 to 50.
            var (x, y) = (i * 0.7549f % 1 * 140 - 70, i * 0.5698f % 1 * 100 - 50);
            c.Ball(ClearingClay.Moss.Lit(i % 6 * 0.04f - 0.12f), new(x, y, ground), new Vector3(4 + i % 4, 4 + i % 3, 2 + i % 3), i == 0 ? 0 : 3);
        }
        for (var i = 0; i < 80; i++)        // what grows between the poles and beside them
        {
            // About 137.5 degrees from one plant to the next, as in a sunflower, so no rows show.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            // Nine distances, from 12 to 58.4. Toadstools take the fifth of them, so they stand in
            // a loose ring at 35.2.
            var far = 12 + i % 9 * 5.8f;
            using (c.At(sin * far * 1.1f, -cos * far * 0.9f, ground + 3, nod: 68, roll: i * 47))
                if (i % 9 == 4)
                    c.Put(Finds.Toadstool, 0, 0, 0, scale: 0.34f);
                else
                    for (var blade = 0; blade < 5; blade++)
                        c.Bend(ClearingClay.Fern.Lit(i % 5 * 0.05f + blade * 0.03f - 0.1f), 0.7f, 0.15f, 0, default, new(blade * 1.4f - 2.8f, -3, 1), new(blade * 3 - 6, -6 - blade % 2 * 2, 0));
        }
        for (var i = 0; i < 6; i++)
        {
            // Each pole runs 0.12 of a sixth past its corners, so that neighbours cross there.
            var (from, to) = (On((i - 0.12f) * MathF.Tau / 6, 392), On((i + 1.12f) * MathF.Tau / 6, 392));
            // Odd poles lie 1.6 higher than even ones, so at a crossing one passes over the other.
            plan.Bend(c, ClearingClay.Birch.Lit(i % 2 * 0.04f - 0.06f), 19, (from.X, from.Y, 1 + i % 2 * 1.6f), (to.X, to.Y, 1 + i % 2 * 1.6f));
            for (var mark = 1; mark < 12; mark++)
            {
                // Keeps the marks on the pole: along stays between 0.07 and 0.93, across between
                // -0.5 and 0.5.
                var (along, across) = ((mark + mark * 0.618f % 1 * 0.7f) / 12.6f, mark * 0.41f % 1 - 0.5f);
                var at = plan.At(from.X + (to.X - from.X) * along, from.Y + (to.Y - from.Y) * along, 2.4f + i % 2 * 1.6f);
                using (c.At(at.X, at.Y, at.Z, roll: i * 60 + 30))
                    c.Ball(ClearingClay.Mark, new(0, across * 2, 0), new Vector3(0.22f, 0.5f + mark % 4 * 0.22f, 0.5f));
            }
        }
        for (var i = 0; i < 6; i++)
            for (var turn = -1; turn <= 1; turn++)
            {
                // Three turns of twine at 377, 386 and 395, where two poles cross.
                var at = On(i * MathF.Tau / 6, 386 + turn * 9);
                var place = plan.At(at.X, at.Y, 2.4f);
                using (c.At(place.X, place.Y, place.Z, roll: i * 60))
                    c.Bend(ClearingClay.Twine.Lit(turn * 0.06f), 0.55f, 0.55f, 0, new(-3, 0.4f, -1.6f), new(-2, 0, 2), new(0, -0.3f, 2.9f), new(2, 0, 2), new(3, 0.4f, -1.6f));
            }
    }

    /// <summary>A board of pale wood, for what doesn't hang in the net.</summary>
    private static void Board(Clay c, Elevation plan, SKRect place, int boards)
    {
        // The planks share the width, less a gap of 3: a board 240 wide with four planks gets four
        // of 57.
        var wide = place.Width / boards;
        for (var i = 0; i < boards; i++)
            plan.Slab(c, ClearingClay.Wood.Lit(i % 2 * 0.07f + 0.04f), SKRect.Create(place.Left + i * wide, place.Top + i % 2 * 6, wide - 3, place.Height - i % 3 * 5), -1.4f, 1, 0.8f);
        foreach (var y in new[] { place.Top + 26, place.Bottom - 26 })
            plan.Bend(c, ClearingClay.Twine, 6, (place.Left - 4, y, 0), (place.Left + 12, y, 1.4f), (place.Right - 14, y + 3, 1.4f), (place.Right + 2, y, 0));
    }

    /// <summary>Two strands of twine.</summary>
    /// <param name="thick">Of both, in pixels.</param>
    private static void Rope(Clay c, Elevation plan, SKPoint from, SKPoint to, float thick, float z = 3)
    {
        var (way, length) = (to - from, SKPoint.Distance(from, to));
        // Two points for each thickness: 270 long and 15 thick gives 36 steps. The ends must be at
        // least half a thickness apart, or there are no steps to divide by.
        var steps = (int)(length / thick * 2);
        foreach (var side in AnimalParts.Sides)
            c.Rod(ClearingClay.Twine.Lit(side * 0.06f), thick * 0.3f / plan.Unit, thick * 0.3f / plan.Unit, 0, [.. Enumerable.Range(0, steps + 1).Select(i =>
            {
                // About six steps make one twist. The two sides have opposite signs and so lie
                // across from each other all the way.
                var (sin, cos) = MathF.SinCos(i * 1.05f);
                // A share of the length, because it is multiplied by way, which is as long as the
                // rope. Pixels become clay by dividing by plan.Unit.
                var off = side * sin * thick * 0.24f / length;
                return plan.At(from.X + way.X * i / steps - way.Y * off, from.Y + way.Y * i / steps + way.X * off, z + side * cos * thick * 0.24f / plan.Unit);
            })]);
    }

    /// <summary>Weights hang on it by their ring.</summary>
    private static Sculpture Peg { get; } = new(c =>
    {
        c.Ball(Makings.Brass, new(0, -10.6f, 0), new Vector3(2.4f, 2.4f, 1.2f));
        c.Bend(Makings.Brass.Lit(0.1f), 0.9f, 0.8f, 0, new(0, -10.6f, 1), new(0, -8.4f, 4), new(0, -10.8f, 6));
    });

    /// <summary>Of the small triangle that shows the rule.</summary>
    private static readonly SKPoint[] Corners = [new(146, 346), new(82, 462), new(210, 462)];

    private static readonly Painting Plate = BoardPlate.Of("net-board-plate", ClearingView.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            c.Reach = 10;
            Clearing(c, plan);
            Board(c, plan, new(992, 96, 1232, 706), 4);
            Board(c, plan, new(34, 282, 256, 526), 4);
            for (var knot = 1; knot <= 6; knot++)
            {
                Rope(c, plan, Knot(0), Knot(knot), 15);
                Rope(c, plan, Knot(knot), Knot(knot % 6 + 1), 15);
                // Ties each outer knot to the frame; 380 ends just under the lashings at the
                // corner.
                Rope(c, plan, Knot(knot), On((knot - 1) * MathF.Tau / 6, 380), 15);
            }
            for (var i = 0; i < 3; i++)
                Rope(c, plan, Corners[i], Corners[(i + 1) % 3], 10, 1.6f);
            // A lump on each knot hides where the ropes run into one another.
            for (var knot = 0; knot < Answer.Length; knot++)
                using (plan.From(c, Knot(knot).X, Knot(knot).Y, 3, roll: knot * 50, scale: 0.6f))
                {
                    c.Ball(ClearingClay.Twine.Lit(0.08f), default, new Vector3(4.4f, 3.6f, 2.6f));
                    c.Bend(ClearingClay.Twine.Lit(0.2f), 1, 1, 0, new(-3.4f, -1.6f, 1.6f), new(0, 0.6f, 3), new(3.4f, 2, 1.6f));
                }
        });
        for (var weight = 1; weight <= Answer.Length; weight++)
            p.PutAt(Peg, Hook(weight).X, Hook(weight).Y, 6, Footing.Free);
        Example(p);
    });

    /// <summary>Two columns beside the net: the small ones, then the heavy ones.</summary>
    private static SKPoint Hook(int weight) => weight < 5 ? new(1058, 50 + weight * 140) : new(1164, weight * 140 - 440);

    /// <summary>Two, two and one are five: whoever looks needs no words.</summary>
    private static void Example(Painter p)
    {
        // The dots must add up to the number on the disc: 2 + 2 + 1 = 5.
        foreach (var (i, dots) in new[] { 2, 2, 1 }.Index())
            p.PutAt(ClearingClay.Weight(dots), Corners[i].X, Corners[i].Y, 3.6f, Footing.Free);
        Disc(p, 146, 428, 24, "5", isRight: true);
    }

    private static void Disc(Painter p, float x, float y, float radius, string number, bool isRight)
    {
        // The halo is painted first, so that the disc covers its middle and leaves a rim of light.
        if (isRight)
            using (var halo = Paths.Circle(x, y, radius * 1.24f))
                p.SoftFill(halo, new SKColor(210, 255, 140).Fade(0.8f), radius * 0.22f);
        using var disc = Paths.Circle(x, y, radius);
        p.Shape(disc, isRight ? Material.Brass.Of(new(246, 214, 96)) : Makings.Glaze(new(34, 78, 84)));
        p.Raise(disc, 3);
        p.Text(number, x, y + radius * 0.45f, radius * 1.24f, isRight ? new SKColor(72, 58, 30) : new SKColor(236, 232, 206), by: Writing.Sign);
    }

    private static readonly Painting Picked = Cutout.Piece("net-board-picked", 180, 180, p => p.Later(q => q.Glow(90, 90, 88, new(255, 214, 110), 0.8f)), brightness: 1);

    /// <summary>
    /// Slots come before weights, because a weight's Home counts places: the knots are 0 to 6 and
    /// the hooks 7 to 13.
    /// </summary>
    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_23.NetBoardSolved, Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.Cloth));
        for (var knot = 0; knot < Answer.Length; knot++)
            Touchable($"knot {knot}", Knot(knot), 120, 120).Add<Slot>();
        // Added after the knots and in the order of the weights, to match the count in Home:
        // weight 1 hangs at 7, weight 7 at 13.
        for (var weight = 1; weight <= Answer.Length; weight++)
            Touchable($"hook {weight}", Hook(weight), 110, 110).Add<Slot>();
        for (var mesh = 1; mesh < Answer.Length; mesh++)
        {
            // The last mesh shares its side with the first: after 6 comes 1.
            var next = mesh % 6 + 1;
            var middle = new SKPoint((Knot(0).X + Knot(mesh).X + Knot(next).X) / 3, (Knot(0).Y + Knot(mesh).Y + Knot(next).Y) / 3);
            // Mesh 1 has the knots 0, 1 and 2, so it wants 3 + 1 + 5 = 9. All six want 9, 14, 13,
            // 14, 12 and 6. A new Answer changes them by itself, but it must hold each weight from
            // 1 to its length once.
            var wanted = Answer[0] + Answer[mesh] + Answer[next];
            // The dull number lies below, and its shining twin is unlit on the same spot. Meshes 2
            // and 4 both want 14 and so ask for a picture of the same name.
            Put($"wanted {mesh}", Number(wanted, isRight: false), middle);
            board.Meshes.Add(new() { Knots = [0, mesh, next], Wanted = wanted, Closed = Unlit($"closed {mesh}", Number(wanted, isRight: true), middle) });
        }
        for (var weight = 1; weight <= Answer.Length; weight++)
        {
            // Weight 5 has five dots, its home at 7 + 5 - 1 = 11, and its answer on knot 2, where
            // Answer holds a 5.
            var piece = Put($"weight {weight}", Weight(weight), Hook(weight), takesHits: true).Object.Add<Weight>();
            (piece.Dots, piece.Home, piece.Answer) = (weight, Answer.Length + weight - 1, Array.IndexOf(Answer, weight));
            Glows(piece, Picked);
        }
    }

    /// <summary>
    /// The dots are part of the name, so that each weight has a picture of its own.
    /// </summary>
    private static Painting Weight(int dots) => Cutout.Piece($"lead-weight-{dots}", 160, 160, p => p.PutAt(new Sculpture(c =>
    {
        c.Ring(Makings.Brass.Lit(0.1f), new(0, -9.3f, 0), 2, 0.7f);
        c.Put(ClearingClay.Weight(dots));
    }).Seen(0, 0), 80, 80, 6, Footing.Free), brightness: 1);

    /// <summary>What a mesh wants; it shines when it has it.</summary>
    private static Painting Number(int wanted, bool isRight) =>
        Cutout.Piece($"mesh-{wanted}{(isRight ? "-shines" : "")}", 150, 150, p => Disc(p, 75, 75, 42, $"{wanted}", isRight), brightness: 1);

    /// <summary>
    /// Knot 1 is at (630, 160), right above the middle; knot 2 follows clockwise at about (864,
    /// 295).
    /// </summary>
    private static SKPoint Knot(int number) => number == 0 ? new(630, 430) : On((number - 1) * MathF.Tau / 6, Radius);

    private static SKPoint On(float turn, float radius)
    {
        // Sine goes to x and cosine to y, so a turn of 0 points up and grows clockwise. Pixels
        // count downwards, hence the minus for y.
        var (x, y) = MathF.SinCos(turn);
        return new(630 + radius * x, 430 - radius * y);
    }
}
