using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// The telephone on which a level shows its task, and perhaps a picture with differences to spot. The player takes it up; news comes by
/// itself on a note, which is small and takes no clicks.
/// </summary>
public sealed class LevelPhone
{
    public const string Up = "Show Task", Down = "Hide Task";

    public SceneObject? NoteCanvas;
    public Animator? NoteAnimator;
    public LocalizeText? NoteText;
    public Image? NoteImage;

    /// <summary>Lies on the note's picture when the task is done.</summary>
    public SceneObject? tickGameObject;

    public SceneObject? LevelPhoneCanvas;
    public PushButton? PhoneUpButton, PhoneDownButton;

    /// <summary>Has a clip for the way up and one for the way down.</summary>
    public Animator? animator;

    public LocalizeText? taskText;
    public Image? taskImage;
    public PushButton? SpotDifferenceButton, TaskPageButton, OpenSpotDiffButton;
    public SceneObject? TaskPage, SpotDifferencePage;
    public Image? SpotDiffImage;

    /// <summary>Stands in the place of <see cref="OpenSpotDiffButton"/> when all differences are found.</summary>
    public SceneObject? SpotDiffDone;

    public void ShowTaskPage() => ShowPage(isTask: true);
    public void ShowSpotDifferencePage() => ShowPage(isTask: false);

    public void Show(string text, Picture? picture) => Show(taskText, taskImage, text, picture);
    public void Tell(string text, Picture? picture) => Show(NoteText, NoteImage, text, picture);

    /// <summary>The pictures of some chapters have another shape. They stay within the window.</summary>
    public void FitPictures(Vector2 size)
    {
        if (taskImage?.Object.Box is { } window)
            window.Size = size * MathF.Min(window.Width / size.X, window.Height / size.Y);
    }

    private static void Show(LocalizeText? label, Image? image, string text, Picture? picture)
    {
        label?.LocalizationKey = text;
        image?.Picture = picture;
        image?.IsOn = picture is not null;
    }

    private void ShowPage(bool isTask)
    {
        TaskPage?.SelfShown = isTask;
        SpotDifferencePage?.SelfShown = !isTask;
    }
}
