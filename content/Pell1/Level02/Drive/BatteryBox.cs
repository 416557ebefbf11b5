using System.Numerics;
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

        var opens = steps.Drop(Screwdriver, BatteryBox.Screw).Says(Line(10)).Refuses(Refusal(11), Tweezers, Secateurs, CarKeys)
            .Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(screw, -540, 0, 0.7f).Vanish(screw, 0.6f)).Shows(lifts);
        opens.Started.Calls(Hub.AddCustomStringToSaveData, "ScrewDriverDrop");
        var lifted = steps.Click(lifts).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Vanish(lid).Appear(aside)).Hides(lifts);
        for (var i = 0; i < batteries.Count; i++)
        {
            var battery = batteries[i];
            var hole = Waits(steps.Drop(Battery, BatteryBox.Holes[i]).Says(i == 0 ? Line(11) : "Pell_L2_NotFullYet").SaysFirst("Pell_L2_ScrewFirst").Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(battery)));
            hole.Hides(hole).Shows(battery).Started.Calls(Hub.AddCustomStringToSaveData, $"BatteryDrop{i + 1}")
                .Calls(script.BatteryPlacement);
            hole.Completed.Calls(script.NextBattery);
            lifted.Shows(hole);
        }
        script.BatteryPannelcloseButton = shuts;
        var closed = steps.Click(shuts).Sounds(HouseSounds.DrawerShut)
            .Plays(0.5f, clip => clip.Vanish(aside).Appear(lid)).Hides(shuts).ThenNext();
        var tight = steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1, clip => clip.Appear(screw, until: 0.2f).Spin(screw, 540, 0.2f)).Hides(box);
        tight.Completed.Calls(script.AfterScrewTied);
        return (opens, tight);
    }
}

