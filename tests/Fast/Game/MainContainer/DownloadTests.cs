using System.Security.Cryptography;
using BrindleCove.Engine;
using BrindleCove.Services;
using Orvel_Kestrin;
using SkiaSharp;
using UTF;
using Xunit;
using static BrindleCove.Tests.Game.MainContainer.Mood;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Levels on their way onto the device, over bad lines and through sudden ends.</summary>
public sealed class DownloadTests
{
    // The second chapter begins with level 26.
    private const int Patience = 22 * 60, SecondChapter = 2;

    private readonly ContentServers servers = new ContentServers().Offer("Pell1/Level02", "Pell1/Level03", "Pell2/Level01", "Pell2/Level02", "Pell2/Level03");

    private static AddressableDownloadManager Manager => AddressableDownloadManager.Instance!;

    [Theory]
    [InlineData(Works, Refuses, DownloadEnd.Done, 1)]
    [InlineData(Refuses, Works, DownloadEnd.Done, 2)]
    [InlineData(IsGone, Works, DownloadEnd.Done, 2)]
    [InlineData(IsSilent, Works, DownloadEnd.Done, 2)]
    [InlineData(StopsHalfway, Works, DownloadEnd.Done, 2)]
    [InlineData(SendsRubbish, Works, DownloadEnd.Done, 2)]
    [InlineData(SendsAnother, Works, DownloadEnd.Done, 2)]
    [InlineData(NeverEnds, Works, DownloadEnd.Done, 2)]
    [InlineData(Drips, Works, DownloadEnd.Done, 2)]
    [InlineData(SendsAnother, Drips, DownloadEnd.Failed, 2)]
    [InlineData(Refuses, IsSilent, DownloadEnd.Failed, 2)]
    [InlineData(SendsRubbish, StopsHalfway, DownloadEnd.Failed, 2)]
    public void TheOtherServerIsAskedOnce(Mood alternate, Mood orvel, DownloadEnd end, int requests)
    {
        (servers.Moods["alternate"], servers.Moods["orvel"]) = (alternate, orvel);
        using var game = Play();
        var download = Manager.OnStartDownloadPellLevel(2);
        game.Step(2 * Patience);

        Assert.Equal(end, download.End);
        Assert.Equal(new[] { "alternate Pell1/Level02.bundle", "orvel Pell1/Level02.bundle" }[..requests], servers.Requests);
        AssertHere(game, end is DownloadEnd.Done ? [2] : []);
    }

    /// <summary>What a chapter doesn't name comes from where all others do.</summary>
    [Theory]
    [InlineData(2, "alternate Pell1/Level02.bundle")]
    [InlineData(26, "elsewhere Pell2/Level01.bundle")]
    public void AChapterCanLieElsewhere(int level, string request)
    {
        servers.Moods["elsewhere"] = Works;
        using var game = Play();
        Deployment.Current.ChapterServers = [new() { Chapter = "Pell2", AlternateContentServer = "https://cove.example/elsewhere" }];
        Manager.OnStartDownloadPellLevel(level);
        game.Step(10);
        Assert.Equal([request], servers.Requests);
        AssertHere(game, level);
    }

    /// <summary>An installation asks for it, to see how its servers do.</summary>
    [Fact]
    public void TheFirstChapterIsFetchedAsATrial()
    {
        servers.Moods["alternate"] = Refuses;
        var lines = new List<string>();
        using var game = Play(prepare: game =>
        {
            Deployment.Current.ProbesDownloads = true;
            game.Host.Log.Written += lines.Add;
        });
        game.Step(200);
        AssertHere(game, 2, 3);
        Assert.Contains("level 2: 0.00 MB, Done by the second server", lines);
        Assert.Contains("level 4: nothing to fetch, Missing", lines);
    }

    [Fact]
    public void ABundleThatNobodyListsCanBeTried()
    {
        const string scene = "Pell1/Level07";
        using var game = new ShellGame(scenes: new CodeScenes().Add(scene, () => []), prepare: _ =>
        {
            OutsideServices.Current.Web = servers;
            (Deployment.Current.SingleBundle, Deployment.Current.SingleBundleScene) = ("https://cove.example/orvel/hollowmere/androidassets/Pell2/Level01.bundle", scene);
        });
        game.Step(20);
        Assert.Equal(["orvel Pell2/Level01.bundle"], servers.Requests);
        Assert.Equal((true, scene), (game.Disk.FileExists(AddressableBundleName.PathOf(scene)), game.Host.Scenes.Active!.Name));
    }

