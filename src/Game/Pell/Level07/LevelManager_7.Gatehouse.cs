using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

// The gatehouse: a door that hears.
public sealed partial class LevelManager_7
{
    private const int SteelDoor = 5, FirstEar = 40, Porter = 3;
    private const int CardReaderOpens = 0;

    /// <summary>Time for a close-up to close, so that the player sees an ear fold.</summary>
    private const float LooksUpSeconds = 0.9f;

    /// <summary>The porter sneezes and turns over before he is quiet.</summary>
    private const float TurnsOverSeconds = 5.5f;

    /// <summary>The reader gives the card back, and its close-up closes.</summary>
    private const float CardSeconds = 2.1f;

    private static readonly string[] Noises = ["Window Is Quiet", "Tap Is Quiet", "Clock Is Quiet", "Porter Is Quiet"];

    /// <summary>What the player reads first, and how the boat glides past.</summary>
    public SceneObject TimingPanel = null!, CutScene1 = null!;

    /// <summary>Wheels behind the shutter, and the card reader that listens to them.</summary>
    public InteractionState EarsAgree = new();

    /// <summary>Comes in once nothing else is heard.</summary>
    public SceneObject Silence = null!;

    private void RestoreGatehouse(RestoreRows rows)
    {
        rows.On("OnTimeLocation", unless: "FirstCutSceneOff", OnTimeLocation);
        rows.On("FirstCutSceneOff", FirstCutSceneOff);
        for (var i = 0; i < Noises.Length; i++)
        {
            var ear = i;
            rows.On(Noises[i], () => FoldEar(ear));
        }
        rows.On(EarKeypadSolved, SolvingCompletedBG1);
        rows.On("BG1DoorAnimation", BG1DoorAnimation);
        rows.On("BGDoorOpen", BGDoorOpen);
        rows.On("SecondCutSceneOn", unless: "SecondCutSceneOff", CutSceneInvoke);
    }

    public void OnTimeLocation()
    {
        Mark("OnTimeLocation");
        Hide(TimingPanel);
        Show(CutScene1);
    }

    public void FirstCutSceneOff()
    {
        Mark("FirstCutSceneOff");
        Hide(TimingPanel, CutScene1);
        if (!IsRestoring)
            Hub.TaskManager!.JustShowTask();
    }

    public void BG1ElectricityDoor() => Caption(Count(Noises) < Noises.Length ? "Pell_L7_Inter_25" : "Pell_L7_DoorListens");

    public void TellOfTheReader() => Caption(Count(Noises) < Noises.Length ? "Pell_L7_ReaderShut" : "Pell_L7_ReaderWaits");

    /// <summary>One noise less. The ear that has heard it lies down.</summary>
    public void FoldEar(int ear)
    {
        Mark(Noises[ear]);
        var seconds = ear == Porter ? TurnsOverSeconds : LooksUpSeconds;
        After(seconds, () => Play(FirstEar + ear, 0));
        if (Count(Noises) == Noises.Length)
            After(seconds + LooksUpSeconds, () => Show(Silence));
    }

    /// <summary>Said when the first ear lies: now the rule is clear.</summary>
    public void TellOfEars()
    {
        if (Count(Noises) is 1 or 4)
            Caption(Count(Noises) == 1 ? "Pell_L7_OneEarLess" : "Pell_L7_Silence");
    }

    public void SolvingCompletedBG1()
    {
        Mark(EarKeypadSolved);
        Apply(EarsAgree);
        Reveal(CardReaderOpens, 1);
        OpenZoom(CardReader, 0.5f, animate: false);
    }

    public void BG1DoorAnimation()
    {
        Mark("BG1DoorAnimation");
        After(CardSeconds, () => Play(SteelDoor, 0));
    }

    /// <summary>She is in. The telephone waits until the screens were seen.</summary>
    public void BGDoorOpen()
    {
        Mark("BGDoorOpen");
        TaskDone(0, 1);
    }
}
