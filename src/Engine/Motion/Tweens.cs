using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// Starts tweens: <c>item.MoveTo(place, 0.4f).With(Ease.OutBack).After(0.2f).Then(Landed);</c>
/// Leave the seconds out where <see cref="ValueTween.AtSpeed"/> follows.
/// </summary>
public static class Tweens
{
    /// <summary>To a place in the world.</summary>
    public static ValueTween MoveTo(this SceneObject item, Vector2 world, float seconds = 0) =>
        Of(item, static i => Pack(i.Position), static (i, v) => i.Position = v.AsVector2(), Pack(world), seconds);

    /// <summary>To a place relative to the parent.</summary>
    public static ValueTween MoveLocalTo(this SceneObject item, Vector2 local, float seconds = 0) =>
        Of(item, static i => Pack(i.LocalPosition), static (i, v) => i.LocalPosition = v.AsVector2(), Pack(local), seconds);

    /// <summary>To an offset from the anchors, on a canvas.</summary>
    public static ValueTween SlideTo(this SceneObject item, Vector2 offset, float seconds = 0) =>
        Of(item, static i => Pack(i.AddBox().Offset), static (i, v) => i.AddBox().Offset = v.AsVector2(), Pack(offset), seconds);

    /// <summary>To an angle in the world, the shortest way.</summary>
    public static ValueTween TurnTo(this SceneObject item, float angle, float seconds = 0) =>
        Of(item, static i => Pack(i.Angle), static (i, v) => i.Angle = v.X, Pack(angle), seconds, BlendKind.Angle);

    /// <summary>By a number of degrees, also whole turns; against the clock.</summary>
    public static ValueTween TurnBy(this SceneObject item, float degrees, float seconds = 0) =>
        Of(item, static i => Pack(i.LocalAngle), static (i, v) => i.LocalAngle = v.X, Pack(degrees), seconds, BlendKind.Relative);

    public static ValueTween ScaleTo(this SceneObject item, Vector2 scale, float seconds = 0) =>
        Of(item, static i => Pack(i.LocalScale), static (i, v) => i.LocalScale = v.AsVector2(), Pack(scale), seconds);

    public static ValueTween ScaleTo(this SceneObject item, float scale, float seconds = 0) =>
        item.ScaleTo(new Vector2(scale), seconds);

    public static ValueTween ColourTo(this Drawable picture, Colour colour, float seconds = 0) =>
        Of(picture, static p => Pack(p.Colour), static (p, v) => p.Colour = new(v.X, v.Y, v.Z, v.W), Pack(colour), seconds);

    public static ValueTween FadeTo(this Drawable picture, float opacity, float seconds = 0) =>
        Of(picture, static p => Pack(p.Opacity), static (p, v) => p.Opacity = v.X, Pack(opacity), seconds);

    public static ValueTween FadeTo(this Group group, float opacity, float seconds = 0) =>
        Of(group, static g => Pack(g.Opacity), static (g, v) => g.Opacity = v.X, Pack(opacity), seconds);

    public static ValueTween FillTo(this Image image, float share, float seconds = 0) =>
        Of(image, static i => Pack(i.Fill), static (i, v) => i.Fill = v.X, Pack(share), seconds);

    /// <summary>Leads any number from one value to another and hands it to a method each frame.</summary>
    public static ValueTween Change(this Component owner, float from, float to, float seconds, Action<float> apply) =>
        new Blend<Action<float>>(owner.Object, owner, apply, _ => Pack(from), static (a, v) => a(v.X), Pack(to), seconds);

    /// <summary>Stops all tweens of an object and of its components where they are.</summary>
    public static void KillTweens(this SceneObject item) => item.Scene?.Host.Tweens.Kill(item);

    /// <summary>Stops all tweens of a scene, and none of the scenes above or below it.</summary>
    public static void KillTweens(this Scene scene) => scene.Host.Tweens.Kill(scene);

    private static ValueTween Of(
        SceneObject item, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write, Vector4 end, float seconds,
        BlendKind kind = BlendKind.Absolute) =>
        new Blend<SceneObject>(item, null, item, read, write, end, seconds, kind);

    private static ValueTween Of<T>(
        T component, Func<T, Vector4> read, Action<T, Vector4> write, Vector4 end, float seconds) where T : Component =>
        new Blend<T>(component.Object, component, component, read, write, end, seconds);

    private static Vector4 Pack(float number) => new(number, 0, 0, 0);
    private static Vector4 Pack(Vector2 place) => new(place, 0, 0);
    private static Vector4 Pack(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
