/*
 * Sets up level 21: it fetches the level's script, adds the items, creates the five room
 * backgrounds, then fills the rooms and adds the story and hints. Build runs these steps in a
 * fixed order, and they share their results through the script and background fields. The fields
 * are null until Build assigns them, so code that reads shore, such as the close-ups of the boat
 * and the sand castle, may run only after the backgrounds exist.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_21;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>The sea fort: a cell, a guardroom, a room full of computers, a gate hall and the shore behind it. A file for each.</summary>
public sealed partial class Level21Scene : LevelScene
{
    /// <summary>
    /// These numbers stand for the items wherever one is collected, refused or emptied, so two
    /// items must not share one. Gaps in the sequence do no harm.
    /// </summary>
    private const int Napkin = 0, Pencil = 1, GlassPane = 2, Tray = 3, Map = 4, Handle = 5, Pin = 6, TowelAndJuice = 7, OnionTowel = 8, BlankCard = 9,
        Recipe = 10, Pass = 12, TapWheel = 13, SoapTin = 14, SoapBalls = 15, Cookbook = 20, SmallGear = 21, SunGear = 22, LargeGear = 23,
        ArnicaBottle = 25, Bandage = 26, CottonWool = 27, ArnicaWool = 28, Scissors = 29, Pole = 30, ToyCar = 31, Blade = 32, Shovel = 33, TorchBody = 34,
        Battery = 35, Torch = 36, Crowbar = 37, CellKey = 41;

    private LevelManager_21 script = null!;
    private Background cell = null!, guardroom = null!, computers = null!, gateHall = null!, shore = null!;

    public override string Name => "Pell1/Level21";
    protected override string SaveName => "Level 21";
    protected override int Number => 21;
    protected override string TextPrefix => "Pell_L21";

    protected override void Build()
    {
        script = Script<LevelManager_21>();
        script.baseLevelManager = Hub;
        CellItems();
        GuardroomItems();
        ComputersItems();
        GateHallItems();
        ShoreItems();
        AllHelpPages(new Painting?[8]);
        cell = Background(CellRoom.Ground);
        guardroom = Background(GuardroomRoom.Ground);
        computers = Background(ComputersRoom.Ground);
        gateHall = Background(GateHallRoom.Ground);
        shore = Background(ShoreRoom.Ground);
        Cell();
        Guardroom();
        Computers();
        GateHall();
        OverTheThreshold();
        Shore();
        Story();
        AllHints();
    }
}
