using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands on the telephone: tasks, and how they look when they are done.</summary>
internal static class StoryThings
{
    public static Sculpture Fence(bool isOpen) => new(c =>
    {
        foreach (var x in new[] { -40f, 40 })
            c.Rod(DockClay.Rust, 4, 4, 0, new(x, 0, 0), new(x, -84, 0));
        c.Rod(DockClay.Rust, 3, 3, 0, new(-40, -80, 0), new(40, -80, 0));
        for (var i = 0; i < 6; i++)
            foreach (var way in AnimalParts.Sides)
            {
                var (from, to) = (-36 + i * 14.4f, -36 + i * 14.4f + way * 34);
                if (!isOpen || MathF.Abs((from + to) / 2) > 14)
                    c.Rod(Steel.Lit(0.1f), 1.5f, 1.5f, 0, new(Math.Clamp(from, -38, 38), -78, 2), new(Math.Clamp(to, -38, 38), -4, 2));
            }
        if (isOpen)
            using (c.At(0, 0, 8, -20))
                c.Put(Finds.Boot);
        else
            using (c.At(0, -28, 6, scale: 3))
                c.Put(Finds.Padlock);
    });
}
