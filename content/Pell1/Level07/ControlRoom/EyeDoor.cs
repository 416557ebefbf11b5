using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>It looks back.</summary>
internal sealed class EyeDoor() : CloseUp(ClinicLight.Control)
{
    /// <summary>Pictures from wide awake, 0, to fast asleep.</summary>
    public const int Lids = 8;

    public static readonly SKRectI Slot = SKRectI.Create(420, 560, 420, 90), Axle = SKRectI.Create(880, 520, 240, 220);

    /// <summary>The handle turns about the axle that it sits on.</summary>
    public static Vector2 HandleAxle(Painting handle) => new((Axle.MidX - handle.Place.X) / (float)handle.Width, 1 - (Axle.MidY - handle.Place.Y) / (float)handle.Height);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var door = ClinicLight.Enamelled(new(92, 142, 142));
            p.Shape(Whole, door);
            p.Panel(new SKRect(60, 40, 1200, 520), door.Lit(0.06f), 20);
            p.Plate(SKRect.Create(Slot.Left, Slot.Top, Slot.Width, Slot.Height), Material.Brass, 20, 8);
            p.Fill(SKRect.Create(Slot.Left + 40, Slot.Top + 34, Slot.Width - 80, 22), Tone.Shade, 8);
            p.Ball(Axle.MidX, Axle.MidY, 66, Material.Brass.Lit(-0.1f));
            p.Form(Paths.Rect(Axle.MidX - 17, Axle.MidY - 17, 34, 34), ClinicLight.Steel.Lit(0.3f), 3);
            p.Plate(new SKRect(110, 580, 310, 800), Material.Brass.Lit(-0.1f), 20, 8);
        });
        for (var lid = 0; lid <= Lids; lid++)
        {
            var share = lid / (float)Lids;
            s.Apart($"eye-lid-{lid}", p => ClinicFittings.Eye(p, 630, 280, 440, share));
        }
        s.Apart("door-roll", p =>
        {
            using var below = Paths.Box(new SKRect(300, Slot.Top + 44, 980, 860));
            using (p.Inside(below))
                p.Put(ClinicItems.MusicRoll, 630, 770, 230, Footing.Hanging);
        });
        s.Apart("door-handle", p => p.Put(ClinicItems.Handle, Axle.MidX + 92, Axle.MidY + 53, 250, Footing.Hanging));
        s.Apart("door-latch", p =>
        {
            p.Form(new SKRect(130, 650, 420, 712), ClinicLight.Steel.Lit(0.16f), 26);
            p.Ball(164, 681, 42, Material.Brass.Lit(0.1f));
        });
        s.Apart("door-notes", p =>
        {
            foreach (var (x, y, size) in new[] { (930f, 420f, 90f), (1040, 300, 120), (1130, 160, 80) })
                p.Print("game-icons:musical-notes", x, y, size, new SKColor(255, 236, 180));
            p.Shining(Paths.Box(new SKRect(860, 90, 1210, 490)));
            p.Later(q => q.Glow(1040, 300, 190, new(255, 226, 150), 0.3f));
        });
    }
}
