/*
 * Runs the close-up of a wind-up toy: the player drops the key on its side, and it drives to the
 * left, opens and gives out two figures. AtToyAmbulance wires the parts, the clip and the change
 * in the room behind, while ToyAmbulance models the set in Build and hands out its paintings by
 * name. Both share Way, the length of the drive, so that the moving picture stops where the open
 * one stands.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtToyAmbulance(Place corner)
    {
        var shutInRoom = corner.Part(GarageRoom.Ambulance);
        var openInRoom = corner.Part(GarageRoom.AmbulanceOpen).Hidden();
        var toy = ZoomShot(24, corner.Area("toy ambulance", 1385, 710, 142, 84), ToyAmbulance.Ground);
        toy.Area("abacus", 73, 342, 353, 276).Says("Pell_L2_Abacus");
        toy.Area("wastebasket", 1048, 315, 161, 307).Says("Pell_L2_Handkerchiefs");
        var steps = StepsIn(23, toy);
        var (second, third) =
            (toy.Collectable(Figure, ToyAmbulance.Figure2).Hidden(), toy.Collectable(Figure, ToyAmbulance.Figure3).Hidden());
        var open = toy.Part(ToyAmbulance.Open).Hidden();
        // Body, keyhole and key are one group, so a single Move carries them and a single Vanish
        // takes them away together.
        var shut = toy.Group("ambulance on its way");
        shut.Part(ToyAmbulance.Shut);
        shut.Part(ToyAmbulance.KeyHole);
        var key = shut.Part(ToyAmbulance.Key).Hidden();
        // The key shows first and turns one and a half times until 1.2 seconds; the drive runs
        // from 1.3 to 2.3. Only then do shut and open toy cross-fade, and the figures follow at
        // 2.5 and 2.7. At the end the room swaps its own pair, to agree with the close-up.
        var wound = steps.Drop(WindUpKey, ToyAmbulance.KeyHole).Says(Line(27)).Sounds(HouseSounds.GearTurns)
            .Plays(3.2f, clip => clip.Appear(key, until: 0.2f).Spin(key, -540, 0.2f, 1.2f)
                .At(0.7f, Sound(HouseSounds.GearTurns).Play)
                .Move(shut, new(-ToyAmbulance.Way, 0), 1.3f, 2.3f, Ease.InOutSine)
                .At(1.3f, Sound(HouseSounds.GearTurns).Play)
                .Vanish(shut, 2.3f, 2.5f).Appear(open, 2.3f, 2.5f).Appear(third, 2.5f).Appear(second, 2.7f)
                .At(2.6f, Sound(InterfaceSounds.WoodKnock).Play))
            .Hides(shutInRoom).Shows(openInRoom);
        wound.Completed.Says(Line(28));
    }
}

/// <summary>A tin ambulance without its key. Two patients wait in it.</summary>
internal sealed class ToyAmbulance() : SmallSet(SurgeryLight.Neon, centimetre: 26, above: 11, far: 90)
{
    /// <summary>It drives to the left so far.</summary>
    public const int Way = 130;

    /// <summary>
    /// Start is the drive in units of the set: 130 / 26 = 5. The 26 repeats the centimetre given to
    /// the base class, so both must change together.
    /// </summary>
    private const float Floor = 11, Start = Way / 26f;

    /// <summary>
    /// Static fields are set from top to bottom, and the paintings below ask View for their
    /// pictures, so it has to stand before them.
    /// </summary>
    private static readonly ToyAmbulance View = new();
    public static Painting Ground { get; } = View.Background("toy-ambulance");
    public static Painting Shut { get; } = View.Part("toy-ambulance-shut");
    public static Painting KeyHole { get; } = View.Part("toy-ambulance-keyhole");
    public static Painting Key { get; } = View.Part("toy-ambulance-key");
    public static Painting Open { get; } = View.Part("toy-ambulance-open");
    public static Painting Figure2 { get; } = View.Part("toy-ambulance-figure-2");
    public static Painting Figure3 { get; } = View.Part("toy-ambulance-figure-3");

    /// <summary>It has driven, and its key is still in its side.</summary>
    public static Sculpture Arrived { get; } = new(c =>
    {
        c.Put(WaitingThings.Ambulance(isOpen: true));
        using (c.At(-1.6f, -7.6f, 6))
            Wound(c);
    });

    protected override void Build(Set set)
    {
        set.PaperedWall(Floor, -26, 100, 7);
        set.TiledFloor(Floor, 2, 90, 60, 9);
        set.Put(Finds.Abacus, -17, Floor, -15, 14, scale: 0.58f);
        set.Put(Finds.WasteBasket, 20, Floor, -17, -14, scale: 0.62f);
        // The shut toy stands at 5 - 3 = 2 and the open one at -3, which is the drive of 5.
        // Likewise the key starts at 0.4 and ends at -4.6, just where Arrived has it: -3 - 1.6.
        // The names given to Apart must match those that the properties above ask for.
        set.Apart("toy-ambulance-shut", WaitingThings.Ambulance(isOpen: false), Start - 3, Floor, 0);
        set.Apart("toy-ambulance-keyhole", new(c =>
        {
            c.Ring(Material.Brass, default, 1.2f, 0.4f);
            c.Block(Makings.Dark, default, new(1.1f, 1.1f, 0.6f), 0.1f);
        }), Start - 4.6f, Floor - 7.6f, 6);
        set.Apart("toy-ambulance-key", new(Wound), Start - 4.6f, Floor - 7.6f, 6);
        set.Apart("toy-ambulance-open", Arrived, -3, Floor, 0);
        set.Apart("toy-ambulance-figure-2", Patients.Of(), 12.6f, Floor, 9, 16, scale: 0.52f);
        set.Apart("toy-ambulance-figure-3", Patients.Of(), 18, Floor, 0, -14, scale: 0.52f);
    }

    /// <summary>The key in its hole: two wings that turn.</summary>
    private static void Wound(Clay c)
    {
        // The shaft is turned about an upright axis, and the nod of 90 lays it towards the viewer.
        // It is 3.4 long, so the wings at z 3.2 sit on its end.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Material.Brass.Lit(-0.2f), "M0 0L1.5 0L1.5 -0.5L0.8 -0.8L0.8 -3.4L0 -3.4Z", 0.15f);
        using var wings = c.At(0, 0, 3.2f, roll: -24, scale: 0.66f);
        c.Ball(Material.Brass, default, new Vector3(1, 0.8f, 1.1f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Material.Brass, side < 0 ? "M0.4 -0.7L-2 -2C-4.6 -2.4 -4.6 2.4 -2 2L0.4 0.7Z" : "M-0.4 -0.7L2 -2C4.6 -2.4 4.6 2.4 2 2L-0.4 0.7Z",
                0.9f, 0.35f);
            c.Ball(Material.Brass, new(side * 2.6f, 0, 0), new Vector3(0.62f, 0.62f, 2), cut: true);
        }
    }
}
