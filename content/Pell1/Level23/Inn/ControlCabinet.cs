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
        var pegs = cabinet.Area("cabins", CabinCabinet.Map).Says("Pell_L23_Cabins").Hidden();
        var astray = cabinet.Part(CabinCabinet.Astray);
        inn.FromAfar(1235, 368, width: 318, astray);
        var (glass, pass) = (cabinet.Part(CabinCabinet.Glass), cabinet.Part(CabinCabinet.Pass).Hidden());
        cabinet.Greets(Line(43), of: glass);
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
    private static readonly CabinCabinet View = new();
    public static Painting Ground { get; } = View.Background("control-cabinet-near");
    public static Painting Astray { get; } = View.Part("cabins-astray");
    public static Painting Glass { get; } = View.Part("glass-door-of-the-cabinet");
    public static Painting Pass { get; } = View.Part("pass-in-its-slot");

    public static readonly SKRectI Slot = SKRectI.Create(950, 280, 230, 330), Map = SKRectI.Create(290, 90, 620, 660);

    protected override void Build(Set set)
    {
        set.Wall(InnClay.Honey.Lit(-0.1f), 0, 60, -16, 190, 124, 7);
        set.Shape(c =>
        {
            using var cabinet = c.At(-5, -2, 0);
            c.Block(InnClay.Cherry, new(0, 0, -6), new(82, 84, 18), 2.4f);
            c.Block(InnClay.Slate, new(0, 0, -2), new(70, 72, 22), 1.4f, cut: true);
            using (c.At(0, 0, -8))              // behind what is seen at first
                HangCabins(c, cabin => cabin.Answer);
            c.Block(Brass, new(58, 0, -5), new(18, 40, 14), 2);
            c.Block(Makings.Dark, new(58, 4, 2.4f), new(13, 2.4f, 1), 0.3f);
            c.Sign(Makings.Dark, "plain-arrow", new(58, -4, 2.4f), 5);
            c.Ball(new(new(255, 90, 70), Grain.None) { Glow = 0.8f }, new(58, -13, 3), 2.8f);
        });
        set.Apart("cabins-astray", new(c => HangCabins(c, cabin => cabin.Home)), -5, -2, 0);
        set.Apart("pass-in-its-slot", new(c =>
        {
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
        c.Block(InnClay.Slate, new(0, 0, -5), new(70, 72, 2), 0.4f);
        for (var peg = 0; peg < CabinBoard.Pegs; peg++)
        {
            var at = CabinBoard.PlaceOf(peg);
            var (x, y) = ((at.X - 630) / 10.6f, (at.Y - 430) / 10.6f);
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
            using (c.At((at.X - 630) / 10.6f, (at.Y - 430) / 10.6f + 5, 0))
                c.Put(CabinBoard.Little(i));
        }
    }
}

/// <summary>Six cabins on a ring with a hub and three docks. Each goes home to the peg that bears its animal.</summary>
public sealed class CabinBoard : PuzzleDesign
{
    internal const int Pegs = 10;

    private const int Hub = 0, RingRadius = 196, DockRadius = 362, Size = 132;

    /// <summary>Outside of each second peg of the ring.</summary>
    private const int FirstDock = 7, ThirdDock = 8, FifthDock = 9;

    private static readonly SKPoint Middle = new(630, 496);

    internal static readonly (string Animal, int Home, int Answer)[] Cabins =
        [("fox", ThirdDock, FirstDock), ("owl", Hub, ThirdDock), ("hare", 6, FifthDock), ("frog", 5, 2), ("snail", 1, 4), ("bee", 3, 6)];

    private static readonly SKColor[] Paints = [new(226, 112, 52), new(146, 104, 76), new(206, 172, 140), new(96, 164, 82), new(172, 90, 160), new(240, 190, 60)];

    private static readonly string[] Signs = ["fox-head", "owl", "rabbit", "frog", "snail", "bee"];

    /// <summary>A cabin as large as a thumb. Its animal looks out.</summary>
    internal static Sculpture Little(int cabin) => new(c =>
    {
        var paint = Glaze(Paints[cabin]);
        c.Block(paint, new(0, -4.4f, 0), new(9.6f, 8.4f, 5), 2);
        c.Block(White, new(0, -4.6f, 1.8f), new(7.4f, 6.2f, 2), 1);
        c.Sign(Glaze(Paints[cabin].Lit(-0.5f)), Signs[cabin], new(0, -4.6f, 3), 5.4f, 0.5f);
        using (c.At(0, -8.6f, 0, nod: 0))
            c.Cut(Glaze(new(74, 90, 108)), "M-6 0.4L-4.6 -1.4L0 -2.4L4.6 -1.4L6 0.4Z", 6.4f, 0.5f);
        c.Rod(Steel, 0.5f, 0.5f, 0, new(0, -10.4f, 0), new(0, -12.4f, 0));
    });

    private static readonly Painting Picked = Cutout.Piece("picked-cabin", 190, 190, p => p.Later(q => q.Glow(95, 95, 92, new(255, 214, 120), 0.8f)), brightness: 1),
        OpenPeg = Cutout.Piece("open-peg", 130, 130, p => p.Later(q =>
        {
            q.Glow(65, 65, 62, new(255, 206, 110), 0.7f);
            using var ring = Paths.Circle(65, 65, 40);
            q.Line(ring, new(255, 236, 180), 5);
        }), brightness: 1);

    private static readonly Painting[] Pictures = [.. Cabins.Select((cabin, i) => Cutout.Piece($"cabin-of-the-{cabin.Animal}", Size, Size + 4, p => p.PutAt(Little(i).Seen(0, 6), Size / 2f, Size - 8, 9.4f, Footing.Free), brightness: 1))];

    protected override void Arrange()
    {
        Put(CabinMap.Ground);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.FindsItsWay, board.MoveSeconds) = (LevelManager_23.CabinBoardSolved, true, 0.2f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.GearTurns), Use(HouseSounds.ShipBell));
        var pegs = Enumerable.Range(0, Pegs).Select(peg => Touchable($"node {peg}", PlaceOf(peg), 116, 116).Add<Stop>()).ToList();
        foreach (var (i, peg) in pegs.Index())
        {
            peg.Light = Unlit($"light {i}", OpenPeg, PlaceOf(i));
            peg.Ways.AddRange(WaysFrom(i));
        }
        foreach (var (i, (animal, home, answer)) in Cabins.Index())
        {
            var cabin = Put(animal, Pictures[i], PlaceOf(home), takesHits: true).Object.Add<Walker>();
            (cabin.Home, cabin.Answer) = (home, answer);
            Glows(cabin, Picked);
        }
    }

    internal static IEnumerable<int> WaysFrom(int peg) => peg switch
    {
        Hub => [1, 2, 3, 4, 5, 6],
        >= FirstDock => [(peg - FirstDock) * 2 + 1],
        _ => [Hub, peg % 6 + 1, (peg + 4) % 6 + 1, .. peg % 2 == 1 ? new[] { FirstDock + peg / 2 } : []],
    };

    internal static SKPoint PlaceOf(int peg)
    {
        var (x, y) = MathF.SinCos((peg < FirstDock ? peg - 1 : (peg - FirstDock) * 2) * MathF.Tau / 6);
        var radius = peg == Hub ? 0 : peg < FirstDock ? RingRadius : DockRadius;
        return new(Middle.X + radius * x, Middle.Y - radius * y);
    }

    /// <summary>What the peg of each home shows below its cabin.</summary>
    private sealed class CabinMap() : SmallSet(InnNear.Light, Unit, above: 0, far: 900)
    {
        private const float Unit = 10;

        public static Painting Ground { get; } = new CabinMap().Background("map-of-the-cabins");

        protected override void Behind(Painter p) => p.Shape(Whole, InnClay.Cherry.Lit(-0.2f), depth: 0);

        protected override void Build(Set set) => set.Shape(c =>
        {
            c.Block(InnClay.Slate, new(0, 0, -3), new(122, 82, 4), 3);
            for (var peg = 0; peg < Pegs; peg++)
            {
                var at = PlaceOf(peg);
                var (x, y) = ((at.X - 630) / Unit, (at.Y - 430) / Unit);
                foreach (var other in WaysFrom(peg).Where(other => other > peg))
                {
                    var to = PlaceOf(other);
                    c.Rod(Brass, 0.9f, 0.9f, 0, new(x, y, -0.6f), new((to.X - 630) / Unit, (to.Y - 430) / Unit, -0.6f));
                }
                var owner = Array.FindIndex(Cabins, cabin => cabin.Answer == peg);
                var paint = owner < 0 ? Brass.Lit(-0.2f) : Glaze(Paints[owner]);
                using (c.At(x, y, 0, nod: 90))
                {
                    c.Turned(Brass, "M0 0.6L6.6 0.6L6.6 -0.6L0 -0.6Z", 0.4f);
                    c.Turned(paint, "M0 0L5.8 0L5.8 -1L0 -1Z", 0.3f);
                }
                if (owner < 0)
                    continue;
                c.Sign(Glaze(Paints[owner].Lit(-0.55f)), Signs[owner], new(x, y, 1), 8.4f, 0.6f);
                var beside = new System.Numerics.Vector3(x + (x < -1 ? -9.6f : 9.6f), y, 0.6f);        // read also while somebody else hangs there
                c.Block(White, beside, new(6.8f, 6.8f, 1.4f), 1.4f);
                c.Sign(Glaze(Paints[owner].Lit(-0.4f)), Signs[owner], beside with { Z = 1.4f }, 5.4f, 0.4f);
            }
        });
    }
}
