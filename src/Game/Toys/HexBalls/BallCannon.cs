using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>
/// Turns to the pointer or by the arrow keys, shows with dots where a ball would go, and shoots it when the pointer or the space bar is
/// released. A second ball lies beside it and can be exchanged. It takes the touches of the whole board.
/// </summary>
public sealed class BallCannon : Component, IPressHandler
{
    private const float MostAngle = 60, TriedAngle = 4, Speed = 1000, KeySpeed = 60, DotsApart = 34, SpareSize = 0.8f, NextSize = 0.62f, SwapSeconds = 0.14f;

    /// <summary>A touch of the cannon, or of the ball beside it.</summary>
    private const float Reach = 56;

    /// <summary>Who shoots a moment too early is not forgotten.</summary>
    private const float Patience = 0.5f;

    /// <summary>How clearly the other ball is seen when its colour hangs nowhere, and the arrows beside it.</summary>
    private const float Useless = 0.35f, Useful = 0.75f;

    private sealed class Flight
    {
        public required HexBall Ball;
        public Vector2 Place;
        public float Angle, Due;
    }

    private readonly List<Flight> flights = [];
    private HexBall? loaded, spare, next, coming;
    private Vector2 lastPointer;
    private (float Angle, int Version, bool IsReady) shown;
    private (HexBall? Ball, int Version, bool IsPointedAt) shownSpare;
    private float angle;
    private double wished = double.MinValue;
    private bool isOverSlot;

    public BallNet? Net;

    /// <summary>A ball lies on its axis.</summary>
    public SceneObject? Barrel;

    /// <summary>The other ball lies there.</summary>
    public SceneObject? Slot;

    /// <summary>The ball that comes next lies there.</summary>
    public SceneObject? Queue;

    /// <summary>Arrows between the two: they say what a touch of the other ball does.</summary>
    public Image? SwapSign;

    /// <summary>They show the way up to the first wall or ball.</summary>
    public List<Image> Dots = [];

    /// <summary>Follows a ball in flight.</summary>
    public SceneObject? Streak;

    public AudioSource? Sound;
    public SoundClip? ShotClip, SwapClip;

    /// <summary>A ball flies.</summary>
    [Runtime] public Action? Shot;

    /// <summary>The two balls have changed places.</summary>
    [Runtime] public Action? Swapped;

    /// <summary>A ball hangs in a cell.</summary>
    [Runtime] public Action<int>? Landed;

    /// <summary>The game takes a shot.</summary>
    [Runtime] public bool IsPlayable { get; set; }

    /// <summary>Degrees from straight up, to the left.</summary>
    [Runtime] public float Angle
    {
        get => angle;
        set => Barrel!.LocalAngle = angle = Math.Clamp(value, -MostAngle, MostAngle);
    }

    /// <summary>From where balls fly, as the net counts.</summary>
    public Vector2 Muzzle => PlaceOf(Barrel!);

    /// <summary>The colour of the ball that can be shot right now.</summary>
    public int? Ready => IsPlayable ? loaded?.Colour : null;

    /// <summary>Of the ball in it, and of the one beside it.</summary>
    public (int Loaded, int Spare) Colours => (loaded!.Colour, spare!.Colour);

    private bool IsReady => Ready is not null;

    /// <summary>Takes back whatever lies in it or flies.</summary>
    public void Empty()
    {
        (loaded, spare, next, coming, shown, shownSpare) = (null, null, null, null, default, default);
        CancelAll();
        flights.Clear();
        Streak!.Hide();
        lastPointer = Host.Pointer.Position;
    }

    public void Load(HexBall ball) => Lay(loaded = ball, Barrel!, 1);

    public void LaySpare(HexBall ball) => Lay(spare = ball, Slot!, SpareSize);

    public void LayNext(HexBall ball) => Lay(next = ball, Queue!, NextSize);

    /// <summary>The next ball rolls into the cannon.</summary>
    public void CallNext(float seconds)
    {
        (coming, next) = (next, null);
        var ball = coming!;
        ball.Object.KillTweens();
        ball.Object.MoveLocalTo(PlaceOf(Barrel!), seconds);
        ball.Object.ScaleTo(1, seconds);
        After(seconds, () => (loaded, coming) = (ball, null));
    }

    /// <summary>Balls that have become useless get other colours.</summary>
    public void Change(int loadedColour, int spareColour, int nextColour)
    {
        Net!.Change(loaded ?? coming, loadedColour);
        Net.Change(spare, spareColour);
        Net.Change(next, nextColour);
    }

    /// <summary>Points at a place of the net.</summary>
    public void AimAt(Vector2 place)
    {
        var way = place - Muzzle;
        if (way.Length() > Reach && !IsOverSlot(place))
            Angle = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
    }

    /// <summary>Points to where the ball meets most of its colour, without a wall on the way.</summary>
    public void AimWell()
    {
        if (Ready is not { } colour)
            return;
        var (best, most) = (new List<float>(), 0);
        for (var tried = -MostAngle; tried <= MostAngle; tried += TriedAngle)
        {
            var (end, isWall) = Ahead(tried);
            if (isWall)
                continue;
            var core = Net!.Core.Copy();
            var cell = core.RestOf(end);
            core.Hang(cell, colour);
            var balls = core.Group(cell).Count;
            if (balls > most)
                (best, most) = ([], balls);
            if (balls == most)
                best.Add(tried);
        }
        Angle = best[best.Count / 2];
    }

    public void Pressed(PointerEvent pointer) => AimAt(Net!.Object.WorldToLocal(pointer.World));

