namespace Pell_Common.LevelKit;

/// <summary>Cards with a value on each half. Halves that touch must be equal.</summary>
public class DominoBoard : SlotBoard
{
    protected override bool Accepts(Node place, Piece piece) => base.Accepts(place, piece) && ((DominoSlot)place).IsUpright == ((Domino)piece).IsUpright;

    protected override bool IsSolved() => Nodes.OfType<DominoSlot>().All(place => place.Joints.TrueForAll(joint =>
        On(place) is Domino card && On(joint.Other!) is Domino other && card.Values[joint.Half] == other.Values[joint.OtherHalf]));
}

public sealed class Domino : Card
{
    /// <summary>Left and right, or upper and lower half.</summary>
    public List<int> Values = [];

    public bool IsUpright;
}

/// <summary>A place for a card. Those without joints only keep cards that aren't laid yet.</summary>
public sealed class DominoSlot : Slot
{
    public bool IsUpright;

    public List<DominoJoint> Joints = [];
}

/// <summary>One half of a place touches a half of another one. Halves count from 0: left and right, or upper and lower.</summary>
public sealed class DominoJoint
{
    public int Half;
    public DominoSlot? Other;
    public int OtherHalf;
}
