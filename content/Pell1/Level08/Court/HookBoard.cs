using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Five hooks under one to five stars, and five keys with animals on their bows.</summary>
public sealed class HookBoard : SolvingDesign
{
    /// <summary>Animals of the chalk wall, as the keys lie from left to right.</summary>
    private static readonly int[] Lies = [4, 0, 3, 2, 1];

    private static readonly SKColor[] Enamels =
        [new(196, 132, 62), new(142, 96, 78), new(86, 146, 96), new(76, 84, 120), new(170, 120, 160)];

    private static readonly Painting Plate = BoardPlate.Of("hook-board-plate", GardenLight.Court, p =>
    {
        p.Form(new SKRect(60, 40, 1200, 820), Material.Iron.Lit(0.14f), 34);
        p.Shape(new SKRect(100, 76, 1160, 440), Material.Velvet.Of(new(46, 62, 104)), 22);
        p.Hollow(new SKRect(100, 76, 1160, 440), 40, 22);
        CourtThings.Moon(p, 150, 130, 32, Material.Gilt.Lit(0.3f));
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = (Hook(i).X, Hook(i).Y);
            for (var star = 0; star <= i; star++)
                p.Star(x + (star - i / 2f) * 33, 138 + (star % 2 == 0 ? 0 : -14), 19, new(255, 228, 140));
            p.Strand($"M{x} {y - 100}L{x} {y - 74}C{x} {y - 50} {x + 28} {y - 50} {x + 28} {y - 76}",
                Material.Brass.Color.Lit(0.1f), 11);
        }
        p.Shape(new SKRect(100, 476, 1160, 784), Material.Linen.Of(new(196, 190, 170)), 22);
        p.Hollow(new SKRect(100, 476, 1160, 784), 26, 22);
    });

    public KeyHooks Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<KeyHooks>();
        (board.Marker, board.WinSound) = (LevelManager_8.HookBoardSolved, Use(HouseSounds.LockOpens));
        board.AudioManager = Audio([.. Enumerable.Repeat(HouseSounds.LockNotch, 5), InterfaceSounds.Refused]);
        for (var i = 0; i < 5; i++)
        {
            board.Hooks.Add(Local(new(Hook(i).X, Hook(i).Y + 46)));
            board.Order.Add(Array.IndexOf(Lies, i));
        }
        for (var i = 0; i < 5; i++)
        {
            var rest = new SKPoint(Hook(i).X, 630);
            Put($"key {ChalkWall.Animals[Lies[i]]}", KeyOf(Lies[i]), rest, takesHits: true)
                .Object.Add<HookKey>().Rest = Local(rest);
        }
    }

    private static SKPoint Hook(int number) => new(214 + number * 208, 268);

    private static Painting KeyOf(int animal) => Cutout.Piece($"hook-board-{ChalkWall.Animals[animal]}", 140, 270, p =>
    {
        var steel = Material.Steel.Lit(0.1f);
        p.Form("M61 110L77 110L77 250L61 250ZM77 206L104 206L104 222L92 222L92 232L104 232L104 248L77 248Z", steel, 3,
            4, upright: true);
        using var bow = Paths.Circle(69, 66, 60);
        p.Form(bow, steel, 5, 5);
        using (var field = Paths.Circle(69, 66, 49))
        {
            p.Shape(field, GardenMaterials.Enamel(Enamels[animal]));
            p.Sink(field, 3);
        }
        ChalkWall.Animal(p, animal, 70, 70, 76, new(255, 246, 222), 4);
    }, brightness: 0.95f);
}
