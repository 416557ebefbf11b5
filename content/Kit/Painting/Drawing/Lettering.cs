using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The letters that are painted on things: numbers on dials, a formula on a board. Words for players are texts, not paint.</summary>
internal static class Lettering
{
    private static readonly Lazy<SKTypeface> Merienda = new(() =>
        SKTypeface.FromFile(Packages.PathOf("@expo-google-fonts/merienda", "700Bold/Merienda_700Bold.ttf")));

    public static SKTypeface Hand => Merienda.Value;
}
