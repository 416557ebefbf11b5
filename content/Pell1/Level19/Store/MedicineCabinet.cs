using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_19;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private Puzzle pills = null!;

    /// <summary>Something rolls behind its glass. With a light in the ring below, one sees what.</summary>
    private void AtMedicineCabinet()
    {
        var cabinet = ZoomShot(19, store.Area("medicine cabinet", StoreRoom.MedicineAt), MedicineCabinet.Ground);
        var plateAfar = store.Part(StoreRoom.CabinetPlate);
        var light = StepsIn(16, cabinet, inOrder: true);
        Thing[] bottles = [cabinet.Collectable(GreenBottle, MedicineCabinet.Green).Hidden(), cabinet.Collectable(RedBottle, MedicineCabinet.Red).Hidden(), cabinet.Collectable(BlueBottle, MedicineCabinet.Blue).Hidden()];
        var dark = cabinet.Part(MedicineCabinet.Unlit);
        var glass = cabinet.Part(MedicineCabinet.Lit).Hidden();
        var torch = cabinet.Part(MedicineCabinet.TorchIn).Hidden();
        var plate = cabinet.Part(MedicineCabinet.Plate);
        Thing[] screws = [.. MedicineCabinet.Screws.Select(look => cabinet.Part(look))];
        light.Drop(Screwdriver, plate).Says(Line(11)).Sounds(HouseSounds.LockNotch).Plays(2.2f, clip =>
        {
            foreach (var (i, screw) in screws.Index())
                clip.Turn(screw, -300, i * 0.3f, i * 0.3f + 0.4f).Shift(screw, i % 2 * 60 - 30, -420, i * 0.3f + 0.4f, i * 0.3f + 0.8f, Ease.InQuad).Vanish(screw, i * 0.3f + 0.6f, i * 0.3f + 0.8f);
            clip.Turn(plate, 24, 1.3f, 1.5f).Shift(plate, 0, -420, 1.5f, 1.9f, Ease.InQuad).Vanish(plate, 1.8f, 1.9f).At(1.9f, Sound(HouseSounds.MetalClang).Play);
        }).Hides(plateAfar);
        light.Drop(Torch, MedicineCabinet.Ring).Says(Line(12)).Refuses(Line(7), EmptyTorch).Sounds(HouseSounds.LampOn)
            .Plays(1.2f, clip => clip.Appear(torch, 0, 0.2f).Appear(glass, 0.5f, 1.1f)).Hides(dark);
        StepsIn(11, cabinet).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Show(bottles[0]).Show(bottles[1]).Show(bottles[2]).Vanish(glass, 0.2f, 0.9f));
        store.FromAfar(685, 227, width: 545, [.. bottles, dark, glass, torch]);
        pills = Puzzle(2, glass, PillsBoard.Ground, new PillsBoard()).Tips("Pell_L19_Tip_Pills", "Pell_L19_Tip_Pills_2").AgainstTheClock(180, script.AskedAtPuzzle2);
        pills.Says(pills.Manager.OnPuzzleOpened, "Pell_L19_Tip_Pills");
        pills.Solved.Calls(script.Solve, LevelManager_19.PillsSolved);
        script.bg2_Puzz_ChallengeScript = pills.Limits;
    }
}

/// <summary>A round maze that turns by quarters. Three pills roll, and each dimple that one of them touches lights up.</summary>
public sealed class PillsBoard : PuzzleDesign
{
    private const int Cell = 92, Side = 6 * Cell, Round = 816;

    /// <summary># is a wall, o a pill, * a dimple.</summary>
    internal static readonly string[] Maze = ["..#...", "...**.", "...#o.", "....##", "o.#...", "o#..*#"];

