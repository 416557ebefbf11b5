using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// Harrow House: a dark home full of locks. One lamp is carried through kitchen, attic and cellar until the power is back; then the
/// lift goes to the workshop, where Grandfather is, and a car stands in the garage. A file for each place.
/// </summary>
public sealed partial class Level01Scene : LevelScene
{
    private LevelManager_1 script = null!;
    private HintManager_1 rules = null!;
    private DarkRoom kitchen = null!, attic = null!, cellar = null!;
    private Background workshop = null!, garage = null!;

    public override string Name => "Pell1/Level01";

    protected override string SaveName => "Level 1";

    protected override int Number => 1;

    protected override string TextPrefix => "Pell_L1";

    protected override void Build()
    {
        script = Script<LevelManager_1>();
        script.baseLevelManager = Hub;
        rules = script.hintmanager = HintRules<HintManager_1>();
        rules.levelManager_1 = script;
        Hub.ProgressManager!.totalObjectCount = KeySideSteps;

        kitchen = Room(Level01Paintings.Kitchen, Level01Paintings.KitchenDark);
        attic = Room(Level01Paintings.Attic, Level01Paintings.AtticDark);
        cellar = Room(Level01Paintings.Cellar, Level01Paintings.CellarDark);
        workshop = Background(Level01Paintings.Workshop);
        garage = Background(Level01Paintings.Garage);

        Remarks();
        Items();
        AllHelpPages(TipPages.All);
        Kitchen();
        Attic();
        Cellar();
        Garage();
        Workshop();
        Story();
        Tutorials();
        AllHints();
    }
}
