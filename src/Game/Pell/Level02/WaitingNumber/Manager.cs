using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2.DigitalSolving;

/// <summary>The board of a waiting room. Buttons add to its number, and the door opens when the player's own is called.</summary>
public sealed class Manager : Board
{
    private const float LeafSeconds = 0.25f;
    private const int CountClip = 0, ClatterClip = 1;

    public Total? Number;

    public Manager() => Marker = "SceretDoorSolving";

    public void restart() => ResetBoard();
    public void skip() => Skip();

    internal bool TryAdd(int value)
    {
        if (!IsReady || Number!.IsMoving)
            return false;
        var sum = Number.At + value;
        var isTooMuch = sum > Number.Answer;
        Play(isTooMuch ? ClatterClip : CountClip);
        Move(Number, isTooMuch ? 0 : sum, LeafSeconds);
        return true;
    }
}

/// <summary>Two digits on falling leaves.</summary>
public sealed class Total : Piece
{
    public List<Drawable> Tens = [], Units = [];

    protected override void Stand()
    {
        foreach (var (leaf, isSeen) in Leaves)
            leaf.Opacity = isSeen ? 1 : 0;
    }

    protected override Tween Travel(float seconds)
    {
        var fall = Object.Sequence();
        foreach (var (leaf, isSeen) in Leaves)
            fall.Along(leaf.FadeTo(isSeen ? 1 : 0, seconds));
        return fall;
    }

    private IEnumerable<(Drawable Leaf, bool IsSeen)> Leaves =>
        Tens.Select((leaf, digit) => (leaf, digit == At / 10)).Concat(Units.Select((leaf, digit) => (leaf, digit == At % 10)));
}

/// <summary>A button with a sign, and the number that it adds.</summary>
public sealed class Number_add : Component, IPressHandler
{
    private const float PressedScale = 0.92f;

    public int objectValue;

    public void Pressed(PointerEvent pointer)
    {
        if (Object.GetAbove<Manager>()!.TryAdd(objectValue))
            Object.LocalScale = new(PressedScale);
    }

    public void Released(PointerEvent pointer) => Object.LocalScale = new(1);
}
