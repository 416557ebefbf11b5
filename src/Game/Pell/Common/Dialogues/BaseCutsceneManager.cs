using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>What is said during the cut-scenes of a level, and between them. Clips of the cut-scenes begin it.</summary>
public sealed class BaseCutsceneManager : LinePlayer
{
    /// <summary>Conversations that the player turns can be skipped if they have more lines than this.</summary>
    private const int FewLines = 3;

    /// <summary>The cut-scenes; each blocks the level while it is shown.</summary>
    public List<SceneObject> CutsceneBlockCanvas = [];

    /// <summary>One for each cut-scene; it waits while people talk.</summary>
    public List<Animator> CutsceneAnimator = [];

    /// <summary>Keys of all lines of all conversations, in their order.</summary>
    public List<string> Texts = [];

    /// <summary>Keys of the speakers' names.</summary>
    public List<string> CharacterTexts = [];

    /// <summary>Their faces.</summary>
    public List<SceneObject> CharactersImage = [];

    public LocalizeText? CharName, Dialog;

    /// <summary>Each clip is the voice of the line with its number.</summary>
    public AudioManager? AudioManager;

    /// <summary>The player turns the lines himself, and hears nothing.</summary>
    public bool IsNoVoiceover;

    public PushButton? NextButton, PreviousButton, CloseButton, SkipButton;
    public SceneObject? DialoguePanel;

    /// <summary>The conversations.</summary>
    public List<OrderToPlay> OrderID = [];

    protected override LinePanel Panel => new()
    {
        Object = DialoguePanel, Speaker = CharName, Text = Dialog, Voice = AudioManager, Portraits = CharactersImage,
        Next = NextButton, Back = PreviousButton, Skip = SkipButton, Close = CloseButton,
    };

    /// <summary>Shows a cut-scene from its start and no other; a number without one ends them all.</summary>
    public void TurnonCutsceneBlockCanvas(int ID)
    {
        for (var i = 0; i < CutsceneBlockCanvas.Count; i++)
            CutsceneBlockCanvas[i].SelfShown = i == ID;
        SetCutsceneSpeed(1);
    }

    /// <summary>Plays a conversation.</summary>
    public void PlayDialog(int ID)
    {
        if (IsPlaying)
            return;
        Hub.AddCustomStringToSaveData(OrderID[ID].StartingSave);
        Play(ID, canSkip: !IsNoVoiceover || OrderID[ID].OrderOfValueToPlay.Count > FewLines);
    }

    /// <summary>Plays a conversation that the cut-scene waits for.</summary>
    public void PlayDialogInTheCutscene(int ID)
    {
        if (IsPlaying)
            return;
        SetCutsceneSpeed(0);
        Play(ID, canSkip: !IsNoVoiceover);
    }

    /// <summary>The last cut-scene is over, and with it the level.</summary>
    public void GameEndFunc() => Hub.CompleteLevel();

    private void Play(int id, bool canSkip) => Play(LinesOf(id), IsNoVoiceover ? Turning.ByHand : Turning.ByTime, canSkip, () =>
    {
        Hub.AddCustomStringToSaveData(OrderID[id].EndingSave);
        SetCutsceneSpeed(1);
        OrderID[id].OnComplete.Raise();
    });

    private List<SpokenLine> LinesOf(int id)
    {
        var first = OrderID.Take(id).Sum(earlier => earlier.OrderOfValueToPlay.Count);
        return [.. OrderID[id].OrderOfValueToPlay.Select((speaker, i) => new SpokenLine(
            Texts[first + i], CharacterTexts[speaker], CharactersImage[speaker], AudioManager?.AudioClips.ElementAtOrDefault(first + i)))];
    }

    private void SetCutsceneSpeed(float speed)
    {
        foreach (var (cutscene, animator) in CutsceneBlockCanvas.Zip(CutsceneAnimator))
        {
            if (cutscene.IsShown)
                animator.Speed = speed;
        }
    }
}

/// <summary>A conversation.</summary>
public sealed class OrderToPlay
{
    public string Name = "";

    /// <summary>For each line the number of its speaker.</summary>
    public List<int> OrderOfValueToPlay = [];

    /// <summary>Markers; conversations within a cut-scene have no first one.</summary>
    public string StartingSave = "", EndingSave = "";

    public SceneEvent OnComplete = new();
}
