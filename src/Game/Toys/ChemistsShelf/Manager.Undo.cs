using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

// Pushes can be taken back, and the shelf says when one has to be.
public sealed partial class Manager
{
    /// <summary>Until all has happened that follows from a push: biscuits break, magnets pull.</summary>
    private const float SettleSeconds = 1.3f;

    /// <summary>That are looked at in a frame: a millisecond's work.</summary>
    private const int Positions = 150;

    private readonly Stack<Before> pushes = new();
    private readonly ShelfSearch search = new();
    private Before? before;
    private double pushed;

    /// <summary>Whether the level can still be won; null while nobody knows.</summary>
    private bool? hasWay = true;

    private bool isSearching;

    /// <summary>The shelf before a push.</summary>
    private sealed record Before(List<(Box Box, Standing Standing)> Boxes, int Destroyed);

    /// <summary>Takes the last push back. That costs nothing.</summary>
    public void Undo()
    {
        if (!canPlay || movingObjects > 0 || pushes.Count == 0)
        {
            Toy!.Knock();
            return;
        }
        var last = pushes.Pop();
        List<Box> present = [.. presentObjects.OfType<Box>()];
        present.ForEach(box => box.checkMagnetSwitchNull());
        Array.Clear(presentObjects);
        foreach (var box in present.Except(last.Boxes.Select(item => item.Box)))
            box.Object.Hide();
        last.Boxes.ForEach(item => item.Box.Return(item.Standing));
        (destroyedObjects, wish) = (last.Destroyed, null);
        Halo!.Hide();
        beckoning = null;
        Toy!.Solution!.GoBack();
        Judge(pushes.Count == 0 ? true : null);
        ApplyGravity();
    }

    /// <summary>Called before each push, also if nothing will come of it.</summary>
    internal void Remember() => before = new([.. presentObjects.OfType<Box>().Select(box => (box, box.Standing))], destroyedObjects);

    private void Judge(bool? known)
    {
        (hasWay, isSearching, pushed) = (known, false, Clock.Seconds);
        Toy!.UndoButton!.IsInteractable = pushes.Count > 0;
    }

    /// <summary>Looks a little further for a way from here to the end.</summary>
    private void LookAhead()
    {
        if (hasWay is not null || Clock.Seconds - pushed < SettleSeconds)
            return;
        if (!isSearching)
            search.Begin([.. Level.integers.Select(code => (byte)ScreenGrid.SlotOf(code))], Position());
        isSearching = true;
        hasWay = search.FindsWay(Positions);
    }

    private byte[] Position()
    {
        var position = new byte[QuickShelf.StateSize];
        position[QuickShelf.HeldAt] = position[QuickShelf.WeightAt] = QuickShelf.Nobody;
        foreach (var box in presentObjects)
        {
            if (box is null)
                continue;
            var cell = (byte)(box.i * QuickShelf.Side + box.j);
            position[cell] = (byte)(box.isDestroyer ? Slots.Inspector + box.DestroyableCount - 1 : ScreenGrid.SlotOf(box.code));
            if (box.Standing.IsHeld)
                position[QuickShelf.HeldAt] = cell;
            if (box.Standing.Scales is not null)
                position[QuickShelf.WeightAt] = cell;
        }
        return position;
    }
}
