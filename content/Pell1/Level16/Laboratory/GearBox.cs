/*
 * Puts a lock with a weather keypad on the gear box and shows what solving it brings. AtGearBox
 * opens the close-up and ties the lock to steps which change two places: the box in the room and
 * the gear in the close-up. GearBox paints that close-up, with the gear as a part of its own so
 * that it can be hidden and taken.
 */
using BrindleCove.Content.Kit;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// Null until AtGearBox has run; the null! only quiets the compiler.
    /// </summary>
    private Solving gears = null!;

    private void AtGearBox(InteractionState way)
    {
        var box = ZoomShot(40, laboratory.Area("gear box", 734, 798, 204, 168).Says(Line(71)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way, "Pell_L16_LentWheel"), GearBox.Ground);
        // Both boxes stand on the same spot in the room, so the open one starts hidden and the
        // steps below swap them.
        var (shut, open) = (laboratory.Part(LaboratoryRoom.GearBoxShut), laboratory.Part(LaboratoryRoom.GearBoxOpen).Hidden());
        gears = Lock(5, box, new WeatherKeypad(), StepsIn(22, box).Automatic().Hides(shut).Shows(open, box.Collectable(Gear, GearBox.GearOnFelt).Hidden())).Lacks("Pell_L16_NoCode_Weather").Recalls("Pell_L16_Recalls_Weather");
        gears.Clue(Zoom(44).Opened).KnownAs("L16Bg6NumClueView");
    }
}

/// <summary>One wheel has been taken out, and oiled, and put to bed.</summary>
internal sealed class GearBox() : SmallSet(LabLight.Cabin, centimetre: 15, above: 58, far: 130)
{
    private static readonly GearBox View = new();
    public static Painting Ground { get; } = View.Background("gear-box");
    public static Painting GearOnFelt { get; } = View.Part("gear-on-felt");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 834, 880, 3.2f);

    protected override void Build(Set set)
    {
        var steel = Material.Steel.Of(new(70, 108, 134));
        set.Box(steel, 0, 12, 0, 62, 38, 16, 2.4f, new(new(150, 50, 56), Grain.Cloth));
        set.Shape(c =>
        {
            // The place is the hinge: the lid begins 1 in front of it and ends at 31, so the nod
            // swings it up from its back edge.
            using var lid = c.At(0, -5, -22, nod: 62);
            c.Block(steel.Lit(0.1f), new(0, 0, 16), new(68, 3, 30), 1.4f);
        });
        set.Put(Finds.OilCan, 22, 9, -7, 40, scale: 0.8f);
        set.Put(Set.Lying(Finds.Spanner, 96), -21, 9, 9, scale: 0.8f);
        set.Put(Finds.NutAndBolt, -24, 9, -8, 20, scale: 0.6f);
        set.Put(Finds.Sandwich, 22, 9, 9, -20, scale: 0.8f);
        set.Apart("gear-on-felt", Set.Lying(LabFinds.Gear), 0, 9, 0, scale: 1.1f);
    }
}
