/*
 * Builds the heavy door of Father's room: a board of nesting boxes to solve, then a brass leaf to
 * push, then the way to the animals. AtHeavyDoor wires the areas, the close-up, the two steps and
 * the puzzle, and reports the solution to the script. SwallowsBoard sets out its pieces from the
 * string Start, one character a place. The paintings are made in static properties of the classes
 * below. Board and painted frame agree only through their numbers, so a change of cell size or
 * origin has to be made in both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until AtHeavyDoor has run, so nothing may use it before the room is built.
    /// </summary>
    private Puzzle swallows = null!;

    /// <summary>His work: first it lets out swallows, then people.</summary>
    private void AtHeavyDoor()
    {
        // Hidden from the start; only the click on the leaf shows it. It covers the same rectangle
        // as the door itself and the area of the boxes.
        var toAnimals = fathersRoom.Way("into the animal house", animalHouse, NoonRoom.DoorAt.Left, NoonRoom.DoorAt.Top, NoonRoom.DoorAt.Width, NoonRoom.DoorAt.Height).Hidden();
        var (shutAfar, frameAfar) = (fathersRoom.Part(NoonRoom.DoorShut), fathersRoom.Part(NoonRoom.Frame));
        var door = ZoomShot(42, fathersRoom.Area("heavy door", NoonRoom.DoorAt), HeavyDoorNear.Ground);
        // Two steps share this close-up: the first needs no click and trades the frame for the
        // leaf, the second waits for a click on that leaf.
        var push = StepsIn(25, door);
        var leaf = door.Part(HeavyDoorNear.Leaf).Hidden();
        var frame = door.Part(HeavyDoorNear.Frame);
        var boxes = fathersRoom.Area("swallows in their boxes", NoonRoom.DoorAt);
        // The boxes' area in the room goes together with the frame. If it stayed, it would still
        // offer the puzzle over a door that now only wants a push.
        push.Automatic().Hides(frame, boxes).Shows(leaf);
        // Shut door and frame are paintings of their own over a ground in which the open doorway
        // is already painted, so hiding both is what opens the door in the room.
        push.Click(leaf).Sounds(HouseSounds.DoorOpen).Hides(door, shutAfar, frameAfar).Shows(toAnimals).ThenCloses();
        swallows = Puzzle(3, boxes, SwallowsGround.Painting, new SwallowsBoard()).Tips("Pell_L24_Hint_Swallows", "Pell_L24_Hint_Swallows_2").Allows(30);
        swallows.Says(swallows.Manager.OnPuzzleOpened, Line(41)).Says(swallows.Rules<SwallowsOut>().FirstOut, "Pell_L24_BoxStays");
        // The puzzle itself moves nothing at the door; it only tells the script that it is done.
        swallows.Solved.Calls(script.BG5_PuzzleCompleted);
    }
}

/// <summary>Boxes in a frame. A swallow that comes to the open window flies out; its box stays.</summary>
public sealed class SwallowsBoard : PuzzleDesign
{
    /// <summary>
    /// Box comes to 204, which has to equal Size in NestingBoxes; the 16 left over are the gap
    /// between neighbours.
    /// </summary>
    private const int Columns = 4, Cell = 220, Box = Cell - 16;

    /// <summary>S sits in its box, b is an empty one.</summary>
    public const string Start = "Sb..bSbb.bS.";

    /// <summary>
    /// The middle of a box, (102, 102), measured from its corner, for what is put on the box rather
    /// than on the board.
    /// </summary>
    private static readonly SKPoint Inside = new(Box / 2f, Box / 2f);

    /// <summary>
    /// Places are numbered row by row from the centre of the first cell: place 0 is at (300, 210),
    /// place 3 at (960, 210), place 4 at (300, 430).
    /// </summary>
    private static readonly WayMap Frame = WayMap.Cells(new(300, 210), Cell, "....", "....", "....");

    protected override void Arrange()
    {
        Put(SwallowsGround.Frame);
        // Window is place 3, the right end of the top row, just where SwallowsGround paints the
        // night sky. Moving one without the other would let swallows out through plain wood.
        var board = Field.Add<SwallowsOut>();
        (board.Marker, board.FindsItsWay, board.MoveSeconds, board.Window, board.Delay) = (LevelManager_24.SwallowsBoardSolved, true, 0.2f, Columns - 1, 2);
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(FourNotes.Clock));
        Nodes(Frame, Cell - 20, SwallowsGround.Free);
        // Twelve characters for three rows of four: swallows at 0, 5 and 10, empty boxes at 1, 4,
        // 6, 7 and 9, and free places at 2, 3, 8 and 11. A longer string would run past the places
        // of Frame.
        foreach (var (place, mark) in Start.Index())
        {
            if (mark == '.')
                continue;
            // The remainder by 3 picks one of the three woods: place 5 gets look 2, place 6 look 0
            // again.
            var box = Put($"box {place}", NestingBoxes.Looks[place % 3], Frame.Places[place], takesHits: true).Object.Add<NestingBox>();
            (box.Home, box.Answer, box.StandsAnywhere) = (place, place, true);
            Glows(box, SwallowsGround.Touched);
            if (mark != 'S')
                continue;
            // The swallow is a component of the box's own object and her pictures lie on it, so
            // she travels along. Her looks are 0, sitting, and 1, the feather; the answer 1 means
            // that she has flown.
            box.Swallow = box.Object.Add<NestingSwallow>();
            (box.Swallow.Looks, box.Swallow.Answer) = ([Put("sits", NestingBoxes.Swallow, Inside, on: box.Object), Put("has flown", NestingBoxes.Feather, Inside, on: box.Object)], 1);
        }
    }
}

/// <summary>Of pale wood, with a round hole each; and who lives in them.</summary>
internal static class NestingBoxes
{
    private const int Size = 204;

    /// <summary>
    /// Three shades, each 0.06 lighter than the last. Arrange takes the remainder by 3, so another
    /// count has to be changed there too.
    /// </summary>
    public static Painting[] Looks { get; } = [.. Enumerable.Range(0, 3).Select(look => Cutout.Piece($"nesting-box-{look}", Size, Size, p => p.PutAt(new Sculpture(c =>
    {
        var wood = Oil.Lit(look * 0.06f + 0.08f) with { Strength = 0.3f };
        for (var i = 0; i < 3; i++)
            c.Block(wood.Lit(i % 2 * 0.05f), new(0, i * 6.4f - 6.4f, 0), new(19, 6.3f, 6), 0.9f);
        c.Ball(Straw, new(0, 0.4f, 3), new System.Numerics.Vector3(6.8f, 6.8f, 0.6f));
        c.Ring(wood.Lit(-0.2f), new(0, 0.4f, 3.2f), 6.6f, 0.8f);
        foreach (var (x, y) in new[] { (-8f, -8f), (8, -8), (-8, 8), (8, 8) })
            c.Ball(ClayPlates.Gold, new(x, y, 3), 0.7f);
    }).Seen(0, 0), Size / 2f, Size / 2f, 10, Footing.Free), brightness: 0.94f))];

    public static Painting Swallow { get; } = Cutout.Piece("swallow-in-her-box", 150, 130, p => p.PutAt(new Sculpture(c =>
    {
        using (c.At(0, 0, 0, 0, 0, 38, 0.115f))
            c.Cut(Makings.Glaze(new(46, 60, 132)), Engraving.SwallowOutline, 18, 3);
    }).Seen(0, 0), 75, 69, 10, Footing.Free), brightness: 1);

    public static Painting Feather { get; } = Cutout.Piece("feather-that-stayed", 60, 60, p =>
    {
        using var feather = Paths.Parse("M-24 12C-16 -12 8 -20 24 -14C20 4 0 18 -24 12Z", 30, 30);
        p.Fill(feather, new SKColor(232, 226, 220));
        p.Line(8, 42, 48, 20, new SKColor(150, 140, 150), 2);
    }, brightness: 1);
}

/// <summary>The frame in the door, large enough to play in.</summary>
internal static class SwallowsGround
{
    /// <summary>
    /// The puzzle lies on the same ground as the close-up of the door, so opening it doesn't change
    /// the surroundings.
    /// </summary>
    public static Painting Painting { get; } = HeavyDoorNear.Ground;

    /// <summary>Round the box that was touched, and where it can go.</summary>
    public static Painting Touched { get; } = Light("box-was-touched", 12);
    public static Painting Free { get; } = Light("box-can-go-there", 5);

    /// <summary>
    /// The wide faint line goes first and the bright one over it. At width 12 the faint one is 36
    /// wide and reaches 18 out from an edge at 20, so it still fits the canvas; beyond a width of
    /// 13 it would be cut off.
    /// </summary>
    private static Painting Light(string name, float width) => Cutout.Piece(name, 240, 240, p => p.Later(q =>
    {
        using var frame = Paths.Box(Paths.Rect(20, 20, 200, 200), 16);
        q.Line(frame, new SKColor(255, 200, 90).Fade(0.4f), width * 3);
        q.Line(frame, new(255, 244, 190), width);
    }), brightness: 1);

    public static Painting Frame { get; } = BoardPlate.Of("swallows-frame", NearFather.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            for (var i = 0; i < 4; i++)
                plan.Slab(c, Leather.Lit(0.3f + i % 2 * 0.06f) with { Strength = 0.3f }, Paths.Rect(-20, i * 216 - 4, 1300, 213), -5, -1, 0.8f);
            foreach (var y in new[] { 108f, 752 })
                plan.Slab(c, Makings.Glaze(new(92, 104, 140)), Paths.Rect(-20, y - 30, 1300, 60), -2, 0.4f, 0.5f);
            // Shrunk by 34 this leaves an opening from 184 to 1076 across and 96 to 764 down, room
            // for four cells by three of 220 and a small rim.
            var frame = Paths.Rect(150, 62, 960, 736);
            plan.Slab(c, ClayPlates.Gold, frame, -1, 4, 1);
            plan.Slab(c, Makings.Glaze(new(116, 140, 214)) with { Gloss = 0.2f }, frame.Shrink(34), 0.8f, 12, 0.5f, cut: true);
            plan.Screws(c, frame, 17, 9, 4.2f);
            // Bars run halfway between the places: the first spans 407 to 413, and 410 is the
            // middle between the centres 300 and 520.
            for (var i = 1; i < 4; i++)
                plan.Slab(c, Makings.Glaze(new(150, 174, 240)), Paths.Rect(184 + i * 220 + 3, 98, 6, 664), 0.4f, 1.4f, 0.2f);
            for (var i = 1; i < 3; i++)
                plan.Slab(c, Makings.Glaze(new(150, 174, 240)), Paths.Rect(186, 97 + i * 220, 888, 6), 0.4f, 1.4f, 0.2f);
        });
        // Its centre is (960, 208), over place 3 of the board, and its side of 204 is that of a
        // box.
        var window = Paths.Rect(858, 106, 204, 204);
        using var night = Paths.Box(window, 14);
        using (p.Inside(night))
        {
            p.Blend(window, new(40, 62, 140), new(110, 140, 214), new(226, 176, 164));          // it will soon be morning
            p.Stars(window, 12, p.Dice(window));
        }
        p.Shining(night, 0.95f);
        p.Line(night, Material.Brass.Color.Lit(0.3f), 7);
        p.Later(q => q.Glow(960, 208, 170, new(150, 176, 255), 0.25f));
    });
}

/// <summary>Four oak boards, two iron bands, a frame full of boxes.</summary>
internal sealed class HeavyDoorNear() : NearFather(1557, 420, centimetre: 9.4f, above: 0, far: 260)
{
    private static readonly HeavyDoorNear View = new();
    public static Painting Ground { get; } = View.Background("heavy-door-near");
    public static Painting Frame { get; } = View.Part("frame-in-the-door");
    public static Painting Leaf { get; } = View.Part("door-that-gives-way");

    protected override void Build(Set set)
    {
        set.Put(HeavyDoor, 0, 128, -8);
        // Leaf and frame stand at the same point (0, -6, 4), so only one of them should be shown
        // at a time; the steps in AtHeavyDoor see to that.
        set.Apart("door-that-gives-way", new(c =>
        {
            c.Block(Makings.Brass.Lit(-0.14f), new(0, 0, 0), new(72, 56, 4), 1.4f);
            c.Block(Leather.Lit(0.1f), new(0, 0, 1.4f), new(64, 48, 4), 1);
            using (c.At(0, -3, 3.6f, 0, 0, 38, 0.3f))
                c.Cut(Makings.Brass.Lit(0.1f) with { Glow = 0.14f }, Engraving.SwallowOutline, 9, 2);
            c.Raise(Makings.Brass.Lit(0.2f), "PUSH", new(0, 19, 3.6f), 7, 0.8f);
        }), 0, -6, 4);
        set.Apart("frame-in-the-door", SwallowsFrame, 0, -6, 4, scale: 1.2f);
    }
}
