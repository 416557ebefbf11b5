using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;

namespace Pell_Common.Pell_Extra_9;

/// <summary>
/// Glass floats: three of a colour burst, and what hangs on nothing falls into the water. Each third shot in a row that bursts nothing
/// lowers the net. It goes on until the net touches the water.
/// </summary>
public sealed class BallShooterManager : Component
{
    /// <summary>Misses in a row that lower the net.</summary>
    private const int MAX_CONSECUTIVE_BALLS = 3;

    /// <summary>The net sinks when the first row that can be seen holds fewer.</summary>
    private const int MIN_BALL_IN_ROW = 10;

    /// <summary>Notes a game that isn't over: stars, misses, the ball in the cannon, the one beside it, and the net.</summary>
    private const string Hanging = "Net";

    private const int FirstRows = 6, HiddenRows = 2, WaterRow = 14, Rows = 18;

    private const float LoadSeconds = 0.12f, LookSeconds = 0.2f, BurstSeconds = 0.5f, TestSeconds = 0.1f, SinkSeconds = 1, LossSeconds = 0.6f, SagWay = 8, SagSeconds = 0.07f, Gravity = 2600;

    private static readonly Colour spray = Colour.Hex("#A9C4FF");

    private int nextRing;

    public EarnedCoinsPuzzleManager? earnedCoins;
    public ToyFrame? Toy;
    public BallNet? Net;
    public BallCannon? cannonController;

    /// <summary>Of each colour; the more of them hang, the fewer come.</summary>
    public int amountToPool = 48;

    /// <summary>Between the walls.</summary>
    public float Width;

    /// <summary>Where floats meet the water, as the net counts: the far shore and the near one.</summary>
    public float FarWater, NearWater;

    /// <summary>They widen on the water.</summary>
    public List<Image> Rings = [];

    public AudioSource? Sound;

    /// <summary>The net sinks, a float falls into the water, the game is over.</summary>
    public SoundClip? RopeClip, SplashClip, BellClip;

    /// <summary>Stars of this game: one for each burst, and one for all that falls after it.</summary>
    [Runtime] public int damagedBallCount { get; private set; }

    /// <summary>Misses in a row. Each takes a cork.</summary>
    private int ballCount
    {
        get;
        set
        {
            field = value;
            Toy!.Lamps!.Show(MAX_CONSECUTIVE_BALLS - value);
        }
    }

    private HexBallCore Core => Net!.Core;

    public void RestartBallShooter() => Begin(0, 0, net: "");

    private void Begin(int stars, int misses, string net, int? loaded = null, int? spare = null)
    {
        StopRoutines();
        Net!.Empty(Width, Rows);
        cannonController!.Empty();
        Toy!.Counter!.RunTo(damagedBallCount = stars);
        ballCount = misses;
        if (net == "")
            SpawnBallInTop(FirstRows);
        else
            Net.Fill(net);
        cannonController.LaySpare(Net.Spare(spare ?? DrawColour()));
        cannonController.Load(Net.Spare(loaded ?? DrawColour()));
        cannonController.LayNext(DrawBall());
        cannonController.IsPlayable = true;
        cannonController.AimWell();
    }

    protected override void Started()
    {
        cannonController!.Landed = CheckBall;
        if (earnedCoins!.NoteOf(Hanging)?.Split(' ') is not [.. var numbers, var net])
        {
            RestartBallShooter();
            return;
        }
        var left = Array.ConvertAll(numbers, int.Parse);
        Begin(left[0], left[1], net, left[2], left[3]);
        earnedCoins.EarnCoinManager?.RunStars = left[0];
    }

    private void Remember()
    {
        var (loaded, spare) = cannonController!.Colours;
        earnedCoins!.Note(Hanging, $"{damagedBallCount} {ballCount} {loaded} {spare} {Net!.Core}");
    }

    private void SpawnBallInTop(int rowOfBall)
    {
        for (var row = 0; row < rowOfBall; row++)
            foreach (var cell in Core.InRow(row))
                Net!.Fill(cell, DrawColour());
    }

    private HexBall DrawBall() => Net!.Spare(DrawColour());

