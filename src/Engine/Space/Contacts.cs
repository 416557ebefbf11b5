using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Hears what comes into a trigger area and leaves it, on the area's side and on the visitor's.</summary>
public interface ITriggerListener
{
    void TriggerEntered(Collider other) { }
    void TriggerLeft(Collider other) { }
}

/// <summary>Hears when two solid things touch and part.</summary>
public interface ITouchListener
{
    /// <summary>The places are in the world, at least one.</summary>
    void TouchBegan(Collider other, IReadOnlyList<Vector2> places) { }
    void TouchEnded(Collider other) { }
}

/// <summary>
/// Compares all places once a frame, after everything has moved, and tells both sides what began and what ended,
/// ends first. Showing a collider or switching it on begins its contacts anew.
/// </summary>
internal sealed class Contacts(GameHost host, List<Collider> members, List<Body> bodies)
{
    /// <summary>Solid bodies that rest on each other keep a gap of up to two pixels.</summary>
    private const float Gap = 0.02f;

    private record struct Pair(Collider A, Collider B, int AppearanceA, int AppearanceB, bool IsTrigger);

    /// <summary>A collider in this frame, and the moving object it is a part of.</summary>
    private record struct Part(Collider Collider, Outline Shape, SceneObject? Mover);

    private readonly List<Part> parts = [];
    private readonly List<Vector2> places = [];
    private readonly List<(Pair Pair, Vector2[] Places)> begun = [];
    private readonly List<Pair> ended = [];
    private List<Pair> current = [];
    private List<Pair> before = [];

    public void Step()
    {
        if (bodies.Count == 0 && current.Count == 0 && !members.Exists(static member => member.IsMoving))
            return;
        var steps = CountSteps();
        for (var step = 1; step <= steps; step++)
        {
            Compare((float)step / steps);
            Tell();
        }
        RememberPlaces();
    }

    /// <summary>Steps of at most half a collider's size for those that look for contacts on their way.</summary>
    private int CountSteps()
    {
        var steps = 1;
        foreach (var member in members)
        {
            if (WayOf(member) is var way && way != Vector2.Zero)
                steps = Math.Max(steps, (int)MathF.Ceiling(way.Length() / (0.5f * Math.Min(member.Size.X, member.Size.Y))));
        }
        return Math.Min(steps, 1000);
    }

    private static Vector2 WayOf(Collider member) =>
        member is { IsSwept: true, IsThere: true, PlaceBefore: { } before } ? member.Outline.Centre - before : Vector2.Zero;

    private void RememberPlaces()
    {
        foreach (var member in members)
        {
            if (member.IsSwept)
                member.PlaceBefore = member.Outline.Centre;
        }
    }

    private void Compare(float share)
    {
        (current, before) = (before, current);
        current.Clear();
        begun.Clear();
        ended.Clear();
        CollectParts(share);
        for (var i = 0; i < parts.Count; i++)
        {
            for (var j = i + 1; j < parts.Count; j++)
                Compare(parts[i], parts[j]);
        }
        foreach (var pair in before)
        {
            if (!current.Contains(pair))
                ended.Add(pair);
        }
    }

    private void CollectParts(float share)
    {
        parts.Clear();
        foreach (var member in members)
        {
            if (!member.IsThere)
                continue;
            var way = WayOf(member);
            var shape = member.Outline;
            shape.Shift(-way * (1 - share));
            parts.Add(new(member, shape, MoverOf(member.Object)));
        }
    }

    /// <summary>What lies below a moving object moves as a part of it and has no contact with it.</summary>
    private static SceneObject? MoverOf(SceneObject? item)
    {
        for (; item is not null; item = item.Parent)
        {
            for (var i = 0; i < item.Components.Count; i++)
            {
                if (item.Components[i] is Collider { IsMoving: true } or Body { IsOn: true })
                    return item;
            }
        }
        return null;
    }

    private void Compare(in Part a, in Part b)
    {
        if (a.Mover == b.Mover || a.Collider.Object.Scene != b.Collider.Object.Scene || Ignores(a, b) || Ignores(b, a))
            return;
        var isTrigger = a.Collider.IsTrigger || b.Collider.IsTrigger;
        if (isTrigger ? !a.Shape.Overlaps(b.Shape) : !a.Shape.Touches(b.Shape, Gap, places))
            return;
        var pair = new Pair(a.Collider, b.Collider, a.Collider.Appearances, b.Collider.Appearances, isTrigger);
        if (before.Contains(pair))
            current.Add(pair);
        else if (host.Clock.Scale > 0)
            begun.Add((pair, isTrigger ? [] : [.. places]));
    }

    private static bool Ignores(in Part a, in Part b) =>
        a.Mover?.Get<Body>() is { } body && (body.IgnoredLayers >> b.Collider.Object.Layer & 1) == 1;

    private void Tell()
    {
        foreach (var pair in ended)
        {
            TellEnd(pair.A, pair.B, pair.IsTrigger);
            TellEnd(pair.B, pair.A, pair.IsTrigger);
        }
        foreach (var (pair, where) in begun)
        {
            // What was told before may have hidden one of the two.
            if (!pair.A.IsThere || !pair.B.IsThere)
                continue;
            current.Add(pair);
            TellBegin(pair.A, pair.B, pair.IsTrigger, where);
            TellBegin(pair.B, pair.A, pair.IsTrigger, where);
        }
    }

    private void TellEnd(Collider listener, Collider other, bool isTrigger)
    {
        if (isTrigger)
            ForEach<ITriggerListener>(listener, heard => heard.TriggerLeft(other));
        else
            ForEach<ITouchListener>(listener, heard => heard.TouchEnded(other));
    }

    private void TellBegin(Collider listener, Collider other, bool isTrigger, Vector2[] where)
    {
        if (isTrigger)
            ForEach<ITriggerListener>(listener, heard => heard.TriggerEntered(other));
        else
            ForEach<ITouchListener>(listener, heard => heard.TouchBegan(other, where));
    }

    private void ForEach<T>(Collider side, Action<T> tell) where T : class
    {
        foreach (var component in side.Object.Components.ToArray())
        {
            if (component is T listener && !component.IsDestroyed && component.IsOnAndShown)
                host.Log.Guard(component, listener, tell);
        }
    }
}
