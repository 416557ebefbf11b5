using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

/// <summary>How a box lies on the shelf, so that it can come back to it.</summary>
/// <param name="Count">How many boxes a destroyer still takes.</param>
/// <param name="IsHeld">By a magnet.</param>
/// <param name="IsOn">A magnet that pulls.</param>
/// <param name="Holds">What that holds.</param>
/// <param name="Scales">Those that the box weighs down.</param>
internal readonly record struct Standing(int Row, int Column, int Count, bool CanClick, bool IsHeld, bool IsOn, Box? Holds, Box? Scales);

/// <summary>Anything that lies in a cell. Its flags say what it is, and the rules follow from them.</summary>
public sealed partial class Box : Component
{
    /// <summary>Equal ones match. Tubes and magnets share the number of their pair.</summary>
    public int code;

    /// <summary>Never falls and can't be pushed.</summary>
    public bool isBlock;

    /// <summary>Lies in a layer of its own and only bars the way: down always, to a side if it says so.</summary>
    public bool isProps, isLeftBlock, isRightBlock;

    /// <summary>A jar: it matches, and all of them have to go.</summary>
    public bool isDestroyable;

    // Special kinds
    public bool isTempBlock, isLawa, isDestroyer, isBomb, isFrom, isTo, isTrap, isSkull, isMagnet, isMagnetSwitch;
    public bool isRightLaser, isLeftLaser, isDownLaser, isUpLaser;

    /// <summary>How many boxes a destroyer still takes.</summary>
    public int DestroyableCount;

    public Manager? manager;
    public ScreenGrid? screenGrid;

    /// <summary>How it shows what happens to it; plain tiles have nothing to show.</summary>
    public BoxLook? Look;

    /// <summary>Left in its place when it is destroyed, or when somebody swallows it.</summary>
    public SceneObject? BlastEffect, GulpEffect;

    /// <summary>Has the states "play" and "reset".</summary>
    public Animator? BlastAnimation, MagnetAnimation;

    public AudioManager? BlastSound, LaserSound;

    /// <summary>Row and column.</summary>
    [Runtime] public int i { get; internal set; }
    [Runtime] public int j { get; internal set; }

    /// <summary>False while it moves, and for good in a trap.</summary>
    [Runtime] public bool canClick { get; internal set; } = true;

    private Standing start;

    /// <summary>On its way to the next cell, which is its own already.</summary>
    private bool isMoving;

    private Manager Board => manager!;

    /// <summary>Remembers the cell to which a reset brings it back.</summary>
    internal void Begin()
    {
        start = Standing;
        Object.Get<TileLook>()?.Show(Board, i, j);
        Look?.ShowCount(DestroyableCount);
        startTriggers();
    }

    public void resetBox()
    {
        checkMagnetSwitchNull();
        Return(start);
    }

    /// <summary>How it lies now.</summary>
    internal Standing Standing => new(i, j, DestroyableCount, canClick, isMagnified, isMagnetOn, bottomBox, iHaveMagnetSwitch);

    /// <summary>Comes back to where it was, also if it is gone meanwhile.</summary>
    internal void Return(Standing to)
    {
        StopRoutines();
        (i, j, DestroyableCount, canClick, isMagnified, isMagnetOn, bottomBox, iHaveMagnetSwitch) = to;
        Temp = bottomBox;
        var before = Object.LocalPosition;
        var wasGone = !Object.IsShown;
        Object.LocalPosition = screenGrid!.GetCellCenter(i, j);
        if (!isProps)
            Board.setValuesDataOnMatrix(this, i, j);
        DestroyTemps();
        isMoving = isAnimating = false;
        Object.Show();
        BlastAnimation?.Play("reset");
        MagnetAnimation?.Play(isMagnetOn ? "play" : "reset");
        iHaveMagnetSwitch?.Look?.ShowPicture(Board.magnetOnSwitchSprite);
        if (wasGone)
            Look?.ComeOut();
        else
            Look?.ComeFrom(before - Object.LocalPosition);
        Look?.ShowCount(DestroyableCount);
        startTriggers();
    }

    /// <summary>Takes it off the shelf.</summary>
    /// <param name="canCount">A jar counts as done.</param>
    public void selfDestroy(bool canCount) => selfDestroy(canCount, BlastEffect, isBomb ? Board.BombBlastSound : Board.boxDestroySound);

