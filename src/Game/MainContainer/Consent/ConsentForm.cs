using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Asks whether adverts may suit the player. Both answers weigh the same, and either is right.</summary>
public sealed class ConsentForm : Component
{
    public const string Template = "Shell/Consent";

    public Panel? Panel;
    public PushButton? YesButton, NoButton;

    /// <summary>Ends with the answer, when the page has gone.</summary>
    public static Task<bool> Ask(GameHost host)
    {
        var page = host.Scenes.Make(Template) ?? throw new InvalidOperationException($"There is no template '{Template}'. Bake it.");
        host.Scenes.Lasting.AddRoot(page);
        return page.Require<ConsentForm>().Answer();
    }

    private Task<bool> Answer()
    {
        var answer = new TaskCompletionSource<bool>();
        var agrees = false;
        YesButton!.Clicked.Add(() => Close(true));
        NoButton!.Clicked.Add(() => Close(false));
        Panel!.Closed.Add(() =>
        {
            Object.Destroy();
            answer.SetResult(agrees);
        });
        Panel.Whole!.Show();
        return answer.Task;

        void Close(bool isYes)
        {
            agrees = isYes;
            Panel!.Close();
        }
    }
}
