using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_06.MiniGame_1;

/// <summary>
/// Down the river between rocks. The boat follows the pointer, rocks come nearer and grow, and each hit costs a heart. Who has lost them
/// all keeps some of the way. Behind the last rock the boat glides to the green lamp by itself. Lengths are pixels of the board.
/// </summary>
public sealed class GOO : SmallGame
{
    private const float ShakeSeconds = 0.3f, SplashSeconds = 0.8f, ArrivalSeconds = 3, DuskSeconds = 1.6f, FallSeconds = 2.6f;
    private const int SteerClip = 2;

    /// <summary>How long a short touch rows on.</summary>
    private const float StrokeSeconds = 0.2f;

    /// <summary>Who has lost begins the last stage again. Some rocks always lie ahead.</summary>
    private const float StageSeconds = 4, LastStage = 8;

    /// <summary>Quiet between two strokes that are heard.</summary>
    private const float OarSeconds = 0.2f;

    /// <summary>Free water for who goes on after the last heart.</summary>
    private const float PeaceSeconds = 1.2f;

    /// <summary>So near to where the player points, the boat slows down.</summary>
    private const float Nearby = 50;

    private float sinceRock, ripples, stroke, way;
    private int rocks;
    private bool hasLost;
    private Vector2 lastPointer;

    public GOO() => (Seconds, Delay) = (18, 0.4f);

    /// <summary>Seconds from one rock to the next.</summary>
    public float SpawnTimeGap = 1.5f;

    public Boat Boat = null!;

    /// <summary>Where rocks come from. Each sends them down its own axis.</summary>
    public List<SceneObject> SpwanPoints = [];

    /// <summary>They take turns.</summary>
    public List<Rock> Rocks = [];

    /// <summary>Lines on the water, which come nearer without doing any harm.</summary>
    public List<SceneObject> Ripples = [];

    /// <summary>Seen after a hit.</summary>
    public Drawable Splash = null!;

    /// <summary>Still, dark water and the lamp: the end of the gorge.</summary>
    public Drawable Calm = null!;

    /// <summary>-1 while the player holds the left arrow, 1 for the right one.</summary>
    [Runtime] public int Held { get; set; }

    /// <summary>The river itself, which can be pointed at.</summary>
    public SceneObject River = null!;

    /// <summary>Where on the water the player points, from the middle. The boat goes there.</summary>
    [Runtime] public float? Goal { get; set; }

    protected override float Kept => MathF.Min(LastStage, MathF.Floor(Time / StageSeconds) * StageSeconds);

    protected override void Created() => Lost.Calls(() => hasLost = true);

    protected override void Begin()
    {
        sinceRock = 0;
        Calm.Opacity = 0;
        Settle();
        MoveRipples(0);
    }

    protected override void Play(float seconds)
    {
        if (hasLost)
        {
            Settle();
            sinceRock = -PeaceSeconds;
        }
        Splash.Opacity = MathF.Max(0, Splash.Opacity - seconds / SplashSeconds);
        MoveRipples(seconds);
        var arrival = Time - Seconds + ArrivalSeconds;
        if (arrival > 0)
        {
            Calm.Opacity = Math.Min(1, arrival / DuskSeconds);
            Boat.Glide(Math.Min(1, arrival / ArrivalSeconds));
            Rocks.ForEach(rock => rock.Fall(seconds));
            return;
        }
        Steer(seconds);
        Send(seconds, isLast: arrival > -FallSeconds);
        foreach (var rock in Rocks)
        {
            rock.Fall(seconds);
            if (!rock.Touches(Boat))
                continue;
            rock.GlanceOff(Boat);
            Object.Shake(new(14, 10), ShakeSeconds);
            Splash.Opacity = 1;
            Hurt();
        }
    }

    /// <summary>A run begins in the middle, on free water, also after the last heart.</summary>
    private void Settle()
    {
        (Held, Goal, way, stroke, hasLost) = (0, null, 0, 0, false);
        lastPointer = Host.Pointer.Position;
        Splash.Opacity = 0;
        Boat.Reset();
        Rocks.ForEach(rock => rock.Rest());
    }

    private void Steer(float seconds)
    {
        FollowPointer();
        var side = Host.Keyboard.Horizontal is var key and not 0 ? key : Held;
        if (side != 0)
            Goal = null;
        var pull = Goal is { } goal ? Math.Clamp((goal - Boat.Across) / Nearby, -1, 1) : side;
        stroke -= seconds;
        if (MathF.Abs(pull) == 1 && pull != way)
        {
            if (stroke < -OarSeconds)
                AudioManager?.StartPlayingAudio(SteerClip);
            stroke = Goal is null ? StrokeSeconds : 0;
        }
        if (pull != 0 || stroke <= 0)
            way = pull;
        Boat.Steer(way, seconds);
    }

