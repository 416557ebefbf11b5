using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common.Earned_Coins.P11;

/// <summary>Shows a move where it is made: light around the tile, and an arrow that glides to the free cell, or turns.</summary>
public sealed class MoveSign : Component
{
    private const float Seconds = 1.3f, Start = 0.1f, End = 0.75f;

    private Vector2 way;

    public Image? Arrow;

    /// <summary>The arrow to the right, and the one of a quarter turn.</summary>
    public Picture? Along, Round;

    /// <param name="along">To the cell where the tile goes; none for a turn.</param>
    internal void Show(Vector2 place, Vector2 along, float size)
    {
        (Object.LocalPosition, Object.LocalScale, way) = (place, new(size), along / size);
        Arrow!.Picture = along == default ? Round : Along;
        Object.Show();
        Place(0.5f);
    }

    protected override void Frame()
    {
        if (Clock.Breathes && !Pace.IsCalm(Host))
            Place((float)(Clock.Seconds % Seconds) / Seconds);
    }

    private void Place(float share)
    {
        var arrow = Arrow!.Object;
        arrow.LocalPosition = way * (Start + (End - Start) * share);
        arrow.LocalAngle = way == default ? -90 * share : MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        Arrow.Opacity = Math.Min(1, 3 * MathF.Sin(share * MathF.PI));
    }
}
