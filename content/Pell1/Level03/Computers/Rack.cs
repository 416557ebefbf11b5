/*
 * Runs the rack close-up, from its locked glass to the printed slip that opens the records door.
 * AtRack sets up the steps behind the glass (cable, three disks, printer) and then the glass with
 * its keypad; Monitor lays out the list of travellers and its print button. The script receives
 * the inner steps, the glass and the list, and its methods are called as things are solved or
 * clicked. Rack models the picture and its movable parts, RackLock paints the ground for the
 * lock's close-up, and RackKeypad holds the code and the look of its wheels.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtRack(Thing ajar, Thing shut)
    {
        var rack = ZoomShot(14, computers.Area("rack", 866, 196, 348, 585), Rack.Ground);
        // Cable first, then the disks from the top bay down, then the printer: the steps go in the
        // order in which they are added below.
        var connect = StepsIn(13, rack, inOrder: true);
        connect.Object.Hide();      // nothing goes in through the shut glass
        script.RackInside = connect.Object;
        // Taking the slip is what opens the way on: it swaps the shut records door for the open
        // one and its passage.
        var slip = rack.Collectable(Slip, Rack.Slip).Hidden().Hides(shut).Shows(ajar, toRecords);
        slip.Taken.Calls(Sound(HouseSounds.LockOpens).Play);
        var screen = SKRectI.Round(Rack.Screen);
        var printer = rack.Area(Rack.Printer).Says("Pell_L3_Printer");
        // The screen has three states in one rectangle: dark, powered by the cable but without
        // disks, and awake. The third disk hides the first two and shows the last.
        var asleep = rack.Area("dark screen", screen).Says("Pell_L3_Screen");
        var forgetful = rack.Area("screen with power", screen).Says("Pell_L3_NoMemory").Hidden();
        var awake = rack.Part(Rack.ScreenOn).Hidden();
        var monitor = computers.Part(ComputerRoom.MonitorAwake).Hidden();
        var names = Monitor(rack);

        var cable = rack.Part(Rack.Cable).Hidden();
        var plugged = connect.Drop(Cable, Rack.Socket).Says(Line(28)).Sounds(HouseSounds.LockNotch)
            .Plays(0.5f, clip => clip.Appear(cable)).Shows(forgetful);
        plugged.Started.Calls(Hub.AddCustomStringToSaveData, "CableInventory");
        plugged.Completed.Says("Pell_L3_Plugged");
        for (var i = 0; i < 3; i++)
        {
            var disk = rack.Part(Rack.Disks[i]).Hidden();
            var inRoom = computers.Part(ComputerRoom.DisksInBays[i]).Hidden();
            var bay = SKRectI.Round(Rack.Bay(i));
            var fits = connect.Drop(HardDisk, bay).Says(Line(29)).SaysFirst("Pell_L3_NoPower").Sounds(HouseSounds.LockNotch)
                .Plays(0.5f, clip => clip.Appear(disk)).Shows(inRoom);
            // The saved name counts from 1 and the spoken line below from 0, so the first disk
            // gives Hardisk1Inventory and Pell_L3_Disk_0. The spelling is part of what is saved,
            // so leave it as it is.
            fits.Started.Calls(Hub.AddCustomStringToSaveData, $"Hardisk{i + 1}Inventory");
            fits.Completed.Says($"Pell_L3_Disk_{i}");
            if (i == 2)
                fits.Hides(asleep, forgetful).Shows(awake, names, monitor);
        }
        // Follows the third disk without a touch. The printer's remark is hidden as the slip
        // appears, since the slip comes out on the same spot.
        connect.Automatic().Sounds(QuaySounds.Printer).Plays(1.4f, clip => clip.Appear(slip, 0.3f))
            .Hides(printer).Shows(oriska).Started.Calls(script.CutScene2);

        // Door picture, glass area and lock sit in one group, so that the script can deal with
        // them as one object through SolvingImage.
        var glass = rack.Group("glass door");
        glass.Part(Rack.Door);
        glass.Area("glass", 40, 30, 1180, 800).Says("Pell_L3_Locked").Refuses("Pell_L3_Locked", Cable, HardDisk)
            .Refuses("Pell_L3_ScrewsInside", Screwdriver).Refuses("Pell_L3_PageKnows", Strips);
        var keypad = new RackKeypad();
        rackLock = Riddle(2,
            ZoomShot(18, glass.Area("rack lock", 530, 320, 240, 210), RackLock.Ground)
                .Refuses("Pell_L3_ScrewsInside", Screwdriver).Refuses("Pell_L3_PageKnows", Strips).Refuses("Pell_L3_Locked"), keypad)
            .Tips(free: -1, paid: 4).Lacks("Pell_L3_NoCode_Rack");
        rackLock.Solved.Calls(script.SolvingCompletedHardDisk);
        script.SolvingImage = glass.Object;
        // The strips puzzle is read here, so it must have been set up before AtRack runs.
        rackLock.Clue(strips.Solved).KnownAs("OnClueViewed");
    }

    /// <summary>Fifteen travellers. One of them is looked for.</summary>
    private Place Monitor(ZoomShot rack)
    {
        // Three columns and five rows, starting at x 660 and y 92, with steps of 164 and 62.
        // Traveller 7 is in column 1, row 2: his area starts at (824, 216) and its middle is (901,
        // 243), the point used for the chosen-name part in Rack. Change the layout and that part
        // has to move too.
        const int travellers = 15, maltrave = 7, columns = 3, width = 164, height = 54, top = 92;
        var names = rack.Group("names on the monitor").Hidden();
        var chosen = names.Part(Rack.ChosenName).Hidden();
        for (var i = 0; i < travellers; i++)
        {
            var name = names.Area($"traveller {i}", (int)Rack.Screen.Left + 20 + i % columns * width,
                top + i / columns * (height + 8), width - 10, height);
            // Written empty at first; the LocalizeText added to it carries the key for the name.
            name.Object.Write("", TextStyles.Body.At(28).Centred().Shrinking(0.7f), Palette.Moon)
                .Object.Add<LocalizeText>().LocalizationKey = $"Pell_L3_Traveller_{i}";
            if (i == maltrave)
                rightName = name;
            else
                name.Says(Line(31));
        }
        // The right name leads to the script and not to a spoken line. The script also gets the
        // orange mark and the print button, both hidden here, in that order.
        rightName.Clicked.Calls(script.NameButtonClick);
        printButton = names.Part(Rack.PrintButton).Hidden();
        printButton.Clicked.Calls(script.HardAnimation);
        (script.ScroolRect, script.PrintButton) = (names.Object, [chosen, printButton]);
        return names;
    }
}

/// <summary>The rack: three empty bays, a loose socket, a monitor that lists travellers, and a printer for slips.</summary>
internal sealed class Rack() : SmallSet(QuayLight.Computers, centimetre: 12, above: 0, far: 150)
{
    /// <summary>
    /// In picture units of the close-up. Monitor lays out the names from its left edge and Build
    /// sets the glass by its middle.
    /// </summary>
    public static readonly SKRect Screen = new(640, 70, 1170, 470);

    private static readonly Material Metal = new(new(84, 96, 128), Grain.Metal, 1, 0.3f, 0.35f),
        Black = new(new(30, 34, 52), Grain.None, 1, 0, 0.3f),
        Orange = Makings.Glaze(new(222, 112, 54)), Enamel = Makings.Glaze(new(186, 176, 158)) with { Gloss = 0.2f };

    /// <summary>
    /// Made after the materials and before the paintings that come from it. Names asked for with
    /// Part belong to Apart in Build, and those asked for with Detail belong to Named.
    /// </summary>
    private static readonly Rack View = new();
    public static Painting Ground { get; } = View.Background("rack");
    public static Painting Socket { get; } = View.Detail("rack-socket");
    public static Painting Printer { get; } = View.Detail("rack-printer");
    public static Painting Cable { get; } = View.Part("rack-cable");
    public static Painting ScreenOn { get; } = View.Part("rack-screen-on");
    public static Painting Slip { get; } = View.Part("rack-slip");
    public static Painting Door { get; } = View.Part("rack-door");
    public static Painting ChosenName { get; } = View.Part("chosen-name");
    public static Painting PrintButton { get; } = View.Part("print-button");
    public static Painting[] Disks { get; } =
    [
        View.Part("rack-disk-1"),
        View.Part("rack-disk-2"),
        View.Part("rack-disk-3"),
    ];

    /// <summary>
    /// Bays in the close-up, at y 80, 230 and 380; the room has a smaller Bay of its own. Both the
    /// drop areas and the model use this one, so they move together.
    /// </summary>
    public static SKRect Bay(int number) => Paths.Rect(90, 80 + number * 150, 460, 122);

    protected override void Behind(Painter p) => p.Shape(Whole, new(new(30, 36, 54), Grain.Metal));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Enamel, new(0, 0, -8), new(112, 80, 14), 1);
            // A hollow of 38 by 10 at 12 picture units each is 456 by 120, just inside the 460 by
            // 122 of Bay.
            for (var i = 0; i < 3; i++)
                c.Block(Black, At(Bay(i)) + new Vector3(0, 0, 2), new(38, 10, 22), 0.8f, cut: true);
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 3; i++)
            {
                var bay = At(Bay(i));
                foreach (var side in new[] { -1, 1 })
                {
                    c.Rod(Metal.Lit(0.2f), 0.8f, 0.8f, 0, bay + new Vector3(-19.6f, side * 5.6f, -0.6f),
                        bay + new Vector3(19.6f, side * 5.6f, -0.6f));
                    c.Rod(Material.Steel, 0.5f, 0.5f, 0, bay + new Vector3(side * 17, 3.6f, -9),
                        bay + new Vector3(side * 17, 3.6f, -1));
                }
                c.Block(Material.Brass, bay + new Vector3(0, 0, -8.4f), new(12, 3, 1.4f), 0.4f);
                c.Raise(Makings.White, $"{i + 1}", bay + new Vector3(-22.6f, 1.6f, -0.8f), 4, 0.3f);
            }
            c.Block(Metal.Lit(-0.3f), At(Screen), new(50, 39, 3), 2.4f);
            c.Block(Metal.Lit(-0.5f), At(Screen) + new Vector3(0, 0, 1), new(45, 34.4f, 2.4f), 1);
            // Screen is about 44.2 by 33.3 in these units, so the pane fits just within it.
            c.Block(new(new(34, 74, 90), Grain.None, 1, 0, 0.7f), At(Screen) + new Vector3(0, 0, 1.6f),
                new(43.6f, 32.8f, 1.6f), 1.4f);
            foreach (var (x, y) in new[] { (-50f, -33f), (-50, 33), (50, -33), (50, 33), (-4.6f, 33) })
                c.Ball(Material.Steel, new(x, y, -0.8f), new Vector3(1.1f, 1.1f, 0.8f));
            for (var i = 0; i < 3; i++)
            {
                using (c.At(-17 + i * 6.4f, 20, -1, 0, 90, i * 30))
                    c.Turned(Makings.Glaze(new[] { Makings.Red, Makings.Mustard, Makings.Teal }[i]), "M0 0L2.2 0L1.8 -2.4L0 -2.6Z", 0.3f);
                c.Ball(new(new[] { new SKColor(96, 232, 226), new(255, 170, 80), new(96, 232, 226) }[i],
                    Grain.None) { Glow = 0.5f },
                    new(-17 + i * 6.4f, 26, -0.8f), 0.7f);
            }
        });
        set.Shape(c =>      // somebody has left a note on the screen, and his cables everywhere
        {
            using (c.At(39, -25, 3.6f, roll: 7))
            {
                c.Block(Makings.Paper.Of(new(244, 212, 116)), default, new(10, 10, 0.4f), 0.2f);
                c.Sign(Makings.Glaze(new(150, 70, 60)), "bubbling-bowl", new(0, 0, 0.4f), 7, 0.3f);
            }
            foreach (var (i, colour) in new[] { Makings.Red, Makings.Mustard, Makings.Teal }.Index())
                c.Bend(Makings.Glaze(colour), 0.7f, 0.7f, 0, new(-56, 31 + i * 1.7f, 0), new(-34, 33.4f + i * 1.2f, 0.6f), new(-14, 31.4f + i * 1.4f, 0.6f), new(6, 34 + i, 0.6f), new(56, 32.4f + i * 1.5f, 0));
        });
        set.Named("rack-socket", new(c =>
        {
            c.Block(Metal.Lit(0.16f), default, new(17, 17, 2), 1.6f);
            using (c.At(0, 0, 0.6f, 0, 90))
                c.Turned(Makings.White, "M0 0L6.4 0L6.2 -1.6L5.2 -1.8L5 -0.8L0 -0.8Z", 0.3f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Makings.Dark, new(side * 2, 0, 1.4f), new Vector3(0.9f, 0.9f, 0.4f));
        }), -36, 19.6f, -0.6f);
        set.Named("rack-printer", new(c =>
        {
            c.Block(Metal.Lit(0.25f), new(0, 0, 2), new(46, 19, 7), 2.2f);
            c.Block(Black, new(0, -2.4f, 5), new(33, 2.4f, 4), 0.6f, cut: true);
            c.Block(Orange, new(-16, 5, 5.4f), new(8, 3.4f, 1), 0.6f);
            c.Ball(new(new(96, 232, 226), Grain.None) { Glow = 0.6f }, new(18, 5, 5.6f), 0.9f);
            for (var i = 0; i < 5; i++)
                c.Rod(Black, 0.4f, 0.4f, 0, new(-4 + i * 3, 4, 5.6f), new(-4 + i * 3, 6.6f, 5.6f));
        }), 22.9f, 20.6f, 0);
        // Has the same place as the socket, -36 and 19.6, so that the plug sits in it; the cable
        // then bends away to the lower right.
        set.Apart("rack-cable", new(c =>
        {
            var rubber = QuayThings.CableRubber;
            using (c.At(0, 0, 2, 0, 90))
                c.Turned(rubber, "M0 0L5 0L4.6 -4L2 -6L0 -6Z", 0.4f);
            c.Bend(rubber, 1.2f, 1.2f, 0, new(0, 0, 7), new(3, 3, 9), new(8, 12, 7), new(20, 17, 5), new(30, 26, 4));
        }), -36, 19.6f, 0);
        // Set 4.4 below the middle of the bay, whose half height is 5, and 11 back, so that the
        // disk rests low inside the hollow.
        for (var i = 0; i < 3; i++)
            set.Apart($"rack-disk-{i + 1}", QuayThings.HardDisk, At(Bay(i)).X, At(Bay(i)).Y + 4.4f, -11, scale: 1.9f);
        // As large as the dark pane but further forward: its front is at 2.7 against 2.4, so it
        // covers the pane.
        set.Apart("rack-screen-on",
            new(c => c.Block(new(new(38, 112, 120), Grain.None, 1, 0, 0.4f) { Glow = 0.35f }, default, new(43.6f, 32.8f, 1), 1)),
            At(Screen).X, At(Screen).Y, 2.2f);
        // The middle of traveller 7's area, (901, 243), turned into model units in the same way as
        // in At.
        set.Apart("chosen-name", new(c => c.Block(Orange, default, new(13.6f, 5, 0.8f), 0.7f)),
            (901 - 630) / 12f, (243 - 430) / 12f, 2.8f);
        set.Apart("print-button", new(c =>
        {
            c.Block(Orange with { Glow = 0.15f }, default, new(18, 4.6f, 1.6f), 1.2f);
            c.Block(Makings.White, new(0, 0, 0.9f), new(2.6f, 3.2f, 0.4f), 0.2f);
            for (var i = 0; i < 3; i++)
                c.Rod(Makings.Dark, 0.12f, 0.12f, 0, new(-0.8f, -0.8f + i * 0.8f, 1.2f), new(0.8f, -0.8f + i * 0.8f, 1.2f));
        }), At(Screen).X, 0.4f, 3);
        // Hangs from the printer's slot: the printer is at 20.6 and its slot 2.4 higher, which
        // gives the 18.2 used here.
        set.Apart("rack-slip", new(c =>
        {
            c.Cut(Material.Parchment,
                "M-13 0L13 0L13.4 16L10.6 14.8L8 16.4L5 14.8L2 16.4L-1 14.8L-4 16.4L-7 14.8" + "L-10 16.4L-13.4 15Z", 0.5f, 0.2f);
            var ink = new Material(new(66, 58, 88), Grain.None);
            foreach (var (i, line) in new[] { "MALTRAVE", "x 3", "1.4. 1.5. 1.6." }.Index())
                c.Raise(ink, line, new(0, 4.4f + i * 3.6f, 0.3f), i == 0 ? 3.8f : 3, 0.15f, Writing.Typewriter);
        }), 22.9f, 18.2f, 6.8f);
        // Stands 11 forward, in front of the note, the screen and the slip. The lock's middle
        // comes to about (650, 423) in the picture, inside the rack lock area of AtRack, so the
        // two should be moved together.
        set.Apart("rack-door", new(c =>
        {
            c.Block(new(new(186, 214, 238), Grain.None, 1, 0, 1) { Clear = 0.8f }, new(0, 0, 11), new(98, 66, 1), 0.4f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Metal.Lit(0.25f), new(side * 48, 0, 11), new(3.6f, 68, 3), 0.9f);
                c.Block(Metal.Lit(0.3f), new(0, side * 32.6f, 11), new(99, 3.6f, 3), 0.9f);
            }
            c.Block(Material.Steel, new(1.7f, -0.6f, 12), new(19, 16, 3), 1.6f);
            for (var i = 0; i < 4; i++)
                using (c.At(-4.4f + i * 4.1f, -0.6f, 12.6f, 0, 0, 90))
                    c.Turned(Material.Brass, "M0 -1.6L3 -1.6L3 1.6L0 1.6Z", 0.4f);
        }), 0, 0, 0);
    }

    /// <summary>
    /// Turns the middle of a picture rectangle into model units: (630, 430) is the origin and 12 is
    /// the centimetre given to SmallSet. Bay 0 has its middle at (320, 141), which gives about
    /// (-25.8, -24.1).
    /// </summary>
    private static Vector3 At(SKRect r) => new((r.MidX - 630) / 12, (r.MidY - 430) / 12, 0);
}

/// <summary>The glass of the rack, behind its lock, and what blinks behind the glass.</summary>
internal static class RackLock
{
    public static Painting Ground { get; } = BoardPlate.Of("rack-lock", QuayLight.Computers, p =>
    {
        // The blurred rack goes down first; tint, streaks of light and the metal frame are laid
        // over it and stay sharp.
        p.Blurred(Rack.Ground, 0, 0, 1, 5);
        p.Blend(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new(150, 214, 236, 90), new(70, 130, 190, 60), new(150, 214, 236, 90));
        for (var i = 0; i < 3; i++)
            p.SoftLine(Paths.Parse($"M{-160 + i * 560} 900L{360 + i * 560} -40"), SKColors.White.Fade(0.3f), 70, 12);
        p.Sculpt((c, plan) =>
        {
            var metal = Makings.Glaze(new(112, 130, 176));
            foreach (var bar in new[] { new SKRect(-60, -60, 36, 920), new(1224, -60, 1320, 920), new(-60, -60, 1320, 34), new(-60, 824, 1320, 920) })
                plan.Slab(c, metal, bar, -1, 3, 1.2f);
            foreach (var y in new[] { 120f, 640 })
                plan.Hinge(c, Makings.Steel, 36, y, 110, 2.4f);
        });
    });
}

/// <summary>The code of the rack: what the shredded page says.</summary>
public sealed class RackKeypad() : Keypad("2406", LevelManager_3.RackKeypadSolved, hint: 125)
{
    /// <summary>
    /// Four wheels for the four digits of the code. The red stroke on each paper moves with the
    /// wheel's number: -0.9 on even wheels, -0.1 on odd ones. As an initialiser this runs before
    /// the constructor of Keypad, so the plate is ready for it.
    /// </summary>
    protected override Painting Plate { get; } =
        PlateOf("rack-keypad-plate", QuayLight.Computers, Makings.Glaze(new(70, 160, 180)), wheels: 4, (p, i, x, y) => p.Sculpt(x, y, (c, _) =>
        {
            c.Block(Makings.Paper.Lit(0.1f), default, new(4.4f, 7.4f, 0.5f), 0.2f);
            c.Rod(Makings.Glaze(new(216, 58, 46)), 0.4f, 0.4f, 0, new(i % 2 * 0.8f - 0.9f, -2.4f, 0.3f), new(i % 2 * 0.8f - 0.9f, 2.4f, 0.3f));
        }), floor: new(34, 72, 98), relief: "processor", body: KeypadBody.Corners);
}
