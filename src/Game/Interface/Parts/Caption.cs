using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>One short line over a scene, on a soft dark ground as wide as the line. It takes no clicks.</summary>
public sealed class Caption : Layout
{
    private const float Widest = 1180;
    private const float Edges = 260;
    private const float Height = 68, Foot = 46;

    public Label? Text { get; set; }

    protected override void Arrange()
    {
        if (Text is null)
            return;
        var size = Text.SizeIn(Widest);
        var height = Math.Max(Height, size.Y + 14);
        (Box.Size, Box.Offset) = (new(size.X + Edges, height), new(0, Math.Max(4, Foot - 2 * (height - Height)) + height / 2));      // below the frame of a close-up
        Text.Object.AddBox().SizeDelta = new(-Edges + 1, 0);
    }
}
