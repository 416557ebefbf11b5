/*
 * Builds the gear box puzzle and paints its close-up. Within the close-up the steps run in order:
 * the moon bolt slides open by itself, the cogwheel is dropped on its pin, and the lever is
 * pulled, after which the script opens the door. The lever's click areas sit in two groups, one
 * for the held and one for the free lever, and both groups are handed to the script. The class
 * GearBox draws the movable pieces apart from the background, and shares its pin and pivot points
 * with the scene so that pieces turn about the spot where they are painted.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Its lever is held by a bolt and by bees, and needs a cogwheel.</summary>
    private ZoomShot AtGearBox()
    {
        var box = ZoomShot(13, court.Area("gear box", 1138, 600, 106, 150).Hidden(), GearBox.Ground);
        var gears = StepsIn(13, box);
        box.Area("wheels", 80, 250, 800, 540).Says("Pell_L8_Wheels");
        var (shut, open) = (box.Part(GearBox.GearBoltShut).Says("Pell_L8_MoonBolt"),
            box.Part(GearBox.GearBoltOpen).Says("Pell_L8_BoltIsOpen").Hidden());
        var cog = box.Part(GearBox.GearCog).Hidden();
        court.FromAfar(1138, 639, width: 123, cog);
        var lever = box.Part(GearBox.GearLever);
        // The lever turns about the point where its brass nut is painted, so it looks hinged
        // there.
        TurnsAbout(lever, GearBox.GearLever, GearBox.Pivot);
        var place = SKRectI.Create(950, 260, 170, 420);
        var free = box.Group("free lever").Hidden();
        // Hidden in its own right besides its group: the cogwheel reveals this area, but it can be
        // clicked only once the group shows too.
        var pull = free.Area("lever", place).Hidden();
        var held = box.Group("held lever");
        held.Area("by bolt and bees", place).Says(Line(33));
        // What still holds the lever depends on which goes first. If the bees leave, the line
        // about the bolt is shown; if the bolt opens, the one about the bees.
        var (byBolt, byBees) = (held.Area("by the bolt", place).Says("Pell_L8_HeldByBolt").Hidden(),
            held.Area("by the bees", place).Says("Pell_L8_HeldByBees").Hidden());
        beesLeave.Shows(byBolt);
        var noCog = free.Area("lever without a cogwheel", place).Says(Line(32));
        gears.Automatic().Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(shut).Appear(open, 0.1f)).Shows(byBees);
        // The drop area runs from 420 to 700 and from 380 to 660, so its middle is GearBox.Pin at
        // (560, 520). The numbers are written out, so they have to follow when Pin moves.
        var pin = gears.Drop(Cogwheel, SKRectI.Create(420, 380, 280, 280));
        // Hiding pin and noCog ends both the drop and the complaint about the missing wheel, and
        // pull takes their place.
        pin.Says(Line(32)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(cog)).Hides(noCog, pin).Shows(pull);
        // Hiding pull keeps the lever from being pulled twice. The cogwheel starts at 0.3, before
        // the lever comes to rest at 0.4, so the one seems to drive the other.
        gears.Click(pull).Says("Pell_L8_Wheels").Sounds(HouseSounds.GearTurns).Hides(pull)
            .Plays(1.4f, clip => clip.Turn(lever, 60, until: 0.4f, ease: Ease.InQuad).Spin(cog, 300, 0.3f))
            .Completed.Calls(script.Bg2LiverTurnDoorOpenAnim);
        (script.bg2WheelZoomShortBtn, script.Bg2LiverTurnOnBtn, script.heldLever) = (box.Trigger.Object, free.Object,
            held.Object);

        var (bolt, back) = (court.Part(CourtRoom.OuterBolt), court.Part(CourtRoom.OuterBoltOpen).Hidden());
        // Zoom(18) is the key case, so AtKeyCase has to run before this method. Its zoom goes away
        // with the shut bolt, and the gear box opens in its stead.
        StepsOn(37, court.Group("outer bolt slides")).Automatic().Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Shift(bolt, 42, 0, 0.1f))
            .Hides(bolt, Zoom(18)).Shows(back).ThenOpens(box);
        return box;
    }
}

/// <summary>Two bolts, two pins with one cogwheel, and a lever that all of them hold.</summary>
internal sealed class GearBox() : CloseUp(GardenLight.Court)
{
    public static readonly SKPoint Pin = new(560, 520), Pivot = new(1030, 620);

    private static readonly GearBox View = new();
    public static Painting Ground { get; } = View.Background("gear-box-close-up");
    public static Painting GearCog { get; } = View.Part("gear-cog");
    public static Painting GearBoltShut { get; } = View.Part("gear-bolt-shut");
    public static Painting GearBoltOpen { get; } = View.Part("gear-bolt-open");
    public static Painting GearLever { get; } = View.Part("gear-lever");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Sculpt(Case);
            CourtThings.EightTeeth(p, 290, 520, 150, 12);
            p.MetalRing(Pin.X, Pin.Y, 40, 22, Material.Steel);
            p.Ball(Pin.X, Pin.Y, 24, Material.Brass);
            CourtThings.EightTeeth(p, 760, 640, 84, 8);
            p.Swallow(1118, 760, 70, new(214, 220, 222), 2);
        });
        // Set apart so that it can appear and spin alone, while the other two wheels belong to the
        // background.
        s.Apart("gear-cog", p => CourtThings.EightTeeth(p, Pin.X, Pin.Y, 138, 34));
        // The bolt is 460 long. Shut, it spans 640 to 1100 and crosses the lever at 1030; open, it
        // spans 140 to 600 and leaves the lever clear. Both lie inside the slot, which runs from
        // 84 to 1176.
        s.Apart("gear-bolt-shut", p => Bolt(p, 640));
        s.Apart("gear-bolt-open", p => Bolt(p, 140));
        s.Apart("gear-lever", p =>
        {
            // The dark line is 12 wider than the light one over it, which leaves an edge of 6 on
            // either side.
            p.Line(Pivot.X, Pivot.Y, 1030, 340, Material.Steel.Color.Lit(-0.4f), 44);
            p.Line(Pivot.X, Pivot.Y, 1030, 340, Material.Steel.Color.Lit(0.12f), 32);
            p.Nut(Pivot.X, Pivot.Y, 42, Material.Brass);
            p.Form(Paths.Rect(946, 292, 168, 58), Enamel(new(198, 60, 56)), 26);
        });
    }

    /// <summary>Cast iron with a chamber for the wheels, and slots for bolt and lever. Somebody has greased it well.</summary>
    private static void Case(Clay c, Elevation plan)
    {
        var (iron, inside) = (ClayPlates.Matt(new(104, 124, 138)), ClayPlates.Matt(new(62, 76, 104)));
        var plate = Paths.Rect(20, 16, 1220, 828);
        plan.Slab(c, iron, plate, 0, 5, 1.6f);
        // The hollows come after the plate, as they are cut out of it: first the chamber, then the
        // slots for bolt and lever.
        foreach (var hollow in new[] { Paths.Rect(80, 250, 800, 540), Paths.Rect(84, 96, 1092, 98), Paths.Rect(986, 276, 88, 480) })
            plan.Slab(c, inside, hollow, 1, 9, 1.2f, cut: true);
        plan.Screws(c, plate, 36, 15, 5.1f);
        foreach (var (x, y, radius) in new[] { (290f, 520f, 176f), (760, 640, 106), (Pin.X, Pin.Y, 70) })
            plan.Disc(c, inside.Lit(0.16f), x, y, radius, 0.6f, 1.5f, 0.4f);
        foreach (var (x, y, wide, high) in new[] { (420f, 700f, 34f, 16f), (470, 716, 14, 9), (640, 330, 26, 12), (820, 330, 18, 12), (150, 740, 22, 12) })
            c.Ball(Makings.Glaze(new(196, 140, 62)), plan.At(x, y, 1), new Vector3(wide, high, 7) / plan.Unit);
        foreach (var x in new[] { 120f, 840 })
            foreach (var y in new[] { 290f, 750 })
                c.Ball(ClayPlates.Gold, plan.At(x, y, 1), new Vector3(1.1f, 1.1f, 0.8f));
    }

    private static void Bolt(Painter p, float x)
    {
        p.Form(Paths.Rect(x, 118, 460, 54), Material.Steel.Lit(0.1f), 20);
        // Knob and moon are placed from the left end x, so they travel with the bolt.
        using (var plate = Paths.Circle(x + 70, 145, 44))
            p.Form(plate, Material.Iron.Of(new(64, 78, 104)), 6, 5);
        CourtThings.Moon(p, x + 70, 145, 31, Material.Gilt.Lit(0.3f));
    }
}
