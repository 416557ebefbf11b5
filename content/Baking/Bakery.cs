using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Baking;

/// <summary>Bakes the scenes of this project into its "baked" folder.</summary>
public static class Bakery
{
    /// <summary>Pixels for each unit of the pictures. Proofs that look at none of them bake small ones, into a folder of their own.</summary>
    public static float Density { get; set; } = 1;

    public static string Folder => Path.GetFullPath(Path.Combine(Packages.ContentFolder, "..", "baked", Density == 1 ? "" : "small"));

    /// <summary>Several working copies can share what was made: then this variable names a folder for it.</summary>
    private static string? Products => Environment.GetEnvironmentVariable("BRINDLE_COVE_PRODUCTS") is { Length: > 0 } shared ? shared : null;

    private static BakeReport Unchanged { get; } = new([], new Dictionary<string, int>(), []);

    /// <summary>The compiled project of each scene that this program knows.</summary>
    private static readonly Dictionary<string, string> programs = ScenePlanner.AllDesigns.ToDictionary(design => design.Name, design => design.GetType().Assembly.Location);

    public static IReadOnlyList<string> AllScenes { get; } = [.. programs.Keys];

    /// <summary>All pages around the levels.</summary>
    public static IReadOnlyList<string> Pages { get; } =
        [.. ScenePlanner.AllDesigns.Where(design => design.GetType().Namespace!.StartsWith(typeof(Shell.ShellParts).Namespace!, StringComparison.Ordinal)).Select(design => design.Name)];

    /// <summary>What may be made behind a game: the first minutes, and whatever players fetch, if it has been written by now.</summary>
    public static IReadOnlyList<string> Later { get; } =
    [
        .. BakedContent.FirstMinutes,
        .. BakedContent.Fetched.Where(scene => File.Exists(TextSource.PathOf(scene))),
        .. EarnCoinGame.All.Where(toy => toy.IsMade).Select(toy => UtilityClass.GetTheAddressableKeyForMiniGame(toy.State)),
    ];

    /// <summary>Bakes what is missing or has changed of some scenes. Threads and programs take turns.</summary>
    /// <param name="tell">Hears the share that is done, for a bake behind a game, which keeps the console.</param>
    /// <param name="isHurried">
    /// A player waits. So nothing is made that he doesn't see at once: no companions of companions, no common things of later levels, no proofs.
    /// The scenes count as missing still, until they are baked without hurry.
    /// </param>
    /// <exception cref="BakeException">A scene has faults, or something can't be made.</exception>
    public static BakeReport Bake(IReadOnlyCollection<string> scenes, Action<double>? tell = null, bool isHurried = false)
    {
        // Asked before the turn: what is there already need not wait for a scene that is being baked.
        var stamps = ReadStamps();
        if (ArePresent(scenes, stamps))
            return Unchanged;
        using (new Turn(Folder, tells: tell is null))
        {
            if (ArePresent(scenes, stamps))
                return Unchanged;
            Materials.Restore();
            IReadOnlyList<BundlePlan> plans = [];
            var baker = new Baker(Folder, Products) { Progress = count => Progress(count, tell) };
            // Every page has buttons and words.
            var report = baker.Bake(() => plans = Plan([.. scenes, InterfaceBook.Template, LocalizationManager.ShellWords], isHurried));
            if (scenes.Count == AllScenes.Count)
            {
                baker.Tidy(AllScenes);
                BoxFile.Tidy();
            }
            MakeFonts();
            foreach (var plan in isHurried ? [] : plans)
                stamps.Put(plan.Scene, programs[plan.Scene]);
            return report;
        }
    }

    private static Action<string> Progress(int count, Action<double>? tell)
    {
        if (tell is null)
            return new Progress("Baking", count, Console.Out, !Console.IsOutputRedirected).Step;
        var done = 0;
        return _ => tell((double)Interlocked.Increment(ref done) / count);
    }

    /// <summary>Some scenes are baked, and nothing has changed since.</summary>
    /// <param name="program">The compiled project that has them, if it isn't part of this program.</param>
    public static bool ArePresent(IReadOnlyCollection<string> scenes, string? program = null) => ArePresent(scenes, ReadStamps(), program);

    private static bool ArePresent(IReadOnlyCollection<string> scenes, Stamps stamps, string? program = null) =>
        scenes.All(scene => File.Exists(Path.Combine(Folder, Catalog.FileOf(scene))) && stamps.IsPresent(scene, program ?? programs[scene]));

    private static Stamps ReadStamps() => new(Path.Combine(Folder, "products"));

    /// <summary>Bakes what comes with a published game: everything but what players fetch, and whatever that borrows.</summary>
    public static BakeReport BakeGame(string folder)
    {
        Materials.Restore();
        var report = new Baker(folder, Products ?? Path.Combine(Folder, "products")).Bake(() =>
        {
            var plans = Plan([.. Pages, .. BakedContent.FirstMinutes, .. BakedContent.Fetched.Intersect(AllScenes)]);
            CheckLoans(plans);
            return [.. plans.ExceptBy(BakedContent.Fetched, plan => plan.Scene)];
        });
        MakeFonts(folder);
        return report;
    }

    /// <summary>Plans scenes as they are baked, see <see cref="Bake"/>.</summary>
    /// <exception cref="BakeException">A scene has faults.</exception>
    public static IReadOnlyList<BundlePlan> Plan(IEnumerable<string> scenes, bool isHurried = false)
    {
        var plans = new ScenePlanner(ScenePlanner.AllDesigns, Density).Plan(scenes, isHurried);
        PlannedScenes.CheckRights(plans);
        // A bundle has whatever isn't in the common one.
        return isHurried ? [.. plans.Where(plan => plan.Scene != BundleFolder.Common).Select(plan => plan with { Details = [] })] : plans;
    }

    /// <summary>A player may have fetched one level or toy and not the other, so none may borrow from another.</summary>
    /// <exception cref="BakeException">Some do.</exception>
    public static void CheckLoans(IEnumerable<BundlePlan> plans)
    {
        var faults = plans.SelectMany(plan => plan.Lenders.Intersect(BakedContent.Fetched), (plan, lender) =>
            $"{plan.Scene}: borrows from {lender}, which may not have been fetched. Move what both show into a scene of its own.").ToList();
        if (faults.Count > 0)
            throw new BakeException(string.Join('\n', faults));
    }

    /// <summary>Makes the fonts for all texts, where some are missing, and returns their folder.</summary>
    public static string MakeFonts(string? bundles = null)
    {
        var folder = Path.Combine(bundles ?? Folder, BakedContent.FontFolder);
        using (new Turn(folder))
            GameFonts.Make(folder, TextSource.All.SelectMany(table => table.Texts.Values).SelectMany(texts => texts));
        return folder;
    }

    /// <summary>Lists all scenes in the catalog, also those that will only be baked when somebody wants them.</summary>
    public static void Announce() => new Baker(Folder).Announce(AllScenes.Union(Later));

    /// <summary>The full name of a scene, see <see cref="BakedContent.SceneNamed"/>.</summary>
    /// <exception cref="BakeException">There is no such scene.</exception>
    public static string NameOf(string scene) =>
        AllScenes.Contains(BakedContent.SceneNamed(scene))
            ? BakedContent.SceneNamed(scene)
            : throw new BakeException($"There is no scene \"{scene}\". There are: {string.Join(", ", AllScenes)}.");
}
