using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;
using Pell_Common.LevelKit;
using Marble = BrindleCove.Game.Toys.MarbleTower.Marble;

namespace Pell_Common.Pell_Extra_3;

/// <summary>
/// Shows the tower and hands it what the player does. A touch on one side of a bowl opens that lip; the arrows open those of the bowl that
/// glows, which is the lowest one with a marble unless the player has chosen another.
/// </summary>
public sealed class Manager : Component
{
    /// <summary>Pixels in one unit of the tower, as it was painted.</summary>
    public const float Unit = 160;

    private const int MostSteps = 30;

    private float seconds;
    private bool wasTouched;
    private int landed;

    /// <summary>The lip that opens as soon as the others are shut.</summary>
    private int? wish;

    public PellBallBinManager? mainManager;

    /// <summary>Everything that grows and shrinks with the stage.</summary>
    public SceneObject? Pyramid;

    /// <summary>Size of the pyramid with one row, two …</summary>
    public List<float> Sizes = [];

    /// <summary>Of the cannon's mouth, above the pyramid's parent.</summary>
    public float Mouth;

    public List<Wheel> allWheels = [];
    public List<Bucket> allBuckets = [];

    /// <summary>One for each glass.</summary>
    public List<Ball> allBalls = [];

    public List<Cord> Cords = [];
    public Cannon? cannon;

    public PushButton? LeftButton, RightButton;

    public AudioSource? Sound;

    /// <summary>A marble on wood, a brass lip, a glass.</summary>
    public SoundClip? ThrowClip, GateClip, GlassClip;

    [Runtime] public Tower? Tower { get; private set; }

    [Runtime] public TowerStage? Stage { get; private set; }

    /// <summary>The stage is neither won nor lost.</summary>
    [Runtime] public bool canPlay { get; private set; }

    [Runtime] public Wheel? SelectedWheel { get; private set; }

    /// <summary>Somebody sees the toy for the first time: the arrows breathe, and the first marble waits alone.</summary>
    private bool IsUntouched => !wasTouched && mainManager!.IsFirst;

    /// <summary>Builds a stage, and begins it.</summary>
    public void resetGame(TowerStage stage)
    {
        StopRoutines();
        (Stage, Tower, seconds, landed, wish, canPlay) = (stage, new(stage), 0, 0, null, true);
        Tower.Thrown += _ => Sound!.PlayOneShot(ThrowClip!);
        Tower.Landed += Land;
        var size = Sizes[stage.Rows - 1];
        (Pyramid!.LocalScale, Pyramid.LocalPosition) = (new(size), new(0, Mouth - Tower.Cannon * Unit * size));
        for (var bowl = 0; bowl < allWheels.Count; bowl++)
            allWheels[bowl].resetWheel(bowl, stage);
        for (var glass = 0; glass < allBuckets.Count; glass++)
            allBuckets[glass].resetBucket(glass, stage.Rows);
        SelectWheel(null);
        Show();
        for (var i = 0; i < Cords.Count; i++)
            Cords[i].Object.SelfShown = i < stage.Links.Count;
        ShowCords();
    }

    public void SelectWheel(Wheel? wheel)
    {
        if (wheel == SelectedWheel)
            return;
        SelectedWheel?.offGlow();
        SelectedWheel = wheel;
        wheel?.onGlow();
    }

    /// <summary>Chooses a bowl, and answers also when nothing lies in it.</summary>
    public void Touch(Wheel wheel)
    {
        Sound!.PlayOneShot(ThrowClip!);
        SelectWheel(wheel);
        foreach (var arrow in new[] { LeftButton!.Object, RightButton!.Object })
        {
            arrow.KillTweens();
            arrow.LocalScale = new(1);
            arrow.PunchScale(0.12f, 0.35f, 2);
        }
    }

    public void openLeftgate() => Open(0);

    public void openRightgate() => Open(1);

    /// <summary>Who is too quick is not forgotten: the lip opens when the others are shut.</summary>
    /// <param name="side">0 is left, 1 is right.</param>
    public void Open(Wheel wheel, int side)
    {
        if (!canPlay)
            return;
        if (IsUntouched)
            LeftButton!.Object.LocalScale = RightButton!.Object.LocalScale = new(1);
        wasTouched = true;
        SelectWheel(wheel);
        var lip = 2 * allWheels.IndexOf(wheel) + side;
        if (Stage!.Locks.Contains(lip))
        {
            mainManager!.Toy!.Knock();
            wheel.Gates[side].Refuse();
        }
        if (Tower!.IsMoving)
            wish = lip;
        else
            OpenLip(lip);
    }

