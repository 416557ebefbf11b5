using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_11;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>
/// The Museum of Time by night: its yard, the workshop, the cloakroom and the hall under the dome. A folder for each.
/// </summary>
public sealed partial class Level11Scene : LevelScene
{
    private const int Shears = 0, Spanner = 1, Crowbar = 2, BigBattery = 3, NailFile = 4, Batteries = 5, ToyCar = 6, Key = 7,
        Fuse = 8, SuctionCup = 9, Spring = 10, NightCard = 11, Wax = 12, Burner = 13, Drawing = 14, SpoonOfWax = 15,
        FirstWing = 16, Body = 20, JarBottom = 21, Lens = 22, Flier = 23, BobbleHat = 24, Stethoscope = 25, TipBox = 26,
        StaffCard = 27, AlarmKey = 28, Knob = 29, MyNote = 30, EmptyToyCar = 31, Mirror = 32;

    /// <summary>30 things to take, 56 steps, and the last task is worth three more.</summary>
    private const int Steps = 89;

    private LevelManager_11 script = null!;
    private CutscneL_11 cutScenes = null!;
    private Background yard = null!, workshop = null!, cloakroom = null!, hall = null!;
    private Thing toWorkshop = null!, toCloakroom = null!, toHall = null!, shutter = null!, risingShutter = null!;

    public override string Name => "Pell1/Level11";

    protected override string SaveName => "Level 11";

    protected override int Number => 11;

    protected override string TextPrefix => "Pell_L11";

    protected override void Build()
    {
        script = Script<LevelManager_11>();
        cutScenes = Script<CutscneL_11>();
        script.baseLevelManager = cutScenes.levelManager = Hub;
        Hub.ProgressManager!.totalObjectCount = Steps;
        Items();
        int[] gifts = [Batteries, Batteries, Lens, EmptyToyCar, Mirror];
        foreach (var item in gifts)
            Gift(item);

        yard = Background(YardRoom.Ground);
        workshop = Background(WorkshopRoom.Ground);
        cloakroom = Background(CloakroomRoom.Ground);
        hall = Background(ClockHallRoom.Ground);
        AllHelpPages(
            Sweeper.Ground, ChalkBoard.Ground, UmbrellaStand.Ground, ThingPanel.CardBack, Portrait.Ground,
            PlanOnItsHook.BreakfastPlan, ThingPanel.PanelFourSwallows, ThingPanel.PanelFourSwallows, SkyOnTheFloor.Ground);
        Ways();
        Yard();
        Workshop();
        Cloakroom();
        ClockHall();
        Story();
        AllHints();
    }

    private void Items()
    {
        Item(Shears, MuseumThings.Shears, turn: 24);
        Item(Spanner, MuseumThings.Spanner, turn: 38);
        Item(Crowbar, MuseumThings.Crowbar, turn: 34);
        Item(BigBattery, MuseumThings.BigBattery);
        Item(NailFile, MuseumThings.NailFile, turn: -42);
        Item(Batteries, MuseumThings.Battery, turn: 24);
        Item(ToyCar, MuseumThings.ToyCar);
        Item(Key, MuseumThings.KeyOnCork, turn: -24);
        Item(Fuse, MuseumThings.FuseOnThread, turn: 30);
        Item(SuctionCup, MuseumThings.SuctionCup, turn: -14);
        Item(Spring, MuseumThings.Spring);
        Item(NightCard, MuseumThings.NightCard, turn: -8);
        Item(Wax, MuseumThings.Wax.Seen(0, 34), turn: -30);
        Item(Burner, MuseumThings.Burner);
        Item(Drawing, MuseumThings.FoldedDrawing, turn: -8);
        Item(SpoonOfWax, MuseumThings.SpoonOfWax, turn: -30);
        foreach (var (wing, turn) in new[] { 10f, -10, 24, -24 }.Index())
            Item(FirstWing + wing, ItemIcon.Of($"wing-{wing + 1}-icon", new(Dragonfly.Wing(wing)) { Turn = turn }));
        Item(Body, Dragonfly.Body, turn: 30);
        Item(JarBottom, MuseumThings.JarBottom);
        Item(Lens, Lenses.Borrowed());
        Item(Flier, Dragonfly.Whole);
        Item(BobbleHat, MuseumThings.BobbleHat);
        Item(Stethoscope, MuseumThings.Stethoscope);
        Item(TipBox, MuseumThings.TipBox);
        Item(StaffCard, MuseumThings.StaffCard, turn: -8);
        Item(AlarmKey, MuseumThings.AlarmKey);
        Item(Knob, MuseumThings.Knob, turn: 14);
        Item(MyNote, MuseumThings.MyNote, turn: -8);
        Item(EmptyToyCar, new Prop(MuseumThings.ToyCar) { Flip = true });
        Item(Mirror, MuseumThings.PocketMirror);
    }

    /// <summary>Over a riddle that opens itself to who tries without its clue.</summary>
    private const string OrGuess = "Pell_L11_OrGuess";

    /// <summary>The script of the level knows its remarks by these names.</summary>
    private static string Remark(int number) => $"Pell_L11_Int_{number}";
}
