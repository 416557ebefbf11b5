using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>The swallow on the edge of each board. Whoever touches it hears it, and sees it flutter.</summary>
public sealed class MedalSwallow : Component, IPressHandler
{
    private const int Beats = 4;
    private const float BeatSeconds = 0.09f;

    public SceneObject? Body;
    public SoundClip? Chime;

    /// <summary>The player has touched it.</summary>
    public SceneEvent Touched { get; } = new();

    public void Pressed(PointerEvent pointer)
    {
        Touched.Raise();
        Host.Audio.Play(Chime!);
        if (Pace.IsCalm(Host) || Body is null)
            return;
        Body.KillTweens();
        Body.LocalScale = Vector2.One;
        var flight = Body.Sequence();
        for (var i = 0; i < Beats; i++)
            flight.Next(Body.ScaleTo(new Vector2(1.12f, 0.6f), BeatSeconds)).Next(Body.ScaleTo(new Vector2(0.94f, 1.1f), BeatSeconds));
        flight.Next(Body.ScaleTo(1, BeatSeconds));
    }
}
