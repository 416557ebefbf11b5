using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Round keys that want their order. They are painted in their close-up, and shine there.</summary>
/// <param name="order">Numbers of the keys from the left.</param>
/// <param name="size">Of what can be touched.</param>
public abstract class InOrder(string marker, int[] order, (string Name, SKPoint Place)[] keys, int size) : SolvingDesign
{
    /// <summary>What they are painted on, if that isn't there for good: it's seen in the tips, too.</summary>
    protected virtual Painting? Door => null;

    protected override void Arrange()
    {
        if (Door is { } door)
            Put(door);
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order, board.WinSound) = (marker, [.. order], Use(HouseSounds.LockOpens));
        board.AudioManager = Audio([.. order.Select((_, key) => Chimes.Notes[Array.IndexOf(order, key)]), InterfaceSounds.Refused]);
        foreach (var (name, place) in keys)
        {
            var key = Touchable(name, place, size, size).Add<OrderKey>();
            key.Right = Unlit($"{name} is right", Shine(size, isRight: true), place);
            key.Wrong = Unlit($"{name} is wrong", Shine(size, isRight: false), place);
        }
    }

    /// <summary>It rings, or it growls.</summary>
    private static Painting Shine(int size, bool isRight) => Cutout.Piece($"key-of-{size}-is-{(isRight ? "right" : "wrong")}", size + 60, size + 60, p =>
    {
        var (middle, colour) = ((size + 60) / 2f, isRight ? new SKColor(255, 214, 110) : new(255, 74, 60));
        p.Later(q => q.Glow(middle, middle, middle - 4, colour, 0.5f));
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.26f);
            p.Line(middle + sin * size * 0.5f, middle + cos * size * 0.5f, middle + sin * size * 0.6f, middle + cos * size * 0.6f, colour, 7);
        }
    }, brightness: 1);
}
