using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private static readonly string[] Names =
        ["Abelin", "Brusk", "Corvane", "Dimmet", "Eskaro", "Fenwold", "Greel", "Maltrave", "Nordim", "Ostrel", "Pummick",
            "Quorl", "Rusk", "Sandrel", "Tibbe"];

    private void AtRack(Thing ajar, Thing shut)
    {
        var rack = ZoomShot(14, computers.Area("rack", 866, 196, 348, 585), Rack.Ground);
        var connect = StepsIn(13, rack, inOrder: true);
        connect.Object.Hide();      // nothing goes in through the shut glass
        script.RackInside = connect.Object;
        var slip = rack.Collectable(Slip, Rack.Slip).Hidden().Hides(shut).Shows(ajar, toRecords);
        slip.Taken.Calls(Sound(HouseSounds.LockOpens).Play);
        var screen = SKRectI.Round(Rack.Screen);
        var printer = rack.Area("printer", 640, 560, 530, 230).Says("Pell_L3_Printer");
        var asleep = rack.Area("dark screen", screen).Says("Pell_L3_Screen");
        var awake = rack.Part(Rack.ScreenOn).Hidden();
        var monitor = computers.Part(ComputerRoom.MonitorAwake).Hidden();
        var names = Monitor(rack);

        var cable = rack.Part(Rack.Cable).Hidden();
        connect.Drop(Cable, SKRectI.Create(90, 560, 210, 210)).Says(Line(28)).Sounds(HouseSounds.LockNotch)
            .Plays(0.5f, clip => clip.Appear(cable))
            .Started.Calls(Hub.AddCustomStringToSaveData, "CableInventory");
        for (var i = 0; i < 3; i++)
        {
            var disk = rack.Part(Rack.Disks[i]).Hidden();
            var inRoom = computers.Part(ComputerRoom.DisksInBays[i]).Hidden();
            var bay = SKRectI.Round(Rack.Bay(i));
            var fits = connect.Drop(HardDisk, bay).Says(Line(29)).SaysFirst(Line(28)).Sounds(HouseSounds.LockNotch)
                .Plays(0.5f, clip => clip.Appear(disk)).Shows(inRoom);
            fits.Started.Calls(Hub.AddCustomStringToSaveData, $"Hardisk{i + 1}Inventory");
            if (i == 2)
                fits.Hides(asleep).Shows(awake, names, monitor);
        }
        connect.Automatic().Sounds(QuaySounds.Printer).Plays(1.4f, clip => clip.Appear(slip, 0.3f))
            .Hides(printer).Shows(oriska).Started.Calls(script.CutScene2);

        var glass = rack.Group("glass door");
        glass.Part(Rack.Door);
        glass.Area("glass", 40, 30, 1180, 800).Says("Pell_L3_Locked").Refuses("Pell_L3_Locked", Cable, HardDisk);
        var keypad = new RackKeypad();
        rackLock = Riddle(2,
            ZoomShot(18, glass.Area("rack lock", 530, 320, 240, 210), RackLock.Ground).Refuses("Pell_L3_Locked"), keypad)
            .Tips(free: -1, paid: 4).Lacks("Pell_L3_NoCode_Rack");
        rackLock.Solved.Calls(script.SolvingCompletedHardDisk);
        (script.SolvingImage, script.Solving) = (glass.Object, keypad.Board);
    }

    /// <summary>Fifteen travellers. One of them is looked for.</summary>
    private Place Monitor(ZoomShot rack)
    {
        const int columns = 3, width = 164, height = 54, top = 92;
        var names = rack.Group("names on the monitor").Hidden();
        var chosen = names.Part(Rack.ChosenName).Hidden();
        for (var i = 0; i < Names.Length; i++)
        {
            var name = names.Area(Names[i], (int)Rack.Screen.Left + 20 + i % columns * width,
                top + i / columns * (height + 8), width - 10, height);
            name.Object.Write(Names[i], TextStyles.Body.At(28).Centred(), Palette.Moon);
            if (Names[i] == "Maltrave")
                rightName = name;
            else
                name.Says(Line(31));
        }
        rightName.Clicked.Calls(script.NameButtonClick);
        printButton = names.Part(Rack.PrintButton).Hidden();
        printButton.Clicked.Calls(script.HardAnimation);
        (script.ScroolRect, script.PrintButton) = (names.Object, [chosen, printButton]);
        return names;
    }
}

/// <summary>The rack: three empty bays, a loose socket, a monitor that lists travellers, and a printer for slips.</summary>
internal sealed class Rack() : CloseUp(QuayLight.Computers)
{
    public static readonly SKRect Screen = new(640, 70, 1170, 470);

    private static readonly Material Metal = new(new(62, 70, 90), Grain.Metal, 1, 0.4f, 0.2f);

    private static readonly Rack View = new();
    public static Painting Ground { get; } = View.Background("rack");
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

