using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtToyAmbulance(Place corner)
    {
        var shutInRoom = corner.Part(GarageRoom.Ambulance);
        var openInRoom = corner.Part(GarageRoom.AmbulanceOpen).Hidden();
        var toy = ZoomShot(24, corner.Area("toy ambulance", 1385, 710, 142, 84), ToyAmbulance.Ground);
        var steps = StepsIn(23, toy);
        var (second, third) =
            (toy.Collectable(Figure, ToyAmbulance.Figure2).Hidden(), toy.Collectable(Figure, ToyAmbulance.Figure3).Hidden());
        var open = toy.Part(ToyAmbulance.Open).Hidden();
        var shut = toy.Group("ambulance on its way");
        shut.Part(ToyAmbulance.Shut);
        shut.Part(ToyAmbulance.KeyHole);
        var key = shut.Part(ToyAmbulance.Key).Hidden();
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
internal sealed class ToyAmbulance() : CloseUp(SurgeryLight.Neon)
{
    /// <summary>It drives to the left so far.</summary>
    public const int Way = 130;

    private static readonly ToyAmbulance View = new();
    public static Painting Ground { get; } = View.Background("toy-ambulance");
    public static Painting Shut { get; } = View.Part("toy-ambulance-shut");
    public static Painting KeyHole { get; } = View.Part("toy-ambulance-keyhole");
    public static Painting Key { get; } = View.Part("toy-ambulance-key");
    public static Painting Open { get; } = View.Part("toy-ambulance-open");
    public static Painting Figure2 { get; } = View.Part("toy-ambulance-figure-2");
    public static Painting Figure3 { get; } = View.Part("toy-ambulance-figure-3");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 420), SurgeryMaterials.WaitingRoomPaper, 170);
            p.Form(new SKRect(-20, 390, 1280, 430), SurgeryMaterials.Chrome, 6);
            p.FloorGround(new SKRect(0, 428, Width, Height), 520, (q, r) =>
            {
                q.Blocks(r, SurgeryMaterials.Cream.Lit(-0.1f), 170, 170, 5, 0, 0.03f, 4);
                for (var i = 0; i < 24; i++)
                    if ((i / 8 + i) % 2 == 0)
                        q.Shape(Paths.Rect(i % 8 * 170 + 3, i / 8 * 170 + 3, 164, 164), SurgeryMaterials.Mint.Lit(-0.14f), 4);
            });
            p.Hollow(Whole, 80, strength: 0.6f);
        });
        s.Apart("toy-ambulance-shut", p => p.Put(WaitingThings.Ambulance(isOpen: false), 540 + Way, 720, 440));
        s.Apart("toy-ambulance-keyhole", p =>
        {
            using (var ring = Paths.Circle(500 + Way, 470, 34))
                p.Form(ring, Material.Brass, 5, 4);
            p.Fill(Paths.Rect(488 + Way, 458, 24, 24), Tone.Shade, 3);
        });
        s.Apart("toy-ambulance-key", p => KeyRings.WindUpInPlace(p, 500 + Way, 470));
        s.Apart("toy-ambulance-open", p =>
        {
            p.Put(WaitingThings.Ambulance(isOpen: true), 540, 720, 440);
            KeyRings.WindUpInPlace(p, 500, 470);
        });
        s.Apart("toy-ambulance-figure-2", p => p.Put(Items.Figure with { Turn = 82 }, 1010, 790, 200, Footing.Lying));
        s.Apart("toy-ambulance-figure-3", p => p.Put(Items.Figure, 1110, 700, 200));
    }
}
