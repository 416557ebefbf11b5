using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Locker()
    {
        var (roomDoor, hangs, aside) = (control.Part(ControlRoom.LockerOpen).Hidden(),
            control.Part(ControlRoom.CoatInTheLocker).Hidden(), control.Part(ControlRoom.CoatAside).Hidden());
        var view = ZoomShot(9, control.Area("locker", LockerPlace), LockerInside.Ground);
        var open = StepsIn(8, view);
        var song = view.Collectable(SongSheet, LockerInside.LockerSong).Hidden();
        var handle = view.Collectable(Handle, LockerInside.LockerHandle).Hidden();
        song.Below(handle);
        var (coat, pushed) = (view.Part(LockerInside.LockerCoat).Hidden(), view.Part(LockerInside.LockerCoatAside).Hidden());
        var door = view.Part(LockerInside.LockerDoor);
        var wheels = ZoomShot(10, view.Area("locker wheels", 340, 240, 600, 420), LockerInside.Ground);
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Appear(coat, until: 0.1f).Vanish(door, 0.2f))
            .Hides(wheels).Shows(roomDoor, hangs);
        open.Click(coat).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(song, until: 0.1f).Appear(handle, until: 0.1f)
                .Shift(coat, 332, 0, 0, 0.6f)
                .Scale(coat, new Vector2(0.56f, 1), 0, 0.6f).Appear(pushed, 0.6f, 0.61f).Vanish(coat, 0.62f, 0.68f))
            .Hides(hangs).Shows(aside);
        wheels.Part(LockerInside.LockerDoor);
        var keypad = new FaceKeypad();
        lockerLock = Riddle(3, wheels, keypad, tips: 6).Lacks("Pell_L7_NoCode_Faces");
        keypad.Board.OnCompleted.Calls(script.Solving1CompletedBG2);
        script.Solving1BG2 = keypad.Board;

        var sheet = InnerPanel(5, SongSheet, ThingPanel.Ground);
        sheet.Part(ThingPanel.SongOpen);
        songSheet = sheet.Part(ThingPanel.SongFolded).Touchable();
        StepsIn(21, sheet).Click(songSheet).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Vanish(songSheet)).Started.Calls(script.BG2BoxSolvingClue);
    }
}

/// <summary>A coat, and behind it a handle that lies on a song.</summary>
internal sealed class LockerInside() : CloseUp(ClinicLight.Control)
{
    /// <summary>The lock on its door.</summary>
    public static readonly SKRect Plate = new(380, 300, 880, 640);

    private static readonly LockerInside View = new();
    public static Painting Ground { get; } = View.Background("locker");
    public static Painting LockerSong { get; } = View.Part("locker-song");
    public static Painting LockerHandle { get; } = View.Part("locker-handle");
    public static Painting LockerCoat { get; } = View.Part("locker-coat");
    public static Painting LockerCoatAside { get; } = View.Part("locker-coat-aside");
    public static Painting LockerDoor { get; } = View.Part("locker-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, ClinicLight.Mint.Lit(-0.1f), 130);
            p.Form(new SKRect(150, 90, 1110, 116), Material.Brass, 8);
        });
        s.Apart("locker-song", p => p.Put(ClinicItems.SongSheet with { Turn = -8 }, 640, 770, 330, Footing.Lying));
        s.Apart("locker-handle", p => p.Put(ClinicItems.Handle, 650, 690, 190, Footing.Lying));
        s.Apart("locker-coat",
            p => p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 630, 850, 780, Footing.Hanging));
        s.Apart("locker-coat-aside", p =>
        {
            using (p.In(SKMatrix.CreateScaleTranslation(0.56f, 1, 962, 0)))
                p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 0, 850, 780, Footing.Hanging);
        });
        s.Apart("locker-door", p =>
        {
            var door = new SKRect(60, -30, 1200, 900);
            p.Form(door, ClinicLight.Mint, 10, upright: true);
            p.Panel(door.Shrink(60), ClinicLight.Mint.Lit(0.05f), 22, upright: true);
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(420, 100 + i * 38, 420, 14), Tone.Shade, 6);
            p.Copy(FaceKeypad.Front, 312, 262, 0.5f);
        });
    }
}

/// <summary>The locker: who ate how many bowls of soup.</summary>
public sealed class FaceKeypad() : Keypad("9427", "Solving1CompletedBG2", hint: 43)
{
    internal static readonly Painting Front = PlateOf("face-keypad-plate", ClinicLight.Control, Material.Brass.Lit(-0.1f),
        wheels: 4, (p, i, x, y) => Face(p, i, x, y, 44));

    protected override Painting Plate => Front;

    /// <summary>Pipe, hat, glasses and moustache.</summary>
    internal static void Face(Painter p, int number, float x, float y, float radius)
    {
        p.Ball(x, y, radius, new(new(236, 208, 170), Grain.None));
        if (number != 2)
            foreach (var eye in new[] { -0.32f, 0.32f })
                p.Fill(Paths.Circle(x + eye * radius, y - radius * 0.1f, radius * 0.09f), new SKColor(60, 44, 52));
        if (number == 3)
        {
            using var moustache = Paths.Parse("M0 22C-12 12 -30 14 -40 28C-50 38 -62 34 -66 24C-66 50 -36 58 -18 46"
                + "C-8 40 -3 34 0 32C3 34 8 40 18 46C36 58 66 50 66 24C62 34 50 38 40 28C30 14 12 12 0 22Z",
                x, y, radius / 100);
            p.Fill(moustache, new(56, 40, 52));
            return;
        }
        var (right, down, size) = new[] { (0.5f, 0.5f, 0.95f), (0, -0.85f, 1.3f), (0, -0.1f, 1.4f) }[number];
        p.Print($"game-icons:{new[] { "smoking-pipe", "top-hat", "spectacles" }[number]}", x + right * radius, y + down * radius,
            size * radius, new(56, 40, 52));
    }
}
