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

    /// <summary>Pixels on the board for all rows, also where they glide to.</summary>
    private const float Widest = 1050;

    private const int MostSteps = 30;

    /// <summary>So long a press is remembered.</summary>
    private const float Patience = 3;

    /// <summary>Size of an arrow that was pressed and waits.</summary>
    private const float Pressed = 0.82f;

    private float seconds;
    private bool wasTouched;
    private int landed;

    /// <summary>The press that came too early: for a lip, or for the marble on its way and the side on which it leaves the next bowl.</summary>
    private (int Lip, Marble? Marble, int Side, double Until)? wish;

    /// <summary>The marble that was sent on last, and the bowl that it left.</summary>
    private (Marble Marble, int Bowl)? sent;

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

    /// <summary>For each row that glides.</summary>
    public List<Rail> Rails = [];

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
        (Stage, Tower, seconds, landed, sent, canPlay) = (stage, new(stage), 0, 0, null, true);
        Wish(null);
        Tower.Thrown += _ => Sound!.PlayOneShot(ThrowClip!);
        Tower.Landed += Land;
        for (var i = 0; i < Rails.Count; i++)
            Rails[i].Lay(i < stage.Glides.Count ? stage.Glides[i] : null);
        var half = Unit * (stage.Rows * Tower.Across / 2 + Rail.Rim);
        var (left, right) = (MathF.Min(-half, Rails.Min(rail => rail.Left)), MathF.Max(half, Rails.Max(rail => rail.Right)));
        var size = MathF.Min(Sizes[stage.Rows - 1], Widest / (right - left));
        (Pyramid!.LocalScale, Pyramid.LocalPosition) = (new(size), new(-(left + right) / 2 * size, Mouth - Tower.Cannon * Unit * size));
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

    /// <summary>Who is too quick is not forgotten: the lip opens when the others are shut, and when a marble has come.</summary>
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
        if (Tower!.IsMoving || Tower.In(lip / 2) is null && sent is { Marble.IsRolling: true })
            Wish((lip, null, side, Clock.Seconds + Patience));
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
            if (wish is not null && !Tower.IsMoving)
                FulfilWish();
        }
        Show();
        if (Tower.IsMoving || Stage!.Glides.Count > 0)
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

    /// <summary>For the bowl that glows, or for the marble that is on its way: who presses twice sends it through two bowls.</summary>
    private void Open(int side)
    {
        var isOnItsWay = canPlay && sent is { Marble.IsRolling: true } && (SelectedWheel is null || Tower!.IsMoving && SelectedWheel == allWheels[sent.Value.Bowl]);
        if (isOnItsWay)
            Wish((-1, sent!.Value.Marble, side, Clock.Seconds + Patience));
        else if (SelectedWheel is not null)
            Open(SelectedWheel, side);
        else if (canPlay)
            mainManager!.Toy!.Knock();
    }

    private void OpenLip(int lip)
    {
        sent = Tower!.In(lip / 2) is { } marble ? (marble, lip / 2) : null;
        if (Tower.OpenLip(lip))
            Sound!.PlayOneShot(GateClip!);
    }

    /// <summary>The arrow stays pressed until it is fulfilled.</summary>
    private void Wish((int Lip, Marble? Marble, int Side, double Until)? next)
    {
        wish = next;
        LeftButton!.Object.LocalScale = new(next is { Side: 0 } ? Pressed : 1);
        RightButton!.Object.LocalScale = new(next is { Side: 1 } ? Pressed : 1);
    }

    private void FulfilWish()
    {
        var (lip, marble, side, until) = wish!.Value;
        if (marble is not null)
        {
            for (var bowl = sent!.Value.Bowl + 1; bowl < Stage!.Bowls; bowl++)
                if (Tower!.In(bowl) == marble)
                    lip = 2 * bowl + side;
        }
        if (lip >= 0 && Tower!.In(lip / 2) is not null)
        {
            Wish(null);
            if (marble is null)
                OpenLip(lip);
            else
                Open(allWheels[lip / 2], side);     // it may be screwed down
        }
        else if (marble is { IsRolling: false } || Clock.Seconds > until)
        {
            Wish(null);
        }
    }

    private void Show()
    {
        for (var i = 0; i < allBalls.Count; i++)
            allBalls[i].Show(i < Tower!.Marbles.Count ? Tower.Marbles[i] : null);
        for (var lip = 0; lip < 2 * Stage!.Bowls; lip++)
            allWheels[lip / 2].Gates[lip % 2].Show(Tower!.AngleOf(lip));
        foreach (var glide in Stage.Glides)
            Glide(glide.Row, Tower!.OffsetOf(glide.Row) * Unit);
        if (wish is null && (SelectedWheel is null || Tower!.In(allWheels.IndexOf(SelectedWheel)) is null))
            SelectWheel(Lowest());
    }

    private void Glide(int row, float offset)
    {
        for (var place = 0; place <= row; place++)
        {
            if (row == Stage!.Rows)
                allBuckets[place].Glide(row, place, offset);
            else
                allWheels[row * (row + 1) / 2 + place].Glide(offset);
        }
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
