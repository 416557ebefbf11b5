using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_1;

/// <summary>The key among the rings: 1 is pulled out.</summary>
public sealed class PulledKey : Piece, IPressHandler
{
    private const float GlowSeconds = 0.3f, ShakeSeconds = 0.1f;

    private Tween? shake;

    /// <summary>How far down it is pulled.</summary>
    public float Way = 330;

    /// <summary>Shines while nothing holds it.</summary>
    public Drawable? Glow;

    internal bool IsFree { set => Glow?.FadeTo(value ? 1 : 0, GlowSeconds); }

    public void Pressed(PointerEvent pointer) => Object.GetAbove<ObjectRotate>()!.InteractWithKey();

    /// <summary>One shake at a time: it ends where the key was when it began.</summary>
    internal void Rattle()
    {
        if (shake is not { IsRunning: true })
            shake = Object.Shake(new(10), ShakeSeconds);
    }

    protected override void Stand() => Object.LocalPosition = Place;

    protected override Tween Travel(float seconds) => Object.MoveLocalTo(Place, seconds).With(Ease.InQuad);

    private Vector2 Place => new(0, -At * Way);
}
