using System.Numerics;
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

    private static readonly WayMap Bed = WayMap.Cells(new(258, 120), Cell,
        "c.d...#",
        "....B.C",
        ".b...D.",
        ".a.#A..",
        ".#.#.#.",
        ".......");

    internal static readonly (string Sign, SKColor Shell)[] Snails =
        [("sun", new(240, 186, 70)), ("moon", new(110, 150, 226)), ("round-star", new(214, 84, 92)), ("drop", new(96, 186, 150))];

    /// <summary>A bed with paths of stone, and what grows where no snail can go.</summary>
    private static readonly Painting Plate = BoardPlate.Of("snails-board-plate", Mood.Board, p =>
    {
        var bed = p.Frame(new SKRect(150, 10, 1110, 850), Material.Oak, 40);
        p.Shape(bed, new(new(104, 146, 88), Grain.Stone, 1, 0.5f), depth: 0.4f);
        var dice = p.Dice(new SKRect(0, 0, 11, 11));
        using (p.Inside(bed))
            for (var i = 0; i < 260; i++)
                p.Ball(dice.Between(190, 1070), dice.Between(50, 810), dice.Between(2, 6), new(new SKColor(118, 162, 94).Lit(dice.Between(-0.3f, 0.2f)), Grain.None));
        foreach (var (from, at) in Bed.Places.Index())
            foreach (var to in Bed.Places.Skip(from + 1).Where(to => SKPoint.Distance(at, to) < Cell * 1.1f))
                using (var path = Paths.Parse(FormattableString.Invariant($"M{at.X} {at.Y}L{to.X} {to.Y}")))
                    p.Line(path, new(196, 160, 118), 50);
        foreach (var at in Bed.Places)
            p.PutAt(Flagstone((int)(at.X + at.Y) % 3), at.X, at.Y, 10, Footing.Lying);
        foreach (var (i, (column, row)) in new[] { (6, 0), (3, 3), (1, 4), (3, 4), (5, 4) }.Index())
            p.PutAt(Growing(i), 258 + column * Cell, 120 + row * Cell, 10, Footing.Lying);
        for (var i = 0; i < Snails.Length; i++)
        {
            var at = Bed.PlaceOf((char)('a' + i));
            p.PutAt(LeafOf(i), at.X, at.Y, 10, Footing.Lying);
        }
    });

    private static Sculpture Flagstone(int kind) => new Sculpture(c =>
    {
        using (c.At(0, 0, 0, turn: kind * 50))
            c.Turned((Material.Sandstone with { Strength = 0.3f }).Of(new SKColor(236, 206, 162).Lit(kind * 0.06f - 0.06f)), "M0 0L5.2 0L5 -1.2L0 -1.4Z", 0.5f);
    }).Seen(0, 90);

    /// <summary>Lettuce, or toadstools.</summary>
    private static Sculpture Growing(int kind) => new Sculpture(c =>
    {
        if (kind % 2 == 0)
        {
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = 4.4f - i * 0.29f;
                c.Ball(Makings.Glaze(new SKColor(128, 190, 84).Lit(i * 0.035f - 0.2f)) with { Gloss = 0.2f }, new(sin * far, -1 - i * 0.3f, cos * far), new Vector3(2.3f, 0.7f, 2.3f));
            }
            return;
        }
        foreach (var (x, z, size) in new[] { (-1.8f, -1f, 3.3f), (2.6f, 1.6f, 2.3f), (-1.6f, 3.4f, 1.6f) })
        {
            c.Ball(Makings.Glaze(Makings.Red), new(x, -3, z), new Vector3(size, size * 0.6f, size));
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Ball(Makings.White, new(x + sin * size * 0.55f, -3 - size * 0.46f, z + cos * size * 0.55f), size * 0.16f);
            }
        }
    }).Seen(0, 90);

    /// <summary>With the sign of its snail.</summary>
    private static Sculpture LeafOf(int snail) => new Sculpture(c =>
    {
        using var flat = c.At(0, -1.6f, 0, nod: -90);
        c.Cut(Makings.Glaze(new(112, 170, 92)) with { Gloss = 0.3f }, "M-0.6 5.6C-6 3.6 -6.6 -2.6 0.4 -6.4C6.4 -3.4 6 3.4 0.8 5.6L1 7L-0.4 7Z", 1, 0.4f);
        c.Bend(Makings.Glaze(new(78, 132, 70)), 0.3f, 0.2f, 0, new(0.2f, 6, 0.6f), new(0, 0, 0.7f), new(0.4f, -5.4f, 0.6f));
        c.Ball(Makings.Glaze(Snails[snail].Shell), new(0, 0, 0.6f), new Vector3(3.5f, 3.5f, 0.5f));
        using (c.At(0, 0, 1.2f))
            c.Cut(Makings.Glaze(new(252, 240, 206)), MuseumClay.Signs[snail], 0.8f, 0.2f);
    }).Seen(0, 90);

    private static readonly Painting Slime = Cutout.Piece("snails-board-slime", 120, 120, p =>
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
        for (var i = 0; i < Bed.Places.Count; i++)
            Board.Slime.Add(Unlit($"slime {i}", Slime, Bed.Places[i]));
        Nodes(Bed, Cell - 10, Knobs.Halo("snails-board-open", 80, new(200, 255, 190)));
        foreach (var (i, stop) in Field.AllBelow<Stop>(includeHidden: true).Index())
            stop.Ways.RemoveAll(to => Bed.Places[to].X > Bed.Places[i].X);
        for (var i = 0; i < Snails.Length; i++)
        {
            var snail = Put($"snail {i}", Snail(i), Bed.PlaceOf((char)('A' + i)), takesHits: true).Object.Add<Walker>();
            (snail.Home, snail.Answer) = (Bed.Find((char)('A' + i)), Bed.Find((char)('a' + i)));
            Glows(snail, Knobs.Halo("snails-board-picked", 110, new(255, 214, 130)));
        }
    }

    private static Painting Snail(int number) => Cutout.Piece($"snails-board-{number}", 144, 120,
        p => p.Put(MuseumClay.Snail(number), 72, 104, 88, Footing.Free), brightness: 1);
}
