/*
 * Keeps one fixed mood for each of four places, built from four colours and a closing strength
 * between 0.4 and 0.6, so that close-ups set in the same place share their light.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The light of the four places, as their close-ups show it.</summary>
internal static class GardenLight
{
    public static readonly Mood
        Tunnel = new(new(186, 196, 210), new(150, 162, 182), new(255, 220, 168), new(18, 34, 66), 0.6f),
        Court = new(new(222, 224, 226), new(192, 194, 202), new(255, 240, 214), new(52, 52, 90), 0.4f),
        Orchard = new(new(216, 216, 190), new(184, 194, 164), new(255, 230, 150), new(38, 58, 40), 0.55f),
        Waterfall = new(new(168, 200, 202), new(138, 170, 178), new(226, 255, 236), new(8, 44, 58), 0.6f);
}
