using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_12.Puzzle_1;

/// <summary>A bar over some of the holes. Where it stands is the hole from which it hangs.</summary>
public sealed class MetalRod : Piece
{
    public const int Fixed = -1, Gone = 100;

    private const float Tipped = 1, Fall = 900, FallTurn = 50, NudgedDegrees = 34;

    private Vector2? start;

    /// <summary>All holes that it covers at first.</summary>
    public List<int> RodHolder = [];

    /// <summary>Its picture, and one that stands for it while the board rests.</summary>
    public List<Drawable> Pictures = [];

    public MetalRod() => (Home, Answer) = (Fixed, Gone);

    /// <summary>Its place at first: it is asked for before anything moves.</summary>
    private Vector2 Start => start ??= Object.LocalPosition;

    internal bool IsGone => At == Gone;

    /// <summary>The holes that can still hold it: once it has swung, only the one from which it hangs.</summary>
    internal List<int> Held => At == Fixed || MathF.Abs(HangingAngle(At)) < Tipped ? RodHolder : [At];

    protected override void Stand()
    {
        Fade(IsGone ? 0 : 1);
        Turn(At, IsGone || At == Fixed ? 0 : HangingAngle(At));
    }

    protected override Tween Travel(float seconds)
    {
        var (from, angle) = (Object.LocalPosition, Object.LocalAngle);
        if (IsGone)
            return this.Change(0, 1, seconds, share =>
            {
                (Object.LocalPosition, Object.LocalAngle) = (from - new Vector2(0, Fall * share * share), angle + FallTurn * share);
                Fade(1 - MathF.Max(0, share - 0.7f) / 0.3f);
            }).With(Ease.Linear);
        if (At == Fixed)
        {
            Fade(1);
            return this.Change(0, 1, seconds, share => (Object.LocalPosition, Object.LocalAngle) = (Vector2.Lerp(from, Start, share), angle * (1 - share)));
        }
        var (hinge, end) = (At, HangingAngle(At));
        return this.Change(0, 1, seconds, time => Turn(hinge, end + (angle - end) * MathF.Exp(-4 * time) * MathF.Cos(9 * time))).With(Ease.Linear);
    }

    /// <summary>How far it turns until its weight hangs below a hole.</summary>
    private float HangingAngle(int hole)
    {
        var weight = Start - PlaceOf(hole);
        if (weight.Length() < 1)
            return NudgedDegrees;
        var degrees = -90 - MathF.Atan2(weight.Y, weight.X) * 180 / MathF.PI;
        return degrees < -180 ? degrees + 360 : degrees;
    }

    private void Fade(float opacity) => Pictures.ForEach(picture => picture.Opacity = opacity);

    private void Turn(int hinge, float degrees)
    {
        var about = hinge is Fixed or Gone ? Start : PlaceOf(hinge);
        Object.LocalAngle = degrees;
        Object.LocalPosition = about + Vector2.Transform(Start - about, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));
    }

    private Vector2 PlaceOf(int hole) => Board.Nodes[hole].Object.LocalPosition;
}
