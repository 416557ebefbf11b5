using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtDraughts()
    {
        ZoomShot(12, records.Area("draughts", 235, 760, 290, 120), Draughts.Ground).Collectable(HalfTurn, Draughts.Button);
    }
}

/// <summary>A lost game. One of the black men is a button of brass.</summary>
internal sealed class Draughts() : CloseUp(QuayLight.Records)
{
    private static readonly SKRect Board = new(190, 60, 1070, 800);

    private static readonly Draughts View = new();
    public static Painting Ground { get; } = View.Background("draughts");
    public static Painting Button { get; } = View.Part("draughts-button");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Lit(-0.2f), 170, length: 1700);
            p.Plate(Board.Shrink(-36), Material.Walnut, 10, 8);
            for (var i = 0; i < 48; i++)
                p.Shape(Square(i),
                    i % 2 == i / 8 % 2 ? Material.Oak.Of(new(222, 190, 140)) : Material.Walnut.Of(new(88, 50, 50)), depth: 0.3f);
            p.Sink(Board, 5);
            foreach (var (square, isBlack) in new[] { (1, true), (5, true), (12, true), (21, false), (26, false),
                (35, true), (44, false), (46, false) })
                Man(p, Square(square), isBlack);
            Man(p, Paths.Rect(1096, 300, 100, 100), false);
            Man(p, Paths.Rect(1110, 470, 100, 100), false);
        });
        s.Apart("draughts-button",
            p => p.Put(QuayProps.TurnButton(0.5f), Square(19).MidX, Square(19).MidY + 48, 96, Footing.Lying));
    }

    private static SKRect Square(int number) => Board.Cell(number, 8, 6);

    private static void Man(Painter p, SKRect square, bool isBlack)
    {
        var wood = new Material(isBlack ? new(44, 40, 54) : new(236, 218, 186), Grain.Wood, 1, 0.4f, 0.2f);
        p.Ball(square.MidX, square.MidY, 46, wood);
        using var ring = Paths.Circle(square.MidX, square.MidY, 30);
        p.Sink(ring, 4);
    }
}
