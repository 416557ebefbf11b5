/*
 * Wires the doll's house and paints it in three ways: in the room, from near, and its game from
 * nearer still. In AtDollsHouse three figures are dropped on their places, a puzzle of revolving
 * doors follows, and an automatic step opens the cupboard on the medicine chest. The script gets
 * the puzzle and the objects around it at the end, so these must be made first. One index, 0 to 2,
 * ties together a figure's place, its picture in both views and the colour of its ring.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtDollsHouse()
    {
        var house = ZoomShot(33, surgery.Area("doll's house", 1444, 404, 252, 336), DollsHouse.Ground);
        house.Opened.Calls(script.DollsHouseOpened);
        var steps = StepsIn(19, house);
        var openInRoom = surgery.Part(SurgeryRoom.HouseOpen).Hidden();
        // Hidden until the doors open, or it would speak of the cupboard's contents while they are
        // still shut in.
        var rest = house.Area("what stays in the cupboard", 230, 240, 800, 460).Says(Line(76)).Hidden();
        var chest = house.Collectable(Chest, DollsHouse.Chest).Hidden();
        var shut = house.Part(DollsHouse.Shut);
        var hospital = house.Group("figures of the game");
        // ToList makes the parts now, and once. Left lazy, the query could not be indexed in the
        // loop below, and going through it again for the script would make further parts.
        var figures = DollsHouse.Figures.Select(figure => hospital.Part(figure).Hidden()).ToList();
        var won = hospital.Part(DollsHouse.Won).Hidden();
        var places = ZoomShot(34, house.Area("game", 410, 345, 440, 455), GamePlaces.Ground);
        // Covers the same rectangle as the trigger of `places`. No step here shows it or `won`:
        // both are handed to the script below. The puzzle opens from it, and the automatic step
        // hides it for good measure when the doors open.
        var ready = house.Area("game with its figures", 410, 345, 440, 455).Hidden();
        // The chest is there from the start of the clip, behind the shut doors, which begin to
        // fade at 0.4 s. The figures vanish with them because they belong to the `hospital` group.
        // At the end the room gets its open cupboard too.
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(chest).Vanish(shut, 0.4f).Vanish(hospital, 0.4f))
            .Hides(ready).Shows(rest, openInRoom);

        var drops = StepsIn(31, places);
        // The three steps take the same item and differ only by place. Step i uncovers the figure
        // in this view and its twin, figures[i], in the view of the whole house, so both lists
        // must keep the same order.
        for (var i = 0; i < GamePlaces.Figures.Count; i++)
        {
            var figure = places.Part(GamePlaces.Figures[i]).Hidden();
            // The save string is added when the step starts, not when its clip ends. For i = 0 it
            // is PuzzlePiece1; these strings end up in save data, so renaming them cuts the tie to
            // saves already made.
            drops.Drop(Figure, GamePlaces.Figures[i]).Says(Line(39)).Sounds(InterfaceSounds.WoodKnock)
                .Plays(0.4f, clip => clip.Appear(figure)).Shows(figures[i])
                .Started.Calls(Hub.AddCustomStringToSaveData, $"PuzzlePiece{i + 1}").Calls(script.PuzzlePiecesDrop);
        }
        var board = new RevolvingDoors();
        doors = Puzzle(2, ready, GamePlaces.Ground, board)
            .Tips("Pell_L2_Hint_Doors", "Pell_L2_Hint_Doors_2", TipPages.DoorsFree, TipPages.DoorsPaid)
            .Allows(30);
        doors.Says(doors.Manager.OnPuzzleOpened, Line(109)).Says(board.Board.Blocked, Line(79));
        doors.Manager.HintUniqueID = 171;
        // The script works with these objects directly: the puzzle's manager and open button, the
        // figures in index order, and the picture of the solved game.
        doors.Solved.Calls(script.Puzzle2Completed);
        (script.puzzle_2, script.PuzzleZoomOpenButton) = (doors.Manager, places.Trigger.Object);
        (script.PuzzleOpenButton, script.OnTheirPlaces, script.InTheHospital) =
            ([ready], [.. figures.Select(figure => figure.Object)], won.Object);
        DropsInTheChest();
    }
}

/// <summary>The cupboard like a doll's house. Father's game is its lock; the medicine stands behind it.</summary>
internal sealed class DollsHouse() : SmallSet(SurgeryLight.Surgery, centimetre: 12, above: 6, far: 150)
{
    /// <summary>The middle of the game on the doors, and one of its rooms.</summary>
    private const float GameY = 9, Cell = 10.6f;

    /// <summary>
    /// Stands above the paintings because static initialisers run in textual order and those below
    /// need it.
    /// </summary>
    private static readonly DollsHouse View = new();
    public static Painting Ground { get; } = View.Background("dolls-house");
    public static Painting Chest { get; } = View.Part("dolls-house-chest");
    public static Painting Shut { get; } = View.Part("dolls-house-shut", new SKRectI(60, 140, 1200, 860));

    /// <summary>The small figures on their places, and where they stand when the game is won.</summary>
    public static IReadOnlyList<Painting> Figures { get; } =
        [.. Enumerable.Range(0, 3).Select(i => View.Part($"dolls-house-figure-{i + 1}"))];
    public static Painting Won { get; } = View.Part("dolls-house-won");

    /// <summary>As it stands in the surgery.</summary>
    public static Sculpture InRoom(bool isOpen) => new(c =>
    {
        // Y grows downwards. The feet at the end of this method reach 64, so lifting the whole by
        // 64 sets them at 0, the level the cupboard is placed on.
        using var there = c.At(0, -64, 8);
        Case(c);
        Roof(c);
        if (isOpen)
        {
            Board(c);
            // The leaf runs from 0 to 34 away from its own origin at 35, so the turn swings it
            // about its hinge edge. The factor `side` mirrors place and turn for the other leaf.
            foreach (var side in new[] { -1, 1 })
                using (c.At(side * 35, 16, 10, turn: side * -72))
                    c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), new(side * 17, 0, 0), new(34, 72, 3), 1.2f);
        }
        else
            using (c.At(0, 0, 10))
                Doors(c);
        foreach (var x in new[] { -32f, 32 })
            c.Rod(SurgeryMaterials.Chrome, 2, 2, 0, new(x, 54, 0), new(x, 64, 0));
    });

    protected override void Build(Set set)
    {
        set.TiledWall(-52, 60, -30, 170, 13);
        set.Shape(Case);
        set.Shape(Board);
        set.Shape(Roof);
        // The shelf of Board has its top at 23.6 - 1.3 = 22.3, so what stands on it is put at
        // 22.4. Change the two together.
        set.Put(Finds.Capsules, -24, 22.4f, -4, 20, scale: 0.9f);
        set.Put(Finds.Soap, 25, 22.4f, 0, -16, scale: 0.8f);
        set.Put(Finds.Thermometer, 20, 22.4f, -10, -10);
        set.Apart("dolls-house-chest", OriskasThings.MedicineChest, -2, 22.4f, -3, 8, scale: 1.55f);
        set.Apart("dolls-house-shut", new(Doors), 0, 0, 10);
        // At the start figure i stands in room 6 + i, the bottom row, where Doors paints the ring
        // of the same index.
        for (var i = 0; i < 3; i++)
            set.Apart($"dolls-house-figure-{i + 1}", Figure(i, 6 + i), 0, 0, 0);
        set.Apart("dolls-house-won", new(c =>
        {
            // Index gives the figure's number, and the value is the room it ends in. The picture
            // takes this from the puzzle itself and so follows any change to its solution.
            foreach (var (number, room) in RevolvingDoors.Won.Index())
                c.Put(Figure(number, room));
        }), 0, 0, 0);
    }

    private static void Case(Clay c)
    {
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.16f), new(0, 17, -8), new(76, 84, 34), 1.6f);
        // Cuts the hollow. It runs from -19 to 15 in depth and the case from -25 to 9, so the
        // front is open and a back wall 6 thick is left.
        c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.4f), new(0, 12, -2), new(67, 62, 34), 1, cut: true);
    }

    private static void Board(Clay c) => c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), new(0, 23.6f, -6), new(66.6f, 2.6f, 28), 0.7f);

    /// <summary>Shingles that reach over the doors, and Father's swallow.</summary>
    private static void Roof(Clay c)
    {
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.24f), new(0, -20.4f, 4), new(88, 3, 30), 1);
        // Row r has 10 - r shingles: ten in row 0, nine in row 1, three in row 7. Odd rows are
        // shifted by 4.6, half a shingle, so the joints are staggered and the roof narrows evenly
        // on both sides.
        for (var row = 0; row < 8; row++)
            for (var i = row / 2; i < 10 - (row + 1) / 2; i++)
                using (c.At(-42.4f + i * 9.2f + row % 2 * 4.6f, -23 - row * 6, 19 - row * 4.6f, nod: -36))
                    c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.1f - (i * 3 + row * 5) % 4 * 0.04f), default,
                        new(8.8f, 9.4f, 2), 1.3f);
        using (c.At(0, -26.6f, 20.4f, nod: -36, scale: 1.3f))
            c.Swallow(Material.Brass);
    }

    private static void Doors(Clay c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The three layers shrink and step forward by 0.4 at a time, so a thin pink line of
            // 1.2 stays visible round the inner panel. The leaves begin 0.2 from the middle, which
            // leaves a gap between them.
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), new(side * 17.4f, 16, 0), new(34.4f, 72, 3), 1.2f);
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.1f), new(side * 17.4f, 16, 0.9f), new(29, 64, 2), 1);
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.08f), new(side * 17.4f, 16, 1.3f), new(26.6f, 61.6f, 2), 1);
            c.Ball(Material.Brass, new(side * 3.6f, 30.4f, 3.6f), 1.7f);
            foreach (var y in new[] { -12f, 28 })
                c.Rod(Material.Brass, 1, 1, 0, new(side * 35, y - 3, 1), new(side * 35, y + 3, 1));
        }
        c.Block(Material.Oak.Lit(0.05f), new(0, GameY, 3), new(36, 36, 3.4f), 1.4f);
        for (var room = 0; room < 9; room++)
        {
            var at = Room(room);
            c.Block((room % 2 == 0 ? SurgeryMaterials.MintEnamel : SurgeryMaterials.PinkEnamel).Lit(-0.2f), at with { Z = 4.6f },
                new(Cell - 1, Cell - 1, 0.8f), 0.6f);
            if (room == 2)
            {
                // Here the depth of 10 from Room counts: 10 - 4.6 = 5.4, just before the tile's
                // face at 5. The tiles and rings set their own Z instead.
                c.Block(Makings.White, at + new Vector3(0, 1, -4.6f), new(7, 3, 1.6f), 0.6f);
                c.Block(Makings.Glaze(Makings.Red), at + new Vector3(1.2f, 0.6f, -4), new(4.6f, 3, 1.6f), 0.6f);
            }
            if (room >= 6)
            {
                c.Ring(Makings.Glaze(Patients.Rings[room - 6]), at with { Z = 5.2f }, 2.9f, 0.55f);
                c.Ball(Makings.Glaze(Patients.Rings[room - 6].Lit(0.2f)), at with { Z = 5 }, new Vector3(2.9f, 2.9f, 0.3f));
                c.Heart(Makings.White, at with { Z = 5.3f }, 1.3f);
            }
        }
    }

    /// <summary>
    /// Rooms are numbered from the top left, row by row: 0 is at (-10.6, -1.6), 4 in the middle at
    /// (0, 9), 8 at (10.6, 19.6).
    /// </summary>
    private static Vector3 Room(int number) => new((number % 3 - 1) * Cell, GameY + (number / 3 - 1) * Cell, 10);

    /// <summary>
    /// Number and room come in as parameters, so a sculpture keeps its own pair although it is made
    /// in a loop. Depth 18 puts the figure in front of the tiles, whose face is at 15 once the
    /// doors are moved forward by 10.
    /// </summary>
    private static Sculpture Figure(int number, int room) => new(c =>
    {
        var at = Room(room);
        using (c.At(at.X, at.Y + 4, 18, scale: 0.56f))
            c.Put(Patients.Of(Patients.Rings[number]));
    });
}

/// <summary>Father's game from near: three places at its foot, each with a ring round it. Whoever is put there wears the
/// ring.</summary>
internal sealed class GamePlaces() : SmallSet(SurgeryLight.Surgery, centimetre: 12, above: 16, far: 130)
{
    private const float Floor = 24, Wide = 31;

    private static readonly GamePlaces View = new();
    public static Painting Ground { get; } = View.Background("game-places");
    public static IReadOnlyList<Painting> Figures { get; } =
    [
        View.Part("game-places-figure-1"), View.Part("game-places-figure-2"), View.Part("game-places-figure-3"),
    ];

    protected override void Build(Set set)
    {
        var oak = Material.Oak.Lit(0.02f);
        set.Shape(c =>
        {
            // Two rows of three: 0 to 2 above, 3 to 5 below. With an odd number in a row, i % 2
            // gives a chequered pattern, and the lower row gets the colours of rooms 6 to 8 on the
            // doors.
            for (var i = 0; i < 6; i++)
            {
                var (x, y) = ((i % 3 - 1) * Wide, i < 3 ? Floor - 36 : Floor);
                c.Block((i % 2 == 1 ? SurgeryMaterials.MintEnamel : SurgeryMaterials.PinkEnamel).Lit(-0.2f),
                    new(x, y - 16, -13), new(Wide, 34, 2), 0.3f);
                c.Block((i % 2 == 1 ? SurgeryMaterials.PinkEnamel : SurgeryMaterials.CreamEnamel).Lit(-0.2f),
                    new(x, y + 0.8f, 0), new(Wide, 1.6f, 26), 0.3f);
            }
            // Times Wide these are -46.5, -15.5, 15.5 and 46.5, the edges of the three columns.
            foreach (var x in new[] { -1.5f, -0.5f, 0.5f, 1.5f })
                c.Block(oak, new(x * Wide, Floor - 34, 0), new(2.6f, 74, 27), 0.9f);
            foreach (var y in new[] { Floor + 3, Floor - 33.6f })
                c.Block(oak.Lit(-0.05f), new(0, y, 0.4f), new(Wide * 3 + 3, 3.4f, 28), 0.9f);
            c.Block(oak.Lit(-0.1f), new(0, Floor + 12, 4), new(Wide * 3 + 10, 14, 24), 1.4f);
            using (c.At(0, Floor + 11, 16.4f, scale: 1.2f))
                c.Swallow(Material.Brass);
            // Ring, rug and heart use the same x and depth as the figure with the same index
            // below, so that it stands in its ring.
            for (var i = 0; i < 3; i++)
            {
                var x = (i - 1) * Wide;
                c.Hoop(Makings.Glaze(Patients.Rings[i]), Floor - 0.4f, 7.4f, 1.1f, x, 3);
                c.Ball(Makings.Glaze(Patients.Rings[i].Lit(0.2f)), new(x, Floor, 3), new Vector3(7.4f, 0.5f, 7.4f));     // a rug, not a hole
                using (c.At(x, Floor - 0.5f, 3, nod: -90))
                    c.Heart(Makings.White, default, 3.6f);
                c.Block(Makings.White, new(x, Floor - 21, -11.8f), new(13, 11, 0.8f), 0.4f);       // a window in each room
                foreach (var side in new[] { -1, 1 })
                    c.Block(Makings.Glaze(new(120, 186, 222)), new(x + side * 2.9f, Floor - 21, -11.4f), new(4.8f, 9, 0.8f), 0.2f);
            }
        });
        set.Put(new(c =>
        {
            c.Block(Makings.White, new(0, -3, 0), new(18, 3, 10), 1);
            c.Block(Makings.Glaze(Makings.Red), new(2.4f, -4, 0), new(13, 3.4f, 10.4f), 1.2f);
            c.Ball(Makings.White, new(-6.6f, -5, 0), new Vector3(2.4f, 1.4f, 3.6f));
            foreach (var x in new[] { -8.4f, 8.4f })
                c.Block(Material.Oak, new(x, -3.4f, 0), new(1.2f, 7, 10.4f), 0.5f);
        }), Wide, Floor - 35.4f, 3);
        for (var i = 0; i < 3; i++)
            set.Apart($"game-places-figure-{i + 1}", Patients.Of(Patients.Rings[i]), (i - 1) * Wide, Floor - 0.4f, 3,
                6 - i * 5, scale: 1.55f);
    }
}
