using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Loading;

/// <summary>The page that stands between the player and a level.</summary>
public sealed class LoadingTemplate : SceneDesign
{
    private static readonly Painting Dark = new LoadingHall(isBright: false).Background("hall");
    private static readonly Painting Bright = new LoadingHall(isBright: true).Background("hall in light");

    public override string Name => LoadingPage.Template;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["half"] = scene =>
        {
            var page = PageIn(scene);
            page.Share = 0.64f;
            page.ShowSize(0.64f, 128 << 20);
        },
        ["being made"] = scene =>
        {
            var page = PageIn(scene);
            page.Share = 0.3f;
            page.ShowMinutes(3);
        },
        ["offline"] = scene => PageIn(scene).SayWhyNot(DownloadEnd.Failed),
        ["full disk"] = scene => PageIn(scene).SayWhyNot(DownloadEnd.NoRoom),
        ["older game"] = scene => PageIn(scene).SayWhyNot(DownloadEnd.TooNew),
        ["half installed"] = scene => PageIn(scene).SayIncomplete(),
    };

    private static LoadingPage PageIn(Scene scene)
    {
        var page = scene.Host.Scenes.Find<LoadingPage>()!;
        page.IsOn = false;      // or the bar would run
        page.Announce("The Clockmaker's Study", "Level 12");
        return page;
    }

    protected override void Build()
    {
        var root = Root("loading").LyingOver(Over.Loading);
        var page = root.Add<LoadingPage>();
        root.Surround();
        root.Put<Image>("cover").Filling().Opacity = 0;     // nothing below can be touched
        var room = Picture(root, Dark);
        page.Light = Picture(room, Bright).Add<Group>();

        page.Title = room.Write("", TextStyles.PageTitle.At(60).Centred().Shrinking(0.6f)).At(Side.Bottom, 0, 200, 1500, 92);
        page.Subtitle = room.Write("", TextStyles.Button.At(28).Centred(), Palette.Moon).At(Side.Bottom, 0, 166, 900, 44);
        page.Bar = room.ProgressBar().At(Side.Bottom, 0, 114, 900, 32);
        page.Percent = room.Write("", TextStyles.Figure.At(30)).At(Side.Bottom, 574, 108, 200, 44);
        page.Megabytes = room.Write("", TextStyles.Note.AtEnd(), Palette.Paper300).At(Side.Bottom, -624, 108, 300, 44);
        page.Tip = room.Write("", TextStyles.Note.At(24).Centred(), Palette.Paper300).At(Side.Bottom, 0, 30, 1500, 68).Object;
        page.Tip.Add<RandomLoadingText>().loadingLocalizedText = page.Tip.Add<LocalizeText>();
        var trouble = room.Row(24, align: Align.Center).At(Side.Bottom, 0, 18, 1600, 80);
        page.wifi = trouble.Symbol(Signs.Unplugged, Palette.Ember).Sized(52, 52).Object;
        page.Word = trouble.Write("", TextStyles.Body).Sized(500, 80).Fitting(widest: 1040);
        page.RefreshButton = trouble.Button("Loading_Again", Signs.Again, Plate.Main).Sized(320, 76);
        foreach (var part in trouble.Children)
            part.Hide();
        page.HomeButton = root.RoundButton(Signs.House).At(Side.TopStart, 48, 36, 80, 80).GoingBack();
        root.Localized();
    }

    private SceneObject Picture(SceneObject parent, Painting painting)
    {
        var image = parent.Put<Image>(painting.Name).At(Side.Middle, 0, 0, painting.Width, painting.Height);
        image.Picture = Use(painting);
        return image.Object;
    }
}
