using System.Numerics;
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
        var (leather, belt) = (Hide.Of(new(196, 118, 66)) with { Strength = 0.3f }, Hide.Of(new(132, 62, 50)));
        p.Shape(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), leather.Lit(-0.3f), depth: 0);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, leather, Paths.Rect(-10, -10, 1280, 880), 0, 2, 1.4f);
            foreach (var x in new[] { 96f, 1076 })
            {
                plan.Slab(c, belt, Paths.Rect(x, -30, 88, 920), 1.4f, 3, 0.7f);
                foreach (var edge in new[] { 11f, 77 })
                    for (var y = 20; y < 850; y += 44)
                        plan.Bend(c, Makings.Cloth(new(250, 222, 160)), 2.6f, (x + edge, y, 3.1f), (x + edge, y + 22, 3.1f));
                plan.Slab(c, Brass, Paths.Rect(x - 12, 640, 112, 92), 2.4f, 4.4f, 0.9f);
                plan.Slab(c, belt, Paths.Rect(x + 10, 662, 68, 48), 2, 6, 0.4f, cut: true);
                plan.Bend(c, Brass.Lit(0.2f), 5, (x + 44, 634, 4.6f), (x + 44, 714, 4.6f));
            }
            // a bench to wait on, and the door at its end
            plan.Slab(c, Oak.Of(new(232, 176, 108)) with { Carved = 1 }, Paths.Rect(196, 326, 868, 232), 1, 3.4f, 1.1f);
            foreach (var x in new[] { 226f, 1034 })
                foreach (var y in new[] { 352f, 532 })
                    c.Screw(plan.At(x, y, 3.4f), 0.9f);
            plan.Slab(c, White, Paths.Rect(486, 88, 288, 148), 1, 3.4f, 1.2f);
            c.Heart(Glaze(new(226, 66, 80)), plan.At(630, 164, 3.6f), 6);
            c.Paw(White, plan.At(630, 158, 5.3f), 2.8f);
            for (var i = 0; i < 5; i++)
                c.Paw(belt, plan.At(330 + i * 150, 628 + i % 2 * 36, 2), 2.6f);
            plan.Slab(c, Brass, Paths.Rect(214, 720, 832, 88), 1, 2.8f, 0.8f);
            plan.Slab(c, belt, Paths.Rect(226, 732, 808, 64), 1, 3.2f, 0.6f);
            Sticker(c, plan, 316, 186, -12, new(70, 140, 166), "sunrise");        // where he has been called
            Sticker(c, plan, 930, 150, 9, new(232, 176, 74), "lighthouse");
            Sticker(c, plan, 1004, 228, -16, new(104, 156, 104), "horseshoe");
        });
        p.Text("DR. PAWSEY   HOUSE CALLS, STABLE CALLS", 630, 777, 36, new SKColor(250, 222, 160), by: Writing.Sign);
    });

    private static void Sticker(Clay c, Elevation plan, float x, float y, float roll, SKColor colour, string sign)
    {
        using var place = plan.From(c, x, y, 2, roll: roll);
        c.Cut(new(colour.Lit(0.5f), Grain.Paper, 1, 0.5f), "M-7.4 -5.4L7.4 -5.4L7.4 5.4L-7.4 5.4Z", 0.5f, 0.2f);
        c.Cut(new(colour, Grain.Paper, 1, 0.5f), "M-6.6 -4.6L6.6 -4.6L6.6 4.6L-6.6 4.6Z", 0.8f, 0.2f);
        c.Sign(new(colour.Lit(0.6f), Grain.Paper, 1, 0.5f), sign, new(0, 0, 0.4f), 8, 0.4f);
    }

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

    /// <summary>Each sits on its cushion. Whoever has been called shines.</summary>
    private static Painting Key(string name, int animal, bool isLit) => Cutout.Piece($"queue-{name}{(isLit ? "-called" : "")}", Size, Size, p =>
    {
        const float middle = Size / 2f;
        var colour = QueueAnimals.Colours[animal];
        using (var round = Paths.Circle(middle, middle, 78))
            p.Shadow(round, 7, 0.6f);
        p.Sculpt(middle, middle, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(isLit ? Brass.Lit(0.3f) : Brass, "M0 0L8 0L8 -1.8L7 -2.4L6.6 -1L0 -1Z", 0.4f);
            c.Ball(isLit ? Glaze(colour.Lit(0.2f)) with { Glow = 0.3f } : Cloth(new(112, 122, 176)), new(0, 0, 0.6f), new Vector3(6.7f, 6.7f, 1.4f));
        });
        p.Fit(QueueAnimals.Faces[animal], middle, middle, 112, above: 0);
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
