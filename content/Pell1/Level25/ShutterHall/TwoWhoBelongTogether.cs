/*
 * Sets up the board on which six people, one after the other, are to get the two things that are
 * theirs. Arrange hands paintings, starting places and clicks to a Manager and its pieces. A
 * thing's number is its place in Theirs.All throughout: person i owns 2i and 2i + 1, and 12 is the
 * swallow. Lay paints such a thing and Sink its hollow. PairsNear paints the furniture behind the
 * board, so its rings and lamps have to meet the pixels that Arrange uses.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_25;
using Pell_Common.Pell_Level_25.Puzzle_01;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using Manager = Pell_Common.Pell_Level_25.Puzzle_01.Manager;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Six people whom she has met come one after the other, as outlines in the light that is theirs. Each wants two things off a ring of discs.</summary>
public sealed class PairsDesign : PuzzleDesign
{
    /// <summary>
    /// A belonging's longer side is ThingSize within a box of Thing, which leaves (130 - 96) / 2 =
    /// 17 pixels free at each end. LampsAt must agree with PairsNear, where the lamps lie at 39.2
    /// units: 430 + 39.2 * 10 = 822.
    /// </summary>
    private const int Face = 196, FaceHigh = 250, Thing = 130, ThingSize = 96, Hollow = 106, LampsAt = 822;

    internal const int ButtonsAt = 722;
    /// <summary>
    /// Places in Theirs.All. The bare numbers in Discs and Waiting, and the 3 in Arrange, count the
    /// same way, so a thing put in anywhere but at the end shifts them all.
    /// </summary>
    private const int SteeringWheel = 4, Swallow = 12;

    /// <summary>
    /// Static fields are set from top to bottom, and Wishes, Faces and Lamps read People and Names
    /// while they are being set, so both must stay above them. Both also need the same order, as
    /// Names[i] names the paintings of People[i].
    /// </summary>
    internal static readonly Silhouette[] People = [Cast.Mum, Cast.Oriska, Cast.Driver, Cast.Quorl, Cast.Ilo, Cast.Dorric];

    private static readonly string[] Names = ["mum", "oriska", "driver", "quorl", "ilo", "dorric"];

    private static readonly SKPoint Middle = new(CloseUp.Width / 2f, CloseUp.Height / 2f);

    /// <summary>Mum and Oriska have theirs already: Father has tried it out. Their lamps show what it is about.</summary>
    private const int Served = 2;

    /// <summary>What lies on the ring and by how many quarters it is turned, clockwise from where the top was when all were still waiting.</summary>
    private static readonly (int Thing, int Quarters)[] Discs = [(SteeringWheel, 1), (Swallow, 1), (7, 1), (8, 1), (5, 1), (6, 3), (Swallow, 2), (9, 1)];

    /// <summary>What waits beside it, at the left and at the right, for each person one. The first ones have fallen for those who are served.</summary>
    private static readonly (int Thing, int Quarters)[][] Waiting = [[(6, 2), (8, 1), (10, 3)], [(7, 2), (9, 1), (11, 3)]];

    /// <summary>Somebody as an outline, between two hollows in the shape of what is his.</summary>
    private static readonly IReadOnlyList<Painting> Wishes = [.. People.Select((_, i) => Cutout.Piece($"wish-of-{Names[i]}", 440, FaceHigh, p => Wish(p, i, isGranted: false), brightness: 1))];

    /// <summary>
    /// Painted by the same method and in the same size as Wishes, so portrait and hollows do not
    /// jump when one picture takes the other's place.
    /// </summary>
    private static readonly IReadOnlyList<Painting> Faces = [.. People.Select((_, i) => Cutout.Piece($"face-of-{Names[i]}", 440, FaceHigh, p => Wish(p, i, isGranted: true), brightness: 1))];

    private static void Wish(Painter p, int person, bool isGranted)
    {
        using (p.At((440 - Face) / 2f, 0))
            Portrait(p, People[person], isGranted ? Feeling.Glad : null);
        foreach (var side in new[] { 0, 1 })
        {
            // Side 0 gives -1 and side 1 gives +1, so the hollows lie equally far from 220, the
            // middle of the piece 440 wide. The distance is the Manager's own, which keeps the
            // picture in step with it.
            var x = 220 + (side * 2 - 1) * Manager.FromMiddle;
            using (var plate = Paths.Circle(x, FaceHigh / 2f, Hollow / 2f))
            {
                p.Form(plate, Material.Brass.Lit(0.1f), 3, 3);
                p.Raise(plate, 3);
            }
            // For person 2, the driver, this gives 4 at the left and 5 at the right: the steering
            // wheel and the screwdriver.
            var (thing, size) = (Theirs.All[2 * person + side], ThingSize * Sympol.InHollow);
            if (isGranted)
                thing.Lay(p, new(x, FaceHigh / 2f), size);
            else
                thing.Sink(p, new(x, FaceHigh / 2f), size);
        }
    }

    private static readonly IReadOnlyList<Painting> Lamps = [.. People.Select((person, i) => Cutout.Piece($"lamp-of-{Names[i]}", 120, 120, p => p.Later(q =>
    {
        // Made inside the inner function, so that the path still exists whenever that function is
        // run.
        using var glass = Paths.Circle(60, 60, 14);
        q.Glow(60, 60, 56, person.Light, 0.8f);
        q.SoftFill(glass, person.Light.Lit(0.5f), 3);
    }), brightness: 1))];

    private static readonly IReadOnlyList<Painting> Things = [.. Theirs.All.Select((thing, i) => Cutout.Piece($"belonging-{i}", Thing, Thing, p => thing.Lay(p, new(Thing / 2f, Thing / 2f), ThingSize), brightness: 0.98f))];

    /// <summary>Enamel in a brass rim. What stands upright lies on a lighter one.</summary>
    private static readonly Painting Disc = Plate("disc", new(128, 168, 204)), Upright = Plate("disc-upright", new(255, 226, 150));

    private static readonly Painting Picked = Knobs.Halo("disc-in-hand", 184, new(255, 214, 110));

    /// <summary>All of them, each with what is his.</summary>
    private static readonly Painting Everybody = Cutout.Piece("everybody-with-theirs", CloseUp.Width, CloseUp.Height, p =>
    {
        p.Fill(new SKRect(36, 36, CloseUp.Width - 36, CloseUp.Height - 36), new SKColor(50, 24, 66).Fade(0.93f), 14);
        foreach (var (i, person) in People.Index())
        {
            // i - 2.5 runs from -2.5 to 2.5, which spreads the six evenly about the middle: the
            // first stands 490 pixels left of it, the last 490 right.
            var x = CloseUp.Width / 2f + (i - 2.5f) * Face;
            p.Later(q => q.Glow(x, 560, 130, person.Light, 0.5f));
            using (p.At(x - Face / 2f, 130))
                Portrait(p, person, Feeling.Glad);
            Theirs.All[2 * i].Lay(p, new(x, 480), 108);
            Theirs.All[2 * i + 1].Lay(p, new(x, 640), 108);
        }
    }, brightness: 1);

    /// <summary>
    /// Lists are filled by position: number i must mean the same person in Outlines, Faces and
    /// Lamps, and the same thing in board.Things as in Theirs.All.
    /// </summary>
    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        board.Delay = board.SkipDelay = 3.6f;         // all six want to be seen
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_25.PairsSolved,
            Audio(InterfaceSounds.SmallClick, ShutterSounds.PlateTurns, InterfaceSounds.BrassLatch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        // The reel, number 3, has the same profile from either end, so half a turn leaves it
        // looking as before. That is what itHas180 marks.
        board.Things = [.. Things.Select((look, i) => new Keepsake { Look = Use(look), itHas180 = i == 3, itSpecial = i == Swallow })];
        board.Ground = Touchable("ground", Middle, CloseUp.Width, CloseUp.Height).Require<Image>();
        board.Ground.Object.Add<PushButton>().Clicked.Calls(board.LayDown);
        var lap = Touchable("people", Middle, 2 * Manager.MiddleReach, 2 * Manager.MiddleReach);
        lap.Require<Image>().IsRound = true;
        lap.Add<PushButton>().Clicked.Calls(board.Give);
        // Home is 2 and Answer 6, so numbers 2 to 5, the driver to Dorric, are still to be served.
        var people = board.People = lap.Add<MainSympol>();
        (people.Home, people.Answer) = (Served, People.Length);
        for (var i = 0; i < People.Length; i++)
        {
            people.Outlines.Add(Put($"wish of {Names[i]}", Wishes[i], Middle));
            people.Faces.Add(Unlit($"face of {Names[i]}", Faces[i], Middle));
            people.Lamps.Add(Unlit($"lamp of {Names[i]}", Lamps[i], new(Middle.X + (i - 2.5f) * 70, LampsAt)));
        }
        // Waiting is the field above, not the class of that name in this namespace. The left row
        // holds 6, 8 and 10, the right one 7, 9 and 11, so entries at the same place belong to one
        // person. Dorric's 10 and 11 are on none of the discs at the start.
        foreach (var (side, row) in Waiting.Index())
            foreach (var (i, (thing, quarters)) in row.Index())
            {
                // The whole row is put on one spot, at the lowest of the three rings that
                // PairsNear paints on that side: 430 + 0.9 * 10 = 439.
                var place = new SKPoint(side == 0 ? 110 : 1150, 440);
                var look = Put($"waits {side} {i}", Things[thing], place);
                // Quarters count clockwise but angles the other way, hence the minus: the coffee
                // with its 2 quarters starts at -180, the firefly with 1 at -90.
                look.Object.LocalAngle = -90 * quarters;
                var waits = look.Object.Add<SecondSympol>();
                (waits.val, waits.quarters, waits.First, waits.Look) = (thing, quarters, Local(place), look);
                (side == 0 ? board.Arrayleft : board.Arrayright).Add(waits);
            }
        // The discs are all put in the middle and left unturned here. Each only learns its thing
        // and its quarters, through Home.
        foreach (var (i, (thing, quarters)) in Discs.Index())
        {
            var round = Put($"disc {i}", Disc, Middle, takesHits: true);
            round.IsRound = true;
            var disc = round.Object.Add<Sympol>();
            disc.Home = Sympol.With(thing, quarters);
            // In the disc's own pixels, not the view's, since the upright plate and the thing hang
            // on the disc: 166 / 2 = 83, the point about which Plate sculpts.
            var middle = new SKPoint(Disc.Width / 2f, Disc.Height / 2f);
            disc.Upright = Unlit("upright", Upright, middle, round.Object);
            Glows(disc, Picked);
            disc.Look = Put("thing", Things[thing], middle, on: round.Object);
        }
        // The left one comes first, because the clicks below are tied by number. PairsNear works
        // out the height of its brass rings from the same ButtonsAt.
        board.Arrows = [Button(Knobs.Turning("turn-left", 104, Teal, isClockwise: false), new(110, ButtonsAt)), Button(Knobs.Turning("turn-right", 104, Teal, isClockwise: true), new(1150, ButtonsAt))];
        board.Arrows[0].Clicked.Calls(board.TurnLeft);
        board.Arrows[1].Clicked.Calls(board.TurnRight);
        board.Shine = Unlit("everybody", Everybody, Middle);
    }

    private static Painting Plate(string name, SKColor enamel) => Cutout.Piece(name, 166, 166, p =>
    {
        using (var rim = Paths.Circle(83, 85, 73))
            p.Shadow(rim, 8, 0.7f);
        p.Sculpt(83, 83, (c, _) =>
        {
            // The profiles are turned about an upright axis. Nodding by 90 tips that axis towards
            // the viewer, so the plate shows its face and not its edge.
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(Brass.Lit(0.12f), "M0 0L7 0L7 -1.4L6.4 -1.9L5.8 -1L0 -1Z", 0.4f);
                // The enamel reaches 5.9, just past the inner edge of the brass lip at 5.8, so no
                // gap shows between them. At 1.6 high it stays below the lip's crest of 1.9.
                c.Turned(new(enamel, Grain.Plaster, 1, 0.2f), "M0 0L5.9 0L5.9 -1.6L0 -1.6Z", 0.3f);
            }
        });
    }, brightness: 0.95f);

    private static void Portrait(Painter p, Silhouette person, Feeling? feeling)
    {
        using var place = p.At(3, 2, 0, 0.587f);
        Cameo.Draw(p, person, feeling);
    }
}

/// <summary>Two things of each of them, and a swallow of brass for anybody. All are seen from the front: they are turned.</summary>
internal static class Theirs
{
    /// <summary>
    /// Two by two in the order of PairsDesign.People, with the swallow alone at the end. Up is
    /// negative y: the bag's handle at -32 is above its body at -12.
    /// </summary>
    public static Sculpture[] All { get; } =
    [
        Finds.Telephone,
        ToolCage.HotWaterBottle,
        new(c =>            // the doctor's bag
        {
            c.Block(Hide, new(0, -12, 0), new(36, 24, 14), 3);
            c.Block(Brass, new(0, -22, 0), new(34, 2.4f, 15), 0.8f);
            c.Bend(Hide.Lit(-0.3f), 1.4f, 1.4f, 0, new(-8, -24, 0), new(-6, -32, 0), new(6, -32, 0), new(8, -24, 0));
            c.Block(White, new(0, -11, 7.2f), new(13, 4, 1.2f), 0.8f);
            c.Block(White, new(0, -11, 7.2f), new(4, 13, 1.2f), 0.8f);
        }),
        new(c =>            // a reel of thread, without its end
        {
            c.Turned(Material.Oak, "M0 0L8 0L8 -2.6L5 -5L5 -17L8 -19.4L8 -22L0 -22Z", 0.5f);
            // Nine windings from -5.4 to -16.6 fill the waist of the reel between -5 and -17. The
            // sine lets them swell from 6 to about 7 in the middle and back.
            for (var i = 0; i < 9; i++)
                c.Hoop(Cloth(new(150, 84, 196)).Lit(i % 2 * 0.12f), -5.4f - i * 1.4f, 6 + MathF.Sin(i * 0.39f), 1);
        }),
        new(c =>            // a steering wheel, warm from her hands
        {
            using var wheel = c.At(0, -19, 0);
            c.Ring(Hide.Lit(-0.2f), default, 17, 2.2f);
            // The rod points up before it is rolled, so rolls of 180, 300 and 420 give one spoke
            // down and two slanting up. Three spokes never match themselves after a quarter or a
            // half turn, so it shows how the wheel is turned.
            for (var i = 0; i < 3; i++)
                using (c.At(0, 0, 0, roll: i * 120 + 180))
                    c.Rod(Steel, 1.6f, 1.3f, 0, default, new(0, -16, 0));
            c.Ball(Glaze(Mustard), new(0, 0, 1), new Vector3(5, 5, 2.6f));
            c.Ball(Brass, new(0, 0, 3.4f), new Vector3(2, 2, 0.8f));
        }),
        Finds.Screwdriver,
        new(c =>            // coffee, red as his coat
        {
            c.Turned(Glaze(Red), "M0 0L6 0L8.6 -15L0 -15Z", 0.6f);
            c.Turned(Glaze(Cocoa), "M0 -12L7.4 -12L7.8 -16L0 -16Z", 0.1f, cut: true);
            c.Turned(Glaze(Cocoa), "M0 -10L7.2 -10L7.3 -12L0 -12Z", 0.1f);
            c.Hoop(White, -15, 8.4f, 0.6f);
            c.Bend(Glaze(Red), 1.4f, 1.4f, 0, new(7.6f, -12, 0), new(14, -11, 0), new(13, -4, 0), new(6.4f, -4, 0));
            c.Turned(Glaze(Red.Lit(-0.1f)), "M0 0L12 -0.6L12.6 -1.8L0 -1Z", 0.4f);
        }),
        Finds.Bowler,
        new(c =>            // a firefly, on its way home
        {
            c.Ball(new(new(206, 250, 110), Grain.None) { Glow = 0.9f }, new(1, -11, 0), new Vector3(3, 2.2f, 2.2f));
            c.Ball(Dark, new(-2, -12, 0), 1.5f);
            c.Cut(new(new(226, 240, 236), Grain.None, 1, 0, 0.6f), "M0 -13C4 -20 8 -19 8 -16C6 -13 3 -12 0 -13Z", 0.4f, 0.1f);
            c.Turned(WakingDrops.Clear, "M0 0L9 0C10.4 -1 10.4 -18 9 -20L7 -23L0 -23Z", 0.5f);
            c.Turned(Cork, "M0 -22L6.6 -22L7.2 -27L0 -27Z", 0.5f);
        }),
        Finds.TapeMeasure,
        new(c => WakingDrops.Flask(c, new(new(70, 214, 206), Grain.None, 1, 0, 0.8f) { Glow = 0.4f })),
        BayClay.PostmansCap,
        new(c => c.Cut(Brass.Lit(0.1f), Engraving.SwallowOutline, 12, 2)),
    ];

    /// <summary>Paints it about a place, as large as fits.</summary>
    public static void Lay(this Sculpture thing, Painter p, SKPoint middle, float size)
    {
        var seen = thing.Seen(-14, 10);
        // The longer side decides: a view of 40 by 20 at size 96 gets 2.4 and comes out 96 by 48.
        // The bounds must not be empty, or this divides by zero.
        var unit = size / MathF.Max(seen.Bounds.Width, seen.Bounds.Height);
        // The bounds need not be centred on the sculpture's origin, so their scaled middle is
        // taken off. With MidY at -11 and a unit of 4, the origin goes 44 pixels below the wanted
        // middle.
        p.PutAt(seen, middle.X - seen.Bounds.MidX * unit, middle.Y - seen.Bounds.MidY * unit, unit, Footing.Free);
    }

    /// <summary>A hollow in its shape: dark, with light on its lower edge.</summary>
    public static void Sink(this Sculpture thing, Painter p, SKPoint middle, float size)
    {
        // The light copy goes first, 1.2 to the right and 2 down, and the dark one then covers all
        // of it but a thin edge at the lower right. In the other order the light would lie over
        // the hollow.
        foreach (var (off, colour) in new[] { (2f, new SKColor(255, 236, 176)), (0, new(54, 30, 58)) })
        {
            // SrcIn keeps the coverage of what is drawn in the layer and replaces its colour, so
            // the hollow has exactly the outline that Lay gives the thing.
            using var filter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
            using var paint = new SKPaint();
            paint.ColorFilter = filter;
            p.Canvas.SaveLayer(paint);
            thing.Lay(p, new(middle.X + off * 0.6f, middle.Y + off), size);
            p.Canvas.Restore();
        }
    }
}

/// <summary>What the pillar has kept behind its eye: a round track in velvet, two rails for whatever comes next, and six lamps.</summary>
internal sealed class PairsNear() : ShutterView(1400, 420, centimetre: 10, above: 0, far: 300)
{
    /// <summary>
    /// Has to stay above Ground, which uses it while the static members are being set and would
    /// otherwise find null.
    /// </summary>
    private static readonly PairsNear View = new();
    public static Painting Ground { get; } = View.Background("two-who-belong-together");

    protected override void Build(Set set)
    {
        Material velvet = new(new(124, 72, 150), Grain.Cloth, 1, 0.8f);
        set.Shape(c =>
        {
            // Seven strips from -58.8 to 58.8, each 19.5 wide at steps of 19.6, so a fine seam
            // stays between them. The shade alternates to make them tell apart.
            for (var i = 0; i < 7; i++)
                c.Block(velvet.Lit(i % 2 * 0.05f - 0.03f), new(i * 19.6f - 58.8f, 0, -10), new(19.5f, 92, 5), 1.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Brass, new(side * 63, 0, -4), new(8, 92, 14), 2);
                c.Block(Brass.Lit(-0.05f), new(0, side * 43, -4), new(130, 7, 14), 2);
                // The rail runs down past the three rings and bends inwards at 9, to end just
                // outside the round track, whose rim reaches 38.8.
                c.Rod(Brass.Lit(-0.1f), 1, 1, 0, new(side * 53, -39, -6), new(side * 53, 9, -6), new(side * 41, 14, -6));
                for (var i = 0; i < 3; i++)
                {
                    c.Ring(Brass, new(side * 53, i * 12.2f - 23.5f, -6), 5.4f, 0.6f);
                    c.Ball(Glaze(new(52, 34, 70)), new(side * 53, i * 12.2f - 23.5f, -6.6f), new Vector3(5.2f, 5.2f, 1));
                }
                // Turns pixels into units: 10 pixels to one, counted from 430, where y is 0.
                // ButtonsAt of 722 becomes 29.2.
                c.Ring(Brass, new(side * 53, (PairsDesign.ButtonsAt - 430) / 10f, -6), 6.4f, 1);
            }
            // Steps of 7 units from -17.5 are the steps of 70 pixels from -175 at which Arrange
            // sets the lit lamps. Change both together.
            for (var i = 0; i < 6; i++)
            {
                c.Ring(Brass.Lit(0.14f), new(i * 7 - 17.5f, 39.2f, 3), 1.9f, 0.6f);
                c.Ball(Glaze(new(58, 44, 74)), new(i * 7 - 17.5f, 39.2f, 2.6f), new Vector3(1.7f, 1.7f, 1));
            }
            using var facing = c.At(0, 0, -7, nod: 90);
            c.Turned(velvet.Lit(-0.3f), "M0 1L37.4 1L37.4 -0.6L0 -0.6Z", 0.3f);
            c.Turned(Brass.Lit(0.04f), "M37 1L38.8 1L38.8 -2.4L37 -2.4Z", 0.5f);
            // The raised middle leaves a track between the brass lips, from 21.4 to 37. That is
            // 15.6 units wide, room for discs whose rim is 146 pixels, or 14.6 units, across.
            c.Turned(velvet.Lit(0.16f), "M0 1L20.6 1L20.6 -1.4L0 -1.4Z", 0.4f);
            c.Turned(Brass.Lit(0.04f), "M20.3 1L21.4 1L21.4 -2.4L20.3 -2.4Z", 0.4f);
        });
    }
}
