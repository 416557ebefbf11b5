using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtNightBell()
    {
        var lampInRoom = drive.Part(DriveRoom.BellLamp).Hidden();
        var bell = ZoomShot(9, drive.Area("night bell", 1318, 460, 92, 264), NightBell.Ground);
        var steps = StepsIn(5, bell);
        var asleep = bell.Part(NightBell.Phone);
        var awake = bell.Part(NightBell.Awake).Hidden();
        var phone = bell.Collectable(Phone, NightBell.Awake).Hidden();
        phone.Taken.Calls(script.AfterMoblieCollected);
        var pane = bell.Part(NightBell.Pane).Says(Line(63));
        var window = bell.Area("window", 700, 90, 340, 470).Hidden();
        var ticket = bell.Part(NightBell.Ticket).Hidden();
        bell.Part(NightBell.Slot);
        bell.Part(NightBell.Button);
        var rings = bell.Over(NightBell.Button).Hidden();
        var waits = bell.Area("front without a ticket", 210, 370, 410, 190).Says(Line(9));
        var dead = bell.Area("dead front", 210, 90, 410, 470).Says(Line(8));
        var unfinished = bell.Area("front with its foot open", 210, 90, 410, 470).Says(Line(64)).Hidden();
        var lamp = bell.Part(NightBell.Lamp).Hidden();
        var lid = ZoomShot(6, bell.Area("battery lid", 430, 680, 400, 170), BatteryBox.Ground);
        var screw = bell.Part(NightBell.Screw);

        steps.Drop(Ticket, NightBell.Slot).Later().Says(Line(9)).SaysFirst(Line(8)).Refuses(Refusal(3)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Appear(ticket, until: 0.2f).Vanish(ticket, 0.4f)).Hides(waits).Shows(rings);
        steps.Click(rings).Sounds(HouseSounds.Telephone)
            .Plays(2, clip => clip.Vanish(asleep, 1.2f, 1.5f).Appear(awake, 1.2f, 1.6f))
            .Hides(rings).Shows(window).Completed.Says(Line(12));
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(phone).Vanish(pane))
            .Hides(window, awake);
        script.M_1SolvingobjectsToDeactivate = [window];

        var (opened, closed) = AtBatteryBox(lid);
        opened.Hides(screw, dead).Shows(unfinished);
        closed.Hides(unfinished).Shows(screw, lamp, lampInRoom);
        PhoneLock(window);
        PlanOfTheGarage();
    }
}

/// <summary>The night bell from near: a window with a telephone behind it, a slot for tickets, a button, and below a
/// lid.</summary>
internal sealed class NightBell() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly SKRect Window = new(700, 90, 1040, 560), Counter = new(210, 90, 620, 560);

    private static readonly NightBell View = new();
    public static Painting Ground { get; } = View.Background("night-bell");
    public static Painting Phone { get; } = View.Part("night-bell-phone");
    public static Painting Awake { get; } = View.Part("night-bell-awake");
    public static Painting Pane { get; } = View.Part("night-bell-pane");
    public static Painting Lamp { get; } = View.Part("night-bell-lamp-near");
    public static Painting Slot { get; } = View.Part("night-bell-slot");
    public static Painting Ticket { get; } = View.Part("night-bell-ticket");
    public static Painting Button { get; } = View.Part("night-bell-button");
    public static Painting Screw { get; } = View.Part("night-bell-screw");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.MintEnamel, upright: true);
            p.Form(new SKRect(-20, 606, 1280, 642), SurgeryMaterials.Chrome, 8);
            p.Plate(Window.Shrink(-26), SurgeryMaterials.Chrome, 60, 8);
            p.Blend(Window, new(34, 38, 68), new(66, 66, 104));
            p.Hollow(Window, 40, 40);
            p.Plate(Counter, SurgeryMaterials.Cream, 34, 7);
            p.Engrave("game-icons:ringing-bell", Counter.MidX, 188, 130, new(206, 96, 116), depth: 0);
            using (var socket = Paths.Circle(Counter.MidX, 460, 78))
                p.Form(socket, SurgeryMaterials.Chrome, 6, 8);
            using (var hollow = Paths.Circle(Counter.MidX, 460, 58))
            {
                p.Fill(hollow, Tone.Shade.Lit(0.16f));
                p.Sink(hollow, 5);
            }
            using (var dome = Paths.Circle(1150, 140, 46))
                p.Form(dome, new Material(new(70, 96, 88), Grain.None, Gloss: 0.4f), 5, 6);
            var lid = new SKRect(430, 680, 830, 850);
            p.Plate(lid, SurgeryMaterials.Chrome, 18, 6);
            p.Sink(lid.Shrink(16), 3, 12);
        });
        s.Apart("night-bell-phone",
            p => p.Put(new Prop(OriskasTelephone.Of(isLit: false)), Window.MidX + 14, 540, 420, Footing.Hanging));
        s.Apart("night-bell-awake", p =>
        {
            p.Put(Items.Phone, Window.MidX + 14, 540, 420, Footing.Hanging);
            p.Later(q => q.Glow(Window.MidX, 320, 300, new(140, 236, 210), 0.34f));
        });
        s.Apart("night-bell-pane", p =>
        {
            p.Fill(Window, new SKColor(170, 200, 224).Fade(0.16f), 40);
            using var pane = Paths.Box(Window, 40);
            using var inside = p.Inside(pane);
            foreach (var (x, width) in new[] { (740f, 60f), (830, 22) })
                using (var shine = Paths.Polygon(new(x + 150, Window.Top), new(x + 150 + width, Window.Top),
                    new(x - 40 + width, Window.Bottom), new(x - 40, Window.Bottom)))
                    p.Fill(shine, SKColors.White.Fade(0.2f));
        });
        s.Apart("night-bell-lamp-near", p =>
        {
            using var dome = Paths.Circle(1150, 140, 46);
            p.Form(dome, new Material(new(130, 250, 150), Grain.None, Gloss: 0.4f), 5);
            p.Shining(dome);
            p.Later(q => q.Glow(1150, 140, 130, new(120, 255, 150), 0.7f));
        });
        s.Apart("night-bell-slot", p =>
        {
            var plate = new SKRect(270, 280, 560, 356);
            p.Plate(plate, SurgeryMaterials.Chrome, 14, 5);
            p.Fill(plate.Shrink(28, 28), Tone.Shade, 6);
        });
        s.Apart("night-bell-ticket", p =>
        {
            using (p.Inside(new SKRect(200, 316, 640, 460)))
                p.Put(Items.Ticket, 415, 396, 150, Footing.Hanging);
        });
        s.Apart("night-bell-button", p =>
        {
            p.Ball(Counter.MidX, 458, 54, SurgeryMaterials.PinkEnamel.Lit(0.1f));
            p.Engrave("game-icons:ringing-bell", Counter.MidX, 458, 56, new(255, 240, 226), depth: 0);
        });
        s.Apart("night-bell-screw", p => p.Screw(630, 765, 26, Material.Steel.Lit(0.1f)));
    }
}
