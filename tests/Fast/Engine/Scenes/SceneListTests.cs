/*
 * Puts scenes into a GameHost built for tests and checks lookup, lasting objects and the timing of
 * loads. The lookup test opens its scenes directly with Open, while the other two load "level",
 * whose hub and sign come from the lambda in the constructor. Loads and unloads are finished by
 * host.Step, so a test has to step before it looks at the final state. xUnit makes a new instance
 * for each case, and with it a new host, which Dispose ends.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Several scenes at once: who is found, who survives, and what is known of a scene on its way.</summary>
public sealed class SceneListTests : IDisposable
{
    private readonly GameHost host;

    private sealed class Sign : Component;

    private sealed class Hub : Persistent<Hub>
    {
        public List<string> Log { get; } = [];

        protected override void InstanceCreated() => Log.Add("created");
        protected override void Enabled() => Log.Add("enabled");
        protected override void InstanceDestroyed() => Log.Add("destroyed");
    }

    public SceneListTests() => host = new(new()
    {
        IsTest = true,
        Scenes = new CodeScenes().Add("level", () => [Object<Hub>("hub"), Object<Sign>("sign")]),
    });

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("page", false, "page")]
    [InlineData("pop-up", false, "pop-up")]
    [InlineData("other", false, "lasting")]
    [InlineData("other", true, "other")]
    [InlineData("page without", false, "page's child")]
    [InlineData("page without, other", false, "lasting")]
    [InlineData("other without", false, "pop-up")]
    public void TheOwnSceneIsSearchedFirstThenWhatLastsThenTheNewest(string from, bool includeHidden, string expected)
    {
        var scenes = new Dictionary<string, Scene> { ["lasting"] = host.Scenes.Lasting };
        host.Scenes.Lasting.AddRoot(Object<Sign>("lasting"));
        foreach (var name in new[] { "page", "other", "pop-up" })
            scenes.Add(name, host.Scenes.Open(name, Object<Sign>(name)));
        // Hidden, the root of "other" counts only with includeHidden; without it a search from
        // there goes on to the lasting scene.
        scenes["other"].Roots[0].Hide();
        scenes["page"].Roots[0].AddChild("page's child").Add<Sign>();
        if (from.StartsWith("page without", StringComparison.Ordinal))
            scenes["page"].Roots[0].Get<Sign>()!.Remove();
        if (from == "other without")
            host.Scenes.Lasting.Roots[0].Destroy();

        // Takes the name after the last comma and drops " without": "page without, other" searches
        // from other, "page without" from page.
        var caller = scenes[from.Split(", ")[^1].Split(" without")[0]];
        var found = host.Scenes.Find<Sign>(caller, includeHidden)!.Object;
        Assert.Equal(expected, found.Name);
        found.Tag = "sign";
        Assert.Same(found, host.Scenes.FindTagged("sign", caller, includeHidden));
        Assert.Same(found, host.Scenes.FindNamed(expected, caller, includeHidden));
    }

    [Fact]
    public void TheFirstOfItsKindOutlivesScenesAndLaterCopiesGo()
    {
        Load();
        var hub = Hub.Instance!;
        Load();
        Assert.Same(hub, Hub.Instance);
        // The level has two roots, but the first hub has moved out of it and the second copy is
        // gone, so only the sign is left.
        Assert.Equal(["sign"], host.Scenes.Active!.Roots.Select(root => root.Name));
        Assert.Equal(["created", "enabled"], hub.Log);

        // The new host is the current one while it exists, and it has no hub. Enter makes the
        // first host current again, and its Close is what destroys the hub.
        using (var other = new GameHost())
            Assert.Null(Hub.Instance);
        host.Enter();
        host.Close();
        Assert.Equal(["created", "enabled", "destroyed"], hub.Log);
        Assert.Null(Hub.Instance);

        void Load()
        {
            // The request alone is not enough: the step lets the load finish before the caller
            // looks for the hub.
            host.Scenes.Load("level");
            host.Step(0.02);
        }
    }

    [Fact]
    public void OpeningAndClosingWaitForTheNextFrame()
    {
        // IsLoaded turns true with the request and IsDone only with the step. Unload is the mirror
        // image: IsLoaded stays true until the step.
        var load = host.Scenes.LoadOnTop("level");
        Assert.Equal((true, false), (host.Scenes.IsLoaded("level"), load.IsDone));
        host.Step(0.02);
        Assert.True(load.IsDone);
        host.Scenes.Unload("level");
        Assert.True(host.Scenes.IsLoaded("level"));
        host.Step(0.02);
        Assert.False(host.Scenes.IsLoaded("level"));
    }

    private static SceneObject Object<T>(string name) where T : Component, new()
    {
        var item = new SceneObject(name);
        item.Add<T>();
        return item;
    }
}
