using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The harbour itself. In the lower right corner burns the 9.</summary>
internal sealed class SeaChart() : CloseUp(QuayLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var sea = p.Frame(Whole, Material.Brass, 34);
            p.Blend(sea, new(44, 84, 156), new(32, 62, 130), new(24, 46, 106));
            HarbourChart.Lanes(p);
            var quay = HarbourChart.Ways.PlaceOf(HarbourChart.Quay);
            p.Form(new SKRect(quay.X + 32, quay.Y - 60, sea.Right, quay.Y + 66), Material.Brass.Lit(-0.06f), 6);
            p.Text("9", quay.X + 74, quay.Y + 34, 104, QuayMaterials.Neon);
            p.Later(q => q.Glow(quay.X + 70, quay.Y, 100, QuayMaterials.Neon, 0.5f));
            p.Hollow(sea, 26);
        });
        s.Apart("sea-chart-pencil", HarbourChart.Pencil);
    }
}
