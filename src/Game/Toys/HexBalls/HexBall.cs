/*
 * Shows one ball and is used again and again, while HexBallCore keeps the state of the board.
 * BallNet takes a hidden ball, or makes one if there is none, and wakes it with Appear. Burst,
 * Fall and Sink each play an ending that finishes in Leave, which hides the ball and so frees it
 * for reuse.
 */
using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>A ball as it is seen. It waits hidden until somebody needs one.</summary>
public sealed class HexBall : Component
{
    private const float BurstSeconds = 0.16f, PushSeconds = 0.05f, Push = 5;

    private Image look = null!;

    [Runtime] public int Colour { get; private set; }

    public bool IsSpare => !Object.SelfShown;

    [Runtime] public float Opacity
    {
        get => look.Opacity;
        set => look.Opacity = value;
    }

    protected override void Created() => look = Object.Require<Image>();

    internal void Appear(int colour, Picture picture)
    {
        // Undoes what an ending left behind, such as scale 1.4 and opacity 0 after a burst; the
        // place is up to the caller.
        Object.Show();
        (Colour, look.Picture, look.Opacity, Object.LocalScale, Object.LocalAngle) = (colour, picture, 1, Vector2.One, 0);
    }

    internal void Become(int colour, Picture picture)
    {
        (Colour, look.Picture) = (colour, picture);
        Object.PunchScale(0.3f, 0.3f, 1);
    }

    internal void Leave()
    {
        // A tween still running would go on moving the ball after its reuse.
        Object.KillTweens();
        Object.Hide();
    }

    /// <summary>Gives way to a ball that arrives, and comes back.</summary>
    internal void GiveWay(Vector2 to, Vector2 place) =>
        Object.MoveLocalTo(place + Push * to, PushSeconds).Then(() => Object.MoveLocalTo(place, 3 * PushSeconds));

    internal void Burst()
    {
        Object.ScaleTo(1.4f, BurstSeconds);
        look.FadeTo(0, BurstSeconds).Then(Leave);
    }

    /// <summary>Falls faster and faster.</summary>
    public void Fall(Vector2 to, float seconds, Action landed) => Object.MoveLocalTo(to, seconds).With(Ease.InQuad).Then(() =>
    {
        // Comes first, so that the callback can already get this ball as a spare.
        Leave();
        landed();
    });

    /// <summary>Sinks from side to side, as a leaf does.</summary>
    public void Sink(float depth, float seconds)
    {
        var from = Object.LocalPosition;
        var side = Host.Random.Next(2) * 2 - 1;
        this.Change(0, 1, seconds, share =>
        {
            var swing = side * MathF.Sin(share * 7);
            // At share 0.5 it has sunk 0.5 * 0.8 = 0.4 of the depth.
            Object.LocalPosition = from + new Vector2(26 * swing * share, -depth * share * (0.6f + 0.4f * share));
            Object.LocalAngle = -18 * swing * share;
        }).With(Ease.Linear).Then(Leave);
        look.FadeTo(0, seconds / 2).After(seconds / 2);
    }
}
