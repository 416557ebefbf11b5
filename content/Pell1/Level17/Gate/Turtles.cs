/*
 * Sets up a crossing of a pond on the backs of twelve numbered turtles. The scene method ties the
 * mini game to the pond and prepares the hidden way into the hall that follows it. The design
 * class paints its pieces once as static fields, then places them and hands the finished objects
 * to the game, turtle and hopper components, which receive references and no layout rules. The
 * view class models the pond as a set and paints ripples and light over it. Positions come from
 * formulas on the loop index or the turtle's number, so the picture is the same on each run.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_17;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtPond()
    {
        var turtles = MiniGame(1, pond, PondView.Ground, new Turtles()).Tips("Pell_L17_Hint_Turtles", "Pell_L17_Hint_Turtles_2");
        // The script hears of the win through this event; the buttons it needs are handed over at
        // the end of the method.
        turtles.Manager.OnMiniGameCompleted.Calls(script.MiniGameCeompleted);
        // Picture and way sit in one hidden group, so showing that single object reveals the steps
        // and makes the hall reachable together.
        var steps = gate.Group("dry steps").Hidden();
        steps.Part(GateRoom.TurtleSteps);
        steps.Way("into the hall", hall, 1260, 380, 260, 420);
        (script.miniGameOpenBtn, script.nextBg1to2Btn) = (pond.Object, steps.Object);
    }
}

/// <summary>Twelve turtles, and their numbers on stones along the far bank. The next one shines.</summary>
public sealed class Turtles : MiniGameDesign
{
    /// <summary>
    /// Side lengths of the square turtle and stone pieces. Their halves serve as centre points, so
    /// a new size keeps the drawing in the middle.
    /// </summary>
    private const int Size = 210, Stone = 92;

    /// <summary>Row by row, from the far bank.</summary>
    private static readonly int[] Numbers = [7, 2, 11, 4, 9, 12, 1, 6, 3, 8, 5, 10];

    /// <summary>
    /// Chosen by number % 3: turtle 7 gets index 1, turtle 12 index 0.
    /// </summary>
    private static readonly SKColor[] Shells = [new(172, 106, 66), new(138, 94, 70), new(186, 130, 74)];

    /// <summary>She looks down: shells are slippery.</summary>
    private static readonly Pose Balancing = Pose.Standing with { LeftHand = new(-38, -90, 10), RightHand = new(39, -95, 10), LeftGrip = 0, RightGrip = 0, Nod = 12, Face = Feeling.Calm, Wind = 4 };

    /// <summary>
    /// These initializers call Figure with Balancing, which therefore has to stay declared above
    /// them. The paintings are shared; a turtle adds objects, not new bubbles or rings.
    /// </summary>
    private static readonly Painting
        Standing = Figure("on-a-shell", Balancing),
        Hopping = Figure("in-the-air", Pose.Run[1] with { LeftHand = new(-44, -146, 10), RightHand = new(44, -150, 10), Face = Feeling.Glad, Wind = 14 }),
        Wet = Cutout.Piece("in-the-pond", 260, 240, p =>
        {
            // Her footing is at y 300 in a piece only 240 high, and the body is cut 92 above it.
            // At scale 1.55 the cut lands near y 157, where the ripples cross it.
            p.PutAt(Puppets.Velmira.In(Balancing with { LeftHand = new(-44, -150, 8), RightHand = new(46, -148, 8), Face = Feeling.Worried, Nod = 0 }, (c, _) => c.CutBelow(-92)).Seen(0, 12), 130, 300, 1.55f, Footing.Free);
            // Position and size change together, so the three ovals keep the centre (130, 163)
            // while their width grows from 128 to 168 and 208.
            for (var i = 0; i < 3; i++)
                using (var ring = Paths.Oval(Paths.Rect(66 - i * 20, 146 - i * 7, 128 + i * 40, 34 + i * 14)))
                    p.Line(ring, new SKColor(220, 255, 236).Fade(0.8f - i * 0.22f), 5 - i);
        }, brightness: 1),
        Shadow = Cutout.Piece("shadow-on-a-shell", 120, 44, p =>
        {
            // The oval leaves at least 8 free on each side, room for its soft edge of 5.
            using var shadow = Paths.Oval(new SKRect(14, 8, 106, 36));
            p.SoftFill(shadow, new SKColor(10, 40, 40).Fade(0.6f), 5);
        }, brightness: 1),
        Bubbles = Cutout.Piece("bubbles-of-a-turtle", Size, Size, p =>
        {
            // A step of 2.4 radians, about 137 degrees, with a growing radius winds the bubbles
            // into a spiral without visible arms. The last lies at most 54 sideways and 40 up or
            // down from the centre.
            for (var i = 0; i < 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // The product is taken before the remainder, so sizes jump about between 5 and 13:
                // 5, 12, 10, 8 and so on.
                using var bubble = Paths.Circle(105 + sin * (14 + i * 4), 110 + cos * (10 + i * 3), 5 + i * 7 % 9);
                p.Fill(bubble, new SKColor(190, 255, 224).Fade(0.3f));
                p.Line(bubble, new SKColor(230, 255, 244).Fade(0.9f), 2);
            }
        }, brightness: 1),
        Rings = Cutout.Piece("rings-on-the-pond", Size, Size, p =>
        {
            // The centre stays at (105, 105), the middle of the piece. The widest ring runs from
            // 10 to 200 and so just fits into 210.
            for (var i = 0; i < 3; i++)
                using (var ring = Paths.Oval(Paths.Rect(62 - i * 26, 78 - i * 16, 86 + i * 52, 54 + i * 32)))
                    p.Line(ring, new SKColor(236, 255, 244).Fade(1 - i * 0.2f), 7 - i);
            // Nine drops fan out 1.36 radians to either side of straight up. The remainder by 3
            // varies both their reach (52, 68, 84) and their size (5, 7, 9).
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 4) * 0.34f);
                using var drop = Paths.Circle(105 + sin * 74, 104 - cos * (52 + i % 3 * 16), 5 + i % 3 * 2);
                p.Fill(drop, new SKColor(236, 255, 244));
            }
        }, brightness: 1),
        NextGlow = Cutout.Piece("next-number", 170, 170, p =>
        {
            // Radius 84 around 85 stays inside the piece of 170, so the glow isn't cut off square.
            p.Glow(85, 85, 84, new(255, 226, 120), 1);
            p.Glow(85, 85, 70, new(255, 240, 170), 1);
        }, brightness: 1),
        Sock = Cutout.Piece("sock-on-a-turtle", 80, 90, p => p.PutAt(Finds.Sock.Seen(-20, 10), 40, 80, 2.5f, Footing.Free), brightness: 1);

    public override Painting Heart { get; } = Hearts.Of("dry-sock", Finds.Sock);

    public override int HeartCount => 4;

    /// <summary>
    /// Builds the field from back to front: ground, turtles with their stones, then the hopper. The
    /// game component is created first because the loop fills its list.
    /// </summary>
    protected override void Arrange()
    {
        var game = Field.Add<TurtleGame>();
        // The spread sets the notes behind the four fixed sounds, so the first note has index 4.
        game.AudioManager = Audio([RuinSounds.Splash, InterfaceSounds.SmallClick, RuinSounds.Shell, HouseSounds.WaterDrop, .. Chimes.Notes]);
        game.WinSound = Use(FourNotes.OnlyThree);
        Put(PondView.Ground);
        foreach (var (i, number) in Numbers.Index())
        {
            // The middle is measured within a turtle, the bank on the field. Stones stand in
            // counting order whatever the turtles do: number 1 at x 82, number 12 at 82 + 11 *
            // 99.6 = 1177.6.
            var (middle, onTheBank) = (new SKPoint(Size / 2f, Size / 2f), new SKPoint(82 + (number - 1) * 99.6f, 128));
            // Four columns, three rows; the whole division gives the row. Index 5 holds number 12
            // and lands at (220 + 273, 320 + 172) = (493, 492).
            var turtle = Touchable($"turtle {number}", new(220 + i % 4 * 273, 320 + i / 4 * 172), Size, Size).Add<Turtle>();
            turtle.Number = number;
            turtle.Shell = Put("shell", Number(number), middle, on: turtle.Object);
            // The trodden look and the sock hang on the shell and go where it goes. Bubbles and
            // rings hang on the turtle itself, so they can stay when the shell moves.
            turtle.Trodden = Unlit("trodden", Number(number, isTrodden: true), middle, turtle.Shell.Object);
            turtle.Sock = Unlit("sock", Sock, new(Size / 2f, 150), turtle.Shell.Object);
            turtle.Bubbles = Unlit("bubbles", Bubbles, middle, turtle.Object);
            turtle.Rings = Unlit("rings", Rings, middle, turtle.Object);
            // The glow is 170 wide and the stone 92, so both can share one point and a rim of 39
            // still shines around the stone.
            turtle.Wanted = Unlit($"{number} comes next", NextGlow, onTheBank);
            turtle.Sign = Put($"{number} on the bank", Carved(number), onTheBank);
            // The list follows Numbers, not counting order: its first turtle carries 7. Look a
            // turtle up by its Number, not by its index.
            game.Turtles.Add(turtle);
        }
        var hopper = Spot("Velmira", new(630, 800)).Add<Hopper>();
        (hopper.Arch, game.Hopper) = (Local(new(630, 236)), hopper);
        hopper.Shadow = Put("shadow", Shadow, new(50, 92), on: hopper.Object);
        // Standing and hopping share one point, so exchanging them doesn't make her jump aside.
        // The wet figure sits 70 lower, in the water.
        hopper.Standing = Put("stands", Standing, new(50, -30), on: hopper.Object);
        hopper.Hopping = Unlit("hops", Hopping, new(50, -30), hopper.Object);
        hopper.Wet = Unlit("swims", Wet, new(50, 40), hopper.Object);
    }

    /// <summary>
    /// The suffix keeps the two looks apart by name, such as turtle-7 and turtle-7-trodden. Both
    /// take their tilt from the number (7 * 37 % 40 - 20 = -1), so treading changes the colour and
    /// not the direction.
    /// </summary>
    private static Painting Number(int number, bool isTrodden = false) => Cutout.Piece($"turtle-{number}{(isTrodden ? "-trodden" : "")}", Size, Size,
        p => p.PutAt(RuinClay.Turtle(number, isTrodden ? new(70, 190, 96) : Shells[number % 3]).Seen(number * 37 % 40 - 20, 62), Size / 2f, Size / 2f + 12, 3.7f, Footing.Free), brightness: 1);

    private static Painting Carved(int number) => Cutout.Piece($"stone-{number}", Stone, Stone, p => p.PutAt(RuinClay.NumberStone(number).Seen(0, 90), Stone / 2f, Stone / 2f, 2.6f, Footing.Free), brightness: 1);

    /// <summary>
    /// One size, foot point and scale for different poses, which is what lets them replace each
    /// other in place.
    /// </summary>
    private static Painting Figure(string name, Pose pose) => Cutout.Piece($"velmira-{name}", 240, 280, p => p.PutAt(Puppets.Velmira.In(pose).Seen(0, 22), 120, 262, 1.4f, Footing.Free), brightness: 1);
}

/// <summary>A green pond, seen as somebody sees it who has to cross it.</summary>
internal sealed class PondView() : SmallSet(RuinLight.Gate, centimetre: 3.4f, above: 58, far: 620)
{
    private static readonly PondView View = new();
    public static Painting Ground { get; } = View.Background("pond");

    protected override void Build(Set set)
    {
        set.Reach = 20;
        // A smooth, glossy slab is the water; the banks and leaves are modelled over and around
        // it.
        set.Shape(c => c.Block(new Material(new(40, 142, 140), Grain.None, 1, 0, 0.9f), new(0, 6, 0), new(460, 10, 420), 1));
        set.Shape(c =>
        {
            c.Block(RuinLight.Stone.Lit(-0.06f), new(0, -6, -150), new(460, 26, 76), 5);
            c.Block(RuinLight.Stone.Lit(0.04f), new(0, -16, -192), new(460, 30, 40), 5);
            c.Block(RuinLight.Stone.Lit(-0.1f), new(0, 0, 146), new(460, 20, 50), 5);
            // Sixteen edge stones run from x -218 to 217. The remainders vary depth and shade and
            // the turn grows by 40, so the row looks laid by hand.
            for (var i = 0; i < 16; i++)
                using (c.At(i * 29 - 218, -2, -110 + i % 3 * 3, i * 40))
                    c.Block(RuinLight.Stone.Lit(i % 4 * 0.06f - 0.16f), default, new(26, 16, 18), 5);
            for (var i = 0; i < 16; i++)
                using (c.At(i * 29 - 218, 0, 119 - i % 3 * 3, i * 50))
                    c.Block(RuinLight.Stone.Lit(i % 4 * 0.06f - 0.2f), default, new(27, 14, 18), 5);
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 22; i++)
            {
                // Fractions of these multiples spread points evenly without a random source. Leaf
                // 1 lies at x 0.7549 * 400 - 200, about 102, and z 0.5698 * 190 - 90, about 18.
                var (x, z, size) = (i * 0.7549f % 1 * 400 - 200, i * 0.5698f % 1 * 190 - 90, 9 + i % 4 * 3f);
                using (c.At(x, 1.4f, z))
                    c.Turned(RuinLight.Leaf.Lit(i % 3 * 0.08f - 0.14f), FormattableString.Invariant($"M0 0L{size} 0L{size} -0.7L0 -0.7Z"), 0.2f);
                // Leaves 0, 6, 12 and 18 carry a blossom.
                if (i % 6 == 0)
                    using (c.At(x, -2, z, nod: -70))
                        c.Blossom(Makings.Glaze(new(236, 150, 170)), Makings.Brass, default, 6);
            }
        });
        foreach (var (i, x) in new[] { -176f, 178 }.Index())
            set.Put(RuinClay.Bush(i + 3, 9), x, -6, 150, i * 60, scale: 0.9f);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // The ripples draw from these dice in a fixed order: x, y, size, then opacity. One more
        // draw in between would shift those that follow.
        var dice = p.Dice(Whole);
        // Ripples may start beyond the sides; the clip keeps them on the water, between y 170 and
        // 770.
        using (p.Inside(new SKRect(0, 170, Width, 770)))
        {
            for (var i = 0; i < 46; i++)
            {
                var (x, y, size) = (dice.Between(-20, 1280), dice.Between(180, 760), dice.Between(26, 74));
                // T mirrors the control point of Q, so one half of the ripple bends up and the
                // other down. The invariant format matters: a decimal comma would spoil the path
                // data.
                using var ripple = Paths.Parse(FormattableString.Invariant($"M{x - size} {y}Q{x - size / 2} {y - 7} {x} {y}T{x + size} {y}"));
                p.SoftLine(ripple, new SKColor(170, 255, 214).Fade(dice.Between(0.1f, 0.34f)), 3, 1);
            }
            p.Blend(new SKRect(0, 170, Width, 330), new SKColor(8, 52, 58).Fade(0.6f), new SKColor(8, 52, 58).Fade(0));        // the gate stands in it, head down
        }
        p.Glow(940, 420, 330, new(255, 236, 150), 0.3f);
        p.Glow(300, 640, 260, new(180, 255, 190), 0.14f);
    });
}
