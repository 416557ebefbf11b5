using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_22;

/// <summary>Rings with a row laid across them. What comes to rest in that row grows, and shrinks when it leaves.</summary>
public abstract class RingsInRow : DialBoard
{
    private List<RingPlace> places = [];

    protected override void Created()
    {
        places = [.. Object.AllBelow<RingPlace>(includeHidden: true)];
        base.Created();
    }

    protected override void Changed() => places.ForEach(place => place.Grow());
}

/// <summary>Goes round with its ring: a sign, or a dish with something in it.</summary>
public sealed class RingPlace : Component
{
    private const float Seconds = 0.25f;

    private Tween? growth;
    private bool isLarge;

    public Dial Ring = null!;

    /// <summary>Steps clockwise from the row, as the ring lies at first.</summary>
    public int Place;

    public float Large = 1.2f;

    internal bool RestsInRow => !Ring.IsMoving && (Ring.At + Place) * Ring.StepDegrees % 360 == 0;

    internal void Grow()
    {
        if (isLarge == RestsInRow)
            return;
        isLarge = !isLarge;
        growth?.Kill();
        growth = Object.ScaleTo(new Vector2(isLarge ? Large : 1), Seconds);
    }
}
