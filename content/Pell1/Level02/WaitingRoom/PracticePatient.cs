using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtPracticePatient(Place corner)
    {
        var flatInRoom = corner.Part(GarageRoom.DollFlat);
        var upInRoom = corner.Part(GarageRoom.DollUp).Hidden();
        var doll = ZoomShot(23, corner.Area("practice patient", 1362, 200, 220, 110), PracticePatient.Ground);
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
                clip.Appear(pump, until: 0.3f).Vanish(flat, 0.6f, 0.8f).Vanish(valve, 0.6f, 0.8f).Appear(sitting, 0.6f, 0.8f)
                    .Scale(sitting, new Vector2(1.1f, 0.12f), until: 0);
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
internal sealed class PracticePatient() : CloseUp(SurgeryLight.Neon)
{
    private static readonly PracticePatient View = new();
    public static Painting Ground { get; } = View.Background("practice-patient");
    public static Painting Key { get; } = View.Part("practice-patient-key");
    public static Painting Flat { get; } = View.Part("practice-patient-flat");
    public static Painting Valve { get; } = View.Part("practice-patient-valve");
    public static Painting Sitting { get; } = View.Part("practice-patient-sitting");
    public static Painting Pump { get; } = View.Part("practice-patient-pump");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
            p.Hollow(Whole, 100);
            p.FloorGround(new SKRect(0, 590, Width, 780), 300, (q, r) => q.Shape(r, SurgeryMaterials.CreamEnamel), 1.2f);
            p.Form(new SKRect(-20, 770, 1280, 900), SurgeryMaterials.CreamEnamel.Lit(-0.1f), 8);
        });
        s.Apart("practice-patient-key", p => p.Put(Items.WindUpKey with { Turn = -12 }, 960, 760, 130, Footing.Lying));
        s.Apart("practice-patient-flat", p => p.Put(PracticeDolls.Flat, 640, 740, 165));
        s.Apart("practice-patient-valve", p =>
        {
            using (var ring = Paths.Circle(566, 650, 34))
                p.Form(ring, SurgeryMaterials.Chrome, 5, 6);
            using var hole = Paths.Circle(566, 650, 15);
            p.Fill(hole, Tone.Shade);
        });
        s.Apart("practice-patient-sitting", p => p.Put(PracticeDolls.Sitting, 520, 740, 680));
        s.Apart("practice-patient-pump", p => p.Put(Items.Pump, 220, 800, 290));
    }
}
