using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private ZoomShot AtAirCabinet()
    {
        var cabinet = ZoomShot(5, station.Area("air cabinet", 955, 425, 130, 230).Hidden(), AirCabinet.Ground);
        var inflate = StepsIn(5, cabinet);
        var (rises, full) = (cabinet.Part(AirCabinet.GaugeRises).Hidden(), cabinet.Part(AirCabinet.GaugeFull).Hidden());
        var lever = cabinet.Part(AirCabinet.Lever).Hidden();
        TurnsAbout(lever, AirCabinet.Lever, AirCabinet.Pivot);
        var pull = inflate.Click(lever).Sounds(DesertSounds.Sigh).Hides(cabinet)
            .Plays(1.7f, clip => clip.Turn(lever, -84, 0, 0.4f, Ease.InQuad).Appear(rises, 0.4f, 0.9f)
                .Appear(full, 0.9f, 1.5f));
        pull.Started.Calls(script.BG1CarmechShowEarly2);
        pull.Completed.Calls(script.FillTheWheel).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.3f);

        var door = cabinet.Group("door");
        door.Part(AirCabinet.Door);
        var plate = ZoomShot(6, door.Area("lock", 710, 260, 320, 290), AirLock.Ground);
        var table = ZoomShot(7, door.Area("enamel table", 250, 180, 350, 480), EnamelTable.Ground);
        cabinet.Opened.Calls(script.SeeTable);
        table.Opened.Calls(script.BG1SolvingHintHasViewd);
        var keypad = new AirKeypad();
        airLock = Riddle(1, plate, keypad).Tips(0, 0).Lacks("Pell_L6_NoCode");
        keypad.Board.OnSideClueViewed.Calls(script.BG1SolvingSideHintHasViewd);
        keypad.Board.OnCompleted.Calls(script.BG1SolvingOneHasComplted);
        script.BG1numberSolving = keypad.Board;
        script.BG1SolvingHasCompleted.Hides(door).Shows(lever);
        return cabinet;
    }
}

/// <summary>Hose, gauge and a big lever, behind a red door with a table and a lock.</summary>
internal sealed class AirCabinet() : CloseUp(DesertLight.Noon)
{
    /// <summary>The lever turns about it.</summary>
    public static readonly SKPoint Pivot = new(860, 556);

    private static readonly AirCabinet View = new();
    public static Painting Ground { get; } = View.Background("air-cabinet-close-up");
    public static Painting GaugeRises { get; } = View.Part("air-gauge-rises");
    public static Painting GaugeFull { get; } = View.Part("air-gauge-full");
    public static Painting Lever { get; } = View.Part("air-lever");
    public static Painting Door { get; } = View.Part("air-door");

    protected override void Arrange(Scenery s)
    {
        var red = DesertThings.Enamel(new(206, 62, 50));
        s.OnBack(p =>
        {
            p.Blend(Whole, new(214, 216, 196), new(232, 204, 152));
            p.Form(Paths.Rect(130, 30, 1000, 800), red, 40);
            var inside = Paths.Rect(180, 80, 900, 700);
            p.Fill(inside, new(60, 64, 82), 16);
            p.Hollow(inside, 50, 16);
            // The hose has run off its reel, out to the wheel.
            p.MetalRing(420, 560, 170, 140, Material.Steel.Lit(-0.2f));
            p.Ball(420, 560, 62, Material.Steel);
            using (var hose = Paths.Parse("M420 470C300 460 250 560 270 660C290 760 250 800 200 900"))
            {
                p.Line(hose, new(26, 24, 38), 37);
                p.Line(hose, new(70, 66, 86), 22);
            }
            p.Gauge(440, 230, 108, 0);
            p.Pipe(560, 230, 860, 230, 34, Material.Brass);
            p.Pipe(860, 230, 860, 420, 34, Material.Brass);
            p.Form(Paths.Rect(780, 400, 160, 220), Material.Iron.Lit(0.2f), 16);
        });
        s.Apart("air-gauge-rises", p => p.Gauge(440, 230, 108, 0.35f));
        s.Apart("air-gauge-full", p => p.Gauge(440, 230, 108, 0.68f));
        s.Apart("air-lever", p =>
        {
            p.Line(Pivot.X, Pivot.Y, 980, 330, Material.Steel.Color.Lit(-0.3f), 34);
            p.Line(Pivot.X, Pivot.Y, 980, 330, Material.Steel.Color.Lit(0.25f), 26);
            p.Ball(Pivot.X, Pivot.Y, 40, Material.Brass);
            p.Ball(984, 320, 52, red);
        });
        s.Apart("air-door", p =>
        {
            var door = Paths.Rect(160, 60, 940, 740);
            p.Shadow(door, 20, 0.6f, 26);
            p.Form(door, red, 26);
            p.Form(door.Shrink(34), DesertThings.Enamel(new(214, 74, 60)), 16);
            EnamelTable.Table(p, new SKRect(260, 190, 590, 650));
            var plate = Paths.Rect(720, 270, 300, 270);
            p.Plate(plate, Material.Brass, 18, 6);
            for (var i = 0; i < 4; i++)
            {
                var x = 758 + i * 66f;
                p.Put(EnamelTable.Vehicles[EnamelTable.Wanted[i]].Look, x + 14, 366, 42, Footing.Lying);
                p.Fill(Paths.Rect(x - 12, 392, 50, 92), new SKColor(240, 228, 198), 6);
                p.Text("0", x + 13, 458, 52, new(48, 30, 38));
            }
            foreach (var y in new[] { 150f, 640 })
                p.Hinge(Paths.Rect(134, y, 48, 84));
        });
    }
}
