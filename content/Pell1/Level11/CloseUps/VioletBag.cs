using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11.CloseUps;

/// <summary>On its clasp five umbrellas without handles, and two stumps.</summary>
internal sealed class VioletBag() : CloseUp(MuseumLight.Cloakroom)
{
    internal static readonly SKPoint[] Stumps = [new(470, 720), new(790, 720)];

    protected override void Arrange(Scenery s)
    {
        var leather = Material.Leather.Of(new(134, 84, 176));
        s.OnBack(p =>
        {
            p.Shape(Whole, leather);
            p.Fill(new SKRect(80, 60, 1180, 420), new(46, 26, 56), 20);
            p.Hollow(new SKRect(80, 60, 1180, 420), 50, 20);
            p.Form(new SKRect(-20, 400, 1280, 900), leather.Lit(0.04f), 14);
            Clasp(p);
        });
        s.Apart("bag-stethoscope", p =>
        {
            using var inside = Paths.Box(new SKRect(0, 0, 1260, 404));
            using (p.Inside(inside))
                p.Put(new Prop(MuseumThings.Stethoscope) { Turn = -30 }, 630, 520, 440, Footing.Free);
        });
        s.Apart("bag-lid", p =>
        {
            p.Form(new SKRect(-20, -20, 1280, 404), leather.Lit(0.1f), 24);
            p.Form(new SKRect(-20, 330, 1280, 404), Material.Brass, 12);
        });
        s.Apart("knob-for-down", p => p.Put(MuseumThings.Knob, Stumps[0].X, Stumps[0].Y + 50, 170, Footing.Free));
        s.Apart("knob-for-up", p => p.Put(MuseumThings.Knob, Stumps[1].X, Stumps[1].Y + 50, 170, Footing.Free));
    }

    /// <summary>Who has lost their handles can only be told apart by the stand.</summary>
    internal static void Clasp(Painter p)
    {
        p.Plate(new SKRect(280, 440, 980, 840), Material.Brass, 34, 10);
        for (var i = 0; i < 5; i++)
            using (p.At(430 + i * 100, 530, 0, 0.62f))
                p.Engrave(Paths.Parse("M0 84C-7 60 -18 10 -17 -50C-10 -60 10 -60 17 -50C18 10 7 60 0 84Z"), 0, 0, 1, new(104, 66, 40), 0, 3);
        for (var i = 0; i < 2; i++)
        {
            p.Ball(Stumps[i].X, Stumps[i].Y, 36, Material.Steel.Lit(-0.2f));
            using (p.At(Stumps[i].X + (i == 0 ? -110 : 110), Stumps[i].Y, i == 0 ? 180 : 0))
                p.Fill(Paths.Parse("M0 -38L30 4L11 4L11 38L-11 38L-11 4L-30 4Z"), new(104, 66, 40));
        }
    }
}
