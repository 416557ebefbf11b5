using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtWashing()
    {
        var flags = stairs.Part(StairsRoom.WashingOnTheLine);
        var coil = stairs.Part(StairsRoom.LineOnItsPeg).Hidden();
        var heap = stairs.Part(StairsRoom.WashingOnTheFloor).Says("Pell_L10_Heap").Hidden();
        var washing = ZoomShot(29, stairs.Area("washing", 745, 80, 710, 200), WashingView.Ground);
        var cut = StepsIn(29, washing);
        var line = washing.Collectable(WashingLine, WashingView.Line).Hidden();
        line.Hides(coil).Taken.Says(Line(43));
        var fallen = washing.Part(WashingView.Fallen).Hidden();
        var knot = washing.Part(WashingView.Knot);
        var socks = washing.Area("socks", 0, 150, 780, 420).Says("Pell_L10_Socks");
        cut.Drop(Shears, SKRectI.Create(820, 120, 300, 440)).Says(Line(42)).Sounds(PensionSounds.Snip)
            .Plays(0.9f, clip => clip.Show(line).Vanish(knot, 0.3f).Appear(fallen, 0.5f)).Hides(socks, flags)
            .Shows(heap, coil);
    }
}

/// <summary>Socks, and a knot as big as a bun.</summary>
internal sealed class WashingView() : CloseUp(PensionLight.Stairs)
{
    private static readonly WashingView View = new();
    public static Painting Ground { get; } = View.Background("washing-view");
    public static Painting Line { get; } = View.Part("washing-line-coil");
    public static Painting Knot { get; } = View.Part("washing-knot");
    public static Painting Fallen { get; } = View.Part("washing-fallen");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, new(new(146, 46, 62), Grain.Paper, 1, 0.7f), 210);
            p.Form(new SKRect(940, 90, 980, 220), Material.Brass, 10, upright: true);
            p.Ball(960, 230, 34, Material.Brass);
        });
        s.Apart("washing-line-coil", p => p.Put(PensionThings.WashingLine, 964, 500, 300, Footing.Hanging));
        s.Apart("washing-fallen", p => StairsRoom.Heap(p, 430, 900, 2.6f));
        s.Apart("washing-knot", p =>
        {
            StairsRoom.Line(p, -120, 950, 150, 2.2f);
            var cord = new SKColor(236, 222, 186);
            for (var i = 0; i < 5; i++)
                p.Strand($"M{870 + i * 20} {190 + i * 22}"
                    + $"C{860 + i * 12} {290 + i * 4} {1010 + i * 8} {320 - i * 8} {1040 - i * 14} {220 + i * 14}"
                    + $"C{1020 - i * 8} {140 + i * 10} {900 + i * 6} {130 + i * 12} {880 + i * 12} {240 + i * 10}",
                    cord.Lit(i % 2 * 0.12f - 0.08f), 25);
            p.Strand("M980 320C1000 400 960 460 990 540", cord, 24);
        });
    }
}
