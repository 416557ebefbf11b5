using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Dark wood on both sides of a scene, where the window is wider or higher than the scene.</summary>
public sealed class Surround : Layout
{
    /// <summary>The boards at the start or the top, and opposite.</summary>
    public SceneObject? First { get; set; }
    public SceneObject? Last { get; set; }

    protected override void Arrange()
    {
        var size = Box.Size;
        var (beside, above) = ((size.X - Screen.DesignWidth) / 2, (size.Y - Screen.DesignHeight) / 2);
        var isWide = beside > above;
        Put(First, isWide ? Side.Start : Side.Top);
        Put(Last, isWide ? Side.End : Side.Bottom);

        void Put(SceneObject? board, Side side)
        {
            board?.At(side, 0, 0, isWide ? beside : size.X, isWide ? size.Y : above);
            board?.Get<Skin>()?.Variant = (int)side;
        }
    }
}
