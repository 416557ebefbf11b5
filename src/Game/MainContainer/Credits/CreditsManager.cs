using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The scene of the credits. It lies on top of the menu, and stays there for the next time.</summary>
public sealed class CreditsManager : Component
{
    public const string Scene = "Credits";

    public Panel? CreditsPage;

    /// <summary>Opens the credits from anywhere.</summary>
    public static void LoadCreditPage()
    {
        var data = DataManager.Instance;
        if (data.IsCreditPageActivated)
            data.ActivateCreditPage?.Invoke();
        else
            data.Host.Scenes.LoadOnTop(Scene);
    }

    public void OpenCreditPage() => CreditsPage!.Whole!.Show();

    protected override void Enabled()
    {
        DataManager.Instance.IsCreditPageActivated = true;
        DataManager.Instance.ActivateCreditPage += OpenCreditPage;
    }

    protected override void Started() => OpenCreditPage();

    protected override void Disabled()
    {
        DataManager.Instance.IsCreditPageActivated = false;
        DataManager.Instance.ActivateCreditPage -= OpenCreditPage;
    }
}
