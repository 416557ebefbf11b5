using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Paints the plate that a board lies on, in the light of its close-up.</summary>
internal sealed class BoardPlate(string name, Mood mood, Action<Painter> draw) : CloseUp(mood)
{
    public static Painting Of(string name, Mood mood, Action<Painter> draw) => new BoardPlate(name, mood, draw).Part(name, SKRectI.Create(Width, Height));

    protected override void Arrange(Scenery s) => s.Apart(name, draw);
}
