using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level24;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What stands below the house, before the last shutter. Hall and close-ups show the same.</summary>
internal static class ShutterClay
{
    public static readonly Material
        Slat = new(new(222, 122, 76), Grain.Metal, 1, 0.5f, 0.2f), Violet = new(new(122, 102, 158), Grain.Stone, 1, 0.5f), Yellow = Glaze(new(244, 190, 74)), Tin = Material.Steel.Of(new(172, 176, 196)),
        Red = Glaze(new(206, 66, 56)), Locker = new(new(92, 136, 152), Grain.Metal, 1, 0.5f, 0.3f), Flame = new(new(120, 190, 255), Grain.None) { Glow = 0.8f }, Warm = new(new(255, 214, 120), Grain.None) { Glow = 0.5f };

    public const float ShutterWide = 520, ShutterHigh = 430, SlatHigh = 18;

    /// <summary>It hangs from its drum; its foot is at 0.</summary>
    public static Sculpture Shutter { get; } = new(c =>
    {
        for (var i = 0; i * SlatHigh < ShutterHigh; i++)
            for (var part = 0; part < 2; part++)
                c.Block(Slat.Lit(i * 5 % 7 * 0.02f - 0.06f), new((part - 0.5f) * ShutterWide / 2, -SlatHigh * (i + 0.5f), i == 0 ? 2 : 0), new(ShutterWide / 2 + 3, SlatHigh - 0.6f, i == 0 ? 11 : 8), 3);
    });

