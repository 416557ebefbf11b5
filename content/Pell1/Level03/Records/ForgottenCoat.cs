using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtForgottenCoat()
    {
        var coat = ZoomShot(27, records.Area("coat", 220, 330, 180, 320), ForgottenCoat.Ground);
        var twist = StepsIn(18, coat);
        var quarter = coat.Collectable(QuarterTurn, ForgottenCoat.Button).Hidden();
        var sewn = coat.Part(ForgottenCoat.SewnButton).Says(Line(36));
        twist.Click(sewn).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(quarter).Vanish(sewn));
    }
}

/// <summary>Three buttons of horn, and one of brass that was sewn on in a hurry.</summary>
internal sealed class ForgottenCoat() : CloseUp(QuayLight.Records)
{
    private static readonly SKPoint Place = new(690, 560);

    private static readonly ForgottenCoat View = new();
    public static Painting Ground { get; } = View.Background("coat");
    public static Painting SewnButton { get; } = View.Part("coat-sewn-button");
    public static Painting Button { get; } = View.Part("coat-button");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var wool = new Material(new(78, 98, 128), Grain.Cloth, 1.6f);
            p.Shape(Whole, wool.Lit(-0.1f));
            p.Drape("M-40 -40L760 -40C700 200 740 460 700 900L-40 900Z", wool, 60, "M160 -20C200 300 120 600 190 880",
                "M430 -20C390 300 460 560 410 880");
            p.Drape("M590 -40L1300 -40L1300 900L600 900C640 600 560 260 590 -40Z", wool.Lit(0.05f), 60,
                "M900 -20C940 260 870 600 920 880", "M1130 -20C1090 300 1160 560 1110 880");
            p.Form("M300 -40L600 -40L640 330L440 210Z", wool.Lit(-0.08f), 5, 12);
            foreach (var y in new[] { 170f, 365, 755 })
                p.Button(690, y, 52, new(new(92, 62, 48), Grain.Wood, 1, 0.7f, 0.4f));
            for (var i = 0; i < 5; i++)
                p.Line(Place.X - 12 + i * 6, Place.Y - 26, Place.X - 16 + i * 7, Place.Y + 34 + i * 5, new(216, 84, 66), 3.4f);
        });
        s.Apart("coat-sewn-button", p =>
        {
            p.Put(QuayProps.TurnButton(0.25f), Place.X, Place.Y + 54, 108, Footing.Lying);
            foreach (var turn in new[] { 38f, -38 })
                using (p.At(Place.X, Place.Y, turn))
                    p.Line(-26, 0, 26, 0, new(216, 84, 66), 7);
        });
        s.Apart("coat-button",
            p => p.Put(QuayProps.TurnButton(0.25f) with { Turn = 20 }, Place.X + 20, Place.Y + 84, 108, Footing.Lying));
    }
}
