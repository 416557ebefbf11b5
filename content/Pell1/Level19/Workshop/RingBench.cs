using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private Solving mixing = null!;

    /// <summary>Five rings, each for another foot. What is mixed there opens the casting corner.</summary>
    private void AtRingBench()
    {
        var bench = ZoomShot(56, workshop.Area("bench with rings", CollarWorkshop.Rings).SaysAfterwards("Pell_L19_Bench_Later"), RingBench.Ground);
        var put = StepsIn(40, bench);
        int[] wanted = [Beaker, GreenBottle, RedBottle, BlueBottle, YellowBottle];
        Thing[] standing = [.. RingBench.Standing.Select(look => bench.Part(look).Hidden())];
        var full = Once(bench, [.. wanted.Select((item, i) =>
            put.Drop(item, RingBench.Standing[i]).Says(Line(45)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Show(standing[i]).Shift(standing[i], 0, 90, 0, 0).Shift(standing[i], 0, 0, 0, 0.4f)))]);
        Thing[] mixed = [bench.Collectable(Solder, RingBench.Violet).Hidden(), bench.Collectable(Polish, RingBench.Green).Hidden()];
        var pots = StepsIn(48, bench).Automatic().Sounds(HouseSounds.GearTurns).Shows(mixed);
        var board = new MixBoard();
        mixing = Lock(7, full, board, LevelManager_19.MixingSolved, pots).Refuses("Pell_L19_RingsTaken");
        mixing.Says(board.Board.Refused, "Pell_L19_WrongMix");
        var nobodyKnows = full.Area("nobody knows who likes whom", 80, 250, 1100, 460).Says("Pell_L19_NoRecipe");
        mixing.CoveredBy(nobodyKnows);
        mixing.Clue(Zoom(29).Opened).Hides(nobodyKnows).KnownAs(LevelManager_19.RecipeSeen);
        workshop.FromAfar(183, 423, 310, [.. standing, .. mixed]);
    }
}

/// <summary>A bench for somebody who puts everything back: each ring fits one foot.</summary>
internal sealed class RingBench() : WorkshopView(430, 560, centimetre: 11.5f, above: 24, far: 210)
{
    /// <summary>From the left, as far from the middle as the board has them: three corners, round, a beaker, square, tall.</summary>
    public static readonly float[] Places = [-38, -19, 0, 19, 38];

    /// <summary>In the order of the steps: the place of the beaker, of green, red, blue and yellow.</summary>
    private static readonly (int Place, int Shape)[] Stands = [(2, -1), (3, 2), (1, 1), (4, 3), (0, 0)];

    private const float Top = 18;

    private static readonly RingBench View = new();
    public static Painting Ground { get; } = View.Background("bench-with-rings");
    public static Painting[] Standing { get; } = [.. Stands.Select(one => View.Part($"stands-in-ring-{one.Place}"))];

    /// <summary>In the beaker: each bottle's juice, then polish, solder, and what nobody wants.</summary>
    public static Painting[] Juices { get; } = [.. Enumerable.Range(0, 7).Select(i => View.Part($"in-the-beaker-{i}"))];

    /// <summary>For polish and for solder.</summary>
    public static Painting[] EmptyPots { get; } = [View.Part("pot-for-polish"), View.Part("pot-for-solder")];
    public static Painting Violet { get; } = View.Part("solder-in-its-pot");
    public static Painting Green { get; } = View.Part("polish-in-its-pot");

