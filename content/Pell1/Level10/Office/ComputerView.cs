using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private ZoomShot AtComputer(Place way, Thing[] current)
    {
        var monitor = way.Area("monitor without current", 890, 370, 250, 250).Says(Line(26));
        var computer = ZoomShot(17, way.Area("computer", 890, 370, 250, 250).Hidden(), ComputerView.Ground).Stays();
        var dark = computer.Area("dark screen", ComputerView.Screen).Says(Line(26));
        (planOnComputer, var screen, var film) = OnScreen(1, 22, computer, ComputerView.Lit, ComputerView.Play,
            "Puzzle One Complete via Computer");
        (script.computerScreen, script.computerFilm) = (screen.Object, film.Object);

        StepsOn(9, way.Spot("socket", 866, 660, 130, 120)).AlsoOn(monitor).AlsoOn(computer).AlsoOn(dark).Drop(PowerCable)
            .Says(Line(25)).Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.5f, clip => clip.Appear(current[1], 0, 0.1f).Appear(current[0], 0.2f, 0.5f)).Hides(dark)
            .Shows([screen, .. current]);
        return computer;
    }
}

/// <summary>A fat monitor, and keys with monkey hair on them.</summary>
internal sealed class ComputerView() : CloseUp(PensionLight.Office)
{
    private static readonly ComputerView View = new();
    public static Painting Ground { get; } = View.Background("computer-view");
    public static Painting Lit { get; } = View.Part("computer-lit");
    public static Painting Play { get; } = View.Part("computer-play");

    public static readonly SKRectI Screen = SKRectI.Create(330, 130, 600, 360);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, Width, 650), Material.Painted.Of(new(112, 142, 174)), 240, upright: true, length: 3000);
            p.Form(new SKRect(-20, 630, 1280, 900), PensionLight.Wood.Of(new(206, 148, 66)), 10);
            OfficeRoom.Monitor(p, 630, 640, 620, isLit: false);
            p.Form("M330 700L930 700L1000 830L260 830Z", new(new(214, 208, 192), Grain.None, Gloss: 0.2f), 12);
            for (var i = 0; i < 36; i++)
                p.Form(Paths.Rect(340 + i % 12 * 48 - i / 12 * 12, 716 + i / 12 * 34, 40 + i / 12 * 2, 26),
                    new(new(240, 236, 224), Grain.None), 5);
            for (var i = 0; i < 9; i++)
                p.Line(Paths.Parse($"M0 0C8 -14 18 10 {24 + i % 3 * 8} -8", 420 + i * 52, 740 + i % 3 * 30),
                    new(126, 78, 50), 3.4f);
        });
        s.Apart("computer-play",
            p => FilmScreen(p, SKRect.Create(Screen.Left + 32, Screen.Top + 10, Screen.Width - 64, Screen.Height - 20)));
        s.Apart("computer-lit",
            p => CorridorScreen(p, SKRect.Create(Screen.Left + 32, Screen.Top + 10, Screen.Width - 64, Screen.Height - 20)));
    }

    /// <summary>The film is ready.</summary>
    public static void FilmScreen(Painter p, SKRect r)
    {
        p.Blend(r, new(96, 116, 126), new(52, 68, 80));
        for (var i = 0; i < 3; i++)
            p.Fill(Paths.Rect(r.Left + r.Width * (0.12f + i * 0.28f), r.Top + r.Height * 0.3f, r.Width * 0.17f, r.Height * 0.5f),
                new(74, 92, 104), 4);
        p.Ball(r.MidX, r.MidY, r.Height * 0.25f, PensionLight.China);
        p.Fill(Paths.Parse("M-24 -36L40 0L-24 36Z", r.MidX, r.MidY, r.Height / 260), new(198, 52, 56));
        p.Shining(Paths.Box(r), 0.9f);
    }

    /// <summary>The plan of the corridor, in loose pieces.</summary>
    public static void CorridorScreen(Painter p, SKRect r)
    {
        p.Blend(r, new(74, 150, 190), new(30, 84, 128));
        CorridorBoard.Plan(p, r.Shrink(r.Width * 0.06f));
        p.Shining(Paths.Box(r), 0.9f);
    }
}
