using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_3;

/// <summary>
/// Round the corner, with Grandfather's tickler: two watchmen pace up and down, and whoever is hit sits down and laughs. A miss is heard:
/// the nearest comes to see who is there, and the run begins anew.
/// </summary>
public sealed class TaserShootManager : SmallGame
{
    /// <summary>Pixels, and seconds.</summary>
    private const float Reach = 72, Edge = 588, HandHeight = 300, BlinkSeconds = 0.35f, SitSeconds = 1.1f;

    /// <summary>The two come round their corners and the tickler into the hand. Then the player may aim.</summary>
    private const float IntroSeconds = 2;

    /// <summary>After a miss: somebody comes, all is red, and it is lost.</summary>
    private const float AnswerAfter = 0.75f, RedAfter = 1.25f, LostAfter = 1.75f;

    private const int MissClip = 0;

    private float begun, missed;
    private Watchman? hasHeard;
    private Vector2 lastPointer;
    private bool isWon, isFollowing;

    public TaserShootManager() => (Marker, Waves, Delay) = ("MinigameCompletd", 1, 2.4f);

    public SceneObject crossHair = null!;
    public Vector2 crossHairInitPos;
    public float crossHairMoveSpeed = 300;

    /// <summary>Shines while somebody is in reach.</summary>
    public Drawable yellowScreen = null!;

    /// <summary>Seen after a miss: feathers everywhere, and then red.</summary>
    public Drawable shootImpactEffect = null!, redScreen = null!;

    /// <summary>The buttons, while there is something to aim at.</summary>
    public SceneObject buttonCanvas = null!;

    public List<HeldArrow> Arrows = [];

    public List<Watchman> Watchmen = [];

    public SoundClip? Giggle;

    private bool CanAim => !isWon && hasHeard is null && Time - begun >= IntroSeconds;

    /// <summary>A touch on the picture leads the tickler there, and takes the shot only if it can't miss.</summary>
    internal void TouchPicture()
    {
        if (InReach is not null)
            ShootFromCrossHair();
    }

    /// <summary>The button, or the space bar.</summary>
    public void ShootFromCrossHair()
    {
        if (!IsReady || !CanAim)
            return;
        if (InReach is not { } hit)
        {
            AudioManager?.StartPlayingAudio(MissClip);
            (hasHeard, missed) = (Watchmen.MinBy(DistanceTo), Time);
            Later(LostAfter, Hurt);
            return;
        }
        isWon = true;
        if (Giggle is not null)
            AudioManager?.StartPlayingAudio(Giggle);
        hit.SitDown();
        Later(SitSeconds, () =>
        {
            Watchmen.ForEach(watchman => watchman.SitDown());
            WaveDone();
        });
    }

    protected override void Begin()
    {
        (begun, hasHeard, isWon, isFollowing, lastPointer) = (Time, null, false, false, Host.Pointer.Position);
        Watchmen.ForEach(watchman => watchman.Pace(0));
        Show();
    }

    /// <summary>Who has lost and may go on begins anew as well: he was seen.</summary>
    protected override void Changed()
    {
        if (hasHeard is not null && HeartsLeft > 0)
            Begin();
    }

    protected override void Play(float seconds)
    {
        if (CanAim)
            Steer(seconds);
        if (hasHeard is null)
            Watchmen.ForEach(watchman => watchman.Pace(Time - begun));
        if (Host.Keyboard.WentDown(Key.Space))
            ShootFromCrossHair();
        Show();
    }

    private Watchman? InReach => Watchmen.Find(watchman => DistanceTo(watchman) < Reach);

    private float DistanceTo(Watchman watchman) => MathF.Abs(watchman.Object.LocalPosition.X - crossHair.LocalPosition.X);

