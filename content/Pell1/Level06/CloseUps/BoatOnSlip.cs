/*
 * Paints the boat on its slip in layers that share one set of pixel coordinates. OnBack draws sky,
 * slip, rollers, boat and winch, and each Apart adds a named layer: shine, rope, cover, knots and
 * crank. The knots come after the cover because they lie on it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06.CloseUps;

/// <summary>Knots like fists, dry rollers, and a winch with an empty square.</summary>
internal sealed class BoatOnSlip() : CloseUp(DesertLight.Evening)
{
    /// <summary>
    /// Centre of the winch. The drum, its square and the crank layer are placed from it, but the
    /// iron housing behind them has its own numbers and has to be moved by hand.
    /// </summary>
    public const float WinchX = 1040, WinchY = 620;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(170, 130, 168), new(236, 186, 166), new(250, 216, 176));
            using (var towers = Paths.Parse("M-10 470L30 190L120 150L170 -10L420 -10L450 170L540 240L580 470ZM860 470L890 250L960 200L990 20L1150 -10L1200 180L1280 240L1280 470Z"))
                p.Blend(towers, new SKPoint(0, 0), new SKPoint(0, 470), new(196, 124, 120), new(160, 100, 116));
            p.Blend(new SKRect(0, 460, 1260, 860), new(214, 168, 146), new(150, 106, 120));
            p.Line(-20, 720, 1280, 790, new(84, 52, 66), 44);
            p.Line(-20, 712, 1280, 782, Material.Oak.Color.Lit(0.1f), 29);
            // Each roller is 170 further right and 9 lower, which follows the beam: that falls 70
            // over 1300, or about 9.2 for each step. The shine layer repeats both steps, so change
            // the two loops together.
            for (var i = 0; i < 5; i++)
                p.Form(Paths.Rect(70 + i * 170, 650 + i * 9, 64, 120), Material.Steel.Of(new(164, 132, 132)), 26, upright: true);
            p.Put(new Prop(RiverBoat.Bare) { Flip = true }, 430, 700, 330, Footing.Free);
            p.Form(Paths.Rect(930, 480, 220, 290), Material.Iron.Of(new(126, 94, 108)), 24);
            p.Ball(WinchX, WinchY, 84, Material.Steel);
            // Drawn after the drum, or the drum would cover it; 24 is half of its side of 48,
            // which centres it.
            p.Fill(Paths.Rect(WinchX - 24, WinchY - 24, 48, 48), Tone.Shade, 5);
        });
        s.Apart("slip-shine", p =>
        {
            for (var i = 0; i < 5; i++)
            {
                // The streak begins 18 inside the roller's left edge, and runs from 672 to 750 on
                // a roller that reaches from 650 to 770.
                p.SoftLine(Paths.Parse($"M{88 + i * 170} {672 + i * 9}L{88 + i * 170} {750 + i * 9}"), new SKColor(255, 248, 214), 15, 4);
                p.Ball(110 + i * 170, 766 + i * 9, 9, new(new(250, 236, 190), Grain.None));
            }
        });
        s.Apart("slip-rope", p =>
        {
            p.Strand("M700 420C780 470 880 480 950 560", new(206, 156, 96), 25);
            p.Ball(812, 476, 40, new(new(214, 164, 102), Grain.Cloth));
            p.Strand("M784 460C800 500 830 500 842 462", new(190, 140, 84), 15);
        });
        s.Apart("slip-cover", p =>
            p.Drape("M-30 420C80 250 360 200 620 240C760 270 880 320 930 380C860 470 820 500 760 510C680 470 620 560 520 520C420 490 360 580 240 530C120 500 60 560 -30 530Z", new(new(232, 218, 190), Grain.Cloth, 2), 24,
                "M120 300C150 400 140 460 130 520", "M380 240C420 360 400 440 390 520", "M640 250C680 340 660 420 640 500"));
        s.Apart("slip-knots", p =>
        {
            foreach (var x in new[] { 180f, 430, 690 })
            {
                // The rope starts lower away from the middle, as the cover slopes down there: at y
                // 240 for x 430, but 265 for 180 and 266 for 690.
                p.Strand($"M{x} {240 + MathF.Abs(x - 430) * 0.1f}C{x + 40} 360 {x + 30} 520 {x - 20} 690", new(196, 146, 84), 25);
                p.Ball(x + 26, 430, 48, new(new(214, 164, 102), Grain.Cloth));
                p.Strand($"M{x - 12} 414C{x + 10} 460 {x + 44} 460 {x + 66} 414", new(180, 130, 76), 17);
                p.Strand($"M{x + 20} 386C{x - 4} 420 {x + 10} 470 {x + 40} 474", new(180, 130, 76), 13);
            }
        });
        s.Apart("slip-crank", p => p.Put(new Prop(DesertThings.Crank), WinchX + 110, WinchY + 190, 250, Footing.Free));
    }
}
