using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Two wheels of four pictures that touch, and a lever. A bowl is cut into the wood around the left one.</summary>
public sealed class LarderLock : SolvingDesign
{
    private static readonly string[] Wanted = ["melon", "cucumber", "onion", "mint"], Others = ["potato", "fish", "carrot", "hot-pepper"];

    /// <summary>The left wheel and the right one, each from the middle of the lock on.</summary>
    private static readonly string[] Start = ["melon", "potato", "fish", "carrot", "cucumber", "mint", "hot-pepper", "onion"];

    protected override void Arrange()
    {
        var board = Field.Add<CenterSwap>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingCompletedBG1", Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        foreach (var (wheel, x) in new[] { 380, 880 }.Index())
        {
            board.Wheels.Add(Put($"wheel {wheel}", Blank.Part($"wheel-{wheel}", width: 480, height: 480), new(x, 400), takesHits: true).Object);
            for (var i = 0; i < CenterSwap.Pictures; i++)
            {
                var (y, towardsMiddle) = MathF.SinCos(i * MathF.Tau / CenterSwap.Pictures);
                Node($"place {wheel} {i}", new(x + 160 * (wheel == 0 ? towardsMiddle : -towardsMiddle), 400 + 160 * (wheel == 0 ? y : -y)));
            }
        }
        foreach (var (place, name) in Start.Index())
        {
            var picture = Put(name, Blank.Part(name, width: 120, height: 120), default).Object.Add<Token>();
            (picture.Home, picture.Answer) = (place, Wanted.Contains(name) ? Array.IndexOf(Wanted, name) : CenterSwap.Pictures + Array.IndexOf(Others, name));
        }
        Button(Blank.Part("lock-lever", width: 110, height: 160), new(630, 740)).Clicked.Calls(board.Exchange);
    }
}
