/*
 * Writes object trees with SceneWriter, reads them back with SceneReader and compares the copy
 * with what was built. Guest carries the kinds of values a scene file can hold, Thief those it
 * cannot. Template tests pass a function to both writer and reader that supplies the template, and
 * by giving each a different one they show what the file itself holds. Files that are foreign or
 * damaged must fail with a message that names the reason.
 */
using System.Numerics;
using System.Text;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What code builds comes back from a scene file, with links, events and templates.</summary>
public sealed class SceneFileTests
{
    public enum Mood { Calm, Wild }

    /// <summary>
    /// As a record it compares by its values, so a copied Visit equals a new one only if its Door
    /// is the copied door.
    /// </summary>
    public record Visit(string Place, Mood Mood, SceneObject? Door);

    public sealed class Guest : Component
    {
        public int Age = 7;
        public Mood Mood { get; set; }
        public Vector2[] Steps { get; set; } = [];
        /// <summary>
        /// Without a setter, so reading cannot simply assign a new list through the property.
        /// </summary>
        public List<Visit> Visits { get; } = [];
        public Guest? Friend { get; set; }
        public Picture? Face { get; set; }
        public SceneEvent Greeted { get; } = new();
        [Runtime] public string Heard { get; set; } = "";

        public void Hear(string words) => Heard += words;
        public void Wave() => Heard += "~";
    }

    /// <summary>
    /// Runs before the first test, so that the reader accepts the component classes declared here.
    /// </summary>
    static SceneFileTests() => ComponentTypes.Allow(typeof(SceneFileTests).Assembly);

    [Fact]
    public void ATreeComesBackWithItsValuesLinksAndEvents()
    {
        var root = new SceneObject("root");
        var door = root.AddChild("door");
        door.Hide();
        door.AddBox().Anchor(0, 1).Size = new(30, 40);
        var ann = root.AddChild("ann").Add<Guest>();
        var ben = door.AddChild("ben").Add<Guest>();
        (ann.Age, ann.Mood, ann.Friend, ann.Face) = (8, Mood.Wild, ben, new Picture("ann", 10, 20));
        ann.Steps = [new(1, 2), new(3, 4)];
        ann.Visits.Add(new("cellar", Mood.Calm, door));
        // One call with an argument and one without; raised in this order they leave "hello~".
        ann.Greeted.Calls(ben.Hear, "hello").Calls(ben.Wave);
        ben.IsOn = false;

        using var host = new GameHost(new() { IsTest = true });
        var scene = host.Scenes.Open("copy", SceneReader.Read(SceneWriter.Write([root])).Build(host));

        var copy = scene.Roots[0].Child("ann")!.Get<Guest>()!;
        var copiedDoor = scene.Roots[0].Child("door")!;
        Assert.Equal((8, Mood.Wild, ann.Face), (copy.Age, copy.Mood, copy.Face));
        Assert.Equal(ann.Steps, copy.Steps);
        Assert.Equal(new Visit("cellar", Mood.Calm, copiedDoor), copy.Visits[0]);
        Assert.Equal((false, new Vector2(30, 40)), (copiedDoor.IsShown, copiedDoor.Box!.Size));
        copy.Greeted.Raise();
        // The words reach the copied friend, although it is off, and the original ben hears
        // nothing: links and events lead into the copy.
        Assert.Equal(("hello~", "", false), (copy.Friend!.Heard, ben.Heard, copy.Friend.IsOn));
    }

