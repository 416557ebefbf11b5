using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// Coffee for a burglar. He never talks before.
public sealed partial class Level10Scene
{
    /// <summary>What can only be looked at as long as the waiter is about.</summary>
    private static readonly (string Thing, SKRectI Place)[] Guarded =
    [
        ("Cups", SKRectI.Create(370, 262, 310, 180)), ("Tubes", SKRectI.Create(748, 256, 200, 262)), ("Cabinet", SKRectI.Create(745, 524, 200, 216)),
        ("Ducks", SKRectI.Create(956, 240, 240, 80)), ("Pipe", SKRectI.Create(1010, 336, 170, 180)), ("Sink", SKRectI.Create(980, 520, 240, 230)), ("Shoes", SKRectI.Create(1320, 296, 280, 430)),
    ];

    private Thing toBackDoor = null!;
    private Solving coffeeLock = null!, valve = null!;
    private Puzzle shoes = null!;

    private void Cellar()
    {
        LeadsOn(cellar.Way("up the stairs", stairs, 60, 160, 320, 670), 90).Clicked.Calls(script.SeeShoesFromAfar);
        Dust(cellar, 400, 200, 1100, 800);
        var full = cellar.Part(Level10Paintings.ShoeRack);
        var aside = cellar.Part(Level10Paintings.ShoeRackAside).Hidden();
        toBackDoor = LeadsOn(cellar.Way("behind the shoes", backDoor, 1330, 290, 240, 430), 0).Hidden();

        // He is there, and always one arch farther on.
        var chase = cellar.Group("before the trap");
        chase.Area("what he guards", 370, 240, 1240, 490).Says("Pell_L10_WhileHeIsHere");
        foreach (var (thing, place) in Guarded)
            chase.Area($"{thing} before the trap", place).Says($"Pell_L10_Guarded_{thing}");
        var (here, there) = (chase.Part(Level10Paintings.OutlineWithAHat), chase.Part(Level10Paintings.OutlineFartherOn).Hidden());
        (script.waiterHere, script.waiterThere) = (here.Object, there.Object);
        foreach (var (outline, text) in new[] { (here, Line(46)), (there, "Pell_L10_Faster") })
            outline.Talks().Sounds(PensionSounds.Steps).Clicked.Calls(script.WaiterWalksOn).Calls(Hub.ShowAlphaText, text);

        var ajar = cellar.Part(Level10Paintings.CoffeeCabinetOpen).Hidden();
        var fallen = cellar.Part(Level10Paintings.BasketWithShoes).Talks().Says("Pell_L10_Quorl", "Pell_L10_Quorl_3", "Pell_L10_Quorl_2").Hidden();
        var basket = ZoomShot(40, cellar.Area("laundry basket", 359, 675, 340, 246).Hidden(), BasketView.Ground);
        script.afterHitThief.Hides(chase).Shows(fallen, basket);
        var drink = Sequence(33, basket);
        var cup = basket.Part(BasketView.Cup).Hidden();
        var machine = basket.Collectable(KeyMachine, BasketView.Machine).Hidden();
        basket.Area("Quorl after his coffee", 380, 60, 500, 380).Talks().Says("Pell_L10_Quorl_3", "Pell_L10_Quorl");
        var thirsty = basket.Area("Quorl", 380, 60, 500, 380).Talks().Says(Line(47));
        basket.Greets(Line(47), of: thirsty);
        drink.Drop(SecondCup, BasketView.Gloves).Says(Line(47)).Sounds(HouseSounds.GlassClink).Plays(13, clip => clip.Appear(cup, 0, 0.4f).At(0.6f, Hub.ShowAlphaText, Line(55)).At(3.6f, Hub.ShowAlphaText, Line(56))
            .At(6.4f, Hub.ShowAlphaText, Line(57)).At(9.6f, Hub.ShowAlphaText, Line(58)).Appear(machine, 9.4f, 10.2f)).Hides(thirsty).Shows(cup, machine);

        var free = cellar.Group("after the trap");
        free.Object.Hide();
        script.bg5_interactButtons = free.Object;
        AtCoffeeCabinet(free, ajar);
        HotWater(free);

        var rack = ZoomShot(42, free.Area("shoe rack", 1320, 296, 280, 430), RackView.Ground);
        var swing = Sequence(19, rack);
        var pairs = rack.Part(RackView.Shoes);
        rack.Greets(Line(54), of: pairs);
        script.oddShoes = pairs.Object;
        swing.Automatic().Sounds(HouseSounds.GearTurns).Hides(rack, full).Shows(toBackDoor, aside).ThenCloses(0.6f);
        shoes = Puzzle(2, pairs, RackView.Ground, new OddShoes()).Tips("Pell_L10_Hint_Rack", "Pell_L10_Hint_Rack_2").Allows(20);
        shoes.Says(shoes.Manager.OnPuzzleOpened, Play("Rack")).Manager.OnPuzzleCompleted.Calls(script.BG5_PuzzleComplete);
    }

