using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// Starts tweens: <c>item.MoveTo(place, 0.4f).With(Ease.OutBack).After(0.2f).Then(Landed);</c>
/// Leave the seconds out where <see cref="ValueTween.AtSpeed"/> follows.
/// </summary>
public static class Tweens
{
    private static readonly Property<SceneObject> position = new(i => Pack(i.Position), (i, v) => i.Position = v.AsVector2());
    private static readonly Property<SceneObject> localPosition = new(i => Pack(i.LocalPosition), (i, v) => i.LocalPosition = v.AsVector2());
    private static readonly Property<SceneObject> offset = new(i => Pack(i.AddBox().Offset), (i, v) => i.AddBox().Offset = v.AsVector2());
    private static readonly Property<SceneObject> angle = new(i => Pack(i.Angle), (i, v) => i.Angle = v.X);
    private static readonly Property<SceneObject> localAngle = new(i => Pack(i.LocalAngle), (i, v) => i.LocalAngle = v.X);
    private static readonly Property<SceneObject> scale = new(i => Pack(i.LocalScale), (i, v) => i.LocalScale = v.AsVector2());
    private static readonly Property<Drawable> colour = new(p => Pack(p.Colour), (p, v) => p.Colour = new(v.X, v.Y, v.Z, v.W));
    private static readonly Property<Drawable> opacity = new(p => Pack(p.Opacity), (p, v) => p.Opacity = v.X);
    private static readonly Property<Group> groupOpacity = new(g => Pack(g.Opacity), (g, v) => g.Opacity = v.X);
    private static readonly Property<Image> fill = new(i => Pack(i.Fill), (i, v) => i.Fill = v.X);

    /// <summary>To a place in the world.</summary>
    public static ValueTween MoveTo(this SceneObject item, Vector2 world, float seconds = 0) =>
        Blend(item, position, Pack(world), seconds);

    /// <summary>To a place relative to the parent.</summary>
    public static ValueTween MoveLocalTo(this SceneObject item, Vector2 local, float seconds = 0) =>
        Blend(item, localPosition, Pack(local), seconds);

    /// <summary>To an offset from the anchors, on a canvas.</summary>
    public static ValueTween SlideTo(this SceneObject item, Vector2 newOffset, float seconds = 0) =>
        Blend(item, offset, Pack(newOffset), seconds);

    /// <summary>Along a smooth curve through places in the world.</summary>
    public static ValueTween MoveAlong(this SceneObject item, IReadOnlyList<Vector2> places, float seconds = 0) =>
        new Curve(item, places, seconds);

    /// <summary>To a place in the world, in an arc of a height.</summary>
    public static ValueTween HopTo(this SceneObject item, Vector2 world, float height, float seconds) =>
        new Hop(item, world, height, seconds).With(Ease.Linear);

    /// <summary>To an angle in the world, the shortest way.</summary>
    public static ValueTween TurnTo(this SceneObject item, float degrees, float seconds = 0) =>
        Blend(item, angle, Pack(degrees), seconds, BlendKind.Angle);

    /// <summary>By an angle, also whole turns; against the clock.</summary>
    public static ValueTween TurnBy(this SceneObject item, float degrees, float seconds = 0) =>
        Blend(item, localAngle, Pack(degrees), seconds, BlendKind.Relative);

    public static ValueTween ScaleTo(this SceneObject item, Vector2 newScale, float seconds = 0) =>
        Blend(item, scale, Pack(newScale), seconds);

    public static ValueTween ScaleTo(this SceneObject item, float newScale, float seconds = 0) =>
        item.ScaleTo(new Vector2(newScale), seconds);

    public static ValueTween ColourTo(this Drawable picture, Colour newColour, float seconds = 0) =>
        Blend(picture, colour, Pack(newColour), seconds);

    public static ValueTween FadeTo(this Drawable picture, float newOpacity, float seconds = 0) =>
        Blend(picture, opacity, Pack(newOpacity), seconds);

    public static ValueTween FadeTo(this Group group, float newOpacity, float seconds = 0) =>
        Blend(group, groupOpacity, Pack(newOpacity), seconds);

    public static ValueTween FillTo(this Image image, float share, float seconds = 0) =>
        Blend(image, fill, Pack(share), seconds);

    /// <summary>Leads any number from one value to another and hands it to a method each frame.</summary>
    public static ValueTween Change(this Component owner, float from, float to, float seconds, Action<float> apply) =>
        new Blend<Component>(owner.Object, owner, owner, new(_ => Pack(from), (_, v) => apply(v.X)), Pack(to), seconds);

    /// <summary>Shakes the place by up to a strength on each axis, fading out, and ends where it was.</summary>
    public static ValueTween Shake(this SceneObject item, Vector2 strength, float seconds) =>
        Shake(item, localPosition, strength, seconds);

    /// <summary>Shakes the angle by up to so many degrees, fading out, and ends as it was.</summary>
    public static ValueTween ShakeAngle(this SceneObject item, float degrees, float seconds) =>
        Shake(item, localAngle, new(degrees, 0), seconds);

    public static ValueTween ShakeScale(this SceneObject item, Vector2 strength, float seconds) =>
        Shake(item, scale, strength, seconds);

    /// <summary>Blows the scale up by a strength and lets it swing out; one vibration is a single pulse.</summary>
    public static ValueTween PunchScale(this SceneObject item, float strength, float seconds, int vibrations = 10) =>
        new Wobble(item, scale, () => Wobble.Punch(new(strength), vibrations, seconds), seconds).With(Ease.Linear);

    /// <summary>Begins an empty sequence that lives as long as the object.</summary>
    public static Sequence Sequence(this SceneObject item) => new(item);

    /// <summary>Stops all tweens and sequences that were started on an object or its components, where they are.</summary>
    public static void KillTweens(this SceneObject item) => item.Scene?.Host.Tweens.Kill(item);

    /// <summary>Stops all tweens of a scene, and none of the scenes above or below it.</summary>
    public static void KillTweens(this Scene scene) => scene.Host.Tweens.Kill(scene);

    private static Blend<SceneObject> Blend(
        SceneObject item, Property<SceneObject> property, Vector4 end, float seconds, BlendKind kind = BlendKind.Absolute) =>
        new(item, null, item, property, end, seconds, kind);

    private static Blend<T> Blend<T>(T component, Property<T> property, Vector4 end, float seconds) where T : Component =>
        new(component.Object, component, component, property, end, seconds);

    private static ValueTween Shake(SceneObject item, Property<SceneObject> property, Vector2 strength, float seconds) =>
        new Wobble(item, property, () => Wobble.Shake(item.Host.Random, strength, seconds), seconds).With(Ease.Linear);

    private static Vector4 Pack(float number) => new(number, 0, 0, 0);
    private static Vector4 Pack(Vector2 place) => new(place, 0, 0);
    private static Vector4 Pack(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
