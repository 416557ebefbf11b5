/*
 * Sets up the level: it fetches the script, fills the item bar, makes the four rooms and the ways
 * between them, and has each room built. Build is the path through it all, and its order matters,
 * since later calls use the backgrounds, ways and script that earlier ones store in fields. The
 * item numbers declared here are shared by the whole class, for the bar, for drops and refusals,
 * and for the hints. A few helpers at the end give the monkey and the locks their common answers.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// A garden in a gorge, full of mist, and a monkey that has taken the brass lock. It sits where only a tea lift goes; a peach
/// and a basket must be found for it. A folder for each room.
/// </summary>
public sealed partial class Level08Scene : LevelScene
{
    /// <summary>
    /// Numbers of the items in the bar, from 0 to 37 without gaps. A thing that changes gets a
    /// second number: the teapot is 4 and, once it smokes, 18; the old ladder is 20 and the mended
    /// one 26.
    /// </summary>
    private const int Rope = 0, ShedKey = 1, Pincers = 2, Rags = 3, Teapot = 4, SparkPlug = 5, Spanner = 6, GreaseGun = 7,
        Grease = 8, MotorKey = 9, Hammer = 10, HornBall = 11, Rake = 12, Matches = 13, Hat = 14, Cogwheel = 15, IronHook = 16,
        HookedRope = 17, Smoker = 18, WhiteKey = 19, OldLadder = 20, Rungs = 21, Knob = 22, Peach = 23, Nails = 24, Sticks = 25,
        Ladder = 26, Sheet = 27, Cheese = 28, CheeseKnife = 29, CheeseSlice = 30, Pattern = 31, Shears = 32, Saw = 33, Vine = 34,
        FrontWheel = 35, ExhaustPipe = 36, Basket = 37;

    /// <summary>Pieces, steps, and five more for the trade. Sheet and pattern can be read where they lie: nobody has to take them.</summary>
    private const int Steps = 102;

    /// <summary>
    /// Null until Build fetches it. Room builders hand it objects and hook its methods to their
    /// events, so none of them can run earlier.
    /// </summary>
    private LevelManager_8 script = null!;
    private Background tunnel = null!, court = null!, orchard = null!, waterfall = null!;
    private Thing toCourt = null!, toOrchard = null!, toWaterfall = null!;

    public override string Name => "Pell1/Level08";

    protected override string SaveName => "Level 8";

    protected override int Number => 8;

    protected override string TextPrefix => "Pell_L8";

    /// <summary>
    /// The rooms' backgrounds come before Ways, which links them, and Ways before the room
    /// builders, so that these find the ways ready. AllHints closes the list because it looks up
    /// steps, riddles and things that the builders make.
    /// </summary>
    protected override void Build()
    {
        script = Script<LevelManager_8>();
        script.baseLevelManager = Hub;
        Hub.ProgressManager!.totalObjectCount = Steps;
        FillBar();
        AllHelpPages(GardenTips.All);

        tunnel = Background(TunnelRoom.Ground);
        court = Background(CourtRoom.Ground);
        orchard = Background(OrchardRoom.Ground);
        waterfall = Background(WaterfallRoom.Ground);
        Ways();
        Tunnel();
        Court();
        Orchard();
        Waterfall();
        Story();
        AllHints();
    }

    /// <summary>
    /// Gives each item number its picture, one call for every constant and in the same order. A new
    /// constant needs its line here.
    /// </summary>
    private void FillBar()
    {
        Item(Rope, TunnelThings.Rope);
        Item(ShedKey, TunnelThings.ShedKey);
        Item(Pincers, TunnelThings.Pincers, turn: 30);
        Item(Rags, TunnelThings.Rags);
        Item(Teapot, TunnelThings.Teapot());
        Item(SparkPlug, TunnelThings.SparkPlug, turn: 30);
        Item(Spanner, Finds.Spanner, turn: 42);
        Item(GreaseGun, TunnelThings.GreaseGun());
        // The same grease gun drawn without its cap, as an item of its own. The smoker is made
        // from the teapot in this way, and the mended ladder from the old one.
        Item(Grease, TunnelThings.GreaseGun(hasCap: false));
        Item(MotorKey, TunnelThings.MotorKey);
        Item(Hammer, Finds.Hammer, turn: 35);
        Item(HornBall, TunnelThings.LooseHornBall, turn: 62);
        Item(Rake, CourtThings.Rake, turn: 42);
        Item(Matches, CourtThings.Matches);
        Item(Hat, CourtThings.Hat);
        Item(Cogwheel, CourtThings.Cogwheel);
        Item(IronHook, CourtThings.Hook);
        Item(HookedRope, CourtThings.HookedRope);
        Item(Smoker, TunnelThings.Teapot(hasBall: true, smokes: true));
        Item(WhiteKey, CourtThings.WhiteKey);
        Item(OldLadder, OrchardThings.Ladder(false), turn: 30);
        Item(Rungs, OrchardThings.TwoRungs);
        Item(Knob, OrchardThings.Knob);
        Item(Peach, OrchardThings.Peach);
        Item(Nails, OrchardThings.Nails);
        Item(Sticks, WaterfallThings.Sticks, turn: 30);
        Item(Ladder, OrchardThings.Ladder(true), turn: 30);
        Item(Sheet, OrchardThings.Sheet);
        Item(Cheese, WaterfallThings.Cheese);
        Item(CheeseKnife, WaterfallThings.CheeseKnife, turn: 35);
        Item(CheeseSlice, WaterfallThings.Slice);
        Item(Pattern, WaterfallThings.Pattern);
        Item(Shears, WaterfallThings.Shears, turn: 25);
        Item(Saw, WaterfallThings.Saw);
        Item(Vine, TunnelThings.Vine);
        Item(FrontWheel, TunnelThings.FrontWheel);
        Item(ExhaustPipe, TunnelThings.ExhaustPipe);
        Item(Basket, WaterfallThings.Basket);
    }

    /// <summary>
    /// Joins the rooms in a row, tunnel, court, orchard, waterfall, with a way back from each. The
    /// ways back are open from the start, but they can't be reached before the way there.
    /// </summary>
    private void Ways()
    {
        toCourt = LeadsOn(tunnel.Way("through the tunnel", court, 606, 430, 216, 340), 0).Sounds(HouseSounds.Footstep1);
        // Runs at every click on this way and not just at the first, so the script's method has to
        // bear being called again.
        toCourt.Clicked.Calls(script.SeesTheGirl);
        LeadsOn(court.Way("back through the tunnel", tunnel, 226, 320, 136, 348), 0).Sounds(HouseSounds.Footstep2);
        // Hidden until the round door is open; the field lets other code of the class show it. The
        // way to the waterfall is also hidden, but that one is handed to the script too.
        toOrchard = LeadsOn(court.Way("round door", orchard, 850, 310, 260, 280), 0).Sounds(HouseSounds.Footstep1).Hidden();
        LeadsOn(orchard.Way("back to the court", court, 210, 384, 136, 262), 0).Sounds(HouseSounds.Footstep2);
        toWaterfall = LeadsOn(orchard.Way("to the waterfall", waterfall, 1504, 370, 180, 400), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        LeadsOn(waterfall.Way("back to the orchard", orchard, 222, 330, 136, 440), 0).Sounds(HouseSounds.Footstep2);
        script.NextBgBtn = toWaterfall;
    }

    /// <summary>Wherever she comes, it is there first.</summary>
    private void IsThereFirst(Place room, Painting monkey) =>
        TapDecoration(Faster(room.Part(monkey)), ShakeEffect.ShakeScale, GardenSounds.Chatter);

    /// <summary>
    /// Gives a monkey its three lines and a separate refusal for each of the two gifts, then
    /// returns it so that IsThereFirst can add the shaking and the chatter.
    /// </summary>
    private Thing Faster(Thing monkey) =>
        monkey.Says(Line(0), Line(1), Line(2)).Refuses("Pell_L8_ForThePeach", Peach).Refuses("Pell_L8_ForTheBasket", Basket)
            .Talks();

    /// <summary>Lies over a lock whose clue the player hasn't seen, and says so.</summary>
    private void Unknown(Solving solving, Place board, int line) => solving.CoveredBy(board.Area("clue is missing", 60, 30, 1140, 800).Says(Line(line)));
}
