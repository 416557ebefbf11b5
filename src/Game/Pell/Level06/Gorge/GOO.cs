using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_06.MiniGame_1;

/// <summary>
/// Down the river between falling rocks. The boat goes left and right, rocks come nearer and grow, and one hit ends the run. Lengths are
/// pixels of the board.
/// </summary>
public sealed class GOO : SmallGame
{
    private const float ShakeSeconds = 0.3f, CalmSeconds = 1.6f;
    private const int SteerClip = 2;

    /// <summary>The order of the places that rocks come from.</summary>
    private static readonly int[] Order = [0, 2, 3, 1];

    private int rocks;
    private float sinceRock, ripples;
    private int way;

    public GOO() => (Seconds, Delay) = (18, 2.2f);

    /// <summary>Seconds from one rock to the next; none sets out in the last of them.</summary>
    public float SpawnTimeGap = 1.2f;

    public Boat Boat = null!;

    /// <summary>Where rocks come from. Each sends them down its own axis.</summary>
    public List<SceneObject> SpwanPoints = [];

    /// <summary>They take turns.</summary>
    public List<Rock> Rocks = [];

    /// <summary>Lines on the water, which come nearer without doing any harm.</summary>
    public List<SceneObject> Ripples = [];

    /// <summary>Seen after a hit.</summary>
    public Drawable Splash = null!;

    /// <summary>Still, dark water: the end of the gorge.</summary>
    public Drawable Calm = null!;

    /// <summary>-1 while the player holds the left side, 1 for the right one.</summary>
    [Runtime] public int Held { get; set; }

    private void Hit()
    {
        Object.Shake(new(14, 10), ShakeSeconds);
        Splash.Opacity = 1;
        Boat.Object.LocalAngle = 24;
    }

    protected override void Created() => Lost.Calls(Hit);

    protected override void Begin()
    {
        (rocks, sinceRock, Held) = (0, SpawnTimeGap, 0);
        Rocks.ForEach(rock => rock.Rest());
        Boat.Reset();
        (Splash.Opacity, Calm.Opacity) = (0, 0);
        MoveRipples(0);
    }

    protected override void Play(float seconds)
    {
        Calm.Opacity = Math.Clamp((Time - Seconds + CalmSeconds) / CalmSeconds, 0, 1);
        Settle();
        Steer(seconds);
        MoveRipples(seconds);
        Send(seconds);
        foreach (var rock in Rocks)
        {
            rock.Fall(seconds);
            if (rock.Touches(Boat))
                Hurt();
        }
    }

    /// <summary>Whoever goes on after a hit begins in the middle again.</summary>
    private void Settle()
    {
        if (Splash.Opacity == 0)
            return;
        Splash.Opacity = 0;
        Boat.Reset();
    }

    private void Steer(float seconds)
    {
        var now = Host.Keyboard.Horizontal is var key and not 0 ? key : Held;
        if (now != way && now != 0)
            AudioManager?.StartPlayingAudio(SteerClip);
        way = now;
        Boat.Steer(way, seconds);
    }

    private void Send(float seconds)
    {
        sinceRock += seconds;
        if (sinceRock < SpawnTimeGap || Time > Seconds - SpawnTimeGap)
            return;
        sinceRock -= SpawnTimeGap;
        Rocks[rocks % Rocks.Count].SetOut(SpwanPoints[Order[rocks % Order.Length]]);
        rocks++;
    }

    private void MoveRipples(float seconds)
    {
        ripples += seconds * 0.4f;
        for (var i = 0; i < Ripples.Count; i++)
        {
            var near = (ripples + i / (float)Ripples.Count) % 1;
            Ripples[i].LocalPosition = new(0, 190 - 640 * near * near);
            Ripples[i].LocalScale = new(0.12f + near * near);
        }
    }
}

/// <summary>Goes left and right, and leans into it.</summary>
public sealed class Boat : Component
{
    private const float Lean = 9, LeanSeconds = 0.15f;

    private float lean;

    public float BoatSpeed = 576, MaxLeft = -422, MaxRight = 422;

    /// <summary>Radius of what can be hit.</summary>
    public float Hull = 53;

    internal void Reset()
    {
        lean = 0;
        Object.LocalPosition = Object.LocalPosition with { X = 0 };
        Object.LocalAngle = 0;
    }

    internal void Steer(int way, float seconds)
    {
        var place = Object.LocalPosition;
        Object.LocalPosition = place with { X = Math.Clamp(place.X + way * BoatSpeed * seconds, MaxLeft, MaxRight) };
        lean += (way * -Lean - lean) * MathF.Min(1, seconds / LeanSeconds);
        Object.LocalAngle = lean;
    }
}

/// <summary>Comes nearer and grows.</summary>
public sealed class Rock : Component
{
    private const float SmallestScale = 0.25f, Gone = -557;

    private Vector2 course;

    /// <summary>Pixels a second, and scale a second.</summary>
    public float moveSpeed = 269, scaleIncreaseSpeed = 0.33f, targetScale = 1;

    /// <summary>Radius of what hits, at full size.</summary>
    public float Reach = 92;

    internal void Rest() => Object.Hide();

    internal void SetOut(SceneObject from)
    {
        var (sin, cos) = MathF.SinCos(from.LocalAngle * MathF.PI / 180);
        (course, Object.LocalPosition, Object.LocalScale) = (new(sin, -cos), from.LocalPosition, new(SmallestScale));
        Object.Show();
    }

    internal void Fall(float seconds)
    {
        if (!Object.SelfShown)
            return;
        Object.LocalPosition += course * moveSpeed * seconds;
        Object.LocalScale = new(MathF.Min(targetScale, Object.LocalScale.X + scaleIncreaseSpeed * seconds));
        if (Object.LocalPosition.Y < Gone)
            Rest();
    }

    internal bool Touches(Boat boat) =>
        Object.SelfShown && Vector2.Distance(Object.LocalPosition, boat.Object.LocalPosition) < boat.Hull + Reach * Object.LocalScale.X;
}

/// <summary>One side of the river: held, it steers the boat there.</summary>
public sealed class Button : Component, IPressHandler
{
    public GOO Game = null!;

    /// <summary>-1 or 1.</summary>
    public int buttonV;

    public void Pressed(PointerEvent pointer) => Game.Held = buttonV;

    public void Released(PointerEvent pointer) => Game.Held = 0;
}
