using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Things of the bar that hold something, large on velvet.</summary>
internal sealed class Panels : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("panel-canister", p => p.Put(new Prop(DesertThings.Canister(false)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-water", p => p.Put(new Prop(DesertThings.Canister(true)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-oil-tin", p => p.Put(new Prop(DesertThings.OilTin(false)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-oil", p => p.Put(new Prop(DesertThings.OilTin(true)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-roll", p => p.Put(new Prop(DesertThings.ToolRoll), 630, 620, 400, Footing.Lying));
        s.Apart("panel-roll-open", p =>
        {
            var leather = Material.Leather.Of(new(160, 92, 54));
            p.Form(Paths.Rect(140, 200, 980, 470), leather, 26);
            for (var i = 0; i < 7; i++)
                p.Form(Paths.Rect(170 + i * 134, 430, 116, 214), leather.Lit(0.12f), 10);
            foreach (var (icon, x) in new[] { ("screwdriver", 228f), ("hammer", 362), ("paintbrush", 898), ("straight-ruler", 1032) })
                p.Put(new Prop(icon) { Turn = icon == "paintbrush" ? -45 : 45 }, x, 560, 220, Footing.Lying);
            for (var i = 0; i < 7; i++)
                p.Form(Paths.Rect(170 + i * 134, 500, 116, 144), leather.Lit(0.12f), 10);
        });
        s.Apart("panel-spanner", p => p.Put(DesertThings.Spanner with { Turn = 66 }, 640, 690, 520, Footing.Lying));
        s.Apart("panel-box", p =>
        {
            using var box = Paths.Circle(630, 430, 366);
            p.Form(box, Material.Oak, 12, 24);
            using var inside = Paths.Circle(630, 430, 322);
            p.Shape(inside, Material.Velvet.Of(new(44, 92, 84)));
            p.Hollow(inside, 50);
        });
        s.Apart("panel-wrench", p => p.Put(new Prop(DesertThings.Wrench) { Turn = 18 }, 630, 680, 500, Footing.Lying));
        s.Apart("panel-lid", p => Lid(p, areHome: true));
        s.Apart("panel-lid-as-found", p => Lid(p, areHome: false));
        s.Apart("panel-purse", p => p.Put(new Prop(DesertThings.Purse), 630, 770, 640, Footing.Lying));
        s.Apart("panel-purse-open", p =>
        {
            p.Form("M170 330L1090 330C1180 520 1180 740 1090 820L170 820C80 740 80 520 170 330Z", Material.Leather.Of(new(206, 50, 56)), 14, 24);
            using (var mouth = Paths.Parse("M210 340L1050 340C1060 470 900 540 630 540C360 540 200 470 210 340Z"))
            {
                p.Shape(mouth, Material.Velvet.Of(new(96, 36, 60)));
                p.Hollow(mouth, 40);
            }
            p.Form(Paths.Rect(160, 306, 940, 44), Material.Brass, 18);
            // She carries no photo of anybody else.
            using (p.At(330, 300, -8))
            {
                p.Form(Paths.Rect(-150, -210, 300, 230), Material.Parchment.Lit(0.4f), 4);
                p.Blend(Paths.Rect(-130, -190, 260, 170), new(150, 196, 212), new(236, 204, 150), new(222, 176, 116));
                p.Put(new Prop(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream)), 0, -36, 100, Footing.Free);
            }
            p.Form(Paths.Rect(160, 318, 340, 32), Material.Brass, 12);
        });
        s.Apart("panel-coin", p => p.Put(new Prop(DesertThings.Coin), 760, 520, 190, Footing.Lying));
    }

    /// <summary>Each marble on its seat, or in its cup.</summary>
    private static void Lid(Painter p, bool areHome)
    {
        using (var lid = Paths.Circle(630, 430, 380))
            p.Form(lid, Material.Mahogany.Lit(0.1f), 12, 26);
        using (var disc = Paths.Circle(630, 430, 270))
            p.Form(disc, Material.Oak.Lit(0.1f), 9, 8);
        for (var i = 0; i < 5; i++)
        {
            var (_, sign, glass) = DesertThings.Marbles[i];
            var (middle, way) = (new SKPoint(630, 430), MarblesHome.Ways[i]);
            var (seat, cup) = (Kit.Marbles.At(middle, 195, way.Seat), Kit.Marbles.At(middle, 326, way.Cup));
            p.Cup(cup, glass, sign);
            var place = areHome ? cup : seat;
            p.Ball(place.X, place.Y, 34, DesertThings.Enamel(glass));
        }
        p.Ball(630, 430, 40, Material.Brass);
    }
}
