using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_5;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>
/// The Patience: an airship that sails at sunrise and confirms whatever is done to her. Engine room, cabin, and a door that wants the right
/// answer at once, or to be asked. A file for each room.
/// </summary>
public sealed partial class Level05Scene : LevelScene
{
    /// <summary>Steps of the whole level for those whose first answer is right.</summary>
    private const int ShortWaySteps = 65;

    private LevelManager_5 script = null!;
    private Background engineRoom = null!, cabin = null!, cockpit = null!;

    public override string Name => "Pell1/Level05";

    protected override string SaveName => "Level 5";

    protected override int Number => 5;

    protected override string TextPrefix => "Pell_L5";

    protected override void Build()
    {
        script = Script<LevelManager_5>();
        script.BaseLevelManager = Hub;
        Hub.ProgressManager!.totalObjectCount = ShortWaySteps;

        engineRoom = Background(Level05Paintings.EngineRoom);
        cabin = Background(Level05Paintings.Cabin);
        cockpit = Background(Level05Paintings.Cockpit);

        Items();
        AllHelpPages(
            Level05Paintings.CordPanelCord, Level05Paintings.Gauges, Level05Paintings.HandbookPages, Level05Paintings.Crystals, Level05Paintings.CentreDoorShadows, Level05Paintings.JourneyMap,
            Level05Paintings.HandbookShut, Level05Paintings.ShadowTheatre, null);
        Story();
        EngineRoom();
        Cabin();
        OtherPeoplesPockets();
        CentreDoor();
        Cockpit();
        AllHints();
    }

    /// <summary>The ship has a loudspeaker, and confirms what was done.</summary>
    private void Confirms(Step step, int line) => step.Completed.Calls(Hub.ShowAlphaText, $"Pell_L5_Loud_{line}");
}
