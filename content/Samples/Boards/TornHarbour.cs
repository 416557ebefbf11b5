/*
 * Builds a picture cut into five strips that change places until the harbour is whole. Mixed gives
 * the first order, and a strip's number is also its right place. Place nodes are added before the
 * strips, whose Home and Answer count them from the left.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Cards that change places: a picture in five strips.</summary>
public sealed class TornHarbour : SolvingDesign
{
    private const int Width = 160, Height = 520;

    /// <summary>Strips from the left, as they lie at first.</summary>
    private static readonly int[] Mixed = [3, 0, 4, 2, 1];

    private static readonly Painting Plate = BoardPlate.Of("torn-harbour-plate", Mood.Lamplight, p =>
    {
        var frame = p.Frame(Paths.Rect(170, 110, 920, 640), Material.Gilt, 44);
        p.Shape(frame, Material.Walnut.Lit(-0.5f));
        p.Hollow(frame, 30);
    });

    private static readonly Painting Picked = Cutout.Of("torn-harbour-picked", Width, Height, p =>
    {
        using var edge = Paths.Box(Paths.Rect(5, 5, Width - 10, Height - 10));
        // The line is 8 wide and centred 5 from the edge, so it stays within the picture.
        p.Line(edge, new(255, 214, 120), 8);
        p.Shining(Paths.Box(new SKRect(0, 0, Width, Height)));
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Harbour whole", Audio(HouseSounds.Paper, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint));
        for (var i = 0; i < Mixed.Length; i++)
            Node($"place {i}", Place(i));
        for (var i = 0; i < Mixed.Length; i++)
        {
            var strip = Put($"strip {i}", Strip(i), Place(i), takesHits: true).Object.Add<Card>();
            (strip.Home, strip.Answer) = (Array.IndexOf(Mixed, i), i);
            Glows(strip, Picked);
        }
    }

    private static Painting Strip(int number) => Cutout.Of($"torn-harbour-{number}", Width, Height, p =>
    {
        // Moving the canvas left brings the wanted part into view; strip 3 shows 480 to 640 of the
        // 800 wide harbour.
        p.Canvas.Translate(-number * Width, 0);
        p.Harbour(new SKRect(0, 0, Mixed.Length * Width, Height));
    }, brightness: 0.95f);

    private static SKPoint Place(int place) => new(630 + (place - 2) * Width, 430);
}
