using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>The brass rod on which a row glides. It reaches as far as the row does, so the player sees what will move, and where to.</summary>
public sealed class Rail : Component
{
    /// <summary>From a hinge to the rim of its bowl, and to the end of the rod.</summary>
    public const float Rim = 1.05f, Overhang = 0.16f;

    /// <summary>From the hinges of the row.</summary>
    private const float Height = 0.5f;

    /// <summary>From its shadow to the light on it.</summary>
    public List<Stroke> Lines = [];

    /// <summary>The knobs at its ends.</summary>
    public SceneObject? LeftEnd, RightEnd;

    /// <summary>In pixels of the pyramid.</summary>
    [Runtime] public float Left { get; private set; }

    [Runtime] public float Right { get; private set; }

    internal void Lay(Glide? row)
    {
        Object.SelfShown = row is not null;
        (Left, Right) = (0, 0);
        if (row is not { } glide)
            return;
        var middle = Tower.PlaceOf(glide.Row, 0) * Manager.Unit;
        var half = -middle.X + (Rim + Overhang) * Manager.Unit;
        (Left, Right) = (Math.Min(0, glide.End * Manager.Unit) - half, Math.Max(0, glide.End * Manager.Unit) + half);
        var (from, to) = (new Vector2(Left, middle.Y + Height * Manager.Unit), new Vector2(Right, middle.Y + Height * Manager.Unit));
        foreach (var (i, line) in Lines.Index())
            line.Places = [from + new Vector2(0, 3 * i), to + new Vector2(0, 3 * i)];
        (LeftEnd!.LocalPosition, RightEnd!.LocalPosition) = (from, to);
    }
}
