using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>One short line over a scene, on a soft dark ground as wide as the line. It takes no clicks.</summary>
public sealed class Caption : Layout
{
    private const float Widest = 1180;
    private const float Edges = 260;

    public Label? Text { get; set; }

    protected override void Arrange()
    {
        if (Text is null)
            return;
        var size = Text.SizeIn(Widest);
        Box.Size = new(size.X + Edges, Math.Max(68, size.Y + 26));
        Text.Object.AddBox().SizeDelta = new(-Edges + 1, 0);
    }
}
