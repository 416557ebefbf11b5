using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A letter waits at the left, a basket at the right. Two pieces of tube are screwed down, six have changed places.</summary>
public sealed class TubeBoard : PuzzleDesign
{
    private const int Size = 190;

    /// <summary>Where each piece belongs, and the places with which it has open ends in common. The last two are screwed down.</summary>
    private static readonly (int Column, int Row, string Tube)[] Pieces =
    [
        (0, 0, "M0 95H95V190"), (0, 1, "M95 0V95H190"), (1, 1, "M95 0V95H0"), (1, 0, "M190 95H95V190"), (2, 1, "M95 0V190"), (3, 2, "M0 95H190"),
        (2, 0, "M0 95H95V190"), (2, 2, "M95 0V95H190"),
    ];

    /// <summary>Where the loose ones lie at first.</summary>
    private static readonly int[] Start = [4, 2, 5, 0, 3, 1];

    protected override void Arrange()
    {
        Put(BoardPlate.Of("tubes-plate", Mood.Lamplight, p =>
        {
            p.Plate(new SKRect(210, 110, 1050, 750), Material.Steel, 30, 8);
            foreach (var (x, y) in new[] { (-10f, Place(0).Y), (Place(5).X + 95, Place(5).Y) })
                p.Line(x, y, x + 250, y, Material.Brass.Color, 60);
        }));
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("OnPuzzle2Completed", Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.GearTurns));
        for (var i = 0; i < Start.Length; i++)
            Touchable($"place {i}", Place(i), Size, Size).Add<Slot>();
        for (var i = 0; i < Pieces.Length; i++)
        {
            var tube = Put($"tube {i}", TubeOf(i), Place(i), takesHits: i < Start.Length).Object;
            if (i < Start.Length)
                (tube.Add<Card>().Home, tube.Require<Card>().Answer) = (Start[i], i);
        }
    }

    private static SKPoint Place(int piece) => new(345 + Pieces[piece].Column * Size, 240 + Pieces[piece].Row * Size);

    private static Painting TubeOf(int piece) => Cutout.Of($"tube-{piece}", Size, Size, p =>
    {
        p.Plate(new SKRect(6, 6, Size - 6, Size - 6), piece < Start.Length ? Material.Oak : Material.Iron, 10, 4);
        using var way = Paths.Parse(Pieces[piece].Tube);
        p.Line(way, Material.Brass.Color, 60);
    }, brightness: 1);
}
