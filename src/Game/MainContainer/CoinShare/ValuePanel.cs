/*
 * Lets the player choose a kind and an amount, then gives it to a friend or asks him for it. One
 * of the three OpenFor methods has to set the friend and the visible button first; share or
 * request then checks the amount and passes it through Send to SharingManager. The outcome either
 * replaces the choice with a closing message or appears as a note, so that the player can try
 * again.
 */
using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>How much a friend is given, or asked for.</summary>
public sealed class ValuePanel : Component, IPage
{
    /// <summary>
    /// Limits requests only: 20000 passes, 20001 is turned down. A gift is limited by what the
    /// player owns.
    /// </summary>
    private const int MAX_SHARE = 20000;

    /// <summary>
    /// In the order of the tabs, since the selected tab's index picks the kind.
    /// </summary>
    private static readonly StorePageID[] kinds = [StorePageID.Coin, StorePageID.SilverCoin, StorePageID.Key];

    /// <summary>
    /// An empty wishId means that the gift answers no request.
    /// </summary>
    private string selectedFriend = "", friendName = "", wishId = "";
    private Action? answered;

    public static string Scene => "Shell/Give";

    public int incrementCountForGold = 10, incrementCountForSilver = 10, incrementCountForKey = 1;

    /// <summary>What it is: gold coins, silver coins or keys.</summary>
    public Tabs? SharingType;
    public TextField? valueField;
    public Avatar? Avatar;
    public Label? sendTousernameText, Owned;
    public PushButton? ShareButton, RequestButton, IncrementButton, DecrementButton;
    public PassingNote? Popup;

    /// <summary>What is chosen here, and what is said when it is on its way.</summary>
    public SceneObject? Choice, Done;
    public Label? DoneText;
    public Image? DoneThing;
    public PushButton? DoneButton;

    private static DataManager Data => DataManager.Instance;

    private StorePageID Kind => kinds[SharingType!.Selected];

    /// <summary>
    /// Empty text, or a number too large for an int such as 99999999999, counts as 0, which
    /// disables both buttons.
    /// </summary>
    private int Amount
    {
        get => int.TryParse(valueField!.Text, CultureInfo.InvariantCulture, out var amount) ? amount : 0;
        set => valueField!.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public void OpenForShareItems(PlayerRecord friend) => Open(friend, "Gift_For", ShareButton!, RequestButton!);

    public void OpenForRequestItems(PlayerRecord friend) => Open(friend, "Gift_From", RequestButton!, ShareButton!);

    /// <param name="then">What follows once it was given.</param>
    public void OpenForAcceptRequest(Document<SharingData> wish, Action then)
    {
        OpenForShareItems(wish.Content.Sender!);
        // The kind is set before the amount, because the handler for a changed tab puts the amount
        // back to 0.
        SharingType!.Selected = Array.IndexOf(kinds, wish.Content.Kind!.Value);
        Amount = wish.Content.value;
        (wishId, answered) = (wish.Id, then);
        // Kind and amount are locked from here on, so what is sent matches the wish.
        foreach (var button in SharingType.Buttons.Where((_, kind) => kind != SharingType.Selected))
            button.IsInteractable = false;
        valueField!.IsInteractable = false;
        IncrementButton!.Object.Hide();
        DecrementButton!.Object.Hide();
    }

    public void ShowSent(string text)
    {
        DoneText!.Text = LocalizationManager.Localize(text, friendName);
        // Only one of the two buttons is shown, so the visible one tells a gift from a request.
        DoneThing!.Picture = ShareButton!.Object.IsShown ? Things.Gift : SharingData.Of(1, Kind).Picture;
        Choice!.Hide();
        Done!.Show();
        DoneButton!.TakeFocus();
    }

    protected override void Created()
    {
        valueField!.Filter = char.IsAsciiDigit;
        valueField.Changed.Add(_ => ShowState());
        SharingType!.Changed.Add(_ =>
        {
            Amount = 0;
            ShowState();
        });
        IncrementButton!.Clicked.Add(() => Amount += Step);
        // Stops at 0: with a step of 10, an amount of 5 becomes 0, not -5.
        DecrementButton!.Clicked.Add(() => Amount = Math.Max(0, Amount - Step));
        ShareButton!.Clicked.Add(share);
        RequestButton!.Clicked.Add(request);
        DoneButton!.Clicked.Add(() => Page.Of(this).Close());
        Data.OnUIUpdate += ShowOwned;
        Amount = 0;
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= ShowOwned;

    private int Step => Kind switch { StorePageID.Coin => incrementCountForGold, StorePageID.SilverCoin => incrementCountForSilver, _ => incrementCountForKey };

    private void Open(PlayerRecord friend, string text, PushButton button, PushButton other)
    {
        var known = PellUserProfileData.Current.Meet(friend);       // wishes can be signed with any name
        (selectedFriend, friendName, Avatar!.Number) = (known.Id, known.Name, known.Avatar);
        sendTousernameText!.Text = LocalizationManager.Localize(text, friendName);
        button.Object.Show();
        other.Object.Hide();
        ShowState();
    }

    private void ShowState()
    {
        Popup!.Clear();
        ShowOwned();
        ShareButton!.IsInteractable = RequestButton!.IsInteractable = Amount > 0;
    }

    private void ShowOwned() => Owned!.Text = LocalizationManager.Localize("Gift_Owned", Data.Owned(Kind));

    /// <summary>
    /// Short of coins or keys, a granted wish leads to the store, while a gift of his own accord
    /// only brings a note. No answer from the service counts as done, because CreateShare has
    /// already taken the amount and goes on sending it.
    /// </summary>
    private void share()
    {
        if (Amount > Data.Owned(Kind) && wishId is not "")
            Data.GoToStore(Kind);           // there is more, and the wish waits
        else if (Amount > Data.Owned(Kind))
            Popup!.Say("Gift_Few");
        else
            Send(ShareButton!, async gift => await SharingManager.CreateShare(selectedFriend, gift, wishId) switch
            {
                true => (true, "Gift_Sent"),
                false => (false, "Gift_Returned"),
                null => (true, "Gift_Waiting"),
            });
    }

    private void request()
    {
        if (Amount > MAX_SHARE)
            Popup!.Say("Gift_Too_Much");
        else
            Send(RequestButton!, async wish =>
                await SharingManager.CreateRequest(selectedFriend, wish) ? (true, "Gift_Asked") : (false, "People_No_Answer"));
    }

    private async void Send(PushButton button, Func<SharingData, Task<(bool IsDone, string Text)>> send)
    {
        // A second click during the wait would take and send the amount again.
        if (button.IsBusy)
            return;
        button.IsBusy = true;
        var (isDone, text) = await send(SharingData.Of(Amount, Kind));
        // Comes before the check below, so the list that opened this panel hears of the granted
        // wish even when the panel was closed during the wait.
        if (isDone)
            answered?.Invoke();
        if (!this.Exists())
            return;
        button.IsBusy = false;
        if (isDone)
            ShowSent(text);
        else
            Popup!.Say(text);
    }
}
