/*
 * Handles the small made bed, with the winding key hidden under its pillow. Bed opens a close view
 * in which a click on the pillow slides it away, uncovers the key for taking and removes the
 * pillow from the ward's picture too. SmallBed draws that view before a blurred copy of the ward,
 * with key and pillow as parts of their own.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Bed()
    {
        ward.Area("made bed", 846, 506, 210, 240).Says(Line(27));
        var bed = ZoomShot(15, ward.Area("small bed", 846, 506, 210, 240), SmallBed.Ground);
        bed.Greets(Line(27));
        var ironed = ward.Part(WardRoom.IronedPillow);
        var lift = StepsIn(15, bed);
        var key = bed.Collectable(WindingKey, SmallBed.BedKey).Hidden();
        var pillow = bed.Part(SmallBed.BedPillow);
        // The key appears in the first 0.1, still under the pillow, which slides down by 300 until
        // 0.6 and fades from 0.3.
        lift.Click(pillow).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(key, until: 0.1f)
                .Shift(pillow, 0, 300, 0, 0.6f).Vanish(pillow, 0.3f)).Hides(ironed);
    }
}

/// <summary>The only bed that is made. Somebody ironed the pillow.</summary>
internal sealed class SmallBed() : SmallSet(ClinicLight.Ward, centimetre: 13, above: 44, far: 170)
{
    private static readonly SmallBed View = new();
    public static Painting Ground { get; } = View.Background("small-bed");
    public static Painting BedKey { get; } = View.Part("bed-key");
    public static Painting BedPillow { get; } = View.Part("bed-pillow");

    protected override void Behind(Painter p) => p.Blurred(WardRoom.Ground, -1250, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Stones(ClinicLight.Slab.Of(new(92, 114, 140)), 0, 56, 30, 190, 190, 30);
        // The same tint rule and colours as in LampView, so both close views show one wall.
        set.Shape(c => c.Tiles(12, 7, new(0, -2, -34), new(16, 16, 2), (column, row) =>
            ClinicLight.Tile.Of(new SKColor(150, 174, 192).Lit((column * 5 + row * 3) % 7 * 0.03f - 0.1f))));
        set.Put(WardThings.SmallBed, 0, 56, -28);
        set.Put(Finds.Teddy, 25, 11, -10, turn: -24, nod: -20, scale: 0.72f);
        set.Shape(c =>
        {
            c.Block(ClinicLight.Enamelled(new(176, 190, 198)), new(62, 34, -16), new(34, 44, 30), 1.6f);
            c.Block(ClinicLight.Enamelled(new(196, 206, 210)), new(62, 11, -16), new(37, 3, 33), 1);
        });
        // The table top is 3 thick around 11, so its upper face lies at 9.5 and the lamp stands on
        // it at 9.4.
        set.Put(WardThings.Lighthouse(isLit: false), 60, 9.4f, -18);
        // Key and pillow share the same sideways place, -3, so the key comes to light just where
        // the pillow was.
        set.Apart("bed-key", Set.Lying(ClinicItems.WindingKey, 64), -3, 7.4f, -4);
        set.Apart("bed-pillow", WardThings.Pillow, -3, 9.8f, -8, turn: 3);
    }

    /// <summary>The lighthouse glows at its side, and over the foot comes the light of the kitchen.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(1270, 250, 560, ClinicLight.Red, 0.34f);
        using var kitchen = Paths.Polygon(new(1300, 480), new(1300, 900), new(380, 900), new(760, 560));
        p.SoftFill(kitchen, new SKColor(255, 184, 100).Fade(0.3f), 50);
    });
}
