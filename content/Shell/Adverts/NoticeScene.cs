using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Adverts;

/// <summary>Sheets from the town's notice board, of which a player sees one instead of an advert.</summary>
public sealed class NoticeScene : PageScene<TownNotice>
{
    private const int Side = 300;

    private static readonly SKColor ink = new(74, 46, 32);

    private static readonly Painting[] cuts =
        [.. new[] { "lighthouse", "clock-tower", "seagull", "gloves", "bread", "sailboat" }.Select((sign, number) => Cut($"cut {number}", sign))];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } =
        cuts.Select((_, number) => number).ToDictionary(number => $"{number}", number => When(notice =>
        {
            notice.IsOn = false;        // or it would be gone
            for (var i = 0; i < notice.Sheets.Count; i++)
                notice.Sheets[i].SelfShown = i == number;
        }));

    protected override void Build(SceneObject page, TownNotice notice)
    {
        var field = Window(page, 920, 480, "Notice", isPaper: true).Field!;
        for (var i = 0; i < cuts.Length; i++)
        {
            var sheet = field.Row(36, new(56, 56, 56, 64));
            sheet.Hide();
            var cut = sheet.Put<Image>("cut").Sized(Side, Side);
            cut.Picture = Use(cuts[i]);
            sheet.Write($"Notice_{i}", TextStyles.Heading.At(36).Shrinking(0.6f) with { WrapsFirst = true }, Palette.Ink).Sized(300, Side).Sharing();
            notice.Sheets.Add(sheet);
        }
        notice.Time = field.ProgressBar().At(BrindleCove.Game.Interface.Side.Bottom, 0, 26, 700, 16);
    }

    /// <summary>A small woodcut.</summary>
    private static Painting Cut(string name, string sign) => Cutout.Of(name, Side, Side, p =>
    {
        var frame = new SKRect(12, 12, Side - 12, Side - 12);
        using (var line = Paths.Box(frame, 6))
            p.Line(line, ink.Fade(0.8f), 4);
        using (p.Inside(SKRect.Inflate(frame, -8, -8)))
            for (var y = 24; y < Side - 16; y += 9)
                p.Line(0, y, Side, y + (y * 37 % 5) - 2, ink.Fade(0.14f + 0.2f * y / Side), 2.4f);
        p.Print($"game-icons:{sign}", Side / 2f, Side / 2f + 2, 216, new SKColor(238, 218, 176));
        p.Print($"game-icons:{sign}", Side / 2f, Side / 2f, 204, ink);
    }, brightness: 1);
}
