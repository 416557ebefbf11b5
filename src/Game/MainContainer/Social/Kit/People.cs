/*
 * Builds the controls that pages about other players and the main menu share, as extension methods
 * on the scene object that is to hold them. A method lays out child objects, adds the component
 * that runs them, hands it the parts through its public fields, and returns what the caller needs
 * for placing or wiring it. Larger controls use the smaller ones: PlayerList makes its template
 * with PlayerRow, which takes its picture from Avatar. Nothing is kept here between calls; filling
 * rows, counting what waits and changing texts is the work of the components.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes what pages about other players are built of.</summary>
public static class People
{
    /// <summary>
    /// Both the row template and the RowList take their height from here, so rows and the places
    /// they stand in change together.
    /// </summary>
    public const float RowHeight = 100;

    /// <summary>A player's picture.</summary>
    public static Avatar Avatar(this SceneObject parent, int number = 0)
    {
        var avatar = parent.Put<Avatar>("avatar").Sized(76, 76);
        avatar.Ground = avatar.Object.Surface(Skins.RoundButton);
        avatar.Emblem = avatar.Object.Symbol(Orvel_Kestrin.Avatar.All[0], Palette.Brass100, Palette.Brass300, 0.5f);
        // Anchors at 0.2 and 0.8 tie the emblem to the middle 60 percent of its ground, so it
        // follows when a caller sizes the picture anew, as PlayerStrip does with 72 and Contestant
        // with 140.
        var box = avatar.Emblem.Object.AddBox();
        (box.AnchorMin, box.AnchorMax) = (new(0.2f), new(0.8f));
        avatar.Number = number;
        return avatar;
    }

    /// <summary>All emblems, of which one is worn.</summary>
    public static AvatarChoice AvatarChoice(this SceneObject parent, int columns)
    {
        const float cell = 82, gap = 10;
        // Rounds up, so that a last line that isn't full still counts: 10 emblems in 4 columns
        // give 13 / 4 = 3 lines. The number of columns must be above zero.
        var lines = (Orvel_Kestrin.Avatar.All.Count + columns - 1) / columns;
        var table = parent.AddChild("emblems").Sized(columns * (cell + gap), lines * (cell + gap)).Table(cell, columns, spacing: gap);
        var choice = table.Add<AvatarChoice>();
        for (var i = 0; i < Orvel_Kestrin.Avatar.All.Count; i++)
        {
            // Buttons are added in the order of Avatar.All, so a button's index is the number of
            // its emblem. Only the object's name counts from 1.
            choice.Buttons.Add(table.Slot($"emblem {i + 1}"));
            choice.Buttons[i].Object.Require<Feel>().Face!.Avatar(i).At(Side.Middle, 0, 0, 66, 66);
        }
        return choice;
    }

    /// <summary>Players one below the other. Takes the room that its parent has left.</summary>
    /// <param name="hasFigures">Shows stars and finished levels.</param>
    /// <param name="buttons">What can be done with each player, as sign or text.</param>
    public static PlayerList PlayerList(this SceneObject parent, bool hasFigures = true, params string[] buttons)
    {
        var area = parent.AddChild("players").Sized(600, 400).Sharing();
        var list = area.Add<PlayerList>();
        var row = area.Row(12, across: Align.Fill);
        list.View = row.AddChild("window").Sized(600, 400).Sharing().ScrollingColumn(0);
        row.BarFor(list.View);
        var content = list.View.Content!;
        // The content's own Stack goes before the RowList comes, so that two layouts don't both
        // place the rows. PlayerList.LookAt reckons with the height and spacing set below, 110
        // from one row to the next.
        content.Remove(content.Require<Stack>());
        list.Rows = content.Add<RowList>();
        (list.Rows.RowHeight, list.Rows.Spacing) = (RowHeight, 10);
        // The template is a whole PlayerRow, because PlayerList requires that component on each
        // row it fills. It is hidden, being only a pattern.
        list.Rows.Template = area.PlayerRow(hasFigures, buttons).Object;
        list.Rows.Template.Hide();

        var middle = area.AddChild("note").At(Side.Middle, 0, 0, 900, 220);
        list.Waiting = middle.AddChild("waiting").At(Side.Middle, 0, 0, 130, 130);
        list.Note = middle.Write("", TextStyles.Body.At(30).Centred()).At(Side.Middle, 0, 40, 900, 120);
        list.Again = middle.Button("People_Again", Signs.Again).At(Side.Bottom, 0, 0, 320, 72);
        // Both start hidden. PlayerList.Say shows the note when it has a sentence, and Fail shows
        // the button when there are no rows to keep.
        list.Note.Object.Hide();
        list.Again.Object.Hide();
        return list;
    }

    /// <summary>Tabs for how far a list looks.</summary>
    public static PlaceTabs PlaceTabs(this SceneObject parent)
    {
        // The order must be that of Reach, from World at 0 to City at 3: PlaceTabs casts the
        // selected index to it and finds its buttons by it. The last three names give way to the
        // player's own places where these are known.
        var tabs = parent.Tabs("Reach_World", "Pell_C_B335", "Pell_C_B364", "Pell_C_B365");
        var places = tabs.Object.Add<PlaceTabs>();
        places.Tabs = tabs;
        return places;
    }

    /// <summary>A line to look for a name.</summary>
    public static TextField SearchField(this SceneObject parent, string hint = "People_Search")
    {
        var field = parent.Field(hint, maxLength: 40);
        var window = field.Object.GetBelow<ClipArea>()!.Object.AddBox();
        (window.SizeDelta, window.Offset) = (new(-76, 0), new(-20, 0));     // what is written ends before the lens
        var end = field.Object.Add<SearchEnd>();
        end.Field = field;
        // Lens and clear button share one spot: 16 + 30 / 2 and 10 + 40 / 2 put their middles 31
        // and 30 from the end. SearchEnd is given both.
        end.Lens = field.Object.Symbol(Signs.Lens, Palette.Brass300).At(Side.End, 16, 0, 30, 30).Object;
        end.Clear = field.Object.RoundButton(Signs.Close).At(Side.End, 10, 0, 40, 40);
        return field;
    }

    /// <summary>The tabs of the book about other players.</summary>
    /// <param name="scene">Name of the page that they stand on.</param>
    public static SectionTabs SectionTabs(this SceneObject parent, string scene)
    {
        var tabs = parent.Tabs([.. Section.All.Select(section => section.Name)]);
        // Tabs stand in the order of Section.All, so the index of the scene is that of its tab.
        // The scene must be one of them, as IndexOf gives -1 for any other.
        tabs.Selected = Section.All.Select(section => section.Scene).ToList().IndexOf(scene);
        var leaves = tabs.Object.Add<SectionTabs>();
        leaves.Tabs = tabs;
        foreach (var button in tabs.Buttons)
            leaves.Counts.Add(button.Object.Badge(0).At(Side.TopEnd, 8, 4, 34, 34));
        return leaves;
    }

    /// <summary>Several parts of one leaf, of which one is open, beside their names.</summary>
    public static (Tabs Parts, SceneObject Rail) Parts(this SceneObject rows, params string[] names)
    {
        const float width = 262, height = 84, gap = 10;
        var leaf = rows.Row(28, across: Align.Fill).Sized(600, 600).Sharing();
        var rail = leaf.Column(14, new(0, 6, 0, 0)).Sized(width, 600);
        // One gap fewer than there are names: three make 3 * 94 - 10 = 272. The tabs have a column
        // of their own within the rail, so what a caller adds to the rail comes below them.
        var column = rail.Column(gap).Sized(width, names.Length * (height + gap) - gap);
        var parts = column.Add<Tabs>();
        var area = leaf.AddChild("parts").Sized(600, 600).Sharing();
        foreach (var name in names)
        {
            var button = column.Slot($"part {name}").Sized(width, height).Sounding(Sounds.PageTurn);
            var face = button.Object.Require<Feel>().Face!;
            face.Require<Skin>().Kind = Skins.Cell;
            face.Write(name, TextStyles.Body.At(27).Centred().Shrinking(0.7f) with { Weight = 600 }).Filling(12);
            // Button and page are added in the same round, so that the same index in both lists
            // means the same part.
            parts.Buttons.Add(button);
            parts.Pages.Add(area.Column(16));
            parts.Pages[^1].SelfShown = parts.Pages.Count == 1;     // the others ask the service when they are wanted
        }
        return (parts, rail);
    }

    /// <summary>Where a page says what came of something.</summary>
    public static PassingNote PassingNote(this SceneObject parent)
    {
        var text = parent.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300);
        var note = text.Object.Add<PassingNote>();
        // Say and Clear write to this label unchecked, and Clear also runs when the note is
        // disabled, so it must be set before either.
        note.Text = text;
        return note;
    }

    /// <summary>One of two players who are compared.</summary>
    public static Contestant Contestant(this SceneObject parent)
    {
        var side = parent.Column(8, align: Align.Center, across: Align.Center).Sized(320, 330);
        var contestant = side.Add<Contestant>();
        var medal = side.AddChild("medal").Sized(150, 190);
        // Larger than the medal, the laurels reach 45 beyond it at each side. They are made before
        // the picture, which lies over their middle.
        contestant.Laurels = medal.Symbol(Signs.Awards, Palette.Brass100, Palette.Brass500).At(Side.Middle, 0, 0, 240, 240).Object;
        contestant.Avatar = medal.Avatar().At(Side.Middle, 0, 8, 140, 140);
        contestant.Name = side.Write("", TextStyles.Heading.At(32).Centred().Shrinking(0.5f) with { MaxLines = 2 }).Sized(320, 70);
        contestant.Time = side.Write("", TextStyles.Figure.At(34).Centred(), Palette.Brass100).Sized(320, 46);
        return contestant;
    }

    /// <summary>The way from the main menu to all others, with all that waits there.</summary>
    public static PushButton NeighboursButton(this SceneObject parent)
    {
        var button = parent.RoundButton(Signs.Friends, "Neighbours");
        var door = button.Object.Add<NeighboursDoor>();
        // NeighboursDoor writes to the badge as soon as it is created, and again whenever what
        // waits changes.
        door.Count = button.Badge(0);
        foreach (var section in Section.All)
            foreach (var post in section.Posts)
            {
                // A door holds one scene, post, time and set of messages, so every post gets its
                // own, on a child named after it.
                var page = button.Object.AddChild($"{post}").Add<SocialDoor>();
                (page.Scene, page.Post, page.Time, page.Messages) = (section.Scene, post, Section.TurnOf(post), [.. Section.MessagesFor(post)]);
            }
        return button;
    }

    /// <summary>Who the player is for others. It opens his own page.</summary>
    public static PlayerStrip PlayerStrip(this SceneObject parent)
    {
        var button = parent.Put<PushButton>("player");
        var face = button.Object.Answering();
        face.Add<Skin>().Kind = Skins.Chip;
        // Margin 4, picture 72 and gap 14 put 90 before the words. PlayerStrip adds
        // AroundTheWords, 122, to their width, which leaves 32 behind them; change these numbers
        // together.
        var row = face.Row(14, new(4, 0, 0, 0));
        var strip = button.Sounding(Sounds.Click).Object.Add<PlayerStrip>();
        strip.Avatar = row.Avatar().Sized(72, 72);
        strip.Flag = strip.Avatar.Object.Put<Flag>("flag").At(Side.BottomEnd, -8, -2, 30, 30);
        strip.Words = row.Column(0, align: Align.Center, across: Align.Start).Sized(200, 76);
        // The column must be as wide as its contents, because PlayerStrip.UpdateUI measures it to
        // set the length of the whole strip.
        strip.Words.Require<Stack>().FitsBreadth = true;
        strip.Name = strip.Words.Write("", TextStyles.Body.Shrinking(0.6f) with { Weight = 700, MaxLines = 1 }).Sized(200, 38).Fitting(widest: 340);
        var figures = strip.Words.Row(14).Sized(200, 28);
        figures.Require<Stack>().FitsLength = true;
        strip.Stars = Figure(Signs.Star, "Player_Stars");
        strip.Levels = Figure(Signs.Door, "Player_Levels");
        strip.Rank = Figure(Signs.Cup, "Player_Rank");
        return strip;

        Label Figure(string sign, string name)
        {
            // Each figure has a row of its own with sign and label. PlayerStrip hides the parent
            // of the rank label while there is no rank, so the label must stay directly in this
            // row for the cup to go with it.
            var figure = figures.Row(6).Sized(80, 28);
            figure.Require<Stack>().FitsLength = true;
            figure.Symbol(sign, Palette.Brass100, Palette.Brass500).Sized(22, 22);
            return figure.Write("", TextStyles.SmallFigure, Palette.Paper300).Sized(40, 28).Fitting().Naming(name);
        }
    }

    /// <summary>What a player has reached, in two columns.</summary>
    public static PlayerFigures PlayerFigures(this SceneObject parent)
    {
        const float line = 48;
        // Eight figures in two columns need four lines. The order of the calls below is their
        // order in the table.
        var table = parent.AddChild("figures").Sized(600, 4 * line).Table(line, columns: 2);
        table.Require<Grid>().Spacing = new(56, 0);
        var figures = table.Add<PlayerFigures>();
        figures.Stars = Figure("Player_Stars");
        figures.Rank = Figure("Player_Rank");
        figures.Levels = Figure("Player_Levels");
        figures.Wins = Figure("Player_Wins");
        figures.Country = Figure("Player_Country", widest: 220);
        figures.Losses = Figure("Player_Losses");
        figures.Friends = Figure("Friends");
        figures.WinRate = Figure("Player_Rate");
        return figures;

        Label Figure(string name, float widest = 140)
        {
            var row = table.Row(16);
            row.Write(name, TextStyles.Body.Shrinking(0.7f), Palette.Paper300).Sized(160, line).Sharing();
            // The flag belongs between the word and the value, so it is made here, and only for
            // this key.
            if (name == "Player_Country")
                figures.Flag = row.Put<Flag>("flag").Sized(36, 36);
            // The dash stands until PlayerFigures has something to write, and remains where the
            // service gives no usable answer.
            return row.Write("-", TextStyles.Figure.AtEnd().Shrinking(0.6f) with { MaxLines = 2, WrapsFirst = true }).Sized(60, line).Fitting(widest);
        }
    }

    /// <summary>One player, as <see cref="PlayerList"/> shows them.</summary>
    public static PlayerRow PlayerRow(this SceneObject parent, bool hasFigures = true, params string[] buttons)
    {
        var whole = parent.Put<PushButton>("player").At(Side.TopStart, 0, 0, 1200, RowHeight);
        var face = whole.Object.Answering();
        face.Add<Skin>().Kind = Skins.Cell;
        var line = face.Row(18, new(20, 0, 20, 0));
        var row = whole.Sounding(Sounds.Click).Object.Add<PlayerRow>();
        row.Whole = whole;
        // Cup and number share this parent, which PlayerRow.ShowRank hides as a whole for a rank
        // of 0 or less.
        var rank = line.AddChild("rank").Sized(84, 70);
        row.Cup = rank.Symbol(Signs.Cup);
        row.Rank = rank.Write("", TextStyles.Figure.At(32).Centred().Shrinking(0.5f));
        row.Avatar = line.Avatar();
        row.Flag = row.Avatar.Object.Put<Flag>("flag").At(Side.BottomEnd, -8, -4, 32, 32);
        var words = line.Column(2, align: Align.Center).Sized(200, 88).Sharing();
        var title = words.Row(14).Sized(200, 40);
        // The name may grow into what the rest of the line leaves. Each part costs its width and
        // the gap of 18: figures 250 + 18 = 268, a sign 68 + 18 = 86, a text button 210 + 18 =
        // 228. With figures and one sign, 930 - 268 - 86 = 576 remain. Whoever changes those sizes
        // must change them here too.
        row.Name = title.Write("", TextStyles.Body.At(29).Shrinking(0.65f) with { Weight = 700, MaxLines = 1 }).Sized(100, 40)
            .Fitting(widest: 930 - (hasFigures ? 268 : 0) - buttons.Sum(button => IsSign(button) ? 86 : 228));
        row.Townsfolk = title.Tag("People_Town", Palette.Brass500.Lit(-0.25f)).Object;
        row.Detail = words.Write("", TextStyles.Note.Shrinking(0.7f) with { MaxLines = 1 }, Palette.Paper300).Sized(200, 32);
        row.Figures = line.Row(12).Sized(250, 60);
        row.Stars = Figure(row.Figures, figures => figures.Thing(Things.Star)).Naming("Player_Stars");
        row.Levels = Figure(row.Figures, figures => figures.Symbol(Signs.Door, Palette.Brass100, Palette.Brass500)).Naming("Player_Levels");
        row.Figures.SelfShown = hasFigures;
        row.Mark = line.Write("", TextStyles.Body.At(25).AtEnd().Shrinking(0.7f) with { Weight = 700 }).Sized(230, 60);
        // The word and the thing beside it stay hidden until they are wanted; ShowWorth fills and
        // shows both.
        row.Mark.Object.Hide();
        row.Thing = line.Thing(Things.Coin).Sized(46, 46);
        row.Thing.Object.Hide();
        // The order of the names becomes that of row.Buttons, and so the number that
        // PlayerList.Chosen reports.
        foreach (var button in buttons)
            row.Buttons.Add(IsSign(button)
                ? line.RoundButton(button).Sized(68, 68)
                : line.Button(button, size: 24).Sized(210, 68));
        return row;
    }

    /// <summary>Says what a figure counts while the pointer rests on it.</summary>
    private static Label Naming(this Label figure, string name)
    {
        // The label has to take hits, or the pointer resting on it would go unnoticed.
        figure.TakesHits = true;
        figure.Object.Tells(name);
        return figure;
    }

    /// <summary>
    /// Whatever isn't a known sign counts as the key of a text. The width of the name and the
    /// making of the buttons both ask here, so they agree.
    /// </summary>
    private static bool IsSign(string button) => Signs.FromPackage.Contains(button);

    /// <summary>
    /// Generic, so that a thing and a symbol can both stand before the number. Only the label is
    /// returned, since the picture doesn't change.
    /// </summary>
    private static Label Figure<T>(SceneObject row, Func<SceneObject, T> picture) where T : Component
    {
        picture(row).Sized(34, 34);
        return row.Write("", TextStyles.Figure.Shrinking(0.6f)).Sized(72, 40);
    }
}
