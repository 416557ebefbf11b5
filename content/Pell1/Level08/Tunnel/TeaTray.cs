using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A round tray on two ropes, seen from above. Somebody leans over.</summary>
internal sealed class TeaTray() : CloseUp(GardenLight.Tunnel)
{
    public static readonly SKRectI Tray = SKRectI.Create(250, 190, 760, 600);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -500), new(104, 120, 134));
            using var tray = Paths.Oval(new SKRect(240, 200, 1020, 800));
            p.Shadow(tray, 50, 0.7f);
            p.Form(tray, Material.Brass.Lit(0.05f), 16);
            using (var well = Paths.Oval(new SKRect(296, 244, 964, 756)))
            {
                p.Shape(well, Ash.Lit(0.05f));
                p.Sink(well, 12);
                p.Hollow(well, 26, 0.6f);
            }
            foreach (var x in new[] { 270f, 990 })
            {
                p.Strand($"M{x} 500C{x - 20} 300 {x + (x < 600 ? 130 : -130)} 100 {x + (x < 600 ? 150 : -150)} -20", Hemp.Color.Lit(0.1f), 22);
                p.MetalRing(x, 500, 34, 18, Material.Steel);
            }
        });
        s.Apart("tray-peach", p => p.Put(OrchardThings.Peach, 630, 620, 230, Footing.Lying));
        s.Apart("tray-basket", p => p.Put(WaterfallThings.Basket(), 630, 700, 380, Footing.Lying));
        s.Apart("tray-full", p => p.Put(WaterfallThings.Basket(q =>
        {
            using var place = q.At(0, -70, 0, 0.6f);
            OrchardThings.PaintPeach(q);
        }), 630, 700, 572, Footing.Lying));
        s.Apart("tray-monkey", p => p.Put(new Prop(Monkey.Peeping()) { Turn = 180 }, 630, 190, 200, Footing.Free));
    }
}
