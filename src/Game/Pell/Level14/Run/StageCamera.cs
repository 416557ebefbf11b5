using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>The scenery rolls past before her, the farther the slower.</summary>
public sealed class StageCamera : Component
{
    private const float Ahead = 160, Lag = 0.875f, ShakeSeconds = 0.2f, ShakeReach = 6, Half = 630, Beside = 90;

    private static readonly Vector2 SunAtNoon = new(270, 180);

    private float place, shakes;

    /// <summary>What it shows at both ends.</summary>
    public float From = Half, To;

    /// <summary>What rolls by, each with its share of her speed.</summary>
    public List<SceneObject> Layers = [];
    public List<float> Shares = [];

    /// <summary>The light of the evening, which comes with the way, and the sun, which sinks.</summary>
    public Drawable Evening = null!;
    public SceneObject Sun = null!;

    internal void Begin(float x) => (place, shakes) = (Goal(x), 0);

    internal void Follow(float x, float seconds) => place += (Goal(x) - place) * (1 - MathF.Pow(Lag, 60 * seconds));

    internal void Shake() => shakes = ShakeSeconds;

    internal bool Sees(float x) => MathF.Abs(x - place) < Half + Beside;

    internal void Show(float seconds)
    {
        shakes = MathF.Max(0, shakes - seconds);
        var shake = shakes > 0 ? new Vector2(MathF.Sin(shakes * 110), MathF.Cos(shakes * 90)) * ShakeReach * shakes / ShakeSeconds : default;
        // In whole pixels of the screen, or things on the ground would tremble against it.
        var pixels = Host.Screen.PixelsPerUnit;
        for (var i = 0; i < Layers.Count; i++)
        {
            var way = new Vector2((From - place) * Shares[i], 0) + shake * Shares[i];
            Layers[i].LocalPosition = new Vector2(MathF.Round(way.X * pixels), MathF.Round(way.Y * pixels)) / pixels;
        }
        var evening = Math.Clamp((place - From) / (To - From), 0, 1);
        Evening.Opacity = evening;
        Sun.LocalPosition = SunAtNoon - new Vector2(60, 170) * evening;
    }

    private float Goal(float x) => Math.Clamp(x + Ahead, From, To);
}
