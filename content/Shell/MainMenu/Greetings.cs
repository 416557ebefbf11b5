/*
 * Adds two pop-ups to an object that already holds the pages: the welcome coins and the offer of
 * more light. Each method adds the component that runs the pop-up, builds the panel and gives the
 * component the parts it works with; only Welcome returns it to the caller.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>What the main menu may say when the player arrives.</summary>
internal static class Greetings
{
    public static BrenwickMainMenu Welcome(this SceneObject pages)
    {
        var welcome = pages.Add<BrenwickMainMenu>();
        // Searches what already lies below pages, so the wallet has to be built before Welcome is
        // called.
        welcome.Wallet = pages.GetBelow<Wallet>();
        welcome.WelcomeBonus = pages.PopUp(820, 500, "Bonus");
        welcome.WelcomeBonus.Whole!.Name = "bonus";
        var rows = welcome.WelcomeBonus.Field!.Column(24, new(56, 64, 56, 48));
        var coins = rows.Row(20, align: Align.Center).Sized(600, 96);
        coins.Thing(Things.Coin).Sized(92, 92);
        coins.Write("30", TextStyles.PageTitle).Sized(100, 92).Fitting();
        rows.Write("Bonus_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        welcome.CollectButton = rows.Button("Bonus_Take", plate: Plate.Main, size: 34).Sized(600, 96);
        return welcome;
    }

    public static void Brightness(this SceneObject pages)
    {
        var popUp = pages.Add<BrightnessPopUp>();
        popUp.Panel = pages.PopUp(964, 420, "Dark", closes: true);
        popUp.Panel.Whole!.Name = "dark";
        var rows = popUp.Panel.Field!.Column(24, new(56, 64, 56, 48));
        rows.Write("Dark_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        popUp.brightnessSlider = rows.SliderRow(Signs.Candle, "Settings_Brightness", 1);
        // Sets the lower end of the slider, so no value under 0.5 can be chosen.
        popUp.brightnessSlider.Min = 0.5f;
    }
}
