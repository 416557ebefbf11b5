/*
 * Paints the picnic in one back layer, from the floor up through cloth, food, glass and book, and
 * keeps the corkscrew as a part of its own. Within the back layer later strokes cover earlier
 * ones, so the order of the calls is the order of the things.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12.CloseUps;

/// <summary>Cheese under glass, a book face down, and a corkscrew. Somebody meant to come back.</summary>
internal sealed class Picnic() : CloseUp(LibraryLight.Stacks)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Oak.Lit(-0.2f));
            // Tiles are 98 by 90 on a pitch of 104 by 98, so the darker oak beneath shows as
            // joints of 6 and 8. Odd rows shift by 52, half a pitch, and shades alternate between
            // -0.16 and -0.04.
            for (var row = 0; row < 9; row++)
                for (var i = 0; i < 13; i++)
                    p.Form(Paths.Rect(i * 104 - 40 + row % 2 * 52, row * 98 - 10, 98, 90), Material.Oak.Lit((i + row) % 2 * 0.12f - 0.16f), 26);
            p.Drape("M90 130C400 70 860 70 1170 130C1220 340 1190 560 1200 760C860 820 400 820 60 760C80 560 40 340 90 130Z", Material.Linen.Of(new(240, 230, 212)), 30,
                "M300 110C260 320 340 560 290 790", "M700 92C740 320 660 560 720 800", "M1010 110C980 330 1050 560 1000 780");
            for (var i = 0; i < 6; i++)
                p.SoftLine(Paths.Parse($"M{150 + i * 190} 110C{130 + i * 196} 340 {160 + i * 190} 560 {130 + i * 196} 780"), new SKColor(204, 64, 54).Fade(0.5f), 30, 2);
            p.Put("cheese-wedge", 340, 470, 200, Footing.Standing);
            p.Put("grapes", 470, 690, 170, Footing.Standing);
            using var dome = Paths.Parse("M180 480C180 240 260 170 340 170C420 170 500 240 500 480Z");
            p.Fill(dome, new SKColor(214, 236, 244).Fade(0.22f));
            p.Line(dome, SKColors.White.Fade(0.75f), 6);
            p.Ball(340, 160, 18, new(new(214, 236, 244), Grain.None, Gloss: 0.8f));
            using (p.At(980, 590, -14))
            {
                // Drawn about the spine at x = 0. The covers end 6 above the lower edge of the
                // pages, which therefore peep out under them.
                p.Form("M-150 -96L0 -122L150 -96L150 110L0 90L-150 110Z", Material.Parchment, 4, 12);
                p.Form("M-156 -104L0 -132L0 84L-156 104Z", new(new(44, 104, 112), Grain.Leather), 6, 4);
                p.Form("M156 -104L0 -132L0 84L156 104Z", new(new(34, 84, 96), Grain.Leather), 6, 4);
                p.Engrave("game-icons:bee", 78, -16, 76, Material.Brass.Color, depth: 2);
            }
        });
        s.Apart("corkscrew-in-the-basket", p => p.Put(LibraryThings.Corkscrew with { Turn = -28 }, 690, 520, 290, Footing.Lying));
    }
}
