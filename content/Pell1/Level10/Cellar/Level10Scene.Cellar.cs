/*
 * Lays out the cellar in two groups over the same spots: one for the time before the trap, where
 * the guarded things answer with a text, and one for after it, hidden at first, where they open
 * close-ups and puzzles. Cellar() builds both and hands the second to the script as
 * bg5_interactButtons. A click on the waiter calls the script's WaiterWalksOn, and Walks records
 * the clips that take him from one arch to the other and back.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// Coffee for a burglar. He never talks before.
public sealed partial class Level10Scene
{
    /// <summary>What can only be looked at as long as the waiter is about.</summary>
    private static readonly (string Thing, SKRectI Place)[] Guarded =
    [
        ("Cups", SKRectI.Create(370, 262, 310, 180)), ("Tubes", SKRectI.Create(748, 256, 200, 262)),
        ("Cabinet", SKRectI.Create(745, 524, 200, 216)), ("Ducks", SKRectI.Create(956, 240, 240, 80)),
        ("Pipe", SKRectI.Create(1010, 336, 170, 180)), ("Sink", SKRectI.Create(980, 520, 240, 230)),
        ("Shoes", SKRectI.Create(1320, 296, 280, 430)),
    ];

    /// <summary>
    /// Set in Cellar() before AtShoeRack is called, because that method hands it on to the step
    /// that opens the way.
    /// </summary>
    private Thing toBackDoor = null!;
    private Solving coffeeLock = null!, valve = null!;
    private Puzzle shoes = null!;

    private void Cellar()
    {
        LeadsOn(cellar.Way("up the stairs", stairs, 60, 160, 220, 670), 90);
        var tub = SKRectI.Create(1130, 700, 250, 180);
        cellar.Area("washtub", tub).Says("Pell_L10_WashSoap");
        cellar.Area("coals", 1530, 780, 320, 170).Says("Pell_L10_Coals");
        cellar.Area("lantern on the floor", 700, 800, 120, 200).Says("Pell_L10_Lantern");
        Dust(cellar, 400, 200, 1100, 800);
        var full = cellar.Part(CellarRoom.ShoeRackInPlace);
        var aside = cellar.Part(CellarRoom.ShoeRackAside).Hidden();
        toBackDoor = LeadsOn(cellar.Way("behind the shoes", backDoor, 1330, 290, 240, 430), 0).Hidden();

        // He is there, and always one arch farther on.
        var chase = cellar.Group("before the trap");
        chase.Area("what he guards", 300, 240, 1310, 490).Says("Pell_L10_WhileHeIsHere");
        chase.Area("washtub before the trap", tub).Says("Pell_L10_Soap");
        // The name becomes part of the text key: "Cups" asks for Pell_L10_Guarded_Cups, so a new
        // or renamed entry needs a text to match.
        foreach (var (thing, place) in Guarded)
            chase.Area($"{thing} before the trap", place).Says($"Pell_L10_Guarded_{thing}");
        var (here, there) = (chase.Part(CellarRoom.WaiterHere), chase.Part(CellarRoom.WaiterThere).Hidden());
        Walks(chase, here, there);
        foreach (var (outline, text) in new[] { (here, Line(46)), (there, "Pell_L10_Faster") })
            outline.Talks().Refuses("Pell_L10_StandStill", WashedCup).Sounds(PensionSounds.Steps)
                .Clicked.Calls(script.WaiterWalksOn).Says(text);

        var ajar = cellar.Part(CellarRoom.CoffeeCabinetOpen).Hidden();
        AtBasket(chase);

        var free = cellar.Group("after the trap").Hidden();
        script.bg5_interactButtons = free;
        AtCoffeeCabinet(free, ajar);
        // AtPipe runs first, being the argument, and returns its zoom, which the tap step in
        // AtSink hides.
        AtSink(free, AtPipe(free));
        AtShoeRack(free, full, aside);
    }

    /// <summary>A bow, and quick soft steps.</summary>
    private void Walks(Place chase, Thing here, Thing there)
    {
        const float bow = 0.7f, arrives = 2.4f;
        var (bowsHere, bowsThere) =
            (chase.Part(CellarRoom.WaiterBowsHere).Hidden(), chase.Part(CellarRoom.WaiterBowsThere).Hidden());
        // ToList matters: the steps are gone through more than once below, and a lazy query would
        // add the parts to the group anew each time.
        var goes = CellarRoom.WaiterGoes.Select(step => chase.Part(step).Hidden()).ToList();
        var returns = CellarRoom.WaiterReturns.Select(step => chase.Part(step).Hidden()).ToList();
        var waiter = Plays(chase.Group("the waiter's ways"), "");
        (script.waiterHere, script.waiterWalks) = (here.Object, waiter);
        waiter.Clip(LevelManager_10.Greets, 1.2f).Hide(here).Show(bowsHere).Hide(bowsHere, 1.1f).Show(here, 1.1f);
        foreach (var (name, from, bows, steps, way,
            to) in new[] { (LevelManager_10.Goes, here, bowsHere, goes, CellarRoom.There - CellarRoom.Here, there),
            (LevelManager_10.Returns, there, bowsThere, returns, CellarRoom.Here - CellarRoom.There, here) })
        {
            // Times for either way: he bows until 0.7, the step pictures then cover the whole
            // distance at an even pace, and at 2.4 the standing figure takes over. The clip lasts
            // 2.5, so that this last change still falls inside it.
            var clip = waiter.Clip(name, arrives + 0.1f).Hide(from).Show(bows).Hide(bows, bow);
            foreach (var step in steps)
                clip.Shift(step, 0, 0, until: bow).Shift(step, way, 0, bow, arrives, Ease.Linear);
            clip.Walk(steps, bow, arrives).Show(to, arrives);
        }
    }
}
