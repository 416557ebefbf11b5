using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_1;

/// <summary>The line lock: three cards light every line of the lock, and none of them twice.</summary>
public sealed class L1S2_Manager : SlotBoard
{
    private const float LightSeconds = 0.2f;

    public ScrollView? scrollRect;

    /// <summary>How many cards the list has beyond those that it shows.</summary>
    public int HiddenCards = 1;

    /// <summary>Holds cards that are out of the list and in no slot.</summary>
    public SceneObject? initialPosition;

    /// <summary>One for each line of the lock.</summary>
    public List<Drawable> LinesObject = [];

    /// <summary>A clue beside the lock, which stays once it was shown.</summary>
    public SceneObject? ShowSideHintClue;

    public SceneEvent sideHintEvent = new();
    [Runtime] public bool IsisdeHintViewed;

    public L1S2_Manager() => (Marker, Delay, SkipDelay) = ("BG1Solving2HasCopmpleted", 1.6f, 2);

    public void MoveScrollRectUp() => Scroll(1);
    public void MoveScrollRectDown() => Scroll(-1);
    public void SkipSolving() => Skip();
    public void ResetSolving() => ResetBoard();

    public void ShowSideHintCLueSoOlving2()
    {
        IsisdeHintViewed = true;
        ShowSideHintClue?.Show();
        sideHintEvent.Raise();
    }

    protected override void Enabled()
    {
        base.Enabled();
        scrollRect!.Position = new(0, 1);
        ShowSideHintClue?.SelfShown = IsisdeHintViewed;
    }

    /// <summary>Picks a card of the list, and gives one that is in a slot back to it.</summary>
    internal void Touch(L1S2_Item card)
    {
        if (Picked == card)
            LetGo();
        else if (card.At < 0)
            TryPick(card);
        else if (IsReady && !card.IsMoving)
            Move(card, card.Home, PutSeconds);
    }

    internal void Refuse() => Picked?.Refuse();

    protected override void Changed()
    {
        var lit = LitLines.ToHashSet();
        for (var i = 0; i < LinesObject.Count; i++)
            LinesObject[i].FadeTo(lit.Contains(i) ? 1 : 0, LightSeconds);
    }

    protected override bool Accepts(Node place, Piece piece) => CardIn(place) is null && !LitLines.Intersect(((L1S2_Item)piece).lines).Any();

    protected override bool IsSolved() => LitLines.Count() == LinesObject.Count;

    private IEnumerable<int> LitLines => Pieces.OfType<L1S2_Item>().Where(card => card.At >= 0).SelectMany(card => card.lines);

    internal L1S2_Item? CardIn(Node slot) => Pieces.OfType<L1S2_Item>().FirstOrDefault(card => card.At == Nodes.IndexOf(slot));

    /// <summary>By whole cards, also after the wheel has left one half hidden.</summary>
    private void Scroll(int cards) => scrollRect!.Position = new(0, Math.Clamp((MathF.Round(scrollRect.Position.Y * HiddenCards) + cards) / HiddenCards, 0, 1));
}

/// <summary>Takes a card that is dropped on it, or touched before it, and gives it back at a touch.</summary>
public sealed class L1S2_Slot : Node, IDropHandler, IClickHandler
{
    private L1S2_Manager Manager => Object.GetAbove<L1S2_Manager>()!;

    public void Dropped(PointerEvent pointer) => Manager.TryPut(this);

    public void Clicked(PointerEvent pointer)
    {
        if (Manager.TryPut(this))
            return;
        if (Manager.CardIn(this) is { } card)
            Manager.Touch(card);
        else
            Manager.Refuse();
    }
}
