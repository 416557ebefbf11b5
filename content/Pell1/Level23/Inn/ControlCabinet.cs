/*
 * Stages the cabinet in the inn where little cabins must be hung right: the scene opens a near
 * view, a pass dropped on the slot uncovers the pegs, and the solved puzzle calls the level
 * script. CabinBoard holds what pictures and play share: the Cabins table, WaysFrom for the graph
 * and PlaceOf for places in pixels. CabinCabinet paints the near view from them, CabinMap paints
 * the ground of the puzzle, and Arrange makes the nodes and walkers. A peg or cabin changed in
 * those members therefore changes in the paintings and in the play alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private Puzzle cabins = null!;

    /// <summary>Behind glass six little cabins, none where it belongs. Beside it a slot, as wide as a pass.</summary>
    private void AtControlCabinet()
    {
        var (shut, done) = (inn.Part(InnRoom.Cabinet), inn.Part(InnRoom.CabinetOpen).Hidden());
        Afterwards(inn, InnRoom.Cabinet.Area, "Pell_L23_Cabins_Done");
        var cabinet = ZoomShot(30, inn.Area("control cabinet", InnRoom.Cabinet.Area), CabinCabinet.Ground);
        var unlock = StepsIn(31, cabinet);
        // Hidden until the pass is in the slot, so that the puzzle opened from this area cannot be
        // reached through the shut glass.
        var pegs = cabinet.Area("cabins", CabinCabinet.Map).Says("Pell_L23_Cabins").Hidden();
        var astray = cabinet.Part(CabinCabinet.Astray);
        inn.FromAfar(1235, 368, width: 318, astray);
        var (glass, pass) = (cabinet.Part(CabinCabinet.Glass), cabinet.Part(CabinCabinet.Pass).Hidden());
        cabinet.Greets(Line(43), of: glass);
        // One drop does it all: the pass appears before the glass fades, the room swaps its shut
        // cabinet for the open one, and the pegs can be touched.
        unlock.Drop(Pass, cabinet.Spot("slot", CabinCabinet.Slot)).Says(Line(43)).Sounds(HouseSounds.LockOpens).Plays(1.1f, clip => clip.Appear(pass, 0, 0.2f).Vanish(glass, 0.4f, 1)).Hides(shut).Shows(done, pegs);
        unlock.AlsoOn(glass);
        cabins = Puzzle(2, pegs, CabinCabinet.Ground, new CabinBoard()).Tips("Pell_L23_Hint_Cabins", "Pell_L23_Hint_Cabins_2").AgainstTheClock(240, script.Puzzletaskshown);
        cabins.Says(cabins.Manager.OnPuzzleOpened, "Pell_L23_Hint_Cabins");
        cabins.AsFound(astray);
        cabins.Solved.Calls(script.BG5PuzzleHasComPeleted);
        (script.puzzleChallengeScript2, script.cabinet) = (cabins.Limits, cabinet.Trigger.Object);
    }
}

/// <summary>A map of slate, rails of brass, and a glass door that wants a pass.</summary>
internal sealed class CabinCabinet() : InnNear(1470, 400, centimetre: 8.8f, above: 0, far: 300)
{
    /// <summary>
    /// Static members are filled from top to bottom, and the four paintings below ask View for
    /// themselves, so View has to stay first.
    /// </summary>
    private static readonly CabinCabinet View = new();
    public static Painting Ground { get; } = View.Background("control-cabinet-near");
    public static Painting Astray { get; } = View.Part("cabins-astray");
    public static Painting Glass { get; } = View.Part("glass-door-of-the-cabinet");
    public static Painting Pass { get; } = View.Part("pass-in-its-slot");

    /// <summary>
    /// In pixels of the near view. The map ends at x 910 and the slot begins at 950, so a drop on
    /// the one never lands on the other.
    /// </summary>
    public static readonly SKRectI Slot = SKRectI.Create(950, 280, 230, 330), Map = SKRectI.Create(290, 90, 620, 660);

    protected override void Build(Set set)
    {
        set.Wall(InnClay.Honey.Lit(-0.1f), 0, 60, -16, 190, 124, 7);
        set.Shape(c =>
        {
            // The frame is shifted by -5, -2, and the parts for the astray cabins and the glass
            // door get the same shift below. Change all three together, or the parts no longer lie
            // on the cabinet.
            using var cabinet = c.At(-5, -2, 0);
            c.Block(InnClay.Cherry, new(0, 0, -6), new(82, 84, 18), 2.4f);
            // The cut is 70 by 72, as large as the slate that HangCabins lays in it.
            c.Block(InnClay.Slate, new(0, 0, -2), new(70, 72, 22), 1.4f, cut: true);
            using (c.At(0, 0, -8))              // behind what is seen at first
                HangCabins(c, cabin => cabin.Answer);
            c.Block(Brass, new(58, 0, -5), new(18, 40, 14), 2);
            c.Block(Makings.Dark, new(58, 4, 2.4f), new(13, 2.4f, 1), 0.3f);
            c.Sign(Makings.Dark, "plain-arrow", new(58, -4, 2.4f), 5);
            c.Ball(new(new(255, 90, 70), Grain.None) { Glow = 0.8f }, new(58, -13, 3), 2.8f);
        });
        // HangCabins draws slate, pegs and ways as well, so this part is a whole board with the
        // cabins at Home. The ground has the same board deeper in, with the cabins at Answer.
        set.Apart("cabins-astray", new(c => HangCabins(c, cabin => cabin.Home)), -5, -2, 0);
        set.Apart("pass-in-its-slot", new(c =>
        {
            // This part has no shift of its own, so it is reckoned in already: the slot at 58
            // becomes 53, and the green lamp at 53, -15 lies over the red one at 58, -13. At 3.1
            // against 2.8 it covers it.
            using (c.At(53, 9, 3, 0, 0))
                c.Put(PlatformFinds.Pass);
            c.Ball(new(new(130, 255, 150), Grain.None) { Glow = 0.9f }, new(53, -15, 4), 3.1f);
        }), 0, 0, 0);
        set.Apart("glass-door-of-the-cabinet", new(c =>
        {
            c.Block(InnClay.Cherry.Lit(0.1f), new(0, 0, 5), new(80, 82, 3), 2);
            c.Block(InnClay.Cherry, new(0, 0, 5), new(66, 68, 9), 1.4f, cut: true);
            c.Block(new(new(206, 230, 236), Grain.None, 1, 0, 1) { Clear = 0.78f }, new(0, 0, 5), new(68, 70, 0.8f), 0.2f);
            c.Ball(Brass, new(36, 4, 7.4f), 2.2f);
        }), -5, -2, 0);
    }

    /// <summary>The pegs, the ways between them, and all cabins: 70 wide.</summary>
    internal static void HangCabins(Clay c, Func<(string Animal, int Home, int Answer), int> hangs)
    {
        // The caller chooses through hangs which peg each cabin takes, Home or Answer; all else is
        // the same for both. PlaceOf gives pixels, and (x - 630) / 10.6 and (y - 430) / 10.6 make
        // set units of them: the top dock at 630, 134 comes to 0, -27.9.
        c.Block(InnClay.Slate, new(0, 0, -5), new(70, 72, 2), 0.4f);
        for (var peg = 0; peg < CabinBoard.Pegs; peg++)
        {
            var at = CabinBoard.PlaceOf(peg);
            var (x, y) = ((at.X - 630) / 10.6f, (at.Y - 430) / 10.6f);
            // WaysFrom names each way from both of its ends. Taking only the higher neighbour lays
            // one rod for each of the 15 ways.
            foreach (var other in CabinBoard.WaysFrom(peg).Where(other => other > peg))
            {
                var to = CabinBoard.PlaceOf(other);
                c.Rod(Brass.Lit(-0.1f), 0.9f, 0.9f, 0, new(x, y, -3), new((to.X - 630) / 10.6f, (to.Y - 430) / 10.6f, -3));
            }
            c.Ball(Brass, new(x, y, -3), new System.Numerics.Vector3(3, 3, 1.6f));
        }
        foreach (var (i, cabin) in CabinBoard.Cabins.Index())
        {
            var at = CabinBoard.PlaceOf(hangs(cabin));
            // A little cabin reaches from 0 at its floor to -13.6 at its hanger. Five lower, it
            // covers the peg about evenly, from 5 below to 8.6 above.
            using (c.At((at.X - 630) / 10.6f, (at.Y - 430) / 10.6f + 5, 0))
                c.Put(CabinBoard.Little(i));
        }
    }
}

/// <summary>Six cabins on a ring with a hub and three docks. Each goes home to the peg that bears its animal.</summary>
public sealed class CabinBoard : PuzzleDesign
{
    /// <summary>
    /// Peg 0 is the hub, 1 to 6 are the ring, 7 to 9 the docks. The number is the key everywhere:
    /// for places, ways, nodes, Home and Answer.
    /// </summary>
    internal const int Pegs = 10;

    private const int Hub = 0, RingRadius = 196, DockRadius = 362, Size = 132;

    /// <summary>Outside of each second peg of the ring.</summary>
    private const int FirstDock = 7, ThirdDock = 8, FifthDock = 9;

    /// <summary>
    /// Lower than the 430 by which the paintings are centred, because a dock stands 362 above the
    /// hub while the two others reach only 181 below it.
    /// </summary>
    private static readonly SKPoint Middle = new(630, 496);

    /// <summary>
    /// The position in this table also picks the paint, the picture and the head, so a new order
    /// must be followed in Paints and in the test for the hare in CabinMap. No two cabins share a
    /// Home or an Answer, and none starts on its Answer. Six cabins on ten pegs leave four free to
    /// move through, at first 2, 4, 7 and 9.
    /// </summary>
    internal static readonly (string Animal, int Home, int Answer)[] Cabins =
        [("fox", ThirdDock, FirstDock), ("owl", Hub, ThirdDock), ("hare", 6, FifthDock), ("frog", 5, 2), ("snail", 1, 4), ("bee", 3, 6)];

    private static readonly SKColor[] Paints = [new(226, 112, 52), new(146, 104, 76), new(206, 172, 140), new(96, 164, 82), new(172, 90, 160), new(240, 190, 60)];

    /// <summary>A cabin as large as a thumb. Its animal looks out.</summary>
    internal static Sculpture Little(int cabin) => new(c =>
    {
        var paint = Glaze(Paints[cabin]);
        c.Block(paint.Lit(-0.4f), new(0, -6, -2), new(9.4f, 8, 1.6f), 0.6f);
        c.Block(paint, new(0, -2.5f, 0), new(11, 5, 6.4f), 1.7f);
        c.Block(White, new(0, -1.5f, 2.9f), new(9, 0.8f, 1), 0.3f);
        foreach (var x in AnimalParts.Sides)
            c.Rod(Brass, 0.5f, 0.5f, 0, new(x * 4.7f, -4, 1.6f), new(x * 4.7f, -10.4f, 1.6f));
        c.Cut(Glaze(new(60, 88, 150)), "M-6.6 -9.6L-5 -11.4L0 -12.4L5 -11.4L6.6 -9.6Z", 5, 0.6f);
        c.Rod(Steel.Lit(0.2f), 0.6f, 0.6f, 0, new(0, -12, 0), new(0, -13.6f, 0));
        Head(c, cabin, new(0, -5.6f, 3.2f), 0.19f);
    });

    /// <summary>Of the animal that a cabin belongs to.</summary>
    private static void Head(Clay c, int cabin, System.Numerics.Vector3 at, float size)
    {
        // The snail's shell is a flat coil seen edge on from the front, so its head is turned by
        // 52 to show the coil.
        using var place = c.At(at.X, at.Y, at.Z, Cabins[cabin].Animal == "snail" ? 52 : 0, scale: size);
        // The bee is no guest and gets -1. It must not reach Guests.Head, which draws a snail for
        // numbers it does not know. An animal missing here would come out as a bee.
        var kind = Cabins[cabin].Animal switch { "fox" => Guests.Fox, "owl" => Guests.Owl, "hare" => Guests.Hare, "frog" => Guests.Frog, "snail" => Guests.Snail, _ => -1 };
        if (kind >= 0)
            Guests.Head(c, kind);
        else
            Bee(c);
    }

    /// <summary>
    /// Built round the same middle and about as large as the guests' heads, so that the scale given
    /// to Head suits it too. It brings its own eyes, since it does not pass through Guests.Head.
    /// </summary>
    private static void Bee(Clay c)
    {
        c.Ball(Glaze(new(250, 196, 60)), default, new System.Numerics.Vector3(17, 15, 14));
        c.Ball(Dark, new(0, -9, 0), new System.Numerics.Vector3(14, 4, 12.4f), join: 0.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Glaze(new(206, 232, 246)), new(side * 21, -8, -6), new System.Numerics.Vector3(11, 8, 2.6f));
            c.Bend(Dark, 1.2f, 1, 0, new(side * 5, -13, 5), new(side * 8, -22, 7), new(side * 14, -24, 8));
            c.Ball(Dark, new(side * 14, -24, 8), 2.6f);
            c.Ball(White, new(side * 7, 0, 11), new System.Numerics.Vector3(5, 6, 4));
            c.Ball(Dark, new(side * 6.4f, 0.4f, 14), new System.Numerics.Vector3(2.8f, 3.6f, 2));
        }
        c.Bend(Dark, 0.9f, 0.9f, 0, new(-5, 8, 12), new(0, 10.4f, 12.6f), new(5, 8, 12));
    }

    /// <summary>
    /// The glow sits at half the width and height of its piece, 95 of 190 and 65 of 130, with a
    /// radius just short of the edge; size, middle and radius change together.
    /// </summary>
    private static readonly Painting Picked = Cutout.Piece("picked-cabin", 190, 190, p => p.Later(q => q.Glow(95, 95, 92, new(255, 214, 120), 0.8f)), brightness: 1),
        OpenPeg = Cutout.Piece("open-peg", 130, 130, p => p.Later(q =>
        {
            q.Glow(65, 65, 62, new(255, 206, 110), 0.7f);
            using var ring = Paths.Circle(65, 65, 40);
            q.Line(ring, new(255, 236, 180), 5);
        }), brightness: 1);

    /// <summary>
    /// The Select runs at once while the statics are filled, so this must stay below Cabins and
    /// Paints.
    /// </summary>
    private static readonly Painting[] Pictures = [.. Cabins.Select((cabin, i) => Cutout.Piece($"cabin-of-the-{cabin.Animal}", Size, Size + 4, p => p.PutAt(Little(i).Seen(0, 6), Size / 2f, Size - 8, 9.4f, Footing.Free), brightness: 1))];

    protected override void Arrange()
    {
        Put(CabinMap.Ground);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.FindsItsWay, board.MoveSeconds) = (LevelManager_23.CabinBoardSolved, true, 0.2f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.GearTurns), Use(HouseSounds.ShipBell));
        // ToList makes all ten nodes now, before the first light or cabin is put down; a lazy
        // query would mix them. The nearest pegs are 143 apart or more along one axis, so squares
        // of 116 do not overlap.
        var pegs = Enumerable.Range(0, Pegs).Select(peg => Touchable($"node {peg}", PlaceOf(peg), 116, 116).Add<Stop>()).ToList();
        foreach (var (i, peg) in pegs.Index())
        {
            peg.Light = Unlit($"light {i}", OpenPeg, PlaceOf(i));
            // Here both directions are wanted, as each stop keeps its own list: the hub six ways,
            // a ring peg three or four, a dock one.
            peg.Ways.AddRange(WaysFrom(i));
        }
        foreach (var (i, (animal, home, answer)) in Cabins.Index())
        {
            var cabin = Put(animal, Pictures[i], PlaceOf(home), takesHits: true).Object.Add<Walker>();
            (cabin.Home, cabin.Answer) = (home, answer);
            Glows(cabin, Picked);
        }
    }

    /// <summary>
    /// The ring closes by remainder: peg 6 leads on to 6 % 6 + 1 = 1, and peg 1 back to 5 % 6 + 1 =
    /// 6. Odd ring pegs also have a dock, 5 the dock 7 + 5 / 2 = 9, and the dock finds its way back
    /// by (9 - 7) * 2 + 1 = 5. Both formulas must stay each other's reverse, or a way would run in
    /// one direction only.
    /// </summary>
    internal static IEnumerable<int> WaysFrom(int peg) => peg switch
    {
        Hub => [1, 2, 3, 4, 5, 6],
        >= FirstDock => [(peg - FirstDock) * 2 + 1],
        _ => [Hub, peg % 6 + 1, (peg + 4) % 6 + 1, .. peg % 2 == 1 ? new[] { FirstDock + peg / 2 } : []],
    };

    internal static SKPoint PlaceOf(int peg)
    {
        // Sine goes to x and cosine to y, so the angle starts at the top and runs clockwise. Dock
        // 8 has step (8 - 7) * 2 = 2, the same 120 degrees as ring peg 3, and stands straight
        // outside of it.
        var (x, y) = MathF.SinCos((peg < FirstDock ? peg - 1 : (peg - FirstDock) * 2) * MathF.Tau / 6);
        // The hub gets a senseless angle above, but with radius 0 it falls on Middle all the same.
        var radius = peg == Hub ? 0 : peg < FirstDock ? RingRadius : DockRadius;
        return new(Middle.X + radius * x, Middle.Y - radius * y);
    }

    /// <summary>The mountain, and the stations on it. Each home has the colour of its cabin, and its animal on a tile.</summary>
    private sealed class CabinMap() : SmallSet(InnNear.Light, Unit, above: 0, far: 400)
    {
        /// <summary>
        /// Pixels of the board to one unit of this set. The cabinet divides by 10.6 instead, so its
        /// numbers do not fit here.
        /// </summary>
        private const float Unit = 10;

        public static Painting Ground { get; } = new CabinMap().Background("map-of-the-cabins");

        protected override void Behind(Painter p) => p.Shape(Whole, InnClay.Cherry.Lit(-0.2f), depth: 0);

        protected override void Build(Set set) => set.Shape(c =>
        {
            c.NearBlock(InnClay.Cherry.Lit(0.06f), new(0, 0, -3), new(130, 90, 8), 1.4f);
            // The opening is 116 by 76. The outlines in Mountains end at 58 to each side and 38 at
            // the bottom, just at its edges, so a larger one would show gaps.
            c.Block(new(new(96, 148, 198), Grain.Plaster, 1, 0.3f), new(0, 0, 1.6f), new(116, 76, 7), 1.4f, cut: true);
            Mountains(c);
            for (var peg = 0; peg < Pegs; peg++)
            {
                var at = PlaceOf(peg);
                var (x, y) = ((at.X - 630) / Unit, (at.Y - 430) / Unit);
                // Rail is given the places in pixels, not x and y in units.
                foreach (var other in WaysFrom(peg).Where(other => other > peg))
                    new Elevation(Unit).Rail(c, Brass.Lit(0.16f), at, PlaceOf(other), 10, 60, 0.4f);
                // Gives -1 where no cabin belongs, on pegs 0, 1, 3 and 5. Those get honey for a
                // colour and no tile.
                var owner = Array.FindIndex(Cabins, cabin => cabin.Answer == peg);
                var paint = owner < 0 ? InnClay.Honey : Glaze(Paints[owner]);
                // A turned shape stands upright round its axis; the nod of 90 lays the disc to
                // face the viewer.
                using (c.At(x, y, 0, nod: 90))
                {
                    c.Turned(Brass.Lit(0.06f), "M0 1L6.8 1L6.8 -1.4L5.6 -1.4L5.6 -0.4L0 -0.4Z", 0.4f);
                    c.Turned(paint.Lit(-0.08f), "M0 0L5.5 0L5.5 -0.7L0 -0.7Z", 0.2f);
                }
                if (owner < 0)
                    continue;
                // The tile stands outward, left for pegs 6 and 9. The bound is -1 and not 0, so
                // that pegs on the middle line, such as 4 and 7, stay on the right whatever the
                // rounding does.
                var beside = new System.Numerics.Vector3(x + (x < -1 ? -11 : 11), y, 0.6f);        // read also while somebody else hangs there
                c.Block(Glaze(Paints[owner]), beside, new(9.4f, 9.4f, 2), 1.6f);
                c.Block(White, beside with { Z = 1.2f }, new(8, 8, 1.6f), 1.2f);
                // Owner 2 is the hare, whose ears end some 56 above the middle of the head. At
                // 0.12 and 1.8 lower they reach about 5 above the tile's middle, near its edge at
                // 4.7; the others' numbers would make it 7.6.
                Head(c, owner, beside + new System.Numerics.Vector3(0, owner == 2 ? 1.8f : 0.8f, 1.4f), owner == 2 ? 0.12f : 0.15f);
            }
        });

        /// <summary>Snow above, woods below.</summary>
        private static void Mountains(Clay c)
        {
            Material rock = new(new(150, 140, 190), Grain.Stone, 0.6f, 0.4f), wood = new(new(104, 164, 104), Grain.Plaster, 1, 0.4f);
            using (c.At(0, 0, -2))
            {
                c.Cut(rock.Lit(0.1f), "M-58 6L-40 -12L-28 0L0 -36L20 -10L36 -22L58 2L58 38L-58 38Z", 2.4f, 0.7f);
                // Both snow caps begin 0.6 above a rock peak, at 0, -36 and 36, -22, and must move
                // with it.
                c.Cut(White, "M0 -36.6L-9.4 -24.6L-5 -26.6L-1 -22.6L3 -26.6L7.6 -24Z", 3.4f, 0.7f);
                c.Cut(White, "M36 -22.6L30 -17.6L35 -18.6L38 -16L42.6 -17.4Z", 3.4f, 0.7f);
            }
            using (c.At(0, 0, -1))
            {
                c.Cut(wood, "M-58 16C-40 8 -24 12 -8 20C10 12 34 8 58 18L58 38L-58 38Z", 2.6f, 0.8f);
                c.Cut(wood.Lit(0.16f), "M-58 30C-36 22 -14 28 4 32C24 26 42 26 58 31L58 38L-58 38Z", 3.6f, 0.8f);
            }
            // Each tree is three cones, smaller as they rise, 7.4 high in all. The path is written
            // with the invariant culture, because a decimal comma would spoil its numbers.
            foreach (var (x, y) in new[] { (-54f, 12f), (-48, 9), (53, 13), (47, 10), (-9, 34), (22, 33), (-55, 27), (55, 28), (-30, 8), (31, 9) })
                foreach (var (up, size) in new[] { (0f, 2.9f), (-2.6f, 2.2f), (-5, 1.5f) })
                    using (c.At(x, y + up, 0.8f))
                        c.Turned(Glaze(new(46, 116, 92)), FormattableString.Invariant($"M0 0L{size} 0L0 {-size * 1.6f}Z"), 0.3f);
            // Three balls to a cloud, the middle one raised by 1. The first has join 0, so that it
            // does not melt into what was laid before.
            foreach (var (x, y) in new[] { (-46f, -28f), (-30, -22), (44, -31), (22, -29) })
                for (var i = -1; i <= 1; i++)
                    c.Ball(White, new(x + i * 3, y - (i == 0 ? 1 : 0), -1), new System.Numerics.Vector3(3, 2.2f, 1.4f), i < 0 ? 0 : 0.8f);
        }
    }
}
