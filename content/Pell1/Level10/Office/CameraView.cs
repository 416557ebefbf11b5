using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        var screws = camera.Part(CameraView.Screws);
        var open = unscrew.Drop(Screwdriver, CameraView.Screws).Says(Line(30)).Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Turn(screws, 30, until: 0.5f).Vanish(screws, 0.5f)).Hides(camera).ThenCloses();
        open.Started.Calls(Hub.AddCustomStringToSaveData, "CCTV Auto Collect");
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
            p.Form(new SKRect(90, 140, 200, 760), Material.Iron.Lit(0.1f), 14, upright: true);
            p.Form(new SKRect(180, 390, 400, 470), Material.Iron, 12);
            p.Form(new SKRect(340, 210, 900, 660), new(new(58, 58, 76), Grain.None, Gloss: 0.5f), 44);
            p.Ball(920, 434, 190, Material.Steel);
            p.Ball(936, 434, 148, new(new(30, 44, 84), Grain.None, Gloss: 0.9f));
            p.Ball(950, 434, 82, new(new(64, 108, 180), Grain.None, Gloss: 1));
            p.Glow(906, 386, 60, SKColors.White, 0.8f);
            p.Fill(Paths.Circle(420, 270, 13), new(255, 74, 62));
            p.Line(Paths.Box(new SKRect(430, 330, 720, 600), 18), Tone.Shade, 6);
            foreach (var y in new[] { 374f, 556 })
                p.Fill(Paths.Circle(466, y, 17), Tone.Shade);
        });
        s.Apart("camera-screws", p =>
        {
            foreach (var (y, turn) in new[] { (374f, 20f), (556, 70) })
                p.Screw(466, y, 25, Material.Steel.Lit(0.3f), turn);
        });
    }
}
