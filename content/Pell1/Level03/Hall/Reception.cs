using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The drawer of the reception desk: a time card on a handle of brass.</summary>
internal sealed class Reception() : CloseUp(QuayLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Mahogany, new SKColor(48, 62, 104));
            p.Letter(new SKRect(250, 220, 470, 400), turn: -9, lines: 6);
            p.Put("paperclip", 1010, 320, 70, Footing.Lying);
            p.Put(new Prop("fountain-pen") { Turn = 24 }, 1000, 640, 170, Footing.Lying);
        });
        s.Apart("reception-handle", p => p.Put(QuayProps.TelegraphHandle with { Turn = 62 }, 640, 610, 330, Footing.Lying));
        s.Apart("reception-time-card", p => p.Put(QuayProps.TimeCard with { Turn = -7 }, 560, 500, 250, Footing.Lying));
    }
}
