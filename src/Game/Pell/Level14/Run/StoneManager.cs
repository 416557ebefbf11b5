using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

internal enum StoneNews { None, Trembles, Lies }

/// <summary>A stone on a thread. Whoever passes its mark wakes it: it trembles, falls, and is a step from then on.</summary>
public sealed class StoneManager : Component
{
    private const float TrembleSeconds = 0.6f, Gravity = 1875, Half = 45, High = 70, Head = 150, Graze = 4, FrightReach = 420;
    private const float PebbleSeconds = 0.42f, DustSeconds = 0.35f;

    private float? woken;
    private float since, ground;

    /// <summary>How high its upper side hangs.</summary>
    public float Hangs = 560;

    /// <summary>Where she wakes it.</summary>
    public float Wakes;

    /// <summary>What it falls on.</summary>
    public Terrain Ground = null!;

    public Image Stone = null!;

    /// <summary>What it hangs on, its shadow, and what comes down first.</summary>
    public Drawable Thread = null!, Shadow = null!;

    public List<Drawable> Pebbles = [];

    /// <summary>It flies up to both sides.</summary>
    public List<Drawable> Dust = [];

    private float X => Object.LocalPosition.X;

    private float FallSeconds => MathF.Sqrt(2 * (Hangs - High - ground) / Gravity);

    private bool Lies => since > TrembleSeconds + FallSeconds;

    internal void Hang()
    {
        woken = null;
        ground = Ground.HeightAt(X);
        Show(0);
    }

    internal StoneNews Move(float time, float x)
    {
        var (lay, slept) = (Lies, woken is null);
        woken ??= x >= Wakes ? time : null;
        if (woken is not { } begin || time - begin > TrembleSeconds + FallSeconds + DustSeconds + 0.1f)
            return StoneNews.None;
        Show(time - begin);
        return slept ? StoneNews.Trembles : Lies && !lay ? StoneNews.Lies : StoneNews.None;
    }

    internal bool Hits(Vector2 place) =>
        since > TrembleSeconds && !Lies && MathF.Abs(place.X - X) < Half - Graze && Upper < place.Y + Head;

    internal float HeightBelow(float x, float half) => Lies && MathF.Abs(x - X) < Half + half ? ground + High : 0;

    internal bool Frightens(float x) => since > 0 && !Lies && MathF.Abs(x - X) < FrightReach;

    /// <summary>Where its upper side is.</summary>
    private float Upper => since <= TrembleSeconds ? Hangs
        : Lies ? ground + High : Hangs - Gravity * (since - TrembleSeconds) * (since - TrembleSeconds) / 2;

    private void Show(float seconds)
    {
        since = seconds;
        var trembles = since > 0 && since <= TrembleSeconds;
        Stone.Object.LocalPosition = new(trembles ? 3 * MathF.Sign(MathF.Sin(since * 90)) : 0, Upper - High / 2);
        Thread.Opacity = since <= TrembleSeconds ? 1 : 0;
        Shadow.Opacity = Lies ? 1 : Math.Clamp(since / (TrembleSeconds + FallSeconds), 0, 1) * 0.8f;
        Shadow.Object.LocalPosition = new(0, ground);
        for (var i = 0; i < Pebbles.Count; i++)
            Drop(Pebbles[i], i);
        var flies = (since - TrembleSeconds - FallSeconds) / DustSeconds;
        for (var i = 0; i < Dust.Count; i++)
        {
            Dust[i].Opacity = flies is > 0 and < 1 ? 1 - flies : 0;
            Dust[i].Object.LocalPosition = new((i % 2 * 2 - 1) * (Half + 10 + 46 * flies + i / 2 * 20), ground + 14 + 26 * flies);
        }
    }

    /// <summary>One after the other, as long as it trembles.</summary>
    private void Drop(Drawable pebble, int number)
    {
        var falls = since - number * TrembleSeconds / Pebbles.Count;
        pebble.Opacity = falls is > 0 and < PebbleSeconds ? 1 : 0;
        pebble.Object.LocalPosition = new((number * 37 % 70) - 35, Hangs - High - Gravity * falls * falls / 2);
    }
}
