using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Adverts;

/// <summary>A newsreel of the town, in one picture and one sentence. A player sees it instead of an advert.</summary>
public sealed class NoticeScene : PageScene<TownNotice>
{
    private const int CutSize = 270, Width = 960, Height = 520, Edge = 44;

    private static readonly SKColor light = new(238, 224, 194), dark = new(26, 21, 26);

    private static readonly Painting[] cuts =
        [.. new[] { "lighthouse", "clock-tower", "seagull", "gloves", "bread", "sailboat" }.Select((sign, number) => Cut($"cut {number}", sign))];

    private static readonly Painting bareBoard = Cut("cut none", "hourglass");

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } =
        Enumerable.Range(0, cuts.Length + 1).ToDictionary(number => number < cuts.Length ? $"{number}" : "all read", number => When(notice =>
        {
            notice.IsOn = number == cuts.Length;        // or it would be gone
            for (var i = 0; i < notice.Sheets.Count; i++)
                notice.Sheets[i].SelfShown = i == number;
            if (number == cuts.Length)
                notice.ShowEmpty();
        }));

    /// <summary>A strip of old film.</summary>
    private static Painting Film { get; } = Cutout.Of("film", Width - Edge, Height - Edge, p =>
    {
        var strip = new SKRect(0, 0, Width - Edge, Height - Edge);
        p.Fill(strip, dark);
        for (var x = 14f; x < strip.Right - 20; x += 46)
            foreach (var y in new[] { 10f, strip.Bottom - 32 })
                p.Fill(new SKRect(x, y, x + 26, y + 22), light.Fade(0.82f), 6);
        var picture = new SKRect(14, 46, strip.Right - 14, strip.Bottom - 46);
        p.Blend(picture, new(62, 54, 56), new(40, 34, 40));
        using (p.Inside(picture))
        {
            p.Glow(picture.MidX, picture.MidY, 420, light, 0.16f);
            for (var i = 0; i < 9; i++)
                p.Line(picture.Left + 37 + i * i * 11.7f, picture.Top + i * 31 % 90, picture.Left + 39 + i * i * 11.7f, picture.Bottom - i * 47 % 130, light.Fade(0.1f), 1.6f);
        }
        foreach (var (inwards, width) in new[] { (12f, 3f), (20, 1.4f) })
            using (var line = Paths.Box(SKRect.Inflate(picture, -inwards, -inwards), 10))
                p.Line(line, light.Fade(0.6f), width);
    }, brightness: 1);

    protected override void Build(SceneObject page, TownNotice notice)
    {
        var field = Window(page, Width, Height, "Notice").Field!;
        var film = field.Put<Image>("film").Filling();
        (film.Picture, film.TakesHits) = (Use(Film), false);
        notice.Light = field.Put<Group>("light").Filling();
        for (var i = 0; i < cuts.Length; i++)
            notice.Sheets.Add(Sheet(notice.Light.Object, cuts[i], $"Notice_{i}"));
        notice.Empty = Sheet(notice.Light.Object, bareBoard, "");
        notice.EmptyText = notice.Empty.GetBelow<Label>(includeHidden: true);
        notice.Time = field.ProgressBar(hue: Palette.Paper500).At(Side.Bottom, 0, 82, 760, 10);
    }

    private SceneObject Sheet(SceneObject light, Painting picture, string text)
    {
        var sheet = light.Row(32, new(56, 76, 64, 76));
        sheet.Hide();
        var cut = sheet.Put<Image>("cut").Sized(CutSize, CutSize);
        cut.Picture = Use(picture);
        sheet.Write(text, TextStyles.Heading.At(36).Shrinking(0.6f) with { WrapsFirst = true }, Palette.Paper100).Sized(300, CutSize).Sharing();
        return sheet;
    }

    private static Painting Cut(string name, string sign) => Cutout.Of(name, CutSize, CutSize, p =>
    {
        const float middle = CutSize / 2f;
        p.Glow(middle, middle, middle, light, 0.2f);
        p.Print($"game-icons:{sign}", middle + 3, middle + 4, 220, dark);
        p.Print($"game-icons:{sign}", middle, middle, 220, light);
    }, brightness: 1);
}
