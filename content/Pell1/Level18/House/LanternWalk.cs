using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Four animals, flat enough for a poster and for a lock. They look to the right, and are up to 20 high.</summary>
internal static class LanternWalk
{
    private const int Tortoise = 0, Giraffe = 1, Penguin = 2;

    /// <summary>Which lantern each of them carries: leaf, star, drop and ring.</summary>
    public static readonly int[] Answer = [4, 2, 3, 1];

    private static readonly Material
        Shell = Glaze(new(122, 168, 90)), Skin = Glaze(new(196, 196, 120)), Yellow = Glaze(new(242, 196, 98)), Spot = Glaze(new(186, 112, 62)), Ink = Glaze(new(58, 62, 92)), Grey = Glaze(new(150, 162, 190)), Beak = Glaze(new(244, 146, 62));

    /// <summary>What hangs in each lantern: nothing, a red ring, a yellow star, a blue drop, a green leaf, a violet moon.</summary>
    private static readonly (SKColor Colour, string Outline)[] lights =
    [
        (new(74, 72, 90), ""), (new(230, 62, 58), ""), (new(252, 206, 74), Cog(5, 1.5f, 3.6f, 0.02f)), (new(70, 146, 230), "M0 -3.8C1 -1.6 2.8 -0.4 2.6 1.4C2.4 4.4 -2.4 4.4 -2.6 1.4C-2.8 -0.4 -1 -1.6 0 -3.8Z"),
        (new(112, 196, 88), "M-3 3C-3.6 -1.6 -0.6 -3.6 3.4 -3.2C3.6 1 1.4 3.6 -3 3Z"), (new(176, 116, 224), "M1 -3.4C-4.4 -3.4 -4.4 3.4 1 3.4C-1.2 1.8 -1.2 -1.8 1 -3.4Z"),
    ];

    public static int Lights => lights.Length;

    /// <summary>A lantern with its light, about its middle, 10 high.</summary>
    public static Sculpture Of(int light) => new(c =>
    {
        var (colour, outline) = lights[light];
        c.Block(new(light == 0 ? new(96, 94, 112) : new SKColor(255, 240, 206), Grain.None) { Glow = light == 0 ? 0 : 0.12f }, default, new(8.4f, 9, 1), 1.2f);
        foreach (var y in new[] { -5f, 5 })
            c.Block(Brass, new(0, y, 0.3f), new(9, 1.6f, 2), 0.5f);
        c.Ring(Brass, new(0, -7, 0), 1.2f, 0.4f);
        Material shine = new(colour, Grain.None);
        if (light == 1)
            c.Ring(shine, new(0, 0, 0.8f), 2.4f, 0.9f);
        else if (light > 1)
            c.Cut(shine, outline, 1.6f, 0.2f);
    });

