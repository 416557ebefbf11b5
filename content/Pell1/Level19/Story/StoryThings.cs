using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What the films and the tasks show.</summary>
internal static class StoryThings
{
    private static readonly Material Leather = new(new(96, 62, 74), Grain.Leather, 1, 0.6f, 0.3f), Tin = Steel.Of(new(200, 208, 222)), Silver = new(new(214, 222, 236), Grain.Metal, 1, 0.2f, 1);

    /// <summary>For a guest: there is nobody in it yet.</summary>
    public static Sculpture EmptyCollar { get; } = new(c => Band(c, isDone: false));

    /// <summary>With a number and a bell.</summary>
    public static Sculpture Collar { get; } = new(c => Band(c, isDone: true));

    private static void Band(Clay c, bool isDone)
    {
        using (c.At(0, -12, 0, nod: 62))
            c.Ring(Leather, default, 10, 2);
        c.Block(Brass, new(0, -7.4f, 9.4f), new(6, 4.6f, 1.8f), 0.8f);
        if (!isDone)
        {
            c.Ring(Brass, new(0, -3.2f, 9.8f), 1.8f, 0.5f);
            return;
        }
        using (c.At(-2.6f, 1.6f, 10.4f, scale: 0.5f))
            Bone(c, "49");
        Bell(c, new(4, 0.6f, 10.4f));
    }

    private static void Bell(Clay c, Vector3 at)
    {
        using var bell = c.At(at.X, at.Y, at.Z);
        c.Turned(Silver, "M0 0L3 0C2.4 -1.4 2.3 -4 1.2 -5L0 -5.4Z", 0.3f);
        c.Ball(Silver, new(0, 0.3f, 0), 0.8f);
    }

    /// <summary>A bone of tin.</summary>
    public static Sculpture BoneTag(string number) => new(c => Bone(c, number));

    private static void Bone(Clay c, string number)
    {
        c.Block(Tin, new(0, -6, 0), new(14, 7, 1.8f), 0.8f);
        foreach (var side in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                c.Ball(Tin, new(side * 8, -6 + y * 3.2f, 0), new Vector3(3.9f, 3.9f, 1.2f), join: 1);
        c.Raise(Dark, number, new(0, -3.2f, 0.8f), 7.4f, 0.5f);
        c.Ring(Brass, new(0, -11, 0), 1.6f, 0.5f);
    }
}
