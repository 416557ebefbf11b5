using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Four bars like teeth. A swallow sits at their left.</summary>
internal sealed class GateTeeth() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(16, 26, 50), new(40, 52, 78), new(16, 26, 50));
        for (var i = 0; i < 4; i++)
        {
            p.Form(new SKRect(-20, 20 + i * 218, 1280, 150 + i * 218), ClinicLight.Steel, 26);
            for (var tooth = 0; tooth < 6; tooth++)
                p.Form(Paths.Rect(70 + tooth * 208, 130 + i * 218, 110, 62), ClinicLight.Steel.Lit(0.14f), 12, upright: true);
        }
    });
}
