using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets the player choose between two ways on. The choice holds.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class DynamicGameplayManager : Component
{
    private const float HideAfter = 0.5f;

    public SceneObject? DynamicGameplayPopUp;
    public PushButton? OptionAButton, OptionBButton;

    /// <summary>Clip 0 is the choice.</summary>
    public AudioManager? AudioManager;

    public SceneEvent OnOptionA = new(), OnOptionB = new();

    public void ShowDynamicGameplayPopUp() => DynamicGameplayPopUp?.Show();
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
        OptionAButton?.IsInteractable = false;
        OptionBButton?.IsInteractable = false;
        After(HideAfter, HideDynamicGameplayPopUp);
        option.Raise();
    }
}
