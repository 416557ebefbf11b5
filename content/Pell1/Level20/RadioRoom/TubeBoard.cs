using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_20;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A letter waits at the left, a basket at the right. Two pieces of tube are screwed down, six have changed places.</summary>
public sealed class TubeBoard : PuzzleDesign
{
    /// <summary>Of one place, in the picture of <see cref="TubeCase"/>.</summary>
    private const int Size = 190;

    protected override void Arrange()
    {
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_20.TubeBoardSolved, Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(TubePost.Whoosh));
        for (var i = 0; i < TubeClay.Start.Length; i++)
            Touchable($"place {i}", Place(i), Size, Size).Add<Slot>();
        for (var i = 0; i < TubeClay.Pieces.Length; i++)
        {
            var isLoose = i < TubeClay.Start.Length;
            var tube = Put($"tube {i}", TubeOf(i), Place(i), takesHits: isLoose).Object;
            if (isLoose)
                (tube.Add<Card>().Home, tube.Require<Card>().Answer) = (TubeClay.Start[i], i);
        }
    }

    private static SKPoint Place(int piece) => new(CloseUp.Width / 2f + TubeClay.Place(piece).X * Size / TubeClay.Size, CloseUp.Height / 2f + TubeClay.Place(piece).Y * Size / TubeClay.Size);

    private static Painting TubeOf(int piece) => Cutout.Of($"tube-{piece}", Size, Size, p => p.PutAt(TubeClay.Piece(piece).Seen(0, 0), Size / 2f, Size / 2f, Size / TubeClay.Size, Footing.Free), brightness: 1);
}
