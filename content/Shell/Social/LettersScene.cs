/*
 * Builds the page of letters: friends on the left, the chosen friend's sheet on the right, and the
 * line for writing below it. Fill makes two layers in one leaf, a hint for a player without
 * friends and the desk with the rest. Sheet and Line both connect parts of one DeleteMessageMode,
 * which Sheet creates, so their order matters. Letters prepares two hidden slips as patterns, one
 * for the friend and one for the player. The states fill the desk through the method Desk, which
 * sets the shared user data and then shows a crowd and its letters.
 */
using System.Globalization;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A sheet of paper with all letters of one friend, beside the names of the others.</summary>
public sealed class LettersScene : SocialScene<FirestoreChatManager>
{
    private const float PortraitSize = 64;

    private static readonly Colour friendsPaper = Colour.Hex("#FBF3DF"), ownPaper = Colour.Hex("#F2C87C");

    /// <summary>
    /// Nine samples, picked by index modulo nine, so a state with nine letters shows each once.
    /// They try a long text, a single character, markup with a format brace, writing from right to
    /// left, and Japanese.
    /// </summary>
    private static readonly string[] words =
    [
        "Good morning! Did you find the key behind the clock?", "Not yet.", "I have looked in every drawer, and under the cat.",
        "The cat has it. She always has it. Ask her politely, and bring a herring.", "<b>Ha!</b> {0}", "شكرًا لك على المفتاح، سأعيده غدًا.", "ありがとう！",
        "Then I'll try the attic tonight, when the lamps are lit. Come too, if the stairs don't frighten you: Father says that the third one sings.", "W",
    ];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["nobody"] = When(_ => { }),
        ["no letter"] = Desk(friends: 1, letters: 0),
        ["letters"] = Desk(friends: 15, letters: 9),
        ["10000"] = Desk(friends: 300, letters: 10_000),
        ["throwing away"] = Desk(friends: 3, letters: 9, page => page.DeleteMode!.SetActive(true)),
        ["not sent"] = Desk(friends: 3, letters: 9, page =>
        {
            page.InputField!.Text = "See you at the lighthouse!";
            page.Note!.Say("Letters_Not_Sent");
        }),
        ["full"] = Desk(friends: 3, letters: 9, page => page.Note!.Say("Letters_Full")),
        ["unreadable"] = Desk(friends: 3, letters: 9, page => page.Note!.Say("Letters_Unreadable")),
        ["unknown name"] = Desk(friends: 3, letters: 9, page => page.chatSearchFriends!.Friends!.Show([], "Letters_No_Friend")),
    };

    protected override void Fill(SceneObject rows, FirestoreChatManager page)
    {
        var leaf = rows.AddChild("leaf").Sized(600, 600).Sharing();
        Nobody(leaf, page);
        // Fills the same leaf as the hint made just before, so the two lie over each other and
        // only one is meant to be seen.
        var desk = page.Desk = leaf.Row(28, across: Align.Fill).Filling();
        page.chatSearchFriends = Friends(desk);
        var column = desk.Column(36).Sized(600, 600).Sharing();
        // Must come before Line, which hands its two areas to the page.DeleteMode made in Sheet.
        Sheet(column.Surface(Skins.Sheet).Sized(600, 400).Sharing().Object, page);
        Line(column, page);
    }

    private static ChatSearchFriends Friends(SceneObject desk)
    {
        var column = desk.Column(14).Sized(420, 600);
        var friends = column.Add<ChatSearchFriends>();
        friends.Tabs = column.Tabs("Letters_Recent", "Ranks_All").Sized(420, 58);
        friends.inputField = column.SearchField().Sized(420, 58);
        friends.Friends = column.PlayerList(hasFigures: false);
        friends.Friends.Note!.At(Side.Middle, 0, 40, 380, 160);
        var row = friends.Friends.Rows!.Template!.Require<PlayerRow>();
        // The column is only 420 wide and a row also holds an emblem, the mark and a badge, so the
        // name is held to 215.
        row.Name!.Object.Require<FitText>().Widest = 215;
        row.Mark!.Sized(26, 60).Object.Show();      // keeps the badge's place free
        row.Object.Badge(0).At(Side.End, 18, 0, 38, 38);
        return friends;
    }

    private static void Sheet(SceneObject sheet, FirestoreChatManager page)
    {
        // With the anchors set to both upper corners, the width counts as a difference from the
        // sheet's: 0 here is its full width, and the -48 of the rule below leaves 24 free at
        // either end.
        var head = sheet.Row(18, new(24, 0, 20, 0)).At(Side.Top, 0, 0, 0, 92);
        (head.AddBox().AnchorMin, head.AddBox().AnchorMax) = (new(0, 1), new(1, 1));
        page.SelectedPlayerImg = head.Avatar().Sized(68, 68);
        var name = head.Row(18).Sized(400, 60).Sharing();
        page.SelectedPlayerText = name.Write("", TextStyles.Heading.At(34).Shrinking(0.5f) with { MaxLines = 1 }, Palette.Ink).Sized(400, 60).Fitting(widest: 520);
        page.Townsfolk = name.Tag("People_Town", Palette.Brass700).Object;
        page.BeginDeleting = head.RoundButton(Signs.Bin).Sized(60, 60);
        var rule = sheet.Rule().At(Side.Top, 0, 92, -48, 2);
        (rule.Object.AddBox().AnchorMin, rule.Object.AddBox().AnchorMax) = (new(0, 1), new(1, 1));

        // The view is 106 lower than the sheet and moved down by 42. That leaves 53 + 42 = 95 at
        // the top, just under the rule that ends at 94, and 53 - 42 = 11 at the foot; 20 less in
        // width leaves 10 at each side.
        var view = sheet.AddChild("letters").Filling();
        (view.AddBox().SizeDelta, view.AddBox().Offset) = (new(-20, -106), new(0, -42));
        var letters = page.messageContainer = Letters(view.Row(8, across: Align.Fill).Filling());
        page.NoMessages = view.Write("Letters_First", TextStyles.Body.At(28).Centred().Shrinking(0.75f), Palette.SoftInk).At(Side.Middle, 0, 0, 700, 160).Object;
        // Gets its container here, but the areas for sending and deleting only in Line.
        page.DeleteMode = view.Add<DeleteMessageMode>();
        page.DeleteMode.Container = letters;

        var day = view.Surface(Skins.Tag, Palette.Walnut500).At(Side.Top, 0, 8, 170, 38);
        // Watches the same container that holds the letters, and has the day's tag as its target
        // and the text on it for the date.
        var checker = view.Add<MessageVisibilityChecker>();
        (checker.Container, checker.targetObject) = (letters, day.Object);
        checker.Datetext = day.Object.Write("", TextStyles.SmallFigure.Centred(), Colour.White);
    }

    // The foot of the column stays where it is when what lies over it turns out to be higher.
    private static MessageContainer Letters(SceneObject area)
    {
        var view = area.AddChild("window").Sized(600, 400).Sharing().ScrollingColumn(0);
        area.BarFor(view);
        var column = view.Content!;
        // The content comes with a Stack, which would go on arranging its children as a column. It
        // is taken off, and the box is pinned to the lower edge with its pivot there, so that
        // added height goes upwards.
        column.Remove(column.Require<Stack>());
        (column.AddBox().AnchorMin, column.AddBox().AnchorMax, column.AddBox().Pivot) = (new(0, 0), new(1, 0), new(0.5f, 0));
        var letters = column.Add<MessageContainer>();
        letters.ScrollView = view;
        // Both patterns hang on the window's object and not on the scrolled content, so they are
        // not among the letters themselves. They differ in side, name and paper only.
        letters.MessagePrefab = Slip(view.Object, Side.BottomStart, friendsPaper);
        letters.ChatOwnerMessagePrefab = Slip(view.Object, Side.BottomEnd, ownPaper);
        return letters;
    }

    private static MessagePresenter Slip(SceneObject view, Side side, Colour paper)
    {
        var row = view.AddChild(side == Side.BottomStart ? "friend's letter" : "own letter");
        (row.AddBox().AnchorMin, row.AddBox().AnchorMax, row.AddBox().Pivot) = (new(0, 0), new(1, 0), new(0.5f, 0));
        var slip = row.Add<MessagePresenter>();
        slip.Side = side;
        slip.PortraitImage = row.Avatar().At(side, 18, 0, PortraitSize, PortraitSize);
        slip.PortraitObject = slip.PortraitImage.Object;
        // The tail is 28 wide and begins 14, half its width, before MessagePresenter.Aside. A
        // change of Aside moves it along, but a change of its width needs a new offset.
        slip.Tail = row.Surface(Skins.NoteTail, paper).At(side, MessagePresenter.Aside - 14, 20, 28, 26).Object;
        slip.Note = row.Surface(Skins.Note, paper).Object;
        slip.Nickname = slip.Note.Write("", TextStyles.SmallFigure.Shrinking(0.9f) with { MaxLines = 1 }, Palette.Claret.Lit(-0.25f));
        slip.SendTime = slip.Note.Write("", TextStyles.Note.At(19).AtEnd(), Palette.SoftInk);
        slip.Content = slip.Note.Write("", TextStyles.Body with { Align = TextAlign.Own }, Palette.Ink);
        slip.DeleteButton = row.RoundButton(Signs.Bin, enamel: Palette.Claret.Lit(-0.15f)).At(Side.End, -88, 0, 60, 60);
        // The row is a pattern to make letters from, so it must not be seen itself.
        row.Hide();
        return slip;
    }

    private static void Line(SceneObject column, FirestoreChatManager page)
    {
        var line = column.AddChild("line").Sized(600, 76);
        // Stands above the line, from 34 to 2 over its upper edge. That fits the gap of 36 that
        // the column leaves under the sheet, so a message covers neither letters nor field.
        page.Note = line.PassingNote().At(Side.Top, 0, -34, 900, 32);
        // This row and the one for deleting fill the same place; DeleteMode gets both at the end,
        // to put one in the other's stead.
        var sending = line.Row(18).Filling();
        page.InputField = sending.Field("Letters_Hint", Message.Longest).Sized(600, 68).Sharing();
        page.sendButton = sending.Button("Letters_Send", Signs.Feather, Plate.Main).Sized(250, 76);
        var deleting = line.Row(18).Filling();
        deleting.Write("Letters_Bin", TextStyles.Body.Shrinking(0.7f)).Sized(600, 76).Sharing();
        page.EndDeleting = deleting.Button("Letters_Kept").Sized(250, 76);
        (page.DeleteMode!.SendMessageArea, page.DeleteMode.DeleteMessageArea) = (sending, deleting);
    }

    /// <summary>
    /// Keeps the column in page.Nobody, so that the whole hint can be shown or hidden at once.
    /// </summary>
    private static void Nobody(SceneObject leaf, FirestoreChatManager page)
    {
        var column = leaf.Column(36, align: Align.Center, across: Align.Center).Filling();
        column.Symbol(Signs.Feather, Palette.Brass100, Palette.Brass500).Sized(130, 130);
        column.Write("Letters_Nobody", TextStyles.Body.At(30).Centred()).Sized(900, 100);
        page.FindFriends = column.Button("Find", Signs.Friends, Plate.Main).Sized(420, 88);
        page.Nobody = column;
    }

    /// <summary>
    /// Needs at least one friend, since the first of the crowd is selected and writes the letters.
    /// The extra step runs last, on a desk that is already filled.
    /// </summary>
    private static Action<Scene> Desk(int friends, int letters, Action<FirestoreChatManager>? then = null) => When(page =>
    {
        // Comes first because the player's own letters are told from the friend's by this id.
        var user = DataManager.Instance.userData;
        (user.PlayerID, user.PlayerUserName, user.PlayerUserImage) = ("PLAY9999", "Velmira", 5);
        var crowd = Crowd.Of(friends);
        ChatManager.Instance!.Select(crowd[0].Id);
        page.chatSearchFriends!.Friends!.Show(crowd, "");
        // The remainder of i * 5 by 7 mixes the senders: of letters 0 to 6 the friend writes 0, 2,
        // 3 and 6. Letters are 97 minutes apart and end 97 minutes before 9:12; nine of them run
        // from 18:39 on the eve to 7:35, so the day changes among them.
        page.Show(crowd[0], Enumerable.Range(0, letters).Select(i => new Message
        {
            MessageId = $"{i}",
            Sender = i * 5 % 7 < 4 ? crowd[0].Id : user.PlayerID,
            Content = words[i % words.Length],
            SendTime = new DateTime(2030, 3, 1, 9, 12, 0).AddMinutes(97 * (i - letters)).ToString(CultureInfo.InvariantCulture),
        }));
        then?.Invoke(page);
    });
}
