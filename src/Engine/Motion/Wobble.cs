using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Throws a property about its start value, less and less, and leaves it exactly there.</summary>
internal sealed class Wobble(
    SceneObject item, Property<SceneObject> property, Func<Vector4[]> makeSwings, float seconds)
    : ValueTween(item, null, seconds)
{
    private Vector4[] swings = [];
    private Vector4 start;

    private protected override void Begin()
    {
        start = property.Read(Object);
        swings = makeSwings();
    }

    private protected override void Apply(float share)
    {
        var at = share * swings.Length;
        var next = (int)at;
        if (share <= 0 || next >= swings.Length)
        {
            property.Write(Object, start);
            return;
        }
        var from = next == 0 ? Vector4.Zero : swings[next - 1];
        property.Write(Object, start + Vector4.Lerp(from, swings[next], Ease.InOutSine.At(at - next)));
    }

    /// <summary>Swings to changing sides, each up to 45 degrees off the way straight back.</summary>
    public static Vector4[] Shake(Random random, Vector2 strength, float seconds)
    {
        var swings = new Vector4[CountOf(10, seconds)];
        var direction = strength.Y == 0 ? 0 : 360 * random.NextSingle();
        for (var i = 0; i < swings.Length - 1; i++)
        {
            var (sin, cos) = Angles.SinCos(direction);
            swings[i] = new Vector4(strength * new Vector2(cos, sin), 0, 0) * FadeOut(i, swings.Length);
            direction += 135 + 90 * random.NextSingle();
        }
        return swings;
    }

    /// <summary>One blow, then swings to both sides of the start.</summary>
    public static Vector4[] Punch(Vector2 strength, int vibrations, float seconds)
    {
        var swings = new Vector4[CountOf(vibrations, seconds)];
        for (var i = 0; i < swings.Length - 1; i++)
            swings[i] = new Vector4(strength, 0, 0) * (i % 2 == 0 ? 1 : -1) * FadeOut(i, swings.Length);
        return swings;
    }

    // Vibrations count by the second, so that a long shake is not a slow one. The last swing leads home.
    private static int CountOf(int vibrations, float seconds) => Math.Max(2, (int)MathF.Round(vibrations * seconds));

    private static float FadeOut(int index, int count) => 1 - (float)index / count;
}