    public static SKRect Bay(int number) => Paths.Rect(90, 80 + number * 150, 460, 122);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Whole.Shrink(-20), Metal, 0, 6);
            for (var i = 0; i < 3; i++)
            {
                p.Plate(Bay(i).Shrink(-12), Metal.Lit(0.15f), 12, 4);
                p.Fill(Bay(i), new(16, 18, 32), 8);
                p.Hollow(Bay(i), 24);
                p.Form(Paths.Rect(Bay(i).Right - 52, Bay(i).MidY - 26, 26, 52), Material.Brass.Lit(-0.3f), 4);
            }
            p.Plate(Paths.Rect(90, 560, 210, 210), Metal.Lit(0.1f), 18, 5);
            using (var socket = Paths.Circle(195, 665, 62))
            {
                p.Fill(socket, Tone.Shade);
                p.Hollow(socket, 16);
            }
            foreach (var x in new[] { 170f, 220 })
                p.Ball(x, 665, 11, Material.Brass);
            p.Plate(Screen.Shrink(-30), Metal.Lit(-0.3f), 30, 8);
            Glass(p, new(24, 60, 74), new(14, 36, 52));
            p.Plate(new SKRect(640, 560, 1170, 790), Material.Steel.Of(new(96, 112, 130)), 22, 8);
            p.Fill(new SKRect(720, 610, 1090, 640), Tone.Shade, 12);
            p.Ball(1120, 750, 13, new(new(96, 232, 226), Grain.None));
        });
        s.Apart("rack-cable", p =>
        {
            p.Strand("M195 665C260 800 420 700 480 880", new(44, 44, 60), 26);
            p.Ball(195, 665, 62, new(new(54, 54, 74), Grain.None, Gloss: 0.4f));
            p.Ball(195, 665, 34, new(new(74, 74, 98), Grain.None, Gloss: 0.4f));
        });
        for (var i = 0; i < 3; i++)
        {
            var bay = Bay(i);
            s.Apart($"rack-disk-{i + 1}", p => p.Put(QuayProps.HardDisk, bay.MidX - 20, bay.Bottom - 6, 108, Footing.Lying));
        }
        s.Apart("rack-screen-on", p =>
        {
            Glass(p, new(40, 128, 132), new(20, 78, 92));
            p.Later(q => q.Glow(Screen.MidX, Screen.MidY, 380, new(90, 220, 226), 0.2f));
        });
        s.Apart("chosen-name", p => p.Fill(Paths.Rect(818, 212, 166, 62), new SKColor(214, 104, 48), 14));
        s.Apart("print-button", p =>
        {
            var key = Paths.Rect(Screen.MidX - 110, 408, 220, 54);
            p.Plate(key, new(new(214, 104, 48), Grain.None, Gloss: 0.4f), 26, 4);
            p.Engrave("game-icons:scroll-unfurled", key.MidX, key.MidY, 42, new(255, 240, 210), 0, 1);
            using var whole = Paths.Box(key, 26);
            p.Shining(whole, 0.5f);
        });
        s.Apart("rack-slip", p =>
        {
            p.Form("M760 622L1050 622L1062 830L1040 818L1018 834L990 820L960 836L930 820L900 834L870 818L840 834L810 820"
                + "L780 834L752 822Z",
                Material.Parchment.Of(new(240, 236, 222)), 3, 14);
            QuayProps.Writing(p, new SKRect(790, 660, 1020, 800), 5, 7);
        });
        s.Apart("rack-door", p =>
        {
            var door = new SKRect(40, 30, 1220, 830);
            using var glass = Paths.Box(door, 12);
            p.Blend(glass, new SKPoint(door.Left, door.Top), new SKPoint(door.Right, door.Bottom), new(190, 224, 246, 120),
                new(190, 224, 246, 46), new(190, 224, 246, 92));
            foreach (var edge in new[] { door with { Right = door.Left + 34 }, door with { Left = door.Right - 34 },
                door with { Bottom = door.Top + 34 }, door with { Top = door.Bottom - 34 } })
                p.Form(edge, Metal.Lit(0.2f), 6, upright: edge.Height > edge.Width);
            var plate = new SKRect(540, 330, 760, 520);
            p.Plate(plate, Material.Steel, 16, 7);
            for (var i = 0; i < 4; i++)
                p.Form(Paths.Rect(plate.Left + 22 + i * 46, plate.Top + 60, 38, 70), Material.Brass, 8);
        });
    }

    private static void Glass(Painter p, SKColor top, SKColor foot)
    {
        using var glass = Paths.Box(Screen, 24);
        p.Blend(glass, new SKPoint(0, Screen.Top), new SKPoint(0, Screen.Bottom), top, foot);
        p.Shining(glass, 0.8f);
        p.Hollow(glass, 26, 0.6f);
    }
}

/// <summary>The glass of the rack, behind its lock.</summary>
internal sealed class RackLock() : CloseUp(QuayLight.Computers)
{
    private static readonly RackLock View = new();
    public static Painting Ground { get; } = View.Background("rack-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(96, 124, 150), new(52, 72, 100), new(84, 108, 136));
        for (var i = 0; i < 3; i++)
            p.SoftLine(Paths.Parse($"M{-100 + i * 520} 900L{420 + i * 520} -40"), SKColors.White.Fade(0.13f), 90, 20);
    });
}

/// <summary>The code of the rack: what the shredded page says.</summary>
public sealed class RackKeypad() : Keypad("2406", "SolvingCompletedHardDisk", hint: 125)
{
    protected override Painting Plate { get; } =
        PlateOf("rack-keypad-plate", QuayLight.Computers, Material.Steel.Lit(-0.1f), wheels: 4, (p, i, x, y) =>
        {
            using var strip = Paths.Box(Paths.Rect(x - 17, y - 34, 34, 68), 3);
            p.Shadow(strip, 4);
            p.Shape(strip, Material.Parchment, depth: 0.4f);
            p.Line(x - 8 + i % 2 * 5, y - 22, x - 8 + i % 2 * 5, y + 20, new(186, 54, 48), 5);
        });
}
