using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like the gate of a palace: in each sentry box one of the four holds up the hour at which he is on duty.</summary>
internal static class SentryBoxes
{
    private static readonly Material Red = Glaze(new(196, 74, 62)) with { Gloss = 0.1f }, White = Glaze(new(230, 222, 206)) with { Gloss = 0.1f }, Roof = Glaze(new(72, 98, 150)) with { Gloss = 0.2f };

    public static Painting Of(string name, int boxes) => BoardPlate.Of(name, GateView.Evening, p =>
    {
        p.Shadow(new SKRect(180, 150, 860, 780), 20, 0.7f);
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < boxes; i++)
                Box(c, plan, Keypad.Wheel(i, boxes).X);
            Bell(c, plan, Keypad.Lock(boxes));
            plan.Slab(c, SwitchClay.Wood.Lit(-0.1f), new(150, 716, 1130, 766), 0, 6, 1);
        });
        for (var i = 0; i < boxes; i++)
            p.PutAt(Guards.Face(i).Seen(-8), Keypad.Wheel(i, boxes).X, 214, 2.6f, Footing.Lying);
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < boxes; i++)
                Board(c, plan, Keypad.Wheel(i, boxes));
        });
    });

    private static void Box(Clay c, Elevation plan, float x)
    {
        for (var i = 0; i < 11; i++)                // its stripes
            plan.Slab(c, i % 2 == 0 ? Red : White, SKRect.Create(x - 80, 164 + i * 51, 160, 51), 0, 3, 0.3f);
        plan.Slab(c, new(new(54, 62, 104), Grain.None), new(x - 62, 150, x + 62, 340), 0.8f, 9, 1, cut: true);
        using (plan.From(c, x, 160, 2))
            c.Cut(Roof, "M-9.4 0L9.4 0C8.6 -4 3 -5 0 -9C-3 -5 -8.6 -4 -9.4 0Z", 5, 0.7f);
        c.Ball(Brass, plan.At(x, 68, 2), 0.8f);
    }

    /// <summary>He holds it with both hands.</summary>
    private static void Board(Clay c, Elevation plan, SKPoint wheel)
    {
        plan.Window(c, SwitchClay.Wood.Lit(0.2f), KeypadPaintings.Window(wheel), frame: 15, z: 3);
        foreach (var side in AnimalParts.Sides)
            for (var finger = 0; finger < 4; finger++)
                c.Ball(Puppets.Guard.Skin, plan.At(wheel.X + side * 68, wheel.Y - 92 + finger * 15, 5.2f), new Vector3(1.2f, 0.75f, 0.8f));
    }

    /// <summary>It rings when they change.</summary>
    private static void Bell(Clay c, Elevation plan, SKPoint at)
    {
        plan.Slab(c, SwitchClay.Wood, SKRect.Create(at.X - 16, 250, 32, 480), 0, 2.4f, 0.8f);
        plan.Slab(c, SwitchClay.Wood.Lit(0.1f), SKRect.Create(at.X - 84, 262, 168, 34), 0, 3.4f, 0.8f);
        plan.Disc(c, Brass.Lit(-0.3f), at.X, at.Y + 128, 26, 1, 4, 0.8f);
        using (plan.From(c, at.X, at.Y, 2))
            c.Cut(ClayPlates.Gold, "M-13.6 12C-10 8 -11 -2 -9.6 -8C-7 -18 7 -18 9.6 -8C11 -2 10 8 13.6 12Z", 4, 1.2f);
        plan.Slab(c, ClayPlates.Gold.Lit(0.12f), new(at.X - 142, at.Y + 108, at.X + 142, at.Y + 132), 1, 5, 1);
        plan.Socket(c, Brass.Lit(-0.1f), at.X, at.Y, 75, z: 3.6f);
    }
}
