using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The pages that help with locks and riddles, one at a time, and a telephone that shows pictures of clues.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class SolvingHintPanelManager : Component
{
    private const float ClueSeconds = 6, PhoneDownSeconds = 2;

    /// <summary>The panel that holds the pages.</summary>
    public SceneObject? SolvingHintCanvas;

    public PushButton? CloseButton;
    public List<SceneObject> SolvingHints = [];
    public PhoneSolvingClue PhoneSolvingClue = new();

    /// <summary>Clip 0 is heard when the panel closes, clip 1 when the telephone moves.</summary>
    public AudioManager? AudioManager;

    /// <summary>The player has closed the panel.</summary>
    public Action? OnCloseSolving;

    protected override void Started() => CloseButton?.Clicked.Add(OnClickCloseSolvingButton);

    /// <summary>Shows one page; a number without a page shows an empty panel.</summary>
    public void ShowSolvingHints(int index)
    {
        SolvingHintCanvas?.Show();
        for (var i = 0; i < SolvingHints.Count; i++)
            SolvingHints[i].SelfShown = i == index;
    }

    public void OnClickCloseSolvingButton()
    {
        AudioManager?.StartPlayingAudio(0);
        SolvingHintCanvas?.Hide();
        OnCloseSolving?.Invoke();
    }

    /// <summary>Brings up the telephone with the picture of a clue; -1 leaves the last picture on it.</summary>
    public void ShowSolvingClueScanning(int SpriteIndex, bool canShow)
    {
        if (!canShow)
            return;
        if (SpriteIndex != -1)
            PhoneSolvingClue.ClueImage?.Picture = PhoneSolvingClue.SolvingClues[SpriteIndex];
        PhoneSolvingClue.Canvas?.Show();
        MovePhone("Phone Up");
        After(ClueSeconds, () => MovePhone("Phone Down"));
        After(ClueSeconds + PhoneDownSeconds, () => PhoneSolvingClue.Canvas?.Hide());
    }

    private void MovePhone(string trigger)
    {
        AudioManager?.StartPlayingAudio(1);
        PhoneSolvingClue.animator?.Play(trigger);
    }
}

public sealed class PhoneSolvingClue
{
    public SceneObject? Canvas;
    public Animator? animator;
    public Image? ClueImage;
    public List<Picture> SolvingClues = [];
}
