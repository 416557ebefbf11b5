using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtCoatStand()
    {
        var (wound, hanging) = (laboratory.Part(LaboratoryRoom.ScarfWound), laboratory.Part(LaboratoryRoom.ScarfHangs).Hidden());
        var coats = ZoomShot(32, laboratory.Area("coat stand", 1440, 270, 140, 540).SaysAfterwards("Pell_L16_Coats"), CoatsView.Ground).Stays();
        var unwind = StepsIn(23, coats);
        var dill = coats.Collectable(Dill, CoatsView.DillOnTheTray).Hidden();
        var (scarf, stripes) = (coats.Part(CoatsView.WoundScarf), coats.Part(CoatsView.NineStripes).Hidden());
        unwind.Click(scarf).Sounds(HouseSounds.Cloth)
            .Plays(1.3f, clip => clip.Shift(scarf, 14, -10, until: 0.2f).Shift(scarf, -14, -18, 0.2f, 0.4f).Shift(scarf, 20, -40, 0.4f, 0.7f).Vanish(scarf, 0.5f, 0.8f).Appear(dill, 0.5f, 0.8f).Appear(stripes, 0.7f, 1.2f))
            .Hides(wound).Shows(hanging).Started.Says(Line(42));
    }
}

/// <summary>A coat for the garden, a hat, an umbrella that has never seen rain here, and a scarf for a man of three metres.</summary>
internal sealed class CoatsView() : SmallSet(LabLight.Cabin, centimetre: 6.1f, above: 4, far: 430)
{
    private const float Floor = 98, At = -8;

    private static readonly CoatsView View = new();
    public static Painting Ground { get; } = View.Background("coats-view");
    public static Painting DillOnTheTray { get; } = View.Part("dill-on-the-tray");
    public static Painting WoundScarf { get; } = View.Part("wound-scarf");
    public static Painting NineStripes { get; } = View.Part("nine-stripes");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 1480, 520, 2);

    protected override void Build(Set set)
    {
        set.Wall(LabFurniture.Wood.Lit(-0.06f), 0, Floor, -38, 270, 190, 12);
        set.Put(LabFurniture.CoatStand, At, Floor, 0);
        Hang(set, Finds.Coat, 66, -52, -26, 104);
        Hang(set, Finds.Umbrella, -70, -30, -26, 74);
        Hang(set, Finds.Cap, At - 15, -70, 6, 17);
        set.Shape(c =>
        {
            c.Block(LabFurniture.Wood.Lit(-0.2f), new(0, -58, -36), new(250, 9, 4), 1);
            foreach (var x in new[] { -70f, 66 })
                c.Bend(Material.Brass, 1.4f, 1.2f, 0, new(x, -57, -34), new(x, -54, -26), new(x, -60, -23));
        });
        set.Put(Finds.Skis, -96, Floor, -22, 0, 0, -8, 2.4f);
        set.Apart("dill-on-the-tray", LabFinds.Dill, At, Floor - 107, 2, scale: 1.35f);
        set.Apart("wound-scarf", Stripes.Wound, At, Floor - 106.5f, 0, scale: 1.1f);
        set.Apart("nine-stripes", Stripes.Scarf, At + LabFurniture.Arm, Floor - 164, 9);
    }

    /// <summary>By its highest point, so many centimetres long.</summary>
    public static void Hang(Set set, Sculpture thing, float x, float y, float z, float high)
    {
        var size = high / thing.Seen(0, 0).Bounds.Height;
        set.Put(thing, x, y - thing.Seen(0, 0).Bounds.Top * size, z, scale: size);
    }
}
