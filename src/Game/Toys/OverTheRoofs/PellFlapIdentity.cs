using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Earn_Coins_P6;

/// <summary>
/// Something that the bird can meet, or a group of such things, which runs from right to left. A group ends with its last part.
/// </summary>
public sealed class PellFlapIdentity : Component
{
    private const float StartDistance = 45;

    private float speed;

    public PellFlapEnum objIdentity;

    public PellFlapManager? Manager;

    /// <summary>Makes it faster, the longer it runs.</summary>
    [Runtime] public float distance = 25;

    /// <summary>Where it has left the stage.</summary>
    public float endPos = -13;

    /// <summary>What runs with it.</summary>
    public List<PellFlapIdentity> Parts = [];

    /// <summary>How much smaller than its picture it is to the bird, on each side.</summary>
    public Vector2 Inset;

    public void CanMove(float speed)
    {
        (this.speed, distance) = (speed, StartDistance);
        foreach (var part in Parts)
            part.Object.Show();
    }

    /// <summary>Whether a ball about a place of the stage touches it.</summary>
    internal bool Meets(Vector2 place, float radius)
    {
        var away = Vector2.Abs(place - Object.Parent!.LocalPosition - Object.LocalPosition) - Object.Box!.Size / 2 + Inset;
        return Vector2.Max(away, default).LengthSquared() < radius * radius;
    }

    protected override void Frame()
    {
        if (speed == 0)
            return;
        distance += Clock.Delta;
        var x = Object.LocalPosition.X / PellFlapManager.Unit - speed * distance * Clock.Delta;
        Object.LocalPosition = Object.LocalPosition with { X = Math.Max(x, endPos) * PellFlapManager.Unit };
        if (x > endPos)
            return;
        speed = 0;
        Object.Hide();
        Manager!.CheckPool();
    }
}
