using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grounds and walls that several close-ups stand on, in clay.</summary>
internal static class QuaySets
{
    public static readonly Material Green = new(new(66, 112, 88), Grain.Wood, 1, 0.3f, 0.15f);

    /// <summary>The yard after rain.</summary>
    /// <param name="size">Of a stone, compared with those around the drum.</param>
    public static Action<Clay> Cobbles(float y, float size = 1) => c =>
    {
        using var ground = c.At(0, y, 0, scale: size);
        var dice = new Dice(new SKRect(0, 0, y, 7));
        for (var row = 0; row < 22; row++)
            for (var i = -4; i < 17; i++)
                c.Block(new(new SKColor(94, 104, 134).Lit(dice.Between(-0.12f, 0.1f)), Grain.Stone, 1, 0.6f, 0.35f),
                    new(i * 17 - 102 + row % 2 * 8, 4, row * 13 - 222), new(16, 8, 12.2f), 2.4f);
    };

    public static void Slabs(Clay c, float y, Material stone)
    {
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 6; i++)
                c.Block(stone.Lit(((row * 5 + i * 3) % 4 - 2) * 0.04f),
                    new(i * 39 - 96 + row % 2 * 16, y + 2.5f, row * 30 - 76), new(38.2f, 5, 29.2f), 1);
    }

    /// <summary>The wall of the watchmen's passage: panels as high as <paramref name="rail"/>, and a strip of brass.</summary>
    public static void Wainscot(Clay c, float rail)
    {
        c.Block(Green.Lit(-0.6f), new(0, rail + 40, -6), new(180, 80, 1), 0.2f);
        for (var i = 0; i < 6; i++)
        {
            c.Block(Green, new(i * 26 - 65, rail + 40, -4), new(25.6f, 80, 3), 0.6f);
            c.Block(Green.Lit(-0.16f), new(i * 26 - 65, rail + 30, -2.6f), new(20, 50, 1.4f), 0.6f);
            c.Block(Green.Lit(0.06f), new(i * 26 - 65, rail + 30, -2), new(16, 46, 1.8f), 0.8f);
        }
        c.Rod(Material.Brass, 1.3f, 1.3f, 0, new(-90, rail, -2), new(90, rail, -2));
    }

    /// <summary>The wall of the records: drawers as small as a hand, each with its label.</summary>
    public static void SmallDrawers(Set set) => set.Shape(c =>
    {
        var wood = new Material(new(112, 76, 106), Grain.Wood, 1, 0.4f);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 6; i++)
            {
                var at = new Vector3(i * 18 - 45, row * 12 - 30, -2);
                c.Block(wood.Lit((row * 5 + i * 3) % 4 * -0.05f), at, new(17.4f, 11.4f, 3), 0.7f);
                c.Block(Material.Parchment.Of(new(176, 156, 150)), at + new Vector3(0, -2, 1.5f), new(8, 2.8f, 0.5f), 0.2f);
                c.Ball(Material.Brass, at + new Vector3(0, 2.6f, 2.2f), 0.9f);
            }
    });

    /// <summary>A signal flag of enamel, raised on steel. Each stands for a figure.</summary>
    /// <param name="at">Its middle; it faces the viewer.</param>
    public static void Flag(Clay c, int figure, Vector3 at, float wide)
    {
        var (red, white, blue, yellow, black) =
            (Enamel(204, 62, 54), Enamel(226, 222, 208), Enamel(54, 84, 160), Enamel(232, 186, 66), Enamel(52, 48, 62));
        using var there = c.At(at.X, at.Y, at.Z, scale: wide / 10);
        Part(figure switch { 2 => blue, 3 or 4 => red, 6 => black, 1 or 8 => white, _ => yellow }, 0, 0, 1, 1, 0);
        switch (figure)
        {
            case 1 or 2:
                c.Ball(figure == 1 ? red : white, new(0, 0, 0.4f), new Vector3(2, 2, 0.5f));
                break;
            case 3:
                Part(white, 0.33f, 0, 0.34f, 1);
                Part(blue, 0.67f, 0, 0.33f, 1);
                break;
            case 5:
                Part(blue, 0.5f, 0, 0.5f, 1);
                break;
            case 8:
                Part(red, 0.4f, 0, 0.2f, 1);
                Part(red, 0, 0.38f, 1, 0.24f);
                break;
        }

        void Part(Material m, float x, float y, float w, float h, float up = 0.3f) =>
            c.Block(m, new((x + w / 2) * 10 - 5, (y + h / 2) * 7.4f - 3.7f, up), new(w * 10, h * 7.4f, 0.8f), 0.15f);
    }

    private static Material Enamel(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.None, 1, 0, 0.5f);
}
