using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>It can write an answer on a pen drive, if somebody tells it where the ship has been.</summary>
    private void DentedLaptop()
    {
        var desktop = Container(3, Laptop, ThingPanel.Ground);
        var dark = desktop.Area("dark screen and keys", 60, 50, 1140, 770).Says(Line(94));
        var crumbs = desktop.Area("keys", 60, 600, 1140, 220).Says(Line(95)).Hidden();
        var use = StepsIn(27, desktop);
        desktop.Part(ThingPanel.Laptop);
        var drive = desktop.Part(ThingPanel.LaptopDrive).Hidden();
        var answer = Empties(Laptop, desktop.Collectable(Answer, ThingPanel.LaptopAnswer).Hidden());
        answer.Taken.Calls(script.updatependrive);
        screen = desktop.Part(ThingPanel.LaptopScreen).Hidden();
        use.Drop(PenDrive, SKRectI.Create(20, 640, 260, 170)).Later().Says(Line(32)).Sounds(HouseSounds.LockNotch)
            .Plays(0.8f, clip => clip.Appear(drive, until: 0.3f).Appear(screen, 0.4f))
            .Hides(dark).Shows(crumbs).Started.Calls(script.pendrivenormaldrag);
        use.Automatic().Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.8f, clip => clip.Appear(answer, 0.3f))
            .Hides(screen, drive);

        var places = InnerPanel(4, screen, ThingPanel.Ground);
        places.Record.InnerPanelHintID = 86;
        var board = new PlacesBoard();
        keys = Lock(6, places, board, script.Dynamic_SolvingOnComplete).Tips(8, 5);
        keys.Manager.SolvingSideHint = board.SideHint;
        keys.Manager.OnSolvingPaidHint.Calls(script.dynamicsolvingpannel);
        places.Opened.Calls(script.AskForTheJourney);
        script.solvingBTN = screen;
        board.Board.Refused.Calls(Hub.ShowAlphaText, Line(90));
        script.DYsolvinghintpanel = board.SideHint;
    }
}

/// <summary>Where has this ship been? Six keys, to be pressed in the order of the journey.</summary>
public sealed class PlacesBoard : SolvingDesign
{
    /// <summary>Anchor, bell, snow, leaf, cactus, bed.</summary>
    internal static readonly int[] Order = [4, 1, 3, 0, 5, 2];
    /// <summary>What a place is shown on: white snow and a black anchor can both be seen.</summary>
    internal static readonly Material Stamp = Makings.Glaze(new(92, 150, 200));

    private static readonly SKColor Light = new(176, 240, 236);

