using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Somebody alive: now and then another look is seen for a moment.</summary>
    /// <param name="times">When it begins and ends.</param>
    private static void Lives(Thing usual, Thing other, float every, params (float From, float Until)[] times)
    {
        var life = usual.Home.Group($"life of {usual.Object.Name}").Object.Add<Animator>();
        life.Entry = "lives";
        var clip = life.Clip("lives", every).Looping().Fade(other, 0, 0, 0).Fade(usual, 1, 0, 0);
        foreach (var (from, until) in times)
            clip.Fade(other, 1, from, from).Fade(usual, 0, from, from).Fade(other, 0, until, until).Fade(usual, 1, until, until);
    }
}

/// <summary>A place in the square, seen from near, and the lanterns behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the square lies behind its middle.</param>
internal abstract class SquareNear(float x, float y, float centimetre, float above, float far) : SmallSet(ZooLight.Square, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(SquareRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(70, 50, 120), 0.18f);
    }
}
