using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_23;

/// <summary>Who speaks in the wood and at the cable car, the way up the cliff, and the way up the mountain.</summary>
public sealed class CutscneManager_L23 : LevelScript
{
    private const int Scratcher = 20, ForestGate = 3;
    private const int GoodEvening = 0, Recipe = 1, AnythingForACoffee = 2, NoSugar = 3;
    private const int QuorlsCoffee = 37;
    private const int ServeQuorl = 139;

    public BaseLevelManager BaseLevelManager = null!;
    public BaseDialogueManager Dialogues = null!;
    public LevelManager_23 LevelManager = null!;

    /// <summary>The way up the cliff, and the end.</summary>
    public SceneObject[] Cutscenes = [];

    public InteractionState QuorlSpeakedDone = new();

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("VelmiraClimpedAway", unless: "BG1CutscneHasEnded", BG1CutscneHasStarted);
        rows.On("StartedTrimbleHumanDialogue", unless: "EndedTribleHumanDialogue1", StartedTrimbleHumanDialogue);
        rows.On("AfterRealesedHim", unless: "TribalHumanSingleSpeakEnded", AfterRealesedHim);
        rows.On("QuorlAskingAndHisVoice", unless: "QuorlAndVelmiraVoiceHasEnded", QuorlAskingAndHisVoice);
        rows.On("QuorlAndVelmiraVoiceHasEnded", QuorlHasOrdered);
        rows.On("AfetrDrinkGetIt", unless: "VelmiravoiceafterGettheDrink", AfetrDrinkGetIt);
        rows.On("VelmiravoiceafterGettheDrink", CoffeeIsServed);
        rows.On("BG5CutscneHasStarted", unless: "BG5CutscneHasEnded", BG5CutscneHasStarted);
        rows.On("BG5CutscneHasEnded", BG5CutscneHasEnded);
    }

    // ---- Ilo

    public void StartedTrimbleHumanDialogue()
    {
        if (Has("EndedTribleHumanDialogue1"))
            Caption("Pell_L23_Inter_21");
        else
            Talk("StartedTrimbleHumanDialogue", GoodEvening);
    }

    /// <summary>Who left in the middle of it hears it again.</summary>
    private void Talk(string marker, int conversation)
    {
        Mark(marker);
        Dialogues.PlayDialogue(conversation);
    }

    public void IloHasGreeted() => Mark("EndedTribleHumanDialogue1");

    /// <summary>First he comes down, then he says what belongs in the pot.</summary>
    public void AfterRealesedHim()
    {
        const float landing = 3;
        Mark("AfterRealesedHim");
        After(landing, () => Dialogues.PlayDialogue(Recipe));
    }

    public void IloHasOrdered() => Mark("TribalHumanSingleSpeakEnded");

    // ---- up the cliff

    public void VelmiraClimpedAway() => Mark("VelmiraClimpedAway");

    public void BG1CutscneHasStarted()
    {
        Take(Scratcher);
        Show(Cutscenes[0]);
    }

    public void BG1CutscneHasEnded()
    {
        Mark("BG1CutscneHasEnded");
        LeaveStage(Cutscenes[0], ForestGate);
        LevelManager.TaskOneHasCompleted();
    }

    // ---- Quorl

    public void QuorlAskingAndHisVoice() => Talk("QuorlAskingAndHisVoice", AnythingForACoffee);

    public void QuorlHasOrdered()
    {
        Mark("QuorlAndVelmiraVoiceHasEnded");
        HintDone(ServeQuorl);
        LevelManager.BG7NumberSolving.ClueViewed(0);        // he has told how many candles
        Apply(QuorlSpeakedDone);
    }

    public void AfetrDrinkGetIt() => Talk("AfetrDrinkGetIt", NoSugar);

    /// <summary>He lays the cake aside, and his pass beside it.</summary>
    public void CoffeeIsServed()
    {
        Mark("VelmiravoiceafterGettheDrink");
        Play(QuorlsCoffee, 1);
    }

    // ---- up the mountain

    public void BG5CutscneHasStarted()
    {
        Mark("BG5CutscneHasStarted");
        Show(Cutscenes[1]);
    }

    public void BG5CutscneHasEnded()
    {
        Mark("BG5CutscneHasEnded");
        EndLevel();
    }
}
