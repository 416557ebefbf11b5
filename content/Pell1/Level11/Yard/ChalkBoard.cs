using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>How the sweeper's battery comes out.</summary>
internal sealed class ChalkBoard() : CloseUp(MuseumLight.Yard)
{
    private static readonly ChalkBoard View = new();
    public static Painting Ground { get; } = View.Background("chalk-board");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Bricked(Whole.Shrink(-20), YardClay.Brick, 230, 100);
            YardRoom.ChalkBoard(p, new SKRect(326, 24, 934, 836));
        });
    }
}
