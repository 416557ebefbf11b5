using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>An iron plate with a moon, and in the moon a keyhole.</summary>
internal sealed class KeyCase() : CloseUp(GardenLight.Court)
{
    public static readonly SKRectI Keyhole = SKRectI.Create(430, 200, 400, 460);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.Flags(Whole, new(630, -500), new(176, 182, 180)));
        s.Apart("case-plate", p =>
        {
            p.Plate(Paths.Rect(130, 100, 1000, 660), Material.Iron.Lit(0.12f), 40, 14);
            p.Rivets(Paths.Rect(130, 100, 1000, 660), 60, 20, Material.Steel);
            CourtThings.Moon(p, 610, 430, 210, Material.Gilt.Lit(0.2f));
            p.Keyhole(660, 430, 62, Enamel(new(240, 242, 236)));
            foreach (var (x, y) in new[] { (300f, 260f), (960, 300), (330, 600), (930, 590) })
                p.Star(x, y, 44, new(226, 226, 214));
        });
        s.Apart("case-white-key", p => p.Put(new Prop(CourtThings.WhiteKey) { Turn = 90 }, 660, 500, 130, Footing.Lying));
    }
}
