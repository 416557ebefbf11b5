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
    private static readonly string[] Signs = ["oak-leaf", "ringing-bell", "bed", "snowflake-1", "anchor", "cactus"];
    private static readonly int[] Order = [4, 1, 3, 0, 5, 2];
    private static readonly SKColor Light = new(176, 240, 236);

    private static readonly Painting Plate = BoardPlate.Of("places-board-plate", ShipLight.EngineRoom, p =>
    {
        p.Form(new SKRect(110, 40, 1150, 820), Material.Iron.Lit(0.24f), 26);
        using var screen = Paths.Box(new SKRect(160, 84, 1100, 776), 14);
        p.Blend(screen, new SKPoint(0, 84), new SKPoint(0, 776), new(42, 116, 136), new(22, 66, 90));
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
        p.Shining(screen, 0.85f);
    });

    /// <summary>The journey, in small.</summary>
    private static readonly Painting Journey = Cutout.Piece("places-board-journey", 700, 90, p =>
    {
        p.Line(50, 45, 650, 45, new(214, 74, 62), 7);
        for (var i = 0; i < Order.Length; i++)
        {
            p.Ball(50 + i * 120, 45, 38, Material.Parchment);
            p.Print($"game-icons:{Signs[Order[i]]}", 50 + i * 120, 45, 50, new(78, 52, 74));
        }
    }, brightness: 1);

    /// <summary>A stop on the way of the ship, empty until it is told.</summary>
    private static SKPoint StopOf(int number) => new(400 + 124 * number, 190);

    private static Painting Stop(int sign) => Cutout.Piece($"places-board-stop-{sign}", 84, 84, p =>
    {
        p.Fill(Paths.Circle(42, 42, 36), Light);
        p.Print($"game-icons:{Signs[sign]}", 42, 42, 52, new(20, 60, 84));
    }, brightness: 1);

    public OrderBoard Board { get; private set; } = null!;

    /// <summary>Shows the order, once the player has asked for it.</summary>
    public SceneObject SideHint { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<OrderBoard>();
        (Board.Marker, Board.Order) = (LevelManager_5.PlacesSolved, [.. Order]);
        Board.AudioManager = Audio([.. Signs.Select((_, i) => Chimes.Notes[Board.Order.IndexOf(i)]), InterfaceSounds.Refused]);
        Board.Lamps = [.. Order.Select((sign, i) => Unlit($"stop {i}", Stop(sign), StopOf(i)))];
        SideHint = Put("journey", Journey, new(630, 300)).Object;
        SideHint.Hide();
        for (var i = 0; i < Signs.Length; i++)
        {
            var place = new SKPoint(370 + i % 3 * 260, 420 + i / 3 * 220);
            var key = Put($"place {i}", Knobs.Sign($"places-board-{i}", 176, new(30, 74, 96), Signs[i]), place, takesHits: true)
                .Object.Add<OrderKey>();
            key.Right = Unlit($"right {i}", Knobs.Halo("places-board-right", 176, new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {i}", Knobs.Halo("places-board-wrong", 176, new(255, 70, 50)), place);
        }
    }
}
