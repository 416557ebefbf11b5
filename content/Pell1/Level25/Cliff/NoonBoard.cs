using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A clock without hands, and in it the way home. Its ball is a swallow's: it falls to wherever down is, and one way round ends at a wall.</summary>
public sealed class NoonBoard : SolvingDesign
{
    private const int Between = 190;

    public const int Size = 780;

    /// <summary>From S to N.</summary>
    private static readonly WayMap Groove = new(new(Size / 2 - Between, Size / 2 - Between), Between, Between, """
        o - N
        |
        o - o - o
                |
        o - S - o
        """);

    /// <summary>Twelve lamps and a sun: noon is up there, wherever that may be.</summary>
    public static Painting Clock { get; } = Cutout.Piece("clock-without-hands", Size, Size, p => p.PutAt(new Sculpture(Face).Seen(0, 0), Size / 2f, Size / 2f, 10, Footing.Free), brightness: 0.94f);

    private static readonly Painting Ball = Cutout.Piece("swallow-in-a-clock", 90, 90, p => p.PutAt(new Sculpture(c =>
    {
        using (c.At(0, 6, 0))
            c.Put(CliffFinds.Swallow);
    }).Seen(0, 0), 45, 45, 5.4f, Footing.Free), brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.Delay, board.AudioManager, board.WinSound) = (LevelManager_25.NoonBoardSolved, 1.6f, Audio(HouseSounds.GearTurns, InterfaceSounds.WoodKnock), Use(CliffSounds.StrikesOnce));
        var clock = Put("clock", Clock, new(CloseUp.Width / 2f, CloseUp.Height / 2f), takesHits: true);
        clock.IsRound = true;
        board.Face = clock.Object.Add<Dial>();
        board.Face.StepDegrees = 90;
        for (var node = 0; node < Groove.Places.Count; node++)
        {
            var place = Groove.Places[node];
            clock.Object.Area($"node {node}", SKRectI.Create((int)place.X - 40, (int)place.Y - 40, 80, 80)).Add<Node>().Ways.AddRange(Groove.Ways.Where(way => way.From == node).Select(way => way.To));
        }
        board.Ball = Put("ball", Ball, Groove.PlaceOf('S'), on: clock.Object).Object.Add<Token>();
        (board.Ball.Home, board.Ball.Answer) = (Groove.Find('S'), Groove.Find('N'));
        Button(Knobs.Turning("noon-to-the-left", 112, Knobs.Claret, isClockwise: false), new(130, 700)).Clicked.Calls(board.Face.TurnBack);
        Button(Knobs.Turning("noon-to-the-right", 112, Knobs.Claret, isClockwise: true), new(1130, 700)).Clicked.Calls(board.Face.Turn);
    }

    internal static void Face(Clay c)
    {
        var (plate, wall) = (new Material(new(60, 84, 140), Grain.None, 1, 0, 0.4f), Brass.Lit(0.04f));
        using (c.At(0, 0, -4, 0, 90))
        {
            c.Turned(Brass.Lit(-0.1f), "M0 3L37 3L37.6 0L37 -4L0 -4Z", 0.8f);
            c.Turned(plate, "M0 0L33.4 0L33.4 -4.6L0 -4.6Z", 0.3f);
        }
        c.Ring(Brass, new(0, 0, 0.6f), 35, 1.4f);
        for (var hour = 0; hour < 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            c.Ball(hour == 0 ? Glaze(new(255, 206, 84)) with { Glow = 0.5f } : White, new(sin * 35, -cos * 35, 2), hour % 3 == 0 ? 1.5f : 0.9f);
        }
        for (var minute = 0; minute < 60; minute++)
        {
            var (sin, cos) = MathF.SinCos(minute * MathF.Tau / 60);
            c.Rod(wall, 0.22f, 0.22f, 0, new(sin * 32.4f, -cos * 32.4f, 1), new(sin * (minute % 5 == 0 ? 29.4f : 31), -cos * (minute % 5 == 0 ? 29.4f : 31), 1));
        }
        foreach (var (x, y, size) in new[] { (20f, -20f, 3.4f), (24, -13, 1.8f), (14, -25, 2), (-25, 8, 2.4f), (-22, 1.6f, 1.6f), (27, 8, 2), (-7, 28, 1.8f), (8, 28.4f, 2.4f), (-27, -8, 1.8f) })        // the hours when nobody looks
            c.Emblem("round-star", new(x, y, 1), size, new(236, 206, 140));
        foreach (var (material, wide, z) in new[] { (wall, 10.6f, 0.4f), (plate.Lit(-0.45f), 8.8f, 0.8f) })          // first all its walls, then all its ways
            foreach (var (from, to) in Groove.Ways.Where(way => way.From < way.To))
            {
                var (one, other) = (Of(Groove.Places[from], z), Of(Groove.Places[to], z));
                c.Block(material, (one + other) / 2, new(MathF.Abs(one.X - other.X) + wide, MathF.Abs(one.Y - other.Y) + wide, 1.4f), 0.6f);
            }
        var noon = Of(Groove.PlaceOf('N'), 1.5f);
        using (c.At(noon.X, noon.Y, noon.Z))
        {
            c.Cut(Glaze(new(255, 206, 84)) with { Glow = 0.4f }, Cog(12, 3.6f, 5), 1, 0.2f);
            c.Ball(Dark, new(0, 0, 0.6f), new Vector3(2.9f, 2.9f, 0.5f));
        }
        var start = Of(Groove.PlaceOf('S'), 1.5f);
        c.Ring(Brass.Lit(0.2f), start, 3.6f, 0.5f);
        c.Ball(Dark, start, new Vector3(3.2f, 3.2f, 0.4f));
    }

    private static Vector3 Of(SKPoint place, float z) => new((place.X - Size / 2f) / 10, (place.Y - Size / 2f) / 10, z);
}

/// <summary>What the pages of help show of the clock.</summary>
internal static class NoonTips
{
    public static Painting Turn { get; } = TipPage.Of("clock-that-is-turned", p =>
    {
        p.Copy(NoonBoard.Clock, 220, 42, 0.48f);
        p.Arrow(170, 300, 170, 120);
        p.Arrow(650, 120, 650, 300);
    });

    /// <summary>The last turn lets it fall to noon.</summary>
    public static Painting Turned { get; } = TipPage.Of("clock-turned-round", p =>
    {
        const float size = 0.42f, middle = NoonBoard.Size * size / 2;
        p.Copy(NoonBoard.Clock, 50, 60, size);
        p.Arrow(390, 60 + middle, 430, 60 + middle);
        using (p.At(770 - middle, 60 + middle, 90))
            p.Copy(NoonBoard.Clock, -middle, -middle, size);
    });
}