    public void Released(PointerEvent pointer)
    {
        var place = Net!.Object.WorldToLocal(pointer.World);
        AimAt(place);
        if (IsOverSlot(place))
            Swap();
        else if (place.Y > Muzzle.Y || Vector2.Distance(place, Muzzle) < Reach)
            Shoot();
    }

    public void Shoot()
    {
        if (!IsReady)
        {
            wished = Clock.Seconds;
            return;
        }
        wished = double.MinValue;
        var ball = loaded!;
        loaded = null;
        ball.Object.KillTweens();
        ball.Object.LocalScale = Vector2.One;
        flights.Add(new() { Ball = ball, Place = Muzzle, Angle = angle });
        Streak!.Hide();
        Streak.Position = Barrel!.Position;
        Streak.Show();
        Barrel.PunchScale(0.12f, 0.2f, 1);
        Sound!.PlayOneShot(ShotClip!);
        Shot?.Invoke();
    }

    public void Swap()
    {
        if (!IsReady || spare is null)
            return;
        Sound!.PlayOneShot(SwapClip!);
        (loaded, spare) = (spare, loaded!);
        Move(loaded, Barrel!, 1);
        Move(spare, Slot!, SpareSize);
        Swapped?.Invoke();

        void Move(HexBall ball, SceneObject to, float size)
        {
            ball.Object.KillTweens();
            ball.Object.MoveLocalTo(PlaceOf(to), SwapSeconds);
            ball.Object.ScaleTo(size, SwapSeconds);
        }
    }

    protected override void Frame()
    {
        if (Host.Pointer.Position != lastPointer && Camera.Showing(Object) is { } camera)
        {
            lastPointer = Host.Pointer.Position;
            var place = Net!.Object.WorldToLocal(camera.ScreenToWorld(lastPointer));
            AimAt(place);
            isOverSlot = IsOverSlot(place);
        }
        TakeKeys(Host.Keyboard);
        if (IsReady && Clock.Seconds - wished < Patience)
            Shoot();
        for (var i = flights.Count - 1; i >= 0; i--)
            FlyOn(flights[i]);
        ShowWay();
        ShowSpare();
    }

    private void TakeKeys(Keyboard keys)
    {
        var (turns, shoots, swaps) = (keys.Horizontal, keys.WentDown(Key.Space), keys.WentDown(Key.Down) || keys.WentDown(Key.Up));
        // Whatever lies over the board has them first.
        if (turns == 0 && !shoots && !swaps || !Host.Pointer.Reaches(Object))
            return;
        Angle -= turns * KeySpeed * Clock.Delta;
        if (shoots)
            Shoot();
        if (swaps)
            Swap();
    }

    /// <summary>Over the other ball or the arrows beside it.</summary>
    private bool IsOverSlot(Vector2 place)
    {
        var slot = PlaceOf(Slot!);
        return MathF.Abs(place.Y - slot.Y) < Reach && place.X > slot.X - Reach && place.X < Muzzle.X - Reach;
    }

    private void FlyOn(Flight flight)
    {
        var core = Net!.Core;
        for (flight.Due += Speed * Clock.Delta; flight.Due >= HexBallCore.Step; flight.Due -= HexBallCore.Step)
        {
            if (core.Fly(ref flight.Place, ref flight.Angle))
                continue;
            flights.Remove(flight);
            Streak!.Hide();
            var cell = core.RestOf(flight.Place);
            Net.Catch(flight.Ball, cell);
            Landed!(cell);
            return;
        }
        var ahead = flight.Place + flight.Due * HexBallCore.Heading(flight.Angle);
        flight.Ball.Object.LocalPosition = ahead with { X = Math.Clamp(ahead.X, 0, core.Width) };
        Streak!.Position = flight.Ball.Object.Position;
    }

    /// <summary>Where a shot meets the first wall or ball.</summary>
    private (Vector2 End, bool IsWall) Ahead(float shot)
    {
        var (end, heading) = (Muzzle, shot);
        while (Net!.Core.Fly(ref end, ref heading) && heading == shot) { }
        return (end, heading != shot);
    }

    private void ShowWay()
    {
        var now = (angle, Net!.Core.Version, IsReady);
        if (shown == now)
            return;
        shown = now;
        var start = Muzzle;
        var length = Vector2.Distance(start, Ahead(angle).End);
        for (var i = 0; i < Dots.Count; i++)
        {
            var along = (i + 1.6f) * DotsApart;
            Dots[i].Object.Position = Net.Object.LocalToWorld(start + along * HexBallCore.Heading(angle));
            Dots[i].Opacity = along > length ? 0 : IsReady ? 0.9f : 0.25f;
        }
    }

    private void ShowSpare()
    {
        var now = (Ball: spare, Net!.Core.Version, IsPointedAt: IsReady && isOverSlot);
        if (shownSpare == now)
            return;
        shownSpare = now;
        var isUseful = spare is not null && Net.Core.Balls.Any(cell => Net.Core.ColourOf(cell) == spare.Colour);
        loaded?.Opacity = 1;
        spare?.Opacity = isUseful ? 1 : Useless;
        SwapSign!.Opacity = now.IsPointedAt ? 1 : isUseful ? Useful : Useless;
    }

    private void Lay(HexBall ball, SceneObject on, float size)
    {
        ball.Object.LocalPosition = PlaceOf(on);
        ball.Object.LocalScale = new(0.3f * size);
        ball.Object.ScaleTo(size, 0.16f).With(Ease.OutBack);
    }

    private Vector2 PlaceOf(SceneObject item) => Net!.Object.WorldToLocal(item.Position);
}
