using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>Steam out of the ground. It hisses first.</summary>
public sealed class FireTrap : Component
{
    private const float Period = 4, HissSeconds = 0.7f, Mercy = 0.05f, Graze = 8, WispSeconds = 0.5f, WispHeight = 46;

    private bool isHissing;

    /// <summary>Seconds until its first hiss, and how long it blows.</summary>
    public float startDelay, duration = 1;

    /// <summary>How far it reaches to each side, and up.</summary>
    public float Half = 52, High = 300;

    /// <summary>Seconds that a cloud needs to the top.</summary>
    public float RiseSeconds = 0.42f;

    /// <summary>They follow each other up.</summary>
    public List<Image> Clouds = [];

    /// <summary>How a cloud looks at first, on its way and at the top, and how far it reaches from its middle.</summary>
    public List<Picture> Looks = [];
    public List<float> Sizes = [];

    /// <summary>It trembles while it hisses.</summary>
    public SceneObject Vent = null!;

    internal bool Hits(Vector2 place, float time)
    {
        var blows = Since(time) - HissSeconds;
        var (x, y) = (Object.LocalPosition.X, Object.LocalPosition.Y);
        var high = (High - Graze) * MathF.Min(1, blows / RiseSeconds);
        return blows > Mercy && blows < duration - Mercy && MathF.Abs(place.X - x) < Half - Graze && place.Y < y + high;
    }

    /// <summary>True when it begins to hiss before somebody's eyes.</summary>
    internal bool Show(float time, bool isSeen)
    {
        var since = Since(time);
        var hissed = isHissing;
        isHissing = isSeen && since < HissSeconds;
        Vent.LocalPosition = new(isHissing ? 2 * MathF.Sign(MathF.Sin(time * 80)) : 0, 0);
        for (var i = 0; i < Clouds.Count; i++)
        {
            if (!isSeen)
                Clouds[i].Opacity = 0;
            else if (isHissing)
                Wisp(Clouds[i], i, since);
            else
                Rise(Clouds[i], i, since - HissSeconds);
        }
        return isHissing && !hissed;
    }

    private float Since(float time)
    {
        var since = (time - startDelay) % Period;
        return since < 0 ? since + Period : since;
    }

    /// <summary>A hiss that can be seen: three small clouds.</summary>
    private void Wisp(Image cloud, int number, float since)
    {
        var age = (since - number * WispSeconds / 3) / WispSeconds;
        cloud.Opacity = number < 3 && age is > 0 and < 1 ? 1 - age * age : 0;
        cloud.Picture = Looks[0];
        cloud.Object.LocalPosition = new(number * 22 - 22, 6 + age * WispHeight);
    }

    private void Rise(Image cloud, int number, float blows)
    {
        var age = (blows + RiseSeconds * (Clouds.Count - number) / Clouds.Count) % RiseSeconds;
        var share = age / RiseSeconds;
        cloud.Opacity = age <= blows && blows - age < duration - 2 * Mercy ? MathF.Min(1, (1 - share) * 3) : 0;
        var size = Math.Min(Sizes.Count - 1, 1 + (int)(share * 2.4f));
        var radius = Sizes[size];
        cloud.Picture = Looks[size];
        cloud.Object.LocalPosition = new(MathF.Sin(number * 2.4f) * (Half - radius * 0.6f) * (0.5f + share / 2), float.Lerp(radius * 0.4f, High - radius * 0.9f, share * (2 - share)));
    }
}
