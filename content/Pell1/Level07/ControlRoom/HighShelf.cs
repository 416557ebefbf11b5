using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A dusty shelf with a box of cards. One sticks out.</summary>
internal sealed class HighShelf() : CloseUp(ClinicLight.Control)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-20, 700, 1280, 760), Material.Oak, 8);
            p.Row(new SKRect(70, 250, 420, 700), 0.8f);
            p.Dust(new SKRect(0, 660, 1260, 705));
        });
        s.Apart("shelf-card", p => p.Put(ClinicItems.SecondCard with { Turn = -14 }, 830, 430, 230, Footing.Hanging));
        s.Apart("shelf-box", p => ControlRoom.CardBox(p, new SKRect(520, 400, 1080, 704)));
    }
}
