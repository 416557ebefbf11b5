using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>What every level has: its hub with all managers, the buttons and counters, the bar, the frames of close-ups, and what covers the level.</summary>
public sealed partial class LevelFrame : SceneDesign
{
    public const string Template = LocalizationManager.LevelWords;

    public SceneObject Level { get; private set; } = null!;
    private SceneObject managers = null!;
    public BaseLevelManager Hub { get; private set; } = null!;

    public Partical Glitter { get; private set; } = null!;

    public override string Name => Template;

    protected override void Build()
    {
        Level = Root("level");
        // The shell's data outlive scenes. A level that is opened by itself brings them along; else this copy goes at once.
        Level.AddChild("data").Add<DataManager>();
        Level.AddChild("camera").Add<Camera>().Layers = 1 << LevelScene.MainLayer;
        Level.Surround();

        managers = Level.AddChild("managers");
        Hub = managers.Add<BaseLevelManager>();
        Hub.AnimationManager = Manager<Pell_Common.AnimationManager>();
        Manager<PointerGuide>();
        Glitter = Manager<Partical>();
        SharedSounds();
        Counters();
        CloseUpFrames();
        Bar();
        Drops();
        AddBag();
        Tasks();
        Hints();
        HelpPages();
        Talk();
        Choices();
        Story();
        Covers();
        Caption();
        Level.Localized();
    }

    private void SharedSounds()
    {
        var sounds = managers.AddChild("sounds").Add<PellAudioManager>();
        sounds.ZoomShotOpenSound = sounds.InnerPanelOpenSound = Use(InterfaceSounds.PanelOpen);
        sounds.ZoomShotCloseSound = sounds.InnerPanelCloseSound = Use(InterfaceSounds.PanelShut);
        sounds.InventoryObjectClickSound = Use(InterfaceSounds.ItemTaken);
        sounds.InventoryObjectMoveSound = Use(InterfaceSounds.ItemFlight);
    }

    /// <summary>Adds a manager that the hub knows.</summary>
    private T Manager<T>() where T : Component, new() => managers.Add<T>();

    private SceneObject Canvas(string name, LevelLayer layer) => Level.Canvas(name, layer);

    /// <summary>What lies beside the picture, and leaves it alone while something long is shown there.</summary>
    private SceneObject Beside(string name, LevelLayer layer)
    {
        var canvas = Canvas(name, layer);
        canvas.Add<FixedSides>();       // the bar stays at the left in all languages, and so does the rest
        canvas.Add<Group>();
        canvas.Add<StepsAside>();
        return canvas;
    }

    private void Covers()
    {
        Hub.AnimationCanvas = Cover("step cover", LevelLayer.StepCover);
        Hub.InventoryCanvas = Cover("flight cover", LevelLayer.StepCover);
        Hub.FullScreenCanvas = Cover("full cover", LevelLayer.Cover);
        var curtain = Canvas("curtain", LevelLayer.Curtain).Put<Image>("ground").Filling();
        (curtain.Colour, curtain.Opacity, curtain.TakesHits) = (Palette.Night900, 0, false);
        Hub.Curtain = curtain;

        SceneObject Cover(string name, LevelLayer layer)
        {
            var cover = Canvas(name, layer);
            cover.Put<Image>("ground").Filling().Opacity = 0;
            cover.Add<BusyCover>();
            cover.Hide();
            return cover;
        }
    }

    /// <summary>Whatever the player drops over the level comes to something, or is answered.</summary>
    private void Drops()
    {
        Hub.DropRules = Manager<DropRules>();
        Hub.Remarks = Manager<Remarks>();
        Hub.RoomNews = Manager<RoomNews>();
        Manager<TouchRules>();
        Level.Child("bar")!.Add<DropGround>();
    }

    private void Caption() => Hub.AlphaTextManager = Canvas("caption", LevelLayer.Caption).AddCaption(Manager<AlphaTextManager>());
}
