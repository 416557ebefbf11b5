using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11.S1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Four snails and four leaves. None creeps to the right, and none crosses a trail.</summary>
public sealed class SnailsBoard : PuzzleDesign
{
    private const float Cell = 124;

    private static readonly WayMap Slate = WayMap.Cells(new(258, 120), Cell,
        "c.d...#",
        "....B.C",
        ".b...D.",
        ".a.#A..",
        ".#.#.#.",
        ".......");

    internal static readonly (string Sign, SKColor Shell)[] Snails =
        [("sun", new(240, 186, 70)), ("moon", new(110, 150, 226)), ("round-star", new(214, 84, 92)), ("drop", new(96, 186, 150))];

    private static readonly Painting Plate = BoardPlate.Of("snails-board-plate", MuseumLight.Hall, p =>
    {
        var slate = p.Frame(new SKRect(150, 10, 1110, 850), Material.Oak, 40);
        p.Shape(slate, new(new(88, 100, 112), Grain.Stone), depth: 0.3f);
        foreach (var at in Slate.Places)
            using (var cell = Paths.Circle(at.X, at.Y, 50))
                p.Line(cell, new SKColor(226, 232, 226).Fade(0.22f), 4);
        foreach (var (column, row) in new[] { (6, 0), (3, 3), (1, 4), (3, 4), (5, 4) })
            p.Ball(258 + column * Cell, 120 + row * Cell, 44, Material.Granite.Of(new(150, 148, 160)));
        for (var i = 0; i < Snails.Length; i++)
        {
            var at = Slate.PlaceOf((char)('a' + i));
            using var leaf = Paths.Parse("M-6 52C-58 34 -62 -26 4 -60C60 -34 58 32 8 54L10 64L-2 64Z", at.X, at.Y);
            p.Form(leaf, new(new(104, 168, 92), Grain.Leather, 1, 0.4f), 3, 4);
            p.Print($"game-icons:{Snails[i].Sign}", at.X, at.Y, 54, Snails[i].Shell.Lit(0.3f));
        }
    });

    private static readonly Painting Slime = Cutout.Of("snails-board-slime", 120, 120, p =>
    {
        using var trail = Paths.Circle(60, 60, 44);
        p.SoftFill(trail, new SKColor(226, 240, 255).Fade(0.6f), 9);
        foreach (var (x, y) in new[] { (40f, 50f), (74, 40), (62, 78) })
            p.Ball(x, y, 5, new(SKColors.White, Grain.None));
        p.Shining(Paths.Circle(60, 60, 56), 0.6f);
    }, brightness: 1);

    public SnailBoard Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<SnailBoard>();
        (Board.AudioManager, Board.WinSound, Board.MoveSeconds) =
            (Audio(HouseSounds.WaterDrop), Use(InterfaceSounds.Star3), 0.45f);
        for (var i = 0; i < Slate.Places.Count; i++)
            Board.Slime.Add(Unlit($"slime {i}", Slime, Slate.Places[i]));
        Nodes(Slate, Cell - 10, Knobs.Halo("snails-board-open", 80, new(200, 255, 190)));
        foreach (var (i, stop) in Field.AllBelow<Stop>(includeHidden: true).Index())
            stop.Ways.RemoveAll(to => Slate.Places[to].X > Slate.Places[i].X);
        for (var i = 0; i < Snails.Length; i++)
        {
            var snail = Put($"snail {i}", Snail(i), Slate.PlaceOf((char)('A' + i)), takesHits: true).Object.Add<Walker>();
            (snail.Home, snail.Answer) = (Slate.Find((char)('A' + i)), Slate.Find((char)('a' + i)));
            Glows(snail, Knobs.Halo("snails-board-picked", 110, new(255, 214, 130)));
        }
    }

    private static Painting Snail(int number) => Cutout.Of($"snails-board-{number}", 120, 120,
        p => p.Put(MuseumClay.Snail(number), 60, 104, 88, Footing.Free), brightness: 1);
}
