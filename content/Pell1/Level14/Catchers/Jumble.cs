using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Pieces that change places until the picture is whole.</summary>
public abstract class Jumble(string marker, params int[] start) : SolvingDesign
{
    protected abstract SKPoint PlaceOf(int place);

    protected abstract Painting Picture(int piece);

    protected override void Arrange()
    {
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (marker, Audio(HouseSounds.Paper, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint));
        for (var place = 0; place < start.Length; place++)
            Node($"place {place}", PlaceOf(place));
        foreach (var (place, piece) in start.Index())
        {
            var card = Put($"piece {piece}", Picture(piece), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (card.Home, card.Answer) = (place, piece);
        }
    }
}