    [Fact]
    public void AServerThatHasToMakeALevelFirstIsWaitedFor()
    {
        using var game = Play();
        OutsideServices.Current.ContentPatience = 600;
        servers.IsHolding = true;
        var download = Manager.OnStartDownloadPellLevel(2);
        game.Step(Patience);
        servers.LetGo();
        game.Step(10);
        Assert.Equal((DownloadEnd.Done, 1), (download.End, servers.Requests.Count));
    }

    [Fact]
    public void AFullDiskIsNoReasonToAskAnotherServer()
    {
        var disk = new MemoryDisk();
        using var game = Play(disk);
        disk.Before = (operation, path) =>
        {
            if (operation.StartsWith("Write") && path.StartsWith("Unfinished/"))
                throw new IOException("No space left on device.");
        };
        var download = Manager.OnStartDownloadPellLevel(2);
        game.Step(10);

        Assert.Equal(DownloadEnd.NoRoom, download.End);
        Assert.Single(servers.Requests);
        AssertHere(game);
    }

    [Fact]
    public void AKilledDownloadLeavesNothingButItsWish()
    {
        var disk = new MemoryDisk();
        using (var game = Play(disk))
        {
            servers.IsHolding = true;
            Manager.OnStartDownloadPellLevel(2);
            Manager.OnStartDownloadPellChapter(SecondChapter);
            game.Step(10);
            disk.Write("Unfinished/half", [1]);
            Assert.Equal([2, 26], game.Data.gameData.DownloadingPellLevels);
        }

        servers.IsHolding = false;
        using var next = Play(disk.Copy());
        next.Step(60);
        AssertHere(next, 26, 27, 28);
        Assert.Equal([SecondChapter], next.Data.gameData.DownloadedPellChapters);
        Assert.Empty(next.Data.gameData.DownloadingPellChapters);
    }

    [Fact]
    public void AChapterIsCompleteWithItsLastLevelWhoeverWantedIt()
    {
        using var game = Play();
        var news = new List<string>();
        Manager.OnPellChapterDownloadStarted.Add(chapter => news.Add($"{chapter} starts"));
        Manager.OnPellChapterDownloadCompleted.Add(chapter => news.Add($"{chapter} is here"));
        var percent = new List<float>();
        Manager.OnPellChapterDownloadProgress.Add(progress => percent.Add(progress.Percent));

        servers.IsHolding = true;
        Manager.DownloadNextLevel(27);
        game.Step(10);
        Manager.OnStartDownloadPellChapter(SecondChapter);
        Manager.OnStartDownloadPellChapter(SecondChapter);
        game.Step(10);
        Assert.Equal(100 / 6f, percent[^1], 1f);
        servers.LetGo();
        game.Step(60);

        Assert.Equal(["2 starts", "2 is here"], news);
        Assert.Equal(3, servers.Requests.Count);
        Assert.Equal(percent.Order(), percent);
        AssertHere(game, 26, 27, 28);
    }

    [Fact]
    public void ACancelledChapterStaysCancelled()
    {
        using var game = Play();
        servers.IsHolding = true;
        Manager.OnStartDownloadPellChapter(SecondChapter);
        game.Step(10);
        Manager.CancelPellChapter(SecondChapter);
        servers.LetGo();
        game.Step(Patience);

        Assert.Single(servers.Requests);
        Assert.Empty(game.Data.gameData.DownloadingPellChapters);
        AssertHere(game);
    }

    [Fact]
    public void OneLevelGoesWithoutTheOthers()
    {
        using var game = Play();
        Manager.OnStartDownloadPellLevel(2);
        Manager.OnStartDownloadPellChapter(SecondChapter);
        game.Step(60);
        AssertHere(game, 2, 26, 27, 28);

        Manager.DeletePellLevel(27);
        AssertHere(game, 2, 26, 28);
        Manager.DeletePellChapter(SecondChapter);
        AssertHere(game, 2);
        Assert.Empty(game.Data.gameData.DownloadedPellChapters);
    }

    [Fact]
    public void AChapterIsWholeUntilItGrows()
    {
        var disk = new MemoryDisk();
        using (var game = Play(disk))
        {
            Fetch(game, 2, 3);
            Assert.Equal([1], game.Data.gameData.DownloadedPellChapters);
        }
        servers.Offer("Pell1/Level04");
        using (var game = Play(disk))
            Assert.Empty(game.Data.gameData.DownloadedPellChapters);
    }

