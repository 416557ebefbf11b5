using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void ShutterHallItems()
    {
        Item(LeftWing, ShutterFinds.LeftWing, turn: -14);
        Item(RightWing, ShutterFinds.RightWing, turn: 14);
        Item(GuestCard, StationCards.Guest, turn: -8);
        Item(Lever, ShutterFinds.Lever, turn: 32);
        Item(RoundPlate, ShutterFinds.RoundPlate);
        Item(SevenCards, BirthdayCards.InRibbon.Seen(0, 62));
    }
}

/// <summary>What is taken along from the shutter hall.</summary>
internal static class ShutterFinds
{
    private const float BirdSize = 0.15f;

    /// <summary>What both halves are together, and the hollow that waits for them.</summary>
    public const string Outline = "M0 -38C9 -38 14 -32 14 -25C14 -22 13 -20 12 -18C26 -26 44 -22 54 -4C48 -6 45 -4 43 0C39 -2 36 -1 34 4C30 1 26 2 24 7C20 4 16 4 12 6C12 14 9 20 7 24L20 47C10 42 4 36 0 28"
        + "C-4 36 -10 42 -20 47L-7 24C-9 20 -12 14 -12 6C-16 4 -20 4 -24 7C-26 2 -30 1 -34 4C-36 -1 -39 -2 -43 0C-45 -4 -48 -6 -54 -4C-44 -22 -26 -26 -12 -18C-13 -20 -14 -22 -14 -25C-14 -32 -9 -38 0 -38Z";

    /// <summary>Blue enamel, broken down the middle. Both halves together are 16 wide; the break is at 0, its middle 6 above the ground.</summary>
    public static Sculpture LeftWing { get; } = Half(-1);

    public static Sculpture RightWing { get; } = Half(1);

    private static Sculpture Half(int side) => new(c =>
    {
        const string edge = "M0 -60L0 -8L4 -2L-4 6L0 12L0 60";
        using var bird = c.At(0, -6, 0, scale: BirdSize);
        Material back = Glaze(new(58, 96, 190)), belly = Glaze(new(238, 226, 198));
        c.Cut(back, Outline, 11, 2.4f);
        c.Ball(back, new(0, -24, 2), new Vector3(14, 14, 10), join: 1);
        c.Ball(belly, new(0, 4, 3), new Vector3(10.4f, 17, 8.4f), join: 0.3f);
        c.Ball(Glaze(new(214, 84, 48)), new(0, -12, 5), new Vector3(10, 5, 7.4f), join: 0.3f);
        c.Cut(belly.Lit(0.1f), side < 0 ? $"{edge}L90 60L90 -60Z" : $"{edge}L-90 60L-90 -60Z", 60, 0.2f, cut: true);
        using (c.At(0, 0, 12))
            c.Cut(Glaze(new(246, 176, 58)), side < 0 ? "M0 -24L0 -13L-6 -22Z" : "M0 -24L0 -13L6 -22Z", 5, 0.8f);
        c.Ball(AnimalParts.White, new(side * 6.4f, -27, 10), new Vector3(4.4f, 4.8f, 2.6f));
        c.Ball(AnimalParts.Black, new(side * 6, -26.4f, 12), new Vector3(2.4f, 2.8f, 1.4f));
        foreach (var (from, to) in new[] { ((16f, -12f), (49f, -6f)), ((16, -7), (39, -2)), ((15, -2), (29, 2)), ((6, 24), (16, 42)) })
            c.Feather(back.Lit(-0.34f), new(side * from.Item1, from.Item2, 5.6f), new(side * to.Item1, to.Item2, 5.6f), Vector3.UnitZ, 2.4f);
    });

    /// <summary>Steel with a red grip, 34 long. It stands on its square end.</summary>
    public static Sculpture Lever { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.2f), new(0, -3, 0), new(5, 6, 3.4f), 0.5f);
        c.Rod(Steel, 1.5f, 1.3f, 0, new(0, -5, 0), new(0, -24, 0));
        c.Ball(Glaze(new(206, 50, 44)), new(0, -27.6f, 0), 4.6f);
    });

    /// <summary>A piece of the wall painting: the lamp of the lighthouse. 27 wide.</summary>
    public static Sculpture RoundPlate { get; } = new(c =>
    {
        using var middle = c.At(0, -13.6f, 0);
        c.Put(CoveInEnamel.Plate(1));
    });
}
