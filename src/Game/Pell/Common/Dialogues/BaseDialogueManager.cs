using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The conversations of a level, each with lines, faces and voices of its own.</summary>
public sealed class BaseDialogueManager : LinePlayer
{
    private bool isCutShort;
    private int selected;

    /// <summary>Lines are spoken and follow each other; otherwise the player turns them.</summary>
    public bool isAudioRequired;

    public SceneObject? dialoguePanel;
    public PushButton? skipBtn, closeBtn, previousDialogueBtn, nextDialogueBtn;
    public LocalizeText? charNameText, dialogueText;
    public AudioManager? audioManager;
    public List<DialogueTemplate> dialogueList = [];

    /// <summary>The markers of the dialogue at the same place.</summary>
    public List<SaveData> saveData = [];

    protected override LinePanel Panel => new()
    {
        Object = dialoguePanel, Speaker = charNameText, Text = dialogueText, Voice = audioManager,
        Portraits = dialogueList.SelectMany(dialogue => dialogue.characterImage),
        Next = nextDialogueBtn, Back = previousDialogueBtn, Skip = skipBtn, Close = closeBtn,
    };

    public void PlayDialogue(int index)
    {
        if (IsPlaying)
            return;
        selected = index;
        var (dialogue, markers) = (dialogueList[index], saveData.ElementAtOrDefault(index));
        if (dialogue.canUseEvent)
            dialogue.onTextStart.Raise();
        Hub.AddCustomStringToSaveData(markers?.startString ?? "");
        Hub.AlphaTextManager?.GiveWay();
        dialogue.SetCutsceneSpeed(0);
        Play(dialogue.Lines, isAudioRequired ? Turning.ByTime : Turning.ByHand, canBeSkipped: !isAudioRequired, () =>
        {
            Hub.AddCustomStringToSaveData(markers?.endString ?? "");
            dialogue.SetCutsceneSpeed(1);
            if (dialogue.canUseEvent && !isCutShort)
                dialogue.onTextCompleted.Raise();
        });
    }

    /// <summary>Plays the last dialogue once more, or the first one.</summary>
    public void EnableDialogue() => PlayDialogue(selected);

    /// <summary>Ends the dialogue without telling anybody.</summary>
    public void SkipToEnd()
    {
        isCutShort = true;
        Skip();
        isCutShort = false;
    }
}

/// <summary>A conversation. Its lists have an entry for each line.</summary>
public sealed class DialogueTemplate
{
    public string name = "";

    /// <summary>May be shorter than the others.</summary>
    public List<SceneObject> characterImage = [];

    /// <summary>Keys of the speakers' names, and of what they say.</summary>
    public List<string> characterNameText = [], DialogueText = [];

    public List<SoundClip> dialogueAudios = [];

    /// <summary>A cut-scene waits while people talk.</summary>
    public bool canUseAnimator;

    public Animator? cutsceneAnimator;

    /// <summary>The scene hears of the beginning and the end.</summary>
    public bool canUseEvent;

    public SceneEvent onTextStart = new(), onTextCompleted = new();

    internal List<SpokenLine> Lines => [.. DialogueText.Select((text, i) =>
        new SpokenLine(text, characterNameText[i], characterImage.ElementAtOrDefault(i), dialogueAudios.ElementAtOrDefault(i)))];

    internal void SetCutsceneSpeed(float speed)
    {
        if (canUseAnimator)
            cutsceneAnimator?.Speed = speed;
    }
}

/// <summary>The markers of a dialogue.</summary>
public sealed class SaveData
{
    public string startString = "", endString = "";
}
