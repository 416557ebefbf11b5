using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Station 48: six rooms, a file for each. Dorric walks through the first four, then Velmira through all of them.</summary>
public sealed partial class Level24Scene : LevelScene
{
    private const int Oil = 0, CorridorKey = 1, Plaster = 2, Water = 3, Matches = 4, Vial = 5, Strainer = 6, TeaDrop = 7, Salt = 8, Battery = 9, Plasters = 10,
        Handle = 11, Board = 12, Scanner = 13, Strip = 14, Menu = 15, OtherHalf = 16, Card = 17, NightLight = 18, Jug = 19, GorillaDrop = 20, OctopusDrop = 21,
        BirdDrop = 22, PaperSwallow = 25, Base = 49;

    private LevelManager_24 script = null!;
    private Background landing = null!, study = null!, corridor = null!, laboratory = null!, fathersRoom = null!, animalHouse = null!;

    public override string Name => "Pell1/Level24";
    protected override string SaveName => "Level 24";
    protected override int Number => 24;
    protected override string TextPrefix => "Pell_L24";

    protected override void Build()
    {
        script = Script<LevelManager_24>();
        script.BaseLevelManager = Hub;
        LandingItems();
        StudyItems();
        CorridorItems();
        LaboratoryItems();
        FathersRoomItems();
        AnimalHouseItems();
        Gift(Base);
        AllHelpPages([null, DorricsTips.Stars, null, RedCabinetNear.Tip, LunchBox.Tip, null, null, FathersTips.CupsHang, FathersTips.BirdsSing,
            WinterTips.Collar, WinterTips.Gate, DorricsTips.Hours, BirthdayTableNear.Tip, MenuPanel.Tip, FathersTips.Drawing, FathersTips.Sheet, WinterTips.Tower, WinterTips.Strip]);
        landing = Background(LandingRoom.Ground);
        study = Background(StudyRoom.Ground);
        corridor = Background(CorridorRoom.Ground);
        laboratory = Background(LabRoom.Ground);
        fathersRoom = Background(NoonRoom.Ground);
        animalHouse = Background(WinterGarden.Ground);
        Landing();
        Study();
        Corridor();
        Laboratory();
        FathersRoom();
        AnimalHouse();
        Story();
        AllHints();
        foreach (var locked in new[] { soups, party, cups, birds, collars, stripes })
            locked.Wheels.OpensByItself = true;
    }

    /// <summary>Two people come by here, and each has words of his own for it.</summary>
    private void EachSays(Place place, string name, SKRectI at, string dorric, string velmira) =>
        script.AfterMaltraveBloodGet.Hides(place.Area($"{name}, to Dorric", at).Says(dorric)).Shows(place.Area($"{name}, to Velmira", at).Says(velmira).Hidden());

    /// <summary>Velmira's things. They come when she does, and lie over what Dorric had to say.</summary>
    private Place Late(Place room)
    {
        var late = room.Group("after midnight");
        late.Hidden();
        script.AfterMaltraveBloodGet.Shows(late);
        return late;
    }
}
