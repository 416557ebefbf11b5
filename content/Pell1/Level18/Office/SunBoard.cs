/*
 * Builds the puzzle of the unlit sun from a map of letters. Places turns the map Sun into points;
 * the plate draws wires and sockets from them, and Arrange puts a box or a touchable socket on the
 * same points, so picture and play cannot drift apart. Names gives the order that ties all
 * together: the index of a letter picks the colour, the place in Boxes and, plus one, the look
 * that a socket needs. GemFillManager gets the boxes, the spacing and the sounds.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A sun of dark sockets, and six boxes full of bulbs. A swipe from a box lights the line before it.</summary>
public sealed class SunBoard : PuzzleDesign
{
    /// <summary>
    /// The order counts: Colours and the looks of a socket follow it. A new letter needs a colour
    /// at the same index.
    /// </summary>
    private const string Names = "ABCDEM";
    private const float Between = 122;

    /// <summary>Capitals are boxes, small letters the sockets that their bulbs belong to. Each second line is set off by half a place.</summary>
    private static readonly string[] Sun =
    [
        "      c           E",
        "        c   c   e",
        "      a   C   e   b",
        "a   a   A   M   B   b   b",
        "      a   m   D   d",
        "        m   d   d",
        "      m           d",
    ];

    /// <summary>The bulbs of each box have a colour of their own: all colours of a sunrise.</summary>
    private static readonly SKColor[] Colours = [new(255, 138, 84), new(255, 214, 84), new(255, 122, 140), new(255, 176, 62), new(236, 146, 220), new(255, 240, 176)];

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>The evening behind it, and a wire for each line.</summary>
    private static readonly Painting Plate = BoardPlate.Of("unlit-sun", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        Material evening = Makings.Glaze(new(86, 112, 184)) with { Gloss = 0.15f }, gold = ClayPlates.Gold, coral = Makings.Glaze(new(238, 112, 96)), orange = Makings.Glaze(new(246, 164, 84)) with { Gloss = 0.2f };
        plan.Slab(c, evening, new SKRect(-60, -60, 1320, 920), -3, 1, 1);
        plan.Screws(c, new SKRect(0, 0, 1260, 860), 44, 15, 1.2f);
        foreach (var (x, y, size) in new[] { (120f, 130f, 13f), (214, 250, 8), (96, 640, 9), (204, 742, 14), (1140, 150, 10), (1060, 262, 14), (1152, 610, 13), (1030, 748, 8), (150, 380, 7), (1120, 420, 7) })
            c.Sign(Makings.Glaze(new(255, 236, 190)), "round-star", plan.At(x, y, 1.2f), size * 0.42f, 1);
        // Twelve rays, 30 degrees apart: the even ones short and pale, the odd ones broad and
        // gold.
        for (var ray = 0; ray < 12; ray++)
            using (plan.From(c, Middle.X, Middle.Y, 1, roll: ray * 30))
                c.Cut(ray % 2 == 0 ? Makings.Glaze(new(255, 214, 130)) : gold, ray % 2 == 0 ? "M-6 -27L6 -27L0 -40Z" : "M-13 -24L13 -24L0 -46.4Z", ray % 2 == 0 ? 2 : 3, 0.7f);
        plan.Disc(c, coral, Middle.X, Middle.Y, 318, 1, 3.6f, 0.8f);
        plan.Disc(c, orange, Middle.X, Middle.Y, 296, 2, 4.6f, 0.6f);
        // Wires run from centre to centre at depth 5.4; the rims that follow lie further out and
        // cover their ends.
        foreach (var (from, to) in Lines())
            c.Rod(Makings.Glaze(new(255, 222, 150)), 0.45f, 0.45f, 0, plan.At(from.X, from.Y, 5.4f), plan.At(to.X, to.Y, 5.4f));
        foreach (var (_, place) in Places())
        {
            plan.Disc(c, gold.Lit(0.12f), place.X, place.Y, 46, 3, 6, 0.5f);
            plan.Disc(c, Makings.Glaze(new(96, 58, 78)), place.X, place.Y, 37, 4, 6.8f, 0.2f);
        }
    }));

    /// <summary>Its bulbs, dark.</summary>
    private static readonly Painting Dark = Cutout.Piece("sun-bulb-dark", 90, 90, p => p.Sculpt(45, 45, (c, _) =>
        {
            c.Ball(Makings.Glass(new(150, 146, 184)), default, new Vector3(3.4f, 3.4f, 2.4f));
            c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(-1.2f, 1.4f, 2.3f), new(-0.7f, -0.4f, 2.5f), new(0, 0.8f, 2.5f), new(0.7f, -0.4f, 2.5f), new(1.2f, 1.4f, 2.3f));
        }), brightness: 1);

    private static readonly Painting Chosen = Knobs.Halo("sun-box-chosen", 76, new(255, 246, 200));

    protected override void Arrange()
    {
        Put(Plate);
        // Added before the boxes and sockets, for the loop below fills its Boxes.
        var board = Field.Add<GemFillManager>();
        (board.Between, board.AudioManager, board.WinSound) = (Between, Audio(ZooSounds.BulbOn), Use(HouseSounds.LampOn));
        // Makes the list long enough first, because the map yields the boxes as E, C, A, M, B, D
        // and they are then set by index, not appended.
        board.Boxes = [.. Names.Select(_ => (GemContainer)null!)];
        // Capitals are found in Names and become boxes; a small letter gives -1 and becomes a
        // socket. "socket 0 6 c" turns into an object "socket 0 6" with answer 3, as C has index
        // 2.
        foreach (var (name, place) in Places())
            if (Names.IndexOf(name[^1]) is var box and not -1)
                board.Boxes[box] = Box(name[^1], place);
            else
                Socket(name[..^2], place, Names.IndexOf(char.ToUpperInvariant(name[^1])) + 1);
    }

    /// <summary>Each with its line and column, and with its letter.</summary>
    private static IEnumerable<(string Name, SKPoint Place)> Places() =>
        from line in Sun.Index()
        from place in line.Item.Index()
        where place.Item != ' '
        select ($"socket {line.Index} {place.Index} {place.Item}", new SKPoint(Middle.X + (place.Index - 12) * Between / 4, Middle.Y + (line.Index - 3) * Between * 0.866f));

    /// <summary>
    /// Neighbours lie 122 apart, the next nearest about 211, so 1.1 times the spacing parts them
    /// clearly. The comparison lets a pair through in one direction only, and no place with itself;
    /// the small share of Y decides where X is equal.
    /// </summary>
    private static IEnumerable<(SKPoint From, SKPoint To)> Lines() =>
        from one in Places()
        from other in Places()
        where one.Place.X + one.Place.Y * 0.01f < other.Place.X + other.Place.Y * 0.01f && SKPoint.Distance(one.Place, other.Place) < Between * 1.1f
        select (one.Place, other.Place);

    /// <param name="answer">0 is dark, then comes a look for the bulbs of each box.</param>
    private void Socket(string name, SKPoint middle, int answer)
    {
        var socket = Touchable(name, middle, 90, 90).Add<CycleCell>();
        // The order is the meaning: look 0 is dark, look 1 belongs to box A, and Answer is an
        // index into this list.
        socket.Looks = [Put("dark", Dark, new(45, 45), on: socket.Object), .. Names.Select((box, i) => Put($"bulb {box}", Lit(i), new(45, 45), on: socket.Object))];
        socket.Answer = answer;
        socket.Object.Add<GemPoint>();
    }

    /// <summary>It lights its part of the sun, too.</summary>
    private static Painting Lit(int box) => Cutout.Piece($"sun-bulb-{Names[box]}", 230, 230, p =>
    {
        // The ball has a radius of 38, but the glow reaches 114, far beyond the socket of 90, and
        // so tints its surroundings.
        var colour = Colours[box];
        p.Later(q => q.Glow(115, 115, 114, colour, 0.5f));
        p.Ball(115, 115, 38, new(colour, Grain.None, Gloss: 0.3f));
        p.Fill(Paths.Circle(110, 107, 15), SKColors.White.Fade(0.55f));
        p.Shining(Paths.Circle(115, 115, 39), 0.8f);
    }, brightness: 1);

    private GemContainer Box(char name, SKPoint middle)
    {
        var i = Names.IndexOf(name);
        var box = Put($"box {name}", Case(i), middle, takesHits: true).Object.Add<GemContainer>();
        box.Glow = Unlit("chosen", Chosen, new(58, 58), box.Object);
        // A box holds as many bulbs as the map has small letters of its kind: four for A and D,
        // two for E, three for the others. Changing the map changes the supply with it.
        var count = string.Concat(Sun).Count(sign => sign == char.ToLowerInvariant(name));
        box.Bulbs = [.. Enumerable.Range(0, count).Select(bulb =>
        {
            // Spread on a circle of 22, from the top clockwise. Four are turned by half a step and
            // form a square; the two of E lie at (58, 36) and (58, 80). With a count of 0 nothing
            // is divided, as the range is empty.
            var (sin, cos) = MathF.SinCos((bulb + (count == 4 ? 0.5f : 0)) * MathF.Tau / count);
            return (Engine.Drawable)Put($"bulb {bulb}", Spare(i), new(58 + sin * 22, 58 - cos * 22), on: box.Object);
        })];
        return box;
    }

    /// <summary>Six corners, six ways.</summary>
    private static Painting Case(int box) => Cutout.Piece($"sun-box-{Names[box]}", 116, 116, p =>
    {
        using var outer = Paths.Parse("M58 2L107 30L107 86L58 114L9 86L9 30Z");
        p.Form(outer, Makings.Glaze(Colours[box].Lit(-0.06f)), 6);
        // The inner walls are 39 from the middle at the sides. Spare bulbs reach 22 + 14 = 36 and
        // just fit.
        using var inner = Paths.Parse("M58 13L97 36L97 80L58 103L19 80L19 36Z");
        p.Form(inner, new(new(84, 50, 62), Grain.None), 3);
        p.Sink(inner, 5);
    }, brightness: 1);

    private static Painting Spare(int box) => Cutout.Piece($"sun-spare-{Names[box]}", 52, 52, p =>
    {
        p.Later(q => q.Glow(26, 26, 25, Colours[box], 0.5f));
        p.Ball(26, 26, 14, new(Colours[box].Lit(0.25f), Grain.None, Gloss: 0.4f));
        p.Fill(Paths.Circle(26, 26, 7), SKColors.White.Fade(0.75f));
        p.Shining(Paths.Circle(26, 26, 15), 1);
    }, brightness: 1);
}
