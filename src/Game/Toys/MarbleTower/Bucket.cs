/*
 * Keeps the two halves of a glass, behind and before the marble, together as they move, shake and
 * hide; only the right marble fills it with light.
 */
using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>A glass with a flag. It lights up when its marble has come.</summary>
public sealed class Bucket : Component, IPressHandler
{
    private const float FillSeconds = 0.35f, ShakeSeconds = 0.45f;

    /// <summary>What lies before the marble.</summary>
    public SceneObject? Front;

    /// <summary>The light inside, which rises.</summary>
    public Image? filledElement;

    public Particles? BlastEffect;

    public void Pressed(PointerEvent pointer) => doShake();

    internal void addPoint(bool isRight)
    {
        doShake();
        if (!isRight)
            return;
        filledElement!.FillTo(1, FillSeconds);
        BlastEffect!.Play();
    }

    internal void doShake()
    {
        foreach (var item in new[] { Object, Front! })
        {
            // A shake cut short may leave an odd size, so the next one starts again from 1.
            item.KillTweens();
            item.LocalScale = new(1);
            item.PunchScale(0.06f, ShakeSeconds, 3);
        }
    }

    /// <summary>
    /// The offset is in pixels from the row's own place, so repeated calls don't add up.
    /// </summary>
    internal void Glide(int row, int glass, float offset)
    {
        foreach (var item in new[] { Object, Front! })
            item.LocalPosition = Tower.PlaceOf(row, glass) * Manager.Unit + new Vector2(offset, 0);
    }

    internal void resetBucket(int glass, int rows)
    {
        // Three rows have four glasses, 0 to 3.
        foreach (var item in new[] { Object, Front! })
            item.SelfShown = glass <= rows;
        Glide(rows, glass, 0);
        // A fill still running would raise the light again after the reset.
        filledElement!.Object.KillTweens();
        filledElement.Fill = 0;
    }
}
