using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A lighthouse, like ours. It is clockwork.</summary>
internal sealed class LampView() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile.Of(new(196, 214, 226)), 260, 190, 10, vary: 0.07f);
            p.Form(new SKRect(160, 770, 1100, 900), ClinicLight.Enamelled(new(226, 234, 240)), 20);
            Lamp(p, isLit: false);
            p.Keyhole(630, 712, 40, Material.Brass);
        });
        s.Apart("lamp-key", p => p.Put(ClinicItems.WindingKeyFromTheFront, 630, 790, 150, Footing.Free));
        s.Apart("lamp-lit", p =>
        {
            Lamp(p, isLit: true);
            p.Later(q =>
            {
                foreach (var outline in new[] { "M600 96L-200 -150L-200 340Z", "M660 96L1460 -150L1460 340Z" })
                    using (var beam = Paths.Parse(outline))
                        q.SoftFill(beam, ClinicLight.Red.Fade(0.3f), 22);
            });
        });
    }

    private static void Lamp(Painter p, bool isLit)
    {
        using (p.At(630, 770, 0, 3.9f))
            ClinicFittings.LighthouseLamp(p, isLit, hasKey: false);
    }
}
