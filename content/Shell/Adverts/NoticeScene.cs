/*
 * Builds a small cinema: a film strip as the background, and over it one hidden sheet for each
 * entry of films, with a clipped picture above and the sentence below. An entry places its shadows
 * through Stands, which gives them no movement, and Goes, which adds a NewsActor with its path and
 * times. Both get their picture through Shadow, from a cache shared by all scenes of this type.
 * TownNotice receives the sheets, the light, the time bar and a separate sheet for when all is
 * read.
 */
using System.Collections.Concurrent;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Adverts;

/// <summary>The newsreels of the town: each a few shadows that move, and a sentence. A player sees one instead of an advert.</summary>
public sealed class NoticeScene : PageScene<TownNotice>
{
    /// <summary>
    /// Ground is counted from the middle of the film, upwards being positive: the film is 330 high,
    /// so -96 lies 69 above its lower edge (165 - 96).
    /// </summary>
    private const int Width = 960, Height = 640, Edge = 44, Ground = -96;

    private static readonly SKColor light = new(238, 224, 194), dark = new(26, 21, 26);

    /// <summary>
    /// Keyed by sign and size, because the size is part of the painting: the seagull at 190 has one
    /// entry, used by two actors.
    /// </summary>
    private static readonly ConcurrentDictionary<(string Sign, int Size), Painting> shadows = [];

