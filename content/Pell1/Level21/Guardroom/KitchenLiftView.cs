/*
 * Builds the kitchen lift and the puzzle that hides its pantry: five pots have to be raised until
 * their lids cover the dots on a painted mountain. AtKitchenLift wires close-up, puzzle and ride,
 * then calls InThePantry for what follows. KitchenLiftView models the hatch, PotsBoard sets out
 * the playable pots, and PotsWall paints the tiles behind them. Board and wall both take their
 * positions from PotsBoard.Lid, so answers and picture agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>
    /// Null until AtKitchenLift has run; InThePantry hands it to its search.
    /// </summary>
    private Thing pantry = null!;
    private Puzzle pots = null!;

    private void AtKitchenLift()
    {
        // The room has its own small pictures of both fillings. They begin in the same state as
        // the near ones and have to change along with them.
        var (farPots, farPantry) = (guardroom.Part(GuardroomRoom.Pots), guardroom.Part(GuardroomRoom.Pantry).Hidden());
        var lift = ZoomShot(9, guardroom.Area("kitchen lift", 386, 440, 248, 262), KitchenLiftView.Ground);
        var rise = StepsIn(6, lift);
        pantry = lift.Part(KitchenLiftView.Pantry).Hidden();
        var braces = lift.Part(KitchenLiftView.Pots);
        lift.Greets(Line(19), of: braces);
        // The pantry is put 90 off its place in no time while still hidden, and runs back to it
        // from 0.5 to 1.2. The pots are gone by 0.6, so the two hardly overlap. Hides and Shows
        // then name near and far pictures together, so that the room agrees with the close-up.
        rise.Automatic().Sounds(HouseSounds.GearTurns).Plays(1.2f, clip => clip.Shift(braces, 0, 60, until: 0.6f).Vanish(braces, 0.2f, 0.6f).Show(pantry, 0.5f).Shift(pantry, 0, -90, 0, 0).Shift(pantry, 0, 0, 0.5f, 1.2f))
            .Hides(braces, farPots).Shows(pantry, farPantry);
        pots = Puzzle(1, braces, PotsWall.Ground, new PotsBoard()).Tips("Pell_L21_Hint_Pots", "Pell_L21_Hint_Pots_2");
        pots.Says(pots.Manager.OnPuzzleOpened, "Pell_L21_Pots_Touch");
        pots.Solved.Calls(script.Puzzle1Skip);
        pots.AgainstTheClock(150, script.AskedForChallenge);
        script.puzzle1_ChallengeScript = pots.Limits;
        script.hiddengameZsbtn = lift.Trigger.Object;
        // Has to come after pantry is assigned above, since it reads that field at once.
        InThePantry();
    }
}

/// <summary>A hatch with a bell. Whoever is hungry rings, and whoever isn't, too.</summary>
internal sealed class KitchenLiftView() : GuardroomView(500, 600, centimetre: 9, above: 3, far: 240)
{
    /// <summary>
    /// One foot for the lift and both fillings, which are modelled to fit into each other.
    /// </summary>
    private const float Foot = 47;

    private static readonly KitchenLiftView View = new();
    public static Painting Ground { get; } = View.Background("kitchen-lift-near");
    public static Painting Pots { get; } = View.Part("pots-on-braces");
    public static Painting Pantry { get; } = View.Part("pantry-in-the-lift");

    protected override void Build(Set set)
    {
        PotWall(set, -8, 14);
        set.Put(GuardroomClay.Lift, 0, Foot, 0);
        set.Apart("pots-on-braces", GuardroomClay.LiftWithPots, 0, Foot, 0);
        set.Apart("pantry-in-the-lift", GuardroomClay.LiftWithPantry, 0, Foot, 0);
        set.Shape(c =>
        {
            // Bracket, cord and knob hang together by their numbers: the bracket ends at 58, -30,
            // the cord begins one lower, and the knob closes it at 57, 10.
            c.Bend(Brass, 0.7f, 0.7f, 0, new(53, -30, 0), new(57, -34, 4), new(58, -30, 8));
            c.Bend(Cloth(Red), 0.8f, 0.8f, 0, new(58, -29, 8), new(58, -8, 8), new(57, 8, 8));
            c.Ball(Cloth(Red), new(57, 10, 8), 2.6f);
        });
        set.Put(Finds.Bell, 58, -20, 8, 0, scale: 0.9f);
        set.Put(Finds.Ladle, -60, 12, 3, 10, 0, 4, 1.7f);
        GuardroomRoom.Picture(set, -62, -20, -7, 20, 0, 5);
    }
}

/// <summary>Five pots on braces. On the tiles behind them somebody has painted the mountain, with a dot for each lid.</summary>
public sealed class PotsBoard : PuzzleDesign
{
    internal const int Highest = 4, Step = 110, Lowest = 680, Width = 190, Height = 150;

    /// <summary>
    /// How many steps up each pot belongs, from 1 to Highest. Answers, shining rings, painted dots
    /// and ropes follow from it. PotsWall counts on exactly five entries, and so does Enamels,
    /// which has one colour for each pot.
    /// </summary>
    internal static readonly int[] Dots = [1, 2, 3, 4, 2];

    protected override void Arrange()
    {
        Put(PotsWall.Ground);
        var board = Field.Add<PotsOnBraces>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.PotsBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.MetalClang));
        (board.Highest, board.Step) = (Highest, Step);
        for (var i = 0; i < Dots.Length; i++)
        {
            // The spots share the line Lowest and take only x from the answer, so the start gives
            // nothing away. With 200 from pot to pot and a width of 190, 10 stay free between
            // them.
            var shelf = Spot($"shelf {i}", new(Lid(i).X, Lowest), Width);
            var pot = Put("pot", Pot(i), new(Width / 2f, Width / 2f), takesHits: true, shelf).Object.Add<Pot>();
            (pot.Answer, pot.RightShine) = (Dots[i], Unlit($"ring {i} is covered", Covered, Lid(i)));
        }
    }

    /// <summary>The red ring behind a lid, once that covers it.</summary>
    private static readonly Painting Covered = Cutout.Piece("ring-behind-a-lid", 120, 120, p =>
    {
        p.Later(q => q.Glow(60, 60, 58, new(255, 206, 96), 0.7f));
        // The same radius of 17 as the red disc on the tiles. The line is 10 wide and so covers
        // its rim from 12 to 22.
        using var ring = Paths.Circle(60, 60, 17);
        p.Line(ring, new(255, 216, 96), 10);
    }, brightness: 1);

    /// <summary>Where the lid of a pot should be.</summary>
    internal static SKPoint Lid(int pot) => new(230 + pot * 200, Lowest - 62 - Dots[pot] * Step);

    private static Painting Pot(int i) => Cutout.Piece($"pot-on-braces-{i}", Width + 20, Height, p => p.PutAt(new Sculpture(c =>
    {
        GuardroomClay.SoupPotOnly(c, PotsWall.Enamels[i] with { Gloss = 0.12f });
        foreach (var side in AnimalParts.Sides)        // clips, as on trousers
            c.Block(Brass, new(side * 9, -24, 25), new(4, 7, 3), 0.8f);
        c.Sign(GuardroomClay.Milk, "bubbling-bowl", new(0, -13, 24.6f), 15, 0.8f);
    }).Seen(0, 4), Width / 2f + 10, Height - 14, 2.9f, Footing.Free), brightness: 1);
}

/// <summary>Tiles, pulleys, and a mountain from behind.</summary>
internal sealed class PotsWall() : GuardroomView(500, 600, centimetre: 10, above: 0, far: 420)
{
    private static readonly Elevation Plan = new(10);

    private static readonly PotsWall View = new();
    public static Painting Ground { get; } = View.Background("pots-on-braces-ground");

    /// <summary>
    /// In the order of the pots, as Pot(i) picks its colour by index.
    /// </summary>
    public static readonly Material[] Enamels = [GuardroomClay.Tomato, GuardroomClay.Blue, Glaze(new(236, 176, 72)), Glaze(new(96, 160, 124)), GuardroomClay.Tomato.Of(new(190, 104, 150))];

    protected override void Build(Set set) => set.Shape(c =>
    {
        Plan.Slab(c, new(new(176, 168, 172), Grain.Plaster), new(0, -20, 1260, 880), -8, -3, 0.2f);
        // Ten tiles across and seven down, 110 wide in steps of 113, which leaves joints of 3. The
        // lowest row ends at 806, behind the shelf that begins at 746.
        for (var i = 0; i < 70; i++)
            Plan.Slab(c, new Material(new(222, 218, 206), Grain.None, Gloss: 0.4f).Lit(i * 7 % 5 * 0.012f - 0.03f), SKRect.Create(67 + i % 10 * 113, 18 + i / 10 * 113, 110, 110), -5, -2, 0.5f);
        var points = Enumerable.Range(0, 5).Select(PotsBoard.Lid).ToArray();
        // The lids must keep the odd places, 1 to 9, because the two lines below tell peaks from
        // gaps by i % 2. The points between them are fixed: if Dots changes, these have to be
        // drawn anew by hand.
        SKPoint[] ridge = [new(100, 740), .. points[..1], new(330, 438), points[1], new(530, 330), points[2], new(730, 226), points[3], new(900, 250), points[4], new(1130, 560), new(1170, 740)];
        Mountain(c, ridge, 0, new(128, 112, 176), -1.95f);
        // Nearer ranges are the same ridge pressed towards its foot at 740, which itself stays
        // put. The lid at 178 goes to 740 - 562 * 0.7 = 346.6 here, and to 582.6 in the next line,
        // where the gaps keep more height than the peaks.
        Mountain(c, [.. ridge.Select((at, i) => new SKPoint(at.X, 740 - (740 - at.Y) * (i % 2 * 0.1f + 0.6f)))], 1, new(158, 150, 200), -1.95f);
        Mountain(c, [.. ridge.Select((at, i) => new SKPoint(at.X, 740 - (740 - at.Y) * (0.36f - i % 2 * 0.08f)))], 2, new(186, 184, 220), -1.95f);
        var pea = points[3];
        c.Ball(Glaze(new(142, 178, 104)), Plan.At(pea.X, pea.Y - 36, -1.6f), new Vector3(2, 2, 0.6f));
        for (var i = 0; i < 5; i++)
        {
            var x = points[i].X;
            // Fourteen pieces of 48 in two colours run from 74 to 746, exactly down to the top of
            // the shelf.
            foreach (var side in AnimalParts.Sides)
                for (var y = 0; y < 14; y++)
                    Plan.Bend(c, Cloth(y % 2 == 0 ? new(206, 70, 52) : new(240, 226, 200)), 5, (x + side * 26, 74 + y * 48, -0.6f), (x + side * 26, 74 + y * 48 + 48, -0.6f));
            Plan.Disc(c, GuardroomClay.Copper, x, 66, 38, -1, 1.6f, 0.4f);
            Plan.Disc(c, Brass, x, 66, 13, 1, 2.4f, 0.3f);
            // The neighbour on the left; for pot 0 it wraps round to pot 4. That one long rope
            // takes its own way over the top, at 6, to keep clear of the short ones.
            var left = points[(i + 4) % 5].X;        // what goes up here goes down there
            if (i > 0)
                Plan.Bend(c, Cloth(new(206, 70, 52)), 5, (x - 20, 34, 0.6f), ((x + left) / 2, 18, 0.6f), (left + 20, 34, 0.6f));
            else
                Plan.Bend(c, Cloth(new(240, 196, 90)), 5, (x, 26, 0.2f), (x + 30, 6, 0.2f), (left - 30, 6, 0.2f), (left, 26, 0.2f));
            Plan.Disc(c, Glaze(Red), points[i].X, points[i].Y, 17, -2, 0.2f, 0.3f);
            Plan.Disc(c, GuardroomClay.Milk, points[i].X, points[i].Y, 8, 0, 0.5f, 0.2f);
        }
        Plan.Slab(c, GuardroomClay.Wood, new(40, 746, 1220, 800), -4, 9, 1.2f);
        Plan.Slab(c, GuardroomClay.Wood.Lit(-0.16f), new(40, 800, 1220, 900), -4, 7, 0.6f);
    });

    private static void Mountain(Clay c, SKPoint[] ridge, int number, SKColor colour, float z)
    {
        // The same conversion that Plan does, by hand: 630, 430 is the middle, and 10 make one
        // unit, so 100, 740 becomes -53, 31. If it differs from Plan, the fold drawn below leaves
        // the edge of its paper. Z closes the shape along the foot.
        var outline = "M" + string.Join("L", ridge.Select(at => FormattableString.Invariant($"{(at.X - 630) / 10:0.##} {(at.Y - 430) / 10:0.##}"))) + "Z";
        using (c.At(0, 0, z + number * 0.1f))
        {
            Material paper = new(colour, Grain.Paper, 1, 0.3f) { IsMatt = true };
            c.Cut(paper, outline, 0.12f, 0.03f);
            c.Rod(paper.Lit(0.24f), 0.6f, 0.6f, 0, [.. ridge.Select(at => Plan.At(at.X, at.Y, -0.3f))]);        // folded
        }
    }
}
