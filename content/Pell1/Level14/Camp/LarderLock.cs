using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Two wheels of four pictures that touch, and a lever. A bowl is cut into the wood around the left one.</summary>
public sealed class LarderLock : SolvingDesign
{
    internal const int WheelSize = 520, LeftX = 385, RightX = 875, Y = 380;

    internal static readonly SKPoint LeverPlace = new(630, 700);

    private static readonly string[] Wanted = ["melon", "cucumber", "onion", "mint"], Others = ["potato", "fish", "carrot", "hot-pepper"];

    /// <summary>The left wheel and the right one, each from the middle of the lock on.</summary>
    private static readonly string[] Start = ["melon", "potato", "fish", "carrot", "cucumber", "mint", "hot-pepper", "onion"];

    protected override void Arrange()
    {
        var board = Field.Add<CenterSwap>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_14.LarderLockSolved, Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        foreach (var (wheel, x) in new[] { LeftX, RightX }.Index())
        {
            board.Wheels.Add(Put($"wheel {wheel}", Wheel(wheel == 0), new(x, Y), takesHits: true).Object);
            for (var i = 0; i < CenterSwap.Pictures; i++)
            {
                var (y, towardsMiddle) = MathF.SinCos(i * MathF.Tau / CenterSwap.Pictures);
                Node($"place {wheel} {i}", new(x + 152 * (wheel == 0 ? towardsMiddle : -towardsMiddle), Y + 152 * (wheel == 0 ? y : -y)));
            }
        }
        foreach (var (place, name) in Start.Index())
        {
            var picture = Put(name, Medal(name), default).Object.Add<Token>();
            (picture.Home, picture.Answer) = (place, Wanted.Contains(name) ? Array.IndexOf(Wanted, name) : CenterSwap.Pictures + Array.IndexOf(Others, name));
        }
        Button(Lever, LeverPlace).Clicked.Calls(board.Exchange);
    }

    internal static Painting Lever { get; } = Cutout.Piece("larder-lever", 110, 240, p => p.Put(CatcherFinds.Lever, 55, 232, 222, Footing.Free), brightness: 1);

    internal static Painting Wheel(bool isLeft) => Cutout.Piece(isLeft ? "larder-left-wheel" : "larder-right-wheel", WheelSize, WheelSize,
        p => p.Put(new Prop((isLeft ? CatcherFinds.LeftWheel : CatcherFinds.RightWheel).Seen(0, 0)) { Turn = 45 }, WheelSize / 2f, WheelSize - 35, WheelSize - 70, Footing.Free), brightness: 1);

    internal static Sculpture LookOf(string name) => name switch
    {
        "melon" => Finds.Watermelon, "cucumber" => Finds.Cucumber, "onion" => Finds.Onion, "mint" => Finds.Clover, "potato" => Finds.Potato, "fish" => Finds.FishOnWheels, "carrot" => Finds.Carrot, _ => Finds.Chili,
    };

    /// <summary>Each lies in a bowl of the camp's kitchen.</summary>
    private static Painting Medal(string name) => Cutout.Piece($"larder-{name}", 138, 138, p =>
    {
        using (var bowl = Paths.Circle(69, 69, 60))
            p.Shadow(bowl, 6, 0.6f);
        p.Sculpt(69, 69, (c, plan) => plan.Bowl(c, Makings.Glaze(new(46, 116, 138)), 0, 0, 64, inside: Makings.Glaze(new(176, 224, 228))));
        var look = LookOf(name);
        var high = MathF.Min(88, 98 * look.Bounds.Height / look.Bounds.Width);
        p.Put(look, 69, 69 + high / 2, high, Footing.Lying);
    }, brightness: 1);
}
