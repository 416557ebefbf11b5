/*
 * Lays out a board on which a capsule goes through glass tubes from H to G, past flaps that stand
 * open or shut. Tubes gives the places and ways; Flaps and Rings name a tube by the numbers of its
 * two ends, counted from 0 in reading order, so H is 5 and G is 9. Plate paints what stays still,
 * and Arrange lays the moving pieces and rule components over it at the same midpoints. Whoever
 * changes the map must renumber both tables.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>From the hatch to the round glass. Each brass ring turns all flaps over, and the drum blows the capsule on.</summary>
public sealed class TubesBoard : PuzzleDesign
{
    /// <summary>H is the hatch, G the glass, d the drum, b where it blows.</summary>
    private static readonly WayMap Tubes = new(new(170, 190), across: 226, down: 236, """
        o   d   o - r - o
        |   |   |       |
        H - w - s - e   G
            |       |
            b - o - o
        """);

    /// <summary>White ones stand open at first, black ones shut.</summary>
    private static readonly (int From, int To, bool IsShut)[] Flaps = [(1, 6, false), (7, 8, false), (4, 9, true), (6, 7, true)];

    /// <summary>
    /// 2-3 is the level tube left of r, 6-10 the upright one from w down to b. Worked through by
    /// the rule told above: through d the capsule reaches b without crossing 6-10, goes on by e and
    /// s to 2-3, and that single crossing opens 4-9 before G.
    /// </summary>
    private static readonly (int From, int To)[] Rings = [(2, 3), (6, 10)];

    private static readonly Material Glass = Makings.Glaze(new(116, 206, 206)), Copper = Material.Copper.Lit(0.1f);

    private static readonly Painting Plate = BoardPlate.Of("tubes-board-plate", ClinicLight.Records, p =>
    {
        p.Blocks(new SKRect(0, 0, 1260, 860), Material.Tile.Of(new(226, 236, 222)), 180, 108, 4, vary: 0.05f);
        p.Sculpt((c, plan) =>
        {
            // A way listed from the higher number to the lower is left out, so a tube that the map
            // holds in both directions is drawn once.
            foreach (var (from, to) in Tubes.Ways.Where(way => way.From < way.To).Select(way => (Tubes.Places[way.From], Tubes.Places[way.To])))
                Pipe(c, plan, from, to);
            foreach (var place in Tubes.Places)
                plan.Socket(c, Material.Brass.Lit(0.06f), place.X, place.Y, 36, 2.6f, Makings.Glaze(new(44, 92, 104)));
            var goal = Tubes.PlaceOf('G');
            plan.Disc(c, Copper, goal.X, goal.Y, 72, 0, 3.6f, 0.7f);
            c.Ball(new(new(206, 250, 236), Grain.None, 1, 0, 1) { Glow = 0.5f }, plan.At(goal.X, goal.Y, 3), new Vector3(5.6f, 5.6f, 2.6f));
            foreach (var (from, to) in Rings)
            {
                var at = Middle(from, to);
                Ring(c, plan, at.X, at.Y, isLevel: Tubes.Places[from].Y == Tubes.Places[to].Y);
            }
            Draught(c, plan, Tubes.PlaceOf('d'), Tubes.PlaceOf('b'));
            Legend(c, plan, new SKRect(980, 560, 1206, 806));
        });
        // These four flaps stand left and right of the two arrows that Legend draws: its rows lie
        // at 560 + 112 = 672 and 84 below, the same heights as here. The white one goes from 0 to
        // 90 degrees and the black one from 90 to 0, as they would in a level tube. Move the
        // legend's rectangle and these numbers must move too.
        foreach (var (x, isWhite, y) in new[] { (0, true, 0), (1, true, 0), (0, false, 1), (1, false, 1) })
            using (p.At(x == 0 ? 1036 : 1150, 672 + y * 84, (x + y) % 2 * 90, 0.9f))
                FlapShape(p, isWhite);
    });

    /// <summary>Glass between two rails of brass.</summary>
    private static void Pipe(Clay c, Elevation plan, SKPoint from, SKPoint to)
    {
        plan.Rail(c, Glass, from, to, 27, 62, 0.6f);
        // The rails are set off square to the tube: sideways by 32 if it is upright, else up and
        // down. This holds only for tubes that run straight along a row or a column.
        var (x, y) = from.X == to.X ? (32f, 0f) : (0, 32);
        foreach (var side in AnimalParts.Sides)
            plan.Rail(c, Material.Brass, new(from.X + side * x, from.Y + side * y), new(to.X + side * x, to.Y + side * y), 7, 40, 1.4f);
    }

    /// <summary>Lies around a tube, and turns.</summary>
    private static void Ring(Clay c, Elevation plan, float x, float y, bool isLevel)
    {
        // The long side lies across the tube, so a level tube gets a ring 32 wide and 104 high.
        var (wide, high) = isLevel ? (32f, 104f) : (104, 32);
        plan.Slab(c, Material.Brass.Lit(0.16f), Paths.Rect(x - wide / 2, y - high / 2, wide, high), 0, 5, 1.3f);
        c.Sign(Makings.Glaze(new(168, 52, 46)), "cycle", plan.At(x, y, 5), 2.9f, 0.5f);
    }

    /// <summary>Whatever reaches the drum flies on to where its arrows lead.</summary>
    private static void Draught(Clay c, Elevation plan, SKPoint drum, SKPoint goal)
    {
        var air = Makings.Glaze(new(240, 128, 74));
        // Drum and goal stand in one column, and the next is 226 away; 112 to the left keeps the
        // arrow about midway between the two.
        var x = goal.X - 112;
        plan.Bend(c, air, 6, (drum.X - 64, drum.Y + 20, 3.4f), (x, drum.Y + 120, 3.4f), (x, goal.Y - 120, 3.4f), (goal.X - 62, goal.Y - 22, 3.4f));
        foreach (var (left, up) in new[] { (92f, 20f), (60, 58) })
            plan.Bend(c, air, 6, (goal.X - 62, goal.Y - 22, 3.4f), (goal.X - left, goal.Y - up, 3.4f));
    }

    /// <summary>A ring turns what is open, and what is shut.</summary>
    private static void Legend(Clay c, Elevation plan, SKRect r)
    {
        plan.Tray(c, ClinicLight.Enamelled(new(70, 132, 124)), r, 14);
        Ring(c, plan, r.MidX, r.Top + 42, isLevel: false);
        for (var i = 0; i < 2; i++)
        {
            var y = r.Top + 112 + i * 84;
            plan.Bend(c, Makings.White, 4, (r.MidX - 17, y, 2.4f), (r.MidX + 17, y, 2.4f));
            foreach (var side in AnimalParts.Sides)
                foreach (var up in AnimalParts.Sides)
                    plan.Bend(c, Makings.White, 4, (r.MidX + side * 19, y, 2.4f), (r.MidX + side * 8, y + up * 10, 2.4f));
        }
    }

    private static void FlapShape(Painter p, bool isWhite) => p.Sculpt(0, 0, (c, plan) =>
    {
        c.Block(ClinicLight.Enamelled(isWhite ? new(246, 246, 238) : new(44, 46, 66)), default, new(7.6f, 2.1f, 1.6f), 0.6f);
        c.Ball(Material.Brass.Lit(0.1f), new(0, 0, 0.6f), new Vector3(1.5f, 1.5f, 1));
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<MainManager>();
        (board.AudioManager, board.WinSound, board.MoveSeconds) =
            (Audio(ClinicSounds.Puff, HouseSounds.GearTurns), Use(ClinicSounds.Thump), 0.42f);
        (board.Drum, board.BehindDrum) = (Tubes.Find('d'), Tubes.Find('b'));
        Nodes(Tubes, 100, Knobs.Halo("tubes-board-open", 70, new(190, 255, 226)));
        board.DrumLook = Put("drum", Drum, Tubes.PlaceOf('d')).Object;
        foreach (var (from, to) in Rings)
        {
            // The brass is already in Plate, so only a spot with the rule is set here, at the same
            // midpoint.
            var ring = Spot($"ring {from} {to}", Middle(from, to)).Add<TubeRing>();
            (ring.From, ring.To) = (from, to);
        }
        foreach (var (from, to, isShut) in Flaps)
        {
            var isLevel = Tubes.Places[from].Y == Tubes.Places[to].Y;
            // The name holds colour and direction because the picture depends on both; the four
            // flaps use the four combinations once each.
            var item = Put($"flap {from} {to}",
                Cutout.Piece($"tubes-board-flap-{(isShut ? "black" : "white")}-{(isLevel ? "level" : "upright")}", 90, 90, p =>
            {
                // An open flap lies along its tube and a shut one across it. Level and open gives
                // 0 degrees, level and shut 90, upright and open 90, upright and shut 0.
                using var place = p.At(45, 43, isLevel != isShut ? 0 : 90);
                FlapShape(p, !isShut);
            }, brightness: 0.95f), Middle(from, to)).Object;
            var tube = item.Add<Tube>();
            (tube.From, tube.To) = (from, to);
            // The picture above is already drawn in this first state, so both must come from the
            // same isShut.
            item.Add<TubeFlap>().IsShutAtFirst = isShut;
        }
        var capsule = Put("capsule",
            Cutout.Piece("tubes-board-capsule", 120, 90, p => Hatch.Capsule(p, 60, 44, 0.94f), brightness: 1),
            Tubes.PlaceOf('H'), takesHits: true)
            .Object.Add<Walker>();
        (capsule.Home, capsule.Answer) = (Tubes.Find('H'), Tubes.Find('G'));
    }

    /// <summary>A fan that blows.</summary>
    private static readonly Painting Drum = Cutout.Piece("tubes-board-drum", 130, 130, p => p.Sculpt(65, 63, (c, plan) =>
    {
        var red = Makings.Glaze(new(206, 66, 54));
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(red, "M0 0L6 0L6 -2.2L5 -2.8L4.6 -1L0 -1Z", 0.4f);
            c.Turned(Makings.Dark, "M0 -0.6L4.6 -0.6L4.6 -1.3L0 -1.3Z", 0.1f);
        }
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 2, roll: i * 90))
                c.Cut(Material.Brass.Lit(0.2f), "M0 0C-2.6 -1.4 -2.4 -4.4 0.6 -4.4C2 -3.6 1.4 -1.6 0 0Z", 0.8f, 0.3f);
        c.Ball(Material.Brass, new(0, 0, 2.6f), 1.2f);
    }), brightness: 0.98f);

    private static SKPoint Middle(int from, int to) =>
        new((Tubes.Places[from].X + Tubes.Places[to].X) / 2, (Tubes.Places[from].Y + Tubes.Places[to].Y) / 2);
}
