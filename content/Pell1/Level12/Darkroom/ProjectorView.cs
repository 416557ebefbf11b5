using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>An empty tube, two sockets, two clamps, and a bed of glass with six frames.</summary>
internal sealed class ProjectorView() : CloseUp(LibraryLight.Darkroom)
{
    public static readonly SKRectI Tube = SKRectI.Create(60, 130, 260, 240), RoundSocket = SKRectI.Create(430, 90, 170, 220), LongSocket = SKRectI.Create(640, 90, 170, 220),
        Clamps = SKRectI.Create(850, 120, 190, 190), Switch = SKRectI.Create(1080, 110, 130, 230), Bed = SKRectI.Create(120, 480, 1020, 310);

    private static readonly Material Copper = LibraryLight.Copper, Iron = Material.Iron.Lit(0.18f);
    private static readonly SKColor Warm = new(255, 214, 140);

    /// <summary>In six frames, one of which stays empty.</summary>
    public static SKRectI StripPlace(int number) => SKRectI.Create(Bed.Left + 26 + (number == 0 ? 0 : number + 1) * 170, Bed.Top + 8, 125, 306);

    protected override void Arrange(Scenery s)
    {
        foreach (var (i, strip) in new[] { 3, 0, 4, 1, 2 }.Index())
            s.Apart($"strip-{i}", p => p.Put(DarkPhoto.Strip(strip, 0.2f), StripPlace(i).Left + 59, StripPlace(i).Top + 286, 276, Footing.Lying));
        s.OnBack(p =>
        {
            LibraryGrounds.Darkroom(p);
            p.Form("M300 50L1236 50L1236 410L300 410Z", LibraryLight.Enamel.Of(new(206, 88, 72)), 20, 16);
            p.Form("M320 80L320 390L240 360L240 120Z", Copper, 10, 8);
            p.Form("M244 110L244 370L90 350L90 130Z", Iron, 10, 8);
            p.Fill(Paths.Oval(new SKRect(56, 138, 138, 344)), Tone.Shade);
            p.Line(Paths.Oval(new SKRect(56, 138, 138, 344)), Iron.Color.Lit(0.2f), 10);
            p.MetalRing(366, 330, 26, 16, Material.Brass);
            p.Ball(366, 330, 17, new(new(120, 40, 36), Grain.None, Gloss: 0.8f));
            Socket(p, RoundSocket, isRound: true);
            Socket(p, LongSocket, isRound: false);
            var clamps = SKRect.Create(Clamps.Location, Clamps.Size);
            p.Plate(clamps, LibraryLight.Enamel, 14, 5);
            foreach (var x in new[] { clamps.Left + 46, clamps.Right - 46 })
            {
                p.Screw(x, clamps.Top + 50, 20, Material.Brass, x);
                p.Form(Paths.Rect(x - 16, clamps.Top + 92, 32, 64), Material.Brass, 6, upright: true);
            }
            p.Form(new SKRect(-20, 440, 1280, 900), Material.Walnut.Lit(0.06f), 10);
            var bed = SKRect.Create(Bed.Location, Bed.Size);
            p.Plate(bed.Shrink(-26), Iron, 18, 8);
            p.Blend(bed, new(90, 70, 78), new(146, 116, 120));
            for (var i = 1; i < 6; i++)
                p.Line(bed.Left + i * 170, bed.Top, bed.Left + i * 170, bed.Bottom, Iron.Color, 9);
            p.Sink(bed, 8);
        });
        s.Apart("lens-in-the-tube", p =>
        {
            p.Form(Paths.Oval(new SKRect(30, 116, 160, 366)), Material.Brass, 9, 10);
            using var glass = Paths.Oval(new SKRect(52, 146, 140, 336));
            p.Blend(glass, new(60, 150), new(140, 336), new(214, 244, 246), new(90, 144, 168), new(180, 224, 232));
            p.Line(Paths.Parse("M74 250C70 210 78 186 92 170"), SKColors.White, 9);
        });
        s.Apart("round-lamp-in-its-socket", p => p.Put(LibraryThings.RoundLamp, 515, 292, 190, Footing.Free));
        s.Apart("long-lamp-in-its-socket", p => p.Put(LibraryThings.LongLamp, 725, 292, 214, Footing.Free));
        s.Apart("wire-in-the-clamps", p => p.Strand("M896 230C900 330 990 330 994 230", new(226, 178, 70), 15));
        s.Apart("glass-glows", p =>
        {
            using var bed = Paths.Box(SKRect.Create(Bed.Location, Bed.Size));
            p.Blend(bed, new(0, 480), new(0, 790), new(255, 246, 220), new(255, 226, 176));
            p.Shining(bed);
            for (var i = 1; i < 6; i++)
                p.Line(120 + i * 170, 480, 120 + i * 170, 790, Iron.Color, 9);
            p.Later(q => q.Glow(630, 630, 560, Warm, 0.3f));
        });
        s.Apart("switch-on", p => p.Lever(SKRect.Create(Switch.Location, Switch.Size), isUp: false));
        s.Apart("switch-off", p => p.Lever(SKRect.Create(Switch.Location, Switch.Size), isUp: true));
        s.Apart("old-lamp-glows", p => Shine(p, Paths.Circle(366, 330, 16), 110, 0.5f));
        s.Apart("clamps-hum", p =>
        {
            using var wire = Paths.Parse("M900 246C904 326 986 326 990 246");
            p.Line(wire, new(255, 240, 190), 7);
            p.Later(q => q.Glow(945, 290, 110, Warm, 0.5f));
        });
        s.Apart("round-lamp-glows", p => Shine(p, Paths.Circle(515, 168, 60), 190, 0.7f));
        s.Apart("long-lamp-glows", p => Shine(p, Paths.Box(new SKRect(700, 82, 750, 241), 25), 190, 0.7f));
        s.Apart("photo-taken-up", p =>
        {
            ThreeFriends.Draw(p, 388, 480, 484);
            p.Shining(Paths.Box(new SKRect(388, 480, 872, 790)));
        });
        s.Apart("photo-in-small", p =>
        {
            p.Plate(new SKRect(434, 92, 834, 356), Material.Parchment, 6, 5);
            ThreeFriends.Draw(p, 446, 104, 376);
        });
    }

    private static void Socket(Painter p, SKRectI place, bool isRound)
    {
        var r = SKRect.Create(place.Location, place.Size);
        p.Fill(r, new(50, 26, 34), 20);
        p.Hollow(r, 26, 20);
        using (var outline = isRound ? Paths.Circle(r.MidX, r.Top + 76, 56) : Paths.Box(Paths.Rect(r.MidX - 30, r.Top + 14, 60, 140), 28))
            p.Line(outline, new SKColor(255, 196, 170).Fade(0.5f), 5);
        p.Form(Paths.Rect(r.MidX - 36, r.Bottom - 50, 72, 46), Material.Brass, 8, upright: true);
    }

    /// <summary>A lamp that was glass becomes light, brightest where its wire is.</summary>
    private static void Shine(Painter p, SKPath glass, float reach, float strength)
    {
        using (glass)
        {
            var b = glass.Bounds;
            p.Fill(glass, new SKColor(255, 206, 120).Fade(0.75f));
            using (p.Inside(glass))
                p.SoftFill(Paths.Oval(b.Shrink(b.Width * 0.2f)), new SKColor(255, 250, 226), b.Width * 0.12f);
            p.Shining(glass, 0.8f);
            p.Later(q => q.Glow(b.MidX, b.MidY, reach, Warm, strength));
        }
    }
}