    /// <summary>A pointer that rests leaves the boat to the keys.</summary>
    private void FollowPointer()
    {
        var place = Host.Pointer.Position;
        if (place == lastPointer || Host.Pointer.Target?.IsInside(River) != true || Camera.Showing(River) is not { } camera)
            return;
        lastPointer = place;
        Goal = Boat.Object.Parent!.WorldToLocal(camera.ScreenToWorld(place)).X;
    }

    private void Send(float seconds, bool isLast)
    {
        sinceRock += seconds;
        if (sinceRock < SpawnTimeGap || isLast)
            return;
        sinceRock -= SpawnTimeGap;
        Rocks[rocks++ % Rocks.Count].SetOut(NextPoint());
    }

    /// <summary>Most of them come to where the boat is, so nobody wins by resting.</summary>
    private SceneObject NextPoint() => Host.Random.Next(3) > 0
        ? SpwanPoints.MinBy(point => MathF.Abs(Rock.Course(point, Boat.Object.LocalPosition.Y) - Boat.Across))!
        : SpwanPoints[Host.Random.Next(SpwanPoints.Count)];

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

    /// <summary>How small it is at the lamp.</summary>
    private const float FarScale = 0.4f;

    private float lean;
    private Vector2? home;
    private Vector2 last;

    public float BoatSpeed = 576, MaxLeft = -422, MaxRight = 422;

    /// <summary>Radius of what can be hit. Both edges forgive a graze.</summary>
    public float Hull = 40;

    /// <summary>Below the lamp.</summary>
    public Vector2 Landing;

    /// <summary>Its place across the river, from the middle.</summary>
    internal float Across => Object.LocalPosition.X;

    internal void Reset()
    {
        home ??= Object.LocalPosition;
        lean = 0;
        (Object.LocalPosition, Object.LocalAngle, Object.LocalScale) = (last = home.Value, 0, Vector2.One);
    }

    /// <param name="way">-1 to 1: how hard it is rowed, and to which side.</param>
    internal void Steer(float way, float seconds)
    {
        var place = Object.LocalPosition;
        Object.LocalPosition = last = place with { X = Math.Clamp(place.X + way * BoatSpeed * seconds, MaxLeft, MaxRight) };
        lean += (way * -Lean - lean) * MathF.Min(1, seconds / LeanSeconds);
        Object.LocalAngle = lean;
    }

    /// <summary>Leaves the player's hands for the lamp.</summary>
    /// <param name="share">How much of the way lies behind it.</param>
    internal void Glide(float share)
    {
        var far = share * share * (3 - 2 * share);
        Object.LocalPosition = Vector2.Lerp(last, Landing, far);
        Object.LocalScale = new(1 - (1 - FarScale) * far);
        Object.LocalAngle = lean * (1 - share);
    }
}

/// <summary>Comes nearer and grows.</summary>
public sealed class Rock : Component
{
    private const float SmallestScale = 0.25f, Gone = -557, GlanceSpeed = 1.2f;

    private Vector2 course;
    private bool hasHit;

    /// <summary>Pixels a second, and scale a second.</summary>
    public float moveSpeed = 269, scaleIncreaseSpeed = 0.33f, targetScale = 1;

    /// <summary>Radius of what hits, at full size.</summary>
    public float Reach = 66;

    internal void Rest() => Object.Hide();

    /// <summary>Where a rock from a point crosses a height of the board.</summary>
    internal static float Course(SceneObject from, float height) =>
        from.LocalPosition.X + MathF.Tan(from.LocalAngle * MathF.PI / 180) * (from.LocalPosition.Y - height);

    internal void SetOut(SceneObject from)
    {
        var (sin, cos) = MathF.SinCos(from.LocalAngle * MathF.PI / 180);
        (course, Object.LocalPosition, Object.LocalScale, hasHit) = (new(sin, -cos), from.LocalPosition, new(SmallestScale), false);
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

    /// <summary>It hits once, and drifts off to its side.</summary>
    internal void GlanceOff(Boat boat) =>
        (course, hasHit) = (new(Object.LocalPosition.X < boat.Across ? -GlanceSpeed : GlanceSpeed, course.Y), true);

    internal bool Touches(Boat boat) =>
        Object.SelfShown && !hasHit && Vector2.Distance(Object.LocalPosition, boat.Object.LocalPosition) < boat.Hull + Reach * Object.LocalScale.X;
}

/// <summary>An arrow: held, it steers the boat to its side.</summary>
public sealed class Button : Component, IPressHandler
{
    public GOO Game = null!;

    /// <summary>-1 or 1.</summary>
    public int buttonV;

    public void Pressed(PointerEvent pointer) => Game.Held = buttonV;

    public void Released(PointerEvent pointer) => Game.Held = 0;
}

/// <summary>The river itself: the boat goes to where the player points.</summary>
public sealed class Water : Component, IPressHandler, IHoldHandler
{
    public GOO Game = null!;

    public void Pressed(PointerEvent pointer) => Held(pointer);

    public void Held(PointerEvent pointer) => Game.Goal = Game.Boat.Object.Parent!.WorldToLocal(pointer.World).X;
}