    /// <summary>A ring of blue flames, and on it the soup that every guard of this house has eaten. 60 high.</summary>
    public static Sculpture StoveWithPot { get; } = new(c =>
    {
        c.Turned(Red, "M0 0L13 0L14 -12C13 -16 8 -17 0 -17Z", 0.6f);
        c.Turned(Tin, "M0 -16L4 -16L5 -22L0 -22Z", 0.4f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            c.Rod(Flame, 1.1f, 0.3f, 0, new(sin * 5, -22, cos * 5), new(sin * 8, -26, cos * 8));
        }
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            c.Rod(Tin.Lit(-0.3f), 1.2f, 1.2f, 0, new(sin * 20, 0, cos * 20), new(sin * 17, -27, cos * 17), new(sin * 6, -27, cos * 6));
        }
        using (c.At(0, -27, 0, 24, scale: PotSize))
            c.Put(CorridorClay.SoupPot(hasLid: false));
    });

    public const float PotSize = 1.2f;

    /// <summary>How high the soup stands in it.</summary>
    public const float SoupHigh = 27 + 17 * PotSize;

    /// <summary>The height of the hollow for a swallow, and of the little door below it.</summary>
    public const float Hollow = 144, Hatch = 112, Front = 22;

    /// <summary>Of brass, 206 high. At the height of one's eyes a swallow is missing.</summary>
    public static Sculpture Pillar { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L26 0L26 -7L21 -10L19 -22L0 -22Z", 1);
        c.Turned(Brass.Lit(0.04f), "M0 -20L17 -20L17 -184L0 -184Z", 0.8f);
        c.Turned(Brass, "M0 -180L19 -182L24 -192L25 -200L22 -206L0 -207Z", 1);
        foreach (var y in new[] { -34f, -88, -172 })
            c.Hoop(Brass.Lit(-0.2f), y, 17.6f, 1.7f);
        c.Block(Brass.Lit(-0.1f), new(0, -Hollow, 11), new(27, 23, 22), 2);
        using (c.At(0, -Hollow, Front, scale: 0.2f))
            c.Cut(Dark, ShutterFinds.Outline, 8, 1);
        using (c.At(0, -Hatch, 0, 0, 90))
            c.Turned(Brass.Lit(-0.1f), "M0 0L14.6 0L14.6 -21L13.6 -22L0 -22Z", 0.6f);
        c.Ring(Brass.Lit(0.1f), new(0, -Hatch, Front), 11.4f, 1.3f);
        for (var i = 0; i < 8; i++)             // shut like the eye of a camera
            using (c.At(0, -Hatch, Front + 0.7f, roll: i * 45))
                c.Cut(Brass.Lit(i % 2 * 0.2f - 0.36f), "M0 -0.4L-3.9 -9.6C-2 -10.6 2 -10.6 3.9 -9.6Z", 1.2f, 0.3f);
    });

    /// <summary>One of four windows in its door, and the height of all.</summary>
    public const float WindowStep = 12.4f, Windows = 140, CardSlot = 119;

    /// <summary>Narrow, for one coat and one lever. 62 wide, 184 high. Four windows in its door ask something.</summary>
    public static Sculpture Cupboard(bool isOpen, bool isLit) => new(c =>
    {
        c.Put(CupboardWithoutDoor);
        c.Put(CupboardDoor(isOpen, isLit));
    });

    /// <summary>A guard's coat, and one of his boots.</summary>
    public static Sculpture CupboardWithoutDoor { get; } = new(c =>
    {
        c.Case(Locker, new(0, -94, 0), new(62, 180, 44), 3);
        foreach (var x in AnimalParts.Sides)
            c.Block(Locker.Lit(-0.3f), new(x * 20, -2, 4), new(9, 6, 26), 1);
        c.Rod(Tin, 1.2f, 1.2f, 0, new(-28, -170, 0), new(28, -170, 0));
        Material cloth = new(new(222, 116, 52), Grain.Cloth, 1, 1.2f);
        c.Bend(Tin, 0.7f, 0.7f, 0, new(-12, -153, 0), new(-12, -162, 0), new(-10, -168, 0), new(-12, -171, 0));
        c.Garment(cloth, 2.8f, 0, (new(-12, -153, 0), 4, 4), (new(-12, -149, 0), 9, 6), (new(-12, -140, 1), 12, 7), (new(-12, -108, 2), 12, 7), (new(-12, -60, 3), 14, 8));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(cloth.Lit(0.05f), 3.7f, 3.3f, 0.8f, new(side * 9 - 12, -147, 2), new(side * 12.4f - 12, -128, 4), new(side * 12 - 12, -107, 6));
            c.Rod(Brass, 3.5f, 3.5f, 0, new(side * 12 - 12, -109, 6), new(side * 12 - 12, -107.4f, 6));
        }
        c.Garment(Makings.White, 0.6f, 0, (new(-12, -155, 1), 5, 5), (new(-12, -149, 1), 6.4f, 6.4f));
        c.Rod(cloth.Lit(-0.3f), 0.5f, 0.5f, 0, new(-12, -148, 8), new(-12, -108, 10), new(-12, -62, 11.4f));
        for (var i = 0; i < 4; i++)
            c.Ball(Brass, new(-9, -143 + i * 10, 8.6f + i * 0.4f), new Vector3(1.5f, 1.5f, 0.8f));
        c.Rod(Dark, 1.8f, 1.8f, 0, new(-24, -106, 7), new(-12, -106, 10.4f), new(0, -106, 7));
        c.Ball(Brass, new(13, -156, -16), 2);
        using (c.At(8, -6, 6, 20))
            c.Put(Finds.Boot);
    });

    public static Sculpture CupboardDoor(bool isOpen, bool isLit) => new(c =>
    {
        using var door = c.At(-30, 0, 22, isOpen ? -104 : 0);
        using var leaf = c.At(30, 0, 0);
        c.Block(Locker.Lit(0.14f), new(0, -94, 1), new(58, 172, 3), 1.6f);
        for (var i = 0; i < 4; i++)
            c.Block(Locker.Lit(-0.35f), new(0, -24 - i * 5, 2.4f), new(28, 1.8f, 1.2f), 0.6f);
        for (var i = 0; i < 4; i++)
        {
            var x = (i - 1.5f) * WindowStep;
            c.Ring(Brass, new(x, -Windows, 2.8f), 5, 0.7f);
            c.Ball(isLit ? Warm : Glaze(new(66, 74, 104)), new(x, -Windows, 2.2f), new Vector3(4.8f, 4.8f, 0.9f));
            for (var hole = 0; hole <= i; hole++)
                c.Ball(isLit ? Warm : Dark, new(x + (hole - i / 2f) * 2.4f, -Windows - 9.4f, 2.4f), new Vector3(0.8f, 0.8f, 0.5f));
        }
        c.Block(Brass, new(-12, -CardSlot, 2.8f), new(25, 7, 1.8f), 0.8f);
        c.Block(Dark, new(-12, -CardSlot, 3.5f), new(19, 1.3f, 1), 0.3f);
        using (c.At(-20.6f, -CardSlot - 2, 3.7f, roll: 38, scale: 0.022f))
            c.Cut(Dark, Engraving.SwallowOutline, 16, 1);
    });

    /// <summary>The frame of a picture in six plates, and beside it a flap. Its middle is that of the picture; 118 wide, 66 high.</summary>
    public static Sculpture WallFrame { get; } = new(c =>
    {
        c.Block(Tin.Lit(-0.35f), new(0, 0, -3), new(93, 64, 4), 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Brass.Lit(-0.05f), new(0, side * 32, 0), new(97, 4, 5), 1.2f);
            c.Block(Brass.Lit(-0.05f), new(side * 46.6f, 0, 0), new(4, 66, 5), 1.2f);
        }
        for (var plate = 0; plate < 6; plate++)
        {
            var at = CoveInEnamel.PlaceOf(plate);
            c.Ball(Dark, new(at.X, at.Y, -1), new Vector3(13.8f, 13.8f, 0.7f));
            c.Ball(Brass.Lit(-0.3f), new(at.X, at.Y, -0.4f), new Vector3(2, 2, 1));
        }
        c.Block(Tin.Lit(-0.1f), new(SlotX, 0, -1), new(15, 46, 8), 2);
        c.Block(Dark, new(SlotX, 0, 2.6f), new(4.4f, 34, 1.4f), 1.4f);
        c.Bolts(Tin.Lit(0.2f), new(SlotX, 0, 3), 10, 40, 0.8f);
    });

    /// <summary>Where its lever goes.</summary>
    public const float SlotX = 58;

    /// <summary>Her own, of leather, with a red lining that has seen every boat. 46 wide.</summary>
    public static Sculpture Bag { get; } = new(c =>
    {
        c.Block(Hide, new(0, -14, 0), new(46, 28, 18), 6);
        c.Block(Hide.Lit(-0.14f), new(0, -20, 9.4f), new(48, 18, 2.4f), 3);
        foreach (var x in AnimalParts.Sides)
        {
            c.Block(Hide.Lit(-0.34f), new(x * 12, -14, 11), new(4, 20, 1.2f), 0.5f);
            c.Block(Brass, new(x * 12, -9, 11.6f), new(6, 4, 1), 0.5f);
        }
        c.Bend(Hide.Lit(-0.3f), 1.6f, 1.6f, 0, new(-20, -26, 0), new(-16, -42, 4), new(0, -47, 6), new(16, -42, 4), new(20, -26, 0));
    });
}
