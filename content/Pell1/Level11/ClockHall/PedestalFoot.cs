using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Red beams like bars. Before them a key switch, behind them a card holder and a white plate.</summary>
internal sealed class PedestalFoot() : CloseUp(MuseumLight.Hall)
{
    internal static readonly SKRect Switch = new(90, 290, 330, 570), Plate = new(480, 80, 1180, 440), Holder = new(580, 520, 1080, 820);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, MuseumLight.Marble, 420, 290, 8, vary: 0.05f);
            p.Plate(Switch, Material.Steel, 30, 10);
            p.Ball(Switch.MidX, Switch.MidY, 74, Material.Steel.Lit(-0.2f));
            foreach (var turn in new[] { 0, 120, 240 })
                using (p.At(Switch.MidX, Switch.MidY, turn))
                    p.Fill(Paths.Rect(-9, -56, 18, 40), Tone.Shade, 5);
            p.Plate(Plate, new(new(244, 242, 240), Grain.None, Gloss: 0.2f), 12, 8);
            p.Form(Holder, Material.Brass, 12);
            p.Fill(Holder.Shrink(20), new(84, 58, 48), 6);
        });
        s.Apart("alarm-key-in-the-switch", p =>
        {
            using (p.At(Switch.MidX, Switch.MidY, 0, 1.25f))
                MuseumThings.AlarmKeyInLock(p);
        });
        s.Apart("names-on-the-plate", p =>
        {
            for (var i = 0; i < 3; i++)        // the names themselves are texts
                p.Line(Plate.Left + 90, Plate.Top + 118 + i * 104, Plate.Right - 90, Plate.Top + 118 + i * 104, new SKColor(200, 36, 44).Fade(0.45f), 4);
        });
        s.Apart("note-in-its-holder", p => p.Form(Holder.Shrink(18), Material.Parchment.Of(new(250, 242, 222)), 4));
        s.Apart("red-bars", p => p.Later(q =>
        {
            for (var i = 0; i < 6; i++)
            {
                using var beam = Paths.Parse($"M{480 + i * 146} -20L{470 + i * 150} 880");
                q.SoftLine(beam, new SKColor(255, 44, 62).Fade(0.6f), 40, 16);
                q.Line(beam, new(255, 170, 170), 7);
            }
            q.Fill(Whole, new SKColor(255, 30, 50).Fade(0.22f));      // what is red can't be seen in red light
        }));
    }
}
