using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Tests;

/// <summary>
/// A small level that a test builds by code and plays by the pointer: one background, its close-ups, a bar, and the covers on top.
/// Dropping it is a kill; a new one on the same disk goes on from the saves.
/// </summary>
public sealed class LevelStage : IDisposable
{
    private const int Cells = 6;

    private readonly SceneObject canvas = new("canvas");
    private readonly SceneObject closeUps;

    public LevelStage(Action<LevelStage> build, IDisk? disk = null)
    {
        Host = new GameHost(new HostOptions
        {
            IsTest = true,
            Fonts = TestFonts.Book,
            Disk = disk ?? new MemoryDisk(),
            Scenes = new CodeScenes().Add(PellGameManager.Template, () => [GameManager()]),
        });
        Hand = new Hand(Host);
        Host.Scenes.Open("shell").AddRoot("data").Add<DataManager>();

        canvas.Add<Canvas>();
        canvas.AddBox().Size = new(1920, 1080);
        Background = Picture(canvas, "background", 0, 0, 1920, 1080);
        closeUps = Empty(canvas, "close-ups");
        Managers = Empty(canvas, "managers");
        Hub = Managers.Add<BaseLevelManager>();
        Hub.CurrentLevelName = "Level 1";
        Hub.BGs.Add(Background);
        Hub.ZoomShots.Add(closeUps);
        Zooms = Managers.Add<NewZoomShotManager>();
        Panels = Managers.Add<NewInnerPanelManager>();
        Sequences = Managers.Add<Pell_Common.AnimationManager>();
        Things = Managers.Add<NewInventoryObjectManager>();
        Managers.Add<TaskManager>();
        Managers.Add<TimerManager>();
        Managers.Add<ProgressManager>();
        Managers.Add<MainContainerLevelManager>();
        Managers.Add<DropRules>();
        Managers.Add<Remarks>();
        Managers.Add<RoomNews>();
        canvas.Add<DropGround>();

        Zooms.ZoomShotFramePanel.framePanel = Hidden(Picture(closeUps, "frame", 0, 0, 1000, 700));
        Zooms.ZoomShotFramePanel.closeButton = Button(Zooms.ZoomShotFramePanel.framePanel, "close", 0, 0);
        Panels.InnerPanelFrame.innerPanelFrame = Hidden(Picture(canvas, "panel frame", 0, 0, 1300, 900));
        Panels.InnerPanelFrame.closeButton = Button(Panels.InnerPanelFrame.innerPanelFrame, "close panel", 600, 400);
        Bar = BuildBar();
        Things.CollectableItemFrame.collectedItemFrameCanvas = Hidden(Empty(canvas, "collected"));
        (Hub.AnimationCanvas, Hub.InventoryCanvas, Hub.FullScreenCanvas) = (Cover("animation cover"), Cover("inventory cover"), Cover("full cover"));

        build(this);
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        Host.Scenes.Open("level", camera, canvas);
        Hand.Frame();
    }

    public GameHost Host { get; }
    public Hand Hand { get; }
    public SceneObject Background { get; }
    public SceneObject Managers { get; }
    public BaseLevelManager Hub { get; }
    public NewZoomShotManager Zooms { get; }
    public NewInnerPanelManager Panels { get; }
    public Pell_Common.AnimationManager Sequences { get; }
    public InventoryObjectManager Things { get; }
    public InventoryManager Bar { get; }

    /// <summary>The player can touch the level and ask for hints.</summary>
    public bool IsFree => Hub.CanShowHint && !Hub.AnimationCanvas!.IsShown && !Hub.InventoryCanvas!.IsShown && !Hub.FullScreenCanvas!.IsShown;

    /// <summary>What has happened, as the test wants it noted.</summary>
    public List<string> Log { get; } = [];

    // ---- playing

    /// <summary>Clicks what is shown under that name, and lets the level come to rest.</summary>
    public LevelStage Click(string name)
    {
        Hand.Click(Shown(name));
        return Settle();
    }

    public LevelStage Drag(string name, string to)
    {
        Hand.Drag(Shown(name), Shown(to));
        return this;
    }

    /// <summary>Waits until the player can go on.</summary>
    public LevelStage Settle()
    {
        Hand.Wait(0.1f);
        for (var frame = 0; frame < 600 && !IsFree; frame++)
            Hand.Frame();
        return this;
    }

    private SceneObject Shown(string name) => canvas.Subtree().First(item => item.Name == name && item.IsShown);

    public bool Has(string marker) => SaveManager.LevelData.customSave.Contains(marker);

    // ---- building

    public static SceneObject Empty(SceneObject parent, string name, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var item = parent.AddChild(name);
        item.AddBox().Size = new(width, height);
        item.Box!.Offset = new(x, y);
        return item;
    }

    public static SceneObject Picture(SceneObject parent, string name, float x, float y, float width = 100, float height = 100)
    {
        var item = Empty(parent, name, x, y, width, height);
        item.Add<Image>();
        return item;
    }

    public static PushButton Button(SceneObject parent, string name, float x, float y) => Picture(parent, name, x, y).Add<PushButton>();

    /// <summary>A text that is never drawn.</summary>
    public static TextManager Text(SceneObject parent, string name)
    {
        var text = Hidden(Empty(parent, name)).Add<TextManager>();
        text.TextUI = text.Object.Add<Label>();
        return text;
    }

    public static SceneObject Hidden(SceneObject item)
    {
        item.Hide();
        return item;
    }

