using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A coat, and behind it a handle that lies on a song.</summary>
internal sealed class LockerInside() : CloseUp(ClinicLight.Control)
{
    /// <summary>The lock on its door.</summary>
    public static readonly SKRect Plate = new(380, 300, 880, 640);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, ClinicLight.Mint.Lit(-0.1f), 130);
            p.Form(new SKRect(150, 90, 1110, 116), Material.Brass, 8);
        });
        s.Apart("locker-song", p => p.Put(ClinicItems.SongSheet with { Turn = -8 }, 640, 770, 330, Footing.Lying));
        s.Apart("locker-handle", p => p.Put(ClinicItems.Handle, 650, 690, 190, Footing.Lying));
        s.Apart("locker-coat", p => p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 630, 850, 780, Footing.Hanging));
        s.Apart("locker-coat-aside", p =>
        {
            using (p.In(SKMatrix.CreateScaleTranslation(0.56f, 1, 962, 0)))
                p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 0, 850, 780, Footing.Hanging);
        });
        s.Apart("locker-door", p =>
        {
            var door = new SKRect(60, -30, 1200, 900);
            p.Form(door, ClinicLight.Mint, 10, upright: true);
            p.Panel(door.Shrink(60), ClinicLight.Mint.Lit(0.05f), 22, upright: true);
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(420, 100 + i * 38, 420, 14), Tone.Shade, 6);
            p.Copy(FaceKeypad.Front, 312, 262, 0.5f);
        });
    }
}