    /// <summary>What happens while each sentence is read.</summary>
    private static readonly Action<SceneObject, NoticeScene>[] films =
    [
        static (film, scene) =>
        {
            scene.Stands(film, "lighthouse", 300, 210, 0);
            // The walk ends at 0.2 + 2.6 = 2.8; the hop starts at 2.9, a little further on.
            scene.Goes(film, "walk", 110, (-420, Ground), (120, Ground), 0.2f, 2.6f, leaves: true);
            scene.Goes(film, "foot-trip", 120, (140, Ground), (190, Ground - 10), 2.9f, 0.4f, hop: 30);
        },
        static (film, scene) =>
        {
            scene.Stands(film, "clock-tower", 300, 0, 0);
            scene.Goes(film, "run", 110, (-430, Ground), (430, Ground), 0.2f, 1.4f, leaves: true);
            scene.Goes(film, "sniffing-dog", 90, (-430, Ground - 10), (330, Ground - 10), 1.4f, 3.2f);
        },
        static (film, scene) =>
        {
            // Equal ends keep the sandwich in place until 1.6, when the gull arrives too (0.3 +
            // 1.3). A second pair takes over at 1.7 with the same times, so that both fly off
            // together.
            scene.Goes(film, "sandwich", 110, (0, Ground), (0, Ground), 0, 1.6f, leaves: true);
            scene.Goes(film, "seagull", 190, (-430, 100), (0, -50), 0.3f, 1.3f, hop: -30, leaves: true);
            scene.Goes(film, "seagull", 190, (0, -50), (400, 130), 1.7f, 1.6f);
            scene.Goes(film, "sandwich", 110, (10, Ground), (410, 50), 1.7f, 1.6f);
        },
        static (film, scene) =>
        {
            // The gloves come down at -220, 0 and 220, starting at 0.3, 1.1 and 1.9. At 260 they
            // are above the film's upper edge, 165, so the ClipArea of the sheet hides them at
            // first.
            for (var i = 0; i < 3; i++)
                scene.Goes(film, "cooking-glove", 130, (-220 + 220 * i, 260), (-220 + 220 * i, -20), 0.3f + 0.8f * i, 0.6f, hop: 40);
        },
        static (film, scene) =>
        {
            for (var i = 0; i < 3; i++)
                scene.Goes(film, "bread", 130, (-330, Ground), (-190 + 170 * i, Ground + 10), 0.3f + 0.6f * i, 0.8f, hop: 150);
            scene.Goes(film, "sitting-dog", 170, (440, Ground + 20), (320, Ground + 20), 2.8f, 0.9f);
        },
        static (film, scene) =>
        {
            scene.Goes(film, "sailboat", 220, (-120, -20), (420, -20), 0.8f, 3.6f);
            scene.Goes(film, "run", 110, (-440, Ground), (-210, Ground), 2, 1.2f, hop: 12);
            scene.Stands(film, "waves", 260, -40, Ground - 20);
            scene.Stands(film, "waves", 260, 220, Ground - 20);
        },
    ];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } =
        Enumerable.Range(0, films.Length + 1).ToDictionary(number => number < films.Length ? $"{number}" : "all read", number => When(notice =>
        {
            notice.IsOn = number == films.Length;        // or it would be gone
            // For the last number no index matches, so every sheet is hidden before ShowEmpty.
            for (var i = 0; i < notice.Sheets.Count; i++)
                notice.Sheets[i].SelfShown = i == number;
            if (number == films.Length)
                notice.ShowEmpty();
        }));

    /// <summary>A strip of old film.</summary>
    private static Painting Film { get; } = Cutout.Of("film", Width - Edge, Height - Edge, p =>
    {
        var strip = new SKRect(0, 0, Width - Edge, Height - Edge);
        p.Fill(strip, dark);
        // Holes are 26 wide with 20 between them; on this strip of 916 the last starts at 888 and
        // ends at 914, just inside.
        for (var x = 14f; x < strip.Right - 20; x += 46)
            foreach (var y in new[] { 10f, strip.Bottom - 32 })
                p.Fill(new SKRect(x, y, x + 26, y + 22), light.Fade(0.82f), 6);
        var picture = new SKRect(14, 46, strip.Right - 14, strip.Bottom - 46);
        p.Blend(picture, new(62, 54, 56), new(40, 34, 40));
        using (p.Inside(picture))
        {
            p.Glow(picture.MidX, picture.MidY, 420, light, 0.16f);
            // Squaring i spreads the scratches unevenly, at 37, 48.7, 83.8 and so on up to 785.8,
            // and the remainders vary their ends, yet each run draws the same ones.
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
        // Sheet hangs its objects under Light, so this has to be set before the loop.
        notice.Light = field.Put<Group>("light").Filling();
        for (var i = 0; i < films.Length; i++)
            films[i](Sheet(notice, $"Notice_{i}").Film, this);
        (notice.Empty, notice.EmptyText, var board) = Sheet(notice, "");
        Stands(board, "hourglass", 240, 0, 0);
        // Sheet has added the empty sheet to the list like the others. With it taken out, an index
        // in Sheets is again that of the film and of its Notice_ key.
        notice.Sheets.Remove(notice.Empty);
        notice.Time = field.ProgressBar(hue: Palette.Paper500).At(Side.Bottom, 0, 82, 760, 10);
    }

    private static (SceneObject Whole, Label Text, SceneObject Film) Sheet(TownNotice notice, string text)
    {
        var sheet = notice.Light!.Object.AddChild("sheet").Filling();
        sheet.Hide();
        notice.Sheets.Add(sheet);
        var film = sheet.AddChild("film").At(Side.Top, 0, 48, 840, 330);
        film.Add<ClipArea>();
        return (sheet, sheet.Write(text, TextStyles.Heading.At(34).Centred().Shrinking(0.6f) with { WrapsFirst = true }, Palette.Paper100).At(Side.Bottom, 0, 110, 780, 100), film);
    }

    private void Stands(SceneObject film, string sign, int size, float x, float y) => Shadow(film, sign, size).At(Side.Middle, x, y, size, size);

    private void Goes(SceneObject film, string sign, int size, (float X, float Y) from, (float X, float Y) to, float begins, float takes, float hop = 0, bool leaves = false)
    {
        var actor = Shadow(film, sign, size).At(Side.Middle, from.X, from.Y, size, size).Object.Add<NewsActor>();
        (actor.From, actor.To) = (new(from.X, from.Y), new(to.X, to.Y));
        (actor.Begins, actor.Takes, actor.Hop, actor.Leaves) = (begins, takes, hop, leaves);
    }

    private Image Shadow(SceneObject film, string sign, int size)
    {
        var shadow = film.Put<Image>(sign);
        (shadow.Picture, shadow.TakesHits) = (Use(Print(sign, size)), false);
        return shadow;
    }

    private static Painting Print(string sign, int size) => shadows.GetOrAdd((sign, size), static shadow => Cutout.Of($"{shadow.Sign} {shadow.Size}", shadow.Size, shadow.Size, p =>
    {
        // The sign takes 86 of every 100, which leaves 7 free on each side for the dark print, set
        // off by 3 and 4.
        var (middle, width) = (shadow.Size / 2f, shadow.Size * 0.86f);
        p.Print($"game-icons:{shadow.Sign}", middle + 3, middle + 4, width, dark);
        p.Print($"game-icons:{shadow.Sign}", middle, middle, width, light);
    }, brightness: 1));
}
