/*
 * Plays the account pages through a whole shell game whose web services are replaced by a WebLine
 * that can be made silent. The constructor starts the game and opens the settings, so each test
 * begins there. Choose and OpenCopies do the clicking, and the results are read from the page's
 * fields, the game data and the service state.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>By mouse: the player signs in among the settings, and chooses which progress counts.</summary>
public sealed class AccountPageTests : IDisposable
{
    /// <summary>
    /// Static, so the four scenes are prepared once and shared by the tests of this class.
    /// </summary>
    private static readonly HostOptions pages = PlannedScenes.Open(SettingsManager.Scene, RestoreProgressPage.Scene, PrivacyPolicy.Scene, UtilityData.popSceneName);

    private readonly WebLine line = new();
    private readonly ShellGame game;

    public AccountPageTests()
    {
        // The line has to exist before the game, which takes its services from it while starting.
        game = new(content: pages, prepare: line.WithServices);
        game.Step(5);
        Page.Open<SettingsManager>(game.Host);
        game.Hand.Wait(1);
    }

    /// <summary>
    /// Looked up anew on each use, because pages come and go during a test.
    /// </summary>
    private PushButton SignIn => Find<SettingsManager>()!.LoginButton!;
    private RestoreProgressPage Copies => Find<RestoreProgressPage>()!;

    public void Dispose()
    {
        // The game goes first, as it still uses the line's services.
        game.Dispose();
        line.Dispose();
    }

    [Fact]
    public void WhatWasOnceSavedComesBack()
    {
        // This is the amount that signing in stores online. The 3 set afterwards stays on the
        // device only, so the two copies differ.
        game.Data.gameData.GoldCoinCount = 50;
        Choose(SignIn);
        game.Data.gameData.GoldCoinCount = 3;           // a little brother was here
        OpenCopies();
        Assert.Equal(("3", "50"), (Copies.CoinsOffline!.Text, Copies.totalCashOnline!.Text));
        Choose(Copies.LoadFromOnlineButton!);
        // The null stands for the copies page, which must have closed after the choice.
        Assert.Equal((50, null), (game.Data.gameData.GoldCoinCount, Find<RestoreProgressPage>()));
    }

    [Fact]
    public void ASilentServiceIsToldOfAndNothingStaysBusy()
    {
        line.IsSilent = true;
        Choose(SignIn);
        // In order: a pop-up is up, the button is no longer busy, and it is still there for
        // another try.
        Assert.Equal((true, false, true), (PopUpPage.isPopuP, SignIn.IsBusy, SignIn.Object.IsShown));
        game.Hand.Tap(Key.Escape).Wait(0.5f);

        line.IsSilent = false;
        Choose(SignIn);
        OpenCopies();
        line.IsSilent = true;
        Choose(Copies.LoadFromDeviceButton!);
        // The failure is told on the page itself, and the two sides are hidden so that neither can
        // be chosen.
        Assert.Equal(("Account_Silent", false), (Copies.retriveText!.LocalizationKey, Copies.Sides!.IsShown));
        game.Hand.Tap(Key.Escape).Wait(0.5f);
        // Opened while the line is silent, the page must show the same message without any choice
        // being made.
        OpenCopies();
        Assert.Equal("Account_Silent", Copies.retriveText!.LocalizationKey);
    }

    [Fact]
    public void AServerThatKeepsThingsIsNamed()
    {
        // Set before the page opens, so that its text is built with this server's name.
        Deployment.Current.Backend = "https://play.example/town";
        Page.Open<PrivacyPolicy>(game.Host);
        game.Hand.Wait(1);
        Assert.Contains("play.example", Find<PrivacyPolicy>()!.SharedText!.Object.Require<Label>().Text);
        Assert.Contains("play.example", SignInButton.Meaning);
    }

    /// <summary>He has agreed to the one, and heard nothing of the other.</summary>
    [Fact]
    public void AnotherServerGetsNothingBeforeThePlayerSignsInThere()
    {
        Choose(SignIn);
        Assert.True(OutsideServices.Current.GameService.IsSignedIn);
        // Being signed in holds for one server only, so changing the address is enough to make it
        // false.
        Deployment.Current.Backend = "https://play.example/town";
        Assert.False(OutsideServices.Current.GameService.IsSignedIn);
    }

    private void OpenCopies() => game.Hand.Click(Find<SettingsManager>()!.restoreProcess!.Object).Wait(1);

    /// <summary>
    /// Clicks a button and then confirms with Go in the question that pops up, so it suits only
    /// buttons that ask first.
    /// </summary>
    private void Choose(PushButton side)
    {
        game.Hand.Click(side.Object).Wait(0.5f);
        game.Hand.Click(game.Host.Scenes.Find<PopUpPage>()!.Object.GetBelow<Question>()!.Go!.Object).Wait(1);
    }

    private T? Find<T>() where T : class => game.Host.Scenes.Find<T>();
}
