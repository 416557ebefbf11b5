using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>The clock beside the cannon: the marble that comes next, and when.</summary>
public sealed class Cannon : Component
{
    private int? seconds;

    public Label? timerText;

    /// <summary>Runs round the marble until it is thrown.</summary>
    public Image? Ring;

    public Image? Next;

    /// <summary>By the number of their glass.</summary>
    public List<Picture> Colours = [];

    internal void Show(Tower tower, TowerStage stage, bool isRunning)
    {
        var next = isRunning ? tower.Next : null;
        if (Next!.Object.SelfShown != next is not null)
            Next.Object.SelfShown = next is not null;
        Ring!.Fill = next is null ? 0 : Math.Clamp(tower.UntilNext / stage.Delay, 0, 1);
        if (next is not null && Next.Picture != Colours[next.Glass])
            Next.Picture = Colours[next.Glass];
        int? left = next is null ? null : (int)tower.UntilNext;
        if (left == seconds)
            return;
        seconds = left;
        timerText!.Text = left is null ? "" : string.Create(CultureInfo.InvariantCulture, $"0:{left:00}");
    }
}
