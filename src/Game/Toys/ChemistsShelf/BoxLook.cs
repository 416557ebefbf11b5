using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.ReduVezov;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>What the player sees of a box. It leans, lands and shakes by itself; the box below it keeps to its cell.</summary>
public sealed class BoxLook : Component
{
    private const float Cell = ScreenGrid.CellSize;

    /// <summary>Its feet stand on the lower edge of the cell.</summary>
    public Image? Picture;

    /// <summary>One for each jar that the Inspector still takes.</summary>
    public List<SceneObject> Bites = [];

    /// <summary>Of a ray: the faint light that shows where it goes.</summary>
    public SceneObject? Light;

    private SceneObject Body => Picture!.Object;

    public void ShowPicture(Picture? picture) => Picture!.Picture = picture;

    public void ShowCount(int count)
    {
        for (var i = 0; i < Bites.Count; i++)
            Bites[i].SelfShown = i < count;
    }

    /// <summary>A finger lies on it.</summary>
    public void Lift() => Squeeze(new(0.95f, 1.06f), 0.07f);

    /// <summary>Follows the hand a little before it gives way.</summary>
    /// <param name="way">1 long when it does.</param>
    public void Lean(Vector2 way)
    {
        Body.LocalAngle = -9 * way.X;
        Place(new(0.1f * Cell * way.X, Math.Min(0, 0.05f * Cell * way.Y)));
    }

    public void LetGo()
    {
        Body.KillTweens();
        Body.TurnTo(0, 0.15f).With(Ease.OutBack);
        Body.SlideTo(default, 0.12f);
        Squeeze(new(1), 0.15f);
    }

    /// <summary>It can't go there.</summary>
    public void Refuse(Vector2 direction)
    {
        Rest();
        if (direction == default)
            Body.ShakeAngle(5, 0.25f);
        else
            Body.Sequence().Next(Body.SlideTo(direction * 0.07f * Cell, 0.05f)).Next(Body.SlideTo(default, 0.18f).With(Ease.OutBack));
    }

    /// <summary>From one foot to the other: it wants to be pushed to a side.</summary>
    public void Rock()
    {
        Rest();
        Body.Sequence().Next(Body.TurnTo(10, 0.12f)).Next(Body.TurnTo(-10, 0.18f)).Next(Body.TurnTo(0, 0.16f).With(Ease.OutBack));
    }

    public void Land()
    {
        Rest();
        Body.Sequence().Next(Body.ScaleTo(new Vector2(1.13f, 0.84f), 0.05f)).Next(Body.ScaleTo(1, 0.28f).With(Ease.OutBack));
    }

    /// <summary>Does its work: swallows, snaps, fires.</summary>
    public void Act()
    {
        Rest();
        Body.PunchScale(0.16f, 0.35f, 6);
    }

    public void Shake(float seconds) => Body.Shake(new(0.05f * Cell), seconds);

    /// <summary>Glides to where its box is already.</summary>
    public void ComeFrom(Vector2 offset)
    {
        Rest();
        Place(offset);
        Body.SlideTo(default, 0.16f).With(Ease.InQuad);
    }

    /// <summary>Squeezes out of the tube.</summary>
    public void ComeOut()
    {
        Rest();
        Body.LocalScale = new(0.35f);
        Body.ScaleTo(1, 0.22f).With(Ease.OutBack);
    }

    /// <summary>Stands still and straight.</summary>
    public void Rest()
    {
        Body.KillTweens();
        (Body.LocalAngle, Body.LocalScale) = (0, new(1));
        Place(default);
    }

    /// <summary>Leans to a side and back, again and again, or hops for a push down.</summary>
    public void Beckon(int side)
    {
        Rest();
        var (there, back) = side == 0
            ? (Body.SlideTo(new Vector2(0, 0.1f * Cell), 0.3f), Body.SlideTo(default, 0.25f).With(Ease.InQuad))
            : (Body.TurnTo(-12 * side, 0.3f), Body.TurnTo(0, 0.4f).With(Ease.OutBack));
        Body.Sequence().Next(there).Next(back).Wait(0.5f).Repeat();
    }

    /// <param name="way">To the end of the ray.</param>
    public void Aim(Vector2 way) => Span(Light!, default, way);

    /// <summary>Stretches a beam between two places of the shelf.</summary>
    public static void Span(SceneObject beam, Vector2 from, Vector2 to)
    {
        var way = to - from;
        beam.LocalPosition = (from + to) / 2;
        beam.LocalAngle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        beam.AddBox().Size = beam.AddBox().Size with { X = way.Length() };
    }

    private void Place(Vector2 offset) => Body.AddBox().Offset = offset;

    private void Squeeze(Vector2 scale, float seconds) => Body.ScaleTo(scale, seconds);
}
