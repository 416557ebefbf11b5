using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Keys that want to be pressed in one order. A right one lights up; a wrong one lets the player begin anew. Each has a clip, then comes
/// the one for a mistake.
/// </summary>
public class OrderBoard : Board
{
    private const float LightSeconds = 0.15f;

    private bool isWrong;

    /// <summary>Numbers of the keys, in the order in which they are to be pressed. One may come several times.</summary>
    public List<int> Order = [];

    /// <summary>From a wrong key to the next try.</summary>
    public float WrongSeconds = 0.6f;

    /// <summary>Judges only when as many keys were pressed as the order has.</summary>
    public bool TellsLate;

    /// <summary>One for each right key, in their order. A mistake puts them out.</summary>
    public List<Drawable> Lamps = [];

    /// <summary>Shine after a mistake, until the next try.</summary>
    public List<Drawable> RedLamps = [];

    /// <summary>A try was wrong.</summary>
    public SceneEvent Refused = new();

    /// <summary>Keys pressed in this try.</summary>
    protected int Count { get; private set; }

    /// <summary>How many of them were right. A mistake undoes all.</summary>
    protected int Right => isWrong ? 0 : Count;

    internal void Press(OrderKey key)
    {
        if (!IsReady || Count == Order.Count || isWrong && !TellsLate)
            return;
        var number = Pieces.IndexOf(key);
        isWrong |= number != Order[Count++];
        var isRefused = isWrong && (!TellsLate || Count == Order.Count);
        Play(isRefused ? Pieces.Count : number);
        key.Put(OrderKey.Dark);       // a key that is lit already blinks
        Move(key, isRefused ? OrderKey.Refused : OrderKey.Lit, LightSeconds);
        if (!isRefused)
            return;
        Refused.Raise();
        After(WrongSeconds, ResetBoard);
    }

    protected override bool IsOneTry => true;

    /// <summary>The key that comes first.</summary>
    internal override Piece? LayOne()
    {
        if (Order is [])
            return base.LayOne();
        IsStopped = true;
        var first = Pieces[Order[0]];
        first.Put(first.Answer);
        Tell();
        return first;
    }

    protected override bool IsSolved() => Count == Order.Count && !isWrong;

    protected override void Changed()
    {
        foreach (var (i, lamp) in Lamps.Index())
            lamp.Opacity = IsWon || i < Right ? 1 : 0;
        foreach (var lamp in RedLamps)
            lamp.Opacity = isWrong && !TellsLate ? 1 : 0;
    }

    protected override void LetGo()
    {
        base.LetGo();
        Cancel(ResetBoard);
        (Count, isWrong) = (0, false);
    }
}

public class OrderKey : Piece, IPressHandler
{
    internal const int Dark = 0, Lit = 1, Refused = 2;

    /// <summary>Shine after a right press and after a wrong one.</summary>
    public Drawable? Right, Wrong;

    public OrderKey() => Answer = Lit;

    public void Pressed(PointerEvent pointer) => Object.GetAbove<OrderBoard>()!.Press(this);

    protected override void Stand()
    {
        Right?.Opacity = At == Lit ? 1 : 0;
        Wrong?.Opacity = At == Refused ? 1 : 0;
    }

    protected override Tween Travel(float seconds)
    {
        var change = Object.Sequence();
        if (Right is not null)
            change.Along(Right.FadeTo(At == Lit ? 1 : 0, seconds));
        if (Wrong is not null)
            change.Along(Wrong.FadeTo(At == Refused ? 1 : 0, seconds));
        return change;
    }
}
