/*
 * Puts a settings page and a store page on one canvas above the level. Each helper adds a page
 * component to the same root object, builds the panel, and hands over the controls which the
 * component works with.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.GameManager;

/// <summary>The settings and the store of a level that runs without the shell.</summary>
public sealed class OwnPagesTemplate : SceneDesign
{
    private const int OverTheLevel = 200, Coins = 50;

    public override string Name => PellGameManager.OwnPages;

    protected override void Build()
    {
        var pages = Root("pages").Add<Canvas>();
        pages.Order = OverTheLevel;
        pages.Object.AddBox();
        Settings(pages.Object);
        Store(pages.Object);
        // Comes after both pages, since the keys they are written with, such as Settings_Home,
        // have to be there before they can be localized.
        pages.Object.Localized();
    }

    private static void Settings(SceneObject pages)
    {
        var page = pages.Add<PellSettingsPage>();
        (page.Panel, var rows, _) = pages.LevelSettings();
        rows.Rule();
        // Four buttons in two columns make two lines, in the order they are added: home and store,
        // then skip and reset.
        var buttons = rows.Table(76, columns: 2);
        page.HomeButton = buttons.Button("Settings_Home", Signs.House);
        page.StoreButton = buttons.Button("Store", Signs.Bag);
        page.SkipLevelButton = buttons.Button("Settings_Skip", Signs.Skip);
        page.ResetButton = buttons.Button("Settings_Reset", Signs.Again, Plate.Danger);
    }

    private static void Store(SceneObject pages)
    {
        var page = pages.Add<PellStorePage>();
        page.Panel = pages.PopUp(640, 320, "Store", closes: true);
        var buy = page.Panel.Field!.Button("Store_Coins", Signs.Coins, Plate.Main).At(Side.Middle, 0, 0, 400, 96);
        // The amount is bound to the click here, so each press passes 50 to OnBuyCoins.
        buy.Clicked.Calls(page.OnBuyCoins, Coins);
    }
}
