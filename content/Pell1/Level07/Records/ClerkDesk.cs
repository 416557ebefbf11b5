using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A clerk's desk: blotter, stamp, and a card in a sleeve.</summary>
internal sealed class ClerkDesk() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Mahogany.Lit(0.08f), 220, length: 3000);
            p.Form(new SKRect(230, 150, 1030, 730), Material.Leather.Of(new(52, 96, 82)), 24);
            p.Form(new SKRect(280, 200, 980, 680), Material.Parchment.Of(new(226, 222, 200)), 6);
            p.Put(RecordsRoom.Stamp, 1130, 420, 230, Footing.Lying);
            p.Put("pencil", 140, 640, 210, Footing.Lying);
            p.Later(q => q.Glow(300, 60, 560, new(255, 214, 130), 0.16f));
        });
        s.Apart("desk-row-card", p => p.Put(ClinicItems.RowCard with { Turn = -7 }, 620, 580, 300, Footing.Lying));
    }
}
