using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_3;

/// <summary>
/// Round the corner, with Grandfather's tickler: two watchmen pace up and down, and whoever is hit sits down and laughs. A miss costs only
/// time: the feather comes back.
/// </summary>
public sealed class TaserShootManager : SmallGame
{
    /// <summary>Pixels, and seconds.</summary>
    private const float Reach = 72, Edge = 588, GiggleSeconds = 4, BlinkSeconds = 0.35f, SitSeconds = 1.1f;

    private const int MissClip = 0;

    private float giggles;
    private bool isWon;

    public TaserShootManager() => (Marker, Waves, Delay) = ("MinigameCompletd", 1, 2.4f);

    public SceneObject crossHair = null!;
    public float crossHairMoveSpeed = 300;

    /// <summary>Shines while somebody is in reach.</summary>
    public Drawable yellowScreen = null!;

    /// <summary>Seen after a miss: feathers everywhere.</summary>
    public Drawable shootImpactEffect = null!;

    public List<Watchman> Watchmen = [];

    public SoundClip? Giggle;

    /// <summary>A touch on the picture, or the space bar.</summary>
    public void ShootFromCrossHair()
    {
        if (!IsReady || giggles > 0 || isWon)
            return;
        if (InReach is not { } hit)
        {
            AudioManager?.StartPlayingAudio(MissClip);
            giggles = GiggleSeconds;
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
        (giggles, isWon) = (0, false);
        crossHair.LocalPosition = new(0, crossHair.LocalPosition.Y);
        Watchmen.ForEach(watchman => watchman.Pace(0));
        Show();
    }

    protected override void Play(float seconds)
    {
        giggles = MathF.Max(0, giggles - seconds);
        if (giggles == 0 && !isWon)
            Steer(seconds);
        Watchmen.ForEach(watchman => watchman.Pace(Time));
        if (Host.Keyboard.WentDown(Key.Space))
            ShootFromCrossHair();
        Show();
    }

    private Watchman? InReach => Watchmen.Find(watchman => MathF.Abs(watchman.Object.LocalPosition.X - crossHair.LocalPosition.X) < Reach);

    /// <summary>By the arrow keys, or after the pointer.</summary>
    private void Steer(float seconds)
    {
        var (place, step) = (crossHair.LocalPosition, crossHairMoveSpeed * seconds);
        var way = Host.Keyboard.Horizontal * step;
        if (way == 0 && Host.Pointer.IsInWindow && Camera.Showing(Object) is { } camera)
            way = Math.Clamp(Object.WorldToLocal(camera.ScreenToWorld(Host.Pointer.Position)).X - place.X, -step, step);
        crossHair.LocalPosition = place with { X = Math.Clamp(place.X + way, -Edge, Edge) };
    }

    private void Show()
    {
        var isNow = giggles == 0 && !isWon && InReach is not null;
        yellowScreen.Opacity = isNow ? 0.75f + 0.25f * MathF.Cos(Time / BlinkSeconds * MathF.PI) : 0;
        shootImpactEffect.Opacity = MathF.Min(1, giggles / 2);
    }
}

/// <summary>Takes the shot, wherever the picture is touched.</summary>
public sealed class FireButton : Component, IPressHandler
{
    public TaserShootManager Game = null!;

    public void Pressed(PointerEvent pointer) => Game.ShootFromCrossHair();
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

    internal void SitDown() => (Standing.Opacity, Sitting.Opacity) = (0, 1);
}
