using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;
using Orvel_Kestrin;

namespace Pell_Common.Earn_Coins_P6;

/// <summary>
/// Over the Roofs: each touch lifts a tin swallow, the rest is gravity. Buttons and chimneys come from the right, faster after each
/// stage, and each stage changes night and day.
/// </summary>
public sealed class PellFlapManager : Component, IPressHandler
{
    /// <summary>Pixels of the stage in one unit of its measures.</summary>
    public const float Unit = 88;

    private const float Gravity = 11, Radius = 0.32f, Ground = 4.3f;
    private const float SpawnSeconds = 8, StartSeconds = 0.1f, BurstSeconds = 0.5f;
    private const float Drift = 0.2f, InFlight = 2;
    private const int LastStage = 11;

    private const int FlapClip = 0, CoinClip = 1, CrashClip = 2;

    private Routine? spawner;
    private Vector2 start;
    private float height, fall;
    private bool isTumbling;

    public EarnedCoinsPuzzleManager? earnCoinManager;

    public ToyFrame? Toy;

    /// <summary>A flap, a button, a crash.</summary>
    public AudioManager? audioManager;

    /// <summary>Plays by night what <see cref="DayMusic"/> is by day.</summary>
    public PageMusic? musicAudio;

    public SoundClip? NightMusic, DayMusic;

    /// <summary>Two rolls of painted landscape, each of copies side by side, and the sea before the stage.</summary>
    public List<SceneObject> paraBgs = [], paraBgs2 = [], Waves = [];

    /// <summary>How fast each copy runs.</summary>
    public List<float> paraSpeeds = [], paraSpeeds2 = [], WaveSpeeds = [];

    [Runtime] public float parallaxSpeed, mainParaSpeed = Drift;

    /// <summary>The world's speed in each stage.</summary>
    public List<float> speedStages = [];

    public int coinsPerStage = 15;

    public StageLight? Light;

    [Runtime] public bool night = true;

    public float jumpForce = 4.2f;

    /// <summary>A flap is due.</summary>
    [Runtime] public bool jump;

    /// <summary>The run is on.</summary>
    [Runtime] public bool canClick;

    /// <summary>Nothing comes any more, until the stage is empty.</summary>
    [Runtime] public bool stopPooling;

    /// <summary>Hold what is used again and again.</summary>
    public SceneObject? obstaclePool, coinPool, coinPartPool;

    /// <summary>Holds the buttons that hang before the swallow while it waits, and run off with it: so they show at once what to do.</summary>
    public SceneObject? FirstButtons;

    public float obstacleX = 35.5f, coinX = 25.5f, coinY = 1;

    /// <summary>An obstacle follows each so many coins.</summary>
    public int obstacleSpawnRate = 1;

    [Runtime] public int obstacleCurrentCount, coinCurrentCount, coinPartCurrentCount;

    /// <summary>Taken in this run.</summary>
    [Runtime] public int coinCount;

    [Runtime] public int currentStage;

    /// <summary>Begins the run.</summary>
    public PushButton? tapButton;

    /// <summary>The swallow, and what hangs it from above.</summary>
    public SceneObject? Bird, Body, Wing;

    public Curtain? Curtain;

    private float RunSpeed => paraSpeeds[^1] * mainParaSpeed;

    public void Pressed(PointerEvent pointer) => Flap();

    public void StartBird()
    {
        if (canClick || isTumbling)
            return;
        tapButton!.Object.Hide();
        After(StartSeconds, () =>
        {
            (canClick, jump, stopPooling) = (true, true, false);
            (mainParaSpeed, parallaxSpeed) = (speedStages[0], InFlight);
            FirstButtons!.Children[0].Get<PellFlapIdentity>()!.CanMove(RunSpeed);
            spawner = Run(Spawn());
        });
    }

    public void resetGame()
    {
        isTumbling = false;
        (height, fall) = (start.Y, 0);
        PlaceBird(0);
        foreach (var pool in new[] { obstaclePool!, coinPool! })
            foreach (var item in pool.Children)
                item.Hide();
        HangFirstButtons();
        (currentStage, coinCount, mainParaSpeed) = (0, 0, Drift);
        Toy!.Counter!.Value = 0;
        tapButton!.Object.Show();
        Curtain!.Rise();
    }

    public void GameOver()
    {
        if (!canClick)
            return;
        audioManager!.StartPlayingAudio(CrashClip);
        (jump, canClick, stopPooling, isTumbling) = (false, false, true, true);
        (mainParaSpeed, parallaxSpeed) = (0, 0);
        (obstacleCurrentCount, coinCurrentCount, currentStage) = (0, 0, 0);
        spawner?.Stop();
        fall = 2;
        Curtain!.Fall();
        earnCoinManager!.ShowCurrentPuzzleRestartPanel();
    }

    /// <summary>Pays a button that the bird has touched.</summary>
    public void IncreaseCoinCount(SceneObject coin)
    {
        audioManager!.StartPlayingAudio(CoinClip);
        Toy!.Counter!.Value = ++coinCount;
        earnCoinManager!.GiveCoinsRuntime(1, coin);
        if (coinsPerStage > 0 && coinCount % coinsPerStage == 0 && currentStage <= LastStage && currentStage + 1 < speedStages.Count)
        {
            currentStage++;
            stopPooling = true;
        }
        ShowCoinEffect(coin);
    }

    public void ShowCoinEffect(SceneObject coin)
    {
        var burst = Next(coinPartPool!, ref coinPartCurrentCount);
        burst.Position = coin.Position;
        coin.Hide();
        burst.Hide();
        burst.Show();
        After(BurstSeconds, CheckPool);
    }

