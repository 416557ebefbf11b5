using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// A white stone bed on wheels. A stone girl with plaits sleeps in it, her face turned away. Only the ribbon in her plait is
/// cloth, and
/// somebody must bind it anew each year.
/// </summary>
internal static class StoneBed
{
    private static readonly SKColor Ribbon = new(246, 196, 60);

    private static readonly Material Hair = Marble.Of(new(206, 198, 188));

    public static Figure Asleep { get; } = new(new SKRect(0, 0, 420, 292), p =>
    {
        var (cool, white) = (Marble.Of(new(224, 230, 230)), Marble.Of(new(246, 246, 240)));
        p.Blend(Paths.Rect(24, 240, 376, 48), new(44, 46, 66), new(112, 116, 128));      // the shade below it
        foreach (var x in new[] { 74f, 344 })
        {
            p.Ball(x, 266, 25, Marble.Lit(-0.3f));
            using var wheel = Paths.Circle(x, 266, 25);
            p.Raise(wheel, 4);
            p.Ball(x, 266, 9, Material.Iron);
        }
        // The head of the bed: a full moon half risen.
        p.Form("M276 190L276 74C276 -18 412 -18 412 74L412 250L276 250Z", cool, 5, 4);
        using (var moon = Paths.Circle(344, 66, 44))
        {
            p.Shape(moon, Marble.Lit(0.12f));
            p.Sink(moon, 4);
        }
        p.Form(Paths.Rect(2, 120, 26, 132), cool, 8);
        p.Ball(15, 112, 15, Marble);
        // Pillow, and the back of her head.
        p.Form("M262 140C254 108 300 100 340 104C384 100 410 112 404 142C408 170 380 178 338 176C296 178 264 168 262 140Z",
            cool.Lit(0.2f), 5, 4);
        // Shoulder and neck, then the back of her head: the parting runs down to where both plaits begin.
        p.Form("M258 168C264 138 292 132 314 140C336 134 362 142 366 168Z", white.Lit(-0.05f), 4, 3);
        using (var head = Paths.Parse("M316 66C344 66 356 88 354 110C352 134 338 148 316 148C294 148 280 134 278 110"
            + "C276 88 288 66 316 66Z"))
        {
            p.Form(head, Hair, 4, 5);
            using (p.Inside(head))
                foreach (var side in new[] { -1, 1 })
                    for (var i = 0; i < 8; i++)
                        p.Line(Paths.Parse($"M316 {67 + i * 9}"
                            + $"Q{316 + side * (46 - i * 3)} {74 + i * 9} {316 + side * (28 - i)} {146 - i}"),
                            new SKColor(120, 112, 112).Fade(0.55f), 1.5f);
            p.Line(316, 66, 316, 140, new SKColor(250, 246, 236), 2.6f);
        }
        // An ear that has heard everything.
        using (var ear = Paths.Oval(Paths.Rect(274, 104, 12, 19)))
            p.Form(ear, white, 2, 2);
        Plait(p, 346, 134, 6, 8);
        // A hill of a blanket.
        p.Drape("M18 190C20 140 60 124 104 128C150 96 214 98 262 116C300 124 322 140 320 164C322 180 316 190 310 200L18 200Z",
            white, 8, "M70 134C90 150 84 176 92 196", "M130 118C160 140 150 176 164 196", "M206 106C226 134 222 170 236 196",
            "M270 122C282 146 280 172 290 196");
        using (p.At(24, 158))
            for (var toe = 0; toe < 4; toe++)
                p.Ball(-4 + toe * 1.5f, toe * 8, 6.5f - toe * 0.6f, Marble);
        p.Form(Paths.Rect(14, 188, 392, 62), white.Lit(-0.04f), 6);
        for (var i = 0; i < 5; i++)
        {
            var panel = Paths.Rect(32 + i * 74, 198, 62, 42);
            p.Sink(panel, 3, 4);
            p.Star(panel.MidX, panel.MidY, 12, new(176, 184, 186));
        }
        // A plait that hangs over the edge, with a real ribbon.
        Plait(p, 291, 126, 9, 0.2f);
        p.Form("M292 220L270 208L274 232ZM292 220L314 208L312 232Z", Enamel(Ribbon), 2, 2);
        p.Strand("M290 222C284 236 288 244 280 252M294 222C300 236 296 246 304 254", Ribbon, 5);
        foreach (var (x, y, size) in new[] { (24f, 236f, 70f), (330, 240, 80), (380, 20, 40), (130, 244, 60) })
            using (var moss = Paths.Oval(Paths.Rect(x, y, size, 14)))
                p.SoftFill(moss, Moss.Fade(0.6f), 5);
        p.MetalRing(4, 224, 17, 10, Material.Iron.Lit(0.2f));
    });

    private static void Plait(Painter p, float x, float y, int links, float lean)
    {
        for (var i = 0; i < links; i++)
            foreach (var side in new[] { -1, 1 })
                using (var strand = Paths.Oval(Paths.Rect(x + i * lean + side * 5 - 9, y + i * 10, 18, 14)))
                    p.Form(strand, Hair.Lit(side * 0.06f), 2, 1);
    }
}
