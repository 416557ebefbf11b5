/*
 * Sets up the hospital puzzle and paints its pieces. Arrange lays the plate, adds the board, then
 * the nodes, four doors on the inner corners and three figures, each with its start and its
 * answer. RevolvingDoorsPaintings holds the measures: Room and Corner turn numbers into points,
 * and both the pieces and the painted floor rely on them. A change of size or numbering therefore
 * has to suit both classes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Father's game for children who wait: a hospital with revolving doors. The patient with the red ring wants to the
/// bed, where nobody else may lie. The star on the floor turns the door that has one, too.</summary>
public sealed class RevolvingDoors : PuzzleDesign
{
    /// <summary>
    /// Patient is an index into Figures; Bed and Mat are rooms, counted from 0 row by row, so 2 is
    /// the upper right one and 5 the one below it. The directions go clockwise, and Door turns a
    /// leaf by 90 degrees for each.
    /// </summary>
    private const int Patient = 0, Bed = 2, Mat = 5, Up = 0, Right = 1, Down = 2, Left = 3;

    internal static readonly Painting Plate =
        BoardPlate.Of("revolving-doors-plate", Mood.Board, RevolvingDoorsPaintings.Plate);

    /// <summary>
    /// Three rows of three equal cells, measured from the middle of room 0. Their order has to
    /// follow the numbering in Room, because homes, answers, bed and mat are given as those
    /// numbers.
    /// </summary>
    private static readonly WayMap Rooms =
        WayMap.Cells(RevolvingDoorsPaintings.Room(0), RevolvingDoorsPaintings.Size, "...", "...", "...");

    /// <summary>Where each figure stands at first, and in the solution.</summary>
    private static readonly (int Home, int Answer)[] Figures = [(6, Bed), (7, 4), (8, 1)];

    /// <summary>The rooms in which they stand then.</summary>
    internal static IEnumerable<int> Won => Figures.Select(figure => figure.Answer);

    /// <summary>On the corners between the rooms: where their leaves point at first, and how far they have turned in the
    /// solution.</summary>
    private static readonly (int X, int Y, int[] Leaves, int Answer)[] Doors =
        [(1, 1, [Up, Right], -1), (2, 1, [Down], 2), (1, 2, [Down, Left], -1), (2, 2, [Left], 1)];

    /// <summary>
    /// Null until Arrange has run; the level reads it to give the blocked move a line.
    /// </summary>
    public DoorBoard Board { get; private set; } = null!;

    protected override void Arrange()
    {
        // Pieces are put from the bottom up: plate, light of the mat, doors, figures.
        Put(Plate);
        var board = Board = Field.Add<DoorBoard>();
        (board.Marker, board.Delay, board.SkipDelay) = (LevelManager_.RevolvingDoorsSolved, 1, 1);
        (board.AudioManager, board.WinSound, board.Shine) =
            (Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), Halo(RevolvingDoorsPaintings.Room(Bed), 420));
        // A node is 216 wide, 20 less than a room, so neighbouring ones keep a gap.
        Nodes(Rooms, RevolvingDoorsPaintings.Size - 20, RevolvingDoorsPaintings.Free);
        // Made before the doors, because the door with the star is handed this light in the loop.
        var matLight = Unlit("mat light", RevolvingDoorsPaintings.MatLight, RevolvingDoorsPaintings.Room(Mat));
        foreach (var (x, y, leaves, answer) in Doors)
        {
            // Of the four corners, (1, 1) alone has the star. Its door gets the mat's room and
            // light below, the others leave both unset.
            var hasStar = (x, y) == (1, 1);
            // The door's picture is two rooms wide with the post in its middle, so it belongs on a
            // corner, not in a room.
            var door = Put($"door {x} {y}", RevolvingDoorsPaintings.Door(leaves, hasStar), RevolvingDoorsPaintings.Corner(x, y))
                .Object.Add<TurningDoor>();
            (door.Leaves, door.Room, door.Answer, door.StandsAnywhere) =
                ([.. leaves], new(RevolvingDoorsPaintings.Size), answer, true);
            if (hasStar)
                (door.Mat, door.MatLight) = (Mat, matLight);
        }
        // Figures[i], the painting and the name share the index, with the name counted from one.
        // The patient is the one figure that may not stand anywhere at the end: its answer, the
        // bed, has to be met.
        for (var i = 0; i < Figures.Length; i++)
        {
            var figure = Put($"figure {i + 1}", RevolvingDoorsPaintings.Figure(i),
                RevolvingDoorsPaintings.Room(Figures[i].Home), takesHits: true)
                .Object.Add<Walker>();
            (figure.Home, figure.Answer, figure.StandsAnywhere) = (Figures[i].Home, Figures[i].Answer, i != Patient);
            Glows(figure, RevolvingDoorsPaintings.Picked);
            // The bed is closed to figures 1 and 2, so they can't take the patient's place.
            if (i != Patient)
                figure.ClosedTo = [Bed];
        }
    }
}

/// <summary>A wooden hospital without a roof, nine rooms of mint and pink.</summary>
internal static class RevolvingDoorsPaintings
{
    /// <summary>Width of a room.</summary>
    public const int Size = 236;

    private static readonly SKColor Violet = new(104, 70, 160), Gold = new(255, 214, 110);

    /// <summary>
    /// Half of the three rooms, 354, is taken from the middle of the board at (630, 430), so the
    /// house starts at (276, 76).
    /// </summary>
    private const float Left = 630 - Size * 1.5f, Top = 430 - Size * 1.5f;

    /// <summary>
    /// The remainder gives the column and the whole division the row. Room 5 is column 2, row 1:
    /// 276 + 2.5 * 236 = 866 and 76 + 1.5 * 236 = 430.
    /// </summary>
    public static SKPoint Room(int number) => new(Left + (number % 3 + 0.5f) * Size, Top + (number / 3 + 0.5f) * Size);

    /// <summary>
    /// Counts lines between rooms, not rooms: (1, 1) is where rooms 0, 1, 3 and 4 meet, at (512,
    /// 312).
    /// </summary>
    public static SKPoint Corner(int x, int y) => new(Left + x * Size, Top + y * Size);

    public static void Plate(Painter p)
    {
        var house = Paths.Rect(Left, Top, Size * 3, Size * 3);
        // A negative shrink widens: the oak frame stands 38 beyond the rooms.
        p.Plate(house.Shrink(-38), Material.Oak, 26, 9);
        p.Swallow(630, house.Bottom + 20, 30, Material.Brass.Color, 2);
        for (var i = 0; i < 9; i++)
        {
            var room = house.Cell(i, 3, 3);
            // With three rooms to a row, even and odd numbers make a chequered floor without
            // looking at rows.
            p.Blocks(room, (i % 2 == 0 ? SurgeryMaterials.Mint : SurgeryMaterials.Pink).Lit(-0.04f), 59, 59, 3, 0, 0.05f, 2);
        }
        // Two lines each way with three rooms along them make 12 doorsteps, each 180 long and
        // centred on its side of the room.
        for (var i = 1; i < 3; i++)       // doorsteps: there a way leads on
            foreach (var isUpright in new[] { true, false })
                for (var k = 0; k < 3; k++)
                {
                    var (x, y) = isUpright ? (Left + i * Size, Top + (k + 0.5f) * Size)
                        : (Left + (k + 0.5f) * Size, Top + i * Size);
                    p.Fill(isUpright ? Paths.Rect(x - 3, y - 90, 6, 180) : Paths.Rect(x - 90, y - 3, 180, 6),
                        Tone.Shade.Fade(0.22f), 3);
                }
        p.Hollow(house, 40, strength: 0.8f);
        p.Sink(house, 7);
        // Rooms 2 and 5 are Bed and Mat of RevolvingDoors. If those change, bed and mat have to be
        // painted elsewhere too.
        var bed = Room(2);
        p.Form(Paths.Rect(bed.X - 66, bed.Y - 96, 132, 190), Material.Oak.Lit(0.1f), 16);
        p.Form(Paths.Rect(bed.X - 56, bed.Y - 86, 112, 170), new Material(new(250, 246, 238), Grain.Cloth), 12);
        p.Form(Paths.Rect(bed.X - 44, bed.Y - 78, 88, 46), new Material(new(255, 255, 252), Grain.Cloth), 16);
        p.Form(Paths.Rect(bed.X - 60, bed.Y - 10, 120, 98), new Material(new(208, 52, 56), Grain.Cloth), 10);
        var mat = Room(5);
        p.Form(Paths.Rect(mat.X - 84, mat.Y - 84, 168, 168), new Material(Violet, Grain.Cloth), 14);
        p.Sink(Paths.Rect(mat.X - 70, mat.Y - 70, 140, 140), 3, 10);
        Star(p, mat, 58);
    }

    /// <summary>What belongs together: the mat and its door.</summary>
    private static void Star(Painter p, SKPoint middle, float size) =>
        p.Engrave("game-icons:round-star", middle.X, middle.Y, size * 2, Gold, depth: 0);

    /// <summary>A figure in its nightcap, lying on its back as patients do.</summary>
    public static Painting Figure(int number) => Cutout.Piece($"revolving-doors-figure-{number + 1}", 170, 170, p =>
    {
        using (var body = Paths.Circle(85, 86, 64))
            p.Shadow(body, 12, 0.75f);
        p.Sculpt(85, 82, (c, _) =>
        {
            // Cap and ring take their colour from the same entry, so Patients.Rings needs one for
            // each figure; number counts from 0, though the piece is named from 1.
            Material wool = new(Patients.Rings[number], Grain.Cloth, 1, 0.8f), ink = Makings.Glaze(new(62, 42, 44));
            c.Ball(new(Patients.Paint, Grain.Cloth, 1, 0.6f), default, new Vector3(6.4f, 6.4f, 2));
            c.Ring(Makings.Glaze(Patients.Rings[number]), new(0, 0, 0.8f), 5.5f, 0.95f);
            c.Ball(Makings.Glaze(new(240, 196, 146)), new(0, 0.4f, 2), new Vector3(4.2f, 4.2f, 3.2f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(ink, new(side * 1.5f, 1, 5), new Vector3(0.5f, 0.7f, 0.3f));
                c.Ball(Makings.Glaze(new(236, 130, 110)), new(side * 2.7f, 2.3f, 4.2f), new Vector3(0.7f, 0.5f, 0.3f));
            }
            c.Bend(ink, 0.2f, 0.2f, 0, new(-1.2f, 2.5f, 4.9f), new(0, 3.1f, 4.8f), new(1.2f, 2.5f, 4.9f));
            c.Ball(wool, new(0, -2.4f, 2.6f), new Vector3(4.8f, 3, 3.4f));        // a nightcap, its tip to one side
            c.Bend(wool, 2, 1, 1.4f, new(1, -3.4f, 4), new(4.4f, -3.2f, 4), new(6, -0.6f, 3.4f));
            c.Ball(new(new(250, 244, 232), Grain.Cloth), new(6.2f, 0.6f, 3.4f), 1.4f);
        });
    }, brightness: 0.95f);

    /// <summary>Shines round the figure that was touched.</summary>
    public static Painting Picked { get; } = Cutout.Piece("revolving-doors-picked", 220, 220,
        p => p.Later(q => q.Glow(110, 110, 108, new(255, 226, 150), 0.7f)), brightness: 1);

    /// <summary>Shines in the rooms to which it can go.</summary>
    public static Painting Free { get; } = Cutout.Piece("revolving-doors-free", 120, 120,
        p => p.Later(q => q.Glow(60, 60, 58, new(255, 226, 150), 0.4f)), brightness: 1);

    /// <summary>Shines round the mat while its door turns.</summary>
    public static Painting MatLight { get; } = Cutout.Piece("revolving-doors-mat-light", 290, 290,
        p => p.Later(q => q.Glow(145, 145, 143, Gold, 0.8f)), brightness: 1);

    /// <param name="leaves">Up, right, down, left: 0 to 3.</param>
    /// <param name="hasStar">The mat turns it.</param>
    public static Painting Door(int[] leaves, bool hasStar) =>
        Cutout.Piece($"revolving-doors-door-{string.Concat(leaves)}{(hasStar ? "-star" : "")}", Size * 2, Size * 2, p =>
    {
        // Each leaf is drawn upwards from the middle and turned into place. It runs from 6 to 212
        // away from the corner, so it ends 24 short of the next one, and the post painted
        // afterwards covers the gap in the middle. The leaves are part of the piece's name,
        // 01-star for up and right with a star, which keeps the doors apart.
        foreach (var leaf in leaves)
            using (p.At(Size, Size, leaf * 90))
            {
                p.Form(Paths.Rect(-11, -Size + 24, 22, Size - 30),
                    hasStar ? new Material(Violet, Grain.None, Gloss: 0.4f) : SurgeryMaterials.CreamEnamel, 8, upright: true);
                p.Knob(0, -Size + 52, 9, Material.Brass);
            }
        // A plain door is finished with a brass knob. The rest is for the star door, whose violet
        // matches the mat.
        if (!hasStar)
        {
            p.Knob(Size, Size, 20, Material.Brass);
            return;
        }
        using var post = Paths.Circle(Size, Size, 34);
        p.Form(post, new Material(Violet, Grain.None, Gloss: 0.4f), 4);
        Star(p, new(Size, Size), 26);
    }, brightness: 0.95f);
}
