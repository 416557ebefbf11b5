using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>All pages were photographed. Plate by plate they stand in their slots.</summary>
internal sealed class PlatesView() : CloseUp(LibraryLight.Darkroom)
{
    /// <summary>The drawer with the wheels.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(190, 230, 880, 450);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, LibraryLight.Copper.Lit(-0.2f));
            p.Panel(new SKRect(60, -90, 1200, 190), LibraryLight.Copper.Lit(-0.04f), 18);
            p.Panel(new SKRect(60, 720, 1200, 960), LibraryLight.Copper.Lit(-0.04f), 18);
            var r = SKRect.Create(Lock.Location, Lock.Size);
            p.Fill(r, new(34, 18, 30), 14);
            p.Hollow(r, 60, 14);
            for (var i = 0; i < 3; i++)
            {
                var plate = Paths.Rect(230 + i * 210, 270, 180, 330);
                p.Plate(plate, new(new(206, 222, 230), Grain.None, Gloss: 0.4f), 6, 5);
                for (var line = 0; line < 7; line++)
                    p.Line(plate.Left + 24, plate.Top + 50 + line * 32, plate.Right - 24 - line % 3 * 20, plate.Top + 50 + line * 32, new SKColor(40, 50, 70).Fade(0.55f), 7);
                p.Text($"{i + 1}", plate.MidX, plate.Bottom - 20, 56, new(150, 40, 44));
            }
            p.Form(new SKRect(170, 580, 1090, 700), LibraryLight.Copper.Lit(0.12f), 10);
            for (var i = 0; i < 4; i++)
            {
                p.Plate(Paths.Rect(270 + i * 210, 612, 100, 56), Material.Brass, 8, 4);
                p.Text($"{i + 1}", 320 + i * 210, 656, 44, new(70, 40, 40));
            }
        });
        s.Apart("foot-in-slot-four", p => p.Put(LibraryThings.BellFoot, 960, 590, 130, Footing.Free));
        s.Apart("lock-on-the-plates", p => DarkroomThings.PlateLock(p, SKRect.Create(Lock.Location, Lock.Size), PlateKeypad.Code));
        s.Apart("plate-wheels-as-found", p => DarkroomThings.PlateLock(p, SKRect.Create(Lock.Location, Lock.Size)));
    }
}
