/*
 * Builds seven sample pages on one canvas over the study painting, and offers a state for each
 * that brings it into view. A state and its page are tied together only by the object's name,
 * which the builders set and the states search for. Build makes all pages at once, and a state
 * merely shows one of them. The texts are written out in their own languages and not as keys, so
 * that length and direction can be judged directly.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Study;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Interface;

/// <summary>Pages made of the interface's parts, to see how they stand in any window and language.</summary>
public sealed class PageSheet : SceneDesign
{
    /// <summary>
    /// Each entry must be the name of an object made in Build. One without a page goes unnoticed
    /// while the scene is built, and fails only when its state is asked for.
    /// </summary>
    private static readonly string[] pages = ["settings", "question", "long question", "arabic question", "speech", "choices", "menu"];

    public override string Name => "Interface/Pages";

    /// <summary>
    /// The search runs when a state is chosen, not when the dictionary is made. It has to include
    /// hidden objects, since pages such as the speech and the menu are hidden until then.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = pages.ToDictionary(
        page => page, page => (Action<Scene>)(scene => scene.Host.Scenes.FindNamed(page, scene, includeHidden: true)!.Show()));

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        var room = Root("room").Add<Sprite>();
        (room.Picture, room.Order) = (Use(StudyPaintings.Background), -1);
        Root("around").Surround();
        var canvas = Page("canvas");
        Settings(canvas);
        // The same question comes three times: in English, in German with longer words on the
        // buttons, and in Arabic, which runs from right to left.
        Question(canvas, "question", "Leave the level?", "Only 30% is left to find. Your place is kept, and you can go on from here at any time.", "Leave", "Keep playing");
        Question(canvas, "long question", "Möchtest du das Level verlassen?",
            "Es fehlen nur noch 30 %. Dein Spielstand bleibt erhalten, und du kannst jederzeit genau hier weitermachen.", "Level verlassen", "Untersuchung fortsetzen");
        Question(canvas, "arabic question", "هل تريد مغادرة المستوى؟",
            "لم يبق سوى 30٪. سيُحفظ تقدمك ويمكنك المتابعة من هنا في أي وقت.", "مغادرة", "متابعة اللعب");
        Speech(canvas);
        Choices(canvas);
        Menu(canvas);
    }

    private static void Settings(SceneObject canvas)
    {
        var panel = canvas.PopUp(1060, 780, "Settings", closes: true);
        // The name goes on Whole and not on the Field inside it, so that the state finds and shows
        // the entire pop-up.
        panel.Whole!.Name = "settings";
        var rows = panel.Field!.Column(16, new(56, 64, 56, 48));
        rows.SliderRow(Signs.Music, "Music", 0.7f);
        rows.SliderRow(Signs.Sound, "Sounds", 0.85f);
        rows.SliderRow(Signs.Candle, "Brightness", 0.6f);
        rows.Rule();
        rows.SwitchRow(Signs.Chat, "Voices", true);
        rows.SwitchRow(Signs.Lantern, "Ask before a hint");
        rows.Rule();
        // Six buttons in three columns make two lines, with the dangerous one at the end of the
        // second.
        var buttons = rows.Table(76, columns: 3);
        buttons.Button("Levels", Signs.Map, size: 25);
        buttons.Button("Home", Signs.House, size: 25);
        buttons.Button("Store", Signs.Bag, size: 25);
        buttons.Button("Community", Signs.Friends, size: 25);
        buttons.Button("Load again", Signs.Cloud, size: 25);
        buttons.Button("Start over", Signs.Again, Plate.Danger, size: 25);
    }

    /// <summary>
    /// The name is separate from the title because the titles differ by language, while the states
    /// need a fixed name to search for.
    /// </summary>
    private static void Question(SceneObject canvas, string name, string title, string text, string leave, string stay)
    {
        var question = canvas.Question(title, text, leave, stay);
        question.Object.Name = name;
        // The 0.7 and the 70% are fixed here and fit the 30% that the callers' texts speak of, so
        // the three have to be changed together.
        question.Middle!.ProgressBar(0.7f).Sized(456, 24);
        question.Middle!.Write("70%", TextStyles.Figure).Sized(64, 32);
    }

    private static void Speech(SceneObject canvas)
    {
        var speech = canvas.Speech("Next", "Back", "Skip");
        speech.Object.Name = "speech";
        speech.Say("The clock on the mantelpiece stopped at nine minutes past four. So did every other clock in this house. " +
            "Somebody wants us to look at the time, and not at the desk.", "Inspector Hale");
        // Hidden only after Say, so the words are already in place when the state shows the page.
        speech.Object.Hide();
    }

    private static void Choices(SceneObject canvas)
    {
        var panel = canvas.PopUp(1584, 776, "Language");
        panel.Whole!.Name = "choices";
        // Fourteen languages in five columns give three lines, the last with four cells; a
        // sixteenth name would start a fourth line.
        var cells = panel.Field!.Column(0, new(48, 72, 48, 48)).Table(84, columns: 5, spacing: 20);
        foreach (var name in new[] { "English", "Français", "Deutsch", "Ελληνικά", "Italiano", "Polski", "Русский", "Türkçe", "简体中文", "日本語", "한국어", "Tiếng Việt", "ไทย", "Bahasa Indonesia" })
            cells.Cell(name);
    }

    private static void Menu(SceneObject canvas)
    {
        // Named as it is created, unlike the pop-ups, which get their names afterwards. All that
        // follows hangs on this object, so the single Hide at the end takes the whole menu away.
        var page = canvas.AddChild("menu");
        page.AddBox().Stretch();
        page.Write("Brindle", TextStyles.Display.At(124)).At(Side.TopStart, 96, 80, 700, 150);
        page.Write("Cove", TextStyles.Display.At(124)).At(Side.TopStart, 226, 188, 700, 150);
        page.Button("Continue", plate: Plate.Main, note: "The Clockmaker's Study, level 12", size: 38).At(Side.TopStart, 96, 372, 480, 112);
        // The buttons keep 32 between them: Continue ends at 372 + 112 = 484 and this one begins
        // at 516, ends at 596, and the next begins at 628.
        page.Button("Chapters", Signs.Book).At(Side.TopStart, 96, 516, 480, 80);
        page.Button("Mini-games", Signs.Puzzle).At(Side.TopStart, 96, 628, 480, 80);
        page.Button("Store", Signs.Bag).At(Side.TopStart, 96, 740, 480, 80);
        page.RoundButton(Things.Gift, "Daily gift", Colour.Hex("#5A2A48")).At(Side.BottomStart, 98, 92, 108, 108).Badge(1);
        page.RoundButton(Things.Pig, "Piggy bank", Colour.Hex("#5A2A48")).At(Side.BottomStart, 256, 92, 108, 108);
        page.RoundButton(Signs.Trophy, "Ranking").At(Side.BottomEnd, 72, 92, 88, 88);
        page.RoundButton(Signs.News, "News").At(Side.BottomEnd, 212, 92, 88, 88).Badge(12);
        // The inset of 152 leaves room for the cog, which takes 48 to 128 from the same edge, and
        // 24 more between the two.
        var wallet = page.Row(16, align: Align.End).At(Side.TopEnd, 152, 48, 900, 56);
        wallet.Chip(Things.Coin, 1250, hasPlus: true);
        wallet.Chip(Things.Bulb, 8);
        wallet.Chip(Things.Key, 4);
        page.RoundButton(Signs.Cog).At(Side.TopEnd, 48, 36, 80, 80);
        page.Caption("The cabinet is locked. Its key must be somewhere in this room.");
        page.Hide();
    }
}
