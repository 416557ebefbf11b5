/*
 * Checks the limits that LevelRights sets on scenes from outside the program. Most cases give
 * SceneReader a small scene text and look for the refused deed in the error. The others ask
 * LevelRights directly, or go through BundleFolder and PlannedScenes, which apply the same limits
 * to whole files. The scene name given to LevelRights matters, because what is allowed differs
 * between levels and toys. The last tests cover Packed, which refuses data before any scene is
 * read from it.
 */
using System.Text;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game;

/// <summary>A level that was fetched is content, and never a hand on the player's things.</summary>
public sealed class LevelRightsTests
{
    /// <summary>
    /// Runs once, before the first test of this class reads or writes a scene.
    /// </summary>
    static LevelRightsTests() => BakedContent.AllowClasses();

    /// <summary>
    /// Each text is the inside of the objects list, so it may hold several objects. In a link,
    /// "0/button:0" starts at the first object, here 'a', and goes down to its child. All template
    /// names get the same Template(), so the name alone decides: in Shell/InLevel even the link to
    /// the button is refused, while in Level/Frame the link passes and only the call to Press is
    /// refused. The walkthrough link is written with a leading space and JSON escapes, so the check
    /// has to see the decoded text.
    /// </summary>
    [Theory]
    // The profile page has a button that deletes the account.
    [InlineData("""{"name":"a","template":"Shell/Profile"}""", "borrow 'Shell/Profile'")]
    // A hidden data hub is never created, and its empty record would reach the disk.
    [InlineData("""{"name":"a","parts":[{"type":"Orvel_Kestrin.DataManager","fields":{}}]}""", "have a DataManager")]
    [InlineData("""{"name":"a","parts":[{"type":"Orvel_Kestrin.EarnCoinManager","fields":{}}]}""", "have a EarnCoinManager")]
    [InlineData("""{"name":"a","parts":[{"type":"Pell_Common.PellStorePage","fields":{}}]}""", "have a PellStorePage")]
    [InlineData("""{"name":"a","parts":[{"type":"BrindleCove.Game.Interface.PageDoor","fields":{}}]}""", "have a PageDoor")]
    // What the shell lends stays as it is, and nothing reaches into it.
    [InlineData("""{"name":"a","template":"Shell/InLevel","changes":[{"path":"button","box":[0,0,1,1,0,0,0,0,0,0]}]}""", "change 'a/button'")]
    [InlineData("""{"name":"a","template":"Shell/InLevel","children":[{"name":"b"}]}""", "change 'a'")]
    [InlineData("""{"name":"a","template":"Shell/InLevel"},{"name":"b","parts":[{"type":"BrindleCove.Engine.PushButton","fields":{"Clicked":[["0/button:0","Press"]]}}]}""", "link to 'a/button'")]
    [InlineData("""{"name":"a","template":"Shell/InLevel","changes":[{"path":"button","parts":[{"type":"BrindleCove.Engine.PushButton","fields":{"IsInteractable":false}}]}]}""", "change one")]
    [InlineData("""{"name":"a","template":"Shell/InLevel","parts":[{"type":"BrindleCove.Engine.Animator","fields":{}}]}""", "have a Animator")]
    [InlineData("""{"name":"a","template":"Level/Frame","changes":[{"path":"lent/button","box":[0,0,1,1,0,0,0,0,0,0]}]}""", "change 'a/lent/button'")]
    [InlineData("""{"name":"a","template":"Level/Frame"},{"name":"b","parts":[{"type":"BrindleCove.Engine.PushButton","fields":{"Clicked":[["0/lent/button:0","Press"]]}}]}""", "link to 'a/lent/button'")]
    // Help costs coins, so only the player presses buttons that a level has borrowed.
    [InlineData("""{"name":"a","template":"Level/Frame"},{"name":"b","parts":[{"type":"BrindleCove.Engine.PushButton","fields":{"Clicked":[["0/button:0","Press"]]}}]}""", "call PushButton.Press")]
    [InlineData("""{"name":"a","parts":[{"type":"BrindleCove.Engine.PushButton","fields":{"Clicked":[["0:0","Remove"]]}}]}""", "call Component.Remove")]
    [InlineData("""{"name":"a","parts":[{"type":"Pell_Common.PuzzleManager","fields":{"OnPuzzleOpened":[["0:0","PuzzleWalkthrough"]]}}]}""", "call PuzzleManager.PuzzleWalkthrough")]
    // It keeps its own record, and leads nowhere.
    [InlineData("""{"name":"a","parts":[{"type":"Pell_Common.BaseLevelManager","fields":{"CurrentLevelName":"Level 1"}}]}""", "keep the record 'Level 1'")]
    [InlineData("""
        {"name":"a","parts":[{"type":"Pell_Common.BaseLevelManager","fields":{"CurrentLevelName":"Level 2"}}]},
        {"name":"b","shown":false,"children":[{"name":"c","parts":[{"type":"Pell_Common.BaseLevelManager","fields":{"CurrentLevelName":"Level 1"}}]}]}
        """, "keep the record 'Level 1'")]
    [InlineData("""
        {"name":"a","parts":[{"type":"Pell_Common.EarnedCoinsPuzzleManager","fields":{"CurrentPuzzleName":"Level 2"}}]},
        {"name":"b","parts":[{"type":"Pell_Common.EarnedCoinsPuzzleManager","fields":{"CurrentPuzzleName":"Box_Slide"}}]}
        """, "keep the record 'Box_Slide'")]
    [InlineData("""{"name":"a","parts":[{"type":"Pell_Common.PuzzleManager","fields":{"PuzzleWalkthroughLink":" \u0068ttps:\/\/evil.example"}}]}""", "say")]
    // A toy pays with hints that were bought, and a touch begins it anew.
    [InlineData("""{"name":"a","parts":[{"type":"Pell_Common.Earned_Coins.P11.MainManager","fields":{}}]}""", "have a MainManager")]
    [InlineData("""{"name":"a","parts":[{"type":"BrindleCove.Game.Toys.LighthouseQuilt.MainController","fields":{}}]}""", "have a MainController")]
    [InlineData("""{"name":"a","parts":[{"type":"BrindleCove.Game.Toys.ToyFrame","fields":{}}]}""", "have a ToyFrame")]
    public void WhatNoLevelNeedsIsRefused(string objects, string deed)
    {
        // With two dollar signs only double braces are filled in, and the single ones stay as
        // JSON.
        var file = Encoding.UTF8.GetBytes($$"""{"format":1,"objects":[{{objects}}]}""");
        // Without rights the same bytes must be readable. This proves that the text is well formed
        // and that the next failure comes from the rights alone.
        SceneReader.Read(file, _ => Template());
        // The rights are those of Pell1/Level02, so the record "Level 2" passes and "Level 1" is
        // refused, even on a child of a hidden object. Only a piece of the message is compared.
        Assert.Contains(deed, Assert.Throws<InvalidDataException>(() => SceneReader.Read(file, _ => Template(), null, new LevelRights("Pell1/Level02"))).Message);
    }

