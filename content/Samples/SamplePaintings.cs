/*
 * Makes each sample once, in static initialisers, and hands it out through properties. The three
 * rooms are set against a named background, the ring is a cutout of 640 by 640, and the people are
 * cameos of members of the cast.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Samples;

/// <summary>Rooms and things that no level shows yet, for authors to look at and to copy from.</summary>
public static class SamplePaintings
{
    /// <summary>
    /// Static initialisers run from top to bottom, so this stands above Ring, whose painter reads
    /// it.
    /// </summary>
    private static readonly string[] Signs = [.. new[] { "sun", "moon", "owl", "key", "anchor", "feather", "snake", "crown" }.Select(sign => $"game-icons:{sign}")];

    public static Painting Laboratory { get; } = new LaboratoryRoom().Background("laboratory");

    public static Painting Bedroom { get; } = new BedroomRoom().Background("bedroom");

    public static Painting Garden { get; } = new GardenRoom().Background("garden");

    public static Painting Ring { get; } = Cutout.Of("stone-ring", 640, 640, p => p.StoneRing(320, 320, 300, 200, Material.Granite.Of(new(96, 114, 140)), Signs));

    public static IReadOnlyList<Painting> People { get; } =
    [
        Cameo.Of("velmira", Cast.Velmira), Cameo.Of("mum", Cast.Mum), Cameo.Of("aldous", Cast.Aldous), Cameo.Of("tavrin", Cast.Tavrin),
        Cameo.Of("maltrave", Cast.Maltrave), Cameo.Of("oriska", Cast.Oriska), Cameo.Of("dorric", Cast.Dorric), Cameo.Of("quorl", Cast.Quorl),
        Cameo.Of("driver", Cast.Driver), Cameo.Of("ilo", Cast.Ilo), Cameo.Of("sela", Cast.Sela),
    ];
}
