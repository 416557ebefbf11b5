/*
 * Sets up the cabinet that fills the wheel with air, and paints its close-up. AtAirCabinet wires
 * the play: the lock on the door is solved, the script's event takes the door away and uncovers
 * the lever, and a pull of the lever runs the gauge up and calls FillTheWheel. The AirCabinet set
 * supplies the background and the loose paintings for that, all in one frame, so that door, lever
 * and gauges fit over the ground. Vehicles and their figures come from EnamelTable, which the
 * small door, the large table and the keypad share.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private ZoomShot AtAirCabinet()
    {
        var cabinet = ZoomShot(5, station.Area("air cabinet", 955, 425, 130, 230).Hidden(), AirCabinet.Ground);
        var inflate = StepsIn(5, cabinet);
        // Both gauges start hidden, because the ground already shows the dial without air.
        var (rises, full) = (cabinet.Part(AirCabinet.GaugeRises).Hidden(), cabinet.Part(AirCabinet.GaugeFull).Hidden());
        var lever = cabinet.Part(AirCabinet.Lever).Hidden();
        TurnsAbout(lever, AirCabinet.Lever, AirCabinet.Pivot);
        // The clip runs in three stretches: the lever swings by 84 degrees until 0.4, the middle
        // gauge appears from 0.4 to 0.9, and the full one from 0.9 to 1.5. The middle gauge is not
        // taken away; the full one is simply painted over it.
        var pull = inflate.Click(lever).Sounds(DesertSounds.Sigh).Hides(cabinet)
            .Plays(1.7f, clip => clip.Turn(lever, -84, 0, 0.4f, Ease.InQuad).Appear(rises, 0.4f, 0.9f)
                .Appear(full, 0.9f, 1.5f));
        pull.Started.Calls(script.BG1CarmechShowEarly2);
        // Hub.ZoomShotManager is read while this line wires the step, not when the step ends, so
        // the manager must exist before AtAirCabinet runs.
        pull.Completed.Calls(script.FillTheWheel).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.3f);

        // The lock and the table are areas of the door's group, not of the cabinet, so hiding the
        // door takes both of them away with its painting.
        var door = cabinet.Group("door");
        door.Part(AirCabinet.Door);
        var plate = ZoomShot(6, door.Area("lock", 664, 240, 385, 340), AirLock.Ground);
        var table = ZoomShot(7, door.Area("enamel table", 200, 140, 400, 570), EnamelTable.Ground);
        var keypad = new AirKeypad();
        airLock = Riddle(1, plate, keypad).Tips(0, 0).Lacks("Pell_L6_NoCode");
        airLock.Clue(table.Opened).ReadFrom(door).KnownAs("BG1SolvingHintHasViewd");
        keypad.Board.OnSideClueViewed.Calls(script.BG1SolvingSideHintHasViewd);
        keypad.Board.OnCompleted.Calls(script.BG1SolvingOneHasComplted);
        // The script gets the keypad's board here and answers with BG1SolvingHasCompleted. Only
        // that event shows the lever, so the air cannot be let in while the door is shut.
        script.BG1numberSolving = keypad.Board;
        script.BG1SolvingHasCompleted.Hides(door).Shows(lever);
        return cabinet;
    }
}

/// <summary>Hose, gauge and a big lever, behind a red door with a table and a lock.</summary>
internal sealed class AirCabinet() : SmallSet(DesertLight.Noon, centimetre: 12, above: 0, far: 230)
{
    /// <summary>The lever turns about it.</summary>
    public static readonly SKPoint Pivot = new(860, 556);

    private static readonly Material Red = DesertThings.Enamel(new(206, 62, 50)), White = DesertThings.Enamel(DesertCars.Cream),
        Steel = Material.Steel, Rubber = MachineParts.Rubber;

    private static readonly AirCabinet View = new();
    public static Painting Ground { get; } = View.Background("air-cabinet-close-up");
    public static Painting GaugeRises { get; } = View.Part("air-gauge-rises");
    public static Painting GaugeFull { get; } = View.Part("air-gauge-full");
    public static Painting Lever { get; } = View.Part("air-lever");
    public static Painting Door { get; } = View.Part("air-door");

    protected override void Behind(Painter p) => DesertLand.Far(p, StationRoom.Ground, -1500, -900, 2);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Red, new(0, 0, -10), new(82, 65, 20), 4);
            // The cut is 34 deep about z 0, so it reaches back to -17 in a box that ends at -20.
            // That leaves walls 4.5 thick at the sides and a back of 3, which the blue plate then
            // covers.
            c.Block(Makings.Dark, new(0, 0, 0), new(73, 56, 34), 2, cut: true);
            c.Block(new(new(74, 82, 104), Grain.Metal), new(0, 0, -17.4f), new(74, 57, 1), 0.4f);
        });
        set.Shape(c =>
        {
            // A reel that has let its hose run out to the wheel.
            using (c.At(-17.5f, 10.8f, -14, 0, 90))
            {
                c.Turned(Steel.Lit(-0.1f), "M0 0L14 0L14 -1L0 -1Z", 0.3f);
                // The coils have radii 5.4, 8 and 10.6. The step of 2.6 is twice the hose's 1.3,
                // so each coil touches the next.
                for (var i = 0; i < 3; i++)
                    c.Hoop(Rubber.Lit(i * 0.05f), -2.6f, 5.4f + i * 2.6f, 1.3f);
                c.Turned(Steel.Lit(0.1f), "M0 0L4 0L4 -6L0 -6Z", 0.5f);
            }
            // Five spokes, 72 degrees apart. The roll is applied about the hub, and the block is
            // set off by 7 upwards, so each spoke runs outwards from the middle.
            for (var i = 0; i < 5; i++)
                using (c.At(-17.5f, 10.8f, -9.4f, 0, 0, i * 72))
                    c.Block(Steel.Lit(0.1f), new(0, -7, 0), new(2, 13, 0.8f), 0.3f);
            c.Bend(Rubber, 1.5f, 1.5f, 0, new(-27, 8, -10), new(-32, 16, -6), new(-30, 27, 2), new(-36, 38, 12));
            // The pipe starts at x -15.8, y -16.7, the middle of the dial in Gauge; the two must
            // move together.
            c.Rod(Material.Brass, 1.5f, 1.5f, 0, new(-15.8f, -16.7f, -13), new(19.2f, -16.7f, -13), new(19.2f, 0, -13));
            foreach (var (x, y) in new[] { (19.2f, -16.7f), (3, -16.7f) })
                c.Ball(Material.Brass.Lit(0.1f), new(x, y, -13), 2.3f);
            using (c.At(3, -16.7f, -11, 0, 90))
                c.Turned(Red, "M0 0L3.6 0L3.6 -1.4L0 -1.4Z", 0.4f);
            c.Block(Material.Iron.Lit(0.25f), new(19.2f, 6.7f, -10), new(14, 19, 8), 1.6f);
            foreach (var (x, y) in new[] { (14f, -0.6f), (24.4f, -0.6f), (14, 14), (24.4f, 14) })
                c.Ball(Steel, new(x, y, -5.8f), new Vector3(0.9f, 0.9f, 0.6f));
            c.Bend(Rubber, 1.2f, 1.2f, 0, new(15, 15, -10), new(10, 22, -10), new(0, 24, -10), new(-9, 18, -12));
        });
        set.Put(Finds.OilCan, 30, 27.6f, -6, turn: -30, scale: 0.44f);
        // The resting dial goes into the ground. The two later states are whole dials set 0.2 and
        // 0.4 nearer, so that each covers the one behind it, needle and all.
        set.Shape(c => Gauge(c, -1.1f));
        set.Apart("air-gauge-rises", new Sculpture(c => Gauge(c, 0)), 0, 0, 0.2f);
        set.Apart("air-gauge-full", new Sculpture(c => Gauge(c, 1)), 0, 0, 0.4f);
        set.Apart("air-lever", new Sculpture(c =>
        {
            c.Rod(Steel.Lit(0.2f), 1.3f, 1.1f, 0, new(19.2f, 10.5f, -3), new(28.6f, -7.4f, -1));
            c.Ball(Material.Brass, new(19.2f, 10.5f, -3), new Vector3(3.2f, 3.2f, 2.2f));
            c.Ball(Red, new(29.2f, -8.6f, -1), 3.8f);
        }), 0, 0, 0);
        set.Apart("air-door", new Sculpture(c =>
        {
            c.Block(Red, new(0, 0, 2), new(77, 60, 3.4f), 1.6f);
            c.Block(Red.Lit(0.08f), new(0, 0, 3.6f), new(71, 54, 1.4f), 1.4f);
            foreach (var y in new[] { -21f, 21 })
                c.Rod(Steel, 1.4f, 1.4f, 0, new(-38.8f, y - 4, 3.4f), new(-38.8f, y + 4, 3.4f));
            // The table of enamel, and a lock of four wheels.
            using var plates = c.At(1.6f, 0.4f, -0.6f, scale: 1.22f);
            c.Block(White, new(-17, -0.8f, 4.6f), new(28, 39, 1.2f), 1);
            for (var i = 0; i < EnamelTable.Vehicles.Length; i++)
            {
                // Two columns and three rows, filled row by row: vehicle 3 has column 1 and row 1,
                // so it stands at x -10.4, y -1.4.
                var (x, y) = (-23.6f + i % 2 * 13.2f, -13.8f + i / 2 * 12.4f);
                using (c.At(x, y, 7, -16, 0, 0, 0.2f))
                    c.Put(EnamelTable.Vehicles[i].Look);
                using (c.At(x, y + 3.6f, 5, 0, 90))
                {
                    c.Turned(Steel, "M0 0L3 0L3 -0.8L0 -0.8Z", 0.2f);
                    c.Turned(White, "M0 0L2.5 0L2.5 -1L0 -1Z", 0.1f);
                }
                // The same angle as in EnamelTable.Dial: 4.5 points straight up and each unit is
                // 0.58 radians. The bus, with 8, gives 2.03, to the right and below the level.
                // Change it in both places, or the small table contradicts the large one.
                var (sin, cos) = MathF.SinCos((EnamelTable.Vehicles[i].Air - 4.5f) * 0.58f);
                c.Rod(Red, 0.3f, 0.2f, 0, new(x, y + 3.6f, 6.3f), new(x + sin * 2, y + 3.6f - cos * 2, 6.3f));
            }
            c.Block(Material.Brass, new(14, -1.6f, 4.8f), new(26, 23, 1.6f), 1.4f);
            // One wheel for each entry of Wanted, 6 apart, under the vehicle it asks for. The
            // count of 4 is fixed here, so a change in the length of Wanted must be made here too.
            for (var i = 0; i < 4; i++)
            {
                using (c.At(5 + i * 6, -3, 7.4f, -16, 0, 0, 0.15f))
                    c.Put(EnamelTable.Vehicles[EnamelTable.Wanted[i]].Look);
                c.Block(White, new(5 + i * 6, 2.6f, 5.6f), new(4.6f, 7.6f, 1.2f), 0.7f);
                using (c.At(5 + i * 6, 2.6f, 6.3f, 0, 0, 0, 1))
                    c.Bend(Makings.Dark, 0.34f, 0.34f, 0, [.. Enumerable.Range(0, 13).Select(k =>
                        new Vector3(MathF.Sin(k * MathF.Tau / 12) * 1.1f, MathF.Cos(k * MathF.Tau / 12) * 1.9f, 0))]);
            }
        }), 0, 0, 0);
    }

    /// <param name="needle">From -1.1, without air, to 1.</param>
    private static void Gauge(Clay c, float needle)
    {
        Vector3 at = new(-15.8f, -16.7f, -11);
        using (c.At(at.X, at.Y, at.Z, 0, 90))
        {
            c.Turned(Material.Brass, "M0 0L9 0L9 -3L7.6 -3.4L0 -3.4Z", 0.5f);
            c.Turned(White, "M0 -1L7.6 -1L7.6 -3.6L0 -3.6Z", 0.2f);
        }
        for (var i = 0; i <= 8; i++)
        {
            // Nine marks from -2 to 2 radians, measured from straight up. Those after the sixth
            // are green, at 1, 1.5 and 2.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.5f);
            c.Rod(i > 5 ? DesertThings.Enamel(new(74, 160, 90)) : Makings.Dark, 0.34f, 0.34f, 0,
                at + new Vector3(sin * 5.4f, -cos * 5.4f, 3.8f),
                at + new Vector3(sin * 6.6f, -cos * 6.6f, 3.8f));
        }
        // At 1 the needle stands at 1.5 radians, on the middle green mark; at 0 it points straight
        // up; at -1.1 it stands at -1.65, between the first two marks. The minus before y is there
        // because y grows downwards. The short end of 1.6 runs the opposite way, through the hub.
        var (x, y) = MathF.SinCos(needle * 1.5f);
        c.Rod(Red, 0.6f, 0.24f, 0, at + new Vector3(-x * 1.6f, y * 1.6f, 4.4f), at + new Vector3(x * 5.6f, -y * 5.6f, 4.4f));
        c.Ball(Material.Brass, at + new Vector3(0, 0, 4.6f), 0.9f);
    }
}