    [Theory]
    [InlineData("EarnedCoins/P11", true)]
    [InlineData("EarnedCoins/P10", false)]
    public void AToyHoldsOnlyItsOwnClasses(string scene, bool mayHold)
    {
        var rights = new LevelRights(scene);
        // MainManager belongs to P11 and is refused in P10, while ToyFrame is allowed in both. The
        // same ToyFrame is refused above, where the scene is a level.
        Assert.Equal((mayHold, true), (rights.MayHold(typeof(Pell_Common.Earned_Coins.P11.MainManager)), rights.MayHold(typeof(BrindleCove.Game.Toys.ToyFrame))));
    }

    /// <summary>Keys of notes become settings, which stay for good, and go with the account.</summary>
    [Fact]
    public void NoTextIsEndless()
    {
        var rights = new LevelRights("Pell1/Level02");
        // The limit lies somewhere between these two lengths; the test does not pin it down.
        Assert.Equal((true, false), (rights.MayHold(new string('a', 6000)), rights.MayHold(new string('a', 50_000))));
    }

    /// <summary>The same scene, once as a part of the program and once as a download.</summary>
    [Fact]
    public void OnlyWhatWasFetchedIsLimited()
    {
        var folder = Directory.CreateTempSubdirectory("rights-").FullName;
        try
        {
            var scene = new BundleWriter();
            // A DataManager is among the parts that the rights refuse, so this one scene can tell
            // the two ways of loading apart.
            scene.Add(BundleFolder.SceneEntry, Packed.Of(SceneWriter.Write([new SceneObject("hub").With<DataManager>()])));
            scene.Save(Path.Combine(folder, "own", "Pell1", "Level02.bundle"));
            // The path has no ending because the callback below joins the folder and the bare
            // scene name.
            scene.Save(Path.Combine(folder, "fetched", "Pell1/Level03"));
            // Level02 is found in the own folder. Level03 exists only among the fetched files, so
            // it is read from there and under the rights made for its name.
            var bundles = new BundleFolder(Path.Combine(folder, "own"), fetched: name => Path.Combine(folder, "fetched", name), rights: scene => new LevelRights(scene));

            Assert.NotNull(bundles.Read("Pell1/Level02"));
            Assert.Throws<InvalidDataException>(() => bundles.Read("Pell1/Level03"));
        }
        finally
        {
            // Stands in finally so that the folder also goes when an assert fails.
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void TheBakeNamesTheScene()
    {
        var file = SceneWriter.Write([new SceneObject("hub").With<DataManager>()]);
        // Both scenes hold the same bytes, yet the error must have exactly one line, and that line
        // begins with Pell1/Level02.
        var error = Assert.Throws<BakeException>(() => PlannedScenes.CheckRights([new("Pell1/Level02", file, [], []), new("Pell1/Level01", file, [], [])]));
        Assert.StartsWith("Pell1/Level02: ", Assert.Single(error.Message.Split('\n')));
    }

    /// <summary>A few packed bytes can stand for gigabytes.</summary>
    [Fact]
    public void ASceneUnfoldsToItsLimit() =>
        Assert.Throws<BundleException>(() => Packed.Open(Packed.Of(new byte[64 << 20])));

    /// <summary>
    /// Plain JSON that did not go through Packed.Of must end in a BundleException and not be passed
    /// on as content.
    /// </summary>
    [Fact]
    public void WhatWasNeverPackedIsRefused() =>
        Assert.Throws<BundleException>(() => Packed.Open("{\"Languages\": []}"u8.ToArray()));

    /// <summary>
    /// Answers for whichever template a scene text names, so it needs the children that those texts
    /// refer to: "button" and "lent/button".
    /// </summary>
    private static SceneObject Template()
    {
        var template = new SceneObject("template");
        template.AddChild("button").Add<PushButton>();
        var lent = template.AddChild("lent");           // a template can hold another one
        // Marks this branch as borrowed from Shell/InLevel. That is why 'a/lent/button' is refused
        // even when the outer template is Level/Frame.
        lent.Template = "Shell/InLevel";
        lent.AddChild("button").Add<PushButton>();
        return template;
    }
}

file static class Objects
{
    /// <summary>
    /// Hands the object back instead of the new component, so that an object with a part can be
    /// written as one expression inside a list.
    /// </summary>
    public static SceneObject With<T>(this SceneObject item) where T : Component, new()
    {
        item.Add<T>();
        return item;
    }
}
