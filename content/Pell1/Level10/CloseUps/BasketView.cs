/*
 * Paints the laundry close-up as one ground and two loose parts, a cup and a machine, which can be
 * laid over it on their own. Arrange does all the drawing, and what it sets apart goes by the same
 * names that the Part properties ask for, so a name changed in one place must change in the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level10.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10.CloseUps;

/// <summary>He lies in the laundry, hat on. Two grey gloves are folded round nothing, and later round a cup.</summary>
internal sealed class BasketView() : CloseUp(PensionLight.Cellar)
{
    private static readonly BasketView View = new();

    public static Painting Ground { get; } = View.Background("basket-view");
    public static Painting Cup { get; } = View.Part("basket-cup", SKRectI.Create(484, 391, 296, 227));
    public static Painting Machine { get; } = View.Part("basket-machine", SKRectI.Create(798, 392, 433, 274));

    public static readonly SKRectI Gloves = SKRectI.Create(420, 400, 360, 260);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // Wall, head, sheets, hands and basket go on from back to front; the sheets must
            // follow the head, or he would not be tucked in.
            p.Blocks(new SKRect(0, 0, Width, 900), Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
            // A thin man up to his collar in sheets.
            using (p.At(380, -10, 0, 2.9f))
                p.Head(Cast.Quorl);
            p.Drape("M-20 900L-20 520C160 430 330 500 440 440C620 480 760 430 900 480C1060 440 1200 520 1290 500L1290 900Z", PensionLight.Linen.Lit(0.3f), 30, "M160 480C200 600 140 740 180 860", "M460 470C420 600 480 740 440 860", "M860 480C900 600 840 740 880 860", "M1100 480C1080 600 1120 740 1090 860");
            // One hand shape serves for both: a way of -1 turns its x scale to -1.5 and mirrors
            // it, and the turn changes sign with it.
            foreach (var (x, turn, way) in new[] { (452f, 66f, 1f), (792, -66, -1) })
                using (p.At(x, 600, turn))
                using (var hand = Paths.Parse(Kit.Gloves.Hand, scaleX: 1.5f * way, scaleY: 1.5f))
                    p.Form(hand, new(new(158, 160, 178), Grain.Cloth, 0.6f), 5, 6);
            p.Form(new SKRect(-20, 760, 1290, 900), Material.Oak.Of(new(206, 148, 84)), 20);
            // Sixteen slats, 82 apart and 70 wide, leave gaps of 12 and run from -10 to 1290;
            // every second one is a little lighter.
            for (var i = 0; i < 16; i++)
                p.Form(Paths.Rect(-10 + i * 82, 780, 70, 60), Material.Oak.Of(new(216, 160, 96)).Lit(i % 2 * 0.1f), 14);
        });
        s.Apart("basket-cup", p => p.Put(PensionThings.FullCup, 632, 600, 200, Footing.Free));
        s.Apart("basket-machine", p => p.Put(PensionThings.KeyMachine, 1000, 640, 250, Footing.Lying));
    }
}
