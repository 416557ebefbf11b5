using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtPianoLegs(ZoomShot seized)
    {
        var (piano, lifted) = (yard.Part(YardRoom.Piano), yard.Part(YardRoom.PianoInTheAir).Hidden());
        TapDecoration(lifted.Says("Pell_L3_Hangs"), ShakeEffect.ShakeRotation, QuaySounds.PianoHangs);
        var idle = yard.Area("lever of the empty hook", 440, 640, 120, 160).Says(Line(1)).Refuses("Pell_L3_StrapFirst", Strap);
        var lever = yard.Area("crane lever", 440, 640, 120, 160).Hidden();
        var legs = ZoomShot(1, yard.Area("piano before the door", 1060, 560, 410, 260), PianoLegs.Ground);
        legs.Area(PianoLegs.Hook).Says(Line(1));
        var strapped = legs.Part(PianoLegs.Strap).Hidden();
        StepsIn(2, legs).Drop(Strap, SKRectI.Create(180, 160, 900, 500)).Says(Line(0)).Refuses(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(strapped)).Hides(legs, idle).Shows(lever).ThenCloses(1.2f)
            .Completed.Says("Pell_L3_Strapped");
        StepsOn(6, yard.Group("crane")).Click(lever).Sounds(QuaySounds.PianoRises)
            .Plays(2.6f, clip => clip.Vanish(piano, 0.2f, 1.4f).Appear(lifted, 1.2f, 2.4f))
            .Hides(lever).Shows(seized).Completed.Says(Line(3));
    }
}

/// <summary>A grand piano from near. Above it hangs an empty hook.</summary>
internal sealed class PianoLegs() : SmallSet(QuayLight.Yard, centimetre: 5.5f, above: 14, far: 330)
{
    private const float Street = 64, Turned = 40;

    private static readonly PianoLegs View = new();
    public static Painting Ground { get; } = View.Background("piano-legs");
    public static Painting Strap { get; } = View.Part("piano-legs-strap");
    public static Painting Hook { get; } = View.Detail("piano-legs-hook");

    protected override void Behind(Painter p) => p.Blurred(YardRoom.Ground, -1420, -590, 1.6f, 5);

    protected override void Build(Set set)
    {
        set.Shape(QuaySets.Cobbles(Street, 2));
        set.Put(GrandPiano.Whole, 0, Street, 0, Turned);
        set.Named("piano-legs-hook", new(c =>
        {
            c.Chain(Material.Steel, 2, new(0, -40, 0), new(0, -16, 0));
            c.Block(new(new(214, 156, 66), Grain.Metal, 1, 0.4f, 0.4f), new(0, -11, 0), new(11, 12, 8), 1.6f);
            c.Bend(Material.Iron.Lit(0.2f), 1.6f, 1.3f, 0, new(0, -5, 0), new(0, 0, 0), new(5, 4, 0), new(3, 10, 0),
                new(-3, 10, 0), new(-5, 5, 0));
        }), 4, -46, 0);
        set.Put(Furniture.Stool, -84, Street, 62, 20);
        set.Apart("piano-legs-strap", new(c =>
        {
            var leather = new Material(new(178, 106, 62), Grain.Leather, 1, 0.6f, 0.2f);
            // The piano is narrow on the right.
            foreach (var (x, z, deep) in new[] { (-36f, 0f, 98f), (34, 17, 66) })
            {
                c.Rod(leather, 1.6f, 1.6f, 0, new(4, -38, 0), new(x, -29, z));
                c.Block(leather, new(x, -11, z), new(6, 38, deep), 1);
                c.Block(leather, new(x, -11, z), new(8, 33, deep - 5), 1, cut: true);
                c.Block(Material.Brass, new(x, -8, z + deep / 2), new(9, 8, 2), 0.8f);
            }
        }), 0, 0, 0, Turned);
    }
}
