/*
 * Builds two connected views: the page of gifts, wishes and friends, and the panel in which an
 * amount is given or asked for. GiftsScene.Fill puts a list on each of three parts and then adapts
 * the row templates of the first two. GiveScene.Build stacks two columns in one field, the choice
 * and the thanks afterwards, of which the second starts hidden. Both scenes take their sample
 * people from Crowd, and the sample letters of GiftsScene also feed the "answer" state of
 * GiveScene.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Three parts beside their names: gifts for the player, what friends ask him for, and the friends themselves.</summary>
public sealed class GiftsScene : SocialScene<GiftsPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["gifts"] = Part(0, page => page.Parts!.Pages[0].Require<SharedItemList>().Show(Letters())),
        ["none"] = Part(0, page => page.Parts!.Pages[0].Require<SharedItemList>().Show([])),
        ["requests"] = Part(1, page => page.Parts!.Pages[1].Require<RequestItemList>().Show(Letters())),
        ["friends"] = Part(2, page => page.FriendsListForSharing!.Friends!.Show(Crowd.Of(300), "")),
    };

    protected override void Fill(SceneObject rows, GiftsPage page)
    {
        (page.Parts, var rail) = rows.Parts("Challenge_Received", "Gift_Wishes", "Friends");
        page.Gifts = page.Parts.Buttons[0].Object.Badge(0).At(Side.TopEnd, -6, -6, 38, 38);
        page.Requests = page.Parts.Buttons[1].Object.Badge(0).At(Side.TopEnd, -6, -6, 38, 38);
        // Gifts and requests report through this one note; the friends' list is made without it.
        var note = rail.PassingNote().Sized(262, 100).Sharing();
        var gifts = page.Parts.Pages[0].Add<SharedItemList>();
        (gifts.Players, gifts.Note) = (page.Parts.Pages[0].PlayerList(false, "LevelEnd_Take"), note);
        var requests = page.Parts.Pages[1].Add<RequestItemList>();
        (requests.Players, requests.Note) = (page.Parts.Pages[1].PlayerList(false, "Gift_Give", "Requests_No"), note);
        page.FriendsListForSharing = FriendList(page.Parts.Pages[2], "Gift_Give", "Gift_Ask");
        // The mark in these two lists holds an amount and is made 90 wide, so the name gives up 80
        // of its widest measure. The change is made on the template, and the friends' list keeps
        // its own measures.
        foreach (var list in new[] { gifts.Players, requests.Players })
        {
            var row = list.Rows!.Template!.Require<PlayerRow>();
            row.Name!.Object.Require<FitText>().Widest -= 80;
            row.Mark!.Sized(90, 60);        // a number
        }
        // Only requests get a detail of two lines, so its box is made 46 high and the lines are
        // set closer, at 1.1.
        var wish = requests.Players.Rows!.Template!.Require<PlayerRow>().Detail!.Sized(200, 46);
        wish.Style = TextStyles.Note.At(21).Shrinking(0.9f) with { MaxLines = 2, LineSpacing = 1.1f };
    }

    /// <summary>
    /// Amounts grow as i³ + 5, giving 5, 6, 13, 32, 69 and 130, and the seventh is 20000 to try a
    /// wide figure. Letters 1 and 4 are keys, the others coins; so Letters()[1], which GiveScene
    /// answers, asks for 6 keys.
    /// </summary>
    internal static Document<SharingData>[] Letters() =>
    [
        .. Crowd.Of(7).Select((player, i) => new Document<SharingData>($"{i}", default, new()
        {
            senderId = player.Id, senderName = player.Name, value = i == 6 ? 20000 : i * i * i + 5, type = i % 3 == 1 ? "Key" : "Gold Coin",
        })),
    ];

    /// <summary>
    /// The part is selected first, then the deed gets the whole page, unlike a deed that is given
    /// only its part.
    /// </summary>
    private static Action<Scene> Part(int part, Action<GiftsPage> deed) => When(page =>
    {
        page.Parts!.Selected = part;
        deed(page);
    });
}

/// <summary>A friend, what he shall have, and how much of it.</summary>
public sealed class GiveScene : PageScene<ValuePanel>
{
    /// <summary>
    /// The indexes must lie within the crowd asked for: [6] is the last of seven, [1] the last of
    /// two.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["give"] = When(panel => panel.OpenForShareItems(Crowd.Of(7)[6])),
        ["ask"] = When(panel => panel.OpenForRequestItems(Crowd.Of(2)[1])),
        ["answer"] = When(panel => panel.OpenForAcceptRequest(GiftsScene.Letters()[1], () => { })),
        ["done"] = Sent("Gift_Sent"),
        ["waiting"] = Sent("Gift_Waiting"),
    };

    /// <summary>
    /// Opens the panel for giving first, so that it has a player and a thing before it passes to
    /// the message that all is done.
    /// </summary>
    private static Action<Scene> Sent(string text) => When(panel =>
    {
        panel.OpenForShareItems(Crowd.Of(7)[6]);
        panel.ShowSent(text);
    });

    protected override void Build(SceneObject page, ValuePanel panel)
    {
        var field = Window(page, 900, 680, "Gifts").Field!;
        var rows = field.Column(22, new(56, 66, 56, 44));
        panel.Choice = rows;
        var head = rows.Row(24, align: Align.Center).Sized(600, 100);
        panel.Avatar = head.Avatar().Sized(96, 96);
        panel.sendTousernameText = head.Write("", TextStyles.Heading.Shrinking(0.5f) with { MaxLines = 2 }).Sized(400, 96).Sharing();
        panel.SharingType = rows.Tabs("Wallet_Coin", "Wallet_SilverCoin", "Wallet_Key").Sized(600, 64);
        var amount = rows.Row(24, align: Align.Center).Sized(600, 90);
        panel.DecrementButton = amount.RoundButton(Signs.Minus).Sized(80, 80);
        // Six characters are the most the field takes, so a typed amount ends at 999999.
        panel.valueField = amount.Field(maxLength: 6).Sized(240, 80);
        panel.valueField.Object.Require<FieldLook>().Text!.Style = TextStyles.Figure.At(38);
        panel.IncrementButton = amount.RoundButton(Signs.Plus).Sized(80, 80);
        panel.Owned = rows.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Paper300).Sized(600, 34);
        panel.Popup = rows.PassingNote().Sized(600, 34).Sharing();
        panel.ShareButton = rows.Button("Gift_Give", Signs.Gift, Plate.Main).Sized(600, 88);
        panel.RequestButton = rows.Button("Gift_Ask", Signs.Feather, Plate.Main).Sized(600, 88);
        panel.RequestButton.Object.Hide();      // a player gives or asks, never both

        // Shares the field with the rows above instead of following them, so only one of Choice
        // and Done may be shown at a time. It is hidden here because the panel begins with the
        // choice.
        panel.Done = field.Column(28, new(56, 80, 56, 44), Align.Center, Align.Center);
        panel.DoneThing = panel.Done.Thing(Things.Gift).Sized(190, 190);
        panel.DoneText = panel.Done.Write("", TextStyles.Heading.At(32).Centred().Shrinking(0.6f) with { WrapsFirst = true }).Sized(700, 130);
        panel.DoneButton = panel.Done.Button("Gift_Done", plate: Plate.Main).Sized(400, 88);
        panel.Done.Hide();
    }
}
