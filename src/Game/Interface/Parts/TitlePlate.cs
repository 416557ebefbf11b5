using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes a title plate as wide as its title needs, up to a limit.</summary>
public sealed class TitlePlate : Layout
{
    private const float Narrowest = 240;
    private const float Edges = 120;

    public Label? Text { get; set; }
    public float Widest { get; set; } = 900;

    protected override void Arrange()
    {
        if (Text is null)
            return;
        var text = Text.SizeIn(float.PositiveInfinity).X;
        Box.Width = Math.Clamp(text + Edges, Math.Min(Narrowest, Widest), Widest);
        Text.Object.AddBox().Stretch();
        Text.Object.AddBox().SizeDelta = new(-60, 0);
    }
}
