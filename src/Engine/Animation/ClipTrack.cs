using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>What a track of a clip changes on its object.</summary>
public enum TrackKind { Place, Angle, Tilt, Scale, Opacity, Colour, Shown, Picture }

/// <summary>A change within a clip: from what was before to a value, between two times in seconds.</summary>
public sealed class ClipKey
{
    public float Start { get; set; }
    public float End { get; set; }
    public Vector4 Value { get; set; }
    public Picture? Picture { get; set; }
    public Ease Ease { get; set; }
}

/// <summary>All changes of one kind that a clip makes on an object, in the order of their times.</summary>
public sealed class ClipTrack
{
    /// <summary>Forgives the sum of many small frames, in seconds.</summary>
    private const float Tolerance = 1e-6f;

    public SceneObject? Target { get; set; }
    public TrackKind Kind { get; set; }
    public List<ClipKey> Keys { get; set; } = [];

    internal readonly record struct Pose(Vector4 Value, Picture? Picture);

    internal bool IsOf(SceneObject? target, TrackKind kind) => Target == target && Kind == kind;

    /// <summary>The pose that the first change starts from. Angles begin on the near side, so that none goes the long way.</summary>
    internal Pose ReadStart()
    {
        var pose = Read();
        return Kind == TrackKind.Angle && Keys is [var first, ..]
            ? new(new(first.Value.X - Angles.Between(pose.Value.X, first.Value.X), 0, 0, 0), null)
            : pose;
    }

    /// <summary>The pose at a time; none before the first change.</summary>
    internal Pose? At(float time, Pose start)
    {
        Pose? pose = null;
        foreach (var key in Keys)
        {
            if (time < key.Start - Tolerance)
                break;
            var from = pose ?? start;
            pose = time >= key.End - Tolerance
                ? new(key.Value, key.Picture)
                : new(from.Value + (key.Value - from.Value) * key.Ease.At((time - key.Start) / (key.End - key.Start)), from.Picture);
        }
        return pose;
    }

    internal Pose Read() => Target switch
    {
        not { IsDestroyed: false } => default,
        _ when Kind == TrackKind.Picture => new(default, Target.Get<Sprite>()?.Picture ?? Target.Get<Image>()?.Picture),
        _ when Kind == TrackKind.Shown => new(new(Target.SelfShown ? 1 : 0), null),
        _ when Kind == TrackKind.Colour => new(Target.Get<Drawable>() is { } drawable ? Properties.Colour.Read(drawable) : Vector4.One, null),
        _ when Kind == TrackKind.Opacity => new(new(Target.Get<Group>()?.Opacity ?? Target.Get<Drawable>()?.Opacity ?? 1), null),
        _ => new(PropertyOf(Target).Read(Target), null),
    };

    internal void Write(Pose pose)
    {
        if (!Target.Exists())
            return;
        switch (Kind)
        {
            case TrackKind.Picture: WritePicture(Target, pose.Picture); break;
            case TrackKind.Shown: Target.SelfShown = pose.Value.X > 0.5f; break;
            case TrackKind.Colour when Target.Get<Drawable>() is { } drawable: Properties.Colour.Write(drawable, pose.Value); break;
            case TrackKind.Opacity when Target.Get<Group>() is { } group: group.Opacity = pose.Value.X; break;
            case TrackKind.Opacity when Target.Get<Drawable>() is { } drawable: drawable.Opacity = pose.Value.X; break;
            case TrackKind.Colour or TrackKind.Opacity: break;
            default: PropertyOf(Target).Write(Target, pose.Value); break;
        }
    }

    private static void WritePicture(SceneObject target, Picture? picture)
    {
        if (target.Get<Sprite>() is { } sprite)
            sprite.Picture = picture;
        else if (target.Get<Image>() is { } image)
            image.Picture = picture;
    }

    private Property<SceneObject> PropertyOf(SceneObject target) => Kind switch
    {
        TrackKind.Angle => Properties.LocalAngle,
        TrackKind.Tilt => Properties.Tilt,
        TrackKind.Scale => Properties.Scale,
        _ => target.Box is null ? Properties.LocalPosition : Properties.Offset,
    };
}
