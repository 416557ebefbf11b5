using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCapRack(Place inside, Thing hanging)
    {
        var rack = ZoomShot(5, inside.Area("cap rack", 335, 265, 245, 255), CapRack.Ground);
        var undo = StepsIn(9, rack);
        var bare = inside.Part(PassageRoom.BareWheel).PartOf(rack.Trigger).Hidden();
        var held = rack.Part(CapRack.Wheel).Says(Line(14));
        var wheel = rack.Collectable(Wheel, CapRack.Wheel).Hidden().Hides(hanging, bare);
        var caps = rack.Part(CapRack.Caps).Says(Line(14));
        undo.Drop(Spanner, SKRectI.Create(510, 310, 240, 240)).Says(Line(14)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(caps, 0.2f)).Hides(held, hanging).Shows(wheel, bare)
            .Completed.Says("Pell_L3_Caps");
    }
}

/// <summary>A ship's wheel on which three caps hang, held by one big nut.</summary>
internal sealed class CapRack() : SmallSet(QuayLight.Passage, centimetre: 10.4f, above: 4, far: 170)
{
    private static readonly CapRack View = new();
    public static Painting Ground { get; } = View.Background("cap-rack");
    public static Painting Wheel { get; } = View.Part("cap-rack-wheel");
    public static Painting Caps { get; } = View.Part("cap-rack-caps");

    /// <summary>The wheel with its caps, from its middle, for the wall of the passage.</summary>
    public static Sculpture Hung { get; } = new(c =>
    {
        OnItsAxle(c);
        Hang(c);
    });

    /// <summary>The same without its nut and caps.</summary>
    public static Sculpture Bare { get; } = new(OnItsAxle);

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(168, 162, 128)));

    protected override void Build(Set set)
    {
        set.Shape(c => QuaySets.Wainscot(c, 14));
        set.Shape(c =>
        {
            c.Block(Material.Steel.Lit(-0.3f), new(0, 0, 0.8f), new(17, 8, 1.6f), 0.4f);
            foreach (var side in new[] { -1, 1 })
                c.Screw(new(side * 6, 0, 1.7f), 1.2f);
            c.Block(Material.Steel, new(0, 0, 5), new(3.4f, 3.4f, 10), 0.2f);
        });
        set.Apart("cap-rack-wheel", QuayThings.ShipsWheel, 0, 0, 5, roll: 8);
        set.Apart("cap-rack-caps", new(Hang), 0, 0, 0);
    }

    private static void OnItsAxle(Clay c)
    {
        using (c.At(0, 0, 5, roll: 8))
            c.Put(QuayThings.ShipsWheel);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Material.Brass.Lit(-0.2f), "M0 3L9 3L8 0L3 -1L3 -8L0 -8Z", 0.4f);
    }

    private static void Hang(Clay c)
    {
        using (c.At(0, 0, 9, roll: 12, scale: 2))
            c.Cut(Material.Steel.Lit(0.1f), Makings.Hexagon, 2, 0.3f);
        // Each is put over a handle.
        foreach (var (handle, roll) in new[] { (-82f, -68f), (8, 8), (98, 74) })
            using (c.At(MathF.Sin(handle * MathF.PI / 180) * 31, -MathF.Cos(handle * MathF.PI / 180) * 31, 17, 0, 8, roll, 1.08f))
                c.Put(QuayThings.Cap);
    }
}