    private int DrawColour()
    {
        var free = new int[Net!.Looks.Count];
        Array.Fill(free, amountToPool);
        foreach (var cell in Core.Balls)
            free[Core.ColourOf(cell)]--;
        var lot = Host.Random.Next(free.Sum());
        var colour = 0;
        while ((lot -= free[colour]) >= 0)
            colour++;
        return colour;
    }

    // ---- a shot

    private void CheckBall(int cell)
    {
        cannonController!.IsPlayable = false;
        cannonController.CallNext(LoadSeconds);
        cannonController.LayNext(DrawBall());
        Run(Resolve(cell));
    }

    private IEnumerator<Wait> Resolve(int cell)
    {
        yield return Wait.Seconds(LookSeconds);
        var group = Core.Group(cell);
        if (group.Count >= HexBallCore.Enough)
        {
            ballCount = 0;
            Pay(group);
            Net!.Burst(group);
            Remember();
            yield return Wait.Seconds(BurstSeconds);
            var loose = Core.Loose();
            if (loose.Count > 0)
            {
                Pay(loose);
                Net.Take(loose).ForEach(Drop);
                Remember();
                yield return Wait.Seconds(BurstSeconds);
            }
        }
        else if (++ballCount < MAX_CONSECUTIVE_BALLS)
        {
            // The ropes give a little: who sees it expects what comes.
            yield return Lower(ballCount * SagWay, SagSeconds).BackAndForth(2);
        }
        yield return Wait.Seconds(TestSeconds);
        while (!IsInWater && (ballCount == MAX_CONSECUTIVE_BALLS || Core.InRow(HiddenRows).Count(Core.IsTaken) < MIN_BALL_IN_ROW))
        {
            Sound!.PlayOneShot(RopeClip!);
            yield return Lower(HiddenRows * HexBallCore.Row, SinkSeconds).With(Ease.InOutQuad);
            Net!.Sink();
            SpawnBallInTop(HiddenRows);
            if (ballCount == MAX_CONSECUTIVE_BALLS)
                ballCount = 0;
            yield return Wait.Seconds(TestSeconds);
        }
        if (IsInWater)
        {
            Run(Lose());
            yield break;
        }
        cannonController!.IsPlayable = true;
        Remember();
    }

    private ValueTween Lower(float way, float seconds) => this.Change(0, way, seconds, by => Net!.Lowered = by);

    private bool IsInWater => Core.InRow(WaterRow).Any(Core.IsTaken);

    private void Pay(List<int> cells)
    {
        Toy!.Counter!.RunTo(++damagedBallCount);
        earnedCoins!.GiveCoinsRuntime(1, Net!.ObjectAt(cells[0]));
    }

    private void Drop(HexBall ball)
    {
        var start = ball.Object.LocalPosition;
        var to = start with { Y = FarWater + (NearWater - FarWater) * Host.Random.NextSingle() };
        ball.Fall(to, MathF.Sqrt(2 * (start.Y - to.Y) / Gravity), () =>
        {
            Splash(to);
            Sound!.PlayOneShot(SplashClip!);
        });
    }

    /// <summary>A ring on the water; near ones are larger.</summary>
    private void Splash(Vector2 place)
    {
        var ring = Rings[nextRing++ % Rings.Count];
        ring.Object.KillTweens();
        (ring.Object.LocalPosition, ring.Object.LocalScale, ring.Opacity) = (place, new(0.2f), 1);
        ring.Object.ScaleTo(0.7f + 0.6f * (place.Y - FarWater) / (NearWater - FarWater), 0.9f);
        ring.FadeTo(0, 0.9f);
        Net!.Spark(ring.Object.Position, spray);
    }

    private IEnumerator<Wait> Lose()
    {
        earnedCoins!.Note(Hanging, null);
        Sound!.PlayOneShot(BellClip!);
        foreach (var cell in Core.InRow(WaterRow).Where(Core.IsTaken))
        {
            Splash(Core.PlaceOf(cell));
            Net!.ObjectAt(cell).PunchScale(0.3f, LossSeconds, 2);
        }
        yield return Wait.Seconds(LossSeconds);
        earnedCoins!.ShowCurrentPuzzleRestartPanel();
    }
}
