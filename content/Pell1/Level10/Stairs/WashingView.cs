using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Socks, and a knot as big as a bun.</summary>
internal sealed class WashingView() : CloseUp(PensionLight.Stairs)
{
    private static readonly WashingView View = new();

    public static Painting Ground { get; } = View.Background("washing-view");
    public static Painting Line { get; } = View.Part("washing-line-coil", SKRectI.Create(776, 208, 384, 277));
    public static Painting Knot { get; } = View.Part("washing-knot", SKRectI.Create(-4, 94, 1063, 464));

    public static Painting Fallen { get; } = View.Part("washing-fallen", SKRectI.Create(60, 600, 760, 264));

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
                p.Strand($"M{870 + i * 20} {190 + i * 22}C{860 + i * 12} {290 + i * 4} {1010 + i * 8} {320 - i * 8} {1040 - i * 14} {220 + i * 14}C{1020 - i * 8} {140 + i * 10} {900 + i * 6} {130 + i * 12} {880 + i * 12} {240 + i * 10}", cord.Lit(i % 2 * 0.12f - 0.08f), 25);
            p.Strand("M980 320C1000 400 960 460 990 540", cord, 24);
        });
    }
}
