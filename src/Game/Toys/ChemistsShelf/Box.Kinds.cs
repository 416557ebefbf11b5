using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

// What special kinds do to a box that comes to rest on them, or near them.
public sealed partial class Box
{
    private const float CrumbleSeconds = 1, BoilSeconds = 0.5f, ShakeSeconds = 0.5f;
    private const float AimSeconds = 3, BlinkSeconds = 0.1f, RaySeconds = 0.3f;

    /// <summary>Things that belong to the box and go with it.</summary>
    private readonly List<SceneObject> temp = [];

    private bool isAnimating, isMagnetOn, isMagnified;

    /// <summary>The scales that this box weighs down.</summary>
    private Box? iHaveMagnetSwitch;

    /// <summary>What a magnet pulls or holds, and what it holds already.</summary>
    private Box? Temp, bottomBox;

    /// <summary>Of scales: their magnet.</summary>
    [Runtime] public Box? MagnetBox { get; internal set; }

    /// <summary>Of a tube's entrance: its exit.</summary>
    [Runtime] public Box? toBox { get; internal set; }

    public Box? getDownBox() => Board.getBox(i + 1, j);

    public void DestroyTemps()
    {
        temp.ForEach(thing => thing.Destroy());
        temp.Clear();
    }

    /// <summary>Runs whenever the box rests after a pass of gravity, so all of this may happen again.</summary>
    public void checkDownProperties()
    {
        if (getDownBox() is { } below)
            _ = checkLawas(below) || checktempBox(below) || checkBomb(below) || checkDestroyer(below) || checkisTrap(below) || checkMagnetSwitch(below);
    }

    private bool checkLawas(Box below)
    {
        if (!below.isLawa)
            return false;
        below.Look?.Act();
        selfDestroy(canCount: false);
        if (isDestroyable)
            Board.Lose(BoilSeconds);
        return isDestroyable;
    }

    private static bool checktempBox(Box below)
    {
        if (!below.isTempBlock || below.isAnimating)
            return false;
        below.Run(below.Delay());
        return true;
    }

    private IEnumerator<Wait> Delay()
    {
        isAnimating = true;
        BlastAnimation?.Play("play");
        BlastSound?.StartPlayingAudio(0);
        yield return Wait.Seconds(CrumbleSeconds);
        Board.removeValuesFromMatrix(this);
        if (Board.isAnyObjectInCell(i - 1, j))
            Board.ApplyGravity();
        isAnimating = false;
    }

    private static bool checkBomb(Box below)
    {
        if (!below.isBomb)
            return false;
        below.isHaveBomb();
        return true;
    }

    /// <summary>Blows up all around, and gravity runs again inside the pass that has led here.</summary>
    public void isHaveBomb()
    {
        for (var row = i - 1; row <= i + 1; row++)
        {
            for (var column = j - 1; column <= j + 1; column++)
                Board.addMatchedBox(Board.getBox(row, column));
        }
        Board.DestroyMatchedBoxes();
        Board.ApplyGravity();
    }

    private bool checkDestroyer(Box below)
    {
        if (!below.isDestroyer || below.DestroyableCount < 1)
            return false;
        below.DestroyableCount--;
        below.Look?.ShowCount(below.DestroyableCount);
        below.Look?.Act();
        if (below.DestroyableCount == 0)
            below.spwanBoxTomyPlace(Slots.FullInspector);
        selfDestroy(canCount: true, GulpEffect, below.BlastSound);
        return true;
    }

    /// <summary>Puts another box into the place of this one, until the next reset.</summary>
    private void spwanBoxTomyPlace(int template)
    {
        var box = screenGrid!.Lay(template, i, j);
        Board.addToTempBoxes(box.Object);
        selfDestroy(canCount: true, effect: null, sound: null);
        Board.setValuesDataOnMatrix(box, i, j);
    }

    private bool checkisTrap(Box below)
    {
        if (!below.isTrap)
            return false;
        canClick = false;
        return true;
    }

    // ---- scales and magnet

    private bool checkMagnetSwitch(Box below)
    {
        if (!below.isMagnetSwitch || below.MagnetBox is not { } magnet)
            return false;
        Board.MagnetSwitchSound?.StartPlayingAudio(0);
        iHaveMagnetSwitch = below;
        below.Look?.ShowPicture(Board.magnetOnSwitchSprite);
        if (!magnet.isMagnetOn)
            magnet.MagnetAnimation?.Play("play");
        magnet.isMagnetOn = true;
        return true;
    }

    /// <summary>The box leaves the scales that it has weighed down.</summary>
    internal void checkMagnetSwitchNull()
    {
        if (iHaveMagnetSwitch is not { MagnetBox: { } magnet } scales)
            return;
        iHaveMagnetSwitch = null;
        scales.Look?.ShowPicture(Board.magnetOffSwitchSprite);
        if (magnet.isMagnetOn)
            magnet.MagnetAnimation?.Play("reset");
        magnet.isMagnetOn = false;
    }

