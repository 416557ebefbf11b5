using System.Net;
using Orvel_Kestrin;
using Xunit;
using WebClient = Orvel_Kestrin.WebClient;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What players leave for each other at the service.</summary>
public sealed class DocumentTests : TwoPlayers
{
    private sealed class Note
    {
        public string senderId = "", text = "";
    }

    private static readonly Mailbox<Note> Gifts = new("PellPlayers", "Sharing");

    public DocumentTests() => Befriend();

    [Fact]
    public void TheReceiverHearsOfItAtOnce()
    {
        var heard = new List<string>();
        IDisposable? listener = null;
        Ben.Do(() => listener = Gifts.Listen(Id(Ben), notes => heard.Add(string.Join(',', notes.Select(note => note.Content.text)))));
        Wait(0.5f);
        var first = Leave("one");
        Wait(0.4f);
        Leave("two");
        Wait(0.4f);
        Assert.True(Do(Ben, () => Gifts.Remove(Id(Ben), first!)));
        Wait(0.4f);
        listener!.Dispose();
        Leave("three");
        Wait(0.4f);

        Assert.Equal(["", "one", "one,two", "two"], heard);
    }

    [Fact]
    public void NobodyWritesInAnothersNameOrReadsHisLetters()
    {
        Leave("for Ben");
        Assert.Null(Do(Ada, () => Gifts.Add(Id(Ben), new() { senderId = Id(Ben), text = "forged" })));
        Assert.Null(Do(Ada, () => Gifts.Add("NOBODY22", new() { senderId = Id(Ada) })));
        Assert.Null(Do(Ada, () => Gifts.Add(Id(Ben), new() { senderId = Id(Ada), text = new string('x', 10_000) })));
        Assert.Null(Do(Ada, () => new Mailbox<Note>("PellPush", "Messages").Add(Id(Ben), new() { senderId = Id(Ada) })));
        Assert.False(Do(Ada, () => Gifts.Remove(Id(Ben), "any")));
        using (var stranger = Join("Cid"))
        {
            Assert.Null(Do(stranger, () => Gifts.Add(Id(Ben), new() { senderId = Id(stranger), text = "from nobody" })));
            Assert.Null(Do(stranger, () => new Mailbox<Note>("PellChat", "messages").Add(ChatManager.GetChatId(Id(stranger), Id(Ben)), new() { senderId = Id(stranger) })));
        }

        var letter = Assert.Single(Do(Ben, () => Gifts.Load(Id(Ben)))!);
        Assert.Equal("for Ben", letter.Content.text);
        Leave("secret", to: Ada);
        Assert.Empty(Do(Ben, () => Gifts.Load(Id(Ada)))!);
        Ada.Data.userData.PlayerSession = "stolen";
        Assert.Null(Do(Ada, () => Gifts.Load(Id(Ben))));
    }

    /// <summary>The service answers nonsense by a refusal, and goes on.</summary>
    [Theory]
    [InlineData("""{"senderId":"ID","senderId":"ID","text":"x"}""")]
    [InlineData("""{"senderId":["ID"]}""")]
    [InlineData("[[[")]
    public void NonsenseIsRefused(string letter)
    {
        Ada.Host.Enter();
        var request = new HttpRequestMessage(HttpMethod.Post, $"{Deployment.Current.Backend}/documents/PellPlayers/{Id(Ben)}/Sharing")
        {
            Content = new StringContent(letter.Replace("ID", Id(Ada))),
        };
        request.Headers.Add(Backend.SessionHeader, Ada.Data.userData.PlayerSession);
        Assert.True(Do(Ada, () => WebClient.Current.Ask(() => request)).IsRefused);
        Assert.Empty(Do(Ben, () => Gifts.Load(Id(Ben)))!);
    }

    /// <summary>One wrong answer, or one page that fails, takes the news from nobody.</summary>
    [Fact]
    public void NewsGoOnAfterNonsense()
    {
        var heard = new List<int>();
        Ben.Do(() => LiveDocuments.Instance!.Count($"PellPlayers/{Id(Ben)}/Sharing", heard.Add));
        var isMad = true;
        LineOf(Ben).Trouble = async send =>
        {
            var answer = await send();
            return isMad ? new(HttpStatusCode.OK) { Content = new StringContent("""{"places":[null,{"path":null,"documents":[null]}]}""") } : answer;
        };
        Wait(1);
        LineOf(Ben).Trouble = static _ => throw new NotSupportedException("Nobody thought of this.");
        Wait(1);
        isMad = false;
        LineOf(Ben).Trouble = static send => send();
        Wait(2);
        Leave("one");
        Wait(1);
        Assert.Equal(1, heard[^1]);
    }

    private string? Leave(string text, ShellGame? to = null) =>
        Do(Ada, () => Gifts.Add(Id(to ?? Ben), new() { senderId = Id(Ada), text = text }));
}
