using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCamera(Place way, Thing plant)
    {
        var aside = office.Part(OfficeRoom.PlantAside).Says("Pell_L10_Palm").Hidden();
        var stool = way.Part(OfficeRoom.StoolUnderTheCamera).Hidden();
        var camera = ZoomShot(21, way.Area("camera", 1346, 116, 134, 110).Hidden(), CameraView.Ground);
        var below = way.Area("door below the camera", CorridorDoor).Says("Pell_L10_CorridorDoor");
        var corner = way.Group("corner of the plant");
        var tooHigh = corner.Area("camera, too high", 1346, 116, 134, 110).Says(Line(29));
        var floor = corner.Spot("place for a stool", 1320, 540, 190, 290).Hidden();
        var leaves = corner.Area("plant", 1370, 370, 380, 430);
        var climb = StepsOn(14, corner).AlsoOn(below);
        climb.Click(leaves).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Fade(plant, 0, 0.2f, 0.8f).Appear(aside, 0.2f, 0.8f)).Hides(leaves, plant)
            .Shows(floor).Started.Says(Line(28));
        climb.Drop(StepStool, floor).Says(Line(29)).SaysFirst(Line(28)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.4f, clip => clip.Appear(stool)).Hides(tooHigh).Shows(camera);
        var unscrew = StepsIn(15, camera);
        camera.Area("camera from near", 340, 210, 800, 450).Says("Pell_L10_CameraBody");
        var screws = camera.Part(CameraView.Screws);
        var open = unscrew.Drop(Screwdriver, CameraView.Screws).Says(Line(30)).Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Turn(screws, 30, until: 0.5f).Vanish(screws, 0.5f)).Hides(camera).ThenCloses();
        open.Started.Calls(Hub.AddCustomStringToSaveData, LevelManager_10.CameraTaken);
        open.Completed.Calls(script.BG3_AutoCollectCCTV);
    }
}

/// <summary>A small black camera with two screws. It looks through a pane into the corridor.</summary>
internal sealed class CameraView() : CloseUp(PensionLight.Office)
{
    private static readonly CameraView View = new();
    public static Painting Ground { get; } = View.Background("camera-view");
    public static Painting Screws { get; } = View.Part("camera-screws");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(112, 142, 174)), 240, upright: true, length: 3000);
            var pane = new SKRect(1130, -20, 1290, 900);
            p.Form(new SKRect(1090, -20, 1290, 900), PensionLight.Navy.Lit(0.2f), 8, upright: true);
            p.Blend(pane, new(214, 82, 70), new(120, 36, 54));
            p.Shining(Paths.Box(pane), 0.8f);
            p.Hollow(pane, 30);
            p.PutAt(Furnishings.UnscrewedCamera, At.X, At.Y, Centimetre, Footing.Hanging);
        });
        s.Apart("camera-screws", p => p.PutAt(Screw, At.X, At.Y, Centimetre, Footing.Free));
    }

    private const float Centimetre = 34;

    private static readonly SKPoint At = new(560, 790);

    private static Sculpture Screw { get; } = new Sculpture(c =>
    {
        foreach (var y in new[] { -7.8f, -3.4f })
            c.Screw(new(-5, y, 10.5f), 0.9f);
    }).Seen(-24, 4);
}
