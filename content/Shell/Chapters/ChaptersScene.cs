/*
 * Builds the hub page and hands its parts to MainMenuUpdated and to the smaller components on it.
 * Build first adds the toy menu, as both halves of the page use it. Current then makes the desk on
 * the left, Groups the scrolling list with the toy shelf, a row of controls and a group of cards
 * for each genre, and Story the pop-up for one chapter. Many texts are empty here, because only
 * the components that receive them know the words. The states drive the finished hub, some after
 * changing saved data or limits.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.EarnedCoins;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Chapters;

/// <summary>The hub of all chapters: where the player is on the left, everything else on the right.</summary>
public sealed class ChaptersScene : PageScene<MainMenuUpdated>
{
    private const float Top = 152, Edge = 48, DeskWidth = 552, CardHeight = 276;

    /// <summary>
    /// The order here is the order of the groups on the page. A chapter whose genre is missing from
    /// this list gets no card.
    /// </summary>
    private static readonly ChaperCategory[] genres =
    [
        ChaperCategory.Detective, ChaperCategory.Adventure, ChaperCategory.Mystery, ChaperCategory.Thriller, ChaperCategory.Fantacy,
        ChaperCategory.ScienceFiction, ChaperCategory.Historical,
    ];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["all done"] = _ => ShellParts.CatchUp(),
        ["toy"] = When(hub => hub.Toys!.MiniGameClicked(hub.Toys.MiniGameButtons[10])),
        ["toy with a clock"] = When(hub =>
        {
            // The record is added before the click, so that it is there when the toy opens.
            DataManager.Instance.gameData.miniGames.Add(new() { minigameName = MiniGameType.MiniGameName.FixHex });
            hub.Toys!.MiniGameClicked(hub.Toys.MiniGameButtons.First(place => place.Game.Records is not null));
        }),
        ["toys with limits"] = When(hub =>
        {
            Deployment.Current.LifeToys = Deployment.Current.TimedToys = [1];
            hub.Toys!.Limits!.Show();
        }),
        ["story"] = When(hub => hub.NewOpenPellLevelSelectionPage(EnumLevelCategory.Pell1)),
        ["rated"] = When(hub =>
        {
            hub.NewOpenPellLevelSelectionPage(EnumLevelCategory.Pell1);
            // Written after the page is opened, so that the opening cannot overwrite it.
            hub.StoryTelling!.ST_RatingText!.Text = "4.5";
            hub.StoryTelling.ratingObj!.Show();
        }),
    };

    protected override void Build(SceneObject page, MainMenuUpdated hub)
    {
        page.Head("Chapters_Title", Signs.House);
        // Current and Groups read hub.Toys, so it has to exist before they run.
        hub.Toys = page.Add<EarnedCoinsMainMenu>();
        Current(page, hub);
        Groups(page, hub);
        hub.StoryTelling = Story(page);
    }

    private static void Current(SceneObject page, MainMenuUpdated hub)
    {
        var frame = page.Panel(DeskWidth, 868).At(Side.TopStart, Edge, Top, DeskWidth, 868).Field!;
        // The column is handed over as one object to hide, while the banner is built on the frame,
        // not in the column, and so can be in view without it.
        var rows = hub.Toys!.ObjectsToHide = frame.Column(14, new(20, 20, 20, 28));
        hub.Toys.Banner = ToyCupboard.Banner(frame, hub.Toys);
        hub.StoryButton = rows.Slot("cover").Sized(Cover.Width, 290);
        hub.CurrentChapterImg = hub.StoryButton.Object.Require<Feel>().Face!.FramedCover(290).Filling();
        hub.WhereText = rows.Write("", TextStyles.Label, Palette.Moon).Sized(440, 30).Object.Add<LocalizeText>();
        hub.CurrentChapterText = rows.Words(TextStyles.Heading.Shrinking(0.68f) with { LineSpacing = 1.15f }, 66);
        hub.CurrentStoryText = rows.Words(TextStyles.Note.Shrinking(0.87f) with { WrapsFirst = true }, 92);
        hub.CurrentStoryText.Object.Sharing();
        var progress = rows.Row(20).Sized(440, 32);
        hub.progressImg = progress.ProgressBar().Sharing();
        hub.progressText = progress.Write("", TextStyles.Figure.AtEnd()).Sized(84, 32);
        hub.SoonText = rows.Write("Menu_Soon", TextStyles.Note.Shrinking(0.8f), Palette.Moon).Sized(440, 30).Object;
        hub.LevelsButton = rows.Button("1", plate: Plate.Main, size: 34).Sized(440, 92);
        hub.LevelsText = hub.LevelsButton.Object.GetBelow<ButtonFace>(includeHidden: true)!.Text;
        hub.Continue = rows.Button("Chapters_All", Signs.Map).Sized(440, 72);
    }

    private void Groups(SceneObject page, MainMenuUpdated hub)
    {
        const float left = Edge + DeskWidth + 32, right = 32;
        var area = page.AddChild("groups");
        // With left 632 and right 32 the box is 664 narrower than the page and shifted by 300,
        // which leaves 332 + 300 = 632 on the left and 332 - 300 = 32 on the right. The height
        // works alike: 152 less, moved down by 76, keeps the lower edge on that of the page.
        var box = area.AddBox().Stretch();
        (box.SizeDelta, box.Offset) = (new(-left - right, -Top), new((left - right) / 2, -Top / 2));
        var view = area.ScrollingColumn(28, new(8, 0, 44, 48));
        // The bar is anchored to the page's right edge over its full height. Being 200 shorter and
        // shifted by -52, it leaves 152 free above and 48 below; its middle is 39 from the edge,
        // so it covers 32 to 46.
        var bar = page.BarFor(view).Object.AddBox();
        (bar.AnchorMin, bar.AnchorMax, bar.SizeDelta, bar.Offset) = (new(1, 0), Vector2.One, new(14, -Top - Edge), new(-right - 7, (Edge - Top) / 2));
        ToyCupboard.Shelf(view.Content!, hub.Toys!, Use, Use(ToySounds.Chime));
        var door = view.Content!.Row(20).Sized(600, 64);
        hub.ComingButton = door.Button("Chapters_Coming", Signs.Book, Plate.Least, size: 26).Sized(420, 60);
        door.AddChild("gap").Sized(20, 60).Sharing();
        foreach (var genre in genres)
            hub.Groups.Add(Group(view.Content!, genre));
        // Four empty options, because LocalizedDropdown gets four keys for them; keep the two
        // counts equal. The choice belongs to the door row, so making it after the groups does not
        // move it below them.
        hub.sortDropdown = door.Choice([.. Enumerable.Repeat("", 4)]).Sized(290, 56);
        hub.sortDropdown.Object.Add<LocalizedDropdown>().LocalizationKeys = ["Pell_C_B349", "Pell_C_B348", "Pell_C_B347", "Pell_C_B350"];
    }

    private CategoryLevelCompleteData Group(SceneObject list, ChaperCategory genre)
    {
        var rows = list.Column(10);
        rows.Require<Stack>().FitsLength = true;
        var group = rows.Add<CategoryLevelCompleteData>();
        var head = rows.Row(20).Sized(600, 60);
        // The text key is made from the name in the enum, spelling included: Fantacy asks for
        // Chapters_Fantacy. Renaming a genre changes its key.
        head.Write($"Chapters_{genre}", TextStyles.Heading).Sized(200, 60).Fitting();
        group.CompletedLevelsText = head.Write("", TextStyles.Figure.At(22), Palette.Moon).Sized(100, 60).Sharing();
        var table = rows.Table(CardHeight, cellWidth: 270);
        foreach (var chapter in ChapterTable.All.Where(chapter => chapter.Genre == genre))
            group.Cards.Add(Card(table, chapter));
        return group;
    }

    private ChapterCard Card(SceneObject table, ChapterInfo chapter)
    {
        // Covers.All is indexed by the number of the category, so it needs the right entry there
        // for each chapter in the table.
        var button = table.Card(chapter.Title, Use(Covers.All[(int)chapter.Category]));
        var face = button.Object.Require<Feel>().Face!;
        var card = button.Object.Add<ChapterCard>();
        (card.Chapter, card.Button, card.Cover) = (chapter.Category, button, face.Child("picture")!.Require<Image>());
        card.Difficulty = face.Row().At(Side.TopStart, 18, 18, 200, 32).Difficulty();
        card.Bar = face.ProgressBar().At(Side.BottomStart, 20, 20, 150, 16);
        card.Count = face.Write("", TextStyles.SmallFigure.AtEnd()).At(Side.BottomEnd, 20, 14, 230, 28);
        // The tick is a child of the badge, so DoneMark shows or hides both.
        var mark = face.Surface(Skins.Badge, Palette.Sage.Lit(-0.2f)).At(Side.TopEnd, 18, 18, 34, 34);
        mark.Object.Symbol(Signs.Tick, Palette.Brass100).Filling(7);
        card.DoneMark = mark.Object;
        return card;
    }

    private static StoryTellingPage Story(SceneObject page)
    {
        var panel = page.PopUp(1240, 616, "1", closes: true);
        var story = panel.Whole!.Add<StoryTellingPage>();
        (story.Panel, story.TitleText) = (panel, panel.Title!.Object.Add<LocalizeText>());
        var sides = panel.Field!.Row(44, new(48, 64, 48, 44), across: Align.Fill);

        var left = sides.Column(24).Sized(560, 500);
        story.ST_ChapterImg = left.FramedCover(Cover.Height);
        story.ST_DownloadProgress = left.ChapterDownload();

        var right = sides.Column(18).Sized(400, 500).Sharing();
        story.ST_EasyText = right.Row().Sized(400, 34).Difficulty();
        story.ST_OneLineStoryText = right.Words(TextStyles.Button.At(32).Shrinking(0.7f) with { WrapsFirst = true }, 160);
        story.ST_OneLineStoryText.Object.Sharing();
        var levels = right.Row(14).Sized(400, 52);
        levels.Symbol(Signs.Map, Palette.Brass100, Palette.Brass500).Sized(38, 38);
        story.ST_NumberOfLevelsText = levels.Write("", TextStyles.Figure).Sized(160, 52).Sharing();
        var awards = levels.Row(10).Sized(110, 52).Tells("Awards");
        awards.Symbol(Signs.Awards, Palette.Brass100, Palette.Brass500).Sized(38, 38);
        story.AwardsText = awards.Write("", TextStyles.Figure).Sized(60, 52);
        // Star and figure share one row, so the rating can be shown or hidden as a whole, as the
        // rated state does.
        story.ratingObj = levels.Row(10).Sized(120, 52);
        story.ratingObj.Thing(Things.Star).Sized(38, 38);
        story.ST_RatingText = story.ratingObj.Write("", TextStyles.Figure).Sized(70, 52);
        story.ST_PlayBtn = right.Button("Chapters_All", Signs.Map, Plate.Main, size: 34).Sized(400, 96);
        return story;
    }
}
