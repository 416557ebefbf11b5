using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Eight pairs of mittens on a cloth, and a fox cub who likes wool.</summary>
public sealed class MittensBoard : PuzzleDesign
{
    private const float Unit = 96;

    private static readonly (string Name, Vector2 One, Vector2 Other)[] Pairs =
    [
        ("red", new(-2.9f, 2.9f), new(-3.7f, -2.3f)), ("blue", new(4.5f, -1.3f), new(1.8f, 2.7f)), ("green", new(3.8f, -2.7f), new(-1.6f, 0.2f)), ("yellow", new(3, 0.7f), new(-1.2f, -2.6f)),
        ("striped", new(0, -1.7f), new(-2.3f, -1.6f)), ("dotted", new(-4.8f, 1.5f), new(4.4f, 0.4f)), ("white", new(3.7f, 3), new(-1.3f, 2.2f)), ("violet", new(-3.6f, 0.1f), new(0.8f, 0.8f)),
    ];

    /// <summary>Each leg crosses the cloth another way, and nobody has to wait for long.</summary>
    private static readonly Vector2[] Walk =
        [new(-5.4f, 1.6f), new(5.4f, -1.6f), new(0, -3.6f), new(5.4f, 1.6f), new(-5.4f, -1.6f), new(0, 3.6f), new(-5.4f, 1.6f), new(5.4f, 1.6f), new(5.4f, -1.6f), new(-5.4f, -1.6f)];

    private static readonly Painting Picked = Knobs.Halo("mitten-picked", 136, new(255, 224, 140));

    private static readonly Material Thread = Makings.Cloth(new(196, 220, 246));

    /// <summary>A quilt of wool, and prints of small paws.</summary>
    internal static Painting Cloth { get; } = BoardPlate.Of("mittens-cloth", StationLight.FishStore, p =>
    {
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new(36, 58, 104));
        p.Sculpt((c, plan) =>
        {
            SKColor[] wools = [new(66, 112, 172), new(82, 134, 192), new(58, 98, 158), new(74, 126, 166)];
            for (var i = 0; i < 24; i++)
            {
                var (column, row) = (i % 6, i / 6);
                var (wool, patch) = (wools[(column + row * 3) % 4], SKRect.Create(column * 212 - 6, row * 218 - 6, 213, 219));
                plan.Slab(c, Makings.Cloth(wool), patch, 0, 5, 2.3f);
                foreach (var seam in new[] { 20f, 193 })
                {
                    c.Stitches(Thread, 8, plan.At(patch.Left + seam, patch.Top + 22, 5.1f), plan.At(patch.Left + seam, patch.Top + 198, 5.1f), 0.26f);
                    c.Stitches(Thread, 8, plan.At(patch.Left + 20, patch.Top + seam + 4, 5.1f), plan.At(patch.Left + 194, patch.Top + seam + 4, 5.1f), 0.26f);
                }
                if ((column + row) % 2 == 0)
                    c.Sign(Makings.Cloth(wool.Lit(0.26f)), (column + row * 2) % 3 == 0 ? "snowflake-1" : (column + row * 2) % 3 == 1 ? "pine-tree" : "snowflake-2", plan.At(patch.MidX, patch.MidY, 4.9f), 10, 0.5f);
                else
                    for (var diamond = 0; diamond < 5; diamond++)
                        using (plan.From(c, patch.MidX + (diamond - 2) * 26, patch.MidY, 5))
                            c.Cut(Makings.Cloth(wool.Lit(diamond % 2 == 0 ? 0.22f : -0.2f)), diamond % 2 == 0 ? "M0 -5.4L2.5 0L0 5.4L-2.5 0Z" : "M0 -3L1.4 0L0 3L-1.4 0Z", 0.8f, 0.2f);
            }
            for (var i = 0; i < 15; i++)                                                                     // a button where four patches meet
                plan.Disc(c, Makings.Glaze(new(240, 206, 130)), i % 5 * 212 + 206, i / 5 * 218 + 212, 11, 2.4f, 4, 0.4f);
        });
        // Where a cub has been: everywhere.
        foreach (var (x, y, turn, steps) in new[] { (190f, 300f, 70f, 5), (470, 110, 130, 4), (1090, 190, 200, 5), (700, 700, 60, 5), (250, 620, 20, 4), (960, 520, -40, 4), (560, 560, 100, 3), (1120, 760, -80, 4) })
            using (p.At(x, y, turn, 0.62f))
                for (var i = 0; i < steps; i++)
                    using (p.At(i % 2 * 26 - 13, -i * 70))
                    {
                        p.Fill(Paths.Oval(new SKRect(-6, -4, 6, 8)), new SKColor(176, 208, 244).Fade(0.6f));
                        for (var toe = -1; toe <= 1; toe++)
                            p.Fill(Paths.Circle(toe * 7, -11 + MathF.Abs(toe) * 4, 3), new SKColor(176, 208, 244).Fade(0.6f));
                    }
    });

    private static Painting Mitten(int pair, bool isRight) => Cutout.Piece($"{Pairs[pair].Name}-mitten-{(isRight ? "right" : "left")}", 126, 126,
        p => p.PutAt(new Sculpture(c => c.Mitten(pair, isRight)).Seen(isRight ? -10 : 10, 14), isRight ? 68 : 58, 62, 5.5f, Footing.Free), brightness: 0.95f);

    /// <summary>Two steps of each way, clockwise from the one that leads up.</summary>
    private static IEnumerable<Painting> Steps => new[] { 180f, 132, 84, 42, 0, -42, -84, -132 }.SelectMany((turn, way) => Enumerable.Range(0, 2)
        .Select(step => Cutout.Piece($"cub-trots-{way}-{step}", 170, 210, p => p.PutAt(Critter.Fox.Walking(step).Seen(turn, 34), 85, 140, 2), brightness: 0.95f)));

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_16.MittensSolved, Audio(InterfaceSounds.SmallClick, HouseSounds.Cloth, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        Put(Cloth);
        board.Thread = Field.Cable("thread", Engine.Colour.Hex("#D8493C"), 14);
        foreach (var (pair, (name, one, other)) in Pairs.Index())
            foreach (var (i, place) in new[] { one, other }.Index())
            {
                var mitten = Put($"{name} mitten {i}", Mitten(pair, i == 1), PlaceOf(place), takesHits: true).Object.Add<Mitten>();
                mitten.Pair = name;
                Glows(mitten, Picked);
            }
        board.Cub = Spot("fox cub", PlaceOf(Walk[0])).Add<FoxCub>();
        board.Cub.Walk = [.. Walk.Select(place => place * Unit)];
        board.Cub.Looks = [.. Steps.Select(look => Put(look.Name, look, new(50, 50), on: board.Cub.Object).Object)];
        foreach (var look in board.Cub.Looks.Skip(1))
            look.Hide();
    }

    private static SKPoint PlaceOf(Vector2 place) => new(CloseUp.Width / 2f + place.X * Unit, CloseUp.Height / 2f - place.Y * Unit);
}