    /// <summary>One more background, without close-ups of its own.</summary>
    public SceneObject AddBackground(string name)
    {
        var added = Hidden(Picture(canvas, name, 0, 0, 1920, 1080));
        added.SiblingIndex = Hub.BGs.Count;
        Hub.BGs.Add(added);
        Hub.ZoomShots.Add(Empty(canvas, $"close-ups of {name}"));
        return added;
    }

    public AlphaTextManager AddCaption()
    {
        var item = Hidden(Empty(Background, "caption"));
        item.Add<Label>();
        var caption = Managers.Add<AlphaTextManager>();
        (caption.AlphaTextObject, caption.TextCanvasGroup, caption.AlphaText) = (item, item.Add<Group>(), item.Add<LocalizeText>());
        return caption;
    }

    /// <summary>Notes that a view has opened and closed.</summary>
    public void Logs(string view, SceneEvent opened, SceneEvent closed)
    {
        opened.Add(() => Log.Add($"{view} opened"));
        closed.Add(() => Log.Add($"{view} closed"));
    }

    /// <summary>A close-up that opens from a button.</summary>
    public ZoomShots Zoom(int id, PushButton? trigger, int pieces = 0)
    {
        var zoom = new ZoomShots
        {
            UniqueID = id, TriggerButton = trigger, CanClick = true, NumberOfCollectableObjects = pieces,
            ZoomShotObject = Hidden(Picture(closeUps, $"zoom {id}", 0, 0, 800, 500)),
        };
        Zooms.ZoomShots.Add(zoom);
        return zoom;
    }

    /// <summary>A panel that grows from the slot of a thing, or from its trigger.</summary>
    public InnerPanels Panel(int id, int thing = -1, PushButton? trigger = null)
    {
        var panel = new InnerPanels
        {
            UniqueID = id, InventoryObjectUniqueID = thing, TriggerButton = trigger, CanClick = true, ShowAnimation = true,
            InnerPanel = Hidden(Picture(canvas, $"panel {id}", 0, 0, 1000, 700)),
        };
        Panels.InnerPanels.Add(panel);
        return panel;
    }

    /// <summary>A thing whose pieces lie where the buttons are.</summary>
    public InventoryObjects Thing(int id, params PushButton[] pieces)
    {
        var thing = new InventoryObjects { UniqueID = id, Name = $"thing {id}", TotalCount = pieces.Length };
        foreach (var button in pieces)
        {
            thing.Collectables.Add(new() { UniqueID = thing.Collectables.Count, TriggerButton = button, CanClick = true, ObjectLifeTime = 1 });
        }
        Things.InventoryObject.Add(thing);
        return thing;
    }

    /// <summary>A thing on the background with a sequence whose clips last half a second.</summary>
    public Animations Sequence(int id, SceneObject thing, params AnimationType[] steps)
    {
        var sequence = new Animations { UniqueID = id, Animator = thing.Add<Animator>(), AnimationsControllerScript = thing.Add<AnimationController>() };
        foreach (var step in steps)
        {
            step.UniqueID = sequence.AnimationTypes.Count;
            step.TriggerName = $"step {step.UniqueID}";
            sequence.Animator.Clip(step.TriggerName, 0.5f).Move(thing, thing.Box!.Offset + new Vector2(10 * (step.UniqueID + 1), 0));
            sequence.AnimationTypes.Add(step);
        }
        Sequences.Animations.Add(sequence);
        return sequence;
    }

    private static SceneObject GameManager()
    {
        var item = new SceneObject("game manager");
        var wallet = item.Add<PellDataManager>();
        item.Add<PellGameManager>().PellDataManager = wallet;
        return item;
    }

    private SceneObject Cover(string name)
    {
        var cover = Hidden(Picture(canvas, name, 0, 0, 1920, 1080));
        cover.Add<BusyCover>();
        return cover;
    }

    private InventoryManager BuildBar()
    {
        var panel = Picture(canvas, "bar", -860, 0, 150, 900);
        var bar = panel.Add<InventoryManager>();
        bar.InventoryPanel = panel;
        bar.ScrollRect = panel.Add<ScrollView>();
        bar.ScrollRect.Content = Empty(panel, "cells", 0, 0, 150, 150 * Cells);
        bar.ScrollRect.Content.Box!.MovePivot(new(0.5f, 1));
        for (var i = 0; i < Cells; i++)
        {
            bar.InventoryUI.Add(Empty(bar.ScrollRect.Content, $"cell {i}", 0, 0, 150, 150));
            bar.InventoryUI[i].Box!.Anchor(0.5f, 1);
            bar.InventoryUI[i].Box!.Offset = new(0, -75 - 150 * i);
        }
        bar.initialPosition = Empty(canvas, "outside the bar");

        var slot = Hidden(Picture(canvas, "slot", 0, 0, 120, 120));
        bar.InventorySlotPrefab = slot.Add<InventorySlot>();
        bar.InventorySlotPrefab.InventoryObjectImage = Empty(slot, "picture").Add<Image>();
        bar.InventorySlotPrefab.InventoryObjectImage.TakesHits = false;
        bar.InventoryItemPrefab = Hidden(Picture(canvas, "item", 0, 0)).Add<InventoryItem>();
        return bar;
    }

    public void Dispose() => Host.Dispose();
}

/// <summary>Calls a test at the beginning of each frame.</summary>
public sealed class EachFrame(Action call) : Component
{
    protected override void Frame() => call();
}
