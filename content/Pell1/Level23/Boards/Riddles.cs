using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>How many candles? A cake above each pair of wheels.</summary>
public sealed class CakeKeypad() : Keypad("1111", "BG7SolvingHasCompleted", hint: 147)
{
    protected override Painting Plate { get; } = PlateOf("cakes-plate", Mood.Lamplight, Material.Steel, 4, (p, wheel, x, y) =>
    {
        if (wheel % 2 == 0)
            p.Form(Paths.Rect(x + 30, y - 20, 106, 40), Material.Brass, 8);
    });
}

/// <summary>Twelve flowers on a wheel of brass. The one that is touched drops into the next window.</summary>
public sealed class FlowerDial : SolvingDesign
{
    private const int Flowers = 12, Radius = 230;

    /// <summary>Poppy, wild rose, bluebell, thistle.</summary>
    private static readonly int[] Wreath = [2, 11, 1, 5];

    private static readonly SKPoint Middle = new(630, 530);

    protected override void Arrange()
    {
        Put(Blank.View("dial-plate"));
        var board = Field.Add<CodeBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG4DragSolvingCompleted", Audio(HouseSounds.LockNotch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        foreach (var (window, flower) in Wreath.Index())
        {
            var place = Spot($"window {window}", new(390 + window * 160, 130)).Add<CycleCell>();
            place.Looks = [.. Enumerable.Range(-1, Flowers + 1).Select(sign => Put($"in window {sign}", Blank.Part($"flower-{sign}", width: 90, height: 90), new(50, 50), on: place.Object))];
            place.Answer = flower + 1;
        }
        for (var flower = 0; flower < Flowers; flower++)
        {
            var (x, y) = MathF.SinCos(flower * MathF.Tau / Flowers);
            Put($"flower {flower}", Blank.Part($"on-the-dial-{flower}", width: 96, height: 96), new(Middle.X - Radius * x, Middle.Y - Radius * y), takesHits: true).Object.Add<CodeKey>().Sign = flower;
        }
    }
}