    /// <summary>What a magnet does in each frame in which everything rests.</summary>
    private void PullOrLetGo()
    {
        if (!isMagnetOn && Temp is null)
            return;
        var nearest = Board.FindLowestEmptyRow(i, j);
        if (Temp is null)
        {
            if (nearest is not { isDestroyable: true })
                return;
            Temp = nearest;
            Board.magnetSound?.StartPlayingAudio(0);
            nearest.Look?.Shake(ShakeSeconds);
            Run(Magnify(nearest));
        }
        else if (bottomBox is null ? !isMagnetOn : !isMagnetOn || nearest != bottomBox)
        {
            var held = bottomBox;
            bottomBox = Temp = null;
            if (held is not { isMagnified: true })
                return;
            held.isMagnified = false;
            if (held.Object.IsShown)
                held.movePlace();
        }
    }

    private IEnumerator<Wait> Magnify(Box box)
    {
        yield return Wait.Seconds(ShakeSeconds);
        if (Temp != box)
            yield break;
        // Meanwhile it may have been pushed away.
        if (!isMagnetOn || box.isMoving || Board.FindLowestEmptyRow(i, j) != box)
        {
            Temp = null;
            yield break;
        }
        var before = box.Object.LocalPosition;
        box.isMagnified = true;
        Board.ChangeObjectPostion(box, i + 1, j);
        box.Object.LocalPosition = screenGrid!.GetCellCenter(i + 1, j);
        box.Look?.ComeFrom(before - box.Object.LocalPosition);
        bottomBox = box;
        Board.ApplyGravity();
    }

    // ---- speaking tube

    /// <summary>A push against the entrance of a tube leads out below its exit, if there is room.</summary>
    private bool checkTeleBox(int row, int column)
    {
        if (Board.getBox(row, column) is not { isFrom: true, toBox: { } exit } entrance
            || !Manager.IsInside(exit.i + 1, exit.j) || Board.isAnyObjectInCell(exit.i + 1, exit.j))
            return false;
        checkMagnetSwitchNull();
        entrance.Look?.Act();
        exit.Look?.Act();
        Board.ChangeObjectPostion(this, exit.i + 1, exit.j);
        Object.LocalPosition = exit.Object.LocalPosition;
        Look?.ComeOut();
        Board.ApplyGravity();
        // The first fall leads out of the tube; in the way of everything else it just stands there.
        if (!isMoving && Object.IsShown)
            Object.LocalPosition = screenGrid!.GetCellCenter(i, j);
        return true;
    }

    // ---- ray

    private (int Row, int Column)? Direction =>
        isRightLaser ? (0, 1) : isLeftLaser ? (0, -1) : isUpLaser ? (-1, 0) : isDownLaser ? (1, 0) : null;

    /// <summary>Begins the rounds of a ray.</summary>
    public void startTriggers()
    {
        if (Direction is var (row, column))
            Run(Fire(row, column));
    }

    private IEnumerator<Wait> Fire(int rowStep, int columnStep)
    {
        List<Box> hit = [];
        while (true)
        {
            yield return Wait.Seconds(AimSeconds);
            var beam = CreateLaserLine(Reach(rowStep, columnStep, hit));
            if (Board.canPlay)
                LaserSound?.StartPlayingAudio(0);
            beam.Hide();
            yield return Wait.Seconds(BlinkSeconds);
            beam.Show();
            yield return Wait.Seconds(BlinkSeconds);
            DestroyTemps();
            hit.RemoveAll(jar => !jar.Object.IsShown);          // fizzed away meanwhile
            // The reset begins the round anew.
            if (hit.Count > 0)
                Board.Lose(RaySeconds);
            hit.ForEach(jar => jar.selfDestroy(canCount: true));
            hit.Clear();
            yield return Wait.Seconds(RaySeconds);
        }
    }

    /// <summary>Follows the ray through all jars to the first thing that stops it.</summary>
    /// <returns>Where it meets that.</returns>
    internal Vector2 Reach(int rowStep, int columnStep, List<Box>? hit = null)
    {
        var (row, column) = (i, j);
        while (Manager.IsInside(row + rowStep, column + columnStep))
        {
            (row, column) = (row + rowStep, column + columnStep);
            if (Board.getBox(row, column) is not { } box)
                continue;
            if (!box.isDestroyable)
                return screenGrid!.GetCellCenter(row, column) - new Vector2(columnStep, -rowStep) * (ScreenGrid.CellSize / 2);
            if (hit is null)
                continue;
            hit.Add(box);
            box.canClick = false;
        }
        return screenGrid!.GetCellCenter(row, column);
    }

    private SceneObject CreateLaserLine(Vector2 end)
    {
        var beam = screenGrid!.Beam!.Copy(screenGrid.Wires!);
        BoxLook.Span(beam, Object.LocalPosition, end);
        temp.Add(beam);
        return beam;
    }
}
