using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Something that a clip calls when it passes a time.</summary>
public sealed class ClipEvent
{
    public float Time { get; set; }
    public SceneEvent Calls { get; } = new();

    internal bool IsSound => Calls.AuthoredCalls.TrueForAll(static call => call.Target is AudioSource);
}

/// <summary>
/// A motion of several objects that a scene holds as data. Each change goes from how things are to a value; without
/// times it takes the whole clip, or what is left after the last change of the same kind:
/// <code>
/// chest.Clip("Open", 0.8f)
///     .Turn(lid, 70, until: 0.5f, ease: Ease.OutBack)
///     .Show(key, at: 0.3f)
///     .At(0.8f, script.ChestOpened);
/// </code>
/// </summary>
public sealed class AnimationClip
{
    public AnimationClip() { }

    public AnimationClip(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; set; } = "";

    /// <summary>In seconds.</summary>
    public float Length { get; set; }

    public bool Loops { get; set; }
    public List<ClipTrack> Tracks { get; set; } = [];
    public List<ClipEvent> Events { get; set; } = [];

    /// <summary>Begins anew at its end, each time from where it began. It moves with <see cref="Clock.BreathDelta"/>.</summary>
    public AnimationClip Looping()
    {
        Loops = true;
        return this;
    }

    /// <summary>To a place relative to the parent, on a canvas to an offset from the anchors.</summary>
    public AnimationClip Move(SceneObject target, Vector2 to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Place, new(to, 0, 0), from, until, ease);

    /// <summary>To an angle, the shortest way.</summary>
    public AnimationClip Turn(SceneObject target, float to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Angle, new(to), from, until, ease);

    /// <summary>By an angle from how the object is built, also whole turns.</summary>
    public AnimationClip Spin(SceneObject target, float degrees, float? from = null, float? until = null, Ease ease = Ease.Linear)
    {
        var start = from ?? EndOf(target, TrackKind.Angle);
        return Turn(target, target.LocalAngle, start, start).Turn(target, target.LocalAngle + degrees, start, until, ease);
    }

    /// <summary>About the x and y axis, in degrees: a door that swings open, a card that is turned.</summary>
    public AnimationClip Tilt(SceneObject target, Vector2 to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Tilt, new(to, 0, 0), from, until, ease);

    public AnimationClip Scale(SceneObject target, Vector2 to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Scale, new(to, 0, 0), from, until, ease);

    public AnimationClip Scale(SceneObject target, float to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Scale(target, new Vector2(to), from, until, ease);

    /// <summary>The opacity of a picture, or of a group with all below it.</summary>
    public AnimationClip Fade(SceneObject target, float to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Opacity, new(to), from, until, ease);

    public AnimationClip Tint(SceneObject target, Colour to, float? from = null, float? until = null, Ease ease = Ease.OutQuad) =>
        Add(target, TrackKind.Colour, Properties.Pack(to), from, until, ease);

    public AnimationClip Show(SceneObject target, float at = 0) => Add(target, TrackKind.Shown, Vector4.One, at, at);
    public AnimationClip Hide(SceneObject target, float at = 0) => Add(target, TrackKind.Shown, Vector4.Zero, at, at);

    public AnimationClip Exchange(SceneObject target, Picture picture, float at = 0) =>
        Add(target, TrackKind.Picture, default, at, at, picture: picture);

    /// <summary>Calls a public operation of a component at a time.</summary>
    public AnimationClip At(float time, Action operation) => At(time, calls => calls.Calls(operation));

    /// <summary>Calls a public operation with one fixed number or text.</summary>
    public AnimationClip At<T>(float time, Action<T> operation, T argument) => At(time, calls => calls.Calls(operation, argument));

    private AnimationClip At(float time, Action<SceneEvent> bind)
    {
        var added = new ClipEvent { Time = time };
        bind(added.Calls);
        var after = Events.FindIndex(known => known.Time > time);
        Events.Insert(after < 0 ? Events.Count : after, added);
        return this;
    }

    private AnimationClip Add(
        SceneObject target, TrackKind kind, Vector4 value, float? from, float? until, Ease ease = Ease.OutQuad, Picture? picture = null)
    {
        var key = new ClipKey { Start = from ?? EndOf(target, kind), End = until ?? Length, Value = value, Ease = ease, Picture = picture };
        if (key.Start < EndOf(target, kind) || key.End < key.Start || key.End > Length)
            throw new ArgumentException($"'{Name}' changes the {kind} of '{target.Name}' from {key.Start} to {key.End} s, which overlaps another change or the clip's end.");
        var track = Tracks.Find(track => track.IsOf(target, kind));
        if (track is null)
            Tracks.Add(track = new ClipTrack { Target = target, Kind = kind });
        track.Keys.Add(key);
        return this;
    }

    private float EndOf(SceneObject target, TrackKind kind) =>
        Tracks.Find(track => track.IsOf(target, kind)) is { Keys: [.., var last] } ? last.End : 0;
}
