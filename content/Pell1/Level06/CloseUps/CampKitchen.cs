/*
 * Paints the fire and the cooking things of the camp. OnBack draws the ground, the kettle on its
 * poles, the stones, the flames and a shadow on the left. Two named layers then go over that
 * shadow, the fat before the pan, so that the pan covers it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06.CloseUps;

/// <summary>A fire, a kettle, and a pan upside down.</summary>
internal sealed class CampKitchen() : CloseUp(DesertLight.Evening)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(222, 184, 166), new(196, 150, 140), new(150, 108, 124));
            var dice = p.Dice(Whole);
            for (var i = 0; i < 70; i++)
                p.Ball(dice.Between(0, 1260), dice.Between(300, 860), dice.Between(4, 13), new(new SKColor(186, 140, 132).Lit(dice.Between(-0.2f, 0.2f)), Grain.None));
            foreach (var x in new[] { 690f, 1150 })
                p.Line(x, 560, 920, -30, Material.Iron.Color, 22);
            p.Line(920, -20, 920, 130, Material.Iron.Color, 9);
            p.Put("teapot", 920, 370, 260, Footing.Free);
            // Half a wave of the sine bends the row towards the viewer: y is 566 at the first
            // stone, about 622 at the fourth and 567 at the last.
            for (var i = 0; i < 7; i++)
                p.Ball(700 + i * 74, 566 + MathF.Sin(i * 0.52f) * 56, 60, Material.Sandstone.Of(new(176, 140, 140)));
            // Put off until after the direct drawing, so that the glow falls on kettle and stones
            // too.
            p.Later(q =>
            {
                q.Glow(920, 490, 380, new(255, 150, 70), 0.6f);
                // The outline is 46 high, so a factor of 4.4 makes the middle flame about 202
                // tall, with its tip near y 338.
                foreach (var (x, height) in new[] { (850f, 3.2f), (920, 4.4f), (990, 3) })
                    using (var flame = Paths.Parse("M0 0C-14 -6 -12 -22 -4 -32C-2 -24 2 -28 2 -46C14 -30 16 -10 0 0Z", x, 540, height))
                        q.Fill(flame, new SKColor(255, 206, 110).Fade(0.9f));
            });
            using var place = Paths.Oval(new SKRect(140, 640, 600, 760));
            p.SoftFill(place, Tone.Shade.Fade(0.4f), 16);
            p.Put("fork-and-knife", 640, 800, 120, Footing.Lying);
        });
        s.Apart("kitchen-fat", p => p.Put(new Prop(DesertThings.Fat), 370, 720, 210));
        s.Apart("kitchen-pan", p =>
        {
            // The handle goes first, so that the pan's side covers the end where they meet.
            p.Form("M560 660L800 716C816 722 810 746 794 744L548 702Z", Material.Oak.Lit(0.1f), 7, 12);
            using var pan = Paths.Parse("M120 716L170 500C190 446 550 446 570 500L620 716C580 752 160 752 120 716Z");
            p.Form(pan, Material.Iron.Of(new(104, 98, 118)), 10, 20);
            p.SoftLine(Paths.Parse("M220 520C300 484 440 484 500 508"), SKColors.White.Fade(0.35f), 26, 10);
        });
    }
}
