using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What somebody has done to an order: nothing, asked it a question in chalk, or wiped that question away.</summary>
internal enum Chalked { No, Asked, Wiped }

/// <summary>Maltrave's enamel signs. They never ask; behind most of them stands a question mark.</summary>
internal static class Orders
{
    private static readonly Material Sea = Glaze(new(44, 74, 98)), Enamel = Glaze(new(222, 220, 204)), Chalk = new(new(236, 234, 222), Grain.Stone, 1, 0.9f);

    /// <param name="wide">Of the enamel, whose middle is at 0; the mark needs a third more.</param>
    public static Sculpture Of(string sign, float wide = 44, float high = 44, Chalked chalked = Chalked.Asked, bool isCrossed = false) => new(c =>
    {
        c.Block(Sea, default, new(wide, high, 1.6f), 1.5f);
        c.Block(Enamel, new(0, 0, 0.5f), new(wide - 3, high - 3, 1.6f), 1.2f);
        var size = MathF.Min(wide, high) * 0.66f;
        c.Sign(Sea, sign, new(0, 0, 1.5f), size, 0.6f);
        if (isCrossed)
            using (c.At(0, 0, 2.1f, roll: 45))
                c.Block(Glaze(new(202, 66, 52)), default, new(size * 1.35f, size * 0.12f, 1), 0.4f);
        foreach (var x in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                c.Ball(Brass, new(x * (wide / 2 - 2.6f), y * (high / 2 - 2.6f), 1.4f), 0.8f);
        if (chalked == Chalked.Asked)
            c.QuestionMark(new(wide / 2 + high * 0.2f, 0, -0.4f), high * 0.7f);
        else if (chalked == Chalked.Wiped)
            for (var i = 0; i < 4; i++)
                c.Bend(Chalk.Lit(-0.2f), 1.6f, 0.4f, 0, new(wide / 2 + 5, -7 + i * 4, 0), new(wide / 2 + 12, -9 + i * 4, 0), new(wide / 2 + 21, -5 + i * 5, 0));
    });

    /// <summary>Somebody who was brought through here in May has asked it, quickly.</summary>
    public static void QuestionMark(this Clay c, Vector3 at, float high)
    {
        using var place = c.At(at.X, at.Y, at.Z, 0, 0, 6, high / 10);
        c.Bend(Chalk, 0.6f, 0.7f, 0, new(-2.2f, -3, 0), new(-1.4f, -4.8f, 0), new(0.8f, -5, 0), new(2.2f, -3.2f, 0), new(1.2f, -1, 0), new(0, 0.4f, 0), new(-0.1f, 2.2f, 0));
        c.Ball(Chalk, new(-0.1f, 4.3f, 0), new Vector3(0.8f, 0.8f, 0.6f));
    }
}
