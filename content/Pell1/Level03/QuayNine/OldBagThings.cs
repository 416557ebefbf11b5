using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>What Grandfather packed, for every weather and for burglars. Four pieces are his tickler, apart.</summary>
internal static class OldBagThings
{
    private static readonly Material Brass = Material.Brass;

    private static readonly SKColor[] Plumes = [new(232, 96, 78), new(244, 190, 92), new(96, 176, 170)];

    public static Prop Grip { get; } = new Figure(new SKRect(0, 0, 90, 120), p =>
    {
        p.Form("M14 8L78 4C74 30 62 50 58 74L52 114L12 108C18 78 6 40 14 8Z", Material.Mahogany, 5, 5);
        foreach (var y in new[] { 34f, 78 })
            p.Screw(38, y, 7, Brass);
    });

    public static Prop Barrel { get; } = new Figure(new SKRect(0, 0, 190, 60), p =>
    {
        p.Form(Paths.Rect(4, 12, 150, 36), Brass, 12);
        foreach (var x in new[] { 30f, 78, 126 })
            p.Form(Paths.Rect(x, 8, 12, 44), Brass.Lit(0.1f), 4, upright: true);
        p.Form("M150 14L186 4L186 56L150 46Z", Brass.Lit(0.04f), 3, 3);
    });

    public static Prop Spring { get; } = new Figure(new SKRect(0, 0, 150, 56), p =>
    {
        for (var i = 0; i < 9; i++)
            using (var coil = Paths.Oval(new SKRect(4 + i * 14, 4, 30 + i * 14, 52)))
            {
                p.Line(coil, Tone.Shade.Fade(0.5f), 8);
                p.Line(coil, Material.Steel.Color.Lit(0.1f), 5);
            }
    });

    public static Prop Feathers { get; } = new(new Figure(new SKRect(0, 0, 130, 130), p =>
    {
        for (var i = 0; i < 3; i++)
            using (p.At(24, 112, 12 + i * 26))
            {
                p.Form("M-3 0C-26 -40 -20 -90 4 -112C24 -86 24 -40 3 0Z", new(Plumes[i], Grain.Cloth), 2, 3);
                p.Line(0, 4, 2, -100, new SKColor(250, 240, 220).Fade(0.8f), 2.4f);
                for (var y = -20; y > -96; y -= 14)
                    p.Line(0, y, 13, y - 12, Plumes[i].Lit(-0.4f).Fade(0.6f), 1.8f);
            }
        p.Ball(22, 114, 13, Brass);
    })) { Relief = 0.4f };

    /// <summary>The tickler in one piece: it makes watchmen sit down and laugh.</summary>
    public static Prop Tickler { get; } = new Figure(new SKRect(0, 0, 330, 220), p =>
    {
        p.Put(Feathers with { Turn = 62 }, 262, 130, 130, Footing.Free);
        p.Put(Grip, 62, 200, 128, Footing.Free);
        p.Put(Barrel, 126, 106, 70, Footing.Free);
        p.Ball(46, 66, 16, Brass.Lit(0.1f));
        using var guard = Paths.Parse("M86 108C84 148 124 148 122 108");
        p.Line(guard, Brass.Color, 7);
    });

    public static Prop Strap { get; } = new Figure(new SKRect(0, 0, 160, 120), p =>
    {
        var leather = Material.Leather.Lit(0.06f);
        for (var i = 0; i < 4; i++)
        {
            using var ring = Paths.Oval(new SKRect(8 + i * 11, 10 + i * 9, 116 - i * 11, 112 - i * 9));
            p.Line(ring, leather.Color.Lit(-0.6f), 13);
            p.Line(ring, leather.Color.Lit(i * 0.05f), 8);
        }
        p.Form("M104 44L150 52L152 82L108 78Z", leather, 3, 4);
        p.MetalRing(138, 66, 20, 13, Brass);
    });

    public static Prop Glass { get; } = new Figure(new SKRect(0, 0, 210, 130), p =>
    {
        p.Form("M112 58L200 50C208 54 208 76 200 80L112 72Z", Material.Mahogany, 4, 5);
        p.MetalRing(62, 65, 60, 48, Brass);
        using var lens = Paths.Circle(62, 65, 48);
        p.Fill(lens, new SKColor(196, 226, 234).Fade(0.7f));
        p.Hollow(lens, 8, 0.5f);
        using (p.Inside(lens))
            p.SoftLine(Paths.Parse("M28 62C30 38 48 28 66 28"), SKColors.White.Fade(0.9f), 8, 3);
    });

    public static Prop Lock { get; } = Padlocks.Heavy(Brass);

    public static Prop Sandwich { get; } = new Figure(new SKRect(0, 0, 150, 100), p =>
    {
        var crust = new Material(new(196, 130, 70), Grain.Stone, 0.4f);
        p.Form("M6 84L76 10L146 84Z", new(new(240, 222, 184), Grain.Plaster), 3, 5);
        p.Form("M4 78L148 78L146 96L8 96Z", crust, 5, 3);
        p.Line(Paths.Parse("M8 74C24 66 36 80 52 72C68 66 84 80 100 72C116 66 130 80 144 74"), new(112, 160, 70), 8);
        p.Line(16, 68, 136, 68, new(214, 92, 70), 6);
    });

    public static IReadOnlyList<(string Name, Prop Thing)> All { get; } =
        [("grip", Grip), ("barrel", Barrel), ("spring", Spring), ("feathers", Feathers), ("strap", Strap), ("glass", Glass),
            ("lock", Lock), ("sandwich", Sandwich)];
}
