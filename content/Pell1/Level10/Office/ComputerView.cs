using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private ZoomShot AtComputer(Place way, Thing[] current)
    {
        var monitor = way.Area("monitor without current", 890, 370, 250, 250).Says(Line(26));
        var overHim = way.Area("lit monitor", 890, 370, 250, 250).Says(Line(24)).Hidden();
        var computer = ZoomShot(17, way.Area("computer", 890, 370, 250, 250).Hidden(), ComputerView.Ground).Stays()
            .Refuses("Pell_L10_Keyboard");
        var dark = computer.Area("dark screen", ComputerView.Screen).Says(Line(26));
        (planOnComputer, var screen, var film) = OnScreen(1, 22, computer, ComputerView.Ground, ComputerView.Screen, ComputerView.Lit, ComputerView.Play,
            LevelManager_10.SolvedAtComputer);
        (script.computerScreen, script.computerFilm) = (screen.Object, film.Object);

        StepsOn(9, way.Spot("socket", 866, 660, 130, 120).SaysAfterwards("Pell_L10_SocketTaken"))
            .AlsoOn(monitor).AlsoOn(computer).AlsoOn(dark).Drop(PowerCable).Says(Line(25)).Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.5f, clip => clip.Appear(current[1], 0, 0.1f).Appear(current[0], 0.2f, 0.5f)).Hides(dark, monitor)
            .Shows([screen, overHim, .. current]);
        return computer;
    }
}

/// <summary>A fat monitor, and keys with the prints of small paws.</summary>
internal sealed class ComputerView() : SmallSet(PensionLight.Office, centimetre: 12, above: 0, far: 170)
{
    private static readonly ComputerView View = new();
    public static Painting Ground { get; } = View.Background("computer-view");
    public static Painting Lit { get; } = View.Part("computer-lit");
    public static Painting Play { get; } = View.Part("computer-play");

    public static readonly SKRectI Screen = SKRectI.Create(330, 130, 600, 360);

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Painted.Of(new(70, 92, 120)));

    protected override void Build(Set set)
    {
        set.Wall(Material.Painted.Of(new(96, 124, 156)), 0, 34, -34, 190, 110, boards: 9);
        set.Boards(PensionLight.Wood.Of(new(190, 134, 62)), 0, 21, 2, 190, 74, boards: 4);
        var shell = new Material(new(206, 198, 178), Grain.None, 1, 0, 0.2f);
        set.Shape(c =>
        {
            c.Block(shell.Lit(-0.14f), new(0, 17, -8), new(34, 9, 26), 2.4f);
            c.Block(shell, new(0, -10, -8), new(64, 44, 30), 5);
            c.Block(shell.Lit(-0.4f), new(0, -10, 8), new(52.6f, 32.6f, 9), 3.4f, cut: true);
            c.Block(new(new(30, 42, 60), Grain.None, 1, 0, 0.7f), new(0, -10, 2), new(54, 34, 2), 1);
            c.Ball(new(new(120, 240, 140), Grain.None) { Glow = 0.6f }, new(26, 9, 7), 1);
            for (var i = 0; i < 5; i++)
                c.Block(shell.Lit(-0.3f), new(-26 + i * 2, 9, 7), new(0.8f, 3, 1), 0.3f);
        });
        set.Shape(c =>
        {
            using var board = c.At(0, 20, 27, nod: -34);
            c.Block(shell, new(0, -7, 0), new(66, 20, 3.4f), 1.6f);
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 13; i++)
                    if (row < 3 || i is < 3 or > 9)
                        c.Block(shell.Lit(0.1f + (i * 3 + row) % 4 * 0.02f),
                            new(i * 4.7f - 28.2f + row % 2, -13.6f + row * 4.4f, 2.4f), new(4.2f, 3.9f, 2.6f), 0.8f);
            c.Block(shell.Lit(0.1f), new(0, -0.4f, 2.4f), new(28, 3.9f, 2.6f), 0.8f);
            for (var i = 0; i < 5; i++)          // somebody has walked here
                using (c.At(i * 11 - 22, -8.6f + i % 2 * 4.4f, 3.7f, roll: 70 + i % 2 * 30))
                    c.Paw(Cloth(new(126, 80, 52)), default, 2);
        });
        set.Put(PensionThings.WashedCup, -47, 21, 16, turn: 200, scale: 1.1f);
        set.Put(Finds.Pencil, 44, 21, 10, turn: 20, scale: 0.7f);
    }

    protected override void Air(Scenery s)
    {
        var glass = SKRect.Create(Screen.Left, Screen.Top, Screen.Width, Screen.Height).Shrink(2, 0);
        s.Apart("computer-play", p => FilmScreen(p, glass));
        s.Apart("computer-lit", p => CorridorScreen(p, glass));
    }

    /// <summary>The film is ready: the corridor at ten past nine.</summary>
    public static void FilmScreen(Painter p, SKRect r)
    {
        using var screen = Paths.Box(r, r.Width * 0.04f);
        using (p.Inside(screen))
        {
            p.Copy(CorridorView.Ground, r.Left, r.Top - r.Height * 0.1f, r.Width / Width);
            p.Fill(r, new(70, 118, 140, 120));
            for (var y = r.Top; y < r.Bottom; y += r.Height / 60)
                p.Line(r.Left, y, r.Right, y, new(20, 40, 60, 60), r.Height / 240);
            p.Text("21:10", r.Right - r.Width * 0.13f, r.Bottom - r.Height * 0.07f, r.Height * 0.12f, new(226, 250, 240));
            p.Fill(Paths.Circle(r.Left + r.Width * 0.07f, r.Top + r.Height * 0.11f, r.Height * 0.035f), new(255, 82, 70));
        }
        p.Shining(screen, 0.9f);
    }

    /// <summary>The plan of the corridor, without its loose pieces.</summary>
    public static void CorridorScreen(Painter p, SKRect r)
    {
        using var screen = Paths.Box(r, r.Width * 0.04f);
        p.Blend(screen, new SKPoint(r.Left, r.Top), new SKPoint(r.Left, r.Bottom), new(74, 150, 190), new(30, 84, 128));
        var plan = CorridorBoard.FromAfar(r);
        using (p.Inside(r))
            p.Copy(CorridorBoard.Plate, plan.Left, plan.Top, plan.Width / (float)CloseUp.Width);
        p.Shining(screen, 0.9f);
    }
}