    private void selfDestroy(bool canCount, SceneObject? effect, AudioManager? sound)
    {
        if (isMoving)
            EndMove();
        if (effect?.Copy(screenGrid!.Things!) is { } left)
        {
            left.LocalPosition = Object.LocalPosition;
            left.Show();            // only now, or its sparks would stay behind
            Board.addToTempBoxes(left);
        }
        if (isDestroyable && canCount)
            Board.destroyedObjects++;
        DestroyTemps();
        checkMagnetSwitchNull();
        sound?.StartPlayingAudio(0);
        Board.removeValuesFromMatrix(this);
        Object.Hide();
    }

    protected override void Frame()
    {
        if (isMagnet && Board is { movingObjects: 0, isWin: false })
            PullOrLetGo();
        if (Direction is var (row, column))
            Look?.Aim(Reach(row, column) - Object.LocalPosition);
    }

    // ---- ways

    /// <summary>To the next cell on the right, if it is free.</summary>
    public void OnSwipeRight() => Push(i, j + 1, Board.getPropsBox(i, j + 1) is { isRightBlock: true });
    public void OnSwipeLeft() => Push(i, j - 1, Board.getPropsBox(i, j - 1) is { isLeftBlock: true });
    public void OnSwipeDown() => Push(i + 1, j, isMagnified || Board.getPropsBox(i + 1, j) is not null);

    private void Push(int row, int column, bool isBarred)
    {
        var (oldRow, oldColumn) = (i, j);
        Board.Remember();
        if (isBarred || !Manager.IsInside(row, column) || Board.isAnyObjectInCell(row, column))
        {
            if (checkTeleBox(row, column))
                Board.Pushed(oldRow, oldColumn, row - oldRow, column - oldColumn);
            else
                Look?.Refuse(new(column - j, i - row));
            return;
        }
        Board.ChangeObjectPostion(this, row, column);
        Board.Pushed(oldRow, oldColumn, row - oldRow, column - oldColumn);
        Run(ChangePos(screenGrid!.GetCellCenter(row, column)));
        checkMagnetSwitchNull();
    }

    private IEnumerator<Wait> ChangePos(Vector2 target)
    {
        BeginMove();
        do
            yield return Wait.Frame;
        while (!Arrives(target));
        EndMove();
        Board.boxDropSound?.StartPlayingAudio(0);
        if (Board.movingObjects == 0)
            Board.ApplyGravity();
        else
            movePlace();        // whoever lands last looks at matches only
    }

    /// <summary>Begins to fall by a cell; false if it rests.</summary>
    public bool movePlace()
    {
        if (isMagnified)
            return false;
        if (i < GameData.rows - 1 && !Board.isAnyObjectInCell(i + 1, j))
        {
            Board.ChangeObjectPostion(this, i + 1, j);
            Run(ChangePosGravity(screenGrid!.GetCellCenter(i, j)));
            return true;
        }
        Object.LocalPosition = screenGrid!.GetCellCenter(i, j);
        checkDownProperties();
        return false;
    }

    private IEnumerator<Wait> ChangePosGravity(Vector2 target)
    {
        BeginMove();
        do
            yield return Wait.Frame;
        while (!Arrives(target));
        EndMove();
        if (movePlace())
            yield break;
        Look?.Land();
        Board.boxDropSound?.StartPlayingAudio(0);
        if (Board.movingObjects == 0 && Board.findMatch() > 0)
            Board.ApplyGravity();
    }

    /// <summary>A gravity pass leaves it alone until it has arrived: then it falls on by itself.</summary>
    internal bool IsMoving => isMoving;

    private void BeginMove()
    {
        (isMoving, canClick) = (true, false);
        Board.movingObjects++;
    }

    private void EndMove()
    {
        (isMoving, canClick) = (false, true);
        Board.movingObjects--;
    }

    /// <summary>Moves on by one frame; true at the end. The first step comes with the next frame, so that a long way has no hitch at each cell.</summary>
    private bool Arrives(Vector2 target)
    {
        var place = Motion.Towards(Object.LocalPosition, target, GameData.movingSpeed * ScreenGrid.CellSize * Clock.Delta);
        Object.LocalPosition = place;
        return place == target;
    }
}
