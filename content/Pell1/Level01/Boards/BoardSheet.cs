using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>All boards of level 1 in their close-ups, to look at and to try. Each has a state, also solved.</summary>
public sealed class BoardSheet : SceneDesign
{
    private static readonly (BoardDesign Design, Painting Ground)[] Boards =
    [
        (new LineLock(), Level01Paintings.LineLock),
        (new LiftKeypad(), Level01Paintings.LiftKeypad),
        (new DoorKeypad(), Level01Paintings.DoorKeypad),
        (new SignStrips(), Level01Paintings.SignStripsPanel),
        (new WireBoard(), Level01Paintings.WireBoard),
        (new StarLine(), Level01Paintings.NotebookLockPanel),
        (new HousePath(), Level01Paintings.PathLock),
        (new PictureTiles(), Level01Paintings.NotebookLockPanel),
        (new RingLock(), Level01Paintings.NotebookLockPanel),
        (new LampCase(), Level01Paintings.NotebookLockPanel),
    ];

    public override string Name => "Pell1/Level01/Boards";

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = Boards
        .SelectMany(board => new[] { false, true }.Select(isSolved => (Name: board.Design.GetType().Name, isSolved)))
        .ToDictionary(state => state.isSolved ? state.Name + " solved" : state.Name, state => (Action<Scene>)(scene => Show(scene, state.Name, state.isSolved)));

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        var room = Root("room").Add<Sprite>();
        (room.Picture, room.Order) = (Use(Level01Paintings.Kitchen), -1);
        var canvas = Root("canvas").Add<Canvas>().Object;
        canvas.AddBox();
        canvas.Put<DimBackdrop>("blur").Filling();
        foreach (var (design, ground) in Boards)
        {
            var view = canvas.AddChild(design.GetType().Name);
            view.AddBox().Size = new(CloseUp.Width, CloseUp.Height);
            view.Add<Image>().Picture = Use(ground);
            view.Hide();
            Instance(design, view);
        }
    }

    private static void Show(Scene scene, string name, bool isSolved)
    {
        var view = scene.Host.Scenes.FindNamed(name, scene, includeHidden: true)!;
        if (isSolved && view.GetBelow<Board>(includeHidden: true) is { } board)
            board.IsWon = true;
        view.Show();
    }
}
