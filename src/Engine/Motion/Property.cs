/*
 * Pairs a reader with a writer for each value that can be animated, so that tween code needs to
 * handle only Vector4. Tweens picks a property here and packs its target with the same Pack
 * overload that the reader uses. Reader, writer and target must agree on which components carry
 * the value.
 */
using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Something that tweens and clips read and write. Numbers, places and colours all travel as four numbers.</summary>
internal sealed record Property<T>(Func<T, Vector4> Read, Action<T, Vector4> Write);

/// <summary>What can be set in motion on objects and their components.</summary>
internal static class Properties
{
    public static readonly Property<SceneObject> Position = new(i => Pack(i.Position), (i, v) => i.Position = v.AsVector2());
    public static readonly Property<SceneObject> LocalPosition = new(i => Pack(i.LocalPosition), (i, v) => i.LocalPosition = v.AsVector2());
    /// <summary>
    /// Reading goes through AddBox too, so the object needn't have been given a box beforehand.
    /// </summary>
    public static readonly Property<SceneObject> Offset = new(i => Pack(i.AddBox().Offset), (i, v) => i.AddBox().Offset = v.AsVector2());
    public static readonly Property<SceneObject> Angle = new(i => Pack(i.Angle), (i, v) => i.Angle = v.X);
    public static readonly Property<SceneObject> LocalAngle = new(i => Pack(i.LocalAngle), (i, v) => i.LocalAngle = v.X);
    public static readonly Property<SceneObject> Tilt = new(i => Pack(i.Tilt), (i, v) => i.Tilt = v.AsVector2());
    public static readonly Property<SceneObject> Scale = new(i => Pack(i.LocalScale), (i, v) => i.LocalScale = v.AsVector2());
    /// <summary>
    /// All four components are in use, so a change of colour also carries alpha to the target's.
    /// </summary>
    public static readonly Property<Drawable> Colour = new(p => Pack(p.Colour), (p, v) => p.Colour = new(v.X, v.Y, v.Z, v.W));
    public static readonly Property<Drawable> Opacity = new(p => Pack(p.Opacity), (p, v) => p.Opacity = v.X);
    public static readonly Property<Group> GroupOpacity = new(g => Pack(g.Opacity), (g, v) => g.Opacity = v.X);
    public static readonly Property<Image> Fill = new(i => Pack(i.Fill), (i, v) => i.Fill = v.X);

    /// <summary>
    /// Unused components are 0 at both start and target: 0.5 becomes (0.5, 0, 0, 0), and its writer
    /// takes back X alone.
    /// </summary>
    public static Vector4 Pack(float number) => new(number, 0, 0, 0);
    public static Vector4 Pack(Vector2 place) => new(place, 0, 0);
    public static Vector4 Pack(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