    /// <summary>The door of the cabinet, with the torch behind it.</summary>
    public static Painting Ground { get; } = BoardPlate.Of("pills-ground", StoreView.Light, p =>
    {
        p.Shape(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), MedicineCabinet.Enamel, depth: 0);
        p.Plate(Paths.Rect(16, 12, 1228, 836), MedicineCabinet.Enamel.Lit(0.06f), 44, 8);
        foreach (var (x, y) in new[] { (76, 72), (1184, 72), (76, 788), (1184, 788) })
            p.Ball(x, y, 17, Material.Steel);
        using var well = Paths.Circle(CloseUp.Width / 2f, CloseUp.Height / 2f, Round / 2f + 8);
        p.Fill(well, new SKColor(30, 34, 52));
        p.Sink(well, 9);
        p.Later(q => q.Glow(630, 430, 470, new(255, 206, 110), 0.3f));
    });

    private static readonly Painting Plate = Cutout.Piece("maze-plate", Round, Round, p =>
    {
        const float middle = Round / 2f, from = middle - Side / 2f;
        using (var rim = Paths.Circle(middle, middle, middle - 2))
            p.Form(rim, StoreClay.Metal, 16);
        using (var disc = Paths.Circle(middle, middle, middle - 24))
        {
            p.Fill(disc, new SKColor(222, 178, 100));
            p.Shining(disc, 0.5f);
        }
        for (var i = 0; i < 12; i++)                                // notches, to show that it turns
            using (p.At(middle, middle, i * 30))
                p.Ball(0, -middle + 13, i % 3 == 0 ? 8 : 4, Material.Brass);
        p.Form(Paths.Rect(from - 10, from - 10, Side + 20, Side + 20), StoreClay.Metal.Lit(-0.1f), 10);
        p.Fill(Paths.Rect(from, from, Side, Side), new SKColor(234, 206, 150), 8);
        for (var y = 0; y < 6; y++)
            for (var x = 0; x < 6; x++)
                if (Maze[y][x] == '#')
                    p.Form(Paths.Rect(from + x * Cell + 3, from + y * Cell + 3, Cell - 6, Cell - 6), Glaze(new(96, 122, 160)), 15);
    }, brightness: 1);

    private static readonly Painting
        Open = Cutout.Piece("maze-cell", 20, 20, p => p.Fill(Paths.Circle(10, 10, 4), new SKColor(176, 136, 84)), brightness: 1),
        Rivet = Cutout.Piece("maze-rivet", 40, 40, p => p.Ball(20, 20, 9, StoreClay.Metal), brightness: 1),
        Hollow = Cutout.Piece("maze-dimple", 90, 90, p =>
        {
            using var hole = Paths.Circle(45, 45, 31);
            p.Fill(hole, new SKColor(226, 186, 112));
            p.Sink(hole, 6);
            p.Cut("paw-print", 45, 45, 38, new SKColor(188, 140, 76));
        }, brightness: 1),
        Shines = Cutout.Piece("maze-dimple-lit", 90, 90, p =>
        {
            using var hole = Paths.Circle(45, 45, 33);
            p.Fill(hole, new SKColor(96, 214, 132));
            p.Shining(hole, 0.8f);
            p.Cut("paw-print", 45, 45, 42, new SKColor(240, 255, 240));
            p.Later(q => q.Glow(45, 45, 45, new(90, 240, 140), 0.6f));
        }, brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<TiltBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_19.PillsSolved, Audio(HouseSounds.GearTurns, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        var plate = Put("maze", Plate, new(CloseUp.Width / 2f, CloseUp.Height / 2f), takesHits: true);
        board.Plate = plate.Object.Add<MazePlate>();
        var cells = Maze.SelectMany((row, y) => row.Select((mark, x) => (Mark: mark, Place: new SKPoint((Round - Side) / 2f + (x + 0.5f) * Cell, (Round - Side) / 2f + (y + 0.5f) * Cell)))).ToList();
        foreach (var (i, (mark, place)) in cells.Index())
            Put($"cell {i}", mark == '#' ? Rivet : Open, place, on: plate.Object).Object.Add<MazeCell>().IsWall = mark == '#';
        foreach (var (i, (mark, place)) in cells.Index().Where(cell => cell.Item.Mark == '*'))
        {
            var dimple = Put($"dimple {i}", Hollow, place, on: plate.Object).Object.Add<Dimple>();
            (dimple.Cell, dimple.Light) = (i, Unlit("light", Shines, new(45, 45), dimple.Object));
        }
        foreach (var (number, (i, (_, place))) in cells.Index().Where(cell => cell.Item.Mark == 'o').Index())
            Put($"pill {i}", Pill0(number), place, on: plate.Object).Object.Add<Pill>().Home = i;
        Button(Knobs.Turning("pills-left", 120, Knobs.Claret, isClockwise: false), new(112, 430)).Clicked.Calls(board.Plate.TurnBack);
        Button(Knobs.Turning("pills-right", 120, Knobs.Claret, isClockwise: true), new(1148, 430)).Clicked.Calls(board.Plate.Turn);
    }

    /// <summary>As round as an eye, so that it looks the same however the maze is turned.</summary>
    private static Painting Pill0(int number) => Cutout.Piece($"maze-pill-{number}", 84, 84, p =>
    {
        var colour = new SKColor[] { new(236, 92, 88), new(88, 156, 236), new(168, 112, 220) }[number];
        p.Ball(42, 42, 36, Glaze(colour));
        using var half = Paths.Circle(42, 42, 20);
        p.Form(half, Glaze(colour.Lit(0.5f)), 6);
    }, brightness: 1);
}

