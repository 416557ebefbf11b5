using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCoalScuttle(Place things)
    {
        var sack = cellar.ByLight.Part(CellarRoom.CoalSack).Says("Pell_L1_Inter_38");
        ZoomShot(19, things.Area("coal scuttle", 400, 760, 150, 150), CoalScuttle.Ground).Hides(sack)
            .Collectable(FoodTin, CoalScuttle.FoodTin);
    }
}

/// <summary>The coal scuttle in the corner, full to the brim.</summary>
internal sealed class CoalScuttle() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Iron = Material.Iron.Lit(0.16f) with { Gloss = 0.4f };

    private static readonly CoalScuttle View = new();
    public static Painting Ground { get; } = View.Background("coal-scuttle");
    /// <summary>A tin, half buried in the coal.</summary>
    public static Painting FoodTin { get; } = View.Part("coal-scuttle-food-tin");

    protected override void Arrange(Scenery s)
    {
        s.Lamp(640, 400, 200, new(255, 220, 170), 0.5f, reach: 150);
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 400), HouseMaterials.CellarBrick, 210, 92, 12);
            p.FloorGround(new SKRect(0, 392, 1260, 860), 700,
                (q, r) => q.Blocks(r, HouseMaterials.CellarStone, 330, 240, 10, vary: 0.1f));
            using (var heap = Paths.Parse("M-40 560C60 480 160 520 260 560C300 640 260 720 120 760L-40 760Z"))
                p.Coal(heap, 84);
            p.Strand("M210 500C260 30 1000 30 1050 500", Iron.Color, 26);
            var opening = p.Vessel(new SKRect(190, 500, 1070, 1060), 170, Iron, Tone.Shade, 0.74f, 0.035f, 34);
            using (p.InsideVessel(opening))
            using (var coal = Paths.Parse("M215 520C260 420 400 370 560 350C740 330 900 370 1010 440"
                + "C1060 480 1060 540 1000 590C860 680 420 680 280 600C230 570 210 550 215 520Z"))
                p.Coal(coal, 120);
            for (var i = 1; i < 10; i++)
            {
                var angle = MathF.PI * i / 10;
                p.Rivet(630 - MathF.Cos(angle) * 404, 552 + MathF.Sin(angle) * 160, 9, Iron);
            }
        });
        s.Apart("coal-scuttle-food-tin", p => p.Put(Items.FoodTin with { Turn = -24 }, 640, 570, 216, Footing.Hanging));
    }
}
