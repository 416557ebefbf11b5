using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Three engines on one line, and the one that stands last has the farthest way home. One siding, for one of them.</summary>
public sealed class TrainsBoard : SolvingDesign
{
    /// <summary>Snail, hare and toad, and the station of each.</summary>
    private static readonly WayMap Line = new(new(150, 330), across: 160, down: 240, """
        s - h - t - o - H - T - S
                    |
                    o
        """);

    protected override void Arrange()
    {
        Put(BoardPlate.Of("trains-plate", Mood.Lamplight, p =>
        {
            p.Plate(new SKRect(40, 150, 1220, 720), Material.Steel, 30, 8);
            p.Ways(Line, Material.Brass);
            foreach (var (station, sign) in new[] { ('H', "rabbit"), ('T', "frog"), ('S', "snail") })
                p.Engrave($"game-icons:{sign}", Line.PlaceOf(station).X, Line.PlaceOf(station).Y - 110, 80, new(40, 44, 60), 0, 2);
        }));
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) = ("OnKeySolvingCompleted", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell));
        (board.FindsItsWay, board.MoveSeconds) = (true, 0.15f);
        Nodes(Line, light: Knobs.Halo("trains-open", 60, new(255, 226, 150)));
        foreach (var (engine, sign, colour) in new (char, string, SKColor)[] { ('s', "snail", new(196, 96, 70)), ('h', "rabbit", new(70, 128, 160)), ('t', "frog", new(110, 92, 150)) })
        {
            var walker = Put(sign, Knobs.Sign($"trains-{sign}", 110, colour, sign, 0.8f), Line.PlaceOf(engine), takesHits: true).Object.Add<Walker>();
            (walker.Home, walker.Answer) = (Line.Find(engine), Line.Find(char.ToUpperInvariant(engine)));
            Glows(walker, Knobs.Halo("trains-picked", 110, new(255, 204, 112)));
        }
    }
}
