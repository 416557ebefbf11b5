using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBasket(Place chase)
    {
        var fallen = cellar.Part(CellarRoom.QuorlInTheBasket).Talks()
            .Says("Pell_L10_Quorl", "Pell_L10_Quorl_3", "Pell_L10_Quorl_2").Hidden();
        var basket = ZoomShot(40, cellar.Area("laundry basket", 359, 675, 340, 246).Hidden(), BasketView.Ground);
        script.afterHitThief.Hides(chase).Shows(fallen, basket);
        var drink = StepsIn(33, basket);
        var cup = basket.Part(BasketView.Cup).Hidden();
        var machine = basket.Collectable(KeyMachine, BasketView.Machine).Hidden();
        basket.Area("Quorl after his coffee", 380, 60, 500, 380).Talks().Says("Pell_L10_Quorl_3", "Pell_L10_Quorl");
        var thirsty = basket.Area("Quorl", 380, 60, 500, 380).Talks().Says(Line(47));
        basket.Greets(Line(47), of: thirsty);
        drink.Drop(SecondCup, BasketView.Gloves).Refuses("Pell_L10_EmptyCup", WashedCup).Says(Line(47))
            .Sounds(HouseSounds.GlassClink)
            .Plays(13, clip => clip.Appear(cup, 0, 0.4f).At(0.6f, Hub.ShowAlphaText, Line(55))
                .At(3.6f, Hub.ShowAlphaText, Line(56))
            .At(6.4f, Hub.ShowAlphaText, Line(57)).At(9.6f, Hub.ShowAlphaText, Line(58)).Appear(machine, 9.4f, 10.2f))
        .Hides(thirsty);
    }
}

/// <summary>He sits in the laundry, hat on. His hands are folded round nothing, and later round a cup.</summary>
internal sealed class BasketView() : CloseUp(PensionLight.Cellar)
{
    private static readonly BasketView View = new();
    public static Painting Ground { get; } = View.Background("basket-view");
    public static Painting Cup { get; } = View.Part("basket-cup");
    public static Painting Machine { get; } = View.Part("basket-machine");

    public static readonly SKRectI Gloves = SKRectI.Create(420, 400, 360, 260);

    private const float Centimetre = 7.2f;

    /// <summary>Up to his buttons in sheets, both hands round a cup that isn't there yet.</summary>
    private static Sculpture Quorl { get; } = NightPeople.Burglar(Pose.Standing with
    {
        LeftHand = new(-11, -106, 24), RightHand = new(11, -106, 24), Grip = 0.5f, Lean = 2, Nod = 5,
        Tilt = 7, Face = Feeling.Glad,
    }, (c, _) => c.CutBelow(-92));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, Width, 900), Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
            p.PutAt(Quorl, 632, 1353, Centimetre, Footing.Free);
            p.Drape("M-20 900L-20 540C160 470 330 520 470 610C560 660 700 660 790 610C930 520 1100 460 1290 520L1290 900Z",
                PensionLight.Linen.Lit(0.2f), 34, "M200 500C230 600 150 740 190 890", "M430 580C400 680 470 780 420 890",
                "M840 580C900 680 830 780 880 890", "M1090 480C1070 600 1130 740 1080 890");
            p.Form(new SKRect(-20, 760, 1290, 900), Material.Oak.Of(new(206, 148, 84)), 20);
            for (var i = 0; i < 16; i++)
                p.Form(Paths.Rect(-10 + i * 82, 780, 70, 60), Material.Oak.Of(new(216, 160, 96)).Lit(i % 2 * 0.1f), 14);
        });
        s.Apart("basket-cup", p => p.Put(PensionThings.FullCup, 640, 606, 96, Footing.Free));
        s.Apart("basket-machine", p => p.Put(PensionThings.KeyMachine, 1010, 700, 230, Footing.Lying));
    }
}
