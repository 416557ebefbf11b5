using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A steel box: nine signs on its lid, and the film of April in it.</summary>
internal sealed class SteelBox() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Steel.Of(new(96, 106, 112)));
            p.Plate(new SKRect(130, 40, 1130, 820), ClinicLight.Steel, 40, 14);
            var inside = new SKRect(210, 120, 1050, 740);
            p.Shape(inside, Material.Velvet.Of(new(48, 84, 88)), 16);
            p.Hollow(inside, 60, 16);
        });
        s.Apart("box-film", p => p.Put(ClinicItems.Film, 630, 650, 430, Footing.Lying));
        s.Apart("box-lid", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), SignsBoard.Mixed));
        s.Apart("box-lid-solved", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), ClinicItems.Signs));
    }
}
