namespace Pell_Common;

/// <summary>For levels with zoom shots inside zoom shots: who closes one is busy with the outer one again.</summary>
public class NewBaseHintManager : BaseHintManager
{
    protected override void OnCloseButtonClicked()
    {
        if (SelectedHint is { BackHintID: not -1 } clue)
            GoBackTo(GetHintClueObject(clue.BackHintID));
        else
            base.OnCloseButtonClicked();
    }
}
