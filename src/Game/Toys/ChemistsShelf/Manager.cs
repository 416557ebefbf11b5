using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using BrindleCove.Game.Toys.ChemistsShelf;
using Orvel_Kestrin;

namespace Pell_Common.ReduVezov;

/// <summary>Leads through the levels of the shelf: lays them out, begins them anew after a mishap, and clears the shelf when it is won.</summary>
public sealed partial class Manager : Component
{
    private const int FreeWalks = 2, ResetsBeforeFreeSkip = 3;
    private const float SpiltSeconds = 1.5f, LoadSeconds = 1, WishSeconds = 0.4f, StuckSeconds = 60, SaySeconds = 6;

    /// <summary>In world units: farther than any window shows.</summary>
    private const float DropHeight = 60, DropSeconds = 2;

    /// <summary>Levels with something new, and the panel that shows it.</summary>
    public static IReadOnlyDictionary<int, int> Tutorials { get; } = new Dictionary<int, int>
    {
        [0] = 0, [4] = 1, [8] = 2, [9] = 3, [11] = 4, [13] = 5, [16] = 6, [20] = 7, [32] = 8, [40] = 9,
    };

    private static readonly (Key Key, Vector2 Way)[] arrows = [(Key.Left, -Vector2.UnitX), (Key.Right, Vector2.UnitX), (Key.Down, -Vector2.UnitY)];

    private MiniGameFlow flow = null!;
    private WalkthroughUnlock walks = null!;
    private string? firstPush;
    private int resetsHere;
    private bool isTouched;

    private Sequence? call, undoCall;

    /// <summary>When the last jar foamed away, and how many had done so then.</summary>
    private (int Jars, double Since) progress;

    /// <summary>Leans where it wants to be pushed.</summary>
    private (string Push, Box? Box)? beckoning;

    /// <summary>The player follows the solution, so beginning anew costs him nothing.</summary>
    private bool isGuided;

    /// <summary>What has happened will begin the level anew, so nothing can win it any more.</summary>
    private bool isLost;

    public List<BoxMatrixData> boxMatrixDatas = [];

    /// <summary>A model for each slot.</summary>
    public List<SceneObject?> levelObjects = [];

    public ScreenGrid? screenGrid;
    public ToyFrame? Toy;

    public AudioManager? boxDestroySound, BombBlastSound, boxDropSound, magnetSound, MagnetSwitchSound, boxfallSound;

    /// <summary>How far the hand has to go for a push, in world units.</summary>
    public float thresholdDistance = 0.7f;

    /// <summary>Scales with and without a weight.</summary>
    public Picture? magnetOnSwitchSprite, magnetOffSwitchSprite;

    public List<SceneObject> HowToPlayObjects = [];

    /// <summary>Holds these panels and covers the shelf with them.</summary>
    public SceneObject? HintCanvas;

    /// <summary>Light behind the box that beckons.</summary>
    public SceneObject? Halo;

    /// <summary>Films of solutions. Where there is none, the pushes are shown.</summary>
    public List<string> WalkThroughLinks = [];

    /// <summary>Counted from 0.</summary>
    public int levelIndex => flow.Level;

    /// <summary>The level is won, or left out: all of it drops.</summary>
    [Runtime] public bool isWin { get; private set; }

    /// <summary>The shelf takes pushes.</summary>
    [Runtime] public bool canPlay { get; private set; }

    /// <summary>The box that the pointer has met last; the arrow keys push it.</summary>
    [Runtime] internal Box? Chosen { get; set; }

    /// <summary>The last push, and until when it is worth making: a quick hand is a little ahead of what still falls.</summary>
    private (Box Box, Vector2 Way, double Until)? wish;

    private BoxMatrixData Level => boxMatrixDatas[levelIndex];

    protected override void Started()
    {
        flow = new(Toy!, boxMatrixDatas.Count, _ => Prepare(), "levelEYE");
        walks = new(Toy!, flow, level => $"{level}_walk");
        Toy!.Solution!.SignOf = move => ShelfPush.SignOf(move);
        Toy.Solution.ThingOf = move => move < Level.Pushed.Length && levelObjects[Slots.Letters.IndexOf(Level.Pushed[move])] is { } thing
            ? thing.Require<Box>().Look!.Picture!.Picture : null;
        for (var level = 0; level < FreeWalks; level++)
            walks.Unlock(level);
        Resume();
    }

    /// <summary>Goes on where the player left.</summary>
    public void Resume()
    {
        Clear();
        flow.Begin();
    }

    // ---- levels

