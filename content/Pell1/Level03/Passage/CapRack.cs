using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCapRack(Place inside, Thing hanging)
    {
        var rack = ZoomShot(5, inside.Area("cap rack", 200, 225, 315, 290), CapRack.Ground);
        var undo = StepsIn(9, rack);
        var held = rack.Part(CapRack.Wheel);
        var wheel = rack.Collectable(Wheel, CapRack.Wheel).Hidden().Hides(hanging);
        var caps = rack.Part(CapRack.Caps);
        undo.Drop(Spanner, SKRectI.Create(510, 310, 240, 240)).Says(Line(14)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(caps, 0.2f)).Hides(held).Shows(wheel);
    }
}

/// <summary>A ship's wheel on which three caps hang, held by one big nut.</summary>
internal sealed class CapRack() : CloseUp(QuayLight.Passage)
{
    private static readonly CapRack View = new();
    public static Painting Ground { get; } = View.Background("cap-rack");
    public static Painting Wheel { get; } = View.Part("cap-rack-wheel");
    public static Painting Caps { get; } = View.Part("cap-rack-caps");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(58, 96, 78)), 210, upright: true, length: 3000);
            p.Ball(630, 430, 60, Material.Brass.Lit(-0.2f));
            p.Ball(630, 430, 26, Material.Steel);
        });
        s.Apart("cap-rack-wheel", p => p.Put(QuayProps.ShipsWheel, 630, 820, 780, Footing.Hanging));
        s.Apart("cap-rack-caps", p =>
        {
            p.Nut(630, 430, 66, Material.Steel);
            foreach (var (x, y, turn) in new[] { (450f, 190f, -12f), (850, 250, 10), (660, 690, 3) })
                using (p.At(x, y, turn, 1.5f))
                    QuayProps.Cap(p);
        });
    }
}
