namespace BrindleCove.Game.Toys.MarbleTower;

/// <summary>A row that glides to and fro between two places. Bowls go steadily and rest at both ends; glasses swing away and come back at once.</summary>
/// <param name="Speed">Of bowls: units in a second. Of glasses: the share of the way that is left, in a second. Below 0 it goes to the left.</param>
public record struct Glide(int Row, float Speed, bool IsOfGlasses)
{
    private const float RestSeconds = 0.5f, Near = 0.01f;

    private float rest = RestSeconds;
    private bool isComingBack;

    /// <summary>From where the row belongs.</summary>
    public float Offset { get; private set; }

    public readonly float End => MathF.CopySign(Tower.Across, Speed);

    /// <returns>How far it has moved.</returns>
    public float Step(float seconds)
    {
        if (rest > 0)
        {
            rest -= seconds;
            return 0;
        }
        var left = (isComingBack ? 0 : End) - Offset;
        var way = MathF.Abs(Speed) * seconds;
        if (MathF.Abs(left) > (IsOfGlasses ? Near : way))
        {
            var moved = IsOfGlasses ? left * MathF.Min(way, 1) : MathF.CopySign(way, left);
            Offset += moved;
            return moved;
        }
        Offset += left;
        rest = IsOfGlasses && !isComingBack ? 0 : RestSeconds;
        isComingBack = !isComingBack;
        return left;
    }

    /// <summary>Where the row will be.</summary>
    public readonly float OffsetIn(float seconds)
    {
        var later = this;
        for (; seconds > 0; seconds -= MarbleRun.StepSeconds)
            later.Step(MarbleRun.StepSeconds);
        return later.Offset;
    }
}
