/*
 * Sets up the close-up of the first-aid cabinet and models it with its door open. AtMedicineChest
 * gives the medicines their texts and lets two things be taken, the small key and the fuse.
 * MedicineChest supplies the paintings and areas, and its Build puts key and fuse apart under the
 * names that its View asks for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtMedicineChest()
    {
        var chest = ZoomShot(8, bay.Area("first-aid cabinet", BayRoom.FirstAidAt), MedicineChest.Ground).Greets("Pell_L25_Bay_FirstAid");
        chest.Trigger.Sounds(InterfaceSounds.BrassLatch);
        // The place in the array is the number in the text's name: the plaster is 0, the sugar 3.
        // A new medicine put in between would shift the texts of those after it.
        foreach (var (i, place) in MedicineChest.Medicine.Index())
            chest.Area($"medicine {i}", place).Says($"Pell_L25_Bay_Medicine_{i}");
        var (key, fuse) = (chest.Collectable(SmallKey, MedicineChest.Key), chest.Collectable(Fuse, MedicineChest.Fuse));
        // Takes both finds, so they must have been made by now.
        bay.BehindFromAfar(key, SkiaSharp.SKRectI.Create(172, 95, 945, 683), SkiaSharp.SKRectI.Create(626, 484, 78, 73), things: fuse);
        chest.Trigger.SaysAfterwards("Pell_L25_Bay_FirstAid_Done");
    }
}

/// <summary>Oriska has been here before anybody was hurt.</summary>
internal sealed class MedicineChest() : BayView(640, 440, centimetre: 15.4f, above: 6, far: 170)
{
    private static readonly MedicineChest View = new();
    public static Painting Ground { get; } = View.Background("medicine-chest");
    public static Painting Key { get; } = View.Part("small-key-on-its-hook");
    public static Painting Fuse { get; } = View.Part("fuse-among-plasters");

    /// <summary>A plaster, a thermometer, pills and sugar.</summary>
    public static readonly SKRectI[] Medicine = [SKRectI.Create(215, 550, 190, 155), SKRectI.Create(410, 425, 150, 275), SKRectI.Create(855, 262, 195, 130), SKRectI.Create(808, 570, 205, 150)];

    protected override void Build(Set set)
    {
        // Heights for things to stand at. The upper shelf's top is at -2 - 0.9 = -2.9, just below
        // upper; the floor's is at 20 - 1.3 = 18.7, just below foot + 1.6.
        const float foot = 17, upper = -3;
        Plates(set, -12, 34);
        set.Shape(c =>
        {
            var white = Makings.Glaze(new(216, 212, 200));
            c.Block(white.Lit(-0.24f), new(0, 0, -8), new(58, 40, 2), 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(white, new(side * 29, 0, 0), new(2.6f, 43, 18), 0.9f);
                c.Block(white, new(0, side * 20, 0), new(60, 2.6f, 18), 0.9f);
            }
            c.Block(white, new(0, upper + 1, -0.6f), new(56, 1.8f, 15), 0.5f);
            // The origin is the hinge, at the left front edge of the cabinet. The door's parts are
            // centred on x 28 with a width of 56, so they begin at 0 and the door swings about its
            // edge, not its middle.
            using (c.At(-29, 0, 9, -112))
            {
                c.Block(white, new(28, 0, 0), new(56, 40, 2.6f), 1.2f);
                c.Block(Makings.Glaze(new(44, 146, 96)), new(28, 0, 1), new(33, 33, 1.4f), 1.4f);
                c.Block(white, new(28, 0, 1.8f), new(26, 8, 1.4f), 0.6f);
                c.Block(white, new(28, 0, 1.8f), new(8, 26, 1.4f), 0.6f);
            }
            using (c.At(-12, -12, -5, 0, 0, -3))
            {
                c.Block(Makings.Cloth(new(232, 222, 192)), default, new(20, 12, 0.5f), 0.2f);
                c.Raise(Makings.Dark, "A PLASTER.", new(0, -3.4f, 0.3f), 2.4f, 0.2f);
                c.Raise(Makings.Dark, "THEN A BISCUIT.", new(0, 0.2f, 0.3f), 1.9f, 0.2f);
                c.Raise(Makings.Dark, "O.", new(5, 3.8f, 0.3f), 2.4f, 0.2f);
            }
            // The hook ends at x 11 and z -1, the same as the key below; move one and the other
            // must follow.
            c.Bend(Material.Brass, 0.6f, 0.6f, 0, new(11, -14.4f, -7), new(11, -14, -2), new(11, -15.4f, -1));
        });
        set.Put(Finds.Capsules, 20, upper, 0, 10, scale: 0.7f);
        set.Put(Finds.Plaster, -21, foot + 1.6f, -1, -14, -14, scale: 0.8f);
        set.Put(Finds.Thermometer, -12, foot + 1.6f, -3, 0, -8, 6, 0.8f);
        set.Put(Finds.SugarBowl, 19, foot + 1.6f, -1, 20, scale: 0.72f);
        set.Apart("small-key-on-its-hook", BayFinds.SmallKey, 11, -5.6f, -1, scale: 1.12f);
        set.Apart("fuse-among-plasters", BayFinds.Fuse, 2, foot + 1.6f, 2, 12, scale: 1.25f);
    }
}
