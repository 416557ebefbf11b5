/*
 * Sets up the playable cabinet and connects its Manager with the levels, the grid, the models, the
 * sounds and the buttons. Arrange does this in a fixed order: the manager comes first because the
 * later steps write to it, and Grid comes before Kinds because the rays store their beam in the
 * grid. States offers named situations of the finished scene, reached through Open and Solve,
 * which find the manager again in the scene's roots.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Pell1.Level02;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using Pell_Common.ReduVezov;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>Jars in a tiled cabinet. Push equal ones together, and they foam away.</summary>
public partial class ChemistsShelfScene : ToyScene
{
    /// <summary>
    /// Set at the start of Arrange and open to LevelCreatorScene, which plays its own levels on the
    /// same manager.
    /// </summary>
    private protected Manager shelf = null!;
    private ScreenGrid grid = null!;

    protected override int State => 12;
    protected override string Aim => "Mini_12_Help_0";

    protected override string SaveName => "Radezer_Ezezoda";

    protected override Painting Place => SurgeryRoom.Ground;

    protected override Painting Ground { get; } = Lining("cabinet", ShelfPaintings.Back);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Glockenspiel, shift: 12);

    /// <summary>Some levels, and the panels that come with something new.</summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = Manager.Tutorials
        .Select(tutorial => KeyValuePair.Create<string, Action<Scene>>($"panel {tutorial.Value}", scene => Open(scene, tutorial.Key)))
        .Concat(new[] { 1, 17, 24, 40, 43, 45, 50 }.Select(level => KeyValuePair.Create<string, Action<Scene>>($"level {level}", scene => Open(scene, level - 1).canplay(true))))
        .Append(new("solution", scene => Solve(scene, 3))).Append(new("long solution", scene => Solve(scene, 50)))
        .ToDictionary();

    protected override void Arrange()
    {
        shelf = Field.Add<Manager>();
        shelf.Toy = Frame;
        foreach (var level in ToyLevels.Of("ChemistsShelf"))
        {
            var data = BoxMatrixData.Read(level.Board, level.Solution);
            // Replays the solution on a QuickShelf and notes one letter for each push: the thing
            // that lay in the pushed cell just before it.
            data.Pushed = Shelf.PushedIn(level);
            shelf.boxMatrixDatas.Add(data);
        }
        Grid();
        // Must come after Grid, since Ray reads grid.Beam.
        Kinds(Field.AddChild("kinds"));
        SoundPlayers(Field.AddChild("sounds"));
        Help();
        Bridge.OnPuzzleContinue.Calls(shelf.nextLevel);
        Again().Clicked.Calls(shelf.resetGame);
        Frame.AgainButton!.Object.Tells("Mini_Stuck").Require<Tip>().IsBeside = true;
        Undo().Clicked.Calls(shelf.Undo);
        Solution().Clicked.Calls(shelf.showWalk);
        Skip().Clicked.Calls(shelf.AskToSkip);
        Lamps();
    }

    /// <summary>
    /// Counts levels from zero: the state "level 17" passes 16, while tutorial keys are passed as
    /// they are. The level is saved before Resume is called. The scene must be arranged already, as
    /// First throws when there is no manager.
    /// </summary>
    private static Manager Open(Scene scene, int level)
    {
        var shelf = scene.Roots.SelectMany(root => root.AllBelow<Manager>()).First();
        shelf.Toy!.Bridge!.SaveCurrentEarnedCoinsPuzzleState(level);
        shelf.Resume();
        return shelf;
    }

    /// <summary>
    /// Counts levels from one, unlike Open: 3 sets "2_walk" and opens level 2. The setting is made
    /// before showWalk is called, and the two steps then move the host on by 0.3 in all.
    /// </summary>
    private static void Solve(Scene scene, int level)
    {
        scene.Host.Settings.Set($"{level - 1}_walk", 1);
        Open(scene, level - 1).showWalk();
        scene.Host.Step(0.1);
        scene.Host.Step(0.2);
    }

    /// <summary>It lies below the wood, which throws its shadow on the tiles.</summary>
    private void Grid()
    {
        // Hangs on the "ground" beside Field, not on Field itself, so that child must exist by
        // now.
        var opening = Field.Parent!.Child("ground")!.AddChild("opening").Filling(2);
        opening.Add<FixedSides>();
        opening.Add<ClipArea>();
        grid = opening.Put<Image>("grid").Sized(GameData.cols * Size, GameData.rows * Size).Object.Add<ScreenGrid>();
        // The image gives the grid its size of whole cells but is not to be seen.
        grid.Object.Require<Image>().Opacity = 0;
        (grid.Walls, grid.Wires) = (Layer("walls"), Layer("wires"));
        // The order in which the layers are made is their order in depth: walls, wires, light,
        // things. The halo therefore lies over the wires and behind the things.
        shelf.Halo = Put("halo", ShelfPaintings.Halo, 0, 0, Layer("light")).Object;
        shelf.Halo.Hide();
        grid.Things = Layer("things");
        (grid.manager, grid.Opening, shelf.screenGrid) = (shelf, new(1080, 880), grid);
        grid.WireColour = Colour.Hex("#B8402C");

        SceneObject Layer(string name) => grid.Object.AddChild(name).Sized(0, 0);
    }

    private void SoundPlayers(SceneObject sounds)
    {
        shelf.boxDestroySound = Sound(sounds, ShelfSounds.Fizz);
        shelf.BombBlastSound = Sound(sounds, ShelfSounds.Cork);
        shelf.boxDropSound = Sound(sounds, ShelfSounds.GlassOnTile);
        shelf.magnetSound = Sound(sounds, ShelfSounds.Hum);
        shelf.MagnetSwitchSound = Sound(sounds, ShelfSounds.ScalesDown);
        shelf.boxfallSound = Sound(sounds, ShelfSounds.Roll);
    }

    /// <summary>
    /// Puts the source and its player on one new child of the parent, with a single clip. Kinds
    /// uses it too, for sounds that belong to one box.
    /// </summary>
    private AudioManager Sound(SceneObject parent, SoundRecipe sound, float volume = 1)
    {
        var source = parent.AddChild(sound.Name).Add<AudioSource>();
        source.Volume = volume;
        var player = source.Object.Add<AudioManager>();
        player.AudioClips.Add(Use(sound));
        return player;
    }
}
