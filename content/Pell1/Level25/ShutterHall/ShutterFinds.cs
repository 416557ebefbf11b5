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

    /// <summary>Brass, broken along its back. Both halves together are 15 wide; the break is at 0, its middle 6 above the ground.</summary>
    public static Sculpture LeftWing { get; } = Half(-1);

    public static Sculpture RightWing { get; } = Half(1);

    private static Sculpture Half(int side) => new(c =>
    {
        using var bird = c.At(0, -6, 0, scale: BirdSize);
        c.Cut(Brass.Lit(0.08f), Engraving.SwallowOutline, 13, 2.4f);
        c.Cut(Brass, side < 0 ? "M-1 -60L3 -30L-3 -12L3 6L-2 24L2 60L90 60L90 -60Z" : "M-1 -60L3 -30L-3 -12L3 6L-2 24L2 60L-90 60L-90 -60Z", 60, 0.2f, cut: true);
        for (var i = 0; i < 3; i++)
            c.Rod(Brass.Lit(-0.4f), 0.9f, 0.5f, 0, new(side * (14 + i * 9), -13 + i * 3, 6.6f), new(side * (17 + i * 10), -3 + i * 4, 6.6f));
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