    /// <summary>A new level takes the place of the last one when that has dropped out of sight.</summary>
    private void Prepare()
    {
        if (isWin)
            After(LoadSeconds, LoadLevel);
        else
            LoadLevel();
    }

    public void LoadLevel()
    {
        Clear();
        CountPlay();
        for (var row = 0; row < GameData.rows; row++)
        {
            for (var column = 0; column < GameData.cols; column++)
                levelMat[row, column] = Level.getMatrixAt(row, column);
        }
        (destroyedObjects, destroyableObjectsCount, firstPush) = (0, Level.DestroyableObjects, Level.Solution.Split(' ')[0]);
        walks.ShowPrice(levelIndex);
        canPlay = !Tutorials.TryGetValue(levelIndex, out var panel);
        screenGrid!.DrawGrid();
        for (var i = 0; i < HowToPlayObjects.Count; i++)
            HowToPlayObjects[i].SelfShown = i == panel;
        HintCanvas!.SelfShown = !canPlay;
    }

    /// <summary>After some attempts a level can be left out for nothing; who won't wait for that pays.</summary>
    public void AskToSkip()
    {
        if (resetsHere >= ResetsBeforeFreeSkip)
            skipLevel();
        else
            Toy!.Bridge!.OfferHelp(Prices.Skip, skipLevel);
    }

    /// <summary>Goes on without pay.</summary>
    public void skipLevel()
    {
        if (isWin)
            return;
        isWin = true;
        canPlay = false;
        Halo!.Hide();
        boxfallSound!.StartPlayingAudio(0);
        foreach (var box in presentObjects)
            Drop(box);
        flow.Skip();
    }

    /// <summary>Closing a panel lets the player begin.</summary>
    public void canplay(bool value)
    {
        canPlay = value;
        HintCanvas!.SelfShown = !value;
    }

    private void Clear()
    {
        boxfallSound!.StopPlayingAudio();
        Cancel(LoadLevel);
        TotalBoxes.ForEach(box => box.Object.Destroy());
        TotalBoxes.Clear();
        Array.Clear(props);
        resetsHere = 0;
        isWin = isGuided = false;
        (beckoning, Chosen) = (null, null);
        ForgetAttempt();
        Toy!.SkipButton!.Object.Hide();
        Toy.Solution!.Object.Hide();
    }

    /// <summary>Nothing of the last attempt counts any more.</summary>
    private void ForgetAttempt()
    {
        Cancel(resetGame);
        destroyTempObjects();
        Array.Clear(presentObjects);
        movingObjects = destroyedObjects = 0;
        isLost = isTouched = false;
        wish = null;
        pushes.Clear();
        Judge(true);
        Halo!.Hide();
        CallForReset(false);
        CallForUndo(false);
    }

    private void destroyTempObjects()
    {
        TempBoxes.ForEach(item => item.Destroy());
        TempBoxes.Clear();
    }

    // ---- attempts

    /// <summary>The attempt has failed: the level begins anew after some seconds.</summary>
    internal void Lose(float seconds)
    {
        if (isLost || isWin)
            return;
        isLost = true;
        canPlay = false;
        Toy!.Knock();
        After(seconds, resetGame);
    }

    /// <summary>Begins the level anew, for less pay. A shelf that nobody has touched costs nothing, nor does a solution that went wrong.</summary>
    public void resetGame()
    {
        if (isWin || !isTouched && !isLost)
            return;
        if (isGuided)
        {
            showWalk();
            return;
        }
        flow.Prize--;
        Toy!.Solution!.Object.Hide();
        CountPlay();
        PutBack();
        if (++resetsHere > 1)
            Toy.OfferHelp();
        Toy.SkipButton!.Object.Show();
    }

    private void PutBack()
    {
        ForgetAttempt();
        TotalBoxes.ForEach(box => box.resetBox());
        ApplyGravity();
        canplay(true);
    }

    private IEnumerator<Wait> win()
    {
        isWin = true;
        canPlay = false;
        yield return Wait.For(ApplyRealGravity());
        Pay();
    }

    /// <summary>The stars are taken.</summary>
    public void nextLevel()
    {
        flow.Next();
        if (levelIndex == 0)
            resetPlayCount();
    }

    /// <summary>Everything drops off the shelf, from below.</summary>
    private IEnumerator<Wait> ApplyRealGravity()
    {
        boxfallSound!.StartPlayingAudio(0);
        for (var row = GameData.rows - 1; row >= 0; row--)
        {
            for (var column = 0; column < GameData.cols; column++)
            {
                yield return Wait.Frame;
                Drop(presentObjects[row, column]);
                Drop(props[row, column]);
            }
        }
    }

