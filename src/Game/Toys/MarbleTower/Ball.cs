using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>A marble. Its sign rolls, the light on it stays.</summary>
public sealed class Ball : Component
{
    /// <summary>Pixels that nobody sees: a marble at rest isn't drawn anew.</summary>
    private const float Least = 0.4f;

    public Image? Glass;

    /// <summary>Marbles by the number of their glass.</summary>
    public List<Picture> Colours = [];

    /// <param name="marble">None when the stage has fewer.</param>
    internal void Show(Marble? marble)
    {
        var isThere = marble is not null && (marble.IsRolling || marble.HasLanded);
        if (isThere != Object.SelfShown)
            Object.SelfShown = isThere;
        if (!isThere || Vector2.DistanceSquared(Object.LocalPosition, marble!.Place * Manager.Unit) < Least * Least)
            return;
        (Object.LocalPosition, Glass!.Object.LocalAngle) = (marble.Place * Manager.Unit, marble.Turn);
        if (Glass.Picture != Colours[marble.Glass])
            Glass.Picture = Colours[marble.Glass];
    }
}