    /// <summary>By the arrows, or after the pointer while that moves about the picture.</summary>
    private void Steer(float seconds)
    {
        var (place, step) = (crossHair.LocalPosition, crossHairMoveSpeed * seconds);
        var way = Math.Clamp(Host.Keyboard.Horizontal + Arrows.Sum(arrow => arrow.Held), -1, 1) * step;
        isFollowing = way == 0 && (isFollowing || Host.Pointer.Position != lastPointer);
        lastPointer = Host.Pointer.Position;
        if (isFollowing && Host.Pointer.IsInWindow && Camera.Showing(Object) is { } camera
            && Object.WorldToLocal(camera.ScreenToWorld(lastPointer)) is var goal && goal.Y > -HandHeight)
            way = Math.Clamp(goal.X - place.X, -step, step);
        crossHair.LocalPosition = crossHairInitPos with { X = Math.Clamp(place.X + way, -Edge, Edge) };
    }

    private void Show()
    {
        if (Share(begun, IntroSeconds) is var raised && raised < 1)
            crossHair.LocalPosition = crossHairInitPos - new Vector2(0, (1 - raised) * (1 - raised) * 2 * HandHeight);
        yellowScreen.Opacity = CanAim && InReach is not null ? 0.75f + 0.25f * MathF.Cos(Time / BlinkSeconds * MathF.PI) : 0;
        buttonCanvas.SelfShown = CanAim;
        crossHair.SelfShown = !isWon;       // now one wants to see his face
        shootImpactEffect.Opacity = hasHeard is null ? 0 : 1;
        redScreen.Opacity = hasHeard is null ? 0 : 0.25f * Share(missed + RedAfter, LostAfter - RedAfter);
        hasHeard?.Come(Share(missed + AnswerAfter, RedAfter - AnswerAfter));
    }

    /// <summary>How much of some seconds has gone by.</summary>
    private float Share(float start, float seconds) => Math.Clamp((Time - start) / seconds, 0, 1);
}

/// <summary>Takes the shot.</summary>
public sealed class FireButton : Component, IPressHandler
{
    public TaserShootManager Game = null!;

    /// <summary>It is the picture, which people also touch for other reasons.</summary>
    public bool IsPicture;

    public void Pressed(PointerEvent pointer)
    {
        if (IsPicture)
            Game.TouchPicture();
        else
            Game.ShootFromCrossHair();
    }
}

/// <summary>Leads the tickler to a side as long as it is held.</summary>
public sealed class HeldArrow : Component, IPressHandler
{
    /// <summary>-1 is left, 1 right.</summary>
    public int Way;

    /// <summary>A short touch leads it on a little, too.</summary>
    private const float LeastSeconds = 0.25f;

    private bool isDown;
    private float left;

    internal int Held => isDown || left > 0 ? Way : 0;

    public void Pressed(PointerEvent pointer) => (isDown, left) = (true, LeastSeconds);

    public void Released(PointerEvent pointer) => isDown = false;

    protected override void Frame() => left -= Clock.Delta;

    protected override void Disabled() => (isDown, left) = (false, 0);
}

/// <summary>Paces from wall to wall.</summary>
public sealed class Watchman : Component
{
    private const float Edge = 714;

    /// <summary>Pixels a second, and where he begins, as a share of his way there and back.</summary>
    public float Speed, Start;

    public Drawable Standing = null!, Sitting = null!;

    internal void Pace(float time)
    {
        if (time > 0 && Sitting.Opacity > 0)
            return;
        (Standing.Opacity, Sitting.Opacity) = (1, 0);
        var way = (Start + time * Speed / (4 * Edge)) % 1 * 4;
        var (x, goesRight) = way < 2 ? (way - 1, true) : (3 - way, false);
        Object.LocalPosition = Object.LocalPosition with { X = x * Edge };
        Object.LocalScale = new(goesRight ? 1 : -1, 1);
    }

    /// <summary>Comes nearer and is all the larger.</summary>
    internal void Come(float share) => Object.LocalScale = new(MathF.Sign(Object.LocalScale.X) * (1 + share / 2), 1 + share / 2);

    internal void SitDown() => (Standing.Opacity, Sitting.Opacity) = (0, 1);
}
