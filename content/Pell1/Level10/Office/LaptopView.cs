using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtLaptop(Place way)
    {
        var onDesk = way.Part(OfficeRoom.LaptopOnTheDesk).Hidden();
        var laptop = ZoomShot(19, way.Area("laptop", 720, 430, 200, 160).Hidden(), LaptopView.Ground).Stays();
        var desk = way.Spot("desk", 700, 430, 240, 170);
        StepsOn(17, desk).Drop(Laptop).Says(Line(31)).Refuses("Pell_L10_LaptopFirst", Battery, CameraDisc).Sounds(InterfaceSounds.WoodKnock).Hides(desk).Shows(onDesk, laptop);
        foreach (var part in new[] { Battery, CameraDisc })
        {
            NotTogether(Laptop, part, "Pell_L10_TableFirst");
            NotTogether(part, Laptop, "Pell_L10_TableFirst");
        }
        var start = StepsIn(20, laptop);
        var disc = laptop.Part(LaptopView.Disc).Hidden();
        var batteries = Enumerable.Range(0, 3).Select(hole => laptop.Part(LaptopView.Battery(hole)).Hidden()).ToList();
        var flap = laptop.Part(LaptopView.Flap);
        var power = laptop.Area("power key", LaptopView.Power);
        var noDisc = laptop.Area("no disc", LaptopView.Power).Says("Pell_L10_NoDisc");
        var noPower = laptop.Area("no batteries", LaptopView.Power).Says("Pell_L10_NoBatteries");
        var neither = laptop.Area("neither of them", LaptopView.Power).Says(Line(34));
        (planOnLaptop, var screen, var film) = OnScreen(3, 40, laptop, LaptopView.Ground, LaptopView.Screen, LaptopView.Lit, LaptopView.Play,
            LevelManager_10.SolvedAtLaptop);
        (script.laptopScreen, script.laptopFilm) = (screen.Refuses("Pell_L10_Keyboard").Object, film.Object);

        start.Drop(CameraDisc, LaptopView.Slot).Says(Line(32)).Sounds(HouseSounds.LockNotch)
            .Plays(0.4f, clip => clip.Appear(disc)).Hides(noDisc, neither);
        start.Click(flap).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Vanish(flap)).ThenNext();
        string[] missing = [Line(33), "Pell_L10_TwoBatteries", "Pell_L10_OneBattery"];
        for (var hole = 0; hole < 3; hole++)
        {
            var battery = batteries[hole];
            var fit = start.Drop(Battery, LaptopView.Hole(hole)).Later().Says(missing[hole]).Sounds(HouseSounds.LockNotch)
                .Plays(0.3f, clip => clip.Appear(battery));
            if (hole < 2)
                fit.ThenNext();
            else
                fit.Hides(noPower, neither);
        }
        start.Click(power).Sounds(InterfaceSounds.SwitchUp).Plays(0.5f, clip => clip.Appear(screen)).Hides(power);
    }
}

/// <summary>The burglar's laptop: a slot for a disc, a flap for batteries, a key to switch it on.</summary>
internal sealed class LaptopView() : CloseUp(PensionLight.Office)
{
    private static readonly LaptopView View = new();
    public static Painting Ground { get; } = View.Background("laptop-view");
    public static Painting Disc { get; } = View.Part("laptop-disc");
    public static Painting Flap { get; } = View.Part("laptop-flap");
    public static Painting Lit { get; } = View.Part("laptop-lit");
    public static Painting Play { get; } = View.Part("laptop-play");

    public static readonly SKRectI Slot = SKRectI.Create(170, 640, 330, 130), Power = SKRectI.Create(950, 630, 150, 130),
        Screen = SKRectI.Create(250, 60, 760, 420);

    public static SKRectI Hole(int number) => SKRectI.Create(540 + 125 * number, 620, 115, 160);

    public static Painting Battery(int number) => Batteries[number];

    private static IReadOnlyList<Painting> Batteries { get; } =
        [View.Part("laptop-battery-0"), View.Part("laptop-battery-1"), View.Part("laptop-battery-2")];

    protected override void Arrange(Scenery s)
    {
        var grey = Makings.Glaze(new(150, 196, 212));
        s.OnBack(p =>
        {
            p.Shape(Whole, PensionLight.Wood.Of(new(206, 148, 66)));
            p.Form(new SKRect(200, 20, 1060, 530), grey.Lit(-0.1f), 26);
            var screen = SKRect.Create(Screen.Left, Screen.Top, Screen.Width, Screen.Height);
            p.Fill(screen, new(30, 40, 62), 10);
            p.Hollow(screen, 24, 10);
            p.Form("M150 540L1110 540L1190 830L70 830Z", grey, 20);
            p.Fill(SKRect.Create(Slot.Left + 20, Slot.Top + 50, Slot.Width - 40, 26), Tone.Shade, 12);
            p.Form(new SKRect(230, 512, 1030, 556), grey.Lit(-0.3f), 14);
            for (var row = 0; row < 2; row++)
                for (var i = 0; i < 18; i++)
                    p.Form(Paths.Rect(172 - row * 8 + i * (51 + row), 562 + row * 24, 45, 20), grey.Lit(-0.34f + (i + row) % 3 * 0.04f), 4);
            for (var i = 0; i < 3; i++)
            {
                var hole = SKRect.Create(Hole(i).Left, Hole(i).Top, Hole(i).Width, Hole(i).Height);
                p.Fill(hole.Shrink(6), new(44, 46, 66), 16);
                p.Hollow(hole.Shrink(6), 22, 16);
            }
            p.Ball(Power.MidX, Power.MidY, 50, grey.Lit(0.2f));
            p.Line(Paths.Parse("M0 -28L0 -4M-16 -18A24 24 0 1 0 16 -18", Power.MidX, Power.MidY), new(66, 72, 96), 8);
        });
        s.Apart("laptop-disc", p => p.Form(new SKRect(210, 684, 460, 706), new(new(196, 206, 222), Grain.None, Gloss: 1), 8));
        for (var i = 0; i < 3; i++)
        {
            var battery = i;
            s.Apart($"laptop-battery-{i}",
                p => p.Put(PensionThings.Battery.Sculpture!.Seen(0, 0), Hole(battery).MidX, Hole(battery).Bottom - 14, 132, Footing.Lying));
        }
        s.Apart("laptop-flap", p =>
        {
            p.Form(new SKRect(536, 612, 916, 788), grey.Lit(0.1f), 16);
            p.Form("M700 752L752 752L726 776Z", new(new(66, 72, 96), Grain.None), 3);
            p.Print("game-icons:battery-100", 726, 690, 96, new(88, 92, 112));
        });
        s.Apart("laptop-play",
            p => ComputerView.FilmScreen(p, SKRect.Create(Screen.Left, Screen.Top, Screen.Width, Screen.Height)));
        s.Apart("laptop-lit",
            p => ComputerView.CorridorScreen(p, SKRect.Create(Screen.Left, Screen.Top, Screen.Width, Screen.Height)));
    }
}
