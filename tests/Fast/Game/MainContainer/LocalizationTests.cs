/*
 * Checks where a text's words come from and when the texts on a page change with the language.
 * Each test gets a new host with a table for the shell and one for each of two levels; opening a
 * scene adds its table to the shell's. LocalizationManager is reached statically, so the host must
 * exist before words are asked for.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class LocalizationTests : IDisposable
{
    private readonly GameHost host = new(new()
    {
        IsTest = true,
        Scenes = new CodeScenes()
            .Add(LocalizationManager.ShellWords, Texts(["ENGLISH", "ARABIC"], ("Play", ["Play", "لعب"]), ("Found", ["{0} of {1} found", ""])))
            .Add("Level 1", Texts(["ENGLISH"], ("Door", ["The door of level 1"])))
            .Add("Level 2", Texts(["ENGLISH"], ("Door", ["The door of level 2"]), ("Play", ["Never seen"]))),
    });

    public void Dispose() => host.Dispose();

    [Fact]
    public void ASceneHasTheWordsOfTheShellAndItsOwn()
    {
        // A key without words comes back as it is, here because no level is open yet.
        Assert.Equal("Door", LocalizationManager.Localize("Door"));
        var first = host.Scenes.Open("Level 1");
        Assert.Equal("The door of level 1", LocalizationManager.Localize("Door"));
        host.Scenes.Unload(first);
        host.Scenes.Open("Level 2");
        Assert.Equal("The door of level 2", LocalizationManager.Localize("Door"));
        // Level 2 has its own words for this key, but the shell's come first.
        Assert.Equal("Play", LocalizationManager.Localize("Play"));
        Assert.Equal("3 of 12 found", LocalizationManager.Localize("Found", 3, 12));
    }

    /// <summary>Whoever tries languages can still read the page; the texts follow the choice, also hidden ones.</summary>
    [Fact]
    public void TextsFollowTheLanguageOnceTheyHaveCome()
    {
        var item = new SceneObject("text");
        item.Add<Label>();
        var text = item.Add<LocalizeText>();
        text.LocalizationKey = "Play";
        host.Scenes.Open("menu", item);
        item.Hide();

        // The Arabic words haven't been loaded, so the choice changes neither the text nor the
        // reading direction.
        LocalizationManager.Language = nameof(Languages.ARABIC);
        Assert.Equal(("Play", false), (text.TextUI!.Text, host.Language.IsRightToLeft));

        LocalizationManager.LoadTexts(Languages.ARABIC);
        // The language has to be set again after loading, since this is what brings the texts up
        // to date.
        LocalizationManager.Language = nameof(Languages.ARABIC);
        Assert.Equal(("لعب", true), (text.TextUI.Text, host.Language.IsRightToLeft));

        text.LocalizationKey = "";
        Assert.Equal("لعب", text.TextUI.Text);
    }

    /// <summary>
    /// A row's texts stand in the order of the languages. A key given twice makes ToDictionary
    /// throw.
    /// </summary>
    private static TextTable Texts(string[] languages, params (string Key, string[] Texts)[] rows) =>
        new(languages, rows.ToDictionary(row => row.Key, row => row.Texts));
}
