/*
 * Bakes a few scenes into bundles in a temporary folder, takes one toy's bundle away to where it
 * is served, and lets a whole shell game fetch it from there. The folder is both the game's
 * content and the root of the local services; cable and line decide what the game can reach. The
 * constructor walks from the main menu to the cupboard and chooses the toy, so the tests begin
 * just before the fetching. AssertRefused and TryAgain then work the loading page, and a good file
 * ends in the toy's own scene.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Game.Interface;
using BrindleCove.Services;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>A toy that comes as one file past all catalogs, in a game that reads its scenes out of bundles as an installed one does.</summary>
public sealed class SingleToyTests : IDisposable
{
    private const string Toy = "EarnedCoins/P1", OtherToy = "EarnedCoins/P2";
    private const int StarsOfFirstLevel = 20;

    private readonly string folder = Directory.CreateTempSubdirectory("toy-").FullName;
    private readonly WebLine line = new();
    private readonly Cable cable = new();
    private readonly FolderDisk disk;
    private readonly ShellGame game;

    public SingleToyTests()
    {
        foreach (var plan in new ScenePlanner(ScenePlanner.AllDesigns).Plan([UtilityData.newMainMenuSceneName, MainMenuUpdated.Scene, LoadingPage.Template, Toy, OtherToy]))
            Bake(plan);
        Bakery.MakeFonts(folder);
        // An empty catalog: the game learns of the toy from SingleToys alone.
        File.WriteAllBytes(Path.Combine(folder, Catalog.FileName), new Catalog([]).ToBytes());
        Directory.CreateDirectory(Path.GetDirectoryName(Served)!);
        // Moved, not copied, so that the game can't find the toy among its own bundles and has to
        // fetch it.
        File.Move(BundleOf(Toy), Served);

        var saves = Path.Combine(folder, "saves");
        disk = new(saves);
        game = new(disk, content: BakedContent.Open(folder, saves), prepare: _ =>
        {
            // This must be set before the first scene loads, as the cupboard is filled by it.
            Deployment.Current.SingleToys = [1];
            LocalServices.Install("", folder, "Ada");
            line.Enter();
            OutsideServices.Current.Network = cable;
        });
        game.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        game.Hand.Wait(2).Click(game.Host.DoorTo<MainMenuUpdated>()).Wait(1).Click(Cupboard.MiniGameButtons[0].Button!.Object).Wait(0.5f);
    }

    private string Served => Path.Combine(folder, "customgames", "earnedcoins_p1");

    private EarnedCoinsMainMenu Cupboard => game.Host.Scenes.Find<EarnedCoinsMainMenu>()!;

    public void Dispose()
    {
        // The game goes first, as it still uses the disk, and the folder last, as the saves lie in
        // it.
        game.Dispose();
        disk.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void ItIsFetchedPlayedAndRemoved()
    {
        Assert.Equal([1], Cupboard.MiniGameButtons.Where(place => place.Toy!.Object.IsShown).Select(place => place.Game.State));

        (cable.IsReachable, line.IsSilent) = (false, true);
        // With neither network nor answer the page says offline, which is another word than for a
        // file that came but is bad.
        AssertRefused("Loading_Offline");

        (cable.IsReachable, line.IsSilent) = (true, false);
        // One address stays without an answer, and the toy has to arrive all the same.
        line.Unheard.Add($"http://{Deployment.InsideHost}/alternate/hollowmere/androidassets/customgames/earnedcoins_p1");
        TryAgain();
        Assert.Equal(Toy, game.Host.Scenes.Active!.Name);

        CupboardWalkTests.Play(game, most: 100);
        game.Hand.Tap(Key.Escape).Wait(2);
        // The stars show that the win was paid, and Escape leads back to the menu and not to the
        // loading page.
        Assert.Equal((MainMenuUpdated.Scene, StarsOfFirstLevel), (game.Host.Scenes.Active!.Name, game.Data.gameData.TotalStarCount));

        game.Hand.Click(Cupboard.Download!.DeleteBtn!.Object).Wait(0.5f).Click(game.Host.Scenes.Find<Question>()!.Go!.Object).Wait(0.5f);
        // Removing deletes the record too, and the toy is offered for download again.
        Assert.Equal((false, true), (game.Data.HasMiniGame(1), Cupboard.Download.DownloadBtn!.Object.IsShown));
        // Asking twice in a row gives the same download, not a second one beside it.
        game.Do(() => Assert.Same(game.Data.DownloadSpecificLevel(1), game.Data.DownloadSpecificLevel(1)));
    }

    /// <summary>Neither half a file nor another toy's, which may not touch this one's record, stays in the way of a good one.</summary>
    [Fact]
    public void ABadFileIsReplaced()
    {
        var good = File.ReadAllBytes(Served);
        // One byte short is enough for a refusal.
        File.WriteAllBytes(Served, good[..^1]);
        AssertRefused("Loading_Failed");

        // This bundle is whole and readable but holds another scene, so being intact can't be all
        // that is checked.
        File.Copy(BundleOf(OtherToy), Served, overwrite: true);
        TryAgain();
        AssertRefused("Loading_Failed");

        File.WriteAllBytes(Served, good);
        TryAgain();
        Assert.Equal(Toy, game.Host.Scenes.Active!.Name);
    }

    private void AssertRefused(string word)
    {
        // After TryAgain the page is still open, and the cupboard's button is needed only the
        // first time.
        if (game.Host.Scenes.Find<LoadingPage>() is null)
            game.Hand.Click(Cupboard.MiniGameContinueButton!.Object).Wait(1);
        var page = game.Host.Scenes.Find<LoadingPage>()!;
        // A refused file must leave a way to try again and no record that the toy is there.
        Assert.Equal((LocalizationManager.Localize(word), true, false), (page.Word!.Text, page.RefreshButton!.Object.IsShown, game.Data.HasMiniGame(1)));
    }

    private void TryAgain() => game.Hand.Click(game.Host.Scenes.Find<LoadingPage>()!.RefreshButton!.Object).Wait(2);

    private string BundleOf(string scene) => Path.Combine(folder, Catalog.FileOf(scene));

    /// <summary>Nobody looks or listens.</summary>
    private void Bake(BundlePlan plan)
    {
        var bundle = new BundleWriter();
        bundle.Add(BundleFolder.SceneEntry, Packed.Of(plan.SceneFile));
        // The products keep their names but are empty, except for the texts, which the tests read;
        // that spares baking pictures and sounds.
        foreach (var product in plan.Products)
            bundle.Add(product.Name, product.Name == BundleFolder.TextsEntry ? product.Make() : []);
        bundle.Save(BundleOf(plan.Scene));
    }
}
