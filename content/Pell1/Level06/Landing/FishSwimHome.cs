using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_6.Puzzle_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Five fish on plates. In Velmira's bath they all swam home.</summary>
public sealed class FishSwimHome : PuzzleDesign
{
    private const int Size = 208;
    private const float ButtonBelow = 152;

    /// <summary>In twelfths of a turn, clockwise from nose up: the start, one press, and where the fish looks right.</summary>
    internal static readonly (int Start, int Push, int Home)[] Fish =
        [(6, 3, 15), (7, 4, 15), (11, 2, 15), (9, -3, 3), (11, -4, 3)];

    private static Painting Plate { get; } = BoardPlate.Of("fish-home-plate", DesertLight.Dusk, p =>
    {
        var iron = Material.Iron.Of(new(112, 146, 154));
        var plate = Paths.Rect(36, 50, 1188, 760);
        p.Plate(plate, iron, 30, 9);
        p.Rivets(plate, 36, 12, Material.Steel);
        // A child has scratched them into the iron: all alike.
        for (var i = 0; i < 5; i++)
            p.Line(Paths.Parse("M-46 0C-20 -26 20 -24 44 0C20 24 -20 26 -46 0ZM-46 0L-68 -18L-66 18ZM24 -6L26 -6",
                330 + i * 132, 170),
                iron.Color.Lit(0.55f), 5);
        p.Swallow(1050, 166, 70, Material.Brass.Color.Lit(0.2f), 2);
        River(p, new SKRect(64, 236, 1196, 782));
        for (var i = 0; i < Fish.Length; i++)
        {
            using var well = Paths.Circle(Place(i).X, Place(i).Y, 112);
            p.Fill(well, Tone.Shade.Fade(0.5f));
            p.Sink(well, 5);
        }
    });

    /// <summary>Strips of felt, one wave before the other. It runs to the right.</summary>
    private static void River(Painter p, SKRect r)
    {
        using (var bed = Paths.Box(r, 18))
        using (p.Inside(bed))
            for (var i = 0; i < 10; i++)
            {
                var y = r.Top - 30 + i * 58;
                var felt = new Material(new SKColor(60, 118, 146).Lit(i % 3 * 0.12f - 0.14f), Grain.Cloth, 1, 0.8f);
                using var wave = Paths.Parse($"M{r.Left - 140 + i * 47 % 120} {y}q60 -30 120 0t120 0t120 0t120 0t120 0t120 0t120 0t120 0t120 0t120 0t120 0L1300 900L0 900Z");
                p.Shadow(wave, 7, 0.6f);
                p.Form(wave, felt, 3, 4);
                for (var x = r.Left + 30 + i * 71 % 90; x < r.Right - 40; x += 150)
                    p.Line(x, y + 30, x + 44, y + 30, felt.Color.Lit(0.4f).Fade(0.7f), 4);
            }
        p.Sink(r, 7, 18);
        using var arrow = Paths.Parse("M1080 726L1130 726L1130 708L1170 738L1130 768L1130 750L1080 750Z");
        p.Form(arrow, Material.Brass, 3, 5);
    }

    private static readonly Painting Disk =
        Cutout.Piece("fish-home-disk", Size, Size, p => Locker.Plate(p, Size / 2f, Size / 2f, 98, 0), brightness: 0.95f);

    internal static Painting Ground { get; } = BoardPlate.Of("fish-home-ground", DesertLight.Dusk,
        p => p.Planks(new SKRect(0, 0, 1260, 860), Material.Oak.Of(new(120, 98, 130)), 120));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<Manager>();
        (board.AudioManager, board.WinSound) = (Audio(DesertSounds.Oar), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Fish.Length; i++)
        {
            var picture = Put($"fish {i}", Disk, Place(i), takesHits: true);
            picture.IsRound = true;
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Push, dial.Home, dial.Answer) = (30, Fish[i].Push, Fish[i].Start, Fish[i].Home);
            Button(Knobs.Turning($"fish-home-{i}", 92, Knobs.Claret, isClockwise: Fish[i].Push > 0),
                new(Place(i).X, Place(i).Y + ButtonBelow))
                .Clicked.Calls(dial.Turn);
        }
    }

    /// <summary>In an arc, like a shoal.</summary>
    private static SKPoint Place(int fish) => new(630 + (fish - 2) * 226, 372 + (fish - 2) * (fish - 2) * 34);
}
