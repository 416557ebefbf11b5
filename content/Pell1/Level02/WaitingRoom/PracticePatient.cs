/*
 * Sets up the practice doll in the corner and models the close view of it. In the zoom shot, a
 * pump dropped on the flat doll plays a clip of three strokes, reveals the wind-up key and swaps
 * the doll in the room for the sitting one. PracticePatient supplies the pictures: Build models
 * the shelf as background and the changeable things apart, under the names that the static
 * properties ask for.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtPracticePatient(Place corner)
    {
        // The room holds both states as well, so that it agrees with the close view once the step
        // is done.
        var flatInRoom = corner.Part(GarageRoom.DollFlat);
        var upInRoom = corner.Part(GarageRoom.DollUp).Hidden();
        var doll = ZoomShot(23, corner.Area("practice patient", 1362, 200, 220, 110), PracticePatient.Ground);
        doll.Area("cactus", 1017, 418, 176, 268).Says("Pell_L2_Cactus");
        doll.Area("books and glasses", 42, 488, 300, 200).Says("Pell_L2_Volumes");
        var steps = StepsIn(22, doll);
        var key = doll.Collectable(WindUpKey, PracticePatient.Key).Hidden();
        var flat = doll.Part(PracticePatient.Flat);
        var valve = doll.Part(PracticePatient.Valve);
        var sitting = doll.Part(PracticePatient.Sitting).Hidden();
        sitting.Object.Box!.MovePivot(new(0.5f, 0.15f));       // it grows from where it sits
        var pump = doll.Part(PracticePatient.Pump).Hidden();
        var pumped = steps.Drop(Pump, PracticePatient.Flat).Says(Line(25)).Sounds(HouseSounds.Cloth)
            .Plays(3, clip =>
            {
                // Squashed to 0.12 of its height at time 0, the doll is already low when it fades
                // in at 0.6 in place of the flat one.
                clip.Appear(pump, until: 0.3f).Vanish(flat, 0.6f, 0.8f).Vanish(valve, 0.6f, 0.8f).Appear(sitting, 0.6f, 0.8f)
                    .Scale(sitting, new Vector2(1.1f, 0.12f), until: 0);
                // Width is 1.1 - height / 10, so the doll narrows as it rises: 1.064, 1.034, then
                // 1 at full height.
                foreach (var (stroke, height) in new[] { (0.7f, 0.36f), (1.3f, 0.66f), (1.9f, 1) })
                    clip.Scale(sitting, new Vector2(1.1f - height / 10, height), stroke, stroke + 0.4f, Ease.OutBack)
                        .At(stroke, Sound(HouseSounds.Cloth).Play);
                clip.Scale(sitting, 1, 2.3f, 2.4f).Appear(key, 2.4f);
            })
            .Hides(flatInRoom).Shows(upInRoom);
        pumped.Completed.Says(Line(26));
    }
}

/// <summary>The doll that Oriska practises on. Flat, it lies on something.</summary>
internal sealed class PracticePatient() : SmallSet(SurgeryLight.Neon, centimetre: 18, above: 12, far: 110)
{
    /// <summary>
    /// With y growing downwards, what stands on the shelf gets y = Shelf, and what lies higher
    /// subtracts from it.
    /// </summary>
    private const float Shelf = 17;

    /// <summary>
    /// Must precede the paintings below, whose initialisers run in textual order and call it.
    /// </summary>
    private static readonly PracticePatient View = new();
    public static Painting Ground { get; } = View.Background("practice-patient");
    public static Painting Key { get; } = View.Part("practice-patient-key");
    public static Painting Flat { get; } = View.Part("practice-patient-flat");
    public static Painting Valve { get; } = View.Part("practice-patient-valve");
    public static Painting Sitting { get; } = View.Part("practice-patient-sitting");
    public static Painting Pump { get; } = View.Part("practice-patient-pump");

    protected override void Build(Set set)
    {
        set.PaperedWall(50, -20, 130, 8);
        set.NeonRing(23, -17, -19, 10);
        set.Boards(SurgeryMaterials.CreamEnamel.Lit(-0.14f) with { Grain = Grain.Wood, Strength = 0.4f }, 0, Shelf, 2, 100, 42,
            3, 2);
        set.Shape(c =>
        {
            // Each magazine lies 1.4 higher than the one before; x alternates by 1, and i * 23 %
            // 30 - 12 turns them by -12, 11, 4, -3 and -10.
            for (var i = 0; i < 5; i++)       // magazines that nobody has fetched since
                using (c.At(-27 + i % 2, Shelf - 0.8f - i * 1.4f, -10, i * 23 % 30 - 12))
                    c.Block(new(i % 2 == 0 ? new(116, 164, 160) : new(214, 168, 104), Grain.Paper, 1, 0.4f),
                        default, new(15, 1.2f, 11), 0.4f);
        });
        // Shelf - 7 = 10 is the top of the pile: the fifth magazine has its middle at 10.6 and is
        // 1.2 thick.
        set.Put(Finds.Spectacles, -27, Shelf - 7, -8, 24, scale: 0.6f);
        set.Put(Finds.Cactus, 29, Shelf, -9, scale: 0.62f);
        set.Apart("practice-patient-key", Set.Lying(new(OriskasThings.WindUpKey), -14), 16, Shelf, 9, scale: 0.8f);
        set.Apart("practice-patient-flat", PracticeDolls.Flat, 0, Shelf, 5, -6, scale: 1.2f);
        // Kept apart from the flat doll, yet turned by the same -6 to lie straight on it.
        set.Apart("practice-patient-valve", new(c =>
        {
            c.Block(Material.Brass, new(0, 0.1f, 0), new(6.4f, 0.9f, 5), 0.2f);
            foreach (var (x, z) in new[] { (-2.5f, -1.8f), (2.5f, -1.8f), (-2.5f, 1.8f), (2.5f, 1.8f) })
                c.Ball(SurgeryMaterials.Chrome, new(x, -0.4f, z), 0.36f);
            c.Block(Makings.Dark, new(0, -0.4f, 0), new(3, 0.4f, 1.5f), 0.1f);
        }), 1, Shelf - 3.3f, 7, -6);
        set.Apart("practice-patient-sitting", PracticeDolls.Sitting, -6, Shelf, 0, 8, scale: 1.34f);
        set.Apart("practice-patient-pump", OriskasThings.FootPump, -23, Shelf, 10, 18, scale: 0.9f);
    }

    protected override void Air(Scenery s) => s.NeonHalo(986, 98, 158);
}
