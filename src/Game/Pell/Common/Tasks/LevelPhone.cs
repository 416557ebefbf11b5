using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The telephone on which a level shows its task, and perhaps a picture with differences to spot.</summary>
public sealed class LevelPhone
{
    public const string Up = "Show Task", Down = "Hide Task";

    public SceneObject? LevelPhoneCanvas;
    public PushButton? PhoneUpButton, PhoneDownButton;

    /// <summary>Has a clip for the way up and one for the way down.</summary>
    public Animator? animator;

    public LocalizeText? taskText;
    public Image? taskImage;
    public SceneObject? tickGameObject;
    public PushButton? SpotDifferenceButton, TaskPageButton, OpenSpotDiffButton;
    public SceneObject? TaskPage, SpotDifferencePage;
    public Image? SpotDiffImage;

    public void ShowTaskPage() => ShowPage(isTask: true);
    public void ShowSpotDifferencePage() => ShowPage(isTask: false);

    public void Show(string text, Picture? picture)
    {
        taskText?.LocalizationKey = text;
        taskImage?.Picture = picture;
        taskImage?.IsOn = picture is not null;
    }

    private void ShowPage(bool isTask)
    {
        TaskPage?.SelfShown = isTask;
        SpotDifferencePage?.SelfShown = !isTask;
    }
}