    /// <summary>Once the stage is empty the light changes, and the next stage begins, faster.</summary>
    public void CheckPool()
    {
        if (!canClick || !stopPooling || IsShown(coinPool!) || IsShown(obstaclePool!))
            return;
        spawner?.Stop();
        night = !night;
        Light!.Show(night);
        musicAudio!.Music = night ? NightMusic : DayMusic;
        musicAudio.Begin();
        stopPooling = false;
        mainParaSpeed = speedStages[currentStage];
        spawner = Run(Spawn());
    }

    protected override void Started()
    {
        tapButton!.Clicked.Add(StartBird);
        start = Bird!.LocalPosition / Unit;
        height = start.Y;
        HangFirstButtons();
    }

    protected override void Frame()
    {
        // Before the start the stage only breathes.
        var seconds = canClick || isTumbling ? Clock.Delta : Clock.BreathDelta;
        Roll(paraBgs, paraSpeeds, seconds);
        Roll(paraBgs2, paraSpeeds2, seconds);
        Roll(Waves, WaveSpeeds, seconds);
        if (Host.Keyboard.WentDown(Key.Space) || Host.Keyboard.WentDown(Key.Up))
            Flap();
        if (canClick)
            Fly();
        else if (isTumbling)
            Tumble();
        else if (Clock.Breathes)
            PlaceBird(0.06f * MathF.Sin((float)(Clock.Seconds % 1000) * 2));
    }

    private void Flap()
    {
        if (canClick)
            jump = true;
        else if (tapButton!.Object.IsShown)
            StartBird();
    }

    private void Fly()
    {
        if (jump)
        {
            (jump, fall) = (false, -jumpForce);
            audioManager!.StartPlayingAudio(FlapClip);
            Wing!.KillTweens();
            Wing!.LocalAngle = 50;
            Wing.TurnTo(-12, 0.28f).With(Ease.OutBack);
        }
        height -= (fall + Gravity * Clock.Delta / 2) * Clock.Delta;
        fall += Gravity * Clock.Delta;
        PlaceBird(0);
        var place = Bird!.LocalPosition;
        Meet(FirstButtons!, place);
        Meet(coinPool!, place);
        Meet(obstaclePool!, place);
        if (canClick && MathF.Abs(height) > Ground - Radius)
            GameOver();
    }

    private void Meet(SceneObject pool, Vector2 place)
    {
        for (var i = 0; i < pool.Children.Count && canClick; i++)
        {
            if (!pool.Children[i].SelfShown)
                continue;
            var parts = pool.Children[i].Get<PellFlapIdentity>()!.Parts;
            for (var p = 0; p < parts.Count && canClick; p++)
            {
                var part = parts[p];
                if (!part.Object.SelfShown || !part.Meets(place, Radius * Unit))
                    continue;
                if (part.objIdentity == PellFlapEnum.coin)
                    IncreaseCoinCount(part.Object);
                else
                    GameOver();
            }
        }
    }

    /// <summary>Falls onto the cloth below the stage.</summary>
    private void Tumble()
    {
        fall += Gravity * Clock.Delta;
        height = Math.Max(height - fall * Clock.Delta, -Ground);
        Bird!.LocalPosition = new Vector2(start.X, height) * Unit;
        if (height > -Ground)
            Body!.LocalAngle -= 420 * Clock.Delta;
    }

    private void PlaceBird(float sway)
    {
        Bird!.LocalPosition = new Vector2(start.X, height + sway) * Unit;
        Body!.LocalAngle = Math.Clamp(-fall * 6, -50, 24);
    }

    private void Roll(List<SceneObject> copies, List<float> speeds, float seconds)
    {
        if (seconds == 0 || parallaxSpeed + mainParaSpeed == 0)
            return;
        for (var i = 0; i < copies.Count; i++)
        {
            var width = copies[i].Box!.Size.X;
            var x = copies[i].LocalPosition.X - (speeds[i] * parallaxSpeed + mainParaSpeed) * seconds * Unit;
            copies[i].LocalPosition = copies[i].LocalPosition with { X = x < -width ? x + copies.Count * width : x };
        }
    }

    private IEnumerator<Wait> Spawn()
    {
        while (!stopPooling)
        {
            if (coinCurrentCount != 0 && coinCurrentCount % obstacleSpawnRate == 0)
            {
                Send(Next(obstaclePool!, ref obstacleCurrentCount), obstacleX);
                yield return Wait.Seconds(SpawnSeconds);
            }
            Send(Next(coinPool!, ref coinCurrentCount), coinX);
            yield return Wait.Seconds(SpawnSeconds);
        }
    }

    private void Send(SceneObject item, float x)
    {
        item.LocalPosition = new Vector2(x, (Host.Random.NextSingle() * 2 - 1) * coinY) * Unit;
        item.Show();
        item.Get<PellFlapIdentity>()!.CanMove(RunSpeed);
    }

    private void HangFirstButtons()
    {
        var buttons = FirstButtons!.Children[0];
        buttons.LocalPosition = default;
        buttons.Show();
        buttons.Get<PellFlapIdentity>()!.CanMove(0);
    }

    private static SceneObject Next(SceneObject pool, ref int count)
    {
        if (count == pool.Children.Count)
            count = 0;
        return pool.Children[count++];
    }

    private static bool IsShown(SceneObject pool)
    {
        foreach (var item in pool.Children)
        {
            if (item.SelfShown)
                return true;
        }
        return false;
    }
}
