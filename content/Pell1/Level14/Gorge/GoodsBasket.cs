using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <param name="slack">What is there as long as nothing hangs on the rope.</param>
    /// <param name="taut">What comes with the basket.</param>
    private void AtBasket(Place yard, Place slack, Place taut)
    {
        var hanging = yard.Part(GorgeRoom.BasketOnTheRope).Hidden();
        var beside = yard.Part(GorgeRoom.MarmotBeside).Says("Pell_L14_Marmot").Hidden();
        var free = yard.Part(GorgeRoom.BasketFree).Hidden();
        var taken = yard.Part(GorgeRoom.BasketWithMarmot);
        var basket = ZoomShot(27, yard.Area("basket", GorgeRoom.BasketFree.Area), GoodsBasket.Ground);
        var hang = StepsIn(26, basket, inOrder: true);
        var line = basket.Part(GoodsBasket.LineRoundTheRim).Hidden();
        var knot = basket.Part(GoodsBasket.LooseKnot).AlsoTouchedAt(GoodsBasket.LineRoundTheRim.Area, SKRectI.Create(180, 380, 900, 420)).Hidden();
        var roped = yard.Group("rope on the free basket");
        roped.FromAfar(1138, 690, 384, line, knot);
        var marmot = basket.Part(GoodsBasket.Tenant);
        hang.Click(marmot).Plays(1.2f, clip => clip.Shift(marmot, 0, 40, until: 0.3f).Shift(marmot, 330, -60, 0.3f, 1, Ease.InOutSine).Vanish(marmot, 0.8f, 1.1f))
            .Hides(taken).Shows(free, beside).Started.Says(Line(38));
        hang.Drop(WashingLine, GoodsBasket.LineRoundTheRim).Says(Line(39)).SaysFirst(Line(73)).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(line, until: 0.4f).Appear(knot, 0.3f, 0.8f));
        hang.Click(knot).Says("Pell_L14_LooseKnot").Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Scale(knot, 1.12f, until: 0.3f).Scale(knot, 1, 0.3f, 0.6f)).Hides(basket, slack, free, roped).Shows(taut, hanging).ThenCloses().Completed.Says(Line(91));
    }
}

/// <summary>A basket as large as a bathtub, and somebody who lives in it.</summary>
internal sealed class GoodsBasket() : SmallSet(CatcherLight.Gorge, centimetre: 6.6f, above: 20, far: 260)
{
    private static readonly GoodsBasket View = new();
    public static Painting Ground { get; } = View.Background("goods-basket");
    public static Painting Tenant { get; } = View.Part("marmot-at-the-rim");
    public static Painting LineRoundTheRim { get; } = View.Part("line-round-the-rim");
    public static Painting LooseKnot { get; } = View.Part("loose-knot");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -2560, -1500);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(GorgeClay.Brick.Lit(0.16f), Grain.Stone), new(0, 59, -30), new(460, 10, 300), 1));
        set.Put(GorgeClay.Basket, 0, 54, 0);
        set.Put(GorgeClay.DoorMat, 4, 54, 66);
        set.Apart("marmot-at-the-rim", Marmot.AtTheRim, -4, 22, 22, turn: 6, scale: 1.25f);
        set.Apart("line-round-the-rim", GorgeClay.LineOnTheBasket, 0, 54, 0);
        set.Apart("loose-knot", GorgeClay.Knot, 0, 54, 0);
    }
}
