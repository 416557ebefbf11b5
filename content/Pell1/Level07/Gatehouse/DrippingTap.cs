using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>One drop a second, all night.</summary>
internal sealed class DrippingTap() : CloseUp(ClinicLight.Gatehouse)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Form(new SKRect(120, 640, 1140, 900), Material.Granite.Of(new(176, 188, 186)), 40);
            using (var basin = Paths.Oval(new SKRect(220, 650, 1040, 830)))
            {
                p.Fill(basin, new(58, 76, 88));
                p.Hollow(basin, 40);
            }
            GatehouseRoom.Tap(p, 470, 250, 3);
            p.Put(GatehouseRoom.Soap, 1010, 700, 110);
        });
        s.Apart("tap-drop", p => GatehouseRoom.Drop(p, 686, 460, 60));
        s.Apart("tap-wool", p =>
        {
            var wool = new SKColor(150, 160, 176);
            p.Strand("M686 440C668 520 704 600 680 730", wool, 20);
            foreach (var y in new[] { 404f, 424 })
                p.Strand($"M630 {y}C660 {y + 22} 710 {y + 22} 744 {y}", wool, 20);
            p.Strand("M640 430C600 470 590 520 616 560", wool, 15);
        });
    }
}
