using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtDryFountain()
    {
        var cog = court.Part(CourtRoom.CogwheelInFountain);
        var wishes = ZoomShot(14, court.Area("fountain", 1282, 652, 180, 118), DryFountain.Ground);
        wishes.Area("coins", 200, 170, 860, 560).Says("Pell_L8_Coins");
        wishes.Collectable(Cogwheel, DryFountain.FountainCog).Hides(cog);
    }
}

/// <summary>Wishes, and a cogwheel among them.</summary>
internal sealed class DryFountain() : CloseUp(GardenLight.Court)
{
    private static readonly DryFountain View = new();
    public static Painting Ground { get; } = View.Background("dry-fountain-close-up");
    public static Painting FountainCog { get; } = View.Part("fountain-cog");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -400), new(180, 186, 184));
            using (var rim = Paths.Oval(new SKRect(60, 50, 1200, 840)))
                p.Form(rim, Marble, 14, 30);
            using (var well = Paths.Oval(new SKRect(150, 120, 1110, 770)))
            {
                p.Blend(well, new SKPoint(0, 120), new SKPoint(0, 770), new(112, 128, 130), new(164, 176, 168));
                p.Hollow(well, 90);
            }
            using (var moss = Paths.Oval(new SKRect(260, 520, 700, 740)))
                p.SoftFill(moss, Moss.Fade(0.6f), 30);
            var dice = p.Dice(Whole);
            for (var i = 0; i < 26; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var reach = 0.3f + i / 40f;
                p.Ball(630 + cos * 420 * reach, 460 + sin * 260 * reach, dice.Between(22, 31),
                    i % 3 == 0 ? Material.Steel.Lit(0.1f) : i % 3 == 1 ? Material.Copper : Material.Gilt);
            }
        });
        s.Apart("fountain-cog", p => p.Put(new Prop(CourtThings.Cogwheel) { Turn = 14 }, 640, 570, 240, Footing.Lying));
    }
}
