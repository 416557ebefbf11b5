using System.Numerics;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Somebody or something that crosses the picture of a newsreel, in the jerks of an old film.</summary>
public sealed class NewsActor : Component
{
    private const float Jerk = 0.09f;

    /// <summary>From the middle of the picture.</summary>
    public Vector2 From, To;

    /// <summary>Seconds in the film. Before that he isn't there.</summary>
    public float Begins, Takes = 1;

    /// <summary>So high he hops on his way, or so deep he swoops.</summary>
    public float Hop;

    /// <summary>He is gone when he has arrived.</summary>
    public bool Leaves;

    protected override void Started() => Run(Act());

    private IEnumerator<Wait> Act()
    {
        var sight = Object.GetOrAdd<Group>();
        sight.Opacity = Begins > 0 ? 0 : 1;
        Object.Box!.Offset = From;
        yield return Wait.RealSeconds(Begins);
        sight.Opacity = 1;
        for (var time = 0f; time < Takes; time += Jerk)
        {
            var way = time / Takes;
            Object.Box.Offset = Vector2.Lerp(From, To, way) + new Vector2(0, Hop * 4 * way * (1 - way));
            yield return Wait.RealSeconds(Jerk);
        }
        (Object.Box.Offset, sight.Opacity) = (To, Leaves ? 0 : 1);
    }
}
