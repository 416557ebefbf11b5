using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>Returns the first step, which opens the box, and the last one.</summary>
    private (Step Opened, Step Closed) AtBatteryBox(ZoomShot box)
    {
        var steps = StepsIn(3, box, inOrder: true);
        var batteries = BatteryBox.Holes.Select((hole, i) =>
        {
            box.Part(hole);
            return box.Part(BatteryBox.Batteries[i]).Hidden();
        }).ToList();
        var aside = box.Part(BatteryBox.LidAside).Hidden();
        var lid = box.Part(BatteryBox.Lid);
        var screw = box.Part(BatteryBox.Screw);
        var (lifts, shuts) = (box.Over(BatteryBox.Lid).Hidden(), box.Over(BatteryBox.LidAside).Hidden());

        var opens = steps.Drop(Screwdriver, BatteryBox.Screw).Says(Line(10)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(screw, -540, 0, 0.7f).Vanish(screw, 0.6f)).Shows(lifts);
        opens.Started.Calls(Hub.AddCustomStringToSaveData, "ScrewDriverDrop");
        var lifted = steps.Click(lifts).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Vanish(lid).Appear(aside)).Hides(lifts);
        for (var i = 0; i < batteries.Count; i++)
        {
            var battery = batteries[i];
            var hole = Waits(steps.Drop(Battery, BatteryBox.Holes[i]).Says(Line(11)).Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(battery)));
            hole.Hides(hole).Shows(battery).Started.Calls(Hub.AddCustomStringToSaveData, $"BatteryDrop{i + 1}")
                .Calls(script.BatteryPlacement);
            hole.Completed.Calls(script.NextBattery);
            lifted.Shows(hole);
        }
        script.BatteryPannelcloseButton = shuts;
        var closed = steps.Click(shuts).Sounds(HouseSounds.DrawerShut)
            .Plays(0.5f, clip => clip.Vanish(aside).Appear(lid)).Hides(shuts);
        closed.Completed.Says(Line(66));
        var tight = Waits(steps.Drop(Screwdriver, BatteryBox.Screw).Says(Line(66)).Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Appear(screw, until: 0.2f).Spin(screw, 540, 0.2f)));
        closed.Shows(tight);
        tight.Hides(tight, box).Shows(screw).Completed.Calls(script.AfterScrewTied);
        return (opens, tight);
    }
}

/// <summary>The steel box in the foot of the night bell: one screw, a lid, four holes.</summary>
internal sealed class BatteryBox() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly SKRect Inside = new(330, 130, 930, 690);
    private static readonly Material Steel = SurgeryMaterials.Chrome.Lit(-0.08f);

    private static readonly BatteryBox View = new();
    public static Painting Ground { get; } = View.Background("battery-box");
    public static IReadOnlyList<Painting> Holes { get; } =
    [
        View.Part("battery-box-hole-1"), View.Part("battery-box-hole-2"),
        View.Part("battery-box-hole-3"), View.Part("battery-box-hole-4"),
    ];
    public static IReadOnlyList<Painting> Batteries { get; } =
    [
        View.Part("battery-box-battery-1"), View.Part("battery-box-battery-2"),
        View.Part("battery-box-battery-3"), View.Part("battery-box-battery-4"),
    ];
    public static Painting Lid { get; } = View.Part("battery-box-lid");
    public static Painting Screw { get; } = View.Part("battery-box-screw");
    public static Painting LidAside { get; } = View.Part("battery-box-lid-aside");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.MintEnamel, upright: true);
            foreach (var y in new[] { 30f, 780 })
                p.Form(new SKRect(-20, y, 1280, y + 44), SurgeryMaterials.Chrome, 8);
            p.Plate(Inside.Shrink(-26), Steel, 26, 7);
            p.Fill(Inside, new(46, 50, 76), 12);
            p.Hollow(Inside, 50, 12);
            p.Sink(Inside, 7, 12);
        });
        for (var i = 0; i < 4; i++)
        {
            var hole = Inside.Shrink(16, 145).Cell(i, 4, 1, 10);
            s.Apart($"battery-box-hole-{i + 1}", p =>
            {
                p.Shape(hole, Material.Iron.Lit(0.1f), 30, upright: true);
                p.Hollow(hole, 26, 30);
                p.Sink(hole, 5, 30);
                p.Text("+", hole.MidX, hole.Top - 24, 64, new(226, 196, 120));
                p.Text("–", hole.MidX, hole.Bottom + 62, 64, new(150, 170, 200));
            });
            s.Apart($"battery-box-battery-{i + 1}", p => p.Put(Items.Battery, hole.MidX, hole.Bottom - 18, 232, Footing.Lying));
        }
        s.Apart("battery-box-lid", p => Lid_(p, Inside.Shrink(-8)));
        s.Apart("battery-box-screw", p => p.Screw(630, 410, 40, Material.Steel.Lit(0.15f)));
        s.Apart("battery-box-lid-aside", p =>
        {
            using var place = p.At(1120, 500, 12, 0.5f);
            Lid_(p, new SKRect(-300, -280, 300, 280));
        });
    }

    private static void Lid_(Painter p, SKRect r)
    {
        p.Plate(r, SurgeryMaterials.Chrome, 16, 8);
        p.Sink(r.Shrink(30), 4, 12);
        p.Engrave("game-icons:battery-pack", r.MidX, r.Top + 120, 110, SurgeryMaterials.Chrome.Color.Lit(-0.5f));
        using var hole = Paths.Circle(r.MidX, r.MidY, 24);
        p.Fill(hole, Tone.Shade);
    }
}