/// <summary>The steel box in the foot of the night bell: one screw, a lid, four holes.</summary>
internal sealed class BatteryBox() : SmallSet(SurgeryLight.Dawn, centimetre: 14.5f, above: 5, far: 110)
{
    private static readonly BatteryBox View = new();
    public static Painting Ground { get; } = View.Background("battery-box");
    public static IReadOnlyList<Painting> Holes { get; } =
        [.. Enumerable.Range(1, 4).Select(i => View.Part($"battery-box-hole-{i}"))];
    public static IReadOnlyList<Painting> Batteries { get; } =
        [.. Enumerable.Range(1, 4).Select(i => View.Part($"battery-box-battery-{i}"))];
    public static Painting Lid { get; } = View.Part("battery-box-lid");
    public static Painting Screw { get; } = View.Part("battery-box-screw");
    public static Painting LidAside { get; } = View.Part("battery-box-lid-aside");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.MintEnamel.Lit(-0.16f), new(0, 0, -12), new(110, 80, 14), 0.6f);
            c.Block(Makings.Dark, new(-3, 0, -8), new(43, 39, 14), 1, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.Chrome.Lit(-0.06f), new(-3, 0, -4.4f), new(48, 44, 3), 2.4f);
            c.Block(SurgeryMaterials.Chrome.Lit(-0.2f), new(-3, 0, -4), new(42, 38.4f, 10), 1.4f, cut: true);
            foreach (var y in new[] { -27f, 26 })
                c.Rod(SurgeryMaterials.Chrome, 1.5f, 1.5f, 0, new(-60, y, -4), new(60, y, -4));
            c.Bolts(Material.Steel, new(-3, 0, -2.8f), 44.8f, 41, 0.9f);
        });
        set.Shape(c =>      // the garden has found the box, too
        {
            RoseTrellis.Briar(c, 4, new(-48, 34, 2), new(-41, 22, 1), new(-44, 6, 0), new(-38.6f, -10, 1), new(-42, -22, 0), new(-36, -33, 2));
            RoseTrellis.Briar(c, 9, new(-40, 32, 4), new(-28, 26, 3), new(-16, 29, 4));
            RoseTrellis.Rose(c, new(-38, 21, 5), 6, 8);
            RoseTrellis.Rose(c, new(-37, -25, 4), 5, -10);
        });
        foreach (var (x, z, kind) in new[] { (2f, 6f, 20), (17, 9, 4), (33, 5, 40) })
            set.Put(MeadowThings.Daisies(kind), x, 33, z, scale: 1.1f);
        set.Put(Finds.Bee, 32, -17, 1, -34, nod: 30, scale: 0.62f);
        for (var i = 0; i < 4; i++)
        {
            var x = (i - 1.5f) * 10.2f - 3;
            set.Apart($"battery-box-hole-{i + 1}", new(c =>
            {
                c.Block(Material.Iron.Lit(0.06f), new(0, 0, -1.4f), new(10, 22, 5), 0.8f);
                c.Turned(Material.Iron.Lit(-0.3f), "M0 10.4L4.6 10.4L4.6 -10.4L0 -10.4Z", 0.2f, cut: true);
                for (var ring = 0; ring < 4; ring++)
                    c.Hoop(Material.Steel.Lit(0.1f), 9.6f - ring * 1.1f, 1.4f + ring * 0.2f, 0.28f, z: 0.6f);
                c.Ball(Material.Brass, new(0, -10, 0.4f), new Vector3(1.5f, 0.7f, 1.5f));
                c.Block(Material.Gilt, new(0, -14, -1), new(3.6f, 1, 1), 0.3f);
                c.Block(Material.Gilt, new(0, -14, -1), new(1, 3.6f, 1), 0.3f);
                c.Block(Material.Steel.Lit(0.2f), new(0, 14.4f, -1), new(3.6f, 1, 1), 0.3f);
            }), x, 0, -10);
            set.Apart($"battery-box-battery-{i + 1}", OriskasThings.Battery, x, 8.8f, -8.4f, scale: 1.06f);
        }
        set.Apart("battery-box-lid", new(Cover), -3, 0, -2.2f);
        set.Apart("battery-box-screw", new(c => c.Screw(default, 2.4f)), -3, 0, -0.8f);
        set.Apart("battery-box-lid-aside", new(Cover), 35, 10, 0, -16, roll: 11, scale: 0.56f);
    }

    private static void Cover(Clay c)
    {
        var rust = new SKColor(178, 150, 142);
        c.Block(SurgeryMaterials.Sheet, default, new(45, 41.4f, 2), 1.6f);
        c.Blush(SurgeryMaterials.Sheet, rust, new(0, 1.6f, 1), 4.4f);
        c.Blush(SurgeryMaterials.Sheet, rust, new(-21, 19, 1), 7);
        c.Blush(SurgeryMaterials.Sheet, rust, new(22, -19, 1), 6);
        c.Ball(Makings.Dark, new(0, 0, 1), new Vector3(1.4f, 1.4f, 1.6f), cut: true);
        c.Put(OriskasThings.Sticker, 14, 9, 1.1f, roll: -14, scale: 0.62f);
        foreach (var (x, y, turn) in new[] { (-4.4f, 3.2f, 40f), (3.6f, 4, -30), (4.6f, -2.6f, 14) })          // where the screwdriver slipped
            using (c.At(x, y, 1, roll: turn))
                c.Rod(SurgeryMaterials.Sheet.Lit(0.3f), 0.16f, 0.08f, 0, new(-2, 0, 0), new(2.4f, 0, 0));
        c.Block(SurgeryMaterials.Sheet.Lit(-0.16f), new(0, -12, 1), new(11, 6, 0.8f), 1);          // a battery, raised
        c.Block(SurgeryMaterials.Sheet.Lit(-0.16f), new(6.2f, -12, 1), new(1.6f, 3, 0.8f), 0.3f);
        for (var i = 0; i < 4; i++)
            c.Rod(SurgeryMaterials.Sheet.Lit(-0.1f), 0.4f, 0.4f, 0, new(-16, 9 + i * 2.4f, 1), new(4, 9 + i * 2.4f, 1));
    }
}
