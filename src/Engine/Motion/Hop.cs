using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Leads an object through the air: straight from above, an arc from the side.</summary>
internal sealed class Hop(SceneObject item, Vector2 end, float height, float seconds) : ValueTween(item, null, seconds)
{
    private Vector2 start;

    private protected override void Begin() => start = Object.Position;

    private protected override void Apply(float share) => Object.Position = share == 1
        ? end
        : Vector2.Lerp(start, end, share) + new Vector2(0, height * 4 * share * (1 - share));
}
