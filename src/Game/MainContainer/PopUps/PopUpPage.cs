using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// Asks or tells the player something over whatever is open. A panel of <see cref="PopUpPanels"/> is put together when it is wanted, and
/// goes with the answer.
/// </summary>
public sealed class PopUpPage : Component
{
    private sealed class Pages
    {
        public int Open;
    }

    /// <summary>Percent of a level from which on leaving it is worth a second thought.</summary>
    private const int NearlyDone = 50;

    private Question? question;

    /// <summary>The panel has gone, and the scene is as it was before.</summary>
    public SceneEvent Gone { get; } = new();

    /// <summary>While one is open, pages below ignore what still reaches them.</summary>
    public static bool isPopuP => GameHost.Current.State<Pages>().Open > 0;

    /// <summary>Opens the panel of a <see cref="POPUPID"/>, or from a level that of a <see cref="PopPageID"/> or <see cref="PopUpPageID"/>.</summary>
    /// <param name="agreed">Follows from a yes, if the panel itself doesn't say what does.</param>
    /// <returns>None, with a line in the log, for a number without a panel.</returns>
    public static PopUpPage? ShowPopup(Enum id, Action? agreed = null)
    {
        if (id is POPUPID.QUIT_LEVEL_POP_UP && !CurrentActiveChallenge.IsInChallenge && PopUpPanels.LevelProgress >= NearlyDone)
            id = POPUPID.QUIT_LEVEL_POP_UP_PROGRESS;
        var host = GameHost.Current;
        if (PopUpPanels.Find(id) is not { } panel)
        {
            host.Log.Warning($"Unhandled POPUPID: {id}");
            return null;
        }
        var root = (host.Scenes.Active ?? host.Scenes.Lasting).AddRoot($"pop-up {id}").LyingOver(Over.Question);
        var page = root.Add<PopUpPage>();
        page.Ask(agreed is null ? panel : panel with { Agreed = agreed });
        return page;
    }

    /// <summary>The same as the safe answer.</summary>
    public void Close() => question!.Stay!.Press();

    protected override void Enabled()
    {
        Host.State<Pages>().Open++;
        DataManager.Instance.popUpExit += Close;
        DataManager.Instance.ResumeGame();
    }

    // However a page goes, the level below goes on.
    protected override void Disabled()
    {
        Host.State<Pages>().Open--;
        DataManager.Instance.popUpExit -= Close;
        DataManager.Instance.ResumeGame();
        DataManager.Instance.OnPopUpPageClosed?.Invoke();
    }

    private void Ask(PopUpPanel panel)
    {
        var value = panel.Value?.Invoke() ?? "";
        question = Object.Question(LocalizationManager.Localize(panel.Title, value), LocalizationManager.Localize(panel.Text, value),
            panel.Yes ?? "", panel.No, panel.IsDanger, panel.IsTreat);
        question.Go!.Object.SelfShown = panel.Yes is not null;
        question.Middle!.SelfShown = panel.Middle is not null;
        question.Middle.Require<Stack>().FitsBreadth = true;
        panel.Middle?.Invoke(question.Middle);
        Object.Localized();

        question.Go.Clicked.Add(() => Answer(panel.Agreed));
        question.Stay!.Clicked.Add(() => Answer(panel.Refused));
        question.Panel!.CloseButton!.Clicked.Add(() => Answer(panel.Refused));
        question.Panel.Closed.Add(Leave);
        question.Ask();
    }

    private void Answer(Action? deed)
    {
        IsOn = false;               // the level goes on before it hears the answer
        question!.Panel!.Close();
        deed?.Invoke();
    }

    private void Leave()
    {
        Object.Destroy();
        Gone.Raise();
    }
}
