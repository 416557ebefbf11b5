using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets the player choose between two ways on. The choice holds.</summary>
public sealed class DynamicGameplayManager : LevelComponent
{
    private const float ComesIn = 0.3f, HideAfter = 0.5f;

    public SceneObject? DynamicGameplayPopUp;
    public PushButton? OptionAButton, OptionBButton;

    /// <summary>Clip 0 is the choice.</summary>
    public AudioManager? AudioManager;

    public SceneEvent OnOptionA = new(), OnOptionB = new();

    // A quick second touch of whatever led here is no answer to a question that can't be read yet.
    public void ShowDynamicGameplayPopUp()
    {
        Hub.Answer();
        DynamicGameplayPopUp?.Show();
        SetAnswers(false);
        After(ComesIn, () => SetAnswers(true));
    }

    public void HideDynamicGameplayPopUp() => DynamicGameplayPopUp?.Hide();

    public void OnOptionASelected() => OnOptionA.Raise();
    public void OnOptionBSelected() => OnOptionB.Raise();

    protected override void Created()
    {
        OptionAButton?.Clicked.Add(() => Choose(OnOptionA));
        OptionBButton?.Clicked.Add(() => Choose(OnOptionB));
    }

    private void Choose(SceneEvent option)
    {
        AudioManager?.StartPlayingAudio(0);
        SetAnswers(false);
        After(HideAfter, HideDynamicGameplayPopUp);
        option.Raise();
    }

    private void SetAnswers(bool value)
    {
        OptionAButton?.IsInteractable = value;
        OptionBButton?.IsInteractable = value;
    }
}
