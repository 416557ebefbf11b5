using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_3;

#pragma warning disable CS8981 // scenes know both by these names

/// <summary>
/// The shredded page: five strips that lie with their white side up. Once all are turned they can be laid in order, and show four figures.
/// </summary>
public sealed class move : SwapBoard
{
    public move() => Marker = "OnClueViewed";

    protected override bool CanTake(Piece piece) => Pieces.OfType<rotate>().All(strip => strip.At == rotate.Turned);

    internal void Turn(rotate strip)
    {
        if (!IsReady || strip.IsMoving)
            return;
        Play(0);
        Move(strip, rotate.Turned, rotate.TurnSeconds);
    }
}

/// <summary>The white side of a strip. It lies over the printed one until it is touched.</summary>
public sealed class rotate : Piece, IClickHandler
{
    /// <summary>Numbers that no place of the board has.</summary>
    public const int White = 100, Turned = 101;

    internal const float TurnSeconds = 0.3f;

    public Image Paper = null!;

    public rotate() => (Home, Answer) = (White, Turned);

    public void Clicked(PointerEvent pointer) => ((move)Board).Turn(this);

    protected override void Stand()
    {
        Paper.TakesHits = At == White;
        Paper.Opacity = At == White ? 1 : 0;
        Object.LocalScale = new(1);
    }

    protected override Tween Travel(float seconds)
    {
        Paper.TakesHits = At == White;
        return At == Turned
            ? Object.ScaleTo(new System.Numerics.Vector2(0, 1), seconds).With(Ease.InQuad)
            : Object.Sequence().Next(Paper.FadeTo(1, 0)).Next(Object.ScaleTo(1, seconds));
    }
}
