using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving whereTo = null!;

    private void AtCompassBox()
    {
        var compass = ZoomShot(4, deck.Area("compass box", 1270, 560, 150, 170), Blank.View("compass-box-view")).Greets(Line(4));
        whereTo = Lock(1, compass, new WhereTo(), script.EnterTheCorrectQuartinatesZS4_Solving_Completed, tips: 0);
    }
}

/// <summary>A compass rose that asks where to, and takes no place for an answer: it wants a birthday.</summary>
public sealed class WhereTo() : CodePad("2506", "EnterTheCorrectQuartinatesZS4_Solving_Completed")
{
    protected override Painting Plate { get; } = Blank.View("compass-rose");

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("compass-digit", 110, SKColors.Gold);

    protected override IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11).Select(key => Blank.Part(key == 10 ? "wipe" : $"{key}", 130 + key % 6 * 170, 480 + key / 6 * 160, 140, 140))];

    protected override SKPoint Window(int number) => new(390 + number * 160, 300);
}