    [Fact]
    public void AChangedTemplateReachesScenesThatWereWrittenBefore()
    {
        // Makes a new panel on each call, with a link from the button to the panel's own guest.
        SceneObject Template(int age)
        {
            var panel = new SceneObject("panel");
            panel.Add<Guest>().Age = age;
            var button = panel.AddChild("button").Add<Guest>();
            (button.Age, button.Friend) = (age, panel.Get<Guest>());
            return panel;
        }

        var instance = Template(1);
        instance.Name = "my panel";
        instance.Template = "panel";
        var inner = Template(1);
        inner.Template = "panel";
        // An instance of the template inside another one, to show that their changes stay apart.
        inner.SetParent(instance, keepPlace: false);
        inner.Name = "inner panel";
        // An object the template does not have, linked to the button in one direction and called
        // by its event in the other.
        var extra = instance.Child("button")!.AddChild("extra").Add<Guest>();
        extra.Friend = instance.Child("button")!.Get<Guest>();
        instance.Child("button")!.Get<Guest>()!.Mood = Mood.Wild;
        instance.Child("button")!.Get<Guest>()!.Greeted.Calls(extra.Wave);
        var file = SceneWriter.Write([instance], _ => Template(1));
        // The ages equal those of the template, and only differences are written.
        Assert.DoesNotContain("Age", Encoding.UTF8.GetString(file));

        // The template now says 2. The button takes that age, as the file has none, but keeps the
        // mood that was changed in the instance.
        var read = SceneReader.Read(file, _ => Template(2)).Prototype[0];
        var button = read.Child("button")!.Get<Guest>()!;
        Assert.Equal((2, Mood.Wild, read.Get<Guest>()), (button.Age, button.Mood, button.Friend));
        button.Greeted.Raise();
        Assert.Equal("~", read.Child("button/extra")!.Get<Guest>()!.Heard);
        Assert.Same(button, read.Child("button/extra")!.Get<Guest>()!.Friend);
        // The change to the outer button must not reach the inner one.
        Assert.Equal(Mood.Calm, read.Child("inner panel/button")!.Get<Guest>()!.Mood);
    }

    /// <summary>
    /// GetHashCode is public but returns a result, so an event may not call it. The link "7:0"
    /// stands in a file with a single object, and the last text breaks off in the middle.
    /// </summary>
    [Theory]
    [InlineData("""{"format":9,"objects":[]}""", "format")]
    [InlineData("""{"format":1,"objects":[{"name":"a","parts":[{"type":"System.Diagnostics.Process","fields":{}}]}]}""", "no class")]
    [InlineData("""{"format":1,"objects":[{"name":"a","parts":[{"type":"BrindleCove.Tests.SceneFileTests+Guest","fields":{"Greeted":[["0:0","GetHashCode"]]}}]}]}""", "no public operation")]
    [InlineData("""{"format":1,"objects":[{"name":"a","parts":[{"type":"BrindleCove.Tests.SceneFileTests+Guest","fields":{"Friend":"7:0"}}]}]}""", "damaged")]
    [InlineData("""{"format":1,"obj""", "damaged")]
    public void AForeignOrDamagedFileIsRefused(string file, string reason)
    {
        var error = Assert.Throws<InvalidDataException>(() => SceneReader.Read(Encoding.UTF8.GetBytes(file)));
        // The type of the exception is the same for these cases, so the message has to show that
        // the right check refused the file.
        Assert.Contains(reason, error.Message);
    }

    /// <summary>
    /// Its members bring one fault each: a link out of the tree, a picture that findFault rejects,
    /// an event that calls a method which is not public, and a private field.
    /// </summary>
    public sealed class Thief : Component
    {
        private int loot;

        public Guest? Victim { get; set; }
        public Picture? Mask { get; set; }
        public SceneEvent Caught { get; } = new();

        public void Steal() => loot++;
        internal void Confess() { }
    }

    [Fact]
    public void AllThatCantBeStoredIsNamedAtOnce()
    {
        var thief = new SceneObject("house").AddChild("attic").Add<Thief>();
        // Gives the private field a value other than its default.
        thief.Steal();
        thief.Victim = new SceneObject("neighbour").Add<Guest>();
        thief.Mask = new Picture("mask", 1, 1);
        thief.Caught.Calls(thief.Confess);

        // The text from findFault is put behind the path of the member that holds the asset.
        var error = Assert.Throws<BrokenSceneException>(() =>
            SceneWriter.Write([thief.Object.Parent!], findFault: asset => $"shows '{asset}', which nobody painted."));
        // Compared as a whole, so wording and order count: the properties come as declared, and
        // the field last.
        Assert.Equal(
            [
                "house/attic:Thief.Victim leads to 'neighbour', which is not in this scene. Add it to the tree, or set the link when the game runs.",
                "house/attic:Thief.Mask shows 'mask', which nobody painted.",
                "house/attic:Thief.Caught calls 'Confess', which is no public operation without a result. Make it one.",
                "house/attic:Thief.loot is set, but scenes store only what is public and can be read and set. Make it so, or set it when the game runs.",
            ],
            error.Faults);
    }
}
