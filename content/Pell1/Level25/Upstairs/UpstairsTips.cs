using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What the pages of help show: first where it can be read, then how it lies right.</summary>
internal static class UpstairsTips
{
    private const int Wide = 1008, High = 688;

    public static Painting Ribbon { get; } = Cutout.Of("tip-ribbon-in-her-book", Wide, High, p => p.Copy(OpenBook.Ground, 0, 0, 0.8f), brightness: 0.8f);

    public static Painting Winch { get; } = Cutout.Of("tip-ribbon-on-the-winch", Wide, High, p => p.Copy(WinchNear.Ground, 0, 0, 0.8f), brightness: 0.8f);

    public static Painting ThreeCards { get; } = Cutout.Of("tip-card-folder-notes", Wide, High, p =>
    {
        foreach (var (card, x, y) in new[] { (OctopusCardNear.Ground, 0f, 0f), (BirdFolder.Ground, 508, 0), (NightWatch.Ground, 254, 346) })
            p.Copy(card, x, y, 0.396f);
    }, brightness: 0.8f);

    public static Painting Likes { get; } = Cutout.Of("tip-everybody-has-his-own", Wide, High, p =>
    {
        p.Copy(RedBoxNear.Ground, 0, 0, 0.8f);
        p.Copy(RedBoxNear.Solved, RedBoxNear.Solved.Area.Left * 0.8f, RedBoxNear.Solved.Area.Top * 0.8f, 0.8f);
    }, brightness: 0.8f);
}
