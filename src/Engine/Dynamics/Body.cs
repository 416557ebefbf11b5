using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>How a body moves: it falls and is pushed, it keeps its own velocity, or it stands.</summary>
public enum BodyMotion { Free, Driven, Fixed }

/// <summary>
/// Gives an object weight. The solid colliders on it and below it are its shape; all others of the scene are walls to it,
/// also while code moves them. Setting its place by code puts it there at once.
/// </summary>
[RunOrder(RunOrder.Engine)]
public sealed class Body : Component
{
    public BodyMotion Motion { get; set; }

    /// <summary>1 falls as things do, 0 floats.</summary>
    public float GravityScale { get; set; } = 1;

    public float Mass { get; set; } = 1;

    /// <summary>0 slides as on ice.</summary>
    public float Friction { get; set; } = 0.4f;

    /// <summary>The share of its speed that it keeps when it bounces.</summary>
    public float Bounce { get; set; }

    /// <summary>Never turns by itself.</summary>
    public bool StaysUpright { get; set; }

    /// <summary>What lies on these layers doesn't meet it; one bit each.</summary>
    public uint IgnoredLayers { get; set; }

    /// <summary>World units a second. It is at rest when it appears.</summary>
    [Runtime]
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second, against the clock.</summary>
    [Runtime]
    public float Spin { get; set; }

    /// <summary>The place in the world that it hangs from and swings about; none lets it go.</summary>
    [Runtime]
    public Vector2? Hinge { get; set; }

    internal Vector2 Force { get; private set; }

    /// <summary>Pushes it during this frame; call it every frame.</summary>
    public void Push(Vector2 force) => Force += force;

    /// <summary>Hits it once.</summary>
    public void Kick(Vector2 impulse) => Velocity += impulse / Mass;

    internal void ForgetForce() => Force = default;

    protected override void Enabled()
    {
        (Velocity, Spin, Force) = (default, 0, default);
        Host.Space.Join(this);
    }

    protected override void Disabled() => Host.Space.Leave(this);
}
