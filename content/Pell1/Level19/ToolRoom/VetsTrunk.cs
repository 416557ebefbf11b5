using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private Solving queue = null!;

    private void AtTrunk()
    {
        var afar = tools.Part(GoodsRoom.TrunkShut);
        var trunk = ZoomShot(7, tools.Area("vet's trunk", GoodsRoom.TrunkAt), VetsTrunk.Ground);
        trunk.Rest("what else is in it").Says("Pell_L19_VetsCase");
        Words(trunk, ("Lollipop", 770, 535, 200, 200), ("Medals", 925, 420, 160, 170));
        var brush = trunk.Collectable(CatBrush, VetsTrunk.Brush).Hidden();
        var board = new QueueBoard();
        queue = Lock(1, trunk, board, LevelManager_19.QueueSolved, StepsIn(3, trunk).Automatic().Sounds(HouseSounds.DrawerOpen).Shows(brush).Hides(afar));
        trunk.Greets(Line(65), of: queue);
        board.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L19_WrongQueue");
    }
}

/// <summary>The lid of a vet's trunk: five animals on five buttons. Who is first at the vet's?</summary>
public sealed class QueueBoard : SolvingDesign
{
    private const int Size = 214;

    private static readonly Painting Lid = BoardPlate.Of("queue-lid", HospitalLight.Tools, p =>
    {
        var all = Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Shape(all, Hide.Lit(-0.1f), depth: 0);
        p.Plate(Paths.Rect(10, 10, 1240, 840), Hide.Lit(0.04f), 36, 10);
        foreach (var x in new[] { 96, 1076 })
        {
            p.Plate(Paths.Rect(x, 10, 88, 840), Hide.Lit(0.22f), 6, 5);
            for (var y = 0; y < 20; y++)
                foreach (var edge in new[] { 10, 78 })
                    p.Line(x + edge, 26 + y * 42, x + edge, 48 + y * 42, new SKColor(250, 222, 160), 4);
        }
        // the way to the door, and a door at its end
        p.Plate(Paths.Rect(196, 318, 868, 244), GoodsClay.Steel, 122, 7);
        var sign = Paths.Rect(486, 96, 288, 136);
        p.Plate(sign, new Material(new(240, 234, 222), Grain.None, Gloss: 0.2f), 20, 5);
        p.Cut("paw-heart", 630, 164, 100, new SKColor(222, 74, 84), 2);
        for (var i = 0; i < 5; i++)
            p.Cut("flat-paw-print", 330 + i * 150, 664 + i % 2 * 30, 50, Hide.Color.Lit(-0.4f), 2);
        p.Text("DR. PAWSEY   HOUSE CALLS, STABLE CALLS", 630, 782, 36, new SKColor(250, 222, 160), by: Writing.Sign);
    });

    public OrderBoard Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Lid).TakesHits = true;
        Board = Field.Add<OrderBoard>();
        (Board.Marker, Board.Order, Board.WinSound) = (LevelManager_19.QueueSolved, [4, 0, 1, 3, 2], Use(HouseSounds.LockOpens));
        Board.AudioManager = Audio([.. Enumerable.Repeat(InterfaceSounds.SmallClick, QueueAnimals.Names.Length), InterfaceSounds.Refused]);
        foreach (var (i, name) in QueueAnimals.Names.Index())
        {
            var key = Put($"key {i}", Key(name, i, isLit: false), new(286 + i * 172, 440), takesHits: true);
            key.IsRound = true;
            key.Object.Add<OrderKey>().Right = Unlit($"lit {i}", Key(name, i, isLit: true), new(Size / 2, Size / 2), key.Object);
        }
    }

    /// <summary>An enamel button. Whoever has been called shines.</summary>
    private static Painting Key(string name, int animal, bool isLit) => Cutout.Piece($"queue-{name}{(isLit ? "-called" : "")}", Size, Size, p =>
    {
        const float middle = Size / 2f;
        p.Ball(middle, middle, 82, Material.Brass);
        var colour = QueueAnimals.Colours[animal];
        using (var enamel = Paths.Circle(middle, middle, 70))
        {
            p.Form(enamel, new(isLit ? colour.Lit(0.3f) : new(206, 206, 218), Grain.None, Gloss: 0.3f), 5);
            if (isLit)
                p.Shining(enamel, 0.5f);
        }
        var face = QueueAnimals.Faces[animal];
        var high = MathF.Min(96, 100 * face.Bounds.Height / face.Bounds.Width);
        p.Put(face, middle, middle + high / 2, high, Footing.Lying);
        if (isLit)
            p.Later(q => q.Glow(middle, middle, 104, colour, 0.45f));
    }, brightness: 1);
}

/// <summary>For small patients: a thermometer, a sweet, a plaster with a heart. For one of them a brush.</summary>
internal sealed class VetsTrunk() : SmallSet(HospitalLight.Tools, centimetre: 14, above: 64, far: 150)
{
    private static readonly VetsTrunk View = new();
    public static Painting Ground { get; } = View.Background("vets-trunk-near");
    public static Painting Brush { get; } = View.Part("cat-brush");

    protected override void Build(Set set)
    {
        const float bottom = 14;
        set.Stones(GoodsClay.Concrete, 0, bottom + 4, 0, 160, 120, 34);
        set.Box(Hide, 0, bottom, 2, 74, 46, 18, 3.4f, lining: Cloth(new(104, 172, 170)));
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.Block(Hide.Lit(0.24f), new(side * 26, bottom - 7, 27.8f), new(7, 20, 2.4f), 0.8f);
        });
        var top = bottom - 2;
        set.Put(new(c =>        // towels for shaky knees
        {
            for (var i = 0; i < 3; i++)
                c.Block(Cloth(i == 1 ? new(226, 190, 110) : new(196, 190, 212)), new(i % 2 * 0.6f, -1.6f - i * 3, 0), new(21 - i * 0.6f, 3.2f, 15), 1.5f);
        }), -25, top, -11, 5);
        set.Put(Set.Lying(Finds.Stethoscope, 20), -24, top, 8, scale: 1);
        set.Put(Set.Lying(Finds.Thermometer, 70), -5, top, -16, scale: 0.72f);
        set.Put(Set.Lying(Finds.Plaster, -24), 12, top, -16, scale: 0.66f);
        set.Put(Set.Lying(Finds.Plaster, 40), 19, top, -13, scale: 0.66f);
        set.Put(Finds.BabyBottle, 31, top, -15, 10, scale: 0.8f);
        set.Put(Set.Lying(Finds.Medal, -10), 30, top, -1, scale: 0.7f);        // for whoever was brave
        set.Put(Set.Lying(Finds.Medal, 24), 24, top, 4, scale: 0.7f);
        set.Put(Set.Lying(Finds.Lollipop, 30), 17, top, 13, scale: 0.72f);
        set.Put(Set.Lying(Finds.Carrot, 130), 30, top, 13, scale: 0.6f);
        set.Apart("cat-brush", Set.Lying(ToolFinds.CatBrush, 32), 3, bottom - 3, 3, scale: 1.16f);
    }
}
