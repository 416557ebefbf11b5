using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>How bright the game is. The screen's own light is the system's business, so the game lays a shade over itself.</summary>
internal static class ScreenBrightness
{
    public const float Least = 0.3f;

    private const string Setting = "Brightness", Shade = "shade";

    /// <summary>From <see cref="Least"/> to 1.</summary>
    public static float Get(GameHost host) => Math.Clamp(host.Settings.GetFloat(Setting, 1), Least, 1);

    public static void Set(GameHost host, float brightness)
    {
        host.Settings.Set(Setting, brightness);
        host.Settings.Save();
        Show(host);
    }

    public static void Show(GameHost host)
    {
        var shade = host.Scenes.Lasting.Roots.FirstOrDefault(root => root.Name == Shade);
        var brightness = Get(host);
        if (brightness == 1)
        {
            shade?.Destroy();
            return;
        }
        if (shade is null)
        {
            shade = host.Scenes.Lasting.AddRoot(Shade).LyingOver(Over.Shade);
            shade.Put<Image>("black").Filling().TakesHits = false;
        }
        shade.GetBelow<Image>()!.Colour = Colour.Black.WithOpacity(1 - brightness);
    }
}