    /// <summary>As it stands in the room: 96 wide, 78 high.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        c.Legs(Night, 92, 40, 74, 3, 2.4f);
        c.Block(Night, new(0, -68, 0), new(90, 10, 40), 1.4f);
        c.Block(Bench, new(0, -76, 0), new(98, 5, 46), 1.2f);
        c.Block(Night.Lit(0.06f), new(0, -20, 0), new(88, 3, 36), 0.8f);
        foreach (var (i, x) in new[] { -28f, -4, 22 }.Index())
            c.Block(i == 1 ? Leather : Enamel, new(x, -28, 2), new(20, 13, 24), 1.6f);
        using (c.At(0, -81, 0, nod: 22, scale: 0.94f))        // so that one sees them from the door
            c.Put(Rings!);
    });

    /// <summary>A plate of brass with five rings.</summary>
    private static Sculpture Rings { get; } = new(c =>
    {
        c.Block(Brass.Lit(-0.14f), new(0, -0.8f, 0), new(98, 1.6f, 24), 0.6f);
        string[] feet = [WorkshopFinds.Feet[0], WorkshopFinds.Feet[1], "M0 -3.2L2.3 -2.3L3.2 0L2.3 2.3L0 3.2L-2.3 2.3L-3.2 0L-2.3 -2.3Z", WorkshopFinds.Feet[2], WorkshopFinds.Feet[3]];
        foreach (var (i, x) in Places.Index())
            using (c.At(x, -1.7f, 0, nod: -90, scale: 2.6f))
            {
                c.Cut(Gold, feet[i], 0.7f, 0.2f);
                using (c.At(0, 0, 0, scale: 0.84f))
                    c.Cut(Makings.Dark, feet[i], 0.9f, 0.2f);
            }
    });

    /// <summary>With lines up to ten.</summary>
    public static Sculpture Beaker { get; } = new(c =>
    {
        var glass = Material.Glass.Of(new(206, 224, 240)) with { Clear = 0.62f, Gloss = 1 };
        c.Turned(glass, "M0 0L6.6 0L7 -1L7 -17L8 -18L7.2 -18.2L6.4 -17L6.4 -1.4L0 -1Z", 0.2f);
        for (var i = 0; i < 5; i++)
            c.Bend(Ivory, 0.24f, 0.24f, 0, new(-1, -4 - i * 2.6f, 7.1f), new(1.4f, -4 - i * 2.6f, 7));
    });

    /// <summary>A knife like half a moon, its edge ground bright. The end of its handle is at 0.</summary>
    private static Sculpture Knife { get; } = new(c =>
    {
        c.Turned(Leather, "M0 0L1.8 -0.4L2 -5L1.5 -10L0 -10Z", 0.5f);
        c.Turned(Gold, "M0 -9.4L1.8 -9.4L1.5 -12L0 -12Z", 0.3f);
        using var blade = c.At(0, -8, 0);
        c.Cut(Makings.Steel, "M-7 -6C-3 -3 3 -3 7 -6C7 -14 -7 -14 -7 -6Z", 0.9f, 0.3f);
        c.Cut(Makings.Steel.Lit(0.5f), "M-7 -6.4C-7 -14.4 7 -14.4 7 -6.4C5.4 -11.4 -5.4 -11.4 -7 -6.4Z", 1.1f, 0.3f);
    });

    /// <summary>It makes four holes in a row.</summary>
    private static Sculpture Fork { get; } = new(c =>
    {
        c.Turned(Gold, "M0 0L1.6 -0.4L1.9 -6L1.3 -12L0 -12Z", 0.5f);
        c.Block(Makings.Steel, new(0, -13, 0), new(9, 3, 1.8f), 0.6f);
        for (var prong = 0; prong < 4; prong++)
            c.Rod(Makings.Steel.Lit(0.3f), 0.7f, 0.3f, 0, new(prong * 2.4f - 3.6f, -14, 0), new(prong * 2.4f - 3.6f, -20, 0));
    });

    protected override void Build(Set set)
    {
        set.Reach = 16;
        set.Boards(Bench, 0, Top, 0, 130, 58, 4, 5);
        set.Put(Rings, 0, Top, 4);
        set.Shape(c =>        // behind them what cuts leather is tucked under a strap
        {
            c.Block(Night, new(0, Top - 6, -26), new(122, 12, 3), 1);
            c.Block(Leather, new(0, Top - 6.4f, -19.4f), new(118, 2.6f, 0.8f), 0.3f);
            for (var i = 0; i < 8; i++)
                c.Ball(Gold, new(i * 15.4f - 53.9f, Top - 6.4f, -19), new Vector3(1, 1, 0.5f));
        });
        foreach (var (i, (tool, lean, size)) in new[] { (Knife, -7f, 1.16f), (Finds.Hammer, 4, 0.86f), (Fork, -3, 1.1f), (Finds.Spanner, -28, 0.84f), (Knife, 9, 0.84f), (Finds.Screwdriver, -5, 1.04f), (Fork, 8, 0.9f) }.Index())
            set.Put(tool, i * 15.4f - 46.2f, Top - 0.6f, -22, roll: lean, scale: size);
        set.Put(Finds.Scissors, 52, Top, 14, -30, scale: 0.8f);
        set.Put(Finds.Mug, -54, Top, 14, 20, scale: 0.8f);
        foreach (var (place, shape) in Stands)
            set.Apart($"stands-in-ring-{place}", shape < 0 ? Beaker : new(c => WorkshopFinds.Bottle(c, shape)), Places[place], Top - 2, 4, scale: 0.86f);
        SKColor[] juices = [new(250, 200, 64), new(228, 70, 74), new(84, 190, 110), new(80, 136, 236), WorkshopFinds.Green.Color, WorkshopFinds.Violet.Color, new(116, 92, 70)];
        foreach (var (i, juice) in juices.Index())
            set.Apart($"in-the-beaker-{i}", new(c => c.Turned(new(juice, Grain.None, 1, 0, 0.8f) { Glow = 0.1f }, i < 4 ? "M0 -1L6.2 -1L6.3 -6L0 -6Z" : "M0 -1L6.2 -1L6.3 -11L0 -11Z", 0.4f)), Places[2], Top - 2, 4, scale: 0.86f);
        set.Apart("pot-for-solder", WorkshopFinds.EmptyPots[0], -12, Top, 21, -8);
        set.Apart("pot-for-polish", WorkshopFinds.EmptyPots[1], 12, Top, 21, 8);
        set.Apart("solder-in-its-pot", WorkshopFinds.Solder, -12, Top, 21, -8);
        set.Apart("polish-in-its-pot", WorkshopFinds.Polish, 12, Top, 21, 8);
    }
}