    /// <param name="light">What he carries, if anything.</param>
    public static void Walker(this Clay c, int who, int? light = null)
    {
        switch (who)
        {
            case Tortoise:
                foreach (var x in new[] { -4f, 3 })
                    c.Rod(Skin, 1.3f, 1.5f, 0, new(x, -3, 0), new(x + 0.6f, -1, 0));
                c.Bend(Skin, 1.5f, 1.9f, 0, new(3, -4, 0), new(7, -6, 0), new(8.4f, -7.4f, 0));
                c.Cut(Shell, "M-7 -2.4C-7 -11 5.6 -11 5.6 -2.4Z", 2.4f, 0.8f);
                foreach (var (x, y) in new[] { (-3.6f, -5f), (0, -7), (2.8f, -4.6f) })
                    c.Ball(Shell.Lit(-0.25f), new(x, y, 1.2f), new Vector3(1.2f, 1.1f, 0.4f));
                c.Ball(Dark, new(8.8f, -8, 1.7f), 0.5f);
                break;
            case Giraffe:
                foreach (var x in new[] { -4.6f, -2.4f, 1.6f, 3.6f })
                    c.Rod(Yellow, 0.9f, 0.8f, 0, new(x, -7, 0), new(x + 0.3f, -0.6f, 0));
                c.Ball(Yellow, new(-0.5f, -8, 0), new Vector3(5.4f, 2.9f, 1.3f));
                c.Bend(Yellow, 1.7f, 1.1f, 1, new(3, -9, 0), new(5.4f, -15, 0), new(6.4f, -20, 0));
                c.Ball(Yellow, new(7.8f, -20.4f, 0.2f), new Vector3(2.6f, 1.5f, 1.2f), 0.6f);
                foreach (var (x, y) in new[] { (-3.4f, -8.4f), (-0.8f, -7.4f), (1.6f, -9), (4.6f, -13), (5.6f, -16.6f) })
                    c.Ball(Spot, new(x, y, 1.2f), new Vector3(0.9f, 0.9f, 0.4f));
                c.Ball(Dark, new(8, -21, 1.3f), 0.5f);
                break;
            case Penguin:
                c.Ball(Ink, new(0, -7.4f, 0), new Vector3(4, 6.6f, 1.3f));
                c.Ball(AnimalParts.White, new(1.3f, -6.6f, 0.7f), new Vector3(2.7f, 5, 1));
                c.Ball(Ink, new(0.8f, -14, 0), new Vector3(3, 2.9f, 1.3f), 0.6f);
                c.Rod(Beak, 0.9f, 0.3f, 0, new(3, -13.8f, 0.6f), new(6, -13, 0.6f));
                c.Ball(AnimalParts.White, new(1.8f, -14.6f, 1.1f), 0.9f);
                c.Ball(Dark, new(2, -14.6f, 1.9f), 0.45f);
                c.Bend(Ink.Lit(0.12f), 1.3f, 0.9f, 0, new(-0.6f, -10.6f, 1.6f), new(1.6f, -8.6f, 2.2f), new(4.6f, -9.4f, 2));        // the wing that carries
                foreach (var x in new[] { -1.6f, 1.6f })
                    c.Ball(Beak, new(x + 0.8f, -0.8f, 0.4f), new Vector3(1.9f, 0.8f, 1));
                break;
            default:
                OfficeFinds.SmallElephant(c, Grey);
                break;
        }
        if (light is not { } carried)
            return;
        // Whoever holds his head low carries it above his back: all faces are seen.
        var (pole, hangs) = who is Giraffe or Penguin ? (who == Penguin ? new(4.8f, -8.6f, 2.4f) : new Vector3(3, -6, 1.6f), new Vector3(9.4f, -17, 2)) : (new(-1.4f, -7, 1.6f), new Vector3(3.4f, -23.4f, 2));
        c.Bend(Oak, 0.45f, 0.35f, 0, pole, new(pole.X + 1.4f, hangs.Y + 3, 2), hangs);
        using (c.At(hangs.X, hangs.Y + 5.4f, 2.2f, scale: 0.74f))
            c.Put(Of(carried));
    }
}

/// <summary>On the lock they walk home, to the left, and somebody has let all lanterns go out.</summary>
public sealed class LanternKeypad() : Keypad("4231", LevelManager_18.LanternKeypadSolved, hint: 123)
{
    protected override Painting Plate { get; } = PlateOf("lanterns-plate", Mood.Board, ClayPlates.Gold, 4, (p, who, x, y) =>
    {
        p.Plaque(x, y - 53, Makings.Glaze(new(74, 92, 160)), _ => { }, 142);
        var walker = new Sculpture(c => c.Walker(who)).Mirrored();
        p.PutAt(walker, x, y + 8, who is 1 or 3 ? 5.6f : 6.6f, Footing.Free);
        if (who == 3)
            p.Swallow(1062, 730, 32, Material.Brass.Color.Lit(-0.7f), 2);
    }, floor: new(66, 62, 112), body: KeypadBody.Arch);

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Enumerable.Range(0, LanternWalk.Lights).Select(light =>
        KeypadPaintings.Face($"lantern-face-{light}", light, LanternWalk.Lights, (p, i, y) => p.PutAt(LanternWalk.Of(i).Seen(0, 0), KeypadPaintings.Width / 2f, y + 4, 6.4f, Footing.Free)))];
}
