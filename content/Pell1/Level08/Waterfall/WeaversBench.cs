using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtWeaversBench()
    {
        var (ring, done) = (waterfall.Part(WaterfallRoom.FrameOnBench).Hidden(),
            waterfall.Part(WaterfallRoom.BasketOnBench).Hidden());
        var place = SKRectI.Create(1490, 744, 206, 180);
        var bench = ZoomShot(39, waterfall.Area("weaver's bench", place), WeaversBench.Ground);
        var bend = StepsIn(34, bench);
        foreach (var (x, y) in WeaversBench.Hoops)
            bench.Area($"hoop at {x}", x - 110, y - 110, 220, 220).Says("Pell_L8_Hoops");
        var hoop = bench.Part(WeaversBench.BenchVine).Hidden();
        bend.Drop(Vine, WeaversBench.Hoop).Says(Line(50)).Refuses("Pell_L8_RimFirst", Sticks).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Appear(hoop))
            .Shows(ring).Completed.Calls(script.Bg4BambooSolvingOpen);

        var frame = ZoomShot(40, waterfall.Area("weaving frame", place).Hidden(), BasketRim.Ground);
        var lay = StepsIn(38, frame);
        var empty = frame.Part(BasketRim.FrameRing);
        var notches = frame.Group("notches").Hidden();
        notches.Object.Add<Pell_Common.DropRefusal>().Text = "Pell_L8_SticksOnly";
        lay.Drop(Sticks, SKRectI.Create(36, 90, 1130, 690)).Says(Line(51)).Sounds(InterfaceSounds.WoodKnock).Hides(empty)
            .Shows(notches).Completed.Says("Pell_L8_How_Notches");
        var basket = new BasketBoard();
        weaving = Riddle(5, notches, basket, tips: 8);
        basket.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongNotches");
        weaving.Solved.Calls(script.Bg4BambooSolvingCompleted);
        (script.solvingmanagerBamboo, script.unknownNotches) = (weaving.Manager, Unknown(weaving, notches, 52));

        var finished = ZoomShot(36, waterfall.Area("finished basket", place).Hidden(), FinishedBasket.Ground);
        finished.Collectable(Basket, FinishedBasket.Basket).Hides(done).Taken.Calls(script.CageCollect)
            .Calls(script.CageCollectAndFruitCollect);
        (script.bambooSolvingZsCloseBtn, script.bambooSolvingRopeDragAfterOpenBtn,
            script.bambooSolvingCompletedBtnOpen) = (bench.Trigger.Object, frame.Trigger.Object, finished.Trigger.Object);
        script.BasketIsDone.Hides(ring).Shows(done);
    }
}

/// <summary>A bottom without a rim, and hoops on the wall.</summary>
internal sealed class WeaversBench() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Hoop = SKRectI.Create(300, 180, 660, 520);

    public static readonly (int X, int Y)[] Hoops = [(150, 190), (1110, 230), (1130, 640)];

    private static readonly WeaversBench View = new();
    public static Painting Ground { get; } = View.Background("weavers-bench-close-up");
    public static Painting BenchVine { get; } = View.Part("bench-vine");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Ash.Lit(-0.04f), 142);
            using (var bottom = Paths.Oval(new SKRect(360, 220, 900, 660)))
            {
                p.Form(bottom, new(new(178, 176, 104), Grain.Cloth), 10, 16);
                using (p.Inside(bottom))
                    for (var i = 0; i < 14; i++)
                        for (var k = 0; k < 12; k++)
                            p.Form(Paths.Rect(350 + i * 42 + k % 2 * 21, 214 + k * 38, 38, 32),
                                new(new SKColor(196, 190, 112).Lit((i + k) % 2 * 0.16f - 0.08f), Grain.None), 10);
            }
            foreach (var (x, y) in Hoops)
                using (var hoop = Paths.Circle(x, y, 110))
                {
                    p.Line(hoop, new(74, 56, 46), 19);
                    p.Line(hoop, Ash.Color.Lit(0.1f), 13);
                }
        });
        s.Apart("bench-vine", p => p.Put(TunnelThings.Vine, 630, 710, 540, Footing.Lying));
    }
}

/// <summary>The rim, with twelve notches like a clock.</summary>
internal sealed class BasketRim() : CloseUp(GardenLight.Waterfall)
{
    private static readonly BasketRim View = new();
    public static Painting Ground { get; } = View.Background("weaving-frame-close-up");
    public static Painting FrameRing { get; } = View.Part("frame-ring");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.Planks(Whole, Ash.Lit(-0.04f), 142));
        s.Apart("frame-ring", p => p.Copy(BasketBoard.Plate, 0, 0, 1));
    }
}

/// <summary>Done. It even has handles.</summary>
internal sealed class FinishedBasket() : CloseUp(GardenLight.Waterfall)
{
    private static readonly FinishedBasket View = new();
    public static Painting Ground { get; } = View.Background("finished-basket-close-up");
    public static Painting Basket { get; } = View.Part("finished-basket");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1260, 560), new(70, 132, 130), new(44, 92, 98));
            for (var i = 0; i < 12; i++)
                using (p.At(30 + i * 112, 600, i % 5 - 2))
                    WaterfallThings.Stick(p, 30 + i % 4 * 10, 640, new SKColor(40, 86, 72).Lit(i % 3 * 0.1f));
            p.Planks(new SKRect(0, 560, 1260, 870), Ash.Lit(-0.04f), 104);
            for (var i = 0; i < 9; i++)
                using (p.At(120 + i * 131, 800 - i % 3 * 40, i * 40))
                    WaterfallThings.Stick(p, 13, 90);
        });
        s.Apart("finished-basket", p => p.Put(WaterfallThings.Basket, 630, 740, 500));
    }
}