/// <summary>Four bottles, one beaker, and two pots that want to be filled. Who gets on with whom?</summary>
public sealed class MixBoard : SolvingDesign
{
    private static readonly (string Name, int Pair, SKColor Juice)[] Bottles =
        [("yellow-triangle", 0, new(250, 200, 64)), ("red-circle", 1, new(228, 70, 74)), ("green-square", 0, new(84, 190, 110)), ("blue-tall-one", 1, new(80, 136, 236))];

    /// <summary>Where the bench keeps the picture of each, full.</summary>
    private static readonly int[] Looks = [4, 2, 1, 3];

    public MixSolvingManager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(RingBench.Ground);
        Field.Add<ClipArea>();        // the beaker leaves the picture, and another one comes
        Board = Field.Add<MixSolvingManager>();
        (Board.Marker, Board.Delay) = (LevelManager_19.MixingSolved, 1);
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.GlassClink, HouseSounds.WaterDrop, InterfaceSounds.Refused), Use(InterfaceSounds.Hint));
        var beaker = RingBench.Standing[0];
        var flask = Board.Flask = Spot("beaker", MiddleOf(beaker), 200).Add<ChemFlask>();
        flask.Juices = Bottles.Length;
        flask.InBeaker = [.. RingBench.Juices.Select(juice => (Drawable)Within(flask.Object, juice, beaker))];
        Within(flask.Object, beaker, beaker);
        foreach (var (i, (name, pair, juice)) in Bottles.Index())
        {
            var stream = Unlit($"stream of {name}", Stream(name, juice), new(100, 70), flask.Object);
            var bottle = Put(name, RingBench.Standing[Looks[i]], MiddleOf(RingBench.Standing[Looks[i]]), takesHits: true).Object.Add<ChemBottle>();
            (bottle.Pair, bottle.Juice, bottle.Stream) = (pair, i, stream);
        }
        Board.Pots = [Pot("polish", RingBench.EmptyPots[0], RingBench.Green), Pot("solder", RingBench.EmptyPots[1], RingBench.Violet)];
    }

    private CycleCell Pot(string name, Painting empty, Painting full)
    {
        var pot = Spot($"pot for {name}", MiddleOf(full), 200).Add<CycleCell>();
        (pot.Looks, pot.Answer) = ([Within(pot.Object, empty, full), Within(pot.Object, full, full)], 1);
        return pot;
    }

    /// <summary>A part of the bench where it was painted, on something that moves and has its middle in that of another part.</summary>
    private Image Within(SceneObject thing, Painting part, Painting middle)
    {
        var (at, from) = (MiddleOf(part), MiddleOf(middle));
        return Put(part.Name, part, new(100 + at.X - from.X, 100 + at.Y - from.Y), on: thing);
    }

    private static SKPoint MiddleOf(Painting part) => new(part.Area.MidX, part.Area.MidY);

    private static Painting Stream(string name, SKColor juice) => Cutout.Piece($"stream-{name}", 40, 210, p =>
    {
        p.Line(20, 14, 20, 196, juice, 15);
        p.Line(17, 14, 17, 196, juice.Lit(0.4f), 4);
        p.Shining(Paths.Box(new SKRect(0, 0, 40, 210)), 0.4f);
    }, brightness: 1);
}