/// <summary>White enamel, a heart, and a round window that shows nothing, and shows it well.</summary>
internal sealed class MedicineCabinet() : StoreView(960, 460, Centimetre, above: 0, far: 400)
{
    private const float Centimetre = 5.2f, Foot = 82, WindowAt = Foot - 91;

    public static readonly Material Enamel = Glaze(new(176, 192, 204));

    private static readonly MedicineCabinet View = new();
    public static Painting Ground { get; } = View.Background("medicine-cabinet-near");
    public static Painting Unlit { get; } = View.Part("frosted-glass");
    public static Painting Lit { get; } = View.Part("frosted-glass-lit");
    public static Painting Plate { get; } = View.Part("plate-of-the-cabinet");
    public static Painting[] Screws { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"screw-of-the-cabinet-{i}"))];
    public static Painting TorchIn { get; } = View.Part("torch-in-the-ring");
    public static Painting Green { get; } = View.Part("green-bottle");
    public static Painting Red { get; } = View.Part("red-bottle");
    public static Painting Blue { get; } = View.Part("blue-bottle");

    /// <summary>Where the light belongs.</summary>
    public static SKRectI Ring { get; } = SKRectI.Create(530, 660, 200, 160);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Enamel, new(0, Foot - 84, -10), new(118, 176, 30), 6);
            c.Ball(Enamel, new(0, WindowAt, 8), new Vector3(39, 39, 24), cut: true);
        });
        set.Shape(c =>
        {
            c.Ring(StoreClay.Metal, new(0, WindowAt, 5), 40, 3.2f);
            c.Block(StoreClay.Metal.Lit(0.1f), new(0, WindowAt + 21, -5), new(66, 2.4f, 16), 0.5f);
            c.Ring(Brass, new(0, Foot - 23, 6), 8.6f, 2);
            c.Ball(new(new(38, 44, 62), Grain.None), new(0, Foot - 23, 5), new Vector3(7.6f, 7.6f, 1));
            c.Sign(Glaze(new(214, 74, 72)), "paw-heart", new(0, Foot - 155, 5), 20, 1.6f);
            c.Gauge(Brass, White, new(-38, Foot - 27, 6), 9);
            for (var i = 0; i < 4; i++)        // it breathes out
                c.Block(Enamel.Lit(-0.4f), new(38, Foot - 34 + i * 5, 5), new(20, 2, 1), 0.8f);
            c.Bolts(StoreClay.Metal, new(0, Foot - 84, 5), 108, 164, 1.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Ring(StoreClay.Metal, new(side * 42, Foot - 156, 5), 6, 1.4f);
                c.Ball(new(new(255, 104, 90), Grain.None) { Glow = 0.5f }, new(side * 42, Foot - 156, 5), new Vector3(5, 5, 2.4f));
                c.Block(Brass, new(side * 54, WindowAt + 30, 5), new(6, 13, 3), 1.4f);
            }
        });
        set.Put(Finds.Syringe, -15, WindowAt + 20, -11, roll: 51, scale: 1.25f);
        set.Put(Stock.Jar(new(226, 140, 150), new(244, 236, 214)), -27, WindowAt + 20, -8, 14, scale: 0.7f);
        set.Put(Stock.Jar(new(236, 196, 104), new(110, 170, 160)), 28, WindowAt + 20, -9, -14, scale: 0.7f);
        set.Apart("green-bottle", StoreFinds.GreenBottle, -15, WindowAt + 20, -3, 8, scale: 1.2f);
        set.Apart("red-bottle", StoreFinds.RedBottle, 4, WindowAt + 20, -3, -6, scale: 1.1f);
        set.Apart("blue-bottle", StoreFinds.BlueBottle, 19, WindowAt + 20, -2, 4, scale: 1.2f);
        set.Apart("frosted-glass", new(c => Glass0(c, isLit: false)), 0, WindowAt, 3);
        set.Apart("frosted-glass-lit", new(c => Glass0(c, isLit: true)), 0, WindowAt, 3);
        set.Apart("torch-in-the-ring", new(c =>
        {
            using (c.At(0, 0, 5, 0, -90, 0, 1.8f))           // as deep as it goes
                StoreFinds.TorchWith(c, isLit: true);
        }), 0, Foot - 23, 9);
        set.Apart("plate-of-the-cabinet", new(c =>
        {
            c.Block(StoreClay.Metal.Lit(0.08f), default, new(37, 23, 2), 1.6f);
            c.Sign(Glaze(new(96, 70, 130)), "flashlight", new(0, 0, 1), 13, 0.7f);
        }), 0, Foot - 23, 9);
        for (var i = 0; i < 4; i++)
            set.Apart($"screw-of-the-cabinet-{i}", new(c => c.Screw(default, 1.7f)), i % 2 * 30 - 15, Foot - 31 + i / 2 * 16, 10.6f);
    }

    /// <summary>As long as it is dark behind it, it is only a window. Then a maze throws its shadow on it.</summary>
    private static void Glass0(Clay c, bool isLit)
    {
        Material dark = new(new(126, 152, 160), Grain.Paper, 0.4f, 0.3f, 0.3f), light = new(new(255, 226, 150), Grain.None) { Glow = 0.5f }, shadow = new(new(150, 112, 84), Grain.None);
        c.Ball(isLit ? light : dark, default, new Vector3(39, 39, 1.6f));
        if (!isLit)
        {
            foreach (var (x, y, size) in new[] { (-12f, -8f, 5f), (9, 14, 5), (15, -10, 5) })       // something round leans on it
                c.Ball(dark.Lit(-0.3f), new(x, y, 1), new Vector3(size, size, 0.8f));
            foreach (var (x, wide) in new[] { (-20f, 7f), (-8, 2.4f) })        // the lamp of the store, on wet glass
                c.Cut(dark.Lit(0.3f), FormattableString.Invariant($"M{x} 16L{x + 20} -26L{x + 20 + wide} -26L{x + wide} 16Z"), 3.8f, 0.2f);
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Ball(Material.Water with { Clear = 0.3f }, new(sin * (14 + i * 1.3f), cos * (14 + i * 1.3f), 1.2f), new Vector3(0.9f + i % 3 * 0.4f, 1.2f + i % 3 * 0.6f, 0.8f));
            }
            return;
        }
        for (var y = 0; y < 6; y++)
            for (var x = 0; x < 6; x++)
                switch (PillsBoard.Maze[y][x])
                {
                    case '#':
                        c.Block(shadow, new(x * 8.6f - 21.5f, y * 8.6f - 21.5f, 1.5f), new(7.8f, 7.8f, 1), 1);
                        break;
                    case 'o':
                        c.Ball(shadow.Lit(0.1f), new(x * 8.6f - 21.5f, y * 8.6f - 21.5f, 1.4f), new Vector3(3.2f, 3.2f, 0.8f));
                        break;
                }
        c.Rod(shadow, 0.8f, 0.8f, 0, new(-26.4f, -26.4f, 1.4f), new(26.4f, -26.4f, 1.4f), new(26.4f, 26.4f, 1.4f), new(-26.4f, 26.4f, 1.4f), new(-26.4f, -26.4f, 1.4f));
    }
}
