using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The biscuit tin from above. Under the last biscuits lies a layer of paper, and under that an album.</summary>
internal sealed class BiscuitTin() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKPoint Middle = new(630, 430);
    private static readonly BiscuitTin View = new();

    public static Painting Ground { get; } = View.Background("biscuit-tin");
    public static Painting Album { get; } = View.Part("biscuit-tin-album", SKRectI.Create(354, 209, 562, 454));
    public static Painting Paper { get; } = View.Part("biscuit-tin-paper", SKRectI.Create(275, 76, 718, 720));
    public static Painting Others { get; } = View.Part("biscuit-tin-others", SKRectI.Create(292, 94, 676, 670));
    public static Painting Biscuit { get; } = View.Part("biscuit-tin-biscuit", SKRectI.Create(485, 305, 264, 261));
    public static Painting Lid { get; } = View.Part("biscuit-tin-lid", SKRectI.Create(210, 18, 870, 846));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.PinkEnamel.Lit(-0.05f), depth: 0.5f);
            p.Hollow(Whole, 90, strength: 0.5f);
            Disc(p, 388, SurgeryMaterials.PinkEnamel.Lit(0.1f), 26);
            using var inside = Paths.Circle(Middle.X, Middle.Y, 356);
            p.Shape(inside, SurgeryMaterials.CreamEnamel.Lit(-0.2f));
            p.Hollow(inside, 70);
        });
        s.Apart("biscuit-tin-album", p => p.Put(Items.Album with { Turn = -7 }, Middle.X, 620, 380, Footing.Lying));
        s.Apart("biscuit-tin-paper", p =>
        {
            using var sheet = Paths.Make(b =>
            {
                b.AddPoly([.. Enumerable.Range(0, 72).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 72);
                    var reach = i % 2 == 0 ? 350 : 330;
                    return new SKPoint(Middle.X + cos * reach, Middle.Y + sin * reach);
                })], true);
            });
            p.Form(sheet, new Material(new(250, 244, 230), Grain.Paper, 1, 0.6f), 4, 8);
            foreach (var (x, y, size) in new[] { (480f, 360f, 5f), (700, 300, 7), (780, 520, 6), (560, 600, 5), (640, 470, 8), (420, 500, 4) })
                using (var crumb = Paths.Circle(x, y, size))
                    p.Form(crumb, new Material(new(212, 150, 84), Grain.Stone), 1, 2);
        });
        s.Apart("biscuit-tin-others", p =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + 0.3f);
                if (i != 4)
                    p.Put(Items.Biscuit with { Turn = i * 47 }, Middle.X + cos * 232, Middle.Y + sin * 232 + 92, 184, Footing.Hanging);
            }
        });
        s.Apart("biscuit-tin-biscuit", p => p.Put(Items.Biscuit, Middle.X - 20, Middle.Y + 110, 230, Footing.Hanging));
        s.Apart("biscuit-tin-lid", p =>
        {
            Disc(p, 400, SurgeryMaterials.CreamEnamel, 30);
            using (var ring = Paths.Circle(Middle.X, Middle.Y, 330))
                p.Line(ring, SurgeryMaterials.PinkEnamel.Color, 14);
            p.Engrave("game-icons:hearts", Middle.X, Middle.Y - 130, 150, new(206, 96, 116), depth: 0);
            p.Knob(Middle.X, Middle.Y + 40, 52, SurgeryMaterials.Chrome);
        });
    }

    private static void Disc(Painter p, float radius, Material m, float off)
    {
        using var disc = Paths.Circle(Middle.X, Middle.Y, radius);
        p.Form(disc, m, 10, off);
    }
}
