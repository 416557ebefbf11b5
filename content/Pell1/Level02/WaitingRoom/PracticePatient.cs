using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The doll that Oriska practises on. Flat, it lies on something.</summary>
internal sealed class PracticePatient() : CloseUp(SurgeryLight.Neon)
{
    private static readonly PracticePatient View = new();

    public static Painting Ground { get; } = View.Background("practice-patient");
    public static Painting Key { get; } = View.Part("practice-patient-key", SKRectI.Create(853, 652, 219, 118));
    public static Painting Flat { get; } = View.Part("practice-patient-flat", SKRectI.Create(104, 614, 1104, 155));
    public static Painting Valve { get; } = View.Part("practice-patient-valve", SKRectI.Create(524, 612, 87, 88));
    public static Painting Sitting { get; } = View.Part("practice-patient-sitting", SKRectI.Create(222, 55, 639, 809));
    public static Painting Pump { get; } = View.Part("practice-patient-pump", SKRectI.Create(-4, 508, 511, 356));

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
        s.Apart("practice-patient-flat", p => p.Put(new Prop(WaitingThings.PracticePatient(isFlat: true)), 640, 740, 165));
        s.Apart("practice-patient-valve", p =>
        {
            using (var ring = Paths.Circle(566, 650, 34))
                p.Form(ring, SurgeryMaterials.Chrome, 5, 6);
            using var hole = Paths.Circle(566, 650, 15);
            p.Fill(hole, Tone.Shade);
        });
        s.Apart("practice-patient-sitting", p => p.Put(new Prop(WaitingThings.PracticePatient(isFlat: false)), 520, 740, 680));
        s.Apart("practice-patient-pump", p => p.Put(Items.Pump, 220, 800, 290));
    }
}