    [Fact]
    public void OnlyWhatHasChangedIsFetchedAgain()
    {
        var disk = new MemoryDisk();
        using (var game = Play(disk))
            Fetch(game, 2, 3);
        servers.Requests.Clear();
        servers.Change("Pell1/Level03");
        using (var game = Play(disk))
            Fetch(game, 2, 3);
        Assert.Equal(["alternate Pell1/Level03.bundle"], servers.Requests);

        // One wrong bit, and it comes anew.
        var file = AddressableBundleName.PathOf("Pell1/Level02");
        var content = disk.Read(file)!;
        content[^1] ^= 1;
        disk.Write(file, content);
        using (var game = Play(disk))
            Fetch(game, 2, 3);
        Assert.Equal(["alternate Pell1/Level03.bundle", "alternate Pell1/Level02.bundle"], servers.Requests);

        // What is here can be played without a network, although a newer one exists.
        servers.Change("Pell1/Level03");
        (servers.Moods["alternate"], servers.Moods["orvel"]) = (IsGone, IsGone);
        using (var game = Play(disk))
            Fetch(game, 2, 3);
    }

    [Fact]
    public void WhatTheServersLackIsStillToCome()
    {
        // Nobody can tell before a server was reached.
        using (new ShellGame())
            Assert.True(UtilityClass.CheckIsLevelAvailable(EnumLevelCategory.Pell1, 4));

        using var game = Play();
        Manager.DownloadNextLevel(3);
        Manager.OnStartDownloadPellChapter(3);
        game.Step(10);

        Assert.Empty(servers.Requests);
        Assert.Equal((false, LevelAnswer.ComingSoon), (UtilityClass.CheckIsLevelAvailable(EnumLevelCategory.Pell1, 4), game.Data.OpenLevel(4)));
        Assert.False(UtilityClass.CheckIsChapterAvailable(EnumLevelCategory.Pell3));
        Assert.True(UtilityClass.CheckIsChapterAvailable(EnumLevelCategory.Pell2));
        Assert.Empty(game.Data.gameData.DownloadingPellChapters);
    }

    /// <summary>A bake can go on behind the game: the catalog names what will be there, and whoever wants it waits for it.</summary>
    [Fact]
    public void WithoutServersTheProgramAnswersFromItsOwnFolder()
    {
        var (folder, sent) = (Directory.CreateTempSubdirectory("baked-").FullName, 0);
        List(new("Pell1/Level02", 0, ""));
        using (var game = new ShellGame(prepare: _ => LocalServices.Install("", folder, "Ada", Bake)))
        {
            game.Step(5);
            Fetch(game, 2, 2);
            Assert.Equal(1, sent);
            AssertHere(game, 2);
            Assert.False(DataManager.Exists(3));
        }
        Directory.Delete(folder, recursive: true);

        void List(CatalogEntry level) => File.WriteAllBytes(Path.Combine(folder, Catalog.FileName), new Catalog([level]).ToBytes());

        void Bake(string scene)
        {
            var bundle = new BundleWriter().ToBytes();
            File.WriteAllBytes(Directory.CreateDirectory(Path.Combine(folder, "Pell1")).FullName + "/Level02.bundle", bundle);
            List(new(scene, bundle.Length, Convert.ToHexStringLower(SHA256.HashData(bundle))));
            sent++;
        }
    }

