/*
 * Paints iron steps under a lawn sky, with a brake wheel above them, and hands crank, goose and
 * plate to Apart as pieces with names. The goose has three poses and the plate two states, each
 * painted whole rather than as a change to another. Brake anchors the wheel, its square hole and
 * the crank.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A goose with a red collar on iron steps, and behind her the brake with an empty square.</summary>
internal sealed class GooseSteps() : CloseUp(VillaLight.Garden)
{
    public static readonly SKPoint Brake = new(900, 330);

    private static readonly Material Iron = Material.Iron.Of(new(122, 118, 160));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Lawn(Whole, 470);
            foreach (var (from, to) in new[] { (330f, 210f), (1010, 1130) })
                p.Line(from, -20, to, 640, Iron.Color, 40);
            for (var i = 0; i < 2; i++)
            {
                p.Line(322 - i * 40, i * 260, 1060 + i * 50, 260 + i * 260, Iron.Color.Lit(-0.25f), 18);
                p.Line(1018 + i * 40, i * 260, 270 - i * 50, 260 + i * 260, Iron.Color.Lit(-0.15f), 18);
            }
            // Each lower step is 60 wider at both sides and a little lighter. The steps are 64
            // high but only 62 apart, so they overlap by 2 and no lawn shows between them.
            for (var i = 0; i < 3; i++)
                p.Form(Paths.Rect(240 - i * 60, 560 + i * 62, 820 + i * 120, 64), Iron.Lit(0.06f * i), 8);
            p.Line(Brake.X, Brake.Y, Brake.X, -20, Iron.Color.Lit(0.1f), 26);
            p.Ball(Brake.X, Brake.Y, 130, Material.Iron.Of(new(164, 82, 100)));
            using (var ring = Paths.Circle(Brake.X, Brake.Y, 104))
                p.Line(ring, Iron.Color.Lit(0.3f), 9);
            p.Ball(Brake.X, Brake.Y, 54, Material.Steel);
            // The hole is 42 wide, and the 21 taken off on either side centres it on the hub.
            p.Fill(Paths.Rect(Brake.X - 21, Brake.Y - 21, 42, 42), Tone.Shade, 4);
        });
        s.Apart("crank-on-the-brake", p => p.Put(new Prop(VillaThings.Crank), Brake.X + 93, Brake.Y + 40, 156, Footing.Free));
        s.Apart("goose-at-home", p => p.Put(new Prop(Geese.Sitting), 700, 640, 400));
        s.Apart("goose-hisses", p => p.Put(new Prop(Geese.Hissing), 720, 640, 378));
        s.Apart("empty-plate", p => VillaThings.PlateOnGround(p, 330, 770, 250, isFull: false));
        s.Apart("full-plate", p => VillaThings.PlateOnGround(p, 330, 770, 250, isFull: true));
        s.Apart("goose-eats", p => p.Put(new Prop(Geese.Eating), 196, 770, 250));
    }
}