    private void AtCoffeeCabinet(Place free, Thing ajar)
    {
        ZoomShot(30, free.Area("cups on hooks", 370, 262, 310, 180), CupsView.Ground).Opened.Calls(script.BG5_SolvingOneFirstClueViewed);
        ZoomShot(32, free.Area("coffee tubes", 748, 256, 200, 262), TubesView.Ground).Opened.Calls(script.BG5_SolvingOneSecondClueViewed);
        var cabinet = ZoomShot(33, free.Area("coffee cabinet", 745, 524, 200, 216), CoffeeCabinet.Ground);
        cabinet.Part(CoffeeCabinet.Door);
        cabinet.Part(CoffeeCabinet.WheelsAsFound);
        cabinet.Greets(Line(53));
        var plate = ZoomShot(34, cabinet.Area("lock of the cabinet", CoffeeCabinet.Lock), CoffeeCabinet.Ground);
        plate.Part(CoffeeCabinet.Door);
        plate.Greets(Play("Coffee"));
        var wheels = new CoffeeKeypad();
        coffeeLock = Riddle(5, plate, wheels).Tips(15, 6).Lacks("Pell_L10_NoCode_Coffee");
        coffeeLock.Manager.OnSolvingCompleted.Calls(script.BG5_SolvingCompleted);
        script.bg5_SolvingOne = wheels.Board;

        var inside = ZoomShot(38, free.Area("open cabinet", 745, 524, 200, 216).Hidden(), CoffeeCabinet.Ground);
        var opens = Sequence(16, inside);
        var coffee = inside.Collectable(GoodCoffee, CoffeeCabinet.Tin).Hidden();
        var door = inside.Part(CoffeeCabinet.Door);
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(coffee.Holder.Object).Vanish(door)).Hides(cabinet, door).Shows(inside, coffee, ajar);
    }

    private void HotWater(Place free)
    {
        ZoomShot(35, free.Area("duck tiles", 956, 240, 240, 80), DucksView.Ground).Greets(Line(50)).Opened.Calls(script.BG5_SolvingTwoClueViewed);
        var onPipe = free.Part(Level10Paintings.WheelOnThePipe).Hidden();
        var pipe = ZoomShot(36, free.Area("pipe", 1010, 336, 170, 180), PipeView.Ground);
        var axle = Sequence(31, pipe);
        var wheel = pipe.Part(PipeView.Wheel).Hidden();
        var view = ZoomShot(37, wheel, ValveView.Ground);
        axle.Drop(ValveWheel, PipeView.Axle).Says(Line(48)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(wheel)).Shows(wheel, onPipe).Started.Calls(script.IncreaseCountByDropPiece);
        var turns = new ValveBoard();
        valve = Riddle(6, view, turns, tips: 7);
        valve.Manager.OnSolvingCompleted.Calls(script.BG5_Solving2Completed);
        view.Greets(Play("Valve"));
        turns.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L10_Springs");
        script.bg5_SolvingManager = valve.Manager;

        var steam = free.Part(Level10Paintings.SteamAtTheTap).Hidden();
        var sink = ZoomShot(39, free.Area("sink", 980, 520, 240, 230).Hidden(), SinkView.Ground);
        free.Area("cold tap", 980, 520, 240, 230).Says("Pell_L10_ColdTap").Object.MoveToBack();
        Sequence(18, free.Group("tap")).Automatic().Sounds(HouseSounds.WaterDrop).Plays(1.6f, clip => clip.Appear(steam, 0.2f, 1.2f)).Hides(pipe).Shows(sink, steam);
        var brew = Sequence(32, sink);
        Steam(sink, 380, 300, 520, 380);
        var water = sink.Part(SinkView.Water).Hidden();
        var empty = sink.Part(SinkView.EmptyCup).Hidden();
        var filled = sink.Part(SinkView.CupOfWater).Hidden();
        var cup = sink.Collectable(SecondCup, SinkView.FullCup).Hidden();
        sink.Area("tap that has run", SinkView.Tap).Says(Line(52));
        var idle = sink.Area("tap without a cup", SinkView.Tap).Says(Line(51));
        var tap = sink.Area("tap", SinkView.Tap).Hidden();
        brew.Drop(WashedCup, SinkView.BelowTheTap).Says(Line(51)).Sounds(HouseSounds.GlassClink).Plays(0.4f, clip => clip.Appear(empty)).Hides(idle).Shows(empty, tap);
        brew.Click(tap).Sounds(HouseSounds.WaterDrop).Plays(1.4f, clip => clip.Appear(water, 0, 0.2f).Appear(filled, 0.4f, 1.2f).Fade(water.Object, 0, 1.1f, 1.4f)).Hides(tap).Shows(filled).ThenNext();
        brew.Drop(GoodCoffee, SinkView.BelowTheTap).Later().Says(Line(52)).SaysFirst("Pell_L10_WaterFirst").Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(empty, 0.3f).Vanish(filled, 0.3f).Appear(cup, 0.2f)).Hides(empty, filled).Shows(cup);
    }
}
