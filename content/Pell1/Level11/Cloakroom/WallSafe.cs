using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A round black door without a number, worn bright in the middle.</summary>
internal sealed class WallSafe() : CloseUp(MuseumLight.Cloakroom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Iron.Of(new(104, 98, 118)));
            p.Rivets(Whole, 50, 18, Material.Steel);
            using var hole = Paths.Circle(630, 430, 360);
            p.Fill(hole, new(34, 28, 46));
            p.Hollow(hole, 90);
            using (p.Inside(hole))
                p.Form(Paths.Rect(250, 610, 760, 50), Material.Steel, 0);
        });
        s.Apart("safe-tip-box", p => p.Put(MuseumThings.TipBox, 630, 626, 300));
        s.Apart("safe-door", p =>
        {
            p.Ball(630, 430, 384, Material.Iron.Of(new(70, 66, 86)) with { Gloss = 0.6f });
            using (var rim = Paths.Circle(630, 430, 384))
                p.Raise(rim, 14);
            p.Hinge(new SKRect(236, 340, 316, 520), Material.Steel);
        });
        s.Apart("safe-knob", p =>
        {
            p.Ball(630, 430, 96, Material.Steel.Lit(0.2f));
            p.Form(Paths.Rect(606, 342, 48, 176), Material.Steel.Lit(0.05f), 20);
        });
        s.Apart("stethoscope-on-the-safe", p => p.Put(new Prop(MuseumThings.Stethoscope) { Turn = 8 }, 385, 560, 430, Footing.Hanging));
    }
}
