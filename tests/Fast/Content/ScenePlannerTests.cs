/*
 * Takes small scenes written in C# through planning, baking and loading, and checks what comes out
 * and which faults are named. ScenePlanner gets designs and the names of the scenes wanted, and
 * adds the scenes from which those borrow; Baker writes the plans as bundles into a folder, and
 * BundleFolder reads them back for the game. The designs nested below are the material: Hall,
 * Lamp, Porch, Common and Attic can be baked, while Cellar, Tower, Gate, Lane, Shed and Hut each
 * carry the faults that a test expects.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>From a scene in C# to the running game and back out as pictures and sounds.</summary>
public sealed class ScenePlannerTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each bakes into a folder of its own.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("scenes-").FullName;

    /// <summary>
    /// Bell is declared in this assembly and not in the game's. It is allowed before the first
    /// instance is made, and so before any test bakes or loads a scene with it.
    /// </summary>
    static ScenePlannerTests() => ComponentTypes.Allow(typeof(ScenePlannerTests).Assembly);

    /// <summary>
    /// Bundles lie in subfolders named after the first part of their scene, such as Test, so the
    /// folder isn't empty when it goes.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ADesignedSceneOpensInTheGame()
    {
        // Only Hall is asked for. Lamp comes along because Hall borrows from it, while Cellar is
        // known to the planner but not needed, so its faults do no harm here.
        var plans = new ScenePlanner([new Hall(), new Lamp(), new Cellar()]).Plan(["Test/Hall"]);
        Assert.Equal(["Test/Hall", "Test/Lamp"], plans.Select(plan => plan.Scene));
        new Baker(folder).Bake(() => plans);

        var bundles = new BundleFolder(folder);
        using var game = new GameHost(new() { IsTest = true, Scenes = bundles, Pictures = bundles });
        game.Scenes.Load("Test/Hall");
        game.Step(0.1);

        var hall = game.Scenes.Active!.Roots[0];
        var glow = hall.Child("lamp/glow")!.Get<Sprite>()!;
        // Lamp calls its painting "glow"; outside it goes by the name of the scene and its own,
        // "Test/Lamp/glow". The picture is then decoded to see that there are pixels of that size
        // behind the name.
        Assert.Equal(new Picture("Test/Lamp/glow", 4, 2), glow.Picture);
        using var image = bundles.Decode(glow.Picture!.Name);
        Assert.Equal((4, 2), (image!.Width, image.Height));
        // The length noted with the clip must be the same exactly. The one worked out from the
        // baked sound itself is compared to three decimals.
        Assert.Equal(InterfaceSounds.SmallClick.Clip.Seconds, hall.Get<Bell>()!.Ring!.Seconds);
        Assert.Equal(InterfaceSounds.SmallClick.Seconds, OpusFile.Parse(hall.Get<Bell>()!.Ring!.Read()).Seconds, precision: 3);
    }

    [Fact]
    public void ABorrowedPictureBringsItsBundle()
    {
        // Porch has nothing of Lamp's but the name of a picture, and that is enough to bring the
        // bundle. The list expected follows the names, not the request: Lamp stands before Porch,
        // which was asked for.
        var plans = new ScenePlanner([new Hall(), new Lamp(), new Porch()]).Plan(["Test/Porch"]);
        Assert.Equal(["Test/Lamp", "Test/Porch"], plans.Select(plan => plan.Scene));
    }

    [Fact]
    public void WhatOthersHaveTooLiesOnceAlsoForAFetchedScene()
    {
        var plans = new ScenePlanner([new Common(), new Attic()]).Plan(["Test/Attic"]);
        new Baker(folder).Bake(() => plans);
        // Puts the bundle where a fetched one would lie, under another name and without its
        // ending, so that it can be found only through the function given below. That one turns
        // "Test/Attic" into "attic".
        File.Move(Path.Combine(folder, "Test/Attic.bundle"), Path.Combine(folder, "attic"));

        var bundles = new BundleFolder(folder, fetched: name => Path.Combine(folder, Path.GetFileName(name).ToLowerInvariant()));
        var attic = ((SceneData)bundles.Read("Test/Attic")!).Prototype[0];
        // Attic's picture and sound can still be read although its own bundle holds no bytes of
        // them, as the last check shows. They come from the common bundle.
        using (var image = bundles.Decode(attic.Get<Sprite>()!.Picture!.Name))
            Assert.Equal((4, 2), (image!.Width, image.Height));
        Assert.Equal(InterfaceSounds.SmallClick.Seconds, OpusFile.Parse(attic.Get<Bell>()!.Ring!.Read()).Seconds, precision: 3);
        using var bundle = Bundle.Open(Path.Combine(folder, "attic"));
        // Entries without bytes are passed over; of those that have some, the scene itself must be
        // the only one.
        Assert.Equal([BundleFolder.SceneEntry], bundle.Entries.Where(entry => entry.Size > 0).Select(entry => entry.Name));
    }

    [Fact]
    public void FaultsNameTheirScene()
    {
        // Attic is asked for but not handed to the planner, which makes the first fault. Hall is
        // sound and adds no line.
        var planner = new ScenePlanner([new Hall(), new Lamp(), new Cellar(), new Tower(), new Gate(), new Lane()]);
        var error = Assert.Throws<BakeException>(() => planner.Plan(["Test/Hall", "Test/Cellar", "Test/Attic", "Test/Tower", "Test/Gate", "Test/Lane"]));
        // The faults of all scenes come in one message, a line for each, sorted by scene and not
        // in the order of the request. Whole lines are compared, so a change to the wording of a
        // fault has to be made here too.
        Assert.Equal(
            [
                "Test/Attic: there is no such scene.",
                "Test/Cellar: cellar:Bell.Ring plays 'small-click', which isn't in the bundle. Take it into the scene with Use.",
                "Test/Cellar: cellar:Sprite.Picture shows 'Test/Lamp/dark', which has no painting. Take one into the scene with Use.",
                "Test/Gate: the level's script never asks for 'gate opne', which a lock, board or game stores. Mend the marker, or give it a row in Restore.",
                "Test/Lane: sequence 4 is there twice. Give the new one a number of its own.",
                "Test/Tower: the level's script restores the marker 'Ring', which nothing stores. Let a step or an event store it.",
            ],
            error.Message.Split('\n'));
    }

    [Fact]
    public void AMisspeltKeyOfATextIsNamed()
    {
        // The hut stands beside all real designs and bears the name of a real scene, so its keys
        // are looked up in the table of that one. Hut_Rusted is found there and Hut_Rustd isn't.
        var error = Assert.Throws<BakeException>(() => new ScenePlanner([new Hut(), .. ScenePlanner.AllDesigns]).Plan([Hut.Scene]));
        Assert.StartsWith("Fixtures/KeepersHut: Texts.csv has no Hut_Rustd. ", error.Message);
    }

    [Fact]
    public void NumbersThatAScriptNamesAndItsSceneLacksAreNamed()
    {
        // Light also names hint 1 and step 0 of sequence 0, which Shed has. They must be missing
        // from the list, even where hint 1 is named in one call with 8 and 9.
        var error = Assert.Throws<BakeException>(() => new ScenePlanner([new Shed(), .. ScenePlanner.AllDesigns]).Plan(["Test/Shed"]));
        Assert.StartsWith(
            "Test/Shed: the level's script names hint 7 in Light, hint 8 in Light, hint 9 in Light, step 1 of sequence 0 in Light, zoom shot 3 in Light, which",
            error.Message);
    }

    [Theory]
    [InlineData("Toys/Frame", false)]
    [InlineData("Pell1/Level01", false)]
    [InlineData("EarnedCoins/P2", true)]
    [InlineData("Pell1/Level04", true)]
    public void WhatPlayersFetchBorrowsOnlyFromWhatComesWithTheGame(string lender, bool isFault)
    {
        // The scene that borrows, EarnedCoins/P1, is the same in each case and only the lender
        // changes. Without an exception the result is null, which counts as no fault.
        var error = Record.Exception(() => Bakery.CheckLoans([new("EarnedCoins/P1", [], [], [lender])]));
        Assert.Equal(isFault, error is BakeException);
    }

    [Fact]
    public void OnlyWhatIsWrittenIsMadeBehindTheGame() =>
        Assert.Equal(BakedContent.FirstMinutes.Concat(BakedContent.Fetched).Intersect(Bakery.AllScenes).Order(), Bakery.Later.Order());

    /// <summary>
    /// The smallest component that holds a sound, by which the tests follow a clip into a bundle
    /// and out again.
    /// </summary>
    public sealed class Bell : Component
    {
        public SoundClip? Ring { get; set; }
    }

    /// <summary>
    /// One plain colour, so two paintings of the same size have the same pixels whatever they are
    /// called. Attic and Common depend on that.
    /// </summary>
    private static SKImage Fill(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear(SKColors.Gold);
        return surface.Snapshot();
    }

    private sealed class Lamp : SceneDesign
    {
        public override string Name => "Test/Lamp";

        /// <summary>
        /// Builds for other scenes the same tree that Build makes, lamp with glow below it, and
        /// marks it with the scene it is a copy of. The picture is handed in by name, since only
        /// Lamp itself takes the painting into a bundle.
        /// </summary>
        public static SceneObject Make(Picture glow)
        {
            var lamp = new SceneObject("lamp") { Template = "Test/Lamp" };
            lamp.AddChild("glow").Add<Sprite>().Picture = glow;
            return lamp;
        }

        protected override void Build() =>
            Root("lamp").AddChild("glow").Add<Sprite>().Picture = Use(new Painting("glow", 4, 2, _ => Fill(4, 2)));
    }

    private sealed class Hall : SceneDesign
    {
        public override string Name => "Test/Hall";

        protected override void Build()
        {
            var hall = Root("hall");
            // Use takes the sound into this scene's bundle and returns what the component is to
            // hold. Cellar shows what happens without it.
            hall.Add<Bell>().Ring = Use(InterfaceSounds.SmallClick);
            Lamp.Make(new("Test/Lamp/glow", 4, 2)).SetParent(hall, keepPlace: false);
        }
    }

    private sealed class Porch : SceneDesign
    {
        public override string Name => "Test/Porch";

        protected override void Build() => Root("porch").Add<Sprite>().Picture = new("Test/Lamp/glow", 4, 2);
    }

    /// <summary>
    /// Has no objects at all, only a painting and a sound for other scenes to share.
    /// </summary>
    private sealed class Common : SceneDesign
    {
        public override string Name => BundleFolder.Common;

        protected override void Build()
        {
            Use(new Painting("gold", 4, 2, _ => Fill(4, 2)));
            Use(InterfaceSounds.SmallClick);
        }
    }

    private sealed class Attic : SceneDesign
    {
        public override string Name => "Test/Attic";
        public override bool HasCommonThings => true;

        protected override void Build()
        {
            var attic = Root("attic");
            // The name differs from "gold" in Common while the pixels are the same, so the two can
            // be found alike only by what they contain.
            attic.Add<Sprite>().Picture = Use(new Painting("gold-leaf", 4, 2, _ => Fill(4, 2)));
            attic.Add<Bell>().Ring = Use(InterfaceSounds.SmallClick);
        }
    }

    private sealed class Cellar : SceneDesign
    {
        public override string Name => "Test/Cellar";

        protected override void Build()
        {
            var cellar = Root("cellar");
            // Lamp is among the designs but paints only "glow", so this name leads to nothing.
            cellar.Add<Sprite>().Picture = new("Test/Lamp/dark", 4, 2);
            cellar.Add<Bell>().Ring = InterfaceSounds.SmallClick;
        }
    }

    /// <summary>Its script looks for a marker that it writes otherwise. That an event calls an operation of this name stores nothing.</summary>
    public sealed class BellRinger : LevelScript
    {
        private const string RopePulled = "rope pulled";

        /// <summary>
        /// Tower is no level and has no hub to give. Since this throws, the planner has to get at
        /// the markers without asking for it.
        /// </summary>
        protected override BaseLevelManager Hub => throw new InvalidOperationException("There is no level.");

        protected override void Restore(RestoreRows rows)
        {
            // Asked for here and stored by PullRope under the same constant, so this row is in
            // order and only the next one is at fault.
            rows.On(RopePulled, PullRope);
            rows.On("Ring", Ring);
        }

        public void PullRope() => Mark(RopePulled);
        /// <summary>
        /// Stores "bell rang", which no row asks for. The list of faults has no line for that; the
        /// fault it names is the row for "Ring".
        /// </summary>
        public void Ring() => Mark("bell rang");
    }

    private sealed class Tower : SceneDesign
    {
        public override string Name => "Test/Tower";

        protected override void Build()
        {
            var tower = Root("tower");
            // The click calls an operation named Ring, just like the marker that is looked for,
            // and the planner must not take the one for the other.
            tower.Add<PushButton>().Clicked.Calls(tower.Add<BellRinger>().Ring);
        }
    }

    /// <summary>
    /// Asks for the very marker that it stores, so the fault in Gate comes from the bolt alone.
    /// </summary>
    public sealed class GateKeeper : LevelScript
    {
        protected override BaseLevelManager Hub => throw new InvalidOperationException("There is no level.");

        protected override void Restore(RestoreRows rows) => rows.On("gate open", Open);

        public void Open() => Mark("gate open");
    }

    /// <summary>Its bolt is known by a misspelt marker.</summary>
    private sealed class Gate : SceneDesign
    {
        public override string Name => "Test/Gate";

        protected override void Build()
        {
            var gate = Root("gate");
            gate.Add<GateKeeper>();
            gate.AddChild("bolt").Add<SwapBoard>().Marker = "gate opne";
        }
    }

    /// <summary>Two things that saves can't tell apart.</summary>
    private sealed class Lane : LevelScene
    {
        public override string Name => "Test/Lane";
        protected override bool IsInChapter => false;
        protected override string SaveName => "Lane";
        protected override int Number => 1;
        protected override string TextPrefix => "Lane";

        protected override void Build()
        {
            var room = Background(new Painting("room", 4, 2, _ => Fill(4, 2)));
            StepsOn(4, room.Area("letter box", 0, 0, 2, 2));
            // The number 4 is already taken by the letter box. The fault is reported for the
            // number, not for the things that share it.
            StepsOn(4, room.Area("letter", 2, 0, 2, 2));
        }
    }

    /// <summary>Speaks of one hint and one step that are there, and of others that aren't.</summary>
    public sealed class ShedScript : LevelScript
    {
        /// <summary>
        /// Filled in by Shed while it is built; until then Hub gives null.
        /// </summary>
        public BaseLevelManager? Level;

        protected override BaseLevelManager Hub => Level!;

        protected override void Restore(RestoreRows rows) => rows.On("lit", Light);

        public void Light()
        {
            Mark("lit");
            // Of all that is named here only hint 1 and step 0 of sequence 0 exist in Shed. Hints
            // 7, 8 and 9, step 1 and zoom shot 3 don't.
            HintDone(1);
            HintDone(7);
            HintDone(1, 8, 9);
            Play(0, 0);
            Play(0, 1);
            OpenZoom(3, animate: false);
        }
    }

    private sealed class Shed : LevelScene
    {
        public override string Name => "Test/Shed";
        protected override bool IsInChapter => false;
        protected override string SaveName => "Shed";
        protected override int Number => 1;
        protected override string TextPrefix => "Shed";

        protected override void Build()
        {
            Script<ShedScript>().Level = Hub;
            var room = Background(new Painting("room", 4, 2, _ => Fill(4, 2)));
            var lamp = room.Area("lamp", 0, 0, 2, 2);
            // Gives sequence 0 a single step, number 0, which is the one that hint 1 waits for in
            // the next line.
            StepsOn(0, lamp).Click(lamp);
            Hints(room, Deed(1, Step(0, 0)));
        }
    }

    /// <summary>Has the texts of the real one.</summary>
    private sealed class Hut : LevelScene
    {
        /// <summary>
        /// Has to be the name of a scene that has a Texts.csv, because the keys are looked up by
        /// it.
        /// </summary>
        public const string Scene = "Fixtures/KeepersHut";

        public override string Name => Scene;
        protected override bool IsInChapter => false;
        protected override string SaveName => "Hut";
        protected override int Number => 1;
        protected override string TextPrefix => "Hut";

        protected override void Build()
        {
            var room = Background(new Painting("room", 4, 2, _ => Fill(4, 2)));
            room.Area("bolt", 0, 0, 2, 2).Says("Hut_Rusted");
            room.Area("hinge", 2, 0, 2, 2).Says("Hut_Rustd");
            Hints(room);
        }
    }
}