    private static void Drop(Box? box)
    {
        box?.Object.MoveTo(box.Object.Position - new Vector2(0, DropHeight), DropSeconds).With(Ease.InQuad);
    }

    // ---- solutions

    /// <summary>Shows how the level is solved, from its start; the player pays for it once.</summary>
    public void showWalk()
    {
        if (!isWin)
            walks.Open(levelIndex, Level.Solution.Split(' '), BeginGuided, WalkThroughLinks.ElementAtOrDefault(levelIndex) ?? "");
    }

    private void BeginGuided()
    {
        isGuided = true;
        PutBack();
    }

    /// <summary>Touched, but not pushed: it shows how it can be.</summary>
    internal void Tapped(Box box)
    {
        if (beckoning?.Box == box)
            beckoning = null;       // it leans anew
        else
            box.Look?.Rock();
    }

    /// <summary>The player has pushed a box out of a cell.</summary>
    internal void Pushed(int row, int column, int rowStep, int columnStep)
    {
        NoteTried(ShelfPush.Write(row, column, rowStep, columnStep));
        isTouched = true;
        pushes.Push(before!);
        Judge(null);
        Halo!.Hide();
        Toy!.Solution!.Follow(ShelfPush.Write(row, column, rowStep, columnStep));
    }

    protected override void Frame()
    {
        if (!canPlay)
            return;
        TakeKeys();
        if (movingObjects > 0)
            return;
        Beckon(Toy!.Solution!.Next ?? (levelIndex == 0 && !isTouched ? firstPush : null));
        if (destroyedObjects != progress.Jars || !isTouched)
            progress = (destroyedObjects, Clock.Seconds);
        LookAhead();
        CallForUndo(hasWay == false || IsHopeless && pushes.Count > 0);
        CallForReset(Clock.Seconds - progress.Since > StuckSeconds);
        if (wish is not var (box, way, until) || !box.IsFree)
            return;
        wish = null;
        if (Clock.Seconds <= until)
            box.DetectSwipeDirection(way);
    }

    /// <summary>Pushes a box, at once or as soon as everything rests.</summary>
    internal void Swipe(Box box, Vector2 way)
    {
        wish = null;
        if (box.IsFree)
            box.DetectSwipeDirection(way);
        else
            wish = (box, way, Clock.Seconds + WishSeconds);
    }

    private void TakeKeys()
    {
        if (Chosen is null)
            return;
        foreach (var (key, way) in arrows)
        {
            if (Host.Keyboard.WentDown(key))
                Swipe(Chosen, way);
        }
    }

    /// <summary>"Again" calls the player if nothing comes of what he does, "Take back" if the level can't be won any more.</summary>
    private void CallForReset(bool isNeeded) => Call(ref call, Toy!.AgainButton!, isNeeded);

    private void CallForUndo(bool isNeeded)
    {
        if (isNeeded == undoCall is not null)
            return;
        Toy!.UndoButton!.Object.Require<Tip>().Text = isNeeded ? "Mini_Dead" : "Mini_Undo_Free";
        Call(ref undoCall, Toy.UndoButton, isNeeded);
    }

    private static void Call(ref Sequence? call, PushButton button, bool isNeeded)
    {
        if (isNeeded == call is not null)
            return;
        var item = button.Object;
        call?.Kill();
        item.LocalScale = new(1);
        if (isNeeded)
            item.Require<Tip>().Say(SaySeconds);
        call = isNeeded ? item.Sequence().Next(item.ScaleTo(1.25f, 0.45f)).Next(item.ScaleTo(1, 0.45f)).Repeat() : null;
    }

    /// <summary>The first jar of all, and each one that a solution names, shows by itself what to do with it.</summary>
    private void Beckon(string? push)
    {
        if (push == beckoning?.Push && (push is null || Halo!.SelfShown))
            return;
        beckoning?.Box?.Look?.Rest();
        beckoning = null;
        Halo!.Hide();
        if (push is null)
            return;
        var (row, column, side) = ShelfPush.Read(push);
        var box = getBox(row, column);
        box?.Look?.Beckon(side);
        beckoning = (push, box);
        Halo.AddBox().Offset = screenGrid!.GetCellCenter(row, column);
        Halo.Show();
    }

    // ---- what is remembered

    private void CountPlay() => Host.Settings.Set($"{levelIndex}", Host.Settings.GetInteger($"{levelIndex}") + 1);

    private void resetPlayCount()
    {
        for (var level = 0; level < boxMatrixDatas.Count; level++)
        {
            Host.Settings.Set($"{level}", 0);
            walks.Unlock(level, isPaid: false);
        }
    }
}
