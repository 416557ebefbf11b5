/*
 * Paints a tin ambulance on a chequered floor, with its shut and open states, keyhole, key and two
 * figures as separate parts. View draws all of them in the same coordinates, and each Part
 * property asks by name for a piece that Arrange registers through Apart. The ambulance is put at
 * the same spot in both states, so one can replace the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level02.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.CloseUps;

/// <summary>A tin ambulance without its key. Two patients wait in it.</summary>
internal sealed class ToyAmbulance() : CloseUp(SurgeryLight.Neon)
{
    /// <summary>
    /// Set before View and the paintings, because Arrange reads both props and static fields are
    /// filled in the order of the text.
    /// </summary>
    private static readonly Prop Green = new(Patients.Of(new(92, 168, 142), isPatient: false)), Blue = new(Patients.Of(new(92, 108, 190), isPatient: false));
    private static readonly ToyAmbulance View = new();

    public static Painting Ground { get; } = View.Background("toy-ambulance");
    public static Painting Shut { get; } = View.Part("toy-ambulance-shut", SKRectI.Create(121, 275, 922, 542));
    public static Painting KeyHole { get; } = View.Part("toy-ambulance-keyhole", SKRectI.Create(459, 431, 84, 85));
    public static Painting Key { get; } = View.Part("toy-ambulance-key", SKRectI.Create(300, 415, 226, 128));
    public static Painting Open { get; } = View.Part("toy-ambulance-open", SKRectI.Create(121, 275, 945, 542));
    public static Painting Figure2 { get; } = View.Part("toy-ambulance-figure-2", SKRectI.Create(896, 634, 227, 143));
    public static Painting Figure3 { get; } = View.Part("toy-ambulance-figure-3", SKRectI.Create(1039, 496, 225, 250));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 420), SurgeryMaterials.WaitingRoomPaper, 170);
            p.Form(new SKRect(-20, 390, 1280, 430), SurgeryMaterials.Chrome, 6);
            p.FloorGround(new SKRect(0, 428, Width, Height), 520, (q, r) =>
            {
                q.Blocks(r, SurgeryMaterials.Cream.Lit(-0.1f), 170, 170, 5, 0, 0.03f, 4);
                // Lays mint tiles over every second cream one, in three rows of eight. Adding the
                // row, i / 8, shifts the pattern by one each time: tile 0 is painted, tile 8 gives
                // 1 + 8 = 9 and is left out, tile 9 gives 10 and is painted. The inset of 3 keeps
                // the joints visible.
                for (var i = 0; i < 24; i++)
                    if ((i / 8 + i) % 2 == 0)
                        q.Shape(Paths.Rect(i % 8 * 170 + 3, i / 8 * 170 + 3, 164, 164), SurgeryMaterials.Mint.Lit(-0.14f), 4);
            });
            p.Hollow(Whole, 80, strength: 0.6f);
        });
        s.Apart("toy-ambulance-shut", p => p.Put(new Prop(WaitingThings.Ambulance(isOpen: false)), 540, 720, 440));
        s.Apart("toy-ambulance-keyhole", p =>
        {
            using (var ring = Paths.Circle(500, 470, 34))
                p.Form(ring, Material.Brass, 5, 4);
            // A square of 24 around 500, 470, the centre of the brass ring.
            p.Fill(new SKRect(488, 458, 512, 482), Tone.Shade, 3);
        });
        s.Apart("toy-ambulance-key", p => p.Put(Items.WindUpKey, 410, 536, 130, Footing.Hanging));
        s.Apart("toy-ambulance-open", p => p.Put(new Prop(WaitingThings.Ambulance(isOpen: true)), 540, 720, 440));
        // The with expression turns a copy, so Green itself stays upright.
        s.Apart("toy-ambulance-figure-2", p => p.Put(Green with { Turn = 82 }, 1010, 790, 200, Footing.Lying));
        s.Apart("toy-ambulance-figure-3", p => p.Put(Blue, 1110, 700, 200));
    }
}
