using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A swallow over red mountains, in twelve round pieces.</summary>
public sealed class SwallowBoard : PuzzleDesign
{
    private const int Size = 196, Apart = 200;

    /// <summary>Which piece lies at each place, by rows.</summary>
    private static readonly int[] Start = [0, 6, 2, 1, 4, 9, 3, 7, 8, 10, 5, 11];

    internal static Painting Plate { get; } = BoardPlate.Of("swallow-plate", CatcherLight.Gorge, p =>
    {
        var plate = Paths.Rect(130, 34, 1000, 796);
        p.Plate(plate, Material.Steel.Of(new(150, 150, 170)), 60, 9);
        p.Rivets(plate, 40, 11, Material.Brass);
        for (var place = 0; place < Start.Length; place++)
        {
            using var well = Paths.Circle(PlaceOf(place).X, PlaceOf(place).Y, 97);
            p.Fill(well, Tone.Shade.Fade(0.6f));
            p.Sink(well, 5);
        }
        p.Swallow(630, 88, 64, Material.Brass.Color.Lit(0.2f), 2);
    });

    /// <summary>Somebody flies over red mountains, and a rope lies under his feet. No two pieces are alike.</summary>
    internal static void Picture(Painter p)
    {
        var all = new SKRect(0, 0, Apart * 4, Apart * 3);
        p.Blend(all, new(66, 148, 196), new(146, 204, 214), new(252, 224, 172));
        p.Ball(708, 96, 62, new(new(255, 226, 140), Grain.None, Gloss: 0.2f));
        for (var i = 0; i < 10; i++)
            using (p.At(708, 96, i * 36))
                p.Line(0, -72, 0, -92, new(255, 226, 140), 9);
        p.PutAt(Machines.Cloud, 488, 104, 1.5f, Footing.Free);
        p.PutAt(Mountains, 400, 610, 4, Footing.Free);
        p.Line(Paths.Parse("M-10 386Q400 470 810 372"), new(92, 54, 66), 13);
        p.Line(Paths.Parse("M-10 383Q400 467 810 369"), new(250, 214, 150), 6);
        foreach (var (i, thing) in new[] { Finds.Cactus, Finds.Tent, Finds.Basket, Finds.Sunflower }.Index())
            p.Put(thing, 100 + i * Apart, 576, 122, Footing.Free);
        p.PutAt(Animals.Swallow.Seen(104, 34), 330, 290, 16, Footing.Free);
    }

    private static Sculpture Mountains { get; } = new Sculpture(c =>
    {
        foreach (var (i, (x, wide, high, colour)) in new[] { (-76f, 54f, 76f, GorgeClay.Brick), (-26, 50, 58, new(214, 132, 84)), (26, 50, 62, new(150, 84, 120)), (78, 58, 88, new(176, 70, 66)) }.Index())
            c.Tower(colour, new(x, 0, i % 2 * 10), new(wide, high, 30), i + 70, 0.6f, 0.5f);
    }).Seen(0, 2);

    private static Painting Piece(int number) => Cutout.Of($"swallow-{number}", Size, Size, p =>
    {
        using var rim = Paths.Circle(Size / 2f, Size / 2f, 94);
        p.Ball(Size / 2f, Size / 2f, 94, Material.Brass);
        using var enamel = Paths.Circle(Size / 2f, Size / 2f, 86);
        using (p.Inside(enamel))
        using (p.At(Size / 2f - (number % 4 + 0.5f) * Apart, Size / 2f - (number / 4 + 0.5f) * Apart))
            Picture(p);
        p.Sink(enamel, 3);
        p.Raise(rim, 3);
    }, brightness: 0.95f);

    /// <summary>As it is found, about the middle of a close-up.</summary>
    internal static void FromAfar(Painter p, float scale)
    {
        var (left, top) = (CloseUp.Width / 2 * (1 - scale), CloseUp.Height / 2 * (1 - scale));
        p.Copy(Plate, left, top, scale);
        foreach (var (place, number) in Start.Index())
            p.Copy(Piece(number), left + (PlaceOf(place).X - Size / 2f) * scale, top + (PlaceOf(place).Y - Size / 2f) * scale, scale);
    }

    protected override void Arrange()
    {
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_14.SwallowBoardSolved, Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        Put(Plate);
        for (var place = 0; place < Start.Length; place++)
            Node($"place {place}", PlaceOf(place));
        foreach (var (place, number) in Start.Index())
        {
            var picture = Put($"piece {number}", Piece(number), PlaceOf(place), takesHits: true);
            picture.IsRound = true;
            var piece = picture.Object.Add<Card>();
            (piece.Home, piece.Answer) = (place, number);
        }
    }

    private static SKPoint PlaceOf(int place) => new(330 + place % 4 * Apart, 234 + place / 4 * Apart);
}
