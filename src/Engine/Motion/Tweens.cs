using System.Numerics;
using static BrindleCove.Engine.Properties;

namespace BrindleCove.Engine;

/// <summary>Starts tweens: <c>item.MoveTo(place, 0.4f).With(Ease.OutBack).After(0.2f).Then(Landed);</c></summary>
public static class Tweens
{
    /// <summary>To a place in the world.</summary>
    public static ValueTween MoveTo(this SceneObject item, Vector2 world, float seconds) =>
        Blend(item, Position, Pack(world), seconds);

    /// <summary>To a place relative to the parent.</summary>
    public static ValueTween MoveLocalTo(this SceneObject item, Vector2 local, float seconds) =>
        Blend(item, LocalPosition, Pack(local), seconds);

    /// <summary>To an offset from the anchors, on a canvas.</summary>
    public static ValueTween SlideTo(this SceneObject item, Vector2 offset, float seconds) =>
        Blend(item, Offset, Pack(offset), seconds);

    /// <summary>To a place in the world, in an arc of a height.</summary>
    public static ValueTween HopTo(this SceneObject item, Vector2 world, float height, float seconds) =>
        new Hop(item, world, height, seconds).With(Ease.Linear);

    /// <summary>To an angle in the world, the shortest way.</summary>
    public static ValueTween TurnTo(this SceneObject item, float degrees, float seconds) =>
        Blend(item, Angle, Pack(degrees), seconds, BlendKind.Angle);

    /// <summary>By an angle, also whole turns; against the clock.</summary>
    public static ValueTween TurnBy(this SceneObject item, float degrees, float seconds) =>
        Blend(item, LocalAngle, Pack(degrees), seconds, BlendKind.Relative);

    public static ValueTween ScaleTo(this SceneObject item, Vector2 scale, float seconds) =>
        Blend(item, Scale, Pack(scale), seconds);

    public static ValueTween ScaleTo(this SceneObject item, float scale, float seconds) =>
        item.ScaleTo(new Vector2(scale), seconds);

    public static ValueTween ColourTo(this Drawable picture, Colour colour, float seconds) =>
        Blend(picture, Properties.Colour, Pack(colour), seconds);

    public static ValueTween FadeTo(this Drawable picture, float opacity, float seconds) =>
        Blend(picture, Opacity, Pack(opacity), seconds);

    public static ValueTween FadeTo(this Group group, float opacity, float seconds) =>
        Blend(group, GroupOpacity, Pack(opacity), seconds);

    public static ValueTween FillTo(this Image image, float share, float seconds) =>
        Blend(image, Fill, Pack(share), seconds);

    /// <summary>Leads any number from one value to another and hands it to a method each frame.</summary>
    public static ValueTween Change(this Component owner, float from, float to, float seconds, Action<float> apply) =>
        new Blend<Component>(owner.Object, owner, owner, new(_ => Pack(from), (_, v) => apply(v.X)), Pack(to), seconds);

    /// <summary>Shakes the place by up to a strength on each axis, fading out, and ends where it was.</summary>
    public static ValueTween Shake(this SceneObject item, Vector2 strength, float seconds) =>
        Shake(item, LocalPosition, strength, seconds);

    /// <summary>Shakes the angle by up to so many degrees, fading out, and ends as it was.</summary>
    public static ValueTween ShakeAngle(this SceneObject item, float degrees, float seconds) =>
        Shake(item, LocalAngle, new(degrees, 0), seconds);

    public static ValueTween ShakeScale(this SceneObject item, Vector2 strength, float seconds) =>
        Shake(item, Scale, strength, seconds);

    /// <summary>Blows the scale up by a strength and lets it swing out; one vibration is a single pulse.</summary>
    public static ValueTween PunchScale(this SceneObject item, float strength, float seconds, int vibrations = 10) =>
        new Wobble(item, Scale, () => Wobble.Punch(new(strength), vibrations, seconds), seconds).With(Ease.Linear);

    /// <summary>Begins an empty sequence that lives as long as the object.</summary>
    public static Sequence Sequence(this SceneObject item) => new(item);

    /// <summary>Stops all tweens and sequences that were started on an object or its components, where they are.</summary>
    public static void KillTweens(this SceneObject item) => item.Scene?.Host.Tweens.Kill(item);

    private static Blend<SceneObject> Blend(
        SceneObject item, Property<SceneObject> property, Vector4 end, float seconds, BlendKind kind = BlendKind.Absolute) =>
        new(item, null, item, property, end, seconds, kind);

    private static Blend<T> Blend<T>(T component, Property<T> property, Vector4 end, float seconds) where T : Component =>
        new(component.Object, component, component, property, end, seconds);

    private static ValueTween Shake(SceneObject item, Property<SceneObject> property, Vector2 strength, float seconds) =>
        new Wobble(item, property, () => Wobble.Shake(item.Host.Random, strength, seconds), seconds).With(Ease.Linear);
}