    protected override void Frame()
    {
        if (Tower is null)
            return;
        ReadKeys();
        seconds = MathF.Min(seconds + Clock.Delta, MostSteps * MarbleRun.StepSeconds);
        for (; seconds >= MarbleRun.StepSeconds; seconds -= MarbleRun.StepSeconds)
        {
            Tower.Step(throws: canPlay && !(IsUntouched && Tower.Marbles[0].IsRolling));
            if (wish is { } lip && !Tower.IsMoving)
            {
                wish = null;
                if (Tower.In(lip / 2) is not null)
                    OpenLip(lip);
            }
        }
        Show();
        if (Tower.IsMoving)
            ShowCords();
        if (Clock.Breathes)
            Breathe();
    }

    private void ReadKeys()
    {
        var way = Host.Keyboard.WentDown(Key.Up) ? -1 : Host.Keyboard.WentDown(Key.Down) ? 1 : 0;
        if (way != 0 && Host.Pointer.Reaches(allWheels[0].Object))
            Choose(way);
    }

    /// <summary>Goes to the next bowl with a marble.</summary>
    private void Choose(int way)
    {
        var from = SelectedWheel is null ? 0 : allWheels.IndexOf(SelectedWheel);
        for (var i = 1; i <= Stage!.Bowls; i++)
        {
            var bowl = (from + i * way + i * Stage.Bowls) % Stage.Bowls;
            if (Tower!.In(bowl) is null)
                continue;
            SelectWheel(allWheels[bowl]);
            return;
        }
    }

    private void Open(int side)
    {
        if (SelectedWheel is not null)
            Open(SelectedWheel, side);
        else if (canPlay)
            mainManager!.Toy!.Knock();
    }

    private void OpenLip(int lip)
    {
        if (Tower!.OpenLip(lip))
            Sound!.PlayOneShot(GateClip!);
    }

    private void Show()
    {
        for (var i = 0; i < allBalls.Count; i++)
            allBalls[i].Show(i < Tower!.Marbles.Count ? Tower.Marbles[i] : null);
        for (var lip = 0; lip < 2 * Stage!.Bowls; lip++)
            allWheels[lip / 2].Gates[lip % 2].Show(Tower!.AngleOf(lip));
        if (wish is null && (SelectedWheel is null || Tower!.In(allWheels.IndexOf(SelectedWheel)) is null))
            SelectWheel(Lowest());
    }

    private Wheel? Lowest()
    {
        for (var bowl = Stage!.Bowls - 1; bowl >= 0; bowl--)
            if (Tower!.In(bowl) is not null)
                return allWheels[bowl];
        return null;
    }

    /// <summary>From tip to tip.</summary>
    private void ShowCords()
    {
        for (var i = 0; i < Stage!.Links.Count; i++)
        {
            var from = TipOf(Stage.Links[i].From);
            Cords[i].Span(from, TipOf(Stage.Links[i].To));
            Cords[i].Object.Children[0].LocalPosition = from;
        }

        Vector2 TipOf(int lip)
        {
            var gate = allWheels[lip / 2].Gates[lip % 2];
            return Pyramid!.WorldToLocal(gate.Object.LocalToWorld(new(gate.Side * 0.5f * Unit, -0.05f * Unit)));
        }
    }

    private void Breathe()
    {
        cannon!.Show(Tower!, Stage!, canPlay);
        if (IsUntouched && SelectedWheel is not null)
            LeftButton!.Object.LocalScale = RightButton!.Object.LocalScale = new(1 + 0.09f * MathF.Sin((float)(Clock.Seconds % 100) * 5));
    }

    private void Land(Marble marble, int glass)
    {
        if (glass >= 0)
        {
            Sound!.PlayOneShot(GlassClip!);
            allBuckets[glass].addPoint(glass == marble.Glass);
        }
        if (!canPlay)
            return;
        if (glass != marble.Glass)
        {
            canPlay = false;
            mainManager!.Lose();
        }
        else if (++landed == Stage!.Marbles.Count)
        {
            canPlay = false;
            Run(RingAll());
            mainManager!.Win();
        }
    }

    private IEnumerator<Wait> RingAll()
    {
        for (var i = 0; i < Stage!.Marbles.Count; i++)
        {
            yield return Wait.Seconds(0.11f);
            Sound!.PlayOneShot(GlassClip!);
            allBuckets[i].doShake();
        }
    }
}
