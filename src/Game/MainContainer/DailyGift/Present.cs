/*
 * Setting IsOpen puts the present straight into its shut or open state, without movement. Open
 * plays the change instead: Unwrap sets that same state first, then animates the lid and the
 * content over it.
 */
using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A wrapped box. It sways until somebody opens it: then its lid flies off, and what was in it comes up.</summary>
public sealed class Present : Component
{
    private const float Breath = 0.16f, LidSeconds = 0.7f, RiseSeconds = 0.5f;

    private static readonly Vector2 lidFlight = new(190, 260);

    public SceneObject? Box, Lid;

    /// <summary>What was in it.</summary>
    public Group? Content;
    public Sway? Sway;
    public Particles? Confetti;

    /// <summary>Its lid is off.</summary>
    [Runtime]
    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            (Sway!.IsOn, Lid!.SelfShown, Content!.Object.SelfShown) = (!value, !value, value);
        }
    }

    public void Open()
    {
        if (!IsOpen)
            Run(Unwrap());
    }

    private IEnumerator<Wait> Unwrap()
    {
        IsOpen = true;
        Host.Sound(Sounds.Star3);
        // The setter has already shown the open state, so a calm player loses only the movement.
        if (Pace.IsCalm(Host))
            yield break;
        // Setting IsOpen hid the lid, but it must be seen flying off.
        Lid!.Show();
        Content!.Opacity = 0;
        Box!.PunchScale(0.12f, 0.5f);
        yield return Wait.RealSeconds(Breath);
        Confetti!.Restart();
        var home = Lid.Box!.Offset;
        Lid.SlideTo(home + lidFlight, LidSeconds).With(Ease.OutQuad).InRealTime();
        Lid.TurnTo(-140, LidSeconds).InRealTime();
        // Once faded, the lid goes back home, upright and opaque, before it is hidden, so a later
        // shutting shows it whole.
        Lid.GetOrAdd<Group>().FadeTo(0, LidSeconds).With(Ease.InQuad).InRealTime().Then(() =>
        {
            (Lid.Box.Offset, Lid.LocalAngle, Lid.Require<Group>().Opacity) = (home, 0, 1);
            Lid.Hide();
        });
        // Read before the content is moved 90 away, as the slide must end here.
        var place = Content.Object.Box!.Offset;
        Content.Object.Box.Offset = place - new Vector2(0, 90);
        Content.FadeTo(1, RiseSeconds / 2).InRealTime();
        Content.Object.SlideTo(place, RiseSeconds).With(Ease.OutBack).InRealTime();
    }
}
