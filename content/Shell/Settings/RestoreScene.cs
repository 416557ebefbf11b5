/*
 * Builds a window that compares the progress on the device with the progress kept online and lets
 * the player choose one. SideOf makes each half from a title and an answer, with Figure for its
 * three rows of numbers. Both halves lie in the same field as the waiting text and start hidden,
 * so at first that text is seen alone.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Two copies of the player's progress, side by side.</summary>
public sealed class RestoreScene : PageScene<RestoreProgressPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["copies"] = When(copies => copies.ShowCopies(new(new() { GoldCoinCount = 1250, KeyCount = 4 }, new(), new()))),
        ["silent"] = When(copies => copies.RestoreProgress()),
    };

    protected override void Build(SceneObject page, RestoreProgressPage copies)
    {
        var field = Window(page, 1060, 640, "Restore").Field!;
        copies.retriveText = field.Write("Restore_Wait", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true })
            .At(Side.Middle, 0, 0, 800, 300).Object.Add<LocalizeText>();

        copies.Sides = field.Row(32, new(48, 64, 48, 44), Align.Fill, Align.Fill);
        (copies.CoinsOffline, copies.KeysOffline, copies.LevelsCompletedOffline, copies.LoadFromDeviceButton) =
            SideOf(copies.Sides, "Restore", "Restore_KeepHere");
        (copies.totalCashOnline, copies.totalKeysOnline, copies.totalLevelCompletedOnline, copies.LoadFromOnlineButton) =
            SideOf(copies.Sides, "Restore_There", "Restore_TakeThere");
        copies.Sides.Hide();
    }

    /// <summary>
    /// The title is both the name of the child and the key of its heading. The order of the
    /// returned values matters, since Build unpacks them into the fields of one side.
    /// </summary>
    private static (Label Coins, Label Keys, Label Levels, PushButton Button) SideOf(SceneObject sides, string title, string answer)
    {
        var side = sides.AddChild(title).Sized(460, 460);
        side.Surface(Skins.Cell);
        var rows = side.Column(16, new(28, 24, 28, 28));
        rows.Write(title, TextStyles.Heading.At(32).Centred().Shrinking(0.6f)).Sized(400, 56);
        var coins = Figure(rows, row => row.Thing(Things.Coin).Sized(48, 48), "Wallet_Coin");
        var keys = Figure(rows, row => row.Thing(Things.Key).Sized(48, 48), "Wallet_Key");
        var levels = Figure(rows, row => row.Symbol(Signs.Map, Palette.Brass100, Palette.Brass500).Sized(44, 44), "Restore_Levels");
        // An empty row that takes the spare height and so pushes the button to the bottom. Rows,
        // button and five gaps of 16 need 394 of the 460.
        rows.AddChild("room").Sized(10, 10).Sharing();
        return (coins, keys, levels, rows.Button(answer, size: 26).Sized(400, 80));
    }

    /// <summary>
    /// The picture is drawn by a callback because coins and keys are things while levels have a
    /// symbol. It must run first to stand before the name.
    /// </summary>
    private static Label Figure(SceneObject rows, Action<SceneObject> picture, string name)
    {
        var row = rows.Row(20).Sized(400, 56);
        picture(row);
        row.Write(name, TextStyles.Body.Shrinking(0.7f)).Sized(200, 56).Sharing();
        // With a picture of 48, the name's 200 and two gaps of 20 this comes to 398, just within
        // the row's 400.
        return row.Write("0", TextStyles.Figure.AtEnd()).Sized(110, 56);
    }
}
