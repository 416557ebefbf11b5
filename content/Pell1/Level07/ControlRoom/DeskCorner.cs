using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A corner of the desk. Something is kept warm.</summary>
internal sealed class DeskCorner() : CloseUp(ClinicLight.Control)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 560), Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-30, 540, 1290, 900), Material.Oak.Lit(0.04f), 12);
            p.Put(new Prop("teacup-without-handle"), 1040, 690, 130);
            p.Put(new Prop("pencil") { Turn = 30 }, 240, 790, 120, Footing.Lying);
        });
        s.Apart("desk-recorder", p => p.Put(ClinicItems.SleepRecorder, 620, 740, 350));
        s.Apart("desk-cosy", p => p.Put(ControlRoom.Cosy, 620, 756, 520));
    }
}
