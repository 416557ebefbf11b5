using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>Boards with the stamps of ships. What they hide lies in straw.</summary>
internal sealed class ShipsCrate() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Lid = new(130, 90, 1130, 640);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, VillaMaterials.Wood, 130);
            p.Form(Lid.Shrink(-34) with { Bottom = 850 }, Material.Oak.Of(new(176, 126, 84)), 12);
            p.Planks(new SKRect(96, 670, 1164, 850), Material.Oak.Of(new(190, 138, 90)), 90);
            p.Fill(Lid, new(64, 40, 40));
            using (var straw = Paths.Box(Lid.Shrink(24), 60))
                p.Straw(straw, new(228, 188, 110), 96);
            p.Hollow(Lid, 60);
            // Something lay here.
            using (var nest = Paths.Oval(new SKRect(380, 220, 880, 560)))
                p.SoftFill(nest, Tone.Shade.Fade(0.5f), 40);
        });
        s.Apart("spanner-in-the-straw", p => p.Put(new Prop(VillaThings.Spanner) { Turn = 72 }, 660, 660, 400, Footing.Lying));
        s.Apart("key-in-the-straw", p => p.Put(new Prop(VillaThings.ArchiveKey) { Turn = -10 }, 600, 360, 140, Footing.Lying));
        s.Apart("crate-lid", p =>
        {
            HallThings.Crate(p, Lid);
            foreach (var x in new[] { 176f, 1084 })
                for (var i = 0; i < 4; i++)
                    p.Ball(x, 150 + i * 142, 11, Material.Iron);
            p.Form("M560 610L700 612L690 648L574 648Z", new(new(44, 26, 32), Grain.None), 2);
        });
        s.Apart("poker-below-the-lid", p => p.Put(new Prop(VillaThings.Poker) { Turn = 58 }, 770, 800, 520, Footing.Free));
    }
}
