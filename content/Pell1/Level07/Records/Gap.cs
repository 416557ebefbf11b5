using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What the shelf has hidden: a card on a hook.</summary>
internal sealed class Gap() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Steel.Of(new(110, 122, 126)), 2);
            p.Row(new SKRect(80, 60, 420, 360), 0.7f);
            p.Row(new SKRect(860, 470, 1180, 790), 0.8f);
            p.Hook(640, 440, 46);
        });
        s.Apart("gap-column-card", p =>
        {
            p.Strand("M640 486C610 520 580 540 566 580", new(214, 178, 110), 8);
            p.Put(ClinicItems.ColumnCard with { Turn = 6 }, 690, 770, 250, Footing.Hanging);
        });
    }
}
