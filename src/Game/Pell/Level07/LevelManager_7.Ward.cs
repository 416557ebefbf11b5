using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

// The ward: Pim, a chick, and a door that bites.
public sealed partial class LevelManager_7
{
    private const int Crayon = 17, PantryDoors = 18, GateBars = 20;
    private const int Whisper = 0;
    private const int LookForFather = 1, FindTheFilm = 2, FeedTheChick = 3;
    private const int SearchPantry = 73, OpenGate = 79;

    /// <summary>The deed of having searched two places to their bottom. This pantry is one, level 8 has the other.</summary>
    private const int PlacesSearched = 25;
    private const float LookAroundSeconds = 2;

    /// <summary>Somebody is fed.</summary>
    public SceneObject CutScene3 = null!;

    /// <summary>Pim speaks.</summary>
    public BaseDialogueManager Dialogues = null!;

    /// <summary>The pantry stands open, and everything in it was found.</summary>
    public InteractionState PantryOpen = new(), MashFound = new();

    /// <summary>The chick has eaten, and Pim knows somebody who liked doors.</summary>
    public InteractionState ChickFed = new();

    private void RestoreWard(RestoreRows rows)
    {
        rows.On("boolConditionBG3CutScene", unless: "DialaugePanelOffBg3", boolConditionBG3CutScene);
        rows.On("In The Ward", unless: "boolConditionBG3CutScene", boolConditionBG3CutScene);
        rows.On("DialaugePanelOffBg3", DialaugePanelOffBg3);
        rows.On("SwitchOn", SwitchOn);
        rows.On(PantryKeypadSolved, Solving1COmpletedBG3);
        rows.Finds(HiddenGameManager);
        rows.OnAny(["SyringBottleCollected", SearchDone], SyringBottleCollected);
        rows.On("ThirdCutSceneOn", ThirdCutSceneOn);
        rows.On("SyringColletced", SyringColletced);
        rows.On(TeethBoardSolved, BG4DoorOpen);
    }

    /// <summary>Who comes in for the first time is whispered to.</summary>
    public void BG3ButtonClick()
    {
        Mark("In The Ward");
        if (!Has("boolConditionBG3CutScene"))
            After(LookAroundSeconds, boolConditionBG3CutScene);
    }

    public void boolConditionBG3CutScene()
    {
        Mark("boolConditionBG3CutScene");
        Dialogues.PlayDialogue(Whisper);
    }

    /// <summary>Father is no patient here. The only one there is wants to eat.</summary>
    public void DialaugePanelOffBg3()
    {
        Mark("DialaugePanelOffBg3");
        TaskDone(LookForFather, FeedTheChick);
    }

    public void BoyTextBG3() => Caption(Has(PantryKeypadSolved) ? "Pell_L7_PimWaits" : "Pell_L7_Dia_11");

    public void SwitchOn()
    {
        Mark("SwitchOn");
        OpenZoom(Drawings, 0.6f, animate: false);
    }

    /// <summary>Said until both drawings were seen.</summary>
    public void TurnTheLight()
    {
        if (!IsDone(Crayon, 0) || !IsDone(Crayon, 1))
            GreetWith("Pell_L7_TurnTheLight");
    }

    public void SolvingBG3Text() => GreetWith("Pell_L7_Inter_8");

    public void Solving1COmpletedBG3()
    {
        Mark(PantryKeypadSolved);
        Apply(PantryOpen);
        Reveal(PantryDoors, 0);
        OpenZoom(Pantry, 0.3f, animate: false);
    }

    public void SyringBottleCollected()
    {
        Mark("SyringBottleCollected");
        HintDone(SearchPantry);
        Apply(MashFound);
        Collect(Mash);
        Achieve(PlacesSearched);
    }

    /// <summary>The chick has her meal. A feeding that was left comes again, since the key follows from it.</summary>
    public void ThirdCutSceneOn()
    {
        SeeClue("ThirdCutSceneOn", gateTeeth, unknownTeeth);
        if (!Has("ThirdCutSceneOff"))
            Show(CutScene3);
    }

    public void ThirdCutSceneOff()
    {
        Mark("ThirdCutSceneOff");
        Hide(CutScene3);
        SyringColletced();
        Take(Syringe);
        Collect(GateKey);
        Caption("Pell_L7_Loc_4");
    }

    public void SyringColletced()
    {
        Mark("SyringColletced");
        Apply(ChickFed);
        TaskDone(FeedTheChick, FindTheFilm);
    }

    public void BG4DoorOpen()
    {
        Solved(OpenGate);
        Hide(unknownTeeth);
        Take(GateKey);
        CloseZoom();
        After(0.7f, () => Play(GateBars, 0));
    }
}
