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

    /// <summary>Blue enamel, broken along its back. Both halves together are 15 wide; the break is at 0, its middle 6 above the ground.</summary>
    public static Sculpture LeftWing { get; } = Half(-1);

    public static Sculpture RightWing { get; } = Half(1);

    private static Sculpture Half(int side) => new(c =>
    {
        const string jagged = "M0 -60L0 -33L5 -27L-4 -20L5 -12L-5 -4L5 4L-4 12L3 20L0 60";
        using var bird = c.At(0, -6, 0, scale: BirdSize);
        Material back = Glaze(new(52, 82, 164)), belly = Glaze(new(236, 222, 190));
        c.Cut(back, Engraving.SwallowOutline, 13, 2.4f);
        c.Ball(back, new(0, -26, 2), new Vector3(12, 11, 8), join: 2);
        c.Ball(belly, new(0, -4, 3), new Vector3(12, 18, 8.4f), join: 0.3f);
        c.Ball(Glaze(new(204, 84, 48)), new(0, -19, 4), new Vector3(9, 6, 8), join: 0.3f);
        c.Cut(Brass.Lit(0.4f), side < 0 ? $"{jagged}L90 60L90 -60Z" : $"{jagged}L-90 60L-90 -60Z", 60, 0.2f, cut: true);
        c.Cut(Makings.Glaze(new(222, 108, 60)), side < 0 ? "M-1 -47L-1 -35L-7 -34Z" : "M1 -47L1 -35L7 -34Z", 9, 1);
        c.Ball(AnimalParts.White, new(side * 6, -27, 9), new Vector3(4, 4, 2.4f));
        c.Ball(AnimalParts.Black, new(side * 6.4f, -27.6f, 11), new Vector3(2.4f, 2.4f, 1.4f));
        foreach (var (from, to, wide) in new[] { ((13f, -17f), (47f, 1f), 5f), ((13, -11), (36, -5), 3), ((5, 20), (14, 42), 2.6f) })
            c.Feather(back.Lit(-0.3f), new(side * from.Item1, from.Item2, 6.6f), new(side * to.Item1, to.Item2, 6.6f), Vector3.UnitZ, wide);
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
