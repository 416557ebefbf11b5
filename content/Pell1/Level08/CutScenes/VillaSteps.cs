/*
 * Paints the villa scene in layers: a back with sky, firs, villa, steps and ferns, and separate
 * parts for the mist and for Velmira with the monkey. Furnish lays them out and calls Villa before
 * the steps, so that the steps cover its foot. The villa's walls end at y = 520, where the
 * farthest step begins.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08.CutScenes;

/// <summary>Steps in the mist. When it opens there is a villa, and one amber window.</summary>
internal sealed class VillaSteps : OpenAir
{
    protected override Finish Finish { get; } = new(new SKColor(26, 32, 66), Contrast: 0.22f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(180, 186, 204), new(146, 154, 178));
        s.Lamp(1180, 260, 500, new(255, 214, 140), 0.4f, reach: 700, size: 60);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(128, 146, 178), new(190, 196, 208), new(226, 210, 196));
            p.Firs(-40, 1960, 640, 320, new(128, 148, 164), p.Dice(Whole, 1));
            Villa(p);
            // The steps are painted from far to near, so each covers the edge of the one behind.
            for (var i = 15; i >= 0; i--)
            {
                var near = (15 - i) / 15f;
                // The square crowds the far steps together: the first two lie about 2 apart, the
                // last two about 67. The width grows from 260 to 1510 and y from 520 to 1040.
                var (width, y) = (260 + near * near * 1250, 520 + near * near * 520);
                p.Form(Paths.Rect(1000 - width / 2, y, width, 24 + near * 58), Slate.Of(new SKColor(150, 164, 176).Mix(new(96, 116, 134), near)), 4);
            }
            foreach (var (x, y, size) in new[] { (640f, 720f, 130f), (1400, 730, 140), (420, 860, 210), (1600, 880, 220) })
                p.FernAt(x, y, size, Fern.Lit(-0.15f), 9);
        });
        s.Apart("steps-mist", p =>
        {
            var mist = new SKRect(-40, -40, 1960, 640);
            // Dense above and clear at the lower edge, so it covers the villa while the nearest
            // steps stay in sight.
            p.Blend(mist, new SKColor(206, 212, 218), new SKColor(214, 218, 222).Fade(0.97f), new SKColor(220, 222, 222).Fade(0));
            p.Mist(new SKRect(-200, 100, 2100, 700), 0.7f);
        });
        s.Apart("steps-velmira", p =>
        {
            p.WalkingAway(Cast.Velmira, 900, 980, 480);
            p.Put(new Prop(Monkey.Sitting()), 966, 640, 128, Footing.Free);
        });
        s.Apart("steps-monkey-points", p =>
        {
            // Velmira has the same numbers as in the part above, so a change from one to the other
            // moves the monkey and not her. Keep both lines equal.
            p.WalkingAway(Cast.Velmira, 900, 980, 480);
            p.Put(new Prop(Monkey.Asking(gaze: Gaze.Up)) { Flip = true, Turn = -8 }, 976, 640, 128, Footing.Free);
        });
    }

    /// <summary>White, two towers, many windows. One is lit.</summary>
    private static void Villa(Painter p)
    {
        var wall = new Material(new(202, 204, 214), Grain.Plaster);
        foreach (var (x, top, width) in new[] { (790f, 240f, 420f), (740, 170, 110), (1150, 190, 110) })
        {
            p.Form(Paths.Rect(x, top, width, 520 - top), wall.Lit(width > 200 ? 0 : 0.08f), 4);
            // The width tells the house from its towers: over 200 gets a flat-topped roof, the
            // others a point. The tower at 740 has its tip at (795, 60).
            p.Form(width > 200 ? $"M{x - 20} {top + 6}L{x + 70} {top - 74}L{x + width - 70} {top - 74}L{x + width + 20} {top + 6}Z" : $"M{x - 14} {top + 6}L{x + width / 2} {top - 110}L{x + width + 14} {top + 6}Z", Slate.Of(new(84, 92, 122)), 4, 6);
        }
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 5; i++)
                p.Form(Paths.Rect(874 + i * 54, 282 + row * 106, 32, 62), Enamel(new(76, 88, 118)), 12);
        foreach (var x in new[] { 778f, 1188 })
            p.Form(Paths.Rect(x, 250, 34, 56), Enamel(new(76, 88, 118)), 14);
        // This repeats the right tower's window from the loop above, and the glow is centred on it
        // at (1205, 278). Move one and the others must follow.
        using var lit = Paths.Box(Paths.Rect(1188, 250, 34, 56), 14);
        p.Fill(lit, new(255, 204, 110));
        p.Shining(lit);
        p.Later(q =>
        {
            q.Glow(1205, 278, 190, new(255, 176, 80), 0.7f);
            q.Glow(1205, 278, 36, new(255, 224, 150), 0.9f);
        });
    }
}
