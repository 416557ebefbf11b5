using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>Keys that want to be pressed in one order, and beside them something that asks whether that was all.</summary>
public sealed class ConfirmedOrder : OrderBoard
{
    private bool isAsked;

    /// <summary>Whoever asks too early begins anew.</summary>
    public bool Forgets;

    /// <summary>It was asked, and keys are missing.</summary>
    public SceneEvent TooEarly = new();

    /// <summary>Shines on what asks, once as many keys were pressed as the order has.</summary>
    public Drawable? Beckons;

    public void Ask()
    {
        if (!IsReady)
            return;
        isAsked = Count == Order.Count;
        Check();
        if (IsWon)
            return;
        TooEarly.Raise();
        if (Forgets)
            ResetBoard();
    }

    protected override bool IsSolved() => isAsked && base.IsSolved();

    protected override void Changed()
    {
        base.Changed();
        Beckons?.Opacity = Count == Order.Count && !IsWon ? 1 : 0;
    }

    protected override void LetGo()
    {
        base.LetGo();
        isAsked = false;
    }
}
