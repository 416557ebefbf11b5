using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void PumpHouseItems()
    {
        Item(PumpHandle, PumpClay.Handle, turn: 36);
        Item(Glue, PumpClay.Glue);
        Item(ReedPlate, StationPlates.Reed);
    }
}

/// <summary>Iron that has stood in the wet for forty years, and four ducks that like it.</summary>
internal static class PumpClay
{
    public static readonly Material
        Verdigris = new(new(86, 158, 142), Grain.Metal, 1, 0.6f, 0.4f), Ivory = new(new(222, 214, 192), Grain.None, 1, 0, 0.5f), Copper = Material.Copper.Of(new(206, 116, 76)), Red = new(new(206, 58, 52), Grain.None, 1, 0, 0.5f),
        Tile = new(new(196, 196, 182), Grain.Plaster, 1, 0.4f, 0.2f), Steel = Material.Steel.Of(new(150, 160, 166));

    /// <summary>From the left: whose duck swims at which mark.</summary>
    public static readonly (Sculpture Hat, int Mark)[] Ducks = [(Finds.Crown, 5), (Finds.Cap, 7), (Finds.HairBow, 1), (Finds.Bowler, 3)];

    /// <summary>Red iron. It fits a square.</summary>
    public static Sculpture Handle { get; } = new(c =>
    {
        using var up = c.At(0, -16, 0);
        c.Block(Red, new(-0.5f, -7, 0), new(4.4f, 36, 3), 0.3f);
        c.Block(Red, new(0, 15, 0), new(11, 11, 7), 1.6f);
        c.Block(Makings.Dark, new(0, 15, 1), new(5, 5, 9), 0.4f, cut: true);
        using (c.At(-1, -24, 0, nod: 90))
            c.Turned(Glaze(new(160, 100, 62)), "M0 -3L3.4 -3L4.2 4L3.6 12L0 13Z", 1);
        c.Ball(Brass, new(-1, -24, -4), 2);
    });

    /// <summary>Yellow, and open for a long time. Its brush stands by itself.</summary>
    public static Sculpture Glue { get; } = new(c =>
    {
        var tin = Glaze(new(238, 190, 62));
        c.Turned(tin, "M0 0L7.4 0L7.4 -14L0 -14Z", 0.5f);
        foreach (var y in new[] { -0.6f, -13.6f })
            c.Hoop(Steel, y, 7.5f, 0.6f);
        c.Block(Ivory, new(0, -6.4f, 5.6f), new(13, 7, 4.4f), 1);
        c.Raise(Red, "GLUE", new(0, -6.4f, 7.9f), 4.6f, 0.5f);
        c.Ball(new(new(236, 214, 160), Grain.None, 1, 0, 0.8f), new(0, -14, 0), new Vector3(6.6f, 1.4f, 6.6f));
        c.Bend(new(new(236, 214, 160), Grain.None, 1, 0, 0.8f), 1.6f, 1.1f, 0, new(5, -14, 4), new(6.4f, -11, 5), new(6.3f, -7, 5.2f));
        using (c.At(1, -13, -1, 0, 0, 16))
        {
            c.Rod(Oak, 1, 1.3f, 0, new(0, 2, 0), new(0, -15, 0));
            c.Ball(Red, new(0, -15, 0), 1.5f);
        }
    });

    /// <summary>A bath duck about its waterline, in the hat that belongs to it.</summary>
    public static void Duck(Clay c, int number)
    {
        var yellow = Glaze(new(250, 206, 68));
        c.Ball(yellow, new(-0.8f, -1, 0), new Vector3(7.4f, 4.6f, 5.8f));
        c.Rod(yellow, 2.4f, 0.7f, 2, new(-6, -2, 0), new(-8.6f, -6, 0));
        c.Ball(yellow, new(2, -8, 0), 4.4f, join: 1.4f);
        c.Ball(Glaze(new(236, 118, 52)), new(4.4f, -7.4f, 3), new Vector3(2.6f, 1, 1.8f));
        c.Ball(Makings.Dark, new(1.6f, -9.4f, 4.1f), new Vector3(0.8f, 1, 0.6f));
        c.Ball(Makings.Dark, new(5.4f, -9.4f, 2.6f), new Vector3(0.7f, 1, 0.6f));
        using (c.At(2, number == 2 ? -10.4f : -11.4f, 0, -20, 0, -6, number == 2 ? 0.54f : 0.5f))
            c.Put(Ducks[number].Hat);
    }

    /// <summary>A red wheel as high as a child, a square axle, and nothing to turn it by.</summary>
    public static Sculpture Pump(bool hasWheel = true) => new(c =>
    {
        c.Block(Tile.Lit(-0.16f), new(0, -6, -8), new(128, 13, 74), 3);
        c.Turned(Verdigris, "M0 -10L32 -10L32 -18L25 -20L25 -92L32 -94L32 -102L0 -102Z", 1.4f);
        c.Ball(Verdigris, new(0, -102, 0), new Vector3(25, 17, 25));
        c.Rod(Brass, 4, 4, 0, new(0, -116, 0), new(0, -134, 0));
        c.Ball(Brass, new(0, -136, 0), 6.4f);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            foreach (var y in new[] { -14f, -98 })
                c.Ball(Brass, new(sin * 29, y + (y < -50 ? -4 : -4), cos * 29), new Vector3(1.8f, 1.8f, 1.8f));
        }
        c.Bend(Verdigris.Lit(0.08f), 11, 11, 0, new(-20, -70, 0), new(-48, -72, 2), new(-56, -50, 4), new(-56, -8, 4));
        c.Hoop(Brass, -30, 11.6f, 2, -56, 4);
        c.Gauge(Brass, Ivory, new(0, -80, 25), 10);
        c.Rod(Steel, 6, 6, 0, new(34, -58, 0), new(34, -58, 38));
        if (hasWheel)
            using (c.At(Axle.X, Axle.Y, Axle.Z))
                c.Put(Wheel());
    });

    /// <summary>Where the wheel sits on the pump.</summary>
    public static readonly Vector3 Axle = new(34, -58, 40);

    /// <param name="handle">How far it is turned; none is there without it.</param>
    public static Sculpture Wheel(float? handle = null) => new(c =>
    {
        c.Ring(Red, default, 42, 5);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.3f);
            c.Rod(Red.Lit(-0.06f), 3.4f, 2.6f, 0, new(sin * 8, cos * 8, 0), new(sin * 41, cos * 41, 0));
        }
        c.Ball(Red, default, new Vector3(12, 12, 6));
        c.Block(Steel.Lit(0.2f), new(0, 0, 8), new(7, 7, 12), 0.6f);
        if (handle is { } turn)
            using (c.At(0, 0, 12, 0, 0, turn))
            using (c.At(0, -1, 0))
                c.Put(Handle);
    });
}

/// <summary>Enamel plates with a picture of the stop, for who can't read yet. Each fits a gap in the line map.</summary>
internal static class StationPlates
{
    public static Sculpture Reed { get; } = Of("reed");

    /// <param name="sign">Of the icon package.</param>
    public static Sculpture Of(string sign) => new(c =>
    {
        using var up = c.At(0, -8, 0);
        Material blue = Glaze(new(56, 78, 108));
        c.Block(blue, default, new(30, 16, 1.4f), 1.6f);
        c.Block(Glaze(new(228, 226, 218)), new(0, 0, 0.5f), new(28, 14, 1.4f), 1.3f);
        c.Sign(blue, sign, new(0, 0, 1.2f), 11, 0.6f);
        foreach (var x in new[] { -11.6f, 11.6f })
            c.Screw(new(x, 0, 1.3f), 1.1f);
    });
}
