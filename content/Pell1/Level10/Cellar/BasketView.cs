using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBasket(Place chase)
    {
        var fallen = cellar.Part(CellarRoom.BasketWithShoes).Talks()
            .Says("Pell_L10_Quorl", "Pell_L10_Quorl_3", "Pell_L10_Quorl_2").Hidden();
        var basket = ZoomShot(40, cellar.Area("laundry basket", 359, 675, 340, 246).Hidden(), BasketView.Ground);
        script.afterHitThief.Hides(chase).Shows(fallen, basket);
        var drink = StepsIn(33, basket);
        var cup = basket.Part(BasketView.Cup).Hidden();
        var machine = basket.Collectable(KeyMachine, BasketView.Machine).Hidden();
        basket.Area("Quorl after his coffee", 380, 60, 500, 380).Talks().Says("Pell_L10_Quorl_3", "Pell_L10_Quorl");
        var thirsty = basket.Area("Quorl", 380, 60, 500, 380).Talks().Says(Line(47));
        basket.Greets(Line(47), of: thirsty);
        drink.Drop(SecondCup, BasketView.Gloves).Says(Line(47)).Sounds(HouseSounds.GlassClink)
            .Plays(13, clip => clip.Appear(cup, 0, 0.4f).At(0.6f, Hub.ShowAlphaText, Line(55))
                .At(3.6f, Hub.ShowAlphaText, Line(56))
            .At(6.4f, Hub.ShowAlphaText, Line(57)).At(9.6f, Hub.ShowAlphaText, Line(58)).Appear(machine, 9.4f, 10.2f))
        .Hides(thirsty);
    }
}

/// <summary>He lies in the laundry, hat on. Two grey gloves are folded round nothing, and later round a cup.</summary>
internal sealed class BasketView() : CloseUp(PensionLight.Cellar)
{
    private static readonly BasketView View = new();
    public static Painting Ground { get; } = View.Background("basket-view");
    public static Painting Cup { get; } = View.Part("basket-cup");
    public static Painting Machine { get; } = View.Part("basket-machine");

    public static readonly SKRectI Gloves = SKRectI.Create(420, 400, 360, 260);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, Width, 900), Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
            // A thin man up to his collar in sheets.
            using (p.At(380, -10, 0, 2.9f))
                p.Head(Cast.Quorl);
            p.Drape("M-20 900L-20 520C160 430 330 500 440 440C620 480 760 430 900 480C1060 440 1200 520 1290 500L1290 900Z",
                PensionLight.Linen.Lit(0.3f), 30, "M160 480C200 600 140 740 180 860", "M460 470C420 600 480 740 440 860",
                "M860 480C900 600 840 740 880 860", "M1100 480C1080 600 1120 740 1090 860");
            // His arms lie on the sheet, his gloves one beside the other.
            var (sleeve, glove) =
                (new Material(new(50, 44, 74), Grain.Cloth), new Material(new(176, 178, 196), Grain.Cloth, 0.6f));
            foreach (var way in new[] { 1, -1 })
                using (p.At(632, 0))
                {
                    p.Canvas.Scale(way, 1);
                    p.Form("M-330 470C-380 560 -330 660 -250 664L-112 622L-128 542L-236 560C-256 540 -250 500 -236 462Z",
                        sleeve, 10, 10);
                    p.Form("M-136 536L-104 528L-88 626L-122 634Z", glove.Lit(0.2f), 6, 5);
                    p.Form("M-112 534C-84 520 -50 524 -22 540C-6 548 -4 560 -14 566C-4 572 -4 586 -16 590"
                        + "C-10 600 -16 610 -28 610C-28 622 -40 628 -54 624C-74 628 -92 628 -100 622Z",
                        glove, 6, 6);
                    foreach (var y in new[] { 564f, 588, 608 })
                        p.Line(-56, y, -20, y, Tone.Shade.Fade(0.5f), 3);
                }
            p.Form(new SKRect(-20, 760, 1290, 900), Material.Oak.Of(new(206, 148, 84)), 20);
            for (var i = 0; i < 16; i++)
                p.Form(Paths.Rect(-10 + i * 82, 780, 70, 60), Material.Oak.Of(new(216, 160, 96)).Lit(i % 2 * 0.1f), 14);
        });
        s.Apart("basket-cup", p => p.Put(PensionThings.FullCup, 632, 600, 200, Footing.Free));
        s.Apart("basket-machine", p => p.Put(PensionThings.KeyMachine, 1000, 640, 250, Footing.Lying));
    }
}
