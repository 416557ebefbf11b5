/*
 * Builds a puzzle board with six animal keys, four of which must be pressed in the right order.
 * Arrange lays the painted plate, then the keys and lamps, and hands OrderBoard the order, the
 * sounds and the lamps; judging the presses is left to that component. The clue picture on the
 * plate's screen comes from FourFriends, which draws it as if in crayon. Plate and lamps share
 * NailShape and NailAt, so that a light fits its nail.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>The children's bank. On its screen four friends at one table, in a heap; beside it six animals. Who is up first?</summary>
public sealed class AnimalKeys : SolvingDesign
{
    /// <summary>
    /// The position in this list is the key's number: it decides where the key stands and which
    /// click belongs to it, and the order is written in these numbers.
    /// </summary>
    private static readonly (string Name, Sculpture Face, SKColor Colour)[] Animals =
    [
        ("penguin", ZooFaces.Penguin, new(142, 202, 220)), ("lion", ZooFaces.Lion, new(190, 214, 140)), ("tortoise", ZooFaces.Tortoise, new(246, 206, 120)),
        ("elephant", ZooFaces.Elephant, new(246, 186, 140)), ("flamingo", ZooFaces.Flamingo, new(160, 212, 196)), ("giraffe", ZooFaces.Giraffe, new(196, 170, 220)),
    ];

    private static readonly SKRect Screen = new(96, 96, 716, 764);

    private static readonly Painting Plate = BoardPlate.Of("animal-keys-plate", Mood.Board, p =>
    {
        var tin = Paths.Rect(30, 24, 1200, 812);
        p.Plate(tin, Makings.Glaze(new(240, 136, 152)), 70, 10);
        p.Rivets(tin, 34, 13, ClayPlates.Gold);
        p.Form(Screen.Shrink(-20), ClayPlates.Gold, 30);
        using var paper = Paths.Box(Screen);
        p.Fill(paper, new(246, 236, 212));
        p.Shining(paper, 0.5f);
        // Clipped, because the drawing runs past its paper on purpose: the sun, for one, begins at
        // -10.
        using (p.Inside(Screen))
            FourFriends.Draw(p, Screen);
        p.Sink(Screen, 6, 10);
        for (var nail = 0; nail < 4; nail++)
        {
            using var rim = Paths.Parse("M-33 30L-33 2C-33 -36 33 -36 33 2L33 30Z", NailAt(nail).X, NailAt(nail).Y);
            p.Form(rim, ClayPlates.Gold, 5);
            using var lamp = Paths.Parse(NailShape, NailAt(nail).X, NailAt(nail).Y);
            // The dark nail is what a lamp looks like when it is off; green and red are laid over
            // it by Arrange.
            p.Fill(lamp, new(96, 62, 84));
            p.Sink(lamp, 4);
        }
    });

    /// <summary>The elephant's toenails: one lamp for each friend.</summary>
    private const string NailShape = "M-25 22L-25 2C-25 -26 25 -26 25 2L25 22Z";

    private static readonly Painting Green = Lamp("green", new(116, 236, 120)), Red = Lamp("red", new(255, 84, 70));

    /// <summary>
    /// Nails stand at 863, 933, 1003 and 1073. A gold rim is 66 wide, so a step of 70 leaves 4
    /// between two of them.
    /// </summary>
    private static SKPoint NailAt(int nail) => new(863 + nail * 70, 784);

    private static Painting Lamp(string name, SKColor light) => Cutout.Piece($"toenail-{name}", 130, 130, p =>
    {
        using var lamp = Paths.Parse(NailShape, 65, 65);
        p.Fill(lamp, light);
        p.Shining(lamp, 0.8f);
        p.Later(q => q.Glow(65, 65, 62, light, 0.5f));
    }, brightness: 1);

    private static readonly Painting Heard = Cutout.Piece("animal-key-heard", 190, 190, p =>
    {
        using var ring = Paths.Circle(95, 95, 84);
        p.Line(ring, new(255, 236, 150), 9);
        p.Later(q => q.Glow(95, 95, 94, new(255, 214, 120), 0.5f));
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.WrongSeconds, board.WinSound) = (LevelManager_18.AnimalKeysSolved, 0.5f, Use(HouseSounds.LockOpens));
        // Looked up by name, so the list above can be rearranged without touching this: it now
        // gives 3, 0, 5, 2. A misspelt name gives -1 and no error.
        board.Order = [.. new[] { "elephant", "penguin", "giraffe", "tortoise" }.Select(name => Array.FindIndex(Animals, animal => animal.Name == name))];
        // One click for each animal, at its own number, and the refusal after them, at 6. A new
        // animal moves the refusal up by one.
        board.AudioManager = Audio([.. Animals.Select(_ => InterfaceSounds.SmallClick), InterfaceSounds.Refused]);
        foreach (var (i, animal) in Animals.Index())
        {
            // Two columns and three rows, with i / 2 in whole numbers: the elephant, number 3, is
            // at (1074, 430).
            var key = Put(animal.Name, Key(animal.Name, animal.Face, animal.Colour), new(862 + i % 2 * 212, 210 + i / 2 * 220), takesHits: true);
            key.IsRound = true;
            key.Object.Add<OrderKey>().Right = Unlit("pressed", Heard, new(95, 95), key.Object);
        }
        // Both colours lie on the same nail, and the lists are filled from left to right. There
        // must be as many nails as animals in the order, here and in Plate.
        for (var nail = 0; nail < 4; nail++)
        {
            board.Lamps.Add(Unlit($"lamp {nail}", Green, NailAt(nail)));
            board.RedLamps.Add(Unlit($"red lamp {nail}", Red, NailAt(nail)));
        }
    }

    private static Painting Key(string name, Sculpture face, SKColor colour) => Cutout.Piece($"animal-key-{name}", 190, 190, p =>
    {
        p.Ball(95, 95, 92, ClayPlates.Gold);
        using (var enamel = Paths.Circle(95, 95, 79))
            p.Form(enamel, new(colour, Grain.None, Gloss: 0.3f), 5);
        // Keeps a face within 122 wide and 116 high. One as wide as it is high would get 122 and
        // is held at 116; one half as high as wide gets 61.
        var high = MathF.Min(116, 122 * face.Bounds.Height / face.Bounds.Width);
        // The face is placed by its foot, so half its height is added to bring its middle to the
        // middle of the key.
        p.Put(face, 95, 95 + high / 2, high, Footing.Lying);
    }, brightness: 1);
}

/// <summary>What she drew at six: four friends at breakfast, one on top of the other, because the table was small.</summary>
internal static class FourFriends
{
    private static readonly SKColor Grey = new(104, 128, 184), Yellow = new(236, 166, 44), Brown = new(150, 84, 48), Green = new(74, 152, 84), Black = new(58, 56, 78), Red = new(222, 74, 74), Orange = new(240, 132, 50);

    /// <summary>
    /// Works on a sheet 620 wide, scaled by the width of the rectangle alone, so a flatter one
    /// would lose the floor. Later strokes cover earlier ones, which is why the elephant comes
    /// before those it carries.
    /// </summary>
    public static void Draw(Painter p, SKRect r)
    {
        using var place = p.At(r.Left, r.Top, 0, r.Width / 620);
        // A sun in the corner, as always, and a floor.
        Fill(p, Yellow, "M-10 -10L120 -10C120 60 60 120 -10 120Z", 14);
        foreach (var ray in new[] { "M150 24L214 40", "M134 84L190 122", "M92 130L122 186", "M30 146L36 210" })
            Wax(p, Yellow, ray, 10);
        Wax(p, Green, "M10 640C120 626 240 648 350 634C470 622 540 646 612 632", 14);
        // The elephant carries all others.
        Fill(p, Grey, "M190 330C290 290 430 310 450 400C462 470 440 500 400 504L236 504C176 500 150 380 190 330Z", 16);
        foreach (var leg in new[] { "M220 500L216 626", "M276 502L276 628", "M352 502L356 628", "M412 500L420 626" })
            Wax(p, Grey, leg, 34);
        Fill(p, Grey, "M96 330C110 270 200 270 214 340C224 400 180 430 140 420C104 410 88 370 96 330Z", 14);
        Wax(p, Grey, "M112 390C90 440 70 480 92 520C104 540 124 530 120 508", 20);
        Wax(p, Grey.Lit(-0.3f), "M176 316C216 300 236 350 218 392C204 416 176 404 172 380", 9);
        Dot(p, 132, 340);
        Wax(p, Black, "M112 384C124 396 138 396 150 386", 6);
        // On its back a tortoise, on the tortoise a penguin.
        Fill(p, Green, "M250 306C254 226 400 222 412 300Z", 13);
        foreach (var line in new[] { "M290 300L306 240", "M336 302L336 232", "M378 300L364 240", "M262 276L402 274" })
            Wax(p, Green.Lit(-0.4f), line, 6);
        Fill(p, Green.Lit(0.2f), "M410 292C410 250 460 246 466 280C468 304 430 312 410 300Z", 9);
        Dot(p, 446, 274);
        Fill(p, Black, "M296 226C286 140 300 84 334 84C368 84 382 140 370 226Z", 12);
        Fill(p, new(250, 246, 236), "M312 214C306 160 312 126 334 124C356 126 360 160 354 214Z", 9);
        Dot(p, 324, 112, isWhite: true);
        Dot(p, 346, 112, isWhite: true);
        Fill(p, Orange, "M324 124L346 124L335 142Z", 5);
        // The giraffe needed most of the paper.
        Wax(p, Yellow, "M540 626C534 520 536 420 524 300C520 230 512 180 508 130", 40);
        Fill(p, Yellow, "M450 120C452 80 530 70 540 110C546 146 500 156 470 150C452 146 448 136 450 120Z", 12);
        foreach (var horn in new[] { "M500 84L494 48", "M522 86L526 50" })
            Wax(p, Brown, horn, 9);
        // Spots sit left or right of the neck's middle by their height: 190 leaves 10 after
        // division by 20 and goes 7 right, 320 leaves 0 and goes 7 left.
        foreach (var (x, y) in new[] { (518f, 190f), (526, 250), (530, 320), (536, 390), (532, 460), (540, 530), (538, 590) })
            p.Fill(Paths.Circle(x + (y % 20 > 9 ? 7 : -7), y, 10), Brown);
        Dot(p, 490, 108);
        Wax(p, Black, "M458 136C468 144 480 144 488 138", 6);
        // One table, one pot, four spoons.
        Fill(p, Red, "M30 546C30 520 196 520 196 546C196 566 30 566 30 546Z", 10);
        Wax(p, Red, "M112 560L108 634", 16);
        foreach (var spoon in new[] { "M46 540L30 486", "M84 534L78 470", "M146 534L154 474", "M180 540L198 492" })
        {
            Wax(p, Brown, spoon, 8);
            // Reads the end of the handle from its own path, to put the bowl there: "M46 540L30
            // 486" gives 30 and 486. It needs a single L and one space between the numbers, and
            // the invariant culture keeps the point a decimal point on every machine.
            var end = spoon[(spoon.IndexOf('L') + 1)..].Split(' ');
            p.Fill(Paths.Circle(float.Parse(end[0], System.Globalization.CultureInfo.InvariantCulture), float.Parse(end[1], System.Globalization.CultureInfo.InvariantCulture), 12), Brown);
        }
    }

    private static void Dot(Painter p, float x, float y, bool isWhite = false) => p.Fill(Paths.Circle(x, y, isWhite ? 6 : 8), isWhite ? SKColors.White : Black);

    /// <summary>A crayon, pressed hard: the paper shows through.</summary>
    private static void Wax(Painter p, SKColor colour, string way, float width)
    {
        // Three strokes along one path: the full width, a lighter one of 0.55 up and to the right,
        // and a darker one of 0.24 down and to the left. For an elephant's leg of 34 these are
        // about 18.7 and 8.2.
        using var path = Paths.Parse(way);
        p.Line(path, colour.Fade(0.75f), width);
        using (p.At(2, -2))
            p.Line(path, colour.Lit(0.16f).Fade(0.5f), width * 0.55f);
        using (p.At(-1.6f, 2.4f))
            p.Line(path, colour.Lit(-0.12f).Fade(0.6f), width * 0.24f);
    }

    /// <summary>To and fro, and now and then over the edge.</summary>
    private static void Fill(Painter p, SKColor colour, string outline, float stroke)
    {
        using var shape = Paths.Parse(outline);
        p.Fill(shape, colour.Fade(0.5f));
        var box = shape.Bounds;
        var dice = p.Dice(box);
        // Strokes lean to the right by 0.8 of the height, so they start a whole height left of the
        // box, or the upper left corner would stay bare. With a stroke of 14 they are 11.2 apart
        // and 8.7 wide, which lets the paler ground show between. The stroke must be above 0, or
        // the loop never ends.
        using (p.Inside(shape))
            for (var x = box.Left - box.Height; x < box.Right; x += stroke * 0.8f)
                p.Line(x + dice.Between(-3, 3), box.Bottom + 4, x + box.Height * 0.8f, box.Top - 4, colour.Lit(dice.Between(-0.1f, 0.16f)).Fade(0.62f), stroke * 0.62f);
        // Drawn last and outside the clip, so the outline keeps its full width and covers the ends
        // of the strokes.
        p.Line(shape, colour.Lit(-0.15f).Fade(0.9f), 6);
    }
}
