/*
 * Measures the number without wrapping, sets the box's own width from that, and only then places
 * picture, number and plus, since the plus is counted from the new right edge.
 */
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes a wallet counter as wide as its number needs.</summary>
public sealed class ChipLayout : Layout
{
    private const float Ahead = 60;
    private const float Behind = 16;
    private const float PlusRoom = 40;

    public SceneObject? Picture { get; set; }
    public Label? Number { get; set; }
    public SceneObject? Plus { get; set => Set(ref field, value); }

    protected override void Arrange()
    {
        var height = Box.Height;
        var width = Number?.SizeIn(float.PositiveInfinity).X ?? 0;
        // A number 50.2 wide with a plus needs 60 + 50.2 + 16 + 40 = 166.2, so the box becomes
        // 167.
        Box.Width = MathF.Ceiling(Ahead + width + Behind + (Plus is null ? 0 : PlusRoom));
        Picture?.AddBox().PutAt(7, (height - 48) / 2, new(48));
        Number?.Object.AddBox().PutAt(Ahead, 0, new(width + 1, height));
        Plus?.AddBox().PutAt(Box.Width - 43, (height - 32) / 2, new(32));
    }
}
