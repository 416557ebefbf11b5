using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The rack: three empty bays, a loose socket, a monitor that lists travellers, and a printer for slips.</summary>
internal sealed class Rack() : CloseUp(QuayLight.Computers)
{
    public static readonly SKRect Screen = new(640, 70, 1170, 470);

    private static readonly Material Metal = new(new(62, 70, 90), Grain.Metal, 1, 0.4f, 0.2f);

    public static SKRect Bay(int number) => Paths.Rect(90, 80 + number * 150, 460, 122);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Whole.Shrink(-20), Metal, 0, 6);
            for (var i = 0; i < 3; i++)
            {
                p.Plate(Bay(i).Shrink(-12), Metal.Lit(0.15f), 12, 4);
                p.Fill(Bay(i), new(16, 18, 32), 8);
                p.Hollow(Bay(i), 24);
                p.Form(Paths.Rect(Bay(i).Right - 52, Bay(i).MidY - 26, 26, 52), Material.Brass.Lit(-0.3f), 4);
            }
            p.Plate(Paths.Rect(90, 560, 210, 210), Metal.Lit(0.1f), 18, 5);
            using (var socket = Paths.Circle(195, 665, 62))
            {
                p.Fill(socket, Tone.Shade);
                p.Hollow(socket, 16);
            }
            foreach (var x in new[] { 170f, 220 })
                p.Ball(x, 665, 11, Material.Brass);
            p.Plate(Screen.Shrink(-30), Metal.Lit(-0.3f), 30, 8);
            Glass(p, new(24, 60, 74), new(14, 36, 52));
            p.Plate(new SKRect(640, 560, 1170, 790), Material.Steel.Of(new(96, 112, 130)), 22, 8);
            p.Fill(new SKRect(720, 610, 1090, 640), Tone.Shade, 12);
            p.Ball(1120, 750, 13, new(new(96, 232, 226), Grain.None));
        });
        s.Apart("rack-cable", p =>
        {
            p.Strand("M195 665C260 800 420 700 480 880", new(44, 44, 60), 26);
            p.Ball(195, 665, 62, new(new(54, 54, 74), Grain.None, Gloss: 0.4f));
            p.Ball(195, 665, 34, new(new(74, 74, 98), Grain.None, Gloss: 0.4f));
        });
        for (var i = 0; i < 3; i++)
        {
            var bay = Bay(i);
            s.Apart($"rack-disk-{i + 1}", p => p.Put(QuayProps.HardDisk, bay.MidX - 20, bay.Bottom - 6, 108, Footing.Lying));
        }
        s.Apart("rack-screen-on", p =>
        {
            Glass(p, new(40, 128, 132), new(20, 78, 92));
            p.Later(q => q.Glow(Screen.MidX, Screen.MidY, 380, new(90, 220, 226), 0.2f));
        });
        s.Apart("chosen-name", p => p.Fill(Paths.Rect(818, 212, 166, 62), new SKColor(214, 104, 48), 14));
        s.Apart("print-button", p =>
        {
            var key = Paths.Rect(Screen.MidX - 110, 408, 220, 54);
            p.Plate(key, new(new(214, 104, 48), Grain.None, Gloss: 0.4f), 26, 4);
            p.Engrave("game-icons:scroll-unfurled", key.MidX, key.MidY, 42, new(255, 240, 210), 0, 1);
            using var whole = Paths.Box(key, 26);
            p.Shining(whole, 0.5f);
        });
        s.Apart("rack-slip", p =>
        {
            p.Form("M760 622L1050 622L1062 830L1040 818L1018 834L990 820L960 836L930 820L900 834L870 818L840 834L810 820L780 834L752 822Z", Material.Parchment.Of(new(240, 236, 222)), 3, 14);
            QuayProps.Writing(p, new SKRect(790, 660, 1020, 800), 5, 7);
        });
        s.Apart("rack-door", p =>
        {
            var door = new SKRect(40, 30, 1220, 830);
            using var glass = Paths.Box(door, 12);
            p.Blend(glass, new SKPoint(door.Left, door.Top), new SKPoint(door.Right, door.Bottom), new(190, 224, 246, 120), new(190, 224, 246, 46), new(190, 224, 246, 92));
            foreach (var edge in new[] { door with { Right = door.Left + 34 }, door with { Left = door.Right - 34 }, door with { Bottom = door.Top + 34 }, door with { Top = door.Bottom - 34 } })
                p.Form(edge, Metal.Lit(0.2f), 6, upright: edge.Height > edge.Width);
            var plate = new SKRect(540, 330, 760, 520);
            p.Plate(plate, Material.Steel, 16, 7);
            for (var i = 0; i < 4; i++)
                p.Form(Paths.Rect(plate.Left + 22 + i * 46, plate.Top + 60, 38, 70), Material.Brass, 8);
        });
    }

    private static void Glass(Painter p, SKColor top, SKColor foot)
    {
        using var glass = Paths.Box(Screen, 24);
        p.Blend(glass, new SKPoint(0, Screen.Top), new SKPoint(0, Screen.Bottom), top, foot);
        p.Shining(glass, 0.8f);
        p.Hollow(glass, 26, 0.6f);
    }
}