    /// <summary>Levels share pictures, and the game was installed before this one was painted.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALevelThatIsNewerThanTheGameHasAllItsPicturesOrIsRefused(bool isOffered)
    {
        using var bitmap = new SKBitmap(3, 2);
        using var picture = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        var (common, level) = (new BundleWriter(), default(BundleWriter));
        common.Add(BundleFolder.PictureEntry("arrow"), picture.ToArray());
        level = new BundleWriter(common);
        level.Add(BundleFolder.PictureEntry("way"), picture.ToArray());
        servers.Offer("Pell1/Level02", level);
        if (isOffered)
            servers.Offer(BundleFolder.Common, common);

        var folder = Directory.CreateTempSubdirectory("older-").FullName;
        var saves = Path.Combine(folder, "saves");
        new BundleWriter().Save(Path.Combine(folder, Catalog.FileOf(BundleFolder.Common)));
        var bundles = new BundleFolder(folder, fetched: scene => Path.Combine(saves, AddressableBundleName.PathOf(scene)));
        using (var disk = new FolderDisk(saves))
        using (var game = Play(disk, scenes: bundles))
        {
            var download = Manager.OnStartDownloadPellLevel(2);
            game.Step(10);
            Assert.Equal(isOffered ? DownloadEnd.Done : DownloadEnd.TooNew, download.End);
            Assert.Equal(isOffered ? ["alternate Common.bundle", "alternate Pell1/Level02.bundle"] : ["alternate Pell1/Level02.bundle"], servers.Requests);
            Assert.Equal(isOffered, disk.FileExists(AddressableBundleName.PathOf("Pell1/Level02")));
            using var shown = bundles.Decode("Pell1/Level02/way");
            Assert.Equal(isOffered ? 3 : null, shown?.Width);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>It lies among the saves, so installing the game anew wouldn't help.</summary>
    [Fact]
    public void SharedThingsThatCannotBeReadStopNoScene()
    {
        var folder = Directory.CreateTempSubdirectory("older-").FullName;
        new BundleWriter().Save(Path.Combine(folder, Catalog.FileOf(BundleFolder.Common)));
        File.WriteAllText(Path.Combine(folder, "fetched Common"), "a newer format");
        Assert.Null(new BundleFolder(folder, fetched: scene => Path.Combine(folder, $"fetched {scene.Replace('/', ' ')}")).Read("KestrinAnimation"));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Later levels come with other shared pictures, and there may be no network to fetch the earlier one again.</summary>
    [Fact]
    public void AnEarlierLevelKeepsWhatItHasBorrowed()
    {
        var folder = Directory.CreateTempSubdirectory("older-").FullName;
        var saves = Path.Combine(folder, "saves");
        new BundleWriter().Save(Path.Combine(folder, Catalog.FileOf(BundleFolder.Common)));
        var bundles = new BundleFolder(folder, fetched: scene => Path.Combine(saves, AddressableBundleName.PathOf(scene)));
        using (var disk = new FolderDisk(saves))
        using (var game = Play(disk, scenes: bundles))
        {
            Share(2, "smile", width: 3);
            Share(3, "frown", width: 5);
            Assert.Equal((3, 5), (WidthOf("Pell1/Level02/smile"), WidthOf("Pell1/Level03/frown")));

            void Share(int level, string face, int width)
            {
                using var bitmap = new SKBitmap(width, 2);
                using var picture = bitmap.Encode(SKEncodedImageFormat.Png, 100);
                var common = new BundleWriter();
                common.Add(BundleFolder.PictureEntry(face), picture.ToArray());
                var bundle = new BundleWriter(common);
                bundle.Add(BundleFolder.PictureEntry(face), picture.ToArray());
                servers.Offer(BundleFolder.Common, common);
                servers.Offer($"Pell1/Level0{level}", bundle);
                Fetch(game, level);
            }
        }
        Directory.Delete(folder, recursive: true);

        int WidthOf(string name)
        {
            using var shown = bundles.Decode(name);
            return shown!.Width;
        }
    }

    private static void Fetch(ShellGame game, params int[] levels)
    {
        foreach (var level in levels)
        {
            var download = Manager.OnStartDownloadPellLevel(level);
            game.Step(Patience);
            Assert.Equal(DownloadEnd.Done, download.End);
        }
    }

    /// <summary>These levels are on the disk and in the record, and no trace of any other.</summary>
    private static void AssertHere(ShellGame game, params int[] levels)
    {
        var records = game.Data.gameData;
        Assert.Equal(levels, records.DownloadedPellLevels.Order());
        Assert.Equal(levels, records.levelAndFolders.Select(folder => folder.Level).Order());
        Assert.Equal(levels, Enumerable.Range(1, 60).Where(level => game.Disk.FileExists(AddressableBundleName.PathOf(UtilityClass.GetPellAddressableKeyForLevel(level)))));
        Assert.Empty(records.DownloadingPellLevels);
        Assert.False(game.Disk.FolderExists("Unfinished"));
    }

    private ShellGame Play(IDisk? disk = null, Action<ShellGame>? prepare = null, ISceneSource? scenes = null)
    {
        var game = new ShellGame(disk, game =>
        {
            OutsideServices.Current.Web = servers;
            prepare?.Invoke(game);
        }, scenes);
        game.Step(5);
        return game;
    }
}
