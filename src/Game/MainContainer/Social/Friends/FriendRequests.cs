using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Players who want to be friends. A row goes as soon as it is answered, and comes back when the answer was lost on its way.</summary>
public sealed class FriendRequests : Component
{
    private readonly HashSet<string> answered = [];
    private IReadOnlyList<Document<FriendRequest>> received = [], open = [];
    private IDisposable? listener;

    public PlayerList? Players;
    public PassingNote? Note;

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;
    private static string Own => PellUserProfileManager.Own.Id;

    public async void GetFriendRequestList()
    {
        Players!.Wait();
        var requests = await FriendRequest.Mail.Load(Own);
        if (!this.Exists())
            return;
        if (requests is null)
            Players.Fail();
        else
            Show(requests);
    }

    protected override void Created()
    {
        Players!.Chosen = (place, button) => Answer(open[place], isYes: button == 0);
        Players.Again!.Clicked.Add(GetFriendRequestList);
    }

    protected override void Started()
    {
        GetFriendRequestList();
        listener = FriendRequest.Mail.Listen(Own, Show);
    }

    protected override void Destroyed() => listener?.Dispose();

    private void Show(IReadOnlyList<Document<FriendRequest>> requests)
    {
        received = requests;
        // The game ended before such a request was cleared away.
        foreach (var request in received.Where(request => PellUserProfileData.Current.IsFriend(request.Content.SenderPlayerID) && answered.Add(request.Id)))
            _ = People.AcceptFriendRequest(request.Content.SenderPlayerID, request.Id);
        Show();
    }

    private void Show()
    {
        open = [.. received.Where(request => !answered.Contains(request.Id) && PlayerId.IsValid(request.Content.SenderPlayerID))];
        Players!.Show([.. open.Select(request => PlayerRecord.Hearsay(request.Content.SenderPlayerID))], "Requests_None");
    }

    private async void Answer(Document<FriendRequest> request, bool isYes)
    {
        answered.Add(request.Id);
        Show();
        var sender = request.Content.SenderPlayerID;
        if (await (isYes ? People.AcceptFriendRequest(sender, request.Id) : People.DeclineFriendRequest(sender, request.Id)) || !this.Exists())
            return;
        answered.Remove(request.Id);
        Show();
        Note!.Say("People_No_Answer");
    }
}
