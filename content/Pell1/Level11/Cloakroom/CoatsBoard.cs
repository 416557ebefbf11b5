using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The ring of rail, seen from below. Each coat wants the hook that bears its sign.</summary>
public sealed class CoatsBoard : PuzzleDesign
{
    /// <summary>Hooks stand outside: north, west, east, south.</summary>
    private static readonly WayMap Rail = new(new(310, 110), across: 160, down: 160, """
                N
                |
            o - o - o
            |       |
        W - o       o - E
            |       |
            o - o - o
                |
                S
        """);

    /// <summary>The hook where each coat hangs at first, and its own.</summary>
    private static readonly (char Start, char Home)[] Hooks = [('N', 'S'), ('W', 'E'), ('E', 'W'), ('S', 'N')];

    private static readonly Painting Plate = BoardPlate.Of("coats-board-plate", MuseumLight.Cloakroom, p =>
    {
        p.Shape(new SKRect(0, 0, 1260, 860), MuseumLight.Plum);
        p.Plate(new SKRect(180, 10, 1080, 850), Material.Mahogany.Of(new(128, 70, 76)), 60, 12);
        p.Ball(630, 430, 74, Material.Mahogany.Of(new(96, 50, 58)));
        p.Ways(Rail, Material.Brass, 26, 44);
        for (var i = 0; i < Hooks.Length; i++)
        {
            var hook = Rail.PlaceOf(Hooks[i].Home);
            p.Ball(hook.X, hook.Y, 60, Material.Brass);
            var at = hook + BesideTheHook(Hooks[i].Home);
            p.Line(hook.X, hook.Y, at.X, at.Y, Material.Brass.Color.Lit(-0.2f), 14);
            p.Ball(at.X, at.Y, 58, Material.Brass);
            p.Ball(at.X, at.Y, 48, new(CloakroomRoom.Hooks[i].Cloth.Lit(-0.3f), Grain.None));
            p.Print($"game-icons:{CloakroomRoom.Hooks[i].Sign}", at.X, at.Y, 58, new(246, 226, 180));
        }
    });

    /// <summary>Where its sign is seen though a coat hangs there.</summary>
    private static SKPoint BesideTheHook(char hook) => hook is 'N' or 'S' ? new(140, 0) : new(0, -140);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_11.CoatsBoardSolved, Audio(HouseSounds.Cloth), Use(HouseSounds.LockOpens));
        Nodes(Rail, 110, Knobs.Halo("coats-board-open", 90, new(255, 226, 150)));
        for (var i = 0; i < Hooks.Length; i++)
        {
            var coat = Put($"coat {i}", Coat(i), Rail.PlaceOf(Hooks[i].Start), takesHits: true).Object.Add<Walker>();
            (coat.Home, coat.Answer) = (Rail.Find(Hooks[i].Start), Rail.Find(Hooks[i].Home));
            Glows(coat, Knobs.Halo("coats-board-picked", 140, new(255, 204, 112)));
        }
    }

    /// <summary>From below: a ring of cloth about a button.</summary>
    private static Painting Coat(int number) => Cutout.Piece($"coats-board-{number}", 150, 150, p =>
    {
        var (cloth, sign) = CloakroomRoom.Hooks[number];
        using var hem = Paths.Make(b =>
        {
            for (var i = 0; i <= 48; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 48);
                var at = new SKPoint(75 + sin * (62 + i % 4 * 2.4f), 73 + cos * (62 + i % 4 * 2.4f));
                if (i == 0)
                    b.MoveTo(at);
                else
                    b.LineTo(at);
            }
        });
        p.Form(hem, new(cloth, Grain.Cloth), 6, 6);
        p.Ball(75, 73, 42, Material.Brass);
        p.Print($"game-icons:{sign}", 75, 73, 54, new(70, 44, 40));
    }, brightness: 1);
}