    private static readonly Painting Plate = BoardPlate.Of("places-board-plate", ShipLight.EngineRoom, p =>
    {
        var (shell, screen) = (new SKRect(110, 40, 1150, 820), new SKRect(156, 82, 1104, 778));
        p.Shadow(shell.Shrink(6), 16, 0.7f, 26);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Makings.Glaze(new(150, 162, 190)), shell, 42, Makings.Glaze(new(40, 120, 146)));
            plan.Screws(c, shell, 21, 9, 4.1f);
            for (var i = 0; i < Order.Length; i++)
                plan.Slab(c, Makings.Glaze(new(74, 168, 186)), Paths.Rect(KeyOf(i).X - 112, KeyOf(i).Y - 97, 224, 194), 1, 2.4f, 0.6f);
        });
        p.Engrave("game-icons:zeppelin", 262, 190, 130, Light, 0, 0);
        for (var x = 350; x < StopOf(Order.Length - 1).X; x += 26)
            p.Line(x, StopOf(0).Y, x + 12, StopOf(0).Y, Light.Fade(0.8f), 6);
        for (var i = 0; i < Order.Length; i++)
        {
            using var stop = Paths.Circle(StopOf(i).X, StopOf(i).Y, 38);
            p.Fill(stop, new(26, 76, 98));
            p.Line(stop, Light, 5);
            p.Text("?", StopOf(i).X, StopOf(i).Y + 16, 46, Light.Fade(0.7f));
        }
        p.Shining(Paths.Box(screen), 0.4f);
    });

    private static SKPoint KeyOf(int number) => new(370 + number % 3 * 260, 420 + number / 3 * 220);

    /// <summary>A place as whoever was there remembers it.</summary>
    private static Painting Key(int number) => Cutout.Piece($"places-board-{number}", 176, 176, p => Souvenir(p, number, 88, 84, 154), brightness: 1);

    internal static void Souvenir(Painter p, int number, float x, float y, float size)
    {
        Sculpture[] all = [Leaf, Bell, Furniture.IronBed, Snowflake, Finds.Anchor, Finds.Cactus];
        p.Fit(all[number], x, y, size, number == 2 ? 24 : 0, number == 2 ? 14 : 8);
    }

    /// <summary>Light around a key.</summary>
    private static Painting Lit(string name, SKColor light) => Cutout.Piece(name, 280, 250, p =>
    {
        using var edge = Paths.Box(new SKRect(26, 26, 254, 224), 14);
        p.SoftLine(edge, light.Fade(0.7f), 24, 9);
        p.Line(edge, light.Lit(0.3f), 9);
        p.Shining(Paths.Box(new SKRect(0, 0, 280, 250)));
    }, brightness: 1);

    private static Sculpture Leaf { get; } = new(c =>
    {
        c.Cut(Makings.Glaze(new(226, 142, 52)), "M0 6C-1 4 -3 5 -4.4 3.4C-3.6 2.4 -4 1.6 -5.6 0.6C-4.6 -0.8 -5.2 -1.8 -5 -3C-3.4 -3.2 -3.2 -4 -3 -5.4C-1.4 -5 -0.8 -6 0 -7.4C0.8 -6 1.4 -5 3 -5.4C3.2 -4 3.4 -3.2 5 -3C5.2 -1.8 4.6 -0.8 5.6 0.6C4 1.6 3.6 2.4 4.4 3.4C3 5 1 4 0 6Z", 1.8f, 0.6f);
        var vein = Makings.Glaze(new(166, 78, 36));
        c.Rod(vein, 0.36f, 0.3f, 0, new(0, 9, 0.4f), new(0, 4, 1), new(0, -5.4f, 1));
        foreach (var side in AnimalParts.Sides)
            foreach (var y in new[] { -2.4f, 0.4f, 3 })
                c.Rod(vein, 0.26f, 0.16f, 0, new(0, y, 1), new(side * 3, y - 1.8f, 1));
    });

    private static Sculpture Bell { get; } = new(c =>
    {
        c.Turned(Material.Brass.Lit(0.1f), "M0 -12L2 -12C4 -11 4 -6 4.6 -3.4L6.4 -1L6.2 0L0 0Z", 0.5f);
        c.Ball(Makings.Glaze(new(186, 54, 48)), new(0, 0.8f, 1.4f), 1.7f);
        c.Ring(Makings.Glaze(new(186, 54, 48)), new(0, -13.8f, 0), 1.5f, 0.5f);
    });

    private static Sculpture Snowflake { get; } = new(c =>
    {
        var ice = Makings.Glaze(new(226, 240, 250));
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, roll: i * 60))
            {
                c.Rod(ice, 0.8f, 0.7f, 0, default, new(0, -7.4f, 0));
                foreach (var side in AnimalParts.Sides)
                    foreach (var (y, far) in new[] { (-3.2f, 1.7f), (-5.2f, 2) })
                        c.Rod(ice, 0.56f, 0.5f, 0, new(0, y, 0), new(side * far, y - far * 0.8f, 0));
            }
        c.Ball(ice.Lit(0.1f), default, new Vector3(1.5f, 1.5f, 1.1f));
    });

    /// <summary>The journey, in small.</summary>
    private static readonly Painting Journey = Cutout.Piece("places-board-journey", 700, 90, p =>
    {
        p.Line(50, 45, 650, 45, new(214, 74, 62), 7);
        for (var i = 0; i < Order.Length; i++)
        {
            p.Ball(50 + i * 120, 45, 40, Stamp);
            Souvenir(p, Order[i], 50 + i * 120, 45, 60);
        }
    }, brightness: 1);

    /// <summary>A stop on the way of the ship, empty until it is told.</summary>
    private static SKPoint StopOf(int number) => new(400 + 124 * number, 190);

    private static Painting Stop(int sign) => Cutout.Piece($"places-board-stop-{sign}", 84, 84, p =>
    {
        p.Fill(Paths.Circle(42, 42, 38), Stamp.Color);
        Souvenir(p, sign, 42, 42, 58);
    }, brightness: 1);

    public OrderBoard Board { get; private set; } = null!;

    /// <summary>Shows the order, once the player has asked for it.</summary>
    public SceneObject SideHint { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<OrderBoard>();
        (Board.Marker, Board.Order) = (LevelManager_5.PlacesSolved, [.. Order]);
        Board.AudioManager = Audio([.. Order.Select((_, i) => Chimes.Notes[Board.Order.IndexOf(i)]), InterfaceSounds.Refused]);
        Board.Lamps = [.. Order.Select((sign, i) => Unlit($"stop {i}", Stop(sign), StopOf(i)))];
        SideHint = Put("journey", Journey, new(630, 300)).Object;
        SideHint.Hide();
        for (var i = 0; i < Order.Length; i++)
        {
            var place = KeyOf(i);
            var key = Put($"place {i}", Key(i), place, takesHits: true)
                .Object.Add<OrderKey>();
            key.Right = Unlit($"right {i}", Lit("places-board-right", new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {i}", Lit("places-board-wrong", new(255, 70, 50)), place);
        }
    }
}
