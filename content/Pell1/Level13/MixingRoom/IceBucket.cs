using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtIceBucket()
    {
        var siphon = mixing.Part(MixingRoom.SodaInBucket);
        var bucket = ZoomShot(29, mixing.Area("ice bucket", 1386, 680, 150, 160).Says(Line(33)).Until(script.Errands, "Pell_L13_OnlyIce"), IceBucket.Ground);
        bucket.Rest("on ice").Says("Pell_L13_OnIce");
        bucket.Collectable(SodaWater, IceBucket.Soda).Hides(siphon);
    }
}

/// <summary>A siphon on ice. The skull is there to keep people from drinking it.</summary>
internal sealed class IceBucket() : SmallSet(LabLight.MixingRoom, centimetre: 14, above: 24, far: 120)
{
    private static readonly IceBucket View = new();
    public static Painting Ground { get; } = View.Background("ice-bucket");
    public static Painting Soda { get; } = View.Part("soda-on-ice");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1450, 700);

    protected override void Build(Set set)
    {
        set.Stones(MixingFurniture.FloorTile, 0, 20, -6, 130, 90, 20);
        set.Put(MixingFurniture.IceBucket, -2, 20, 0, scale: 1.1f);
        set.Put(Finds.Champagne, -31, 20, -10, turn: 20, scale: 0.9f);
        set.Put(Finds.Lemon, 26, 20, 8, turn: 20);
        set.Put(Finds.Kiwi, 33, 20, -4);
        set.Apart("soda-on-ice", new(c =>
        {
            using (c.At(0, 0, 0, -10, -8, 12, 1.25f))
                c.Put(LabThings.SodaWater);
        }), -4, -6, 1);
    }
}
