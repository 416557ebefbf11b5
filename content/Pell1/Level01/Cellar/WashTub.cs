using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtWashTub(Place things)
    {
        var tub = ZoomShot(21, things.Area("wash tub", 560, 765, 160, 115), WashTub.Ground);
        Foam(tub);
        tub.Collectable(Bolt, WashTub.Bolt);
        return tub;
    }

    /// <summary>Bubbles rise from the foam when it is touched.</summary>
    private void Foam(ZoomShot tub)
    {
        var bubbles = Bubbles(tub, 560, 300, 480, 200).Hidden();
        (bubbles.Object.Get<Particles>()!.Amount, bubbles.Object.Get<Particles>()!.StartSize) = (5, 2);
        var rise = tub.Group("rising").Object.Add<Animator>();
        rise.Clip("rise", 3).Show(bubbles).Hide(bubbles, 3);
        tub.Area("foam", 660, 300, 300, 200).Sounds(HouseSounds.WaterDrop).Clicked.Calls(rise.Play, "rise");
    }
}

/// <summary>The wash tub, full of foam. A board lies over its rim.</summary>
internal sealed class WashTub() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Zinc = Material.Steel.Lit(0.08f) with { Gloss = 0.5f };

    private static readonly WashTub View = new();
    public static Painting Ground { get; } = View.Background("wash-tub");
    /// <summary>The bolt with the sun, on the rim.</summary>
    public static Painting Bolt { get; } = View.Part("wash-tub-bolt");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 260), HouseMaterials.CellarBrick, 210, 92, 12);
            p.FloorGround(new SKRect(0, 252, 1260, 860), 900,
                (q, r) => q.Blocks(r, HouseMaterials.CellarStone, 330, 240, 10, vary: 0.1f));
            var opening = p.Vessel(new SKRect(110, 450, 1150, 1080), 270, Zinc, new SKColor(110, 136, 150), 0.84f, 0.035f, 36);
            using (p.InsideVessel(opening))
            {
                Washboard(p);
                using var foam = Paths.Parse("M150 450C170 330 330 250 480 240C620 180 800 210 900 250"
                    + "C1040 290 1110 370 1110 450C1110 570 930 690 630 690C330 690 150 580 150 450Z");
                p.Foam(foam, 46);
            }
            using (p.At(700, 596, 3))
            {
                var board = new SKRect(-230, -56, 520, 64);
                p.Shadow(board, 26, 0.8f);
                p.Shape(board, Material.Oak.Lit(0.04f));
                p.Raise(board, 5);
                p.Form(new SKRect(-230, 64, 520, 88), Material.Oak.Lit(-0.3f), 0);
                p.Form(new SKRect(-170, -50, -20, 28), new Material(new(232, 206, 150), Grain.Plaster, 1, 0.3f, 0.2f), 26);
            }
        });
        s.Apart("wash-tub-bolt", p => p.Put(Items.SunBolt with { Turn = 62 }, 890, 680, 178, Footing.Lying));
    }

    private static void Washboard(Painter p)
    {
        using var place = p.At(400, 330, -14);
        p.Plate(new SKRect(-150, -330, 150, 260), Material.Oak, 14, 6);
        var ribs = new SKRect(-110, -210, 110, 260);
        p.Shape(ribs, Zinc);
        for (var y = ribs.Top; y < ribs.Bottom; y += 24)
            p.Form(new SKRect(ribs.Left, y, ribs.Right, y + 18), Zinc, 8);
    }
}
