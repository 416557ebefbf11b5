/*
 * Puts a push message on a root made by Announcement.Begin, and keeps it there until its time is
 * up, it is clicked or closed, or it has lost its reason. PellFirebaseManager asks HasPlace before
 * it calls Show, which builds the plate, hands over the message and places it. From then on Live
 * runs the fading while Frame checks the place and the message anew. All these ways lead to End,
 * which takes the root away, and only then can Announcement.CanBegin allow the next one.
 */
using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// One push message over the main menu and its windows. Levels tell their own story, so whatever comes meanwhile waits. A click on it opens
/// its page.
/// </summary>
public sealed class PushBanner : Component
{
    private const float Seconds = 6, Fades = 0.25f, Width = 600, Height = 84, Edge = 16;
    private const int LongestName = 20;

    private PushMessage message = new();
    private Post? about;
    /// <summary>
    /// Null until the first placing, so that FindPlace can't take the banner for one that already
    /// lies right.
    /// </summary>
    private bool? liesInCorner;

    /// <param name="about">Where it lies what the message tells of.</param>
    public static PushBanner Show(GameHost host, PushMessage message, Post? about = null)
    {
        var button = Announcement.Begin(host).Put<PushButton>("banner").Sounding(Sounds.PageTurn);
        var face = button.Object.AddFace();
        face.Surface(Skins.WoodPlate);
        face.Symbol(SignOf(KindOf(message))).At(Side.Start, 24, 0, 44, 44);
        face.Write(TextOf(message), TextStyles.Body.At(24).Shrinking(0.8f) with { MaxLines = 2, LineSpacing = 1.25f, WrapsFirst = true })
            .At(Side.Start, 88, 0, Width - 88 - 80, Height - 16);
        var banner = button.Object.Add<PushBanner>();
        (banner.message, banner.about) = (message, about);
        banner.FindPlace();
        button.Clicked.Add(banner.Follow);
        button.Object.RoundButton(Signs.Close).At(Side.End, 16, 0, 48, 48).Clicked.Add(banner.End);
        return banner;
    }

    /// <summary>Levels and their ends, pages that cover the screen, and toys need all of it.</summary>
    public static bool HasPlace(GameHost host) => DataManager.Instance.gameData.isPlayerInLevel == 0 && host.Scenes.Find<CongratulationPage>() is null
        && OpenPage(host) is not { Window: null } && host.Scenes.Find<ToyFrame>() is null;

    /// <summary>
    /// Counts text elements, not chars, so a cut never splits an emoji or an accented letter. A
    /// name of 20 stays whole; one of 21 keeps 20 and gets the ellipsis.
    /// </summary>
    public static string TextOf(PushMessage message)
    {
        var name = new StringInfo(message.SenderName);
        return LocalizationManager.Localize(TextFor(KindOf(message)),
            name.LengthInTextElements > LongestName ? $"{name.SubstringByTextElements(0, LongestName)}…" : message.SenderName);
    }

    protected override void Started() => Run(Live());

    /// <summary>A window leaves the corner free, where the main menu has the game's title.</summary>
    private void FindPlace()
    {
        var isOverWindow = OpenPage(Host) is not null;
        if (isOverWindow == liesInCorner)
            return;
        liesInCorner = isOverWindow;
        var (side, inwards) = isOverWindow ? (Side.TopStart, Edge) : (Side.Bottom, 0);
        Object.At(side, inwards, Edge, Width, Height);
    }

    protected override void Frame()
    {
        FindPlace();
        // A message without a post skips the last test; with one, the banner goes as soon as
        // nothing waits there any more.
        if (!HasPlace(Host) || PellFirebaseManager.IsSeen(message) || about is { } post && WaitingPost.Instance![post] == 0)
            End();
    }

    private IEnumerator<Wait> Live()
    {
        var group = Object.GetOrAdd<Group>();
        group.Opacity = 0;
        Host.Sound(Sounds.PageTurn);
        yield return group.FadeTo(1, Fades).InRealTime();
        // Both fades count towards the six seconds: 0.25 + 5.5 + 0.25.
        yield return Wait.RealSeconds(Seconds - 2 * Fades);
        yield return group.FadeTo(0, Fades).InRealTime();
        End();
    }

    private void Follow()
    {
        End();
        if (message.Type == nameof(NotificationRequestType.Chat))
            ChatManager.Instance!.Select(message.SenderID);
        // OnClickNotification takes no argument, so the kind is laid down here before the call.
        UtilityData.NotificationType = message.Type;
        if (Host.Scenes.Find<MainMenuOpenPageOrder>() is { Object.Scene.IsResting: false } menu)
            menu.OnClickNotification();
    }

    /// <summary>
    /// The parent is the announcement's root; destroying only the button would leave that root
    /// standing and block later announcements.
    /// </summary>
    private void End() => Object.Parent!.Destroy();

    private static Page? OpenPage(GameHost host) => host.Scenes.Active is { } scene ? Page.In(scene) : null;

    /// <summary>
    /// The cast to a nullable kind makes an unknown name null; without it the default would be
    /// Borrow, the kind with value 0.
    /// </summary>
    private static NotificationRequestType? KindOf(PushMessage message) =>
        Enum.GetValues<NotificationRequestType>().Cast<NotificationRequestType?>().FirstOrDefault(kind => kind.ToString() == message.Type);

    // The texts of all but the last kind follow each other as the kinds do.
    private static string TextFor(NotificationRequestType? kind) => kind switch
    {
        null => "Pell_C_B363",
        NotificationRequestType.Chat => "Pell_C_B398",
        _ => $"Pell_C_B{351 + (int)kind}",
    };

    /// <summary>
    /// The comparisons rest on the order of the enum: 0 to 2 are gifts, 3 to 9 challenges. A kind
    /// inserted among them shifts these borders.
    /// </summary>
    private static string SignOf(NotificationRequestType? kind) => kind switch
    {
        null => Signs.News,
        <= NotificationRequestType.Claim => Signs.Gift,
        <= NotificationRequestType.ChallengeFriendsQuit => Signs.Challenge,
        NotificationRequestType.Chat => Signs.Chat,
        _ => Signs.Friends,
    };
}
